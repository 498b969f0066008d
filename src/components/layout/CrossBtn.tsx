import { Image, StyleSheet } from 'react-native';

import cross from '@/assets/icons/close1.png';
import { Touchable } from '@/components/buttons/Touchable';
import { colors, theme } from '@/core/theme';

type Props = {
  size?: number;
  iconSize?: number;
  backgroundColor?: string;
  iconColor?: string;
  onPress?: () => unknown;
  'aria-label'?: string;
};

/** A round close button. */
export const CrossBtn = ({
  size = 25,
  iconSize = 12,
  backgroundColor = colors.icon,
  iconColor = colors.white,
  onPress,
  'aria-label': label = 'Close',
}: Props) => (
  <Touchable
    style={[styles.circle, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
    hitSlop={theme.main.hitSlop}
    onPress={onPress}
    aria-label={label}
  >
    <Image source={cross} style={{ width: iconSize, height: iconSize }} tintColor={iconColor} />
  </Touchable>
);

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
