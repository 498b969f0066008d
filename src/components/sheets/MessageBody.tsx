import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { HeadingWebview } from '@/components/html/HeadingWebview';
import { colors, theme } from '@/core/theme';

type Props = {
  text?: string;
  subText?: string | null;
  isHtml?: boolean;
  view?: ReactNode;
  header?: () => ReactNode;
  children?: ReactNode;
};

/** The box of a message: what it says, and below it what can be done about it. */
export function MessageBody({ text = '', subText, isHtml = false, view, header, children }: Props) {
  return (
    <View style={styles.box}>
      {header && <View style={styles.header}>{header()}</View>}
      <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
        {view ?? (
          <>
            {isHtml ? <HeadingWebview html={text} /> : <Text style={theme.main.regular}>{text}</Text>}
            {!!subText && <Text style={styles.subText}>{subText}</Text>}
          </>
        )}
      </ScrollView>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, borderRadius: 10, backgroundColor: colors.boxColor, overflow: 'hidden' },
  header: { flexDirection: 'row' },
  scroll: { flexGrow: 0 },
  body: { padding: 15 },
  subText: { ...theme.main.regular, fontSize: 12, marginTop: 5, color: colors.taskText },
});
