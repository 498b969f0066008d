import { Animated, Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import coin from '@/assets/icons/coin1.png';

import { useLoop } from './useLoop';

/** Every coin falls once in a cycle; these numbers only look like chance. */
const coins = Array.from({ length: 28 }, (_, i) => ({
  left: ((i * 37) % 100) / 100,
  size: 40 + ((i * 13) % 31),
  start: ((i * 61) % 100) / 100,
  turns: 1 + (i % 3),
  drift: ((i * 29) % 60) - 30,
}));

/** Coins that rain down all over the area they lie in, for as long as they are shown. */
export function CoinRain() {
  const { width, height } = useWindowDimensions();
  const time = useLoop(5000);

  return (
    <View style={styles.sky} pointerEvents="none" aria-hidden>
      {coins.map(({ left, size, start, turns, drift }) => {
        // A coin is in the middle of its fall when the cycle begins anew
        const fall = (from: number, to: number) => {
          const middle = from + (to - from) * (1 - start);
          return { inputRange: [0, start, start + 1e-4, 1], outputRange: [middle, to, from, middle] };
        };
        return (
          <Animated.View
            key={left}
            style={[
              styles.coin,
              {
                left: left * width - size / 2,
                transform: [
                  { translateY: time.interpolate(fall(-size, height + size)) },
                  { translateX: time.interpolate(fall(-drift, drift)) },
                  {
                    rotateY: time.interpolate({
                      inputRange: [0, 1],
                      outputRange: ['0deg', `${turns * 360}deg`],
                    }),
                  },
                ],
              },
            ]}
          >
            <Image source={coin} style={{ width: size, height: size }} />
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  coin: { position: 'absolute', top: 0 },
});
