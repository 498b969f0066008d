import { Animated, StyleSheet, View } from 'react-native';

import { useLoop } from '@/components/states/useLoop';
import { colors } from '@/core/theme';

/** The shape of the home, softly breathing, for the first time that a member opens it. */
export function HomeSkeleton() {
  const opacity = useLoop(1800).interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.5, 1, 0.5] });
  return (
    <Animated.View style={[styles.page, { opacity }]} role="progressbar" aria-label="Loading">
      <View style={styles.film} />
      <View style={styles.posts}>
        {Array.from({ length: 4 }, (_, i) => (
          <View key={i} style={styles.post} />
        ))}
      </View>
      <View style={styles.journey} />
      <View style={styles.halves}>
        <View style={styles.half} />
        <View style={styles.half} />
      </View>
    </Animated.View>
  );
}

const block = { borderRadius: 10, backgroundColor: colors.boxColor };
const styles = StyleSheet.create({
  page: { padding: 10, gap: 20, overflow: 'hidden' },
  film: { ...block, aspectRatio: 16 / 9 },
  posts: { flexDirection: 'row', gap: 10, overflow: 'hidden' },
  post: { ...block, width: 100, height: 180 },
  journey: { ...block, height: 120 },
  halves: { flexDirection: 'row', gap: 10 },
  half: { ...block, flex: 1, height: 160 },
});
