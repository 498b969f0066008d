import { applicationId, nativeApplicationVersion } from 'expo-application';
import { Platform } from 'react-native';
import StoreUpdates from 'sp-react-native-in-app-updates';

import type { CheckStoreVersion } from './types';

export type { StoreVersion } from './types';

const patience = 5000;

export const checkStoreVersion: CheckStoreVersion = async () => {
  const store = new StoreUpdates(false);
  const late = new Promise<undefined>(resolve => setTimeout(resolve, patience, undefined));
  const asked = store.checkNeedsUpdate({ curVersion: nativeApplicationVersion ?? '' });
  const answer = await Promise.race([asked, late]).catch((error: unknown) => {
    console.log('getUpdate', error);
    return undefined;
  });
  if (!answer) return undefined;
  const appleAddress =
    'other' in answer ? (answer.other as { trackViewUrl?: string }).trackViewUrl : undefined;
  return {
    isNewer: answer.shouldUpdate,
    version: nativeApplicationVersion ?? '',
    storeUrl:
      Platform.OS === 'ios'
        ? (appleAddress ?? '')
        : `https://play.google.com/store/apps/details?id=${applicationId}`,
  };
};
