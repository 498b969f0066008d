import { type DimensionValue, StyleSheet, View } from 'react-native';

import { Imagesdomain } from '@/core/config';
import { useApp } from '@/core/store';
import { theme } from '@/core/theme';

import { ProgressImage } from './ProgressImage';

/** The logo that the programme has chosen, if it has. */
export function OrivelLogo({ marginTop = theme.gaps.fromTop }: { marginTop?: DimensionValue }) {
  const key = useApp(state => state.mobileSettings?.app_logo);
  if (!key) return null;
  return (
    <View style={[styles.row, { marginTop }]}>
      <ProgressImage
        source={{ uri: Imagesdomain + key }}
        style={styles.logo}
        resizeMode="contain"
        alt="Orivel"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', alignItems: 'center' },
  logo: { width: 250, height: 26 },
});
