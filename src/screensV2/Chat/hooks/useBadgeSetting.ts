import { useEffect, useState } from 'react';

import { getDataFromlocalStorage } from '@/core/session/storedSession';

import type { BadgeSetting } from '../partner';

/** The pictures of the community levels, as the session's start has stored them. */
export function useBadgeSetting() {
  const [badges, setBadges] = useState<BadgeSetting>({});
  useEffect(() => {
    void getDataFromlocalStorage().then(stored => stored && setBadges(stored.feedSetting ?? {}));
  }, []);
  return badges;
}
