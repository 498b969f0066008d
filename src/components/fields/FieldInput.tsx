import { type Ref, useState } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

import { colors, theme } from '@/core/theme';

export type FieldInputProps = Pick<
  TextInputProps,
  | 'value'
  | 'onChangeText'
  | 'placeholder'
  | 'keyboardType'
  | 'editable'
  | 'multiline'
  | 'maxLength'
  | 'secureTextEntry'
  | 'autoCapitalize'
  | 'submitBehavior'
  | 'placeholderTextColor'
  | 'aria-label'
> & {
  ref?: Ref<TextInputInstance>;
  style?: StyleProp<TextStyle>;
  /** Whether the golden border of the focus wins over the border in `style`. */
  alwaysShowsFocus?: boolean;
  onFocusChange?: (isFocused: boolean) => void;
};

/** The bordered input inside the form fields: golden while it has the focus. */
export function FieldInput({
  style,
  alwaysShowsFocus = false,
  onFocusChange,
  editable,
  maxLength,
  multiline,
  keyboardType,
  ...rest
}: FieldInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const report = (next: boolean) => () => {
    setIsFocused(next);
    onFocusChange?.(next);
  };
  const focus = isFocused && styles.focused;
  return (
    <TextInput
      {...plainKeyboard}
      maxFontSizeMultiplier={multiline ? 2 : 1.4}
      selectionColor={colors.golden}
      placeholderTextColor={colors.placeholder}
      autoCapitalize={keyboardType && withoutCapitals.has(keyboardType) ? 'none' : undefined}
      keyboardType={keyboardType}
      {...rest}
      aria-label={rest['aria-label'] || rest.placeholder || undefined}
      editable={editable !== false}
      maxLength={maxLength || undefined}
      multiline={multiline}
      onFocus={report(true)}
      onBlur={report(false)}
      style={[
        styles.input,
        multiline && styles.multiline,
        !alwaysShowsFocus && focus,
        style,
        alwaysShowsFocus && focus,
      ]}
    />
  );
}

const withoutCapitals = new Set<string>(['email-address', 'url']);

/** What every field of the app asks of the keyboard. */
export const plainKeyboard = {
  keyboardAppearance: 'dark',
  autoCorrect: false,
  autoComplete: 'off',
  importantForAutofill: 'no',
} as const;

/**
 * Lets the return key send what a field of several lines holds; it writes no line. A phone's keyboard leaves with it,
 * in a browser the member writes on.
 */
export const sendOnReturn = (send: () => void): TextInputProps =>
  Platform.OS === 'web'
    ? {
        onKeyPress: event => {
          const { key, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
          if (key !== 'Enter' || isComposing) return;
          event.preventDefault();
          send();
        },
      }
    : { submitBehavior: 'blurAndSubmit', onSubmitEditing: send };

/** Brings the member back into a field, with the cursor at this place. */
export function goOnAt(field: TextInputInstance | null, place: number) {
  field?.focus();
  if (Platform.OS === 'web') (field as HTMLTextAreaElement | null)?.setSelectionRange(place, place);
  else field?.setSelection(place, place);
}

/** Phones let a field of several lines grow by themselves, browsers when they are told to. */
export const growing = Platform.OS === 'web' && ({ fieldSizing: 'content' } as TextStyle);

/** The letters of all fields in a browser: public/index.html sets them, and says why. */
export const browserLetters = Platform.OS === 'web' ? 16 : undefined;

/** The frame of the form fields. */
export const fieldBox = {
  minHeight: 50,
  paddingHorizontal: 10,
  borderWidth: 1,
  borderRadius: 5,
  borderColor: colors.boxBorder,
};

const styles = StyleSheet.create({
  input: {
    ...fieldBox,
    backgroundColor: colors.box2,
    color: colors.white,
    fontFamily: theme.fonts.medium,
  },
  multiline: { height: 150, paddingVertical: 10, lineHeight: 21, textAlignVertical: 'top' },
  focused: { borderColor: colors.golden },
});
