import { Animated, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import icon from '@/assets/brand/orivel-icon.png';

import { useLoop } from './useLoop';

type Props = { containerStyle?: StyleProp<ViewStyle>; rootContainer?: StyleProp<ViewStyle> };

/** Lies over the area that waits for something, and takes the presses on it: the app's icon, turning. */
export function CustomLoader({ containerStyle, rootContainer }: Props) {
  const turn = useLoop(1200);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={[styles.layer, rootContainer]} role="progressbar" aria-label="Loading">
      <View style={[styles.holder, containerStyle]}>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Image source={icon} style={styles.icon} />
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 120,
    left: 0,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  holder: {
    width: 55,
    height: 55,
    borderRadius: 999,
    marginBottom: 200,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 100, height: 100 },
});
