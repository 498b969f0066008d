import { Image, StyleSheet } from 'react-native';

import cross from '@/assets/icons/cross.png';
import { Touchable } from '@/components/buttons/Touchable';
import { colors, theme } from '@/core/theme';

/** Takes a picture out of a form; lies over its corner. */
export const RemoveCross = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    style={styles.cross}
    hitSlop={theme.main.hitSlop}
    aria-label="Remove the picture"
    onPress={onPress}
  >
    <Image source={cross} style={styles.icon} tintColor={colors.delete} />
  </Touchable>
);

const styles = StyleSheet.create({
  cross: {
    position: 'absolute',
    top: 6,
    right: 6,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  icon: { width: 24, height: 24 },
});
