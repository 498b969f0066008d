import { useRef } from 'react';

import more from '@/assets/icons/more.png';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { MyMenu, MyMenuDivider, type MyMenuHandle, MyMenuItem } from '@/components/sheets/MyMenu';
import { colors } from '@/core/theme';

type Props = { onEdit: () => void; onDelete: () => void; isOnPicture?: boolean };

/** What can be done with an entry, an affirmation or a memory. */
export function RecordMenu({ onEdit, onDelete, isOnPicture = false }: Props) {
  const menu = useRef<MyMenuHandle>(null);
  const close = () => menu.current?.hide();
  const after = (action: () => void) => () => {
    close();
    action();
  };
  return (
    <MyMenu
      onRef={handle => {
        menu.current = handle;
      }}
      onRequestClose={close}
      anchor={
        <HeaderIcon
          icon={more}
          label="Options"
          size={30}
          marginRight={0}
          backgroundColor={isOnPicture ? colors.backgorund2 : undefined}
          action={() => menu.current?.show()}
        />
      }
    >
      <MyMenuItem onPress={after(onEdit)}>Edit</MyMenuItem>
      <MyMenuDivider />
      <MyMenuItem onPress={after(onDelete)}>Delete</MyMenuItem>
    </MyMenu>
  );
}
