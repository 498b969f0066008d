import { useEffect, useEffectEvent } from 'react';

import { sharedPlayer } from '@/core/platform/audio';

/** A lesson may have an audio, too, and nobody listens to both at once: a video waits when the audio starts. */
export function useAudioStart(onStart: () => void) {
  const start = useEffectEvent(onStart);
  useEffect(() => {
    let before = sharedPlayer.now().state;
    return sharedPlayer.subscribe(() => {
      const { state } = sharedPlayer.now();
      if (state === 'playing' && before !== 'playing') start();
      before = state;
    });
  }, []);
}
