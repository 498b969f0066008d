import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** A value that goes evenly from 0 to 1 in so many milliseconds, over and over, for as long as it is shown. */
export function useLoop(duration: number) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration,
        easing: share => share,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [time, duration]);
  return time;
}
