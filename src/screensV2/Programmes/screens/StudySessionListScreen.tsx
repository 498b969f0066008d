import { openScreen } from '@/core/navigation';
import { call } from '@/core/server';

import { studySessions } from '../api';
import { LibraryPage } from '../parts/LibraryPage';
import { SessionCard } from '../parts/SessionCard';

/** The member chooses a study session. */
export const StudySessionListScreen = () => (
  <LibraryPage
    title="Study Sessions"
    load={() => call(studySessions, undefined)}
    rows={reply => reply.study_session}
    keyOf={session => session.study_session_slug}
    emptyLabel="No Study Sessions yet!"
    renderRow={session => {
      const { study_session_slug: slug, title, image } = session;
      return (
        <SessionCard
          record={session}
          image={image?.thumbnail_1}
          onPress={() => openScreen('studySession', { slug, title })}
        />
      );
    }}
  />
);
