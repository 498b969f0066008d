import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import minus from '@/assets/icons/minus.png';
import plus from '@/assets/icons/plus-simple.png';
import { Touchable } from '@/components/buttons/Touchable';
import { plainKeyboard } from '@/components/fields/FieldInput';
import { Icon } from '@/components/images/Icon';
import { colors, theme } from '@/core/theme';

type Props = {
  quantity: number;
  /** In stock. */
  max: number;
  onChange: (quantity: number) => void;
  /** Of what, for those who can't see it. */
  label?: string;
};

/** Chooses how many: by steps, or typed. Only whole numbers from 1 up to the stock are reported. */
export function QuantityStepper({ quantity, max, onChange, label = '' }: Props) {
  // What is typed and no quantity yet, such as an empty field; it goes with the focus
  const [typed, setTyped] = useState<string>();
  const step = (by: number) => {
    setTyped(undefined);
    onChange(quantity + by);
  };
  const type = (text: string) => {
    if (!/^\d*$/.test(text) || Number(text) > max) return;
    setTyped(text);
    if (Number(text) > 0) onChange(Number(text));
  };
  const button = (name: string, icon: typeof minus, by: number, isOff: boolean) => (
    <Touchable
      style={[styles.button, isOff && styles.off]}
      hitSlop={reach}
      disabled={isOff}
      aria-label={`${name} ${label}`.trim()}
      onPress={() => step(by)}
    >
      <Icon source={icon} size={12} color={colors.primary2} />
    </Touchable>
  );
  return (
    <View style={styles.row}>
      {button('One less', minus, -1, quantity <= 1)}
      <TextInput
        maxFontSizeMultiplier={1.2}
        {...plainKeyboard}
        value={typed ?? String(quantity)}
        onChangeText={type}
        onBlur={() => setTyped(undefined)}
        keyboardType="phone-pad"
        selectTextOnFocus
        aria-label={`Quantity ${label}`.trim()}
        selectionColor={colors.golden}
        style={styles.field}
      />
      {button('One more', plus, 1, quantity >= max)}
    </View>
  );
}

const reach = { top: 8, bottom: 8, left: 6, right: 0 };
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    width: 110,
    height: 32,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderColor3,
    backgroundColor: colors.backgorund6,
  },
  button: { width: 34, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.4 },
  field: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    textAlign: 'center',
    color: colors.white,
    fontFamily: theme.fonts.medium,
    fontSize: 14,
  },
});
