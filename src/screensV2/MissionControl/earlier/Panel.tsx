import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

/** A box with its title on a bar of its own. */
export const Panel = ({ title, end, children }: { title: string; end?: ReactNode; children?: ReactNode }) => (
  <View style={styles.panel}>
    <View style={styles.bar}>
      <MyText style={styles.title} role="heading">
        {title}
      </MyText>
      {end}
    </View>
    <View style={styles.body}>{children}</View>
  </View>
);

type BarProps = { share: number; color: string; label: string };

/** How much of something is done. */
export const ShareBar = ({ share, color, label }: BarProps) => (
  <View
    style={styles.track}
    role="progressbar"
    aria-label={label}
    aria-valuemin={0}
    aria-valuemax={100}
    aria-valuenow={Math.round(share * 100)}
  >
    <View style={[styles.share, { width: `${share * 100}%`, backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  panel: { marginTop: 15, borderRadius: 10, backgroundColor: colors.boxColor, overflow: 'hidden' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 10,
    borderBottomWidth: 1,
    borderColor: colors.boxBorder,
  },
  title: { ...theme.main.title, flex: 1 },
  body: { padding: 10, gap: 10 },
  track: { height: 10, borderRadius: 5, backgroundColor: colors.tabDisbaleColor, overflow: 'hidden' },
  share: { height: 10, borderRadius: 5 },
});
