import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import closedEye from '@/assets/icons/closedEye.png';
import openEye from '@/assets/icons/openEye.png';
import { Touchable } from '@/components/buttons/Touchable';
import { colors } from '@/core/theme';

type Props = { isShown: boolean; onPress: () => void; style: StyleProp<ViewStyle> };

/** Shows and hides a typed password. */
export const EyeButton = ({ isShown, onPress, style }: Props) => (
  <Touchable
    style={[styles.button, style]}
    onPress={onPress}
    aria-label={isShown ? 'Hide password' : 'Show password'}
  >
    <Image source={isShown ? openEye : closedEye} style={styles.icon} tintColor={colors.white} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
});
