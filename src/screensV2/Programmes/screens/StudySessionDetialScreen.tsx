import { decodeHTML } from 'entities';

import type { ScreenProps } from '@/core/navigation/screenParams';
import { useRecord } from '@/core/pages/useRecord';

import { studyRecording } from '../api';
import { useFreshSound } from '../hooks/useFreshSound';
import { MediaPage } from '../parts/MediaPage';
import { Recording } from '../parts/Recording';
import { quietly } from '../quietly';

/** The member watches or hears a recording of a study session. */
export function StudySessionDetialScreen({ route }: ScreenProps<'studySessionDetail'>) {
  const { id, title = '' } = route.params;
  const request = useRecord(studyRecording, id, quietly);
  const recording = request.record?.study_session_recording;
  useFreshSound(!!recording);
  return (
    <MediaPage title={decodeHTML(title)} request={request}>
      {recording && (
        <Recording
          recording={recording}
          type="study_section_recording"
          image={recording.session_recording_images?.thumbnail_1}
          playsOn
        />
      )}
    </MediaPage>
  );
}
