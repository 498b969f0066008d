import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { MonthGrid } from '@/components/calendar/MonthGrid';
import { colors, theme } from '@/core/theme';
import { dayAfter } from '@/core/time/days';

type Props = {
  date: string;
  /** The days that can be picked: from this one to today. */
  first: string;
  today: string;
  onCancel: () => void;
  onDone: (date: string) => void;
};

/** A month to pick a day of. Nothing changes until "Done". */
export function JournalCalendar({ date, first, today, onCancel, onDone }: Props) {
  const [picked, setPicked] = useState(date);
  const [month, setMonth] = useState(date.slice(0, 7));
  return (
    <View style={styles.box}>
      <MonthGrid
        {...{ month, picked, today, first }}
        last={today}
        onPick={setPicked}
        onTurn={by => setMonth(dayAfter(`${month}-01`, by, 'month').slice(0, 7))}
      />
      <View style={styles.buttons}>
        <NewSimpleButton title="Cancel" fitToContent borderWidth={0} onPress={onCancel} />
        <NewSimpleButton title="Done" fitToContent onPress={() => onDone(picked)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 340,
    maxWidth: '92%',
    padding: 16,
    borderRadius: 20,
    backgroundColor: colors.backgorund2,
    borderWidth: 1,
    borderColor: colors.boxBorder,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: theme.gaps.itemGap, marginTop: 6 },
});
