import { decodeHTML } from 'entities';

import { showError } from '@/core/feedback';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useRecord } from '@/core/pages/useRecord';

import { orivelRecording } from '../api';
import { useFreshSound } from '../hooks/useFreshSound';
import { MediaPage } from '../parts/MediaPage';
import { Recording } from '../parts/Recording';

/** The member watches or hears a recording of one of the programme's own sessions. */
export function OrivelSessionDetialScreen({ route }: ScreenProps<'orivelSessionDetail'>) {
  const { id, title = '' } = route.params;
  const request = useRecord(orivelRecording, id, {
    isOnce: true,
    onFailed: reply => showError(reply, 'Alert'),
  });
  const recording = request.record?.orivel_session_recording;
  useFreshSound(!!recording);
  return (
    <MediaPage title={decodeHTML(title)} request={request} hideProfile>
      {recording && (
        <Recording recording={recording} image={recording.session_recording_images?.thumbnail_1} />
      )}
    </MediaPage>
  );
}
