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
 * texts and replies.
 */
export function gotoURL(text: string) {
  const url = webAddress(text) ?? /^(mailto|tel):.*/i.exec(text.trim())?.[0];
  if (!url) return console.log('address refused');
  Linking.openURL(url).catch(() => console.log('error opening URL'));
}
