import { StyleSheet, View } from 'react-native';

import { ProgressImage } from '@/components/images/ProgressImage';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { colors, theme } from '@/core/theme';

import type { RewardBadge } from '../records';

type Props = { all?: RewardBadge[]; earned?: { _id: string }[] };

/** All badges of the programme, four in a row; those that the member has earned in their full colours. */
export const Badges = ({ all = [], earned = [] }: Props) => (
  <View>
    <View style={styles.grid}>
      {all.map(({ _id, icon, after_earned_icon }) => {
        const isEarned = earned.some(badge => badge._id === _id);
        const picture = (isEarned ? after_earned_icon : icon)?.thumbnail_1;
        return (
          <View key={_id} style={styles.cell}>
            {!!picture && (
              <ProgressImage
                source={{ uri: Imagesdomain + picture }}
                style={styles.badge}
                resizeMode="contain"
                alt={isEarned ? 'Earned badge' : 'Badge to earn'}
              />
            )}
          </View>
        );
      })}
    </View>
    <MyText style={styles.text}>Badges gained by completing mission.</MyText>
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  cell: { width: '25%', alignItems: 'center' },
  badge: { width: 30, height: 30, borderRadius: 5 },
  text: { ...theme.main.miniDesc, marginTop: 10, color: colors.black },
});
