import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { EyeButton } from './EyeButton';
import { InputRow, type InputRowProps } from './InputRow';

type Props = InputRowProps & { isEmail?: boolean; isPassword?: boolean; isNumber?: boolean };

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

const styles = StyleSheet.create({ eye: { width: 40, height: 45, marginRight: -15 } });
