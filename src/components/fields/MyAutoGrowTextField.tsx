import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';

import { FieldInput, growing } from './FieldInput';
import { FieldLabel, type FieldLabelProps } from './FieldLabel';
import { type MyTextFieldProps, useHandle } from './MyTextField';

type Props = Pick<
  MyTextFieldProps,
  | 'value'
  | 'onChangeText'
  | 'placeholder'
  | 'keyboardType'
  | 'editable'
  | 'style'
  | 'onRef'
  | 'label'
  | 'aria-label'
> &
  Pick<FieldLabelProps, 'labelNode'>;

/** A field for long answers: it grows with its text, up to a height from which on it scrolls. */
export function MyAutoGrowTextField({ label, labelNode, style, onRef, ...rest }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const input = useHandle(onRef);
  return (
    <View>
      <FieldLabel label={label} labelNode={labelNode} isFocused={isFocused} />
      <FieldInput
        aria-label={label}
        {...rest}
        ref={input}
        multiline
        placeholderTextColor={colors.gray12}
        onFocusChange={setIsFocused}
        style={[styles.input, growing, style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  input: { height: 'auto', minHeight: 50, maxHeight: 200, paddingTop: 15, backgroundColor: colors.boxColor },
});
