import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/core/platform/animation';

/** A value that goes evenly from 0 to 1 in so many milliseconds, over and over, for as long as it is shown. */
export function useLoop(duration: number) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration,
        easing: share => share,
        ...nativeDriver,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [time, duration]);
  return time;
}
