import { useState } from 'react';
import { View } from 'react-native';

import { FieldInput, type FieldInputProps } from './FieldInput';
import { FieldLabel, type FieldLabelProps } from './FieldLabel';
import type { MyTextFieldProps } from './MyTextField';

export type MyTextField2Props = Omit<MyTextFieldProps, 'label' | 'noCapitalize' | 'onRef'> & FieldLabelProps;

/** A form field with its label above. */
export function MyTextField2({
  label,
  labelColor,
  labelRightView,
  labelNode,
  onFocus,
  onBlur,
  ...rest
}: MyTextField2Props & Pick<FieldInputProps, 'secureTextEntry'>) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View>
      <FieldLabel {...{ label, labelColor, labelRightView, labelNode, isFocused }} />
      <FieldInput
        aria-label={label}
        {...rest}
        alwaysShowsFocus
        onFocusChange={next => {
          setIsFocused(next);
          if (next) onFocus?.();
          else onBlur?.();
        }}
      />
    </View>
  );
}
