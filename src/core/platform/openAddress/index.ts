import { Linking } from 'react-native';

import { isOwnAddress } from '../../config';

/**
 * Opens an address outside the app: a web page, a mail or a call. A plain "http:" is upgraded, except below our own
 * addresses. Anything else is refused: it comes from members' texts and replies.
 */
export function gotoURL(address: string) {
  const url = isOwnAddress(address) ? address : address.replace('http:', 'https:');
  if (!/^(https?|mailto|tel):/i.test(url.trim())) return console.log('address refused');
  Linking.openURL(url.trim()).catch(() => console.log('error opening URL'));
}
