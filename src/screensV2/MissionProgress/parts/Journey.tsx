import { StyleSheet, View } from 'react-native';

import { LessonView } from '@/components/cards/LessonView';
import { LessonView2 } from '@/components/cards/LessonView2';
import type { MissionSchedule } from '@/core/records/mission';

import { useGrowing } from '../hooks/useGrowing';
import { openDay } from '../openDay';
import { PulsingFrame } from './PulsingFrame';

const open = (day: MissionSchedule) => openDay(day.mission_info?._id ?? '', day);

/** The days of a mission that tell its story. */
export const Journey = ({ list }: { list: MissionSchedule[] }) => (
  <View>
    {useGrowing(list).map(day => (
      <LessonView
        key={day._id}
        title={day.content_settings?.mission_journey_title}
        description={day.content_settings?.mission_journey_description}
        imageUrl={day.content_settings?.mission_journey_image}
        locked={day.schedule_status === 'locked'}
        showLocked
        marginHorizontal={0}
        onPress={() => open(day)}
      />
    ))}
  </View>
);

type Props = { list: MissionSchedule[]; currentScheduleId?: string };

/** The sessions of a quest, with the current one framed. */
export const QuestSchedules = ({ list, currentScheduleId }: Props) => (
  <View style={styles.sessions}>
    {useGrowing(list).map(day => {
      const isLocked = day.schedule_status === 'locked';
      return (
        <PulsingFrame key={day._id} isOn={day._id === currentScheduleId} width={2} radius={10}>
          <LessonView2
            title={day.main_heading}
            description={day.short_description}
            imageUrl={day.image?.thumbnail_1}
            locked={isLocked}
            showLocked
            enableWarn
            warn={!isLocked && day.allowed_status === 'warning'}
            completed={day.schedule_status === 'completed'}
            mt={0}
            marginHorizontal={0}
            onPress={() => open(day)}
          />
        </PulsingFrame>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ sessions: { gap: 10, marginTop: 10 } });
