import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';

import type { PickedPicture } from './types';

function asPicked(picture: ImagePickerAsset): PickedPicture {
  const { uri, width, height, mimeType = 'image/jpeg', file } = picture;
  const name = picture.fileName ?? uri.split('/').at(-1) ?? 'picture.jpg';
  return { uri, type: mimeType, name, fileName: name, width, height, file };
}

/** The forms in which phones keep photos to save space. Only some phones and browsers can show them. */
const forPhonesOnly = /^image\/(hei[cf]|avif)/;

/**
 * A picture that everybody can see, with `longest` pixels on its longer side at most. One that is so already stays
 * as it is.
 */
export async function shrink(picture: ImagePickerAsset, longest: number): Promise<PickedPicture> {
  const picked = asPicked(picture);
  const { uri, width, height, type, name } = picked;
  const scale = Math.min(1, longest / Math.max(width, height));
  if (scale === 1 && !forPhonesOnly.test(type)) return picked;
  const isPng = type === 'image/png';
  const drawn = await ImageManipulator.manipulate(uri)
    .resize({ width: Math.round(width * scale), height: Math.round(height * scale) })
    .renderAsync();
  const saved = await drawn.saveAsync({
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
    compress: isPng ? 1 : 0.9,
  });
  const fileName = `${name.replace(/\.[^.]*$/, '')}.${isPng ? 'png' : 'jpg'}`;
  return {
    uri: saved.uri,
    type: isPng ? 'image/png' : 'image/jpeg',
    name: fileName,
    fileName,
    width: saved.width,
    height: saved.height,
  };
}
