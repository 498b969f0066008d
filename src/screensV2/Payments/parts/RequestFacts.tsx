import { StyleSheet, View } from 'react-native';

import warn from '@/assets/icons/warn.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { Row } from '@/components/layout/boxes';
import { MyText } from '@/components/text/MyText';
import { StatView } from '@/components/text/StatView';
import { PrependCurency } from '@/core/text';
import { colors, theme } from '@/core/theme';

import type { PaymentRequestRecord } from '../records';
import { DateLine } from './DateLine';

type Props = {
  request: PaymentRequestRecord;
  datePattern: string;
  /** Stands between the currency's sign and the amount. */
  gap?: string;
  /** Opens the agreement that is still to be signed; without it there is none. */
  onSign?: () => void;
};

/** What a payment request is about, and what it costs. */
export function RequestFacts({ request, datePattern, gap = '', onSign }: Props) {
  const { request_title, request_type = '', currency = '', updatedAt } = request;
  const priced = (amount?: number) =>
    amount === undefined ? '' : `${PrependCurency(currency)}${gap}${amount}`.trim();
  return (
    <View>
      <Row alignItems="center" style={styles.head}>
        <MyText type="B" fontSize={16} style={styles.title}>
          {request_title}
        </MyText>
        {onSign && (
          <Touchable aria-label="Sign the agreement" hitSlop={theme.main.hitSlop} onPress={onSign}>
            <Icon source={warn} size={26} color={colors.warn} />
          </Touchable>
        )}
      </Row>
      <DateLine time={updatedAt} pattern={datePattern} />
      <StatView title="Request Type:" value={request_type} />
      {request_type === 'recurring' ? (
        <>
          <StatView title="Initial Deposit Amount:" value={priced(request.initial_amount)} />
          <StatView title="Monthly Installments:" value={priced(request.installment_amount)} isLast />
        </>
      ) : (
        <StatView title="Total Programme Amount:" value={priced(request.total_amount)} isLast />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ head: { gap: 10, marginBottom: 8 }, title: { flex: 1 } });
