import { File } from 'expo-file-system';

import type { AppendFile } from './types';

export { sendForm } from './sendForm';
export type { LocalFile } from './types';

export const appendFile: AppendFile = async (form, field, { uri, name, type }) => {
  // Android would take a missing file for a lost connection, and an iPhone would never answer. Both fetch a file that
  // lies on a server by themselves
  if (!/^https?:/.test(uri) && !new File(uri).exists) throw new Error('The file is gone');
  form.append(field, { uri, name, type } as unknown as Blob);
};
