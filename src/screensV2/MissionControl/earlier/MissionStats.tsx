import { StyleSheet, View } from 'react-native';

import badge from '@/assets/badges/kestrix.png';
import next from '@/assets/icons/next_black.png';
import { Touchable } from '@/components/buttons/Touchable';
import { ProgressCard } from '@/components/cards/ProgressCard';
import { Icon } from '@/components/images/Icon';
import { ProgressImage } from '@/components/images/ProgressImage';
import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { SectionHeader } from '../parts/SectionHeader';
import type { CurrentMission, DefaultMission } from '../records';
import { openMission } from '../road';
import { useStart } from './useStart';

type Props = { currentMission: CurrentMission; defaultMission?: DefaultMission };

/** How far the member is in the present mission. */
export function MissionStats({ currentMission, defaultMission }: Props) {
  const { _id, mission_title, default_mission_id = _id, mission_level_info } = currentMission;
  const { isStarting, start } = useStart();
  const open = () => openMission({ _id, mission_lavel: mission_level_info?._id }, true);
  return (
    <View style={styles.place}>
      <SectionHeader title="MISSION" />
      <View style={styles.title}>
        <ProgressImage source={badge} style={styles.badge} resizeMode="contain" />
        <MyText style={theme.main.title}>{(mission_title || 'THE ORIVEL CODE').toUpperCase()}</MyText>
      </View>
      <ProgressCard
        completed={currentMission.completed_days}
        remaining={currentMission.remaining_days}
        total={currentMission.total_days}
        attracted={currentMission.attracted_coins}
        achievable={currentMission.coins_to_acquire}
        duration={500}
      />
      <Touchable
        style={styles.link}
        hitSlop={theme.main.hitSlop}
        disabled={isStarting}
        onPress={() =>
          defaultMission?.is_default_mission_started ? open() : start(default_mission_id, open)
        }
      >
        {isStarting ? (
          <Spinner size="small" color={colors.primary2} />
        ) : (
          <>
            <MyText isItalic color={colors.primary2} fontSize={13}>
              View Detail
            </MyText>
            <Icon source={next} size={10} color={colors.primary2} />
          </>
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: 20, gap: 10 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: { width: 20, height: 20 },
  link: { flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: 5, minHeight: 20 },
});
