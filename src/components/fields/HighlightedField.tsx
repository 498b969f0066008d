import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Text, TextInput, type TextInputInstance } from 'react-native';

import { colors } from '@/core/theme';

import { plainKeyboard } from './FieldInput';
import { type HighlightedFieldHandle, type HighlightedFieldProps, highlight, writing } from './highlighted';

/** A field for several lines that marks parts of its text while the member types; it grows with the text. */
export function HighlightedField(props: HighlightedFieldProps & { ref?: Ref<HighlightedFieldHandle> }) {
  const { ref, runs, onChangeText, placeholder, caret, autoFocus, editable, autoCapitalize, style } = props;
  const { minHeight = 50, maxHeight } = props;
  const input = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
  }));
  useEffect(() => {
    if (caret !== undefined) input.current?.setSelection(caret, caret);
  }, [caret]);
  return (
    <TextInput
      {...plainKeyboard}
      ref={input}
      multiline
      autoFocus={autoFocus}
      editable={editable}
      autoCapitalize={autoCapitalize}
      onChangeText={onChangeText}
      placeholder={placeholder}
      aria-label={placeholder}
      placeholderTextColor={colors.placeholder}
      selectionColor={colors.golden}
      textAlignVertical="top"
      style={[writing, { minHeight, maxHeight }, style]}
    >
      {runs.map((run, i) => (
        <Text key={i} style={run.highlight && highlight}>
          {run.text}
        </Text>
      ))}
    </TextInput>
  );
}
