import { Animated, Image } from 'react-native';

import hand from '@/assets/icons/point.png';

import { useLoop } from './useLoop';

/** A hand that slides to and fro to point something out. */
export function PoniterHand({ size = 20, iconColor }: { size?: number; iconColor?: string }) {
  const translateX = useLoop(2000).interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 20, 0] });
  return (
    <Animated.View style={{ transform: [{ translateX }] }}>
      <Image source={hand} style={{ width: size, height: size }} tintColor={iconColor} />
    </Animated.View>
  );
}
