import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewHeader } from '@/components/layout/NewHeader';
import { RecordPage } from '@/components/layout/RecordPage';
import { useBackHandler } from '@/components/layout/useBackHandler';
import { ProgressBarNew } from '@/components/media/ProgressBarNew';
import { ListEmpty } from '@/components/states/ListEmpty';
import { showAlert } from '@/core/feedback';
import { resetTo } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useRecord } from '@/core/pages/useRecord';

import { missionDetail } from '../api';
import { isLocked } from '../day';
import { useStart } from '../hooks/useStart';
import { MissionDialogs, type MissionDialogsHandle, offerStart, offerUnlock } from '../parts/MissionDialogs';
import { MissionMedia } from '../parts/MissionPage';
import { openDashboard } from '../road';
import { isToBegin } from '../start';
import { TickedDay } from './TickedDay';

/** The first day of a mission, in short. Only the short look at a mission opens it. */
export function MissionIntro2Screen({ route }: ScreenProps<'introMission2'>) {
  const { missionId } = route.params;
  const isFocused = useIsFocused();
  const dialogs = useRef<MissionDialogsHandle>(null);
  const { record, state, reload } = useRecord(missionDetail, missionId);
  const { isStarting, startMissionAPI } = useStart({ from: 'day', onStarted: reload });
  const mission = record?.mission;
  const [day] = record?.mission_schedules ?? [];
  const title = mission?.content_settings?.start_mission_button_text;
  useBackHandler(() => {
    if (mission) openDashboard(mission);
    else resetTo('bottomTabs');
    return true;
  });

  const start = () => {
    if (mission?.mission_locked)
      showAlert(
        '',
        "You can't start this mission because your level does not match with the level of this mission",
      );
    else if (record && mission?.mission_status === 'not_started')
      offerStart(dialogs.current, mission, () => startMissionAPI(record), true);
  };
  return (
    <RecordPage
      shape="page"
      request={{ record, state, reload }}
      header={<NewHeader title={day?.title} hideback />}
      hideCart
      isBusy={isStarting}
    >
      <ScrollView contentContainerStyle={styles.content}>
        {isToBegin(record?.mission_status) && !!title && <NewGradientButton title={title} onPress={start} />}
        {mission && !day && (
          <>
            <ListEmpty label="This mission has no days yet" />
            <NewGradientButton title="Back" onPress={() => openDashboard(mission)} />
          </>
        )}
        {mission && day && (
          <>
            <MissionMedia
              mission={day}
              video={day.video_url}
              isFocused={isFocused}
              pip={false}
              onClose={() => resetTo('bottomTabs')}
            />
            {!!day.audio_url && <ProgressBarNew url={day.audio_url} module="Mission" />}
            <TickedDay
              key={`${day._id} ${day.schedule_status}`}
              day={day}
              mission={mission}
              hasAnswers
              onClosed={() => isLocked(day) && offerUnlock(dialogs.current, mission, day)}
            />
          </>
        )}
      </ScrollView>
      <MissionDialogs ref={dialogs} onUnlocked={reload} />
    </RecordPage>
  );
}

const styles = StyleSheet.create({ content: { gap: 10, padding: 10, paddingBottom: 30 } });
