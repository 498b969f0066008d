import { type ComponentProps, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import cart from '@/assets/icons/cart.png';
import { Touchable } from '@/components/buttons/Touchable';
import { UserImage } from '@/components/images/UserImage';
import { MyMenu, MyMenuDivider, type MyMenuHandle, MyMenuItem } from '@/components/sheets/MyMenu';
import { openScreen } from '@/core/navigation';
import { useApp } from '@/core/store';

import { Header } from './Header';
import { HeaderIcon } from './HeaderIcon';

type Props = Omit<ComponentProps<typeof Header>, 'hideProfile' | 'rightView'> & {
  /** The second row. */
  children?: ReactNode;
};

/** The title bar with the cart, the member's picture with its menu, and room for a second row. */
export const Header2 = ({ children, ...header }: Props) => (
  <>
    <Header {...header} hideProfile rightView={() => <ProfileButtons />} />
    {children}
  </>
);

function ProfileButtons() {
  const member = useApp(state => state.member);
  const lines = useApp(state => (state.isShopAllowed ? state.cartItems.length : undefined));
  const menu = useRef<MyMenuHandle>(null);
  const open = (screen: 'editProfile' | 'appSettings') => () => {
    menu.current?.hide();
    openScreen(screen);
  };
  return (
    <View style={styles.row}>
      {lines !== undefined && (
        <HeaderIcon icon={cart} count={lines} label="Cart" action={() => openScreen('shopCart')} />
      )}
      <MyMenu
        anchor={
          <Touchable
            aria-label={`Profile: ${member?.first_name ?? 'N/A'}`}
            onPress={() => menu.current?.show()}
          >
            <UserImage image={member?.profile_image} name={member?.first_name} size={35} />
          </Touchable>
        }
        onRequestClose={() => menu.current?.hide()}
        onRef={handle => {
          menu.current = handle;
        }}
      >
        <MyMenuItem onPress={open('editProfile')}>Profile</MyMenuItem>
        <MyMenuDivider />
        <MyMenuItem onPress={open('appSettings')}>Settings</MyMenuItem>
      </MyMenu>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginRight: 10 } });
