import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';

/** A bar that is filled by a share between 0 and 1, and moves when that changes. */
export function ShareBar({ share, label }: { share: number; label: string }) {
  const [shown] = useState(() => new Animated.Value(share));
  useEffect(() => {
    Animated.timing(shown, { toValue: share, duration: 500, useNativeDriver: false }).start();
  }, [shown, share]);
  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View
      style={styles.bar}
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share * 100)}
    >
      <Animated.View style={[styles.filled, { width }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, height: 6, borderRadius: 3, backgroundColor: colors.backgorund4, overflow: 'hidden' },
  filled: { height: '100%', borderRadius: 3, backgroundColor: colors.golden },
});
