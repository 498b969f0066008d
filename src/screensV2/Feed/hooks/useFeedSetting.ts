import { useEffect, useState } from 'react';

import { getDataFromlocalStorage } from '@/core/session/storedSession';
import { useApp } from '@/core/store';

import type { FeedSetting } from '../records';

/** The feed's settings of this session, and whether the member may mention others. */
export function useFeedSetting() {
  const [feedSetting, setFeedSetting] = useState<FeedSetting>({});
  const isLeading = useApp(({ member }) => !!(member?.is_executive || member?.is_super_executive));
  useEffect(() => {
    void getDataFromlocalStorage().then(stored => stored && setFeedSetting(stored.feedSetting ?? {}));
  }, []);
  return { feedSetting, isMentionEnabled: isLeading || !!feedSetting.enable_mention_user };
}
