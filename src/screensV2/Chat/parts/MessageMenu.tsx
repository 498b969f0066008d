import { StyleSheet, View } from 'react-native';

import { EntryMenu } from '@/components/sheets/EntryMenu';

import type { ChatRow } from '../live';
import { giveUp, retry } from '../outbox';

type Props = { row: ChatRow; onEdit: (row: ChatRow) => void; onDelete: (row: ChatRow) => void };

/** What a member may do with an own message; nothing while it is on its way. */
export function MessageMenu({ row, onEdit, onDelete }: Props) {
  const { outgoing } = row;
  if (outgoing && !outgoing.hasFailed) return <View style={styles.button} />;

  const entries = outgoing
    ? {
        'Try again': () => retry(outgoing.id),
        [outgoing.kind === 'edit' ? 'Discard the change' : 'Delete']: () => giveUp(outgoing.id),
      }
    : {
        ...(row.message_type !== 'audio' && { Edit: () => onEdit(row) }),
        Delete: () => onDelete(row),
      };
  return <EntryMenu label="Message menu" entries={entries} style={styles.button} />;
}

const styles = StyleSheet.create({ button: { width: 30, height: 30 } });
