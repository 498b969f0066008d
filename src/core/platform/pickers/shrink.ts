import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';

import type { PickedPicture } from './types';

const longest = 1000;

export function asPicked(picture: ImagePickerAsset): PickedPicture {
  const { uri, width, height, mimeType = 'image/jpeg', file } = picture;
  const name = picture.fileName ?? uri.split('/').at(-1) ?? 'picture.jpg';
  return { uri, type: mimeType, name, fileName: name, width, height, file };
}

/** A picture that fits into 1000 x 1000 pixels; smaller ones stay as they are. */
export async function shrink(picture: ImagePickerAsset): Promise<PickedPicture> {
  const picked = asPicked(picture);
  const { uri, width, height, type, name } = picked;
  if (Math.max(width, height) <= longest) return picked;
  const scale = longest / Math.max(width, height);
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
