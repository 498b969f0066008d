import type { CheckStoreVersion, StoreVersion } from './types';

export type { StoreVersion } from './types';

const newest: StoreVersion = { isNewer: false, version: '', storeUrl: '' };

/** A browser always runs the newest version; a test says otherwise by setting this value of the window. */
export const checkStoreVersion: CheckStoreVersion = async () =>
  (window as { orivelStoreVersion?: StoreVersion }).orivelStoreVersion ?? newest;
