import { StyleSheet, View } from 'react-native';

import calendar from '@/assets/icons/calendar.png';
import coin from '@/assets/icons/coin1.png';
import { ItemCountView } from '@/components/states/ItemCountView';
import type { MissionSchedule } from '@/core/records/mission';
import { numFormatter } from '@/core/text';

import { completionDate } from '../../dates';
import { isCompleted } from '../../day';

/** How long a day takes and what it pays; once it is completed: when that was, and what it paid. */
export function DayFigures({ day }: { day: MissionSchedule }) {
  const { total_number_of_days: days = 1, reward_coins: coins = 0 } = day;
  const isDone = isCompleted(day);
  return (
    <View style={styles.row}>
      <ItemCountView
        icon={calendar}
        text1={isDone ? completionDate(day) : days}
        text2={isDone ? 'Completion Date' : days > 1 ? 'Days' : 'Day Schedule'}
      />
      <ItemCountView
        icon={coin}
        noTint
        text1={numFormatter(coins, 1)}
        text2={isDone ? 'Coins Rewarded' : 'Coins Achievable'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 20, marginBottom: 10 },
});
