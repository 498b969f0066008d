import { Image, StyleSheet, View } from 'react-native';

import coin from '@/assets/icons/coin.png';
import { MyText } from '@/components/text/MyText';
import type { ScreenProps } from '@/core/screenParams';
import { numFormatter } from '@/core/text';
import { theme } from '@/core/theme';

import { turnDate } from '../dates';
import { Reminder } from '../parts/Reminder';
import { ToolPage } from '../parts/ToolPage';
import { gratitude } from '../tools';

/** The member changes one past entry of the gratitude journal, and the time of the daily reminder. */
export const GratitudeEdit = ({ route }: ScreenProps<'gratitudeDailyEdit'>) => (
  <ToolPage
    tool={gratitude}
    date={turnDate(route.params.date)}
    header={day => (
      <>
        <View style={styles.head}>
          <MyText style={styles.heading} role="heading">
            Gratitude Daily
          </MyText>
          <Image source={coin} style={styles.coin} />
          <MyText style={theme.main.description}>
            Total Coins Attracted: {numFormatter(day.coins ?? 0, 1)}
          </MyText>
        </View>
        <Reminder type="gratitude_reminder_time" reminderTime={day.reminder} hideButton={false} />
      </>
    )}
  />
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  heading: { ...theme.main.heading, flexGrow: 1 },
  coin: { width: 16, height: 16 },
});
