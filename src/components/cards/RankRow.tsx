import { Image, StyleSheet, View } from 'react-native';

import first from '@/assets/icons/medal_1.png';
import second from '@/assets/icons/medal_2.png';
import third from '@/assets/icons/medal_3.png';
import { UserImage } from '@/components/images/UserImage';
import { PoniterHand } from '@/components/states/PoniterHand';
import { MyText } from '@/components/text/MyText';
import { numFormatter } from '@/core/text';
import { colors } from '@/core/theme';

const medals = [first, second, third];

type Props = {
  /** From 1; the first three get medals. */
  place: number;
  member: { first_name?: string; last_name?: string; profile_image?: string };
  coins?: number;
  /** The colour of the member's level. */
  ring?: string;
  /** The line of the member who looks at it. */
  isOwn?: boolean;
  /** Of the other members' coins. */
  coinsColor?: string;
};

/** One line of a ranking by coins. */
export function RankRow({ place, member, coins, ring, isOwn = false, coinsColor }: Props) {
  const medal = medals[place - 1];
  const type = isOwn ? 'B' : 'R';
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        {medal ? (
          <Image source={medal} style={styles.medal} alt={`${place}.`} />
        ) : (
          <MyText type={type}>{place}.</MyText>
        )}
      </View>
      <View aria-hidden>
        <UserImage
          size={30}
          image={member.profile_image}
          name={member.first_name}
          borderWidth={ring ? 2 : undefined}
          borderColor={ring}
        />
      </View>
      <View style={styles.name}>
        <MyText type={type} numberOfLines={1} style={styles.shrinking}>
          {[member.first_name, member.last_name].filter(Boolean).join(' ')}
        </MyText>
        {isOwn && <PoniterHand size={18} />}
      </View>
      <MyText type={type} color={isOwn ? undefined : coinsColor}>
        {numFormatter(coins, 1)}
      </MyText>
    </View>
  );
}

/** Stands for the lines between the first ones and the member's own. */
export const RankGap = () => (
  <View style={styles.gap} aria-hidden>
    {Array.from({ length: 6 }, (_, i) => (
      <View key={i} style={styles.dot} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 47, paddingHorizontal: 10 },
  place: { width: 32, alignItems: 'center' },
  medal: { width: 25, height: 25 },
  // The hand needs room to slide
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 25 },
  shrinking: { flexShrink: 1 },
  gap: { width: 32, marginLeft: 10, alignItems: 'center', gap: 4, paddingVertical: 8 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: colors.silver },
});
