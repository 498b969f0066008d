import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

/** Stands above each part of the results. */
export const Heading = ({ children }: { children: ReactNode }) => (
  <MyText type="M" fontSize={12} color={colors.golden} style={styles.heading}>
    {children}
  </MyText>
);

const styles = StyleSheet.create({ heading: { marginTop: 15, marginBottom: 5 } });
