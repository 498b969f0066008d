import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { numFormatter } from '@/core/text';
import { colors } from '@/core/theme';

import type { DashboardV1Reply } from './records';
import { CounterViews } from './reminders';

/** What the journals have brought so far. */
export function Counters({ reply }: { reply: DashboardV1Reply }) {
  const { dashboard_data: data = {}, client_dashboard_setting: texts = {} } = reply;
  return (
    <View>
      <View style={styles.total}>
        <MyText color={colors.golden}>Total Coins Count</MyText>
        <MyText type="M" fontSize={24}>
          {numFormatter(data.total_coins_count, 1)}
        </MyText>
      </View>
      <CounterViews
        title="Daily Kestrix"
        coins={data.daily_kestrix_coins_count}
        count={data.kestrix_diary_count}
        reminderTime={data.kestrix_diary_reminder_time}
        beforeHours={texts.hours_reminder_daily_kestrix}
        isDone={data.is_kestrix_diary_added}
      />
      <CounterViews
        title="Gratitude Daily"
        coins={data.gratitude_coins_count}
        count={data.kestrix_gratitude_count}
        reminderTime={data.kestrix_gratitude_reminder_time}
        beforeHours={texts.hours_reminder_daily_gratitude}
        isDone={data.is_kestrix_gratitude_added}
      />
      <CounterViews
        title="Meditation"
        coins={data.meditation_coins_count}
        count={data.kestrix_meditation_count}
        reminderTime={data.kestrix_meditation_reminder_time}
        beforeHours={texts.hours_reminder_daily_meditation}
        isDone={data.is_kestrix_mediation_added}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  total: { marginTop: 10, padding: 10, gap: 5, borderRadius: 10, backgroundColor: colors.boxColor },
});
