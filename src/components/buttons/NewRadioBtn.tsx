import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { Touchable } from './Touchable';

type Props = { value?: boolean; label?: string; onPress?: () => unknown };

/** A larger radio row. */
export const NewRadioBtn = ({ value = false, label, onPress }: Props) => (
  <Touchable style={styles.row} role="radio" aria-checked={value} aria-label={label} onPress={onPress}>
    <View style={[styles.ring, value && styles.checked]}>{value && <View style={styles.dot} />}</View>
    <MyText type="B" style={styles.label}>
      {label}
    </MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 15 },
  ring: {
    width: 24,
    height: 24,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.white,
    backgroundColor: colors.black,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderColor: colors.primary2 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.primary2 },
  label: { flex: 1, marginLeft: 10 },
});
