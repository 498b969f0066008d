import { useEffect, useEffectEvent, useRef } from 'react';

import { sharedPlayer } from '@/core/platform/audio';

/** Pauses the video that has begun last. */
let pauseLast: (() => void) | undefined;

/**
 * Nobody listens to two things at once: a video waits when the audio or another video starts. Its player calls the
 * result when it starts itself.
 */
export function useOneSound(pause: () => void) {
  const pauseNow = useEffectEvent(pause);
  const own = useRef<() => void>(undefined);
  useEffect(() => {
    const pauseOwn = () => pauseNow();
    own.current = pauseOwn;
    let before = sharedPlayer.now().state;
    const stopListening = sharedPlayer.subscribe(() => {
      const { state } = sharedPlayer.now();
      if (state === 'playing' && before !== 'playing') pauseOwn();
      before = state;
    });
    return () => {
      stopListening();
      if (pauseLast === pauseOwn) pauseLast = undefined;
    };
  }, []);
  return () => {
    sharedPlayer.pause();
    if (pauseLast !== own.current) pauseLast?.();
    pauseLast = own.current;
  };
}
