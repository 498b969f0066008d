import * as Documents from 'expo-document-picker';
import * as Pictures from 'expo-image-picker';

import { asPicked, shrink } from './shrink';
import type { Pickers } from './types';

const documentTypes = [
  'application/pdf',
  'text/csv',
  'text/comma-separated-values',
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'image/*',
];

const failed = () => undefined;
const inSize =
  (size = 'small') =>
  ({ assets }: Pictures.ImagePickerResult) =>
    Promise.all((assets ?? []).map(async asset => (size === 'small' ? shrink(asset) : asPicked(asset))));

export const takePicture: Pickers['takePicture'] = size =>
  Pictures.launchCameraAsync({ mediaTypes: 'images' }).then(inSize(size)).catch(failed);

export const choosePictures: Pickers['choosePictures'] = (selectionLimit, size) =>
  Pictures.launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsMultipleSelection: selectionLimit > 1,
    selectionLimit,
  })
    .then(inSize(size))
    .catch(failed);

export const chooseDocuments: Pickers['chooseDocuments'] = multiple =>
  Documents.getDocumentAsync({ type: documentTypes, multiple, base64: false })
    .then(({ assets }) =>
      (assets ?? []).map(({ uri, name, mimeType, file }) => ({
        uri,
        name,
        type: mimeType || 'application/octet-stream',
        file,
      })),
    )
    .catch(failed);
