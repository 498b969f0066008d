import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { useApp } from '@/core/store';
import { colors, theme } from '@/core/theme';
import { countdownParts, reminderMoment, useSecondsLeft } from '@/core/time/countdown';

type Props = {
  /** The member's time of a daily reminder, such as 21:00. */
  reminderTime?: string;
  /** How many whole hours before it the bar may appear. */
  beforeHours?: number | string;
};

/** Counts down to a daily reminder, at the foot of a card. Whether it does is decided when the reminder is given. */
export function CountdownTimer({ reminderTime, beforeHours }: Props) {
  const zone = useApp(state => state.userTimeZone);
  if (!reminderTime) return null;
  return <Bar key={reminderTime} reminder={() => reminderMoment(reminderTime, zone, beforeHours)} />;
}

function Bar({ reminder }: { reminder: () => number | undefined }) {
  const [until] = useState(reminder);
  const seconds = useSecondsLeft(until ?? 0);
  if (seconds === 0) return null;
  return (
    <View style={styles.bar} role="timer">
      <MyText style={styles.text}>Remaining Time</MyText>
      <MyText style={styles.text}>{countdownParts(seconds).slice(1).join(':')}</MyText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 10,
    padding: 10,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.darkGolden,
  },
  text: { fontFamily: theme.fonts.light, letterSpacing: 2, fontVariant: ['tabular-nums'] },
});
