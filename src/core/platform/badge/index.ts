import { getBadgeCountAsync, setBadgeCountAsync } from 'expo-notifications';

import type { Badge } from './types';

let last: Promise<unknown> = Promise.resolve();

/** One after another: of several messages that arrive together each has to count. */
const inOrder = async (work: () => Promise<unknown>) => {
  last = last.then(work).catch((error: unknown) => console.log('badge', error));
  await last;
};

export const badge: Badge = {
  set: count => inOrder(() => setBadgeCountAsync(count)),
  change: by => inOrder(async () => setBadgeCountAsync(Math.max(0, (await getBadgeCountAsync()) + by))),
};
