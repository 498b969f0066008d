import { Directory, File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import type { OpenPdf, SavePdf } from './types';

const mimeType = 'application/pdf';

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
const fileName = (text: string) => text.replace(/[\\/:*?"<>|]/g, ' ').trim();
const plainPath = ({ uri }: File) => decodeURIComponent(uri.replace('file://', ''));

export const savePdf: SavePdf = async (html, { name, title }) => {
  let path: string | undefined;
  try {
    const folder = new Directory(Paths.document, 'Documents');
    folder.create({ idempotent: true });
    const file = new File(folder, `${fileName(name)}.pdf`);
    await new File((await printToFileAsync({ html })).uri).move(file, { overwrite: true });
    path = plainPath(file);
    if (Platform.OS === 'android') {
      const copy = { name: fileName(title), parentFolder: 'Kestrix Marvenne', mimeType };
      await BlobUtil.MediaCollection.copyToMediaStore(copy, 'Download', path);
    }
    return { path };
  } catch (error) {
    return { path, problem: messageOf(error) };
  }
};

export const openPdf: OpenPdf = async path => {
  try {
    if (Platform.OS === 'android') await BlobUtil.android.actionViewIntent(path, mimeType);
    else await BlobUtil.ios.openDocument(path);
    return undefined;
  } catch (error) {
    return messageOf(error);
  }
};
