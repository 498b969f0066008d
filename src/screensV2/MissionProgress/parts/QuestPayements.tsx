import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { InfoModal, type InfoModalHandle } from '@/components/sheets/InfoModal';
import { MyText } from '@/components/text/MyText';
import { type CardDetails, CardField, payments } from '@/core/platform/payments';
import type { BankCurrency } from '@/core/records/memberInit';
import { useApp } from '@/core/store';
import { colors, theme } from '@/core/theme';

import { cardProblem, checkPaymentSupports, methods } from '../purchase/methods';
import type { PaymentMethod, QuestPaymentPlan } from '../records';

type Props = {
  plan: QuestPaymentPlan;
  /** The option that is paid for; another one begins with the first method again. */
  optionId: string;
  buttonTitle: string;
  isBusy: boolean;
  onPay: (method: PaymentMethod, bank?: BankCurrency) => unknown;
};

const currencyNames: Record<string, string> = { gbp: 'UK Pounds', eur: 'Euro' };
const tile = 76;

/** The member chooses how to pay, and pays. */
export function QuestPayements({ plan, optionId, buttonTitle, isBusy, onPay }: Props) {
  const country = useApp(state => state.member?.country);
  const banks = useApp(state => state.bankCurrencies);
  const own = banks.find(({ value }) => value === country);
  const [bank = own, setBank] = useState<BankCurrency>();
  const hasGooglePay = useGooglePay(plan.payment_mode === 'sandBox');
  const offered = checkPaymentSupports(plan, { hasGooglePay, hasBank: own !== undefined });
  const [chosen, setChosen] = useState<{ for: string; method: PaymentMethod }>();
  const first = offered.length === 0 || offered.includes('credit_card') ? 'credit_card' : offered[0]!;
  const method = chosen?.for === optionId ? chosen.method : first;
  const card = useRef<CardDetails>(undefined);
  const dialog = useRef<InfoModalHandle>(null);
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const width = useRef(0);

  const selectMethod = (next: PaymentMethod, index: number) => {
    setChosen({ for: optionId, method: next });
    if (next !== 'credit_card') card.current = undefined; // its field goes, and comes back empty
    row.current?.scrollTo({ x: (index + 0.5) * tile - width.current / 2, animated: true });
  };
  const paymentBtn = () => {
    Keyboard.dismiss();
    const problem = method === 'credit_card' ? cardProblem(card.current) : undefined;
    if (problem) return dialog.current?.openModal(...problem);
    return onPay(method, bank);
  };
  return (
    <View>
      <MyText style={[theme.main.heading, styles.heading]} role="heading">
        Choose Your Payment Method
      </MyText>
      <ScrollView
        ref={row}
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onLayout={event => {
          width.current = event.nativeEvent.layout.width;
        }}
      >
        {offered.map((key, i) => {
          const { label, icon, hasOwnColours } = methods[key];
          return (
            <Touchable
              key={key}
              role="radio"
              aria-checked={key === method}
              aria-label={label}
              disabled={isBusy}
              style={[styles.method, key === method && styles.chosen]}
              onPress={() => selectMethod(key, i)}
            >
              <Image
                source={icon}
                style={styles.icon}
                resizeMode="contain"
                tintColor={hasOwnColours ? undefined : colors.white}
              />
            </Touchable>
          );
        })}
      </ScrollView>
      {method === 'credit_card' && (
        <>
          <MyText style={[theme.main.heading, styles.heading]} role="heading">
            Enter Card Detail{' '}
          </MyText>
          <CardField
            onCardChange={details => {
              card.current = details;
            }}
          />
        </>
      )}
      {method === 'fire' && (
        <>
          <MyText style={[theme.main.heading, styles.heading]} role="heading">
            Choose Currency{' '}
          </MyText>
          {banks.map(entry => (
            <MyCheckbox
              key={entry.value}
              circle
              noSpace
              minHeight={40}
              label={currencyNames[entry.which_currency_using?.toLowerCase() ?? '']}
              value={entry.value === bank?.value}
              onPress={() => setBank(entry)}
            />
          ))}
        </>
      )}
      <NewGradientButton
        title={buttonTitle || 'Pay Now'}
        loading={isBusy}
        marginTop={20}
        onPress={paymentBtn}
      />
      <InfoModal ref={dialog} />
    </View>
  );
}

function useGooglePay(isTest: boolean) {
  const [isAvailable, setIsAvailable] = useState(false);
  useEffect(() => {
    let isGone = false;
    void payments.isGooglePayAvailable(isTest).then(answer => !isGone && setIsAvailable(answer));
    return () => {
      isGone = true;
    };
  }, [isTest]);
  return isAvailable;
}

const styles = StyleSheet.create({
  heading: { marginTop: 20, marginBottom: 10 },
  method: {
    width: tile - 10,
    height: 50,
    marginRight: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.boxBorder,
    backgroundColor: colors.boxColor,
  },
  chosen: { borderColor: colors.primary2, backgroundColor: colors.primary2_1Dull },
  icon: { width: 44, height: 28 },
});
