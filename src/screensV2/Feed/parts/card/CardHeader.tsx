import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/images/Picture';
import { UserImage } from '@/components/images/UserImage';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { colors } from '@/core/theme';
import { useServerTime } from '@/core/time/useServerTime';

import type { FeedPost } from '../../records';

type Props = { post: FeedPost; children: ReactNode };

/** Who wrote a post, when, and at which level of the community. */
export function CardHeader({ post, children }: Props) {
  const { action_info: author, badge_level_info: level, createdAt } = post;
  const time = useServerTime();
  const icon = level?.icon?.thumbnail_1;
  return (
    <View style={styles.header}>
      <UserImage
        image={author?.profile_image}
        name={author?.name || ' '}
        size={35}
        backgroundColor={colors.gray13}
        borderColor={level?.color_code}
        borderWidth={level?.color_code ? 2 : 0}
      />
      <View style={styles.author}>
        <MyText type="M" numberOfLines={2}>
          {author?.name}
        </MyText>
        <MyText color={colors.gray} fontSize={12} style={styles.time}>
          {time.moment(createdAt, 'DD MMM yy [at] hh:mm A')}
        </MyText>
      </View>
      {icon && (
        <View style={styles.level}>
          <Picture source={{ uri: Imagesdomain + icon }} fit="contain" />
        </View>
      )}
      <View style={styles.menu}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingTop: 12, paddingLeft: 10, paddingRight: 8 },
  author: { flex: 1, marginHorizontal: 10 },
  time: { marginTop: 2 },
  menu: { width: 25, height: 25, marginLeft: 8 },
  level: { width: 22, height: 22 },
});
