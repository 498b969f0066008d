import { StyleSheet, View } from 'react-native';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { MyTextField } from '@/components/fields/MyTextField';
import { Divider } from '@/components/layout/boxes';
import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { fillPlaces } from '@/core/text';
import { colors, theme } from '@/core/theme';

import { total } from '../money';
import { TotalRow } from '../parts/TotalRow';
import { useShopSettings } from '../records';
import type { useCoupon } from './useCoupon';
import type { CheckoutPrices } from './usePrices';

type Props = { prices: CheckoutPrices; coupon: ReturnType<typeof useCoupon> };

const names: Record<string, string> = { eur: 'Euro', usd: 'US Dollars' };
const isLong = (text = '') => text.trim().split(/\s+/).length > 3;

/** How the price comes about. */
export function Totals({ prices, coupon }: Props) {
  const texts = useShopSettings();
  const { taxRate, currency, rate } = prices;
  const code = currency.toUpperCase();
  return (
    <View style={styles.box}>
      {coupon.isAllowed && (
        <>
          <MyText isLabel>Apply Coupon Code</MyText>
          <View style={styles.coupon}>
            <View style={styles.fill}>
              <MyTextField
                placeholder=" Coupon Code"
                noCapitalize
                value={coupon.code}
                onChangeText={coupon.setCode}
                editable={!coupon.applied && !coupon.isChecking}
              />
            </View>
            <NewSimpleButton
              title={coupon.applied ? 'Remove' : 'Apply'}
              height={50}
              marginTop={0}
              fitToContent
              loading={coupon.isChecking}
              onPress={coupon.press}
            />
          </View>
        </>
      )}
      <TotalRow label={texts.order_detail_subtotal_text} amount={total(prices.subTotal / 100)} />
      {coupon.applied && (
        <TotalRow
          label={texts.discount_info}
          isLeft={isLong(texts.discount_info)}
          amount={`- ${total(prices.discount / 100)}`}
          isGolden
        />
      )}
      <TotalRow label={texts.custom_duty_text} amount={total(prices.duty / 100)} />
      {taxRate && (
        <TotalRow
          label={`${taxRate.tax_type_title ?? ''} (${taxRate.percentage ?? 0}%)`}
          amount={total(prices.tax / 100)}
        />
      )}
      <TotalRow
        label={texts.order_detail_grand_total_text}
        amount={total(prices.grandTotal / 100)}
        isGolden
      />
      {prices.hasFailed ? (
        <MyText align="center" style={[theme.main.description, styles.wait]} role="alert">
          {'The price could not be worked out. '}
          <MyText underlined color={colors.primary2} onPress={prices.retry}>
            Try again
          </MyText>
        </MyText>
      ) : currency === 'gbp' ? null : prices.isLoading ? (
        <Spinner color={colors.golden} style={styles.wait} />
      ) : (
        <>
          <Divider height={StyleSheet.hairlineWidth} mt={10} mb={10} />
          <MyText style={theme.main.description}>
            {fillPlaces(texts.currency_conversion_text, {
              to_currency: names[currency] ? `${names[currency]} (${code})` : code,
              exchange_rate: rate,
            })}
          </MyText>
          <TotalRow
            label={`${total(prices.grandTotal / 100)} x ${rate ?? ''} = `}
            amount={total(prices.amount, currency)}
            isGolden
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...theme.main.boxView, padding: 15 },
  coupon: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 },
  fill: { flex: 1 },
  wait: { marginTop: 15 },
});
