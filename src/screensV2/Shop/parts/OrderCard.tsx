import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ProgressImage } from '@/components/images/ProgressImage';
import { MyText } from '@/components/text/MyText';
import { StatView } from '@/components/text/StatView';
import { Imagesdomain } from '@/core/config';
import { openScreen } from '@/core/navigation';
import { gotoURL } from '@/core/platform/openAddress';
import { colors, ownColors, theme } from '@/core/theme';
import { deviceTime } from '@/core/time/zones';

import { pricedShort } from '../money';
import type { Order } from '../records';

const { orderPending: pending } = ownColors;
const chips: Record<string, string> = {
  pending,
  processing: ownColors.orderProcessing,
  dispatched: ownColors.orderDispatched,
  shipped: ownColors.orderShipped,
  completed: ownColors.orderCompleted,
  cancelled: ownColors.orderCancelled,
};

/** What was paid, or is to be paid. */
export function orderAmount({ other_info: paid, total, currency }: Order) {
  const [amount, code] = paid
    ? [paid.converted_total, paid.converted_currency]
    : [total || undefined, currency];
  return amount === undefined ? 'N/A' : pricedShort(amount, code, ' ');
}

type Props = { order: Order; index: number; onOpen: () => void };

/** An order in the member's history. */
export function OrderCard({ order, index, onOpen }: Props) {
  const { order_status: status = '', TrackingURL: tracking } = order;
  const isUnpaid = status === 'initiated';
  const [first, ...others] = order.products ?? [];
  const picture = first?.product_id?.image?.[0]?.image;
  const pay = () =>
    openScreen('shopCheckout', {
      list: order.products ?? [],
      from: 'order_history',
      total: order.sub_total,
      orderId: order._id,
      item: order,
    });
  return (
    <View style={styles.card}>
      <Touchable aria-label={`Order ${index + 1}`} onPress={onOpen}>
        <StatView
          title={`${index + 1}. Order ID`}
          view={() => <MyText color={colors.primary2}>{order.mintsoft_order_id || 'N/A'}</MyText>}
        />
      </Touchable>
      {first?.product_id && (
        <View style={styles.goods}>
          {picture && <ProgressImage source={{ uri: Imagesdomain + picture }} style={styles.picture} />}
          <MyText style={[theme.main.regular, styles.name]} numberOfLines={1}>
            {first.product_id.name}
          </MyText>
          {others.length > 0 && <MyText color={colors.silver}>+{others.length} more</MyText>}
        </View>
      )}
      <StatView title="Total Amount" value={orderAmount(order)} />
      <StatView title="Date" value={deviceTime(order.createdAt, theme.dateTimeFormats.date) || 'N/A'} />
      <StatView
        title="Status"
        view={() => (
          <Chip
            text={isUnpaid ? 'Pending' : status}
            fill={chips[status] ?? pending}
            color={!isUnpaid && status === 'cancelled' ? colors.white : colors.black}
          />
        )}
      />
      <StatView
        title="Track Package"
        view={() =>
          isUnpaid ? (
            <Touchable onPress={pay} hitSlop={theme.main.hitSlop}>
              <Chip text="Pay Now" fill={colors.golden2} color={colors.black} />
            </Touchable>
          ) : tracking ? (
            <MyText underlined color={colors.primary2} onPress={() => gotoURL(tracking)}>
              Click to Track
            </MyText>
          ) : (
            <MyText>N/A</MyText>
          )
        }
      />
    </View>
  );
}

const Chip = ({ text, fill, color }: { text: string; fill: string; color: string }) => (
  <View style={[styles.chip, { backgroundColor: fill }]}>
    <MyText capitalize fontSize={12} color={color}>
      {text}
    </MyText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 10,
    paddingHorizontal: 15,
    paddingBottom: 5,
    borderRadius: 10,
    backgroundColor: colors.backgorund2,
  },
  goods: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10 },
  picture: { width: 44, height: 44, borderRadius: 6 },
  name: { flexShrink: 1 },
  chip: { alignSelf: 'flex-start', paddingHorizontal: 14, paddingVertical: 4, borderRadius: 20 },
});
