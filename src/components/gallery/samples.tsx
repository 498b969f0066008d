import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { colors, theme } from '@/core/theme';

/** What a `*.gallery.tsx` file exports as `pages`: its pages by name. A page fills the screen below the header. */
export type GalleryPages = Record<string, ComponentType>;

/** A page of samples one below the other. */
export const Samples = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.samples} keyboardShouldPersistTaps="handled">
    {children}
  </ScrollView>
);

/** One widget or state under its name. */
export const Sample = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.sample}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  samples: { padding: theme.gaps.sides, paddingBottom: 60 },
  sample: { marginBottom: theme.gaps.sectionGap },
  title: { ...theme.main.miniDesc, color: colors.grayText, marginBottom: 5 },
});
