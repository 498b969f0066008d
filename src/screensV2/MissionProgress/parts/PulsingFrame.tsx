import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useLoop } from '@/components/states/useLoop';
import { colors } from '@/core/theme';

type Props = {
  isOn?: boolean;
  width?: number;
  radius?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Frames the current one of several items in gold that comes and goes. */
export const PulsingFrame = ({ isOn = true, width = 1, radius = 10, style, children }: Props) => (
  <View style={style}>
    {children}
    {isOn && <Frame width={width} radius={radius} />}
  </View>
);

function Frame({ width, radius }: { width: number; radius: number }) {
  const opacity = useLoop(4000).interpolate({ inputRange: [0, 0.75, 1], outputRange: [0.27, 1, 0.27] });
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.frame, { opacity, borderWidth: width, borderRadius: radius }]}
    />
  );
}

const styles = StyleSheet.create({ frame: { ...StyleSheet.absoluteFill, borderColor: colors.primary2 } });
