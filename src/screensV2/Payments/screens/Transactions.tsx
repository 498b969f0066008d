import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { BoxView, Row } from '@/components/layout/boxes';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { openScreen } from '@/core/navigation';
import { gotoURL } from '@/core/platform/openAddress';
import { call } from '@/core/server';
import { colors } from '@/core/theme';
import { type Order, type OrderDetailHandle, OrderDetailModal } from '@/screensV2/Shop';

import { transactions } from '../api';
import { useWholeList } from '../hooks/useWholeList';
import { DateLine } from '../parts/DateLine';
import type { Transaction } from '../records';
import { transactionLines } from '../transactionLines';

/** The member sees everything that has been paid. */
export function Transactions() {
  const sheet = useRef<OrderDetailHandle>(null);
  const list = useWholeList({
    load: () => call(transactions, undefined),
    // A payment has no name of its own, and nothing is ever taken out of the list
    rows: reply => (reply.transaction ?? []).map((transaction, i) => ({ key: String(i), transaction })),
    keyOf: ({ key }) => key,
  });
  return (
    <RootView>
      <Header text="All Transaction" hideProfile />
      <PagedList
        shape="box"
        list={list}
        renderRow={({ transaction }) => (
          <TransactionCard transaction={transaction} onOrder={order => sheet.current?.openModal(order)} />
        )}
        emptyLabel="Transactions Not Found"
        contentContainerStyle={styles.list}
      />
      <OrderDetailModal ref={sheet} />
    </RootView>
  );
}

type CardProps = { transaction: Transaction; onOrder: (order: Order) => void };

function TransactionCard({ transaction, onOrder }: CardProps) {
  const { transaction_type: type, payment_request, product_order_id: order, updatedAt } = transaction;
  const { agrement_pdf_url: agreement } = transaction;
  return (
    <BoxView style={styles.box}>
      {type === 'payment_request' && (
        <MyText type="M" style={styles.title}>
          {payment_request?.request_title}
        </MyText>
      )}
      <DateLine time={updatedAt} pattern="MMM, DD YYYY" />
      <View style={styles.lines}>
        {Object.entries(transactionLines(transaction)).map(([label, value]) => (
          <Row key={label} style={styles.line}>
            <MyText type="M" maxFontSizeMultiplier={1.5} style={styles.label}>
              {label}
            </MyText>
            <MyText color={colors.silver} maxFontSizeMultiplier={1.5} style={styles.value}>
              {value}
            </MyText>
          </Row>
        ))}
      </View>
      {!!agreement && (
        <Link title="Preview Agreement PDF" onPress={() => gotoURL(Imagesdomain + agreement)} />
      )}
      {type === 'kestrix_product_purchase' && order && (
        <Link title="View Products" onPress={() => onOrder(order)} />
      )}
      {type === 'payment_request' && payment_request && (
        <NewSimpleButton
          title="View Request"
          fitToContent
          borderRadius={10}
          onPress={() => openScreen('paymentRequestDetailScreen', { id: { payment_request } })}
        />
      )}
    </BoxView>
  );
}

const Link = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <MyText color={colors.golden} underlined align="right" style={styles.link} onPress={onPress}>
    {title}
  </MyText>
);

const styles = StyleSheet.create({
  list: { padding: 10, paddingBottom: 40 },
  box: { marginTop: 0, marginBottom: 10, padding: 15 },
  title: { marginBottom: 8 },
  lines: { marginVertical: 12, gap: 8 },
  line: { gap: 10 },
  label: { flex: 7 },
  value: { flex: 5 },
  link: { alignSelf: 'flex-end', paddingVertical: 6 },
});
