import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/core/platform/animation';

/**
 * Controls that fade out by themselves, and come back with `fadeIn`. Each player has a clock of its own, so that none
 * keeps another's controls open.
 */
export function useFading(after: number) {
  const [isShown, setIsShown] = useState(true);
  const [opacity] = useState(() => new Animated.Value(1));
  const [touches, setTouches] = useState(0);
  useEffect(() => {
    const fade = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, ...nativeDriver });
    if (touches > 0) fade(1, 300).start();
    const fadeOut = () => fade(0, 700).start(({ finished }) => finished && setIsShown(false));
    const timer = setTimeout(fadeOut, after);
    return () => clearTimeout(timer);
  }, [opacity, touches, after]);
  const fadeIn = () => {
    setIsShown(true);
    setTouches(count => count + 1);
  };
  return { isShown, opacity, fadeIn };
}
