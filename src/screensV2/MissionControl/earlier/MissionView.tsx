import { Image, StyleSheet, View } from 'react-native';

import brannic from '@/assets/badges/brannic.png';
import kestrix from '@/assets/badges/kestrix.png';
import diamond from '@/assets/icons/diamond_filled.png';
import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { MissionBox } from '../parts/MissionBox';
import { ShareBar } from './Panel';

type Props = {
  title?: string;
  level?: string;
  coins?: string;
  days?: number;
  streak?: number;
  onPress: () => void;
};

const levels = Object.entries({ kestrix, brannic, diamond });

/** A mission with its streak. */
export const MissionView = ({
  title = 'VORN',
  level = 'YOV',
  coins = '2.5K',
  days = 21,
  streak = 5,
  onPress,
}: Props) => (
  <View style={styles.place}>
    <MissionBox
      title={title}
      end={levels.map(([name, picture]) => (
        <Image key={name} source={picture} style={styles.level} resizeMode="contain" />
      ))}
      tiles={{ Level: level, 'Coins Attracted': coins, Streak: `${streak}/${days}` }}
    >
      <MyText style={theme.main.description}>Days Completed</MyText>
      <ShareBar share={streak / days} color={colors.primary3} label="Days Completed" />
      <View style={styles.ends}>
        <MyText style={theme.main.miniDesc}>0</MyText>
        <MyText style={theme.main.miniDesc}>{days}</MyText>
      </View>
      <NewSimpleButton title="View Detail" marginTop={0} onPress={onPress} />
    </MissionBox>
  </View>
);

const styles = StyleSheet.create({
  place: { marginTop: 15 },
  level: { width: 25, height: 25 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -8 },
});
