import { setStringAsync } from 'expo-clipboard';

import type { Copied } from './types';

/** Throws when that fails. */
export async function write(text: Copied) {
  await setStringAsync(await text);
}
