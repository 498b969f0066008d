import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, theme } from '@/core/theme';

type Props = {
  title?: string;
  value?: string;
  view?: () => ReactNode;
  uppercase?: boolean;
  /** Leaves out the rule below. */
  isLast?: boolean;
};

/** A label and its value in one row. */
export const StatView = ({ title, value, view, uppercase = false, isLast = false }: Props) => (
  <View style={[styles.row, isLast && styles.last]}>
    <Text style={styles.title} maxFontSizeMultiplier={1.5}>
      {title}
    </Text>
    <View style={styles.value}>
      {view ? (
        view()
      ) : (
        <Text
          style={[theme.main.regular, { textTransform: uppercase ? 'uppercase' : 'capitalize' }]}
          maxFontSizeMultiplier={1.5}
        >
          {value}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 10,
    marginTop: 10,
    paddingBottom: 10,
    borderBottomWidth: 1 / 3,
    borderColor: colors.lightGray,
  },
  last: { borderBottomWidth: 0 },
  title: { ...theme.main.description, flex: 0.7 },
  value: { flex: 1 },
});
