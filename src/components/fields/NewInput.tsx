import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { colors, theme } from '@/core/theme';

import { EyeButton } from './EyeButton';
import { plainKeyboard } from './FieldInput';

type Props = {
  value?: string;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  isEmail?: boolean;
  isPassword?: boolean;
  isNumber?: boolean;
  autoFocus?: boolean;
};

/** The input of the sign-in and sign-up screens. */
export function NewInput({ isEmail = false, isPassword = false, isNumber = false, ...rest }: Props) {
  const [isShown, setIsShown] = useState(false);
  return (
    <InputRow
      {...rest}
      keyboardType={isEmail ? 'email-address' : isNumber ? 'number-pad' : 'default'}
      autoCapitalize={isEmail || isPassword ? 'none' : 'sentences'}
      secureTextEntry={isPassword && !isShown}
      maxLength={isPassword ? 25 : undefined}
      after={
        isPassword && <EyeButton isShown={isShown} onPress={() => setIsShown(!isShown)} style={styles.eye} />
      }
    />
  );
}

/** The box of these inputs, with room for a button on either side. */
export const InputRow = ({
  before,
  after,
  ...rest
}: TextInputProps & { before?: ReactNode; after?: ReactNode }) => (
  <View style={styles.row}>
    {before}
    <TextInput
      {...plainKeyboard}
      placeholderTextColor={colors.inputPlaceholder}
      cursorColor={colors.white}
      selectionColor={Platform.OS === 'android' ? `${colors.white}55` : colors.white}
      aria-label={rest.placeholder}
      style={styles.input}
      {...rest}
    />
    {after}
  </View>
);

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
  input: {
    flex: 1,
    minWidth: 0,
    height: 45,
    color: colors.white,
    fontFamily: theme.fonts.light,
    outlineWidth: 0,
  },
  eye: { width: 40, height: 45, marginRight: -15 },
});
