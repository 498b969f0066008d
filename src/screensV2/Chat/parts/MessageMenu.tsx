import { Fragment, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import more from '@/assets/icons/more.png';
import { Touchable } from '@/components/buttons/Touchable';
import { MyMenu, MyMenuDivider, type MyMenuHandle, MyMenuItem } from '@/components/sheets/MyMenu';
import { colors } from '@/core/theme';

import type { ChatRow } from '../live';
import { giveUp, retry } from '../outbox';

type Props = { row: ChatRow; onEdit: (row: ChatRow) => void; onDelete: (row: ChatRow) => void };

/** What a member may do with an own message; nothing while it is on its way. */
export function MessageMenu({ row, onEdit, onDelete }: Props) {
  const menu = useRef<MyMenuHandle>(null);
  const { outgoing } = row;
  if (outgoing && !outgoing.hasFailed) return <View style={styles.button} />;

  const entries: [label: string, run: () => void][] = outgoing
    ? [
        ['Try again', () => retry(outgoing.id)],
        [outgoing.kind === 'edit' ? 'Discard the change' : 'Delete', () => giveUp(outgoing.id)],
      ]
    : [['Delete', () => onDelete(row)]];
  if (!outgoing && row.message_type !== 'audio') entries.unshift(['Edit', () => onEdit(row)]);
  return (
    <MyMenu
      anchor={
        <Touchable
          style={styles.button}
          hitSlop={around}
          aria-label="Message menu"
          onPress={() => menu.current?.show()}
        >
          <Image source={more} style={styles.dots} tintColor={colors.silver} />
        </Touchable>
      }
      onRequestClose={() => menu.current?.hide()}
      onRef={handle => {
        menu.current = handle;
      }}
    >
      {entries.map(([label, run], i) => (
        <Fragment key={label}>
          {i > 0 && <MyMenuDivider />}
          <MyMenuItem
            onPress={() => {
              menu.current?.hide();
              run();
            }}
          >
            {label}
          </MyMenuItem>
        </Fragment>
      ))}
    </MyMenu>
  );
}

const around = { top: 5, bottom: 5, left: 5, right: 5 };
const styles = StyleSheet.create({
  button: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  dots: { width: 15, height: 15 },
});
