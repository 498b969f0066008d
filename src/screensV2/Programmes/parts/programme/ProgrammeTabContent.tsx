import { openScreen } from '@/core/navigation';
import type { Lesson } from '@/core/records/programme';
import { Feed } from '@/screensV2/Feed';

import { documentCard } from '../../documents';
import type { ProgrammeReply } from '../../records';
import type { ProgrammeTab } from '../../tabs';
import { CardList } from '../CardList';
import { lessonCards } from '../lessonCards';
import { NoAccess } from '../NoAccess';
import { Overview } from './Overview';
import { Reviews } from './Reviews';
import { Section } from './Section';

type Props = { tab: ProgrammeTab; reply: ProgrammeReply };

/** What one tab of a programme's page shows. */
export function ProgrammeTabContent({ tab, reply }: Props) {
  const { program } = reply;
  const isLocked = program.program_lock_status === true;
  const name = tab.title.toLowerCase();
  const emptyLabel = `No ${name} yet!`;

  const openLesson = (lesson: Lesson) =>
    openScreen('LessonDetail', {
      lesson,
      lessonsArray: reply.lesson ?? [],
      programSlug: program.program_slug,
    });

  if (tab.section) return isLocked ? <NoAccess to={name} end="." /> : <Section section={tab.section} />;
  switch (tab.flag) {
    case 'program_overview_me':
      return <Overview program={program} />;
    case 'lesson':
      return (
        <CardList emptyLabel={emptyLabel} cards={lessonCards(reply.lesson ?? [], program, openLesson)} />
      );
    case 'program_module':
      return (
        <CardList
          emptyLabel={emptyLabel}
          cards={(reply.program_module ?? []).map(({ _id, program_module_slug: slug, ...module }) => ({
            id: _id,
            title: module.title,
            description: module.short_description,
            imageUrl: module.program_images?.thumbnail_2,
            onPress: isLocked ? undefined : () => openScreen('lessonModule', { slug, title: module.title }),
          }))}
        />
      );
    case 'program_review':
      return <Reviews reviews={reply.program_review ?? []} emptyLabel={emptyLabel} />;
  }
  // The rest is for members of the programme only
  if (isLocked) return <NoAccess to={name} end={tab.flag === 'recording_list' ? '!' : undefined} />;
  switch (tab.flag) {
    case 'recording_list':
      return (
        <CardList
          emptyLabel={emptyLabel}
          cards={(reply.recording_list ?? []).map(({ _id, recording_slug: id, ...recording }) => ({
            id: _id,
            title: recording.title,
            description: recording.short_description,
            imageUrl: recording.recording_image?.thumbnail_2,
            onPress: () => openScreen('recordingDetail', { id }),
          }))}
        />
      );
    case 'program_document':
      return (
        <CardList
          emptyLabel={emptyLabel}
          cards={(reply.program_document ?? []).map(item => ({
            id: item._id,
            ...documentCard(item, `Programmes/${program.title}/documents`),
          }))}
        />
      );
    case 'program_section':
      return (
        <CardList
          emptyLabel={emptyLabel}
          cards={(reply.study_session ?? []).map(({ study_session_slug: slug, title, ...session }) => ({
            id: slug,
            title,
            description: session.short_description,
            imageUrl: session.image?.thumbnail_2,
            onPress: () => openScreen('studySession', { slug, title }),
          }))}
        />
      );
    case 'program_community_me':
      return (
        <Feed comingFrom={{ title: 'program', _idKey: 'program_id', _id: program._id }} from="program" />
      );
    default:
      return null;
  }
}
