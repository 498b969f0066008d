import { requestCameraPermissionsAsync } from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';

import * as pick from './pick';
import type { Pickers } from './types';

export { chooseDocuments } from './pick';
export type { PickedPicture } from './types';

const isAndroid = Platform.OS === 'android';

/** Android asks with our words. Whatever the answer, the picker then opens, or says that it can't. */
const askForCamera = () =>
  PermissionsAndroid.request('android.permission.CAMERA', {
    title: 'App Camera Permission',
    message: 'App needs access to your camera ',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  }).catch(() => undefined);

export const takePicture: Pickers['takePicture'] = async size => {
  await (isAndroid ? askForCamera() : requestCameraPermissionsAsync());
  return pick.takePicture(size);
};

export const choosePictures: Pickers['choosePictures'] = async (limit, size) => {
  if (isAndroid) await askForCamera();
  return pick.choosePictures(limit, size);
};
