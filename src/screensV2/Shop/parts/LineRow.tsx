import { StyleSheet, View } from 'react-native';

import { ProgressImage } from '@/components/images/ProgressImage';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import type { CartItem } from '@/core/records/memberInit';
import { colors, theme } from '@/core/theme';

import { lineTotal, pricedShort } from '../money';
import type { Order, OrderLine, Pictures } from '../records';

/** A line as it is shown and paid for, wherever it comes from. */
export type Line = {
  _id: string;
  productId: string;
  name?: string;
  image?: Pictures;
  price: number;
  currency?: string;
  quantity: number;
  isGone?: boolean;
};

export const fromCart = ({ selected_quantity, ...line }: CartItem): Line => ({
  ...line,
  productId: line.product_id,
  quantity: selected_quantity,
});

const fromOrder = ({ _id, product_id: product, quantity }: OrderLine): Line => ({
  ...(product ?? { name: 'No longer in the shop', price: 0, isGone: true }),
  _id,
  productId: product?._id ?? '',
  quantity,
});

export const linesOf = ({ products = [] }: Pick<Order, 'products'>) => products.map(fromOrder);

/** "Journal, £12 x 2, £ 24" with its picture. */
export function LineRow({ line }: { line: Line }) {
  const { name, image, price, currency, quantity, isGone } = line;
  const picture = image?.[0]?.image;
  return (
    <View style={styles.row}>
      <ProgressImage
        source={{ uri: picture && Imagesdomain + picture }}
        style={[styles.picture, !picture && styles.none]}
      />
      <View style={styles.words}>
        <MyText type="M">{name}</MyText>
        {!isGone && (
          <View style={styles.amounts}>
            <MyText style={theme.main.description}>{`${pricedShort(price, currency)} x ${quantity}`}</MyText>
            <MyText type="M">{pricedShort(lineTotal({ price, quantity }) / 100, currency, ' ')}</MyText>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  picture: { width: 50, height: 50, borderRadius: 10 },
  none: { backgroundColor: colors.textInput },
  words: { flex: 1, gap: 4 },
  amounts: { flexDirection: 'row', justifyContent: 'space-between' },
});
