import { Fragment, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';
import { countdownParts, useSecondsLeft } from '@/core/time/countdown';

const names = ['Days', 'Hours', 'Minutes', 'Seconds'];

type Props = {
  /** The moment at which the count is over, in milliseconds since the epoch. */
  until: number;
  onEnd?: () => void;
};

/** The days, hours, minutes and seconds until a moment, as digits on tiles; nothing once it has passed. */
export function CountdownTiles({ until, onEnd }: Props) {
  const seconds = useSecondsLeft(until);
  const isOver = seconds === 0;
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);
  if (isOver) return null;
  const parts = countdownParts(seconds);
  return (
    <View
      style={styles.row}
      role="timer"
      aria-label={parts.map((part, i) => `${Number(part)} ${names[i]}`).join(', ')}
    >
      {parts.map((part, i) => (
        <Fragment key={names[i]}>
          {i > 0 && (
            <MyText style={styles.colon} maxFontSizeMultiplier={1.2}>
              :
            </MyText>
          )}
          <View style={styles.group}>
            <View style={styles.tiles}>
              <Tile digits={part.slice(0, -1)} />
              <Tile digits={part.slice(-1)} />
            </View>
            <MyText style={styles.name} numberOfLines={1} maxFontSizeMultiplier={1.2}>
              {names[i]}
            </MyText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const Tile = ({ digits }: { digits: string }) => (
  <View style={styles.tile}>
    <View style={styles.face}>
      <View style={styles.band} />
      <MyText style={styles.digits} maxFontSizeMultiplier={1.2}>
        {digits}
      </MyText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center', marginTop: 20 },
  group: { flex: 1, maxWidth: 80, alignItems: 'center' },
  colon: { fontSize: 34, lineHeight: 46, fontWeight: '700', marginHorizontal: 2 },
  tiles: { width: '100%', flexDirection: 'row', justifyContent: 'center', gap: 4 },
  // Narrow phones have no room for four pairs of full tiles
  tile: {
    flex: 1,
    maxWidth: 30,
    paddingBottom: 7,
    borderWidth: 1,
    borderColor: colors.primary2,
    borderRadius: 5,
    overflow: 'hidden',
  },
  face: { paddingVertical: 10, backgroundColor: colors.primary2 },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '85%', backgroundColor: colors.beige },
  digits: {
    fontFamily: theme.fonts.medium,
    fontSize: 18,
    textAlign: 'center',
    color: colors.black,
    fontVariant: ['tabular-nums'],
  },
  name: { ...theme.main.description, marginTop: 10 },
});
