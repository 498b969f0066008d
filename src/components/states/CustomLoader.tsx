import { useEffect, useState } from 'react';
import { Animated, Image, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import icon from '@/assets/brand/orivel1.png';

type Props = { containerStyle?: StyleProp<ViewStyle>; rootContainer?: StyleProp<ViewStyle> };

/** Lies over the area that waits for something: the app's icon, turning. */
export function CustomLoader({ containerStyle, rootContainer }: Props) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1200,
        easing: share => share,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={[styles.layer, rootContainer]} role="progressbar" aria-label="Loading" pointerEvents="none">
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
