import { useEffect, useState } from 'react';
import { Animated, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import actions from '@/assets/icons/figure_actions.png';
import feelings from '@/assets/icons/figure_feelings.png';
import neck from '@/assets/icons/figure_neck.png';
import thoughts from '@/assets/icons/figure_thoughts.png';
import { colors } from '@/core/theme';

import { shareOf } from '../../assessment';
import type { AssessmentResults } from '../../records';

/** A figure of thoughts, feelings and actions, each as full as its answers are high. */
export function Figure({ results }: { results: AssessmentResults }) {
  const { thought_result, feeling_result, action_result } = results;
  return (
    <View style={styles.figure}>
      <Part name="Thoughts" source={thoughts} width={200} share={shareOf(thought_result)} />
      <Part name="Feelings" source={feelings} width={200} share={shareOf(feeling_result)} />
      <Image source={neck} style={styles.neck} />
      <Part name="Actions" source={actions} width={100} share={shareOf(action_result)} />
    </View>
  );
}

type PartProps = { name: string; source: ImageSourcePropType; width: number; share: number };

function Part({ name, source, width, share }: PartProps) {
  const [level] = useState(() => new Animated.Value(share));
  useEffect(() => {
    const rise = Animated.timing(level, { toValue: share, duration: 400, useNativeDriver: false });
    rise.start();
    return () => rise.stop();
  }, [level, share]);
  const height = level.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={{ width, height: 100 }} role="img" aria-label={`${name}: ${Math.round(share * 100)}%`}>
      <Animated.View style={[styles.level, { height }]} />
      <Image source={source} style={{ width, height: 100 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { alignItems: 'center', paddingVertical: 10 },
  neck: { width: 200, height: 23 },
  level: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: colors.primary2 },
});
