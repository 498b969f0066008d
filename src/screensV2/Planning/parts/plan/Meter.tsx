import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

type Props = { title: string; value: number; least: number; most: number; labels: [string, string] };

/** How far something has come, between two ends. */
export function Meter({ title, value, least, most, labels }: Props) {
  const share = most > least ? Math.min(Math.max((value - least) / (most - least), 0), 1) : 0;
  return (
    <View style={styles.box}>
      <MyText style={theme.main.heading} align="center">
        {title}
      </MyText>
      <View
        style={styles.track}
        role="meter"
        aria-label={title}
        aria-valuemin={least}
        aria-valuemax={most}
        aria-valuenow={value}
      >
        <View style={[styles.reached, { width: `${share * 100}%` }]} />
      </View>
      <View style={styles.ends}>
        {labels.map((label, i) => (
          <MyText key={i} fontSize={12} color={colors.silver}>
            {label}
          </MyText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 15, gap: 10, borderRadius: 10, backgroundColor: colors.boxColor },
  track: { height: 8, borderRadius: 4, backgroundColor: colors.backgorund4, overflow: 'hidden' },
  reached: { height: '100%', borderRadius: 4, backgroundColor: colors.golden },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
