import { Image, StyleSheet, View } from 'react-native';

import warning from '@/assets/icons/warn.png';
import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { ProgressImage } from '@/components/images/ProgressImage';
import { CountdownTimer } from '@/components/states/CountdownTimer';
import { CountdownTimerWithView } from '@/components/states/CountdownTimerWithView';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { openScreen } from '@/core/navigation';
import { gotoURL } from '@/core/platform/openAddress';
import { fillPlaces, numFormatter } from '@/core/text';
import { colors, theme } from '@/core/theme';

import type { DashboardV1Reply, ExpiringProgramme } from './records';

type ReminderProps = {
  /** HTML; without it there is no reminder. */
  html?: string;
  /** A key in the file store. */
  icon?: string;
  button?: string;
  isBusy?: boolean;
  /** Opens what the text's links stand for, where the app has that itself. */
  onLink?: () => void;
  onPress?: () => unknown;
};

/** Something that the member has not done yet, and the button that leads there. */
export function Reminder({ html, icon, button, isBusy, onLink, onPress }: ReminderProps) {
  if (!html) return null;
  return (
    <View style={[styles.box, styles.reminder]}>
      {icon ? (
        <ProgressImage source={{ uri: Imagesdomain + icon }} style={styles.icon} resizeMode="contain" />
      ) : (
        <Image source={warning} style={styles.icon} />
      )}
      <View style={styles.texts}>
        <HeadingWebview html={html} renderersProps={onLink && { a: { onPress: onLink } }} />
        {!!button && onPress && (
          <NewSimpleButton title={button} fitToContent loading={isBusy} onPress={onPress} />
        )}
      </View>
    </View>
  );
}

/** Says that the access to a programme ends soon, and how soon. */
export const ProgramReminderView = ({ programme, icon }: { programme: ExpiringProgramme; icon?: string }) =>
  programme.remaining_days <= programme.reminder_show_days && (
    <>
      <Reminder
        html={programme.reminder_text_for_page}
        icon={icon}
        button={programme.button_text}
        onPress={programme.button_link ? () => gotoURL(programme.button_link!) : undefined}
      />
      <CountdownTimerWithView reminderTime={programme.program_expiry_date?.split(' ')[0]} />
    </>
  );

/** Reminds of a call. */
export function BookingsView({ reply }: { reply: DashboardV1Reply }) {
  const { dashboard_data: data = {}, client_dashboard_setting: texts = {} } = reply;
  const { bookings, complete_now_button_text: button } = data;
  if (!bookings || Object.keys(bookings).length === 0) return null;
  return (
    <Reminder
      html={fillPlaces(texts.booking_alert_description, { Time: bookings.time })}
      button={button}
      onPress={() => openScreen('bookingsListScreen')}
    />
  );
}

type CounterProps = {
  title: string;
  coins?: number;
  count?: number;
  reminderTime?: string;
  beforeHours?: string;
  isDone?: boolean;
  /** How the coins are written. */
  write?: (coins?: number) => string | number | undefined;
};

const shortened = (coins?: number) => numFormatter(coins, 1);

/** What a journal has brought, and how long there is until today's reminder. */
export const CounterViews = ({
  title,
  coins,
  count,
  isDone = false,
  write = shortened,
  ...reminder
}: CounterProps) => (
  <View style={styles.counter}>
    <View style={styles.figures}>
      <View style={styles.texts}>
        <MyText color={colors.golden}>{title}</MyText>
        <MyText type="M" fontSize={18}>
          {write(coins)}
        </MyText>
        <MyText style={theme.main.miniDesc}>Total Coins</MyText>
      </View>
      <View style={styles.ring}>
        <MyText type="M">{count}</MyText>
      </View>
    </View>
    {!isDone && <CountdownTimer {...reminder} />}
  </View>
);

const box = { marginTop: 10, borderRadius: 10, backgroundColor: colors.boxColor };
const styles = StyleSheet.create({
  box: { ...box, padding: 10 },
  reminder: { flexDirection: 'row', gap: 10 },
  icon: { width: 30, height: 30 },
  texts: { flex: 1, gap: 4 },
  counter: { ...box, overflow: 'hidden' },
  figures: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  ring: {
    width: 70,
    height: 70,
    borderRadius: 35,
    borderWidth: 6,
    borderColor: colors.golden,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
