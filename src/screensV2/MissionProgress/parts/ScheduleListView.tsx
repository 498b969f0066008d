import { Image, StyleSheet, View } from 'react-native';

import lock from '@/assets/icons/lock.png';
import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import type { MissionRecord, MissionSchedule } from '@/core/records/mission';
import { colors, theme } from '@/core/theme';

import { useGrowing } from '../hooks/useGrowing';
import { openDay } from '../openDay';
import { PulsingFrame } from './PulsingFrame';

type Props = { list: MissionSchedule[]; mission: MissionRecord; currentMissionId?: string };

/** The days of a mission one below the other, each with what it is about. */
export const ScheduleListView = ({ list, mission, currentMissionId }: Props) => (
  <View style={styles.list}>
    {useGrowing(list).map(day => (
      <PulsingFrame key={day._id} isOn={day._id === currentMissionId}>
        <Touchable style={styles.day} onPress={() => openDay(mission._id, day)}>
          <View style={styles.row}>
            <MyText style={[theme.main.title, styles.heading]}>{day.main_heading}</MyText>
            {day.schedule_status === 'locked' && (
              <Image source={lock} style={styles.lock} tintColor={colors.primary2} alt="Locked" />
            )}
          </View>
          {!!day.short_description && <MyText style={theme.main.description}>{day.short_description}</MyText>}
        </Touchable>
      </PulsingFrame>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 10, marginTop: 10 },
  day: { gap: 3, padding: 12, borderRadius: 10, backgroundColor: colors.boxColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  heading: { flex: 1 },
  lock: { width: 16, height: 16 },
});
