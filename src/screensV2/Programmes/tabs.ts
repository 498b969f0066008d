import type { LessonDetail, ProgrammeReply, ProgrammeSection, TabSetting } from './records';

/** Where a kind of tab stands in the settings, and the names of its fields there. */
type Kind<Flag> = { at: number; status: string; title: string; flag: Flag };
export type ContentTab<Flag = string> = { flag: Flag; title: string };

const kind = <Flag extends string>(at: number, name: string, flag: Flag): Kind<Flag> => ({
  at,
  status: `${name}_status`,
  title: `${name}_title`,
  flag,
});
// Tabs of one order keep the order of these lists
const programmeKinds = [
  kind(0, 'document_tab', 'program_document'),
  kind(4, 'reviews_tab', 'program_review'),
  kind(1, 'recording_tab', 'recording_list'),
  kind(2, 'lesson_tab', 'lesson'),
  kind(3, 'module_tab', 'program_module'),
  kind(5, 'section_tab', 'program_section'),
  kind(6, 'community_tab', 'program_community_me'),
];
const lessonKinds = [
  { at: 0, flag: 'recording_list' as const, title: 'recordings_tab_title' },
  { at: 1, flag: 'document_list' as const, title: 'resources_tab_title' },
  { at: 2, flag: 'notes_list' as const, title: 'notes_tab_title' },
].map(one => ({ ...one, status: `${one.title}_status` }));

const switchedOn = <Flag>(kinds: Kind<Flag>[], settings: TabSetting[] = []): ContentTab<Flag>[] =>
  kinds
    .flatMap(({ at, flag, ...names }) => {
      const { [names.status]: isOn, [names.title]: title, order = 0 } = settings[at] ?? {};
      return isOn === true ? [{ flag, title: String(title ?? ''), order }] : [];
    })
    .toSorted((a, b) => a.order - b.order)
    .map(({ flag, title }) => ({ flag, title }));

export type ProgrammeTab = ContentTab & { section?: ProgrammeSection };

/** The tabs of a programme's page: the overview, those that its settings switch on, and one for each section. */
export function programmeTabs({ program, program_section: sections = [] }: ProgrammeReply): ProgrammeTab[] {
  const own: ProgrammeTab[] = switchedOn(programmeKinds, program.program_configration).filter(
    ({ flag }) => flag !== 'program_community_me' || program.program_lock_status !== true,
  );
  return [
    { flag: 'program_overview_me', title: 'OVERVIEW' },
    ...own,
    ...sections.map(section => ({ flag: section.section_slug, title: section.title ?? '', section })),
  ].map(tab => ({ ...tab, title: tab.title.toUpperCase() }));
}

type LessonFlag = 'overview_me' | 'recording_list' | 'document_list' | 'notes_list' | 'questions_me';

/** The tabs of a lesson's page. Its questions come last, some of them only once enough has been watched. */
export function lessonTabs(lesson: LessonDetail): ContentTab<LessonFlag>[] {
  const { show_question, is_show_qestion_all_time, button_text, question_show_after } =
    lesson.question_configration ?? {};
  const minutes = Number(lesson.video_duration ?? 0) / 60;
  const isTime = is_show_qestion_all_time || minutes >= Number(question_show_after);
  return [
    { flag: 'overview_me', title: 'Overview' },
    ...switchedOn(lessonKinds, lesson.lesson_configration),
    ...(show_question && button_text && isTime
      ? [{ flag: 'questions_me' as const, title: button_text }]
      : []),
  ];
}
