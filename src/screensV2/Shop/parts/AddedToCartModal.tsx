import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { ProgressImage } from '@/components/images/ProgressImage';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { useLayer } from '@/components/sheets/useLayer';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { openScreen } from '@/core/navigation';
import { getState } from '@/core/store';
import { colors, theme } from '@/core/theme';

import type { Product } from '../records';

export type AddedToCartHandle = { openModal: (product: Product) => void };

/** Says that a product is in the cart now, and offers to pay. */
export function AddedToCartModal({ ref }: { ref?: Ref<AddedToCartHandle> }) {
  const layer = useLayer();
  const checkout = () => {
    layer.close();
    setTimeout(() => openScreen('shopCheckout', { list: getState().cartItems }), 300);
  };
  useImperativeHandle(ref, () => ({
    openModal: ({ name = '', image }) => {
      const picture = image?.[0]?.image;
      layer.open(
        () => (
          <View style={styles.card}>
            <View style={styles.cross}>
              <CrossBtn onPress={layer.close} />
            </View>
            <View style={styles.row}>
              {picture && (
                <ProgressImage
                  source={{ uri: Imagesdomain + picture }}
                  resizeMode="contain"
                  style={styles.picture}
                />
              )}
              <View style={styles.words}>
                <MyText align="center" style={theme.main.titleGolden}>
                  {name}
                </MyText>
                <MyText align="center" style={theme.main.description}>
                  was Successfully added to your cart!
                </MyText>
              </View>
            </View>
            <NewSimpleButton title="Continue Shopping" onPress={layer.close} />
            <NewSimpleButton title="Checkout" onPress={checkout} />
          </View>
        ),
        { place: 'centre', animation: 'zoom', duration: 200, label: 'Added to your cart' },
      );
    },
  }));
  return null;
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 400,
    padding: 15,
    borderRadius: 10,
    backgroundColor: colors.boxColor,
  },
  cross: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, marginVertical: 10 },
  picture: { width: 110, height: 110, borderRadius: 10 },
  words: { flex: 1, gap: 8 },
});
