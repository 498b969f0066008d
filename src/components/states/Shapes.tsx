import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors, theme } from '@/core/theme';

import { Appearing } from './Appearing';
import { Moving } from './Moving';

const breathing = [
  { at: 0, opacity: 0.5 },
  { at: 0.5, opacity: 1 },
  { at: 1, opacity: 0.5 },
];

/** What holds the place of something that is on its way, softly breathing. */
export const Breathing = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <Appearing>
    <Moving frames={breathing} duration={1800} style={style} role="progressbar" aria-label="Loading">
      {children}
    </Moving>
  </Appearing>
);

/**
 * What is about to come: a row with its picture at the side, a card under its picture, a box with words, somebody in
 * one line, or a page that begins with a film or a picture.
 */
export type Shape = 'row' | 'card' | 'box' | 'person' | 'page';

type ShapesProps = { shape: Shape; inset?: number; columns?: 1 | 2 };

/** The shape of what comes, in its place. */
export const Shapes = ({ shape, inset = theme.gaps.sides, columns = 1 }: ShapesProps) => (
  <Breathing style={[styles.column, columns > 1 && styles.grid, { paddingHorizontal: inset }]}>
    {Array.from({ length: counts[shape] }, (_, i) =>
      columns === 1 ? (
        <One key={i} shape={shape} />
      ) : (
        <View key={i} style={styles.cell}>
          <One shape={shape} />
        </View>
      ),
    )}
  </Breathing>
);

/** The shape of a strip of small, tall posts; it breathes with what is round it. */
export const TileShapes = () => (
  <View style={styles.tiles}>
    {Array.from({ length: 8 }, (_, i) => (
      <View key={i} style={styles.tile} />
    ))}
  </View>
);

const counts = { row: 4, card: 4, box: 5, person: 8, page: 1 };

function One({ shape }: { shape: Shape }) {
  const bars = (
    <View style={styles.bars}>
      <View style={styles.title} />
      <View style={styles.text} />
    </View>
  );
  if (shape === 'row')
    return (
      <View style={[styles.box, styles.row]}>
        <View style={styles.picture} />
        {bars}
      </View>
    );
  if (shape === 'box') return <View style={styles.box}>{bars}</View>;
  if (shape === 'person')
    return (
      <View style={styles.row}>
        <View style={styles.face} />
        {bars}
      </View>
    );
  if (shape === 'card')
    return (
      <View style={styles.box}>
        <View style={styles.wide} />
        {bars}
      </View>
    );
  return (
    <>
      <View style={[styles.box, styles.film]} />
      <View style={[styles.title, styles.heading]} />
      <View style={styles.line} />
      <View style={styles.line} />
      <View style={styles.text} />
    </>
  );
}

const bar = { height: 12, borderRadius: 6, backgroundColor: colors.backgorund5 };
const styles = StyleSheet.create({
  column: { paddingVertical: 10, gap: 10, overflow: 'hidden' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { flexGrow: 1, flexBasis: '40%' },
  box: { borderRadius: 10, backgroundColor: colors.boxColor, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 140, height: 100, backgroundColor: colors.backgorund5 },
  wide: { aspectRatio: 3 / 2, backgroundColor: colors.backgorund5 },
  film: { aspectRatio: 16 / 9 },
  face: { width: 44, height: 44, borderRadius: 22, backgroundColor: colors.backgorund5 },
  bars: { flexGrow: 1, flexShrink: 1, gap: 10, padding: 12 },
  title: { ...bar, width: '70%' },
  text: { ...bar, width: '45%' },
  heading: { height: 18, marginVertical: 8 },
  line: bar,
  tiles: { flexDirection: 'row', gap: 10, marginHorizontal: theme.gaps.sides, overflow: 'hidden' },
  tile: { width: 100, height: 180, borderRadius: 10, backgroundColor: colors.boxColor },
});
