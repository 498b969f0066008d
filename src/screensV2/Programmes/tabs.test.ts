import type { LessonDetail, ProgrammeReply } from './records';
import { lessonTabs, programmeTabs } from './tabs';

const programme = (isLocked: boolean): ProgrammeReply => ({
  program: {
    _id: 'calm',
    program_slug: 'calm',
    program_lock_status: isLocked,
    program_configration: [
      { document_tab_status: true, document_tab_title: 'Resources', order: 3 },
      { recording_tab_status: false, recording_tab_title: 'Recordings', order: 0 },
      { lesson_tab_status: true, lesson_tab_title: 'Lessons', order: 1 },
      { module_tab_status: false, module_tab_title: 'Modules', order: 0 },
      { reviews_tab_status: true, reviews_tab_title: 'Reviews', order: 1 },
      { section_tab_status: false, section_tab_title: 'Sessions', order: 0 },
      { community_tab_status: true, community_tab_title: 'Community', order: 2 },
    ],
  },
  program_section: [{ _id: 'extra', title: 'Bonus', section_slug: 'bonus' }],
});

test('the tabs of a programme stand in their order, then its sections; the community is for members', () => {
  const titles = (isLocked: boolean) => programmeTabs(programme(isLocked)).map(({ title }) => title);
  expect(titles(false)).toEqual(['OVERVIEW', 'REVIEWS', 'LESSONS', 'COMMUNITY', 'RESOURCES', 'BONUS']);
  expect(titles(true)).toEqual(['OVERVIEW', 'REVIEWS', 'LESSONS', 'RESOURCES', 'BONUS']);
});

const questions = (settings: LessonDetail['question_configration'], watched = 0) =>
  lessonTabs({
    _id: 'one',
    lesson_slug: 'one',
    video_duration: watched,
    lesson_configration: [
      { recordings_tab_title_status: true, recordings_tab_title: 'Recordings', order: 1 },
      { resources_tab_title_status: false, resources_tab_title: 'Resources', order: 0 },
      { notes_tab_title_status: true, notes_tab_title: 'Notes', order: 1 },
    ],
    question_configration: { show_question: true, button_text: 'Questions', ...settings },
  }).map(({ title }) => title);

test.each([
  ['at once', { is_show_qestion_all_time: true }, 0, true],
  ['never when there are none', { is_show_qestion_all_time: true, show_question: false }, 0, false],
  ['never without a title', { is_show_qestion_all_time: true, button_text: '' }, 0, false],
  ['after no time', { question_show_after: '' }, 0, true],
  ['not yet', { question_show_after: 5 }, 299, false],
  ['after five minutes', { question_show_after: 5 }, 300, true],
  ['never when no time is set', {}, 900, false],
])('the questions of a lesson show %s', (_, settings, watched, areShown) =>
  expect(questions(settings, watched)).toEqual([
    'Overview',
    'Recordings',
    'Notes',
    ...(areShown ? ['Questions'] : []),
  ]),
);
