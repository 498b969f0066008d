import { useEffect, useState } from 'react';

import { storage } from '@/core/platform/storage';
import { StorageKey } from '@/core/session/storageKeys';
import { useApp } from '@/core/store';

import type { FeedSetting } from '../records';

/** The feed's settings of this session, and whether the member may mention others. */
export function useFeedSetting() {
  const [feedSetting, setFeedSetting] = useState<FeedSetting>({});
  const isLeading = useApp(({ member }) => !!(member?.is_executive || member?.is_super_executive));
  useEffect(() => {
    const read = async () => {
      const text = await storage.getItem(StorageKey.feedSetting);
      if (text) setFeedSetting(JSON.parse(text) as FeedSetting);
    };
    read().catch(() => console.log('no feed settings'));
  }, []);
  return { feedSetting, isMentionEnabled: isLeading || !!feedSetting.enable_mention_user };
}
