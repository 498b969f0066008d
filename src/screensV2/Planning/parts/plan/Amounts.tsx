import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

import { currencySign, totalOf } from '../../plan';
import type { FinishedPlan } from '../../records';

/** What a finished plan was to bring, and what it brought. */
export function Amounts({ plan }: { plan: FinishedPlan }) {
  const sign = currencySign(useApp(state => state.member?.nineteen_day_plan_currency));
  const rows = [
    ['Target Amount:', plan.target_amount ?? 0],
    ['Attracted Amount:', totalOf(plan.ninety_day_tracker ?? [])],
  ] as const;
  return (
    <View>
      {rows.map(([label, amount]) => (
        <MyText key={label} color={colors.silver} fontSize={13} style={styles.line}>
          {label}{' '}
          <MyText type="M" fontSize={13} color={colors.golden}>
            {sign}
            {amount}
          </MyText>
        </MyText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { lineHeight: 20 } });
