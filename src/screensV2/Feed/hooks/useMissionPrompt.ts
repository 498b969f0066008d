import { useEffect, useEffectEvent } from 'react';

import { storage } from '@/core/platform/storage';
import { StorageKey } from '@/core/session/storageKeys';

/** A mission that was just completed asks for a post: the next feed fulfils that wish once its posts are there. */
export function useMissionPrompt(isReady: boolean, onPrompt: (prompt: string) => void) {
  const ask = useEffectEvent(() => onPrompt('Celebrate an insight or aha moment...'));
  useEffect(() => {
    if (isReady) void takeWish().then(isThere => isThere && ask());
  }, [isReady]);
}

async function takeWish() {
  try {
    if ((await storage.getItem(StorageKey.AddPostMission)) === null) return false;
    await storage.removeItem(StorageKey.AddPostMission);
    return true;
  } catch {
    return false;
  }
}
