import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { HeadingWebview } from '@/components/html/HeadingWebview';
import { colors } from '@/core/theme';

type Props = { html?: string; children?: ReactNode; color?: string };

/** What the member has to know, in a box with a bar at its side; nothing without a text. */
export function Notice({ html, children, color = colors.primary2 }: Props) {
  const { width } = useWindowDimensions();
  if (!html && !children) return null;
  return (
    <View style={[styles.box, { borderLeftColor: color }]}>
      {children ?? <HeadingWebview html={html} width={width - 45} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 10, padding: 10, borderLeftWidth: 3, borderRadius: 5, backgroundColor: colors.boxColor },
});
