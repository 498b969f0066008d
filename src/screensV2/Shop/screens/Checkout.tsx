import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FormHandle, FormScroll } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { useBackHandler } from '@/components/layout/useBackHandler';
import { BegunPurchase } from '@/components/states/BegunPurchase';
import { CustomLoader } from '@/components/states/CustomLoader';
import { ListEmpty } from '@/components/states/ListEmpty';
import { ListFailed } from '@/components/states/ListFailed';
import { MyText } from '@/components/text/MyText';
import { showError } from '@/core/feedback';
import { draftOf } from '@/core/forms/drafts';
import { useDraft } from '@/core/forms/useDraft';
import { goBack } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useRecord } from '@/core/pages/useRecord';
import { theme } from '@/core/theme';

import { BillingSection, ShippingSection } from '../checkout/AddressSections';
import { purchaseDetails, validate } from '../checkout/form';
import { type Loaded, loadCheckout } from '../checkout/load';
import { type Method, PaymentSection } from '../checkout/PaymentSection';
import { Totals } from '../checkout/Totals';
import { seenOf } from '../checkout/till';
import { useCoupon } from '../checkout/useCoupon';
import { usePrices } from '../checkout/usePrices';
import { usePurchase } from '../checkout/usePurchase';
import { total } from '../money';
import { LineRow } from '../parts/LineRow';
import { useShopSettings } from '../records';

/** The member pays for the cart, or for an order that was placed earlier. */
export function Checkout({ route: { params } }: ScreenProps<'shopCheckout'>) {
  const texts = useShopSettings();
  const draft = params.orderId ? `checkout/${params.orderId}` : 'checkout';
  const { record, state, at, reload } = useRecord(
    { load: loadCheckout },
    { ...params, draft },
    {
      isFresh: true,
      isQuietLater: true,
      onFailed: reply => showError(reply, ''),
    },
  );

  const purchase = usePurchase({
    lines: record?.lines,
    onPlaced: () => draftOf(draft).keep(undefined),
    onChanged: reload,
  });

  // A payment under way is waited for
  const leave = () => {
    if (!purchase.isBusy) goBack();
  };
  useBackHandler(() => {
    leave();
    return true;
  }, !purchase.isBusy);

  return (
    <RootView hideCart>
      <Header text={texts.check_out_heading} backfunction={leave} />
      <View style={[styles.fill, purchase.isBusy && styles.busy]} aria-busy={purchase.isBusy}>
        {record?.lines.length === 0 ? (
          <ListEmpty label="No Products in Cart" />
        ) : (
          record && <Page {...record} at={at} draft={draft} purchase={purchase} />
        )}
        {state === 'failed' && !record && <ListFailed onRetry={reload} />}
      </View>
      {(state === 'loading' || purchase.isBusy) && <CustomLoader />}
    </RootView>
  );
}

type PageProps = Loaded & { at: number; draft: string; purchase: ReturnType<typeof usePurchase> };

function Page({ at, lines, subTotal, order, currencies, known, start, draft, purchase }: PageProps) {
  const texts = useShopSettings();
  const { form, change } = useDraft(draft, start, known);
  const [isBillingOpen, setIsBillingOpen] = useState(false);
  const page = useRef<FormHandle>(null);
  const coupon = useCoupon(order?.other_info?.coupon_info?.id, at);
  const country = form.billing.country?.code;
  const bank = currencies.find(
    ({ value, fire_payment_enabled }) => fire_payment_enabled && value?.toUpperCase() === country,
  );
  // Another country begins with its own way to pay
  const [chosen, setChosen] = useState<{ in?: string; method: Method }>();
  const own: Method = chosen && chosen.in === country ? chosen.method : 'bank';
  const method = bank ? own : 'card';
  const prices = usePrices({
    form,
    subTotal,
    at,
    coupon: coupon.applied,
    order: order?._id,
    bank: method === 'bank' ? bank : undefined,
  });

  const pay = () => {
    const text = validate(form);
    if (text) {
      const part = text.includes('shipping') ? 'shipping' : 'billing';
      if (part === 'billing') setIsBillingOpen(true);
      return page.current?.refuse({ part, text });
    }
    const [first, ...others] = lines;
    return purchase.pay({
      title: others.length > 0 ? `${first?.name} and ${others.length} more` : (first?.name ?? ''),
      price: total(prices.amount, prices.currency),
      seen: seenOf(lines, prices),
      method,
      key: purchase.key,
      details: {
        sent: purchaseDetails(form, prices, coupon.applied),
        order: order?._id,
        taxRateId: prices.taxRate?._id,
        currency: prices.currency,
        subTotal: subTotal / 100,
      },
    });
  };

  return (
    <FormScroll ref={page} contentStyle={styles.page}>
      <BegunPurchase till={purchase} />
      <View style={styles.box}>
        <MyText style={theme.main.heading} role="heading">
          {texts.order_detail_heading}
        </MyText>
        {lines.map(line => (
          <LineRow key={line._id} line={line} />
        ))}
      </View>
      <Totals prices={prices} coupon={coupon} />
      <BillingSection
        form={form}
        known={known}
        isOpen={isBillingOpen}
        onOpen={setIsBillingOpen}
        onChange={change}
        isLocked={order !== undefined}
      />
      <ShippingSection form={form} known={known} onChange={change} isLocked={order !== undefined} />
      {purchase.isReady && !purchase.isOpen && (
        <PaymentSection
          method={method}
          hasBank={bank !== undefined}
          onMethod={next => setChosen({ in: country, method: next })}
          prices={prices}
          isPricing={prices.isLoading || coupon.isChecking}
          isBusy={purchase.isBusy}
          onPay={pay}
        />
      )}
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Nothing may change while a payment is under way
  busy: { opacity: 0.7, pointerEvents: 'none' },
  page: { padding: 10, paddingTop: 0, paddingBottom: 40 },
  box: { ...theme.main.boxView, padding: 15 },
});
