import { getBadgeCountAsync, setBadgeCountAsync } from 'expo-notifications';

import type { Badge } from './types';

const quietly = async (work: Promise<unknown>) => {
  await work.catch((error: unknown) => console.log('badge', error));
};

export const badge: Badge = {
  set: count => quietly(setBadgeCountAsync(count)),
  change: by => quietly(getBadgeCountAsync().then(count => setBadgeCountAsync(Math.max(0, count + by)))),
};
