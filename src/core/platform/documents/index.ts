import { Directory, File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import { downloadTarget, fileName } from './target';
import type { DownloadDocument, OpenPdf, SavePdf } from './types';

const mimeType = 'application/pdf';

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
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

const mimeTypes: Record<string, string> = {
  csv: 'text/csv',
  doc: 'application/msword',
  jpg: 'image/jpeg',
  mp3: 'audio/mpeg',
  pdf: mimeType,
  png: 'image/png',
  ppt: 'application/vnd.ms-powerpoint',
  svg: 'image/svg+xml',
  xls: 'application/vnd.ms-excel',
};

/** iOS has no shared downloads: its viewer shows the file and puts it where the member says. */
export const downloadDocument: DownloadDocument = async (address, target) => {
  const { folder, name } = downloadTarget(address, target);
  const mime = mimeTypes[name.split('.').at(-1) ?? ''] ?? 'application/octet-stream';
  const { dirs } = BlobUtil.fs;
  try {
    if (Platform.OS !== 'android') {
      const file = await BlobUtil.config({ path: `${dirs.DocumentDir}/${name}` }).fetch('GET', address);
      if (file.info().status !== 200) return false;
      await BlobUtil.ios.openDocument(file.path());
      return true;
    }
    const file = await BlobUtil.config({
      addAndroidDownloads: {
        useDownloadManager: true,
        notification: true,
        title: name,
        description: 'Downloading file.',
        mime,
        path: `${dirs.DownloadDir}/${name}`,
      },
    }).fetch('GET', address);
    const copy = { name, parentFolder: `Orivel/${folder}`, mimeType: mime };
    await BlobUtil.MediaCollection.copyToMediaStore(copy, 'Download', file.path());
    return true;
  } catch {
    return false;
  }
};
