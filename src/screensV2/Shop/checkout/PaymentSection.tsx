import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { MyText } from '@/components/text/MyText';
import { CardField } from '@/core/platform/payments';
import { theme } from '@/core/theme';

import { total } from '../money';
import { useShopSettings } from '../records';
import type { CheckoutPrices } from './usePrices';

export type Method = 'card' | 'bank';

type Props = {
  method: Method;
  hasBank: boolean;
  onMethod: (method: Method) => void;
  prices: CheckoutPrices;
  /** Whether the price is still being worked out. */
  isPricing: boolean;
  isBusy: boolean;
  onPay: () => unknown;
};

/** The member chooses how to pay, and pays. */
export function PaymentSection({ method, hasBank, onMethod, prices, isPricing, isBusy, onPay }: Props) {
  const texts = useShopSettings();
  const [isComplete, setIsComplete] = useState(false);
  const choose = (next: Method) => {
    if (next === method) return;
    setIsComplete(false); // the card's field goes, and comes back empty
    onMethod(next);
  };
  const isOff = isPricing || prices.hasFailed || prices.amount === undefined;
  return (
    <>
      {hasBank && (
        <View style={styles.box}>
          <MyText style={theme.main.heading} role="heading">
            {texts.payment_method_heading}
          </MyText>
          <View role="radiogroup">
            {(['bank', 'card'] as const).map(one => (
              <MyCheckbox
                key={one}
                circle
                noSpace
                minHeight={40}
                label={one === 'bank' ? texts.bank_text : texts.credit_card_text}
                value={method === one}
                onPress={() => choose(one)}
              />
            ))}
          </View>
        </View>
      )}
      {method === 'card' && (
        <View style={styles.box}>
          <MyText style={[theme.main.heading, styles.heading]} role="heading">
            {texts.enter_card_details_heading}
          </MyText>
          <CardField onCardChange={card => setIsComplete(card.complete)} />
        </View>
      )}
      {(method === 'bank' || isComplete) && (
        <NewGradientButton
          title={`${texts.pay_now_button_text ?? ''} (${total(prices.amount, prices.currency)})`}
          disabled={isOff}
          opacity={isOff ? 0.5 : 1}
          loading={isBusy}
          marginTop={20}
          onPress={() => {
            Keyboard.dismiss();
            return onPay();
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: { ...theme.main.boxView, padding: 15 },
  heading: { marginBottom: 12 },
});
