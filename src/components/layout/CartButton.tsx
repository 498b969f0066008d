import { Image, StyleSheet } from 'react-native';

import cart from '@/assets/icons/cart.png';
import { Touchable } from '@/components/buttons/Touchable';
import { CountBadge } from '@/components/states/CountBadge';
import { openScreen } from '@/core/navigation';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

/** Floats over a screen while something lies in the member's cart. */
export function CartButton() {
  const lines = useApp(state => (state.isShopAllowed ? state.cartItems.length : 0));
  if (lines === 0) return null;
  return (
    <Touchable
      style={styles.button}
      onPress={() => openScreen('shopCart')}
      aria-label="Cart"
      accessibilityHint={`You have ${lines} ${lines === 1 ? 'item' : 'items'} in your cart`}
    >
      <Image source={cart} style={styles.icon} tintColor={colors.black} />
      <CountBadge count={lines} fontSize={12} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 10,
    right: 20,
    width: 35,
    height: 35,
    borderRadius: 17.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary2,
  },
  icon: { width: 17, height: 17 },
});
