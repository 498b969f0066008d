import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import left from '@/assets/icons/chevron_left.png';
import right from '@/assets/icons/chevron_right.png';
import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { monthAfter, weeksOf, writtenDay } from '../dates';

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
  const turn = (by: number) => setMonth(monthAfter(month, by));
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <Arrow
          icon={left}
          label="Previous month"
          disabled={month <= first.slice(0, 7)}
          onPress={() => turn(-1)}
        />
        <MyText type="B" fontSize={16} role="heading">
          {writtenDay(`${month}-01`, 'MMMM YYYY')}
        </MyText>
        <Arrow
          icon={right}
          label="Next month"
          disabled={month >= today.slice(0, 7)}
          onPress={() => turn(1)}
        />
      </View>
      <View style={styles.week} aria-hidden>
        {['Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa', 'Su'].map(name => (
          <MyText key={name} fontSize={12} color={colors.grayText} align="center" style={styles.cell}>
            {name}
          </MyText>
        ))}
      </View>
      {weeksOf(month).map(week => (
        <View key={week.find(Boolean)} style={styles.week}>
          {week.map((day, i) => (
            <View key={day ?? i} style={styles.cell}>
              {day && (
                <Pressable
                  role="radio"
                  aria-label={writtenDay(day, 'D MMMM YYYY')}
                  aria-checked={day === picked}
                  disabled={day < first || day > today}
                  style={[styles.day, day === today && styles.today, day === picked && styles.picked]}
                  onPress={() => setPicked(day)}
                >
                  <MyText
                    type={day === picked ? 'B' : 'R'}
                    color={day === picked ? colors.black : day < first || day > today ? colors.gray13 : ''}
                  >
                    {Number(day.slice(8))}
                  </MyText>
                </Pressable>
              )}
            </View>
          ))}
        </View>
      ))}
      <View style={styles.buttons}>
        <NewSimpleButton title="Cancel" fitToContent borderWidth={0} onPress={onCancel} />
        <NewSimpleButton title="Done" fitToContent onPress={() => onDone(picked)} />
      </View>
    </View>
  );
}

type ArrowProps = { icon: number; label: string; disabled: boolean; onPress: () => void };

const Arrow = ({ icon, label, disabled, onPress }: ArrowProps) => (
  <Touchable style={styles.arrow} aria-label={label} disabled={disabled} onPress={onPress}>
    <Image source={icon} style={styles.icon} tintColor={disabled ? colors.gray13 : colors.golden} />
  </Touchable>
);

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
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 10 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 16, height: 16 },
  week: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', paddingVertical: 2 },
  day: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  today: { borderWidth: 1, borderColor: colors.golden },
  picked: { backgroundColor: colors.golden },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: theme.gaps.itemGap, marginTop: 6 },
});
