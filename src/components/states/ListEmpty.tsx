import { type DimensionValue, Image, StyleSheet, Text, View } from 'react-native';

import picture from '@/assets/icons/no_data_found.png';
import { colors, theme } from '@/core/theme';

type Props = { label?: string; marginTop?: DimensionValue };

/** What an empty list shows. */
export const ListEmpty = ({ label, marginTop }: Props) => (
  <View style={[styles.column, { marginTop: marginTop || '15%' }]}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <Text style={styles.label}>{label || 'No data found!'}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { width: 100, height: 100 },
  label: {
    fontFamily: theme.fonts.light,
    color: colors.white,
    textAlign: 'center',
    marginTop: 20,
    includeFontPadding: false,
  },
});
