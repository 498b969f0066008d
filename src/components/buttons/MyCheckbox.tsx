import { Image, StyleSheet, View } from 'react-native';

import tick from '@/assets/icons/tick2.png';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { Touchable } from './Touchable';

type Props = {
  label?: string;
  value?: boolean;
  onPress?: () => unknown;
  /** The radio form: a round box with a dot. */
  circle?: boolean;
  /** The dot's colour. */
  color?: string;
  labelColor?: string;
  required?: boolean;
  noSpace?: boolean;
  minHeight?: number;
  disabled?: boolean;
};

/** A labelled check box or radio row. It reports a press; whether it is checked is up to its screen. */
export const MyCheckbox = ({
  label,
  value = false,
  onPress,
  circle = false,
  color = colors.golden,
  labelColor = colors.white,
  required = false,
  noSpace = false,
  minHeight = 45,
  disabled = false,
}: Props) => (
  <Touchable
    role={circle ? 'radio' : 'checkbox'}
    aria-checked={value}
    aria-label={label}
    style={[styles.row, { minHeight }, !noSpace && styles.space]}
    onPress={onPress}
    disabled={disabled}
  >
    <View style={[styles.box, circle && styles.round, value && styles.checked]}>
      {value && circle && <View style={[styles.dot, { backgroundColor: color }]} />}
      {value && !circle && <Image source={tick} style={styles.tick} tintColor={colors.primary2} />}
    </View>
    <MyText type="M" color={labelColor} style={styles.label}>
      {label}
      {required && <MyText color={colors.delete}> *</MyText>}
    </MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  space: { paddingVertical: 10, paddingHorizontal: 12 },
  box: {
    width: 16,
    height: 16,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.silver,
    alignItems: 'center',
    justifyContent: 'center',
  },
  round: { borderRadius: 8 },
  checked: { borderColor: colors.primary2 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  tick: { width: 8, height: 8 },
  label: { flex: 1, marginLeft: 12, lineHeight: 20 },
});
