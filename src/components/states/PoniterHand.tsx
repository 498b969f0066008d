import { useEffect, useState } from 'react';
import { Animated, Image, Platform } from 'react-native';

import hand from '@/assets/icons/point.png';

/** A hand that slides to and fro to point something out. */
export function PoniterHand({ size = 20, iconColor }: { size?: number; iconColor?: string }) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const slide = (toValue: number) => Animated.timing(offset, { toValue, duration: 1000, useNativeDriver });
    const loop = Animated.loop(Animated.sequence([slide(20), slide(0)]));
    loop.start();
    return () => loop.stop();
  }, [offset]);
  return (
    <Animated.View style={{ transform: [{ translateX: offset }] }}>
      <Image source={hand} style={{ width: size, height: size }} tintColor={iconColor} />
    </Animated.View>
  );
}
