import type { PickedFile } from '@/components/sheets/ImagePickerModalExtended';
import type { LocalFile } from '@/core/platform/upload';

/** The server takes the pictures of affirmations under one name and type. */
export const asAffirmationImage = ({ uri, file }: Pick<PickedFile, 'uri' | 'file'>): LocalFile => ({
  uri,
  file,
  name: 'AffirmationImageImage.jpg',
  type: 'image/jpeg',
});
