import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';

import { useLoop } from '@/components/states/useLoop';

type Props = { content: ReactNode; animated?: boolean };

/** Lets something grow a little and shrink again, over and over. */
export const GlowView2 = ({ content, animated = true }: Props) => (
  <View style={{ alignItems: 'center' }}>{animated ? <Pulse>{content}</Pulse> : content}</View>
);

function Pulse({ children }: { children: ReactNode }) {
  const scale = useLoop(2000).interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.2, 1] });
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
}
