import * as Keychain from 'expo-secure-store';
import { Platform } from 'react-native';

import { storage } from '../storage';
import type { SecureStore } from './types';

// Reports are also sent from the lock screen, so the value has to be readable after the phone's first unlocking.
const options = { keychainAccessible: Keychain.AFTER_FIRST_UNLOCK };

let ready: Promise<void> | undefined;

/**
 * The iOS keychain outlives the app: what an earlier installation left there is no session of this one.
 * A value that still lies in plain storage is taken over once.
 */
async function prepare(key: string) {
  const [plain, keys] = await Promise.all([storage.getItem(key), storage.getAllKeys()]);
  if (plain !== null) {
    await Keychain.setItemAsync(key, plain, options);
    await storage.removeItem(key);
  } else if (Platform.OS === 'ios' && keys.length === 0) {
    await Keychain.deleteItemAsync(key, options);
  }
}

async function prepared(key: string) {
  ready ??= prepare(key);
  try {
    await ready;
  } catch (error) {
    ready = undefined; // tried again at the next use
    throw error;
  }
}

export const secureStore: SecureStore = {
  read: async key => {
    await prepared(key);
    return Keychain.getItemAsync(key, options);
  },
  write: async (key, text) => {
    await prepared(key);
    await Keychain.setItemAsync(key, text, options);
  },
  remove: async key => {
    await prepared(key);
    await Keychain.deleteItemAsync(key, options);
  },
};
