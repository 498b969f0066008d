import { Linking } from 'react-native';

import { notValid, outsideAddress } from './address';
import type { OpenOutside } from './types';

export { webAddress } from './address';

export const openOutside: OpenOutside = async given => {
  const address = await given;
  if (!address) return typeof given === 'string' ? notValid : { isOpen: false };
  const url = outsideAddress(address);
  if (!url) return notValid;
  return Linking.openURL(url).then(
    () => ({ isOpen: true }),
    (error: unknown) => ({ isOpen: false, problem: error instanceof Error ? error.message : String(error) }),
  );
};

/** The same, for what tells nobody when it fails. */
export const gotoURL = (text: string) =>
  void openOutside(text).then(({ problem }) => problem && console.log('error opening URL'));
