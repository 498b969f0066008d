import { FlatList, StyleSheet } from 'react-native';

import { BoxView, Row } from '@/components/layout/boxes';
import { Header } from '@/components/layout/Header';
import { RecordPage } from '@/components/layout/RecordPage';
import { ListEmpty } from '@/components/states/ListEmpty';
import { MyRefreshControl } from '@/components/states/MyRefreshControl';
import { MyText } from '@/components/text/MyText';
import { useRecord } from '@/core/pages/useRecord';
import { PrependCurency } from '@/core/text';
import { colors, theme } from '@/core/theme';
import { deviceTime } from '@/core/time/zones';

import { referralSales } from '../api';
import type { ReferralSale } from '../records';

/** The member sees what recommendations have brought. */
export function Listing() {
  const { record, state, reload, refresh } = useRecord(referralSales, undefined, { isOnce: true });
  return (
    <RecordPage request={{ record, state, reload }} header={<Header text="Sales" hideBackBtn />}>
      <FlatList
        data={record?.total_sales ?? []}
        keyExtractor={(sale, index) => sale._id ?? String(index)}
        renderItem={({ item, index }) => <Sale sale={item} place={index + 1} />}
        refreshControl={
          <MyRefreshControl refreshing={state === 'refreshing'} onRefresh={() => void refresh()} />
        }
        ListEmptyComponent={<ListEmpty />}
        contentContainerStyle={styles.list}
      />
    </RecordPage>
  );
}

function Sale({ sale, place }: { sale: ReferralSale; place: number }) {
  const { user_name, transaction_date, currency = '', referral_commission } = sale;
  const amount = Number(referral_commission ?? Number.NaN);
  const lines = {
    'User Name': user_name,
    'Transaction Date': deviceTime(transaction_date, theme.dateTimeFormats.date),
    Credit: Number.isFinite(amount) ? `${PrependCurency(currency)} ${amount.toFixed(2)}` : '-',
  };
  return (
    <BoxView style={styles.box}>
      <MyText type="B" color={colors.golden}>
        {place}.
      </MyText>
      {Object.entries(lines).map(([label, value]) => (
        <Row key={label} style={styles.line}>
          <MyText color={colors.silver} maxFontSizeMultiplier={1.5}>
            {label}
          </MyText>
          <MyText align="right" maxFontSizeMultiplier={1.5} style={styles.value}>
            {value}
          </MyText>
        </Row>
      ))}
    </BoxView>
  );
}

const styles = StyleSheet.create({
  list: { padding: 10, paddingBottom: 40 },
  box: { marginTop: 0, marginBottom: 10, gap: 8 },
  line: { gap: 15 },
  value: { flex: 1 },
});
