import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '@/core/theme';

/** The row under a list while its next page loads. It keeps its height, so that the list does not jump. */
export const FooterLoader = ({ isVisible = false }: { isVisible?: boolean }) => (
  <View style={styles.row}>
    {isVisible && <ActivityIndicator size="small" color={colors.primary2} aria-label="Loading more" />}
  </View>
);

const styles = StyleSheet.create({ row: { height: 50, alignItems: 'center', justifyContent: 'center' } });
