import { Image, StyleSheet, View } from 'react-native';

import nobody from '@/assets/icons/default_user.png';
import { ProgressImage } from '@/components/images/ProgressImage';
import { Imagesdomain } from '@/core/config';
import { colors } from '@/core/theme';

import { type BadgeSetting, getBadge, levelOf, pictureOf } from '../partner';
import type { ChatPartner } from '../records';

type Props = { partner: ChatPartner; isOnline: boolean; badges: BadgeSetting; size: number };

/** A partner's face, with the badge of the community level and a dot that is green while the partner is there. */
export function PartnerPicture({ partner, isOnline, badges, size }: Props) {
  const key = pictureOf(partner);
  const badge = getBadge(levelOf(partner), badges);
  return (
    <View style={{ width: size, height: size }}>
      <ProgressImage
        source={key ? { uri: Imagesdomain + key } : nobody}
        style={{ width: size, height: size, borderRadius: size / 2 }}
      />
      {badge && <Image source={{ uri: badge }} style={styles.badge} resizeMode="contain" />}
      <View
        role="img"
        aria-label={isOnline ? 'Online' : 'Offline'}
        style={[styles.dot, { backgroundColor: isOnline ? colors.success : colors.golden }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', left: -5, bottom: -5, width: 20, height: 20 },
  dot: {
    position: 'absolute',
    right: -2,
    bottom: -1,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: colors.black,
  },
});
