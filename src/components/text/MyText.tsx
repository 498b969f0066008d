import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { colors, theme } from '@/core/theme';

import { useIsNested } from './useIsNested';

export type MyTextProps = Omit<TextProps, 'children' | 'style' | 'onPress'> & {
  children?: ReactNode;
  /** "B" bold, "M" medium, anything else the plain face. */
  type?: string;
  fontSize?: number;
  color?: string;
  align?: TextStyle['textAlign'];
  /** Upper-cases the first letter of every word. */
  capitalize?: boolean;
  isItalic?: boolean;
  underlined?: boolean;
  /** The caption above a form field; it wins over every other look. */
  isLabel?: boolean;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
};

/** A run of text in one of the app's faces. */
export function MyText({
  type = 'R',
  fontSize = 14,
  color,
  align = 'left',
  capitalize = false,
  isItalic = false,
  underlined = false,
  isLabel = false,
  style,
  onPress,
  ...rest
}: MyTextProps) {
  const shown = color || colors.white;
  const isNested = useIsNested();
  const { fontSize: size = fontSize } = StyleSheet.flatten(style) ?? {};
  const base: TextStyle = {
    fontFamily: faces[type] ?? theme.fonts.light,
    includeFontPadding: false,
    fontSize,
    lineHeight: isNested ? undefined : lineHeights[size],
    color: shown,
    textTransform: capitalize ? 'capitalize' : 'none',
    textAlign: align,
    fontStyle: isItalic ? 'italic' : 'normal',
  };
  return (
    <Text
      maxFontSizeMultiplier={size < 24 ? 2 : 1.4} // phones enlarge up to three times
      {...(onPress && linkTo(onPress))}
      {...rest}
      style={[
        base,
        style,
        underlined && { textDecorationLine: 'underline', textDecorationColor: shown },
        isLabel && styles.label,
      ]}
    />
  );
}

/** The twin of `MyText` on the second table of faces, which has come to hold the same ones. */
export const MyText2 = MyText;

/** By the size that counts in the end: the theme's own pairs. */
const lineHeights: Record<number, number> = { 11: 15, 12: 17, 13: 20, 14: 20, 16: 22, 18: 24, 20: 26 };

const faces: Record<string, string> = {
  B: theme.fonts.bold,
  M: theme.fonts.medium,
  R: theme.fonts.regular,
};

/** A browser reaches a tappable text by keyboard only when it is told so. */
const linkTo = (onPress: () => void) => ({
  role: 'link' as const,
  tabIndex: 0 as const,
  onPress,
  onKeyDown: (event: { key?: string }) => event.key === 'Enter' && onPress(),
});

const styles = StyleSheet.create({
  label: {
    fontFamily: theme.fonts.light,
    includeFontPadding: false,
    color: colors.silver,
    fontSize: 12,
    marginBottom: 5,
    marginLeft: 2,
  },
});
