import { type ReactNode, type Ref, useState } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
} from 'react-native';

import { colors, ownColors, theme } from '@/core/theme';

import { plainKeyboard } from './FieldInput';

/** What a form says about the field besides its text: how the keyboard helps, and what its last key does. */
export type InputRowProps = Pick<
  TextInputProps,
  | 'value'
  | 'onChangeText'
  | 'placeholder'
  | 'autoFocus'
  | 'autoComplete'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'submitBehavior'
> & { ref?: Ref<TextInputInstance> };

type Props = InputRowProps & TextInputProps & { before?: ReactNode; after?: ReactNode };

/** The input of the sign-in and sign-up screens, with room for a button on either side. */
export function InputRow({ before, after, ...rest }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={[styles.row, isFocused && styles.focused]}>
      {before}
      <TextInput
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        {...plainKeyboard}
        placeholderTextColor={ownColors.inputPlaceholder}
        cursorColor={colors.white}
        selectionColor={Platform.OS === 'android' ? `${colors.white}55` : colors.white}
        aria-label={rest.placeholder}
        style={styles.input}
        {...rest}
      />
      {after}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 10,
    paddingHorizontal: 15,
    borderWidth: 2,
    borderRadius: 5,
    borderColor: colors.white + (Platform.OS === 'android' ? '44' : '22'),
    backgroundColor: `${colors.white}22`,
  },
  focused: { borderColor: colors.primary2 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 45,
    color: colors.white,
    fontFamily: theme.fonts.light,
  },
});
