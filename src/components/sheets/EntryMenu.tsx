import { Fragment, useRef } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import more from '@/assets/icons/more.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { colors } from '@/core/theme';

import { MyMenu, MyMenuDivider, type MyMenuHandle, MyMenuItem } from './MyMenu';

type Props = {
  /** What the dots are for those who can't see them. */
  label?: string;
  icon?: ImageSourcePropType;
  /** What can be chosen, in this order, and what it does once the menu is closing. */
  entries: Partial<Record<string, () => unknown>>;
  /** The signs before them. */
  icons?: Partial<Record<string, ImageSourcePropType>>;
  style?: StyleProp<ViewStyle>;
};

/** Three dots, and behind them what can be done with the thing they stand on. */
export function EntryMenu({ label = 'Options', icon = more, entries, icons, style }: Props) {
  const menu = useRef<MyMenuHandle>(null);
  return (
    <MyMenu
      anchor={
        <Touchable
          style={[styles.button, style]}
          hitSlop={reach}
          aria-label={label}
          onPress={() => menu.current?.show()}
        >
          <Icon source={icon} size={15} color={colors.silver} />
        </Touchable>
      }
      onRequestClose={() => menu.current?.hide()}
      onRef={handle => {
        menu.current = handle;
      }}
    >
      {Object.entries(entries).map(([entry, run], i) => (
        <Fragment key={entry}>
          {i > 0 && <MyMenuDivider />}
          <MyMenuItem
            icon={icons?.[entry]}
            onPress={() => {
              menu.current?.hide();
              run?.();
            }}
          >
            {entry}
          </MyMenuItem>
        </Fragment>
      ))}
    </MyMenu>
  );
}

const reach = { top: 10, bottom: 10, left: 10, right: 10 };

const styles = StyleSheet.create({
  button: { width: 25, height: 25, alignItems: 'center', justifyContent: 'center' },
});
