import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import coin from '@/assets/icons/coin_big.png';
import { useLoop } from '@/components/states/useLoop';
import { MyText } from '@/components/text/MyText';
import { nativeDriver } from '@/core/platform/animation';

type Props = { coins?: number; string?: string; size?: number; animate?: boolean };

/** A big coin that turns, and what it brings; `size` is how many would fit side by side. */
export function CoinAnimations({ coins, string, size = 2, animate = true }: Props) {
  const side = useWindowDimensions().width / size;
  const rotateY = useLoop(4000).interpolate({ inputRange: [0, 1], outputRange: ['0deg', '350deg'] });
  return (
    <View style={styles.column}>
      <Animated.Image
        source={coin}
        style={[{ width: side, height: side }, animate && { transform: [{ rotateY }] }]}
      />
      <Caption coins={coins} string={string} />
    </View>
  );
}

/** A small coin that jumps. */
export function CoinBounce({ coins, size = 20 }: Pick<Props, 'coins' | 'size'>) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const jump = Animated.loop(
      Animated.sequence([
        Animated.timing(scale, { toValue: 1.5, duration: 300, ...nativeDriver }),
        Animated.spring(scale, { toValue: 1, friction: 3, tension: 40, ...nativeDriver }),
      ]),
    );
    jump.start();
    return () => jump.stop();
  }, [scale]);
  return (
    <View style={styles.column}>
      <Animated.Image source={coin} style={{ width: size, height: size, transform: [{ scale }] }} />
      <Caption coins={coins} />
    </View>
  );
}

const Caption = ({ coins, string }: Pick<Props, 'coins' | 'string'>) => (
  <View style={styles.caption}>
    {!!coins && (
      <MyText type="B" fontSize={20} align="center">
        {` +${coins} Coins`}
      </MyText>
    )}
    {!!string && (
      <MyText type="B" fontSize={20} align="center">
        {` ${string}`}
      </MyText>
    )}
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center' }, caption: { marginTop: -10 } });
