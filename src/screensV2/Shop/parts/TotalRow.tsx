import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

type Props = { label?: string; amount: string; isGolden?: boolean; isLeft?: boolean };

/** One row of a sum. */
export const TotalRow = ({ label, amount, isGolden = false, isLeft = false }: Props) => (
  <View style={styles.row}>
    <MyText align={isLeft ? 'left' : 'right'} style={[theme.main.description, styles.label]}>
      {label}
    </MyText>
    <MyText align="right" type="M" color={isGolden ? colors.primary2 : colors.white} style={styles.amount}>
      {amount}
    </MyText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 4 },
  label: { flex: 1 },
  amount: { minWidth: '30%' },
});
