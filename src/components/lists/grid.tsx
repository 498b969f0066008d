import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/core/theme';

/** How many cards under a picture stand side by side: a tablet has room for two. */
export const useCardColumns = () => (useWindowDimensions().width >= 700 ? 2 : 1);

/** One of two cards side by side. Each has its margins: together they would be twice as wide. */
export const CardCell = ({ isRight, children }: { isRight: boolean; children?: ReactNode }) => (
  <View style={isRight ? styles.right : styles.left}>{children}</View>
);

const styles = StyleSheet.create({
  left: { flex: 1, marginRight: -theme.gaps.sides / 2 },
  right: { flex: 1, marginLeft: -theme.gaps.sides / 2 },
});
