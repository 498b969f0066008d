import { setStringAsync } from 'expo-clipboard';
import { Platform } from 'react-native';

import { showAlert } from '../../feedback';

/** Copies a text, and tells whether that worked. */
export const copyQuietly = (text: string) =>
  setStringAsync(text).then(
    () => true,
    () => false,
  );

/** Copies a text, and tells whether that worked. Android says so itself, elsewhere the app does. */
export async function CopyText(text: string, message = 'Text Copied') {
  const isCopied = await copyQuietly(text);
  if (isCopied && Platform.OS !== 'android') showAlert(message);
  return isCopied;
}
