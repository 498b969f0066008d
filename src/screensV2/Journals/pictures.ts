import type { PickedFile } from '@/components/sheets/ImagePickerModalExtended';
import { Imagesdomain } from '@/core/config';
import type { LocalFile } from '@/core/platform/upload';
import type { PictureSizes } from '@/core/records/mission';

/** The address of a stored picture; nothing when there is none. */
export const addressOf = (image: PictureSizes | undefined) =>
  image?.thumbnail_1 ? Imagesdomain + image.thumbnail_1 : undefined;

/** The server takes the pictures of affirmations under one name and type. */
export const asAffirmationImage = ({ uri, file }: Pick<PickedFile, 'uri' | 'file'>): LocalFile => ({
  uri,
  file,
  name: 'AffirmationImageImage.jpg',
  type: 'image/jpeg',
});
