import { Platform } from 'react-native';

import { showAlert } from '../../feedback';
import type { Copied } from './types';
import { write } from './write';

/** Copies a text, and tells whether that worked. */
export const copyQuietly = (text: Copied) =>
  write(text).then(
    () => true,
    () => false,
  );

/** Copies a text, and tells whether that worked. Android says so itself, elsewhere the app does. */
export async function CopyText(text: Copied, message = 'Text Copied') {
  const isCopied = await copyQuietly(text);
  if (isCopied && Platform.OS !== 'android') showAlert(message);
  return isCopied;
}
