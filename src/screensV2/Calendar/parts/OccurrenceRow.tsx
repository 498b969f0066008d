import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { openScreen } from '@/core/navigation';
import { colors, theme } from '@/core/theme';
import { writtenDay } from '@/core/time/days';
import type { Placed } from '../views';

/** A day at the left, and beside it what is on then. */
export const DayBox = ({ day, children }: { day: string; children: ReactNode }) => (
  <View style={styles.box}>
    <View style={styles.day} role="group" aria-label={writtenDay(day, 'dddd D MMMM')}>
      <MyText type="M" color={colors.golden}>
        {writtenDay(day, 'ddd')}
      </MyText>
      <MyText fontSize={12} color={colors.golden}>
        {writtenDay(day, 'MM/DD')}
      </MyText>
    </View>
    <View style={styles.occurrences}>{children}</View>
  </View>
);

/** An event with its colour and its times; opens it. */
export const OccurrenceRow = ({ event, times }: Placed) => (
  <Touchable
    style={styles.row}
    onPress={() => openScreen('calendarDetail', { iteration_id: event._id, event_id: event.event_id })}
  >
    <View style={[styles.swatch, { backgroundColor: event.color }]} />
    <View style={styles.text}>
      <MyText type="M" numberOfLines={2}>
        {event.title}
      </MyText>
      <MyText fontSize={12} color={colors.silver} style={styles.times}>
        {times}
      </MyText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    ...theme.main.boxView,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.boxBorder,
  },
  day: {
    width: 62,
    paddingVertical: 14,
    alignItems: 'center',
    backgroundColor: colors.primary2Dull,
  },
  occurrences: { flex: 1 },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  swatch: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, borderColor: colors.silver },
  text: { flex: 1 },
  times: { marginTop: 3 },
});
