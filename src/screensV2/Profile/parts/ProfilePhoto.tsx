import { StyleSheet, View } from 'react-native';

import camera from '@/assets/icons/camera.png';
import user from '@/assets/icons/user.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { ProgressImage } from '@/components/images/ProgressImage';
import { colors } from '@/core/theme';

/** The member's picture, large and round; a press chooses another one. */
export const ProfilePhoto = ({ uri, onPress }: { uri?: string; onPress: () => void }) => (
  <Touchable style={styles.place} aria-label="Select Profile Picture" onPress={onPress}>
    <View style={[styles.circle, !uri && styles.rim]}>
      {uri ? (
        <ProgressImage source={{ uri }} style={styles.picture} />
      ) : (
        <Icon source={user} size={36} color={colors.gray} />
      )}
    </View>
    <View style={styles.badge}>
      <Icon source={camera} size={16} color={colors.black} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'center', alignItems: 'center', marginTop: 20 },
  circle: {
    width: 110,
    height: 110,
    borderRadius: 55,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  rim: { borderWidth: 1, borderColor: colors.gray },
  picture: { width: 110, height: 110 },
  badge: {
    width: 30,
    height: 30,
    marginTop: -18,
    borderRadius: 15,
    borderWidth: 2,
    borderColor: colors.black,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.golden,
  },
});
