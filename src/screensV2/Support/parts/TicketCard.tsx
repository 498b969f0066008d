import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { EntryMenu } from '@/components/sheets/EntryMenu';
import { CollapseText } from '@/components/text/CollapseText';
import { MyText } from '@/components/text/MyText';
import { colors, ownColors, theme } from '@/core/theme';
import { useAges, useServerTime } from '@/core/time/useServerTime';

import type { SupportTicket } from '../records';

type Props = {
  ticket: SupportTicket;
  onOpen: () => void;
  /** What the menu offers. */
  entries: Partial<Record<string, () => unknown>>;
};

/** One ticket of the list: what it is about, and how far it is. */
export function TicketCard({ ticket, onOpen, entries }: Props) {
  const { clockAge } = useAges();
  return (
    <View style={styles.card}>
      <Touchable style={styles.content} onPress={onOpen}>
        <View style={styles.row}>
          <MyText style={[theme.main.title, styles.subject]}>{ticket.subject}</MyText>
          <MyText fontSize={11} color={colors.grayText}>
            {clockAge(ticket.support_ticket_date)}
          </MyText>
          <View style={styles.menuSpace} />
        </View>
        <Status ticket={ticket} />
      </Touchable>
      <CollapseText desc={ticket.description} />
      <View style={styles.menu}>
        <EntryMenu label={`Options: ${ticket.subject}`} entries={entries} />
      </View>
    </View>
  );
}

function Status({ ticket }: { ticket: SupportTicket }) {
  const { clock } = useServerTime();
  const { ticket_status, response_status, resolve_date } = ticket;
  const states = [
    { is: ticket_status === 1, color: ownColors.solved, text: `Solved On ${clock(resolve_date, dateTime)}` },
    { is: ticket_status === 0 && response_status === 0, color: colors.golden, text: 'Waiting' },
    { is: ticket_status === 0 && response_status === 1, color: ownColors.answered, text: 'Answered' },
  ];
  const { color, text } = states.find(({ is }) => is) ?? {};
  if (!text) return null;
  return (
    <View style={styles.status}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <MyText fontSize={13}>{text}</MyText>
    </View>
  );
}

const { dateTime } = theme.dateTimeFormats;
const styles = StyleSheet.create({
  card: { marginBottom: 10, padding: 12, gap: 8, borderRadius: 10, backgroundColor: colors.boxColor },
  content: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  subject: { flex: 1 },
  menuSpace: { width: 22 },
  menu: { position: 'absolute', top: 8, right: 8 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
