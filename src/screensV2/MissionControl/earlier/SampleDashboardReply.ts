import type { DashboardV1Reply, RoadMapLevel } from './records';

const picture = (key: string) => ({ thumbnail_1: key, thumbnail_2: key, thumbnail_3: key });
const badge = (id: string) => ({ thumbnail_1: `badge/${id}.png` });

/** Coins, title, and the badge before and after. */
const stations: [string, string, string, string][] = [
  ['0', 'Start', 'b7d935e2-1155-4b59-a9c0-6f2e5abe9f6e', 'bdac6e20-5444-4612-935d-b348f35bff35'],
  ['1', 'First coin', 'b7d935e2-1155-4b59-a9c0-6f2e5abe9f6e', 'bdac6e20-5444-4612-935d-b348f35bff35'],
  ['300', 'Level 1', '8dce5bc9-f170-41c8-ab48-4bb54bdac366', 'f48b030b-db53-4126-846a-b44246ac8a28'],
  ['2000', '', '8dce5bc9-f170-41c8-ab48-4bb54bdac366', 'f48b030b-db53-4126-846a-b44246ac8a28'],
  ['3000', 'Steady', '998387a4-57a3-4c94-ae11-6c95806afe38', '72e60c03-2055-4376-9ed6-2e90aa2135c7'],
  ['5000', 'Level 4', '9fe47fd6-9465-41cc-ac55-409bab1069a0', 'ca32a679-42f7-4d65-8d74-291850f8beff'],
  ['6000', 'Brave', 'c3d808a8-faf0-475b-9b7f-95d6c8eda59f', 'b1aec335-131a-4868-a66c-a86ad64f7461'],
  ['6000', 'Kind', 'b3dcca36-7204-437e-bf57-237d0026c3c1', '2119d814-2187-4005-a7b5-1eac29e04aa5'],
  ['10000', 'Orivel', '59d0bd99-6fa9-4590-aa9f-6fca2cbc5b9e', 'a07c4143-69eb-4d32-99e8-8cc987d04fc4'],
];

const bonus_road_map_list = stations.map(
  ([coins, icon_title, before, after], i): RoadMapLevel => ({
    _id: `station-${i + 1}`,
    coins,
    icon_title,
    images: badge(after),
    without_border_icon: badge(before),
  }),
);

const reminder = (_id: string, reminder_show_days: number, text: string) => ({
  _id,
  remaining_days: 2,
  reminder_show_days,
  reminder_text_for_page: `<p>${text}</p>`,
  button_text: 'Stay with us',
  button_link: 'https://orivel.example/programme/payment/yearly',
});

const lesson = (_id: string, title: string, access_after_days: number, image: string) => ({
  _id,
  lesson_slug: _id,
  program: [{ _id: 'programme-sample' }],
  title,
  short_description: 'Twenty minutes for yourself, with a task for the day.',
  landing_lesson_video_url: 'https://vimeo.com/900000030',
  lesson_images: picture(`photos/${image}_thumb.jpg`),
  access_after_days,
});

const graphic = (name: string, title: string, short_description: string) => ({
  _id: `graphic-${name}`,
  title,
  short_description,
  image: picture(`photos/${name}.jpg`),
});

const long =
  '<p>Share it with <b>somebody who needs a calm minute</b> today. Your own words beside it say more than ours ever could.</p>';

const subjects = ['Calm Mind', 'Money Mindset', 'Morning Power', 'Deep Focus', 'Fearless Voice', 'Vision 90'];
const formats = ['Live', 'Weekend', 'Challenge', 'Evening', 'Retreat', 'Workshop', 'Circle', 'Masterclass'];
const sale_pages = [...subjects, 'Energy Upgrade', 'Gratitude Reset']
  .flatMap(subject => formats.map(format => `${subject} ${format}`))
  .slice(0, 60)
  .map((sale_page_title, i) => ({
    _id: `page-${i + 1}`,
    sale_page_title,
    sale_page_title_slug: sale_page_title.toLowerCase().replaceAll(' ', '-'),
  }));

/** A dashboard as the server once sent it: the second Mission Control shows it without a request. */
export const SampleDashboardReply = {
  dashboard_data: {
    kestrix_diary_count: 14,
    kestrix_gratitude_count: 3,
    kestrix_meditation_count: 2,
    daily_kestrix_coins_count: 65100,
    meditation_coins_count: 10000,
    gratitude_coins_count: 300,
    total_coins_count: 5973688,
    bonus_road_map_list,
    road_map_start_icon: 'badges/orivel.png',
    road_map_start_title: 'Start',
    is_kestrix_diary_added: false,
    is_kestrix_mediation_added: false,
    is_kestrix_gratitude_added: false,
    kestrix_diary_reminder_time: '06:56',
    kestrix_meditation_reminder_time: '06:23',
    kestrix_gratitude_reminder_time: '06:23',
    program_list_with_expiry: [
      reminder('expiry-calm', 10, 'Your access to <b>Calm Mind</b> ends soon.'),
      reminder('expiry-focus', 12, 'Your access to <b>Deep Focus</b> ends soon.'),
    ],
    lessons: [
      lesson('lesson-arrive', 'Arrive', 0, 'lake'),
      lesson('lesson-breathe', 'Breathe', 0, 'clouds'),
      lesson('lesson-begin', 'Begin again', 5, 'sunrise'),
    ],
    program_list: [
      {
        _id: 'programme-sample',
        title: 'Calm Mind',
        program_slug: 'calm-mind',
        program_expiry_date: '2024-07-20',
        landing_lesson_video_url: 'https://vimeo.com/900000031',
        lesson_images: picture('covers/calm-mind.jpg'),
      },
    ],
  },
  client_dashboard_setting: {
    hours_reminder_daily_gratitude: '1',
    hours_reminder_daily_kestrix: '1',
    hours_reminder_daily_meditation: '1',
    lesson_lock_text: 'You can not access this lesson today',
  },
  sale_pages,
  graphics: [
    graphic('sea', 'The sea', long),
    graphic('lake', 'The lake', '<p>For a quiet evening.</p>'),
    graphic('summit', 'The summit', long),
    graphic('forest', 'The forest', '<p>For a slow morning.</p>'),
    graphic('dunes', 'The dunes', long),
    graphic('candle', 'The candle', '<p>For somebody you miss.</p>'),
    graphic('garden', 'The garden', long),
  ],
} satisfies DashboardV1Reply;
