import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FABButton } from '@/components/buttons/FABButton';
import { Tabs } from '@/components/buttons/Tabs';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { CustomLoader } from '@/components/states/CustomLoader';
import { showError } from '@/core/feedback';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import { useChanges } from '@/core/pages/changes';
import { useDelete } from '@/core/pages/useDelete';
import { call, type Reply, succeeded } from '@/core/server';
import { useOnce } from '@/core/turns/useOnce';

import { deleteTicket, resolveTicket, ticketPage, ticketsPerPage } from '../api';
import { TicketCard } from '../parts/TicketCard';
import { isResolved, type SupportTicket, type TicketFilter } from '../records';

const filters: TicketFilter[] = ['open', 'solved'];

/** The member sees the questions to the staff, open and solved, and asks new ones. */
export function AllTicketsScreen() {
  const [tab, setTab] = useState(0);
  const filter = filters[tab] ?? 'open';
  const [counts, setCounts] = useState<{ open: number; solved: number }>();
  const { running, once } = useOnce<'change'>();

  const next = useRef<Partial<Record<TicketFilter, string>>>({});
  const list = usePagedList({
    of: filter,
    load: async page => {
      const reply = await call(ticketPage, {
        page,
        next: page > 0 ? next.current[filter] : undefined,
        filter,
      });
      if (succeeded(reply)) {
        next.current[filter] = reply.load_more;
        setCounts({ open: reply.open_ticket_count || 0, solved: reply.solved_ticket_count || 0 });
      }
      return reply;
    },
    rows: reply => reply.support_ticket,
    pages: reply => Math.ceil((reply.total_count ?? 0) / ticketsPerPage),
    onFailed: reply => showError(reply, ''),
  });
  useChanges('supportTicket', () => void list.reload());

  const change = (send: () => Promise<Reply<object>>) =>
    once('change', async () => {
      const reply = await send();
      if (!succeeded(reply)) showError(reply, '');
      await list.reload(); // also after a failure: perhaps only the answer was lost
    });
  const { isDeleting, remove } = useDelete({
    question: 'Are you sure you want to delete this ticket?',
    request: id => call(deleteTicket, id),
    onDeleted: () => list.reload(),
    onFailed: reply => showError(reply, ''),
    recheck: () => list.reload(),
  });
  const open = ({ _id }: SupportTicket) => openScreen('suppotTickDetail', { _id });
  const entriesOf = (ticket: SupportTicket) => ({
    Detail: () => open(ticket),
    ...(!isResolved(ticket) && {
      Edit: () => openScreen('supportTicketAddEditScreen', { Type: 'update', item: ticket._id }),
    }),
    Delete: () => remove(ticket._id),
    ...(!isResolved(ticket) && {
      'Mark Resolve': () => void change(() => call(resolveTicket, ticket._id)),
    }),
  });

  return (
    <RootView
      hideCart
      corner={
        <FABButton
          label="New ticket"
          onPress={() => openScreen('supportTicketAddEditScreen', { Type: 'add' })}
        />
      }
    >
      <Header text="Support Ticket" hideBackBtn borderWidth={0} />
      <View style={styles.tabs}>
        <Tabs
          list={[
            { title: counts ? `Open (${counts.open})` : 'Open' },
            { title: counts ? `Solved (${counts.solved})` : 'Solved' },
          ]}
          tab={tab}
          changeTab={next => (next === tab ? void list.refresh() : setTab(next))}
        />
      </View>
      <View style={styles.fill}>
        <PagedList
          shape="box"
          list={list}
          renderRow={ticket => (
            <TicketCard ticket={ticket} onOpen={() => open(ticket)} entries={entriesOf(ticket)} />
          )}
          emptyLabel="No Tickets Found"
          // A new ticket comes in at the top, and has to be seen
          maintainVisibleContentPosition={{ disabled: true }}
          contentContainerStyle={styles.list}
        />
      </View>
      {(running || isDeleting) && <CustomLoader />}
    </RootView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: { paddingHorizontal: 10 },
  list: { padding: 10, paddingBottom: 70 },
});
