import { Image, StyleSheet, View } from 'react-native';

import hands from '@/assets/icons/gratitude2.png';
import heart from '@/assets/icons/heart_red.png';
import { Icon } from '@/components/images/Icon';
import { UserImage } from '@/components/images/UserImage';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import type { FeedActivity } from '../records';

type Props = { activity: FeedActivity; size: number; time: string };

/** A member who likes something or is grateful for it, and since when. */
export function LikerRow({ activity, size, time }: Props) {
  const { user_info_action_by: member = {}, activity_type = 'commentlike' } = activity;
  const { color_code } = member.badge_level_info ?? {};
  const isLike = activity_type === 'feedlike' || activity_type === 'commentlike';
  return (
    <View style={styles.row}>
      <View aria-hidden>
        <UserImage
          size={size}
          image={member.profile_image}
          name={member.name}
          borderColor={color_code}
          borderWidth={color_code ? 2 : 0.25}
        />
        {isLike ? (
          <Icon source={heart} size={14} color={colors.heart} style={styles.sign} />
        ) : (
          <Image source={hands} style={[styles.sign, styles.hands]} />
        )}
      </View>
      <View style={styles.texts}>
        <MyText type="B" fontSize={13} numberOfLines={1}>
          {member.name}
        </MyText>
        <MyText fontSize={10} color={colors.grayText}>
          {time}
        </MyText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  sign: { position: 'absolute', right: -4, bottom: -2 },
  hands: { width: 14, height: 14 },
  texts: { flex: 1, gap: 3 },
});
