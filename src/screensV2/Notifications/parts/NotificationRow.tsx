import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import clock from '@/assets/icons/clock_filled.png';
import diary from '@/assets/icons/diary.png';
import gratitude from '@/assets/icons/gratitude2.png';
import heart from '@/assets/icons/heart_red.png';
import lifescript from '@/assets/icons/lifescript.png';
import meditation from '@/assets/icons/mediation.png';
import menu from '@/assets/icons/menu.png';
import message from '@/assets/icons/message.png';
import { Touchable } from '@/components/buttons/Touchable';
import { UserImage } from '@/components/images/UserImage';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';
import { useAges } from '@/core/time/useServerTime';

import type { NotificationItem } from '../records';

type Props = { item: NotificationItem; onPress: () => void; onOptions: () => void };

/** One notification: who caused it, what it says and how long ago. */
export function NotificationRow({ item, onPress, onOptions }: Props) {
  const { user_info_sender: sender, is_seen } = item;
  const age = useAges().clockAge(item.createdAt);
  const title = (item.notification_title ?? '').replaceAll('\\n', '');
  const color = is_seen ? colors.gray : colors.silver;
  return (
    <View style={styles.row} role="group" aria-label={title}>
      <Touchable style={styles.content} onPress={onPress}>
        <View>
          <UserImage image={sender?.profile_image} name={sender?.name || 'P'} size={46} textSize={18} />
          <View style={styles.icon}>
            <Image source={selectIcon(item.notification_type)} style={styles.picture} resizeMode="contain" />
          </View>
          {!is_seen && <View style={styles.dot} role="img" aria-label="Unread" />}
        </View>
        <View style={styles.text}>
          {title !== '' && (
            <MyText type={is_seen ? 'R' : 'M'} color={color} style={styles.title}>
              {title}
            </MyText>
          )}
          <View style={styles.age}>
            <Image source={clock} style={styles.clock} tintColor={color} />
            <MyText fontSize={12} color={color}>
              {age}
            </MyText>
          </View>
        </View>
      </Touchable>
      {item.type !== 'general' && (
        <HeaderIcon
          icon={menu}
          label="Options"
          size={30}
          iconSize={14}
          marginRight={0}
          iconColor={colors.silver}
          backgroundColor={colors.box2}
          action={onOptions}
        />
      )}
    </View>
  );
}

const icons: Record<string, ImageSourcePropType> = {
  meditation_reminder: meditation,
  gratitude_reminder: lifescript,
  daily_kestrix_reminder: diary,
  gratitude,
  commentlike: heart,
  feedlike: heart,
};
const selectIcon = (type = '') => icons[type] ?? message;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.boxBorder,
  },
  content: { flex: 1, flexDirection: 'row', gap: 14, paddingVertical: 14 },
  icon: {
    position: 'absolute',
    left: 28,
    top: 28,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
  picture: { width: 15, height: 15 },
  dot: {
    position: 'absolute',
    left: 35,
    top: 0,
    width: 11,
    height: 11,
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: colors.black,
    backgroundColor: colors.golden,
  },
  text: { flex: 1, justifyContent: 'center', gap: 5 },
  title: { lineHeight: 19 },
  age: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  clock: { width: 11, height: 11 },
});
