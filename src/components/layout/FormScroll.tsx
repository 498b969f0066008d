import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { KeyboardAwareScrollView } from '@/core/platform/keyboard';

type Props = { children?: ReactNode; contentStyle?: StyleProp<ViewStyle> };

/** Scrolls a form: the focused field stays above the keyboard, and buttons take a press while it is up. */
export const FormScroll = ({ children, contentStyle }: Props) => (
  <KeyboardAwareScrollView
    style={styles.fill}
    contentContainerStyle={[styles.content, contentStyle]}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    bottomOffset={20}
  >
    {children}
  </KeyboardAwareScrollView>
);

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
