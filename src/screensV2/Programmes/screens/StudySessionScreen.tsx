import { decodeHTML } from 'entities';

import { openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { call } from '@/core/server';

import { studyRecordings } from '../api';
import { LibraryPage } from '../parts/LibraryPage';
import { leave } from '../parts/leave';
import { PictureRow } from '../parts/PictureRow';

/** The member chooses a recording of a study session. */
export const StudySessionScreen = ({ route: { params } }: ScreenProps<'studySession'>) => (
  <LibraryPage
    title={params.title}
    onBack={leave}
    load={() => call(studyRecordings, params.slug)}
    rows={reply => reply.study_session_recording}
    keyOf={recording => recording.study_session_recording_slug}
    emptyLabel="No Study Sessions yet!"
    renderRow={({ study_session_recording_slug: id, title, ...recording }) => (
      <PictureRow
        title={decodeHTML(title ?? '')}
        text={decodeHTML(recording.short_description ?? '')}
        image={recording.session_recording_images?.thumbnail_2}
        onPress={() => openScreen('studySessionDetail', { id, title })}
      />
    )}
  />
);
