import { storage } from '../storage';
import type { SecureStore } from './types';

/** A browser has no keychain. */
export const secureStore: SecureStore = {
  read: key => storage.getItem(key),
  write: (key, text) => storage.setItem(key, text),
  remove: key => storage.removeItem(key),
};
