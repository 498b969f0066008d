import { Linking } from 'react-native';

import { isOwnAddress } from '../../config';

/** The address of a web page, a plain "http:" upgraded except below our own addresses. Nothing for any other kind. */
export function webAddress(text: string) {
  const address = text.trim();
  if (!/^https?:/i.test(address)) return undefined;
  return isOwnAddress(address) ? address : address.replace(/^http:/i, 'https:');
}

/**
 * Opens an address outside the app: a web page, a mail or a call. Anything else is refused: it comes from members'
 * texts and replies. Returns what went wrong, if anything.
 */
export async function openOutside(text: string) {
  const url = webAddress(text) ?? /^(mailto|tel):.*/i.exec(text.trim())?.[0];
  if (!url) return 'This address is not valid';
  return Linking.openURL(url).then(
    () => undefined,
    (error: unknown) => (error instanceof Error ? error.message : String(error)),
  );
}

/** The same, for what tells nobody when it fails. */
export const gotoURL = (text: string) =>
  void openOutside(text).then(problem => problem && console.log('address not opened'));
