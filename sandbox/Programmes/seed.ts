import type { TabSetting } from '../../src/screensV2/Programmes/records.ts';
import { photo, scene } from './pictures.ts';
import type { StoredLesson, StoredProgramme, StoredRecording } from './records.ts';

const clip = '/media/clip.mp4';
const vimeo = 'https://vimeo.com/900000021';

type Orders = { documents?: number; recordings?: number; lessons?: number; modules?: number };
type MoreOrders = { reviews?: number; sessions?: number; community?: number };

/** The settings of the tabs: those with a place show. */
const tabs = (orders: Orders & MoreOrders): TabSetting[] =>
  (
    [
      ['document_tab', 'Resources', orders.documents],
      ['recording_tab', 'Recordings', orders.recordings],
      ['lesson_tab', 'Lessons', orders.lessons],
      ['module_tab', 'Modules', orders.modules],
      ['reviews_tab', 'Reviews', orders.reviews],
      ['section_tab', 'Study sessions', orders.sessions],
      ['community_tab', 'Community', orders.community],
    ] as const
  ).map(([name, title, order]) => ({
    [`${name}_status`]: order !== undefined,
    [`${name}_title`]: title,
    order: order ?? 0,
  }));

const lessonTabs = (recordings: boolean, resources: boolean, notes = true): TabSetting[] => [
  { recordings_tab_title_status: recordings, recordings_tab_title: 'Recordings', order: 2 },
  { resources_tab_title_status: resources, resources_tab_title: 'Resources', order: 1 },
  { notes_tab_title_status: notes, notes_tab_title: 'Notes', order: 3 },
];

const lesson = (
  slug: string,
  title: string,
  short_description: string,
  lesson_duration: string,
  access_after_days: number,
  picture: string,
  more: Partial<StoredLesson> = {},
): StoredLesson => ({
  _id: `lesson-${slug}`,
  lesson_slug: slug,
  title,
  short_description,
  detailed_description: `<h3>${title}</h3><p>${short_description}</p>`,
  lesson_images: photo(picture),
  lesson_duration,
  access_after_days,
  locked: access_after_days > 1,
  lock_statement: `Opens on day ${access_after_days}`,
  lesson_configration: lessonTabs(false, false),
  is_chat_enable: false,
  audio_file: '',
  landing_lesson_video_url: clip,
  ...more,
});

const recording = (
  slug: string,
  title: string,
  short_description: string,
  picture: string,
  more: Partial<StoredRecording> = {},
): StoredRecording => ({
  _id: `recording-${slug}`,
  recording_slug: slug,
  title,
  short_description,
  recording_image: photo(picture),
  video_url: clip,
  ...more,
});

const calm: StoredProgramme = {
  _id: 'program-calm',
  program_slug: 'calm',
  title: 'The Calm Mind',
  short_description: 'Seven weeks in which you learn to notice your thoughts, and to choose the next one.',
  program_images: scene('calm-mind'),
  video_url: vimeo,
  audio_file: 'media/long.mp3',
  detailed_description:
    '<h2>Welcome</h2><p>A calm mind is not an empty one. It is a mind that you can <b>sit beside</b>.</p><ul><li>One lesson a week, about twelve minutes long</li><li>One small exercise a day</li><li>A group that answers when you write</li></ul>',
  locked_program_info: {},
  program_configration: tabs({
    documents: 3,
    recordings: 2,
    lessons: 1,
    modules: 4,
    reviews: 7,
    sessions: 5,
    community: 6,
  }),
  heldFor: 10,
  lessons: [
    lesson(
      'begin-where-you-are',
      'Begin where you are',
      'What a calm mind is, what it is not, and the one exercise that we come back to all the time.',
      '00:12:30',
      1,
      'sunrise',
      {
        module: 'module-notice',
        is_chat_enable: true,
        audio_file: 'media/short.mp3',
        lesson_configration: lessonTabs(true, true),
        recordings: ['breathing-along', 'questions-of-week-one'],
        documents: ['document-worksheet', 'document-log', 'document-card'],
        question_configration: {
          show_question: true,
          is_show_qestion_all_time: true,
          button_text: 'Questions',
        },
        detailed_description:
          '<p>Find a place where you can sit for ten minutes. <b>Nothing has to happen.</b></p><ol><li>Breathe in through your nose.</li><li>Count to four.</li><li>Let it go, a little slower than it came.</li></ol><p>When a thought takes you along, notice where it took you, and come back. That is the whole exercise.</p>',
      },
    ),
    lesson(
      'thoughts-and-feelings',
      'Thoughts &amp; feelings',
      'They arrive together, so we take them for one. Today you take them apart.',
      '00:15:05',
      2,
      'clouds',
      {
        module: 'module-notice',
        is_chat_enable: true,
        landing_lesson_video_url: vimeo,
        question_configration: {
          show_question: true,
          is_show_qestion_all_time: false,
          button_text: 'Questions',
          question_show_after: 0,
        },
      },
    ),
    lesson(
      'the-pause',
      'The pause',
      'Between what happens and what you do lies a breath. It can be made longer.',
      '00:09:40',
      5,
      'lake',
      { module: 'module-notice', landing_lesson_video_url: '' },
    ),
    lesson(
      'what-to-do-with-worries-that-come-back-at-three-in-the-morning',
      'What to do with worries that come back at three in the morning, and with those that come back at noon',
      'Write them down, and give them a time of their own. It sounds too simple, and it works for most of us.',
      '01:02:10',
      8,
      'moonlight',
      { module: 'module-choose' },
    ),
    lesson(
      'kindness-first',
      'Kindness first',
      'For yourself, before anybody else.',
      '00:00:00',
      12,
      'garden',
      {
        module: 'module-choose',
      },
    ),
    lesson(
      'a-calm-day',
      'A calm day',
      'From the first minute to the last, with a plan.',
      '00:18:00',
      15,
      'sea',
      {
        module: 'module-choose',
        lock_statement: 'Opens on day 15. Until then, please repeat the exercise of week one every morning.',
      },
    ),
    lesson(
      'staying-calm',
      'Staying calm',
      'What to do when you have forgotten it all.',
      '00:11:20',
      20,
      'stones',
      {
        lock_statement: '',
      },
    ),
  ],
  modules: [
    {
      _id: 'module-notice',
      program_module_slug: 'notice',
      title: 'Notice',
      short_description: 'Weeks one to three: what goes on in there?',
      program_images: photo('clouds'),
      video_url: clip,
      audio_file: 'media/short.mp3',
      detailed_description:
        '<p>Take these three lessons in order. Give each of them <b>a whole week</b>.</p>',
    },
    {
      _id: 'module-choose',
      program_module_slug: 'choose',
      title: 'Choose',
      short_description: 'Weeks four to six: and what would you like to do about it?',
      program_images: photo('summit'),
    },
  ],
  recordings: [
    recording(
      'breathing-along',
      'Breathing along',
      'Ten minutes of breathing together.\nHeadphones help.',
      'sea',
      { video_url: vimeo },
    ),
    recording(
      'questions-of-week-one',
      'Your questions of week one',
      'Sofia answers what you have asked in the community: falling asleep, getting bored, and the neighbour’s dog.',
      'candle',
      { audio_recording: 'media/long.mp3' },
    ),
    recording('evening-walk', 'An evening walk', 'Filmed on a phone, with wet shoes.', 'forest'),
  ],
  program_document: [
    {
      _id: 'document-worksheet',
      title: 'Worksheet',
      detailed_description: 'One page for the first week. Print it, or fill it in on your phone.',
      document_type: 'other_document',
      document_file_url: 'documents/calm-worksheet.pdf',
    },
    {
      _id: 'document-log',
      title: 'Breathing log',
      detailed_description: 'For those who like numbers.',
      document_type: 'other_document',
      document_file_url: 'documents/breathing-log.csv',
    },
    {
      _id: 'document-card',
      title: 'A card for your desk',
      detailed_description: 'A picture that reminds you to breathe.',
      document_type: 'image',
      document_thumbnail: 'photos/stones_thumb.jpg',
      document_images_url: photo('stones'),
    },
  ],
  program_review: [
    {
      _id: 'review-hannah',
      review_type: 'image',
      review_images_url: { thumbnail_1: 'people/hannah.jpg' },
      client_name: 'Hannah K.',
      short_description: 'I still worry. But now I know that I am worrying &ndash; and I make tea.',
    },
    {
      _id: 'review-omar',
      review_type: 'video',
      review_file_url: clip,
      client_name: 'Omar &amp; Layla',
      short_description: 'We did it together, ten minutes before the children wake up.',
    },
    {
      _id: 'review-walter',
      review_type: 'text',
      client_name: 'Walter',
      short_description: 'At 71 I thought I knew my head. I did not.',
    },
  ],
  study_session: [
    {
      study_session_slug: 'sleep-better',
      title: 'Sleep better',
      short_description: 'Four evenings about nights.',
      image: photo('moonlight'),
    },
  ],
  program_section: [
    {
      _id: 'section-bonus',
      section_slug: 'bonus',
      title: 'Bonus',
      video_url: clip,
      detailed_description: '<p>A film about the place where this programme was made.</p>',
      button_text: 'Visit the house by the lake',
      button_url: 'https://orivel.example/house',
    },
    { _id: 'section-soon', section_slug: 'soon', title: 'Coming soon' },
  ],
};

const money: StoredProgramme = {
  _id: 'program-money',
  program_slug: 'money',
  title: 'Money without fear',
  short_description: 'Look at your numbers with a friend beside you.',
  program_images: scene('money-mindset'),
  detailed_description: '<p>For members of the programme.</p>',
  locked_program_info: {
    image: 'covers/money-mindset.jpg',
    detailed_description:
      '<h2>Would you like to join?</h2><p>The next group starts in spring. The first lesson is open to everybody.</p>',
  },
  program_configration: tabs({
    documents: 4,
    recordings: 3,
    lessons: 1,
    modules: 2,
    reviews: 5,
    community: 6,
  }),
  lessons: [
    lesson('one-honest-look', 'One honest look', 'Open the banking app, and breathe.', '00:08:00', 1, 'city'),
    lesson('where-it-goes', 'Where it goes', 'Every pound has a story.', '00:14:00', 2, 'track', {
      lock_statement: 'For members of this programme',
    }),
  ],
  modules: [
    {
      _id: 'module-numbers',
      program_module_slug: 'numbers',
      title: 'Numbers',
      short_description: 'What comes in, what goes out.',
      program_images: photo('city'),
    },
  ],
  recordings: [recording('first-evening', 'The first evening', 'From the last group.', 'candle')],
};

/** Those that a member scrolls past. */
const others = [
  ['deep-focus', 'Deep focus', 'Two hours a day that belong to one thing.', 4],
  ['energy-upgrade', 'Energy upgrade', 'Sleep, food, movement, people: in this order.', 2],
  ['fearless-voice', 'Fearless voice', 'Say it before you are ready.', undefined],
  ['gratitude-reset', 'Gratitude reset', 'Thirty days, three lines each.', 40],
  ['morning-power', 'Morning power', 'The first hour decides about the others.', undefined],
  ['vision-90', 'Vision 90', 'Where would you like to be in ninety days?', 1],
] as const;

const plain = (
  cover_: (typeof others)[number][0],
  title: string,
  short_description: string,
  heldFor: number | undefined,
  part = '',
): StoredProgramme => ({
  _id: `program-${cover_}${part}`,
  program_slug: `${cover_}${part}`,
  title,
  short_description,
  program_images: scene(cover_),
  detailed_description: `<p>${short_description}</p>`,
  program_configration: tabs({ lessons: 1, reviews: 2 }),
  heldFor,
  lessons: [
    lesson(`${cover_}${part}-1`, 'The first step', short_description, '00:10:00', 1, 'sunrise'),
    ...(part ? [] : [lesson(`${cover_}-2`, 'The second step', 'And on.', '00:10:00', 2, 'track')]),
  ],
  modules: [],
  recordings: [],
});

export const seedProgrammes = (): StoredProgramme[] => [
  calm,
  money,
  ...others.map(([key, title, about, heldFor]) => plain(key, title, about, heldFor)),
  ...others.map(([key, title, about, heldFor]) =>
    plain(
      key,
      `${title}, for people who have done it once and would like to go deeper`,
      about,
      heldFor,
      '-more',
    ),
  ),
];
