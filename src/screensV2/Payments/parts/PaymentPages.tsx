import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/backSimple.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { BoxView, Row } from '@/components/layout/boxes';
import { MyText } from '@/components/text/MyText';
import { StatView } from '@/components/text/StatView';
import { colors } from '@/core/theme';

import { pageOf } from '../pageOf';

type Payment = { date: string; amount: string; status?: string };

/** The payments that have been made, five at a time. */
export function PaymentPages({ payments }: { payments: Payment[] }) {
  const [chosen, setPage] = useState(0);
  const { page, rows, label, hasNext } = pageOf(payments, chosen);
  return (
    <View>
      {rows.map((payment, i) => (
        <BoxView key={`${page}/${i}`} style={styles.box}>
          <MyText type="B" color={colors.golden}>
            {i + 1}:
          </MyText>
          <StatView title="Date:" value={payment.date} uppercase />
          <StatView title="Amount:" value={payment.amount} />
          <StatView title="Status:" value={payment.status} isLast />
        </BoxView>
      ))}
      {payments.length > 0 && (
        <Row alignItems="center" justifyContent="flex-end" style={styles.footer}>
          <MyText color={colors.silver}>{label}</MyText>
          <Turn label="Previous page" isOn={page > 0} onPress={() => setPage(page - 1)} />
          <Turn label="Next page" isNext isOn={hasNext} onPress={() => setPage(page + 1)} />
        </Row>
      )}
    </View>
  );
}

type TurnProps = { label: string; isNext?: boolean; isOn: boolean; onPress: () => void };

const Turn = ({ label, isNext = false, isOn, onPress }: TurnProps) => (
  <Touchable
    aria-label={label}
    disabled={!isOn}
    style={[styles.turn, !isOn && styles.off, isNext && styles.next]}
    onPress={onPress}
  >
    <Icon source={arrow} size={16} color={colors.golden} />
  </Touchable>
);

const styles = StyleSheet.create({
  box: { marginTop: 10, padding: 15, paddingBottom: 5 },
  footer: { marginTop: 15, gap: 10 },
  turn: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.golden,
  },
  next: { transform: [{ rotate: '180deg' }] },
  off: { opacity: 0.5 },
});
