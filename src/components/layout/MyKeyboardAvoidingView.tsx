import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAvoidingView } from '@/core/platform/keyboard';

type Props = { children?: ReactNode; noScrollView?: boolean; extraHeight?: number };

/** Fills its parent and makes room for the keyboard. Forms have `FormScroll`, which keeps the focused field in sight. */
export function MyKeyboardAvoidingView({ children, noScrollView = false, extraHeight = 100 }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView style={styles.fill} behavior="padding" keyboardVerticalOffset={extraHeight + top}>
      {noScrollView ? (
        children
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { paddingBottom: 30 } });
