import type { StyleProp, ViewStyle } from 'react-native';

import { colors, theme } from '@/core/theme';

export type HighlightedFieldProps = {
  /** The text, cut into plain and highlighted runs. */
  runs: { text: string; highlight: boolean }[];
  onChangeText: (text: string) => void;
  placeholder?: string;
  /** Where the cursor belongs after something else than typing has changed the text. */
  caret?: number;
  autoFocus?: boolean;
  editable?: boolean;
  autoCapitalize?: 'none';
  minHeight?: number;
  /** From this height on the text scrolls. */
  maxHeight?: number;
  style?: StyleProp<ViewStyle>;
};

export type HighlightedFieldHandle = { focus: () => void; blur: () => void };

export const writing = {
  paddingVertical: 10,
  fontFamily: theme.fonts.regular,
  fontSize: 15,
  lineHeight: 21,
  color: colors.white,
} as const;

export const highlight = { color: colors.golden, backgroundColor: colors.lightGolden2 };
