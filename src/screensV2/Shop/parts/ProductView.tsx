import type { RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import cart from '@/assets/icons/cart.png';
import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { Touchable } from '@/components/buttons/Touchable';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { AutoSizeImage } from '@/components/images/AutoSizeImage';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { openScreen } from '@/core/navigation';
import { colors, theme } from '@/core/theme';

import { priced } from '../money';
import type { Product } from '../records';
import { shorten } from '../shorten';
import type { AddedToCartHandle } from './AddedToCartModal';
import { useAdding } from './useAdding';

type Props = { product: Product; popup: RefObject<AddedToCartHandle | null> };

/** A product in the list of its category. */
export function ProductView({ product, popup }: Props) {
  const { isAdding, add } = useAdding(popup);
  const { _id, name, price, currency, image, video_thumbnail, detailed_description = '' } = product;
  const width = useWindowDimensions().width - 20;
  const picture = video_thumbnail || image?.[0]?.image;
  const isInStock = (product.remaining_quantity ?? 0) > 0;
  const title = isInStock ? 'Add to Cart' : 'Out of Stock';
  return (
    <View style={styles.card}>
      <Touchable
        onPress={() =>
          openScreen('shopProductDetail', { productId: _id, title: product.product_category?.title })
        }
      >
        {picture && <AutoSizeImage source={{ uri: Imagesdomain + picture }} defaultSize={{ height: 400 }} />}
        <View style={styles.words}>
          <View style={styles.row}>
            <MyText type="B" fontSize={16} style={styles.name}>
              {name}
            </MyText>
            <MyText type="B" fontSize={16} color={colors.primary2}>
              {priced(price, currency)}
            </MyText>
          </View>
          <HeadingWebview html={shorten(detailed_description)} width={width - 30} />
        </View>
      </Touchable>
      <View style={styles.button}>
        <NewSimpleButton
          title={isAdding ? 'Adding' : title}
          icon={cart}
          disabled={!isInStock}
          opacity={isInStock ? 1 : 0.5}
          onPress={() => add(product)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...theme.main.boxView, marginHorizontal: 10 },
  words: { paddingHorizontal: 15, paddingTop: 15 },
  row: { flexDirection: 'row', gap: 10 },
  name: { flex: 1, lineHeight: 22 },
  button: { paddingHorizontal: 15, paddingBottom: 15 },
});
