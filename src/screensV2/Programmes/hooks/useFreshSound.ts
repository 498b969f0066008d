import { useEffect } from 'react';

import { sharedPlayer } from '@/core/platform/audio';

/** Ends what another screen has left playing, once this one has something of its own to hear or to watch. */
export function useFreshSound(isThere: boolean) {
  useEffect(() => {
    if (isThere) sharedPlayer.reset();
  }, [isThere]);
}
