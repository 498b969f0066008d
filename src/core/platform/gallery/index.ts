import { File, Paths } from 'expo-file-system';
import { Album, Asset, requestPermissionsAsync } from 'expo-media-library';
import { PermissionsAndroid, Platform } from 'react-native';

import { showAlert } from '../../feedback';
import { extensionOf } from './extension';
import type { DownloadImage } from './types';

const albumName = 'Orivel';

/** Older Android phones ask before the app may write files. */
export async function requestPermission() {
  if (Platform.OS !== 'android' || Number(Platform.Version) >= 33) return true;
  try {
    const answer = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
    if (answer === 'granted') return true;
    showAlert('Permission denied');
  } catch {}
  return false;
}

export const downloadImage: DownloadImage = async address => {
  if (!(await requestPermission())) return undefined;
  try {
    const file = new File(Paths.cache, `image-${Date.now()}.${extensionOf(address)}`);
    await save((await File.downloadFileAsync(address, file)).uri);
    showAlert('Downloaded');
    return true;
  } catch {
    showAlert('Quote downloading failed', 'Something went wrong');
    return false;
  }
};

/** Our album can only be found with leave to read the gallery; without it the picture lies beside the others. */
async function save(file: string) {
  const { granted } = await requestPermissionsAsync();
  const album = granted ? await Album.get(albumName) : null;
  if (album || !granted) await Asset.create(file, album ?? undefined);
  else await Album.create(albumName, [file]);
}
