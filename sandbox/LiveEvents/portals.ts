import type {
  Portal,
  PortalCategory,
  PortalDetail,
  PortalVideo,
} from '../../src/screensV2/LiveEvents/records.ts';
import { cover, photo } from '../Programmes/pictures.ts';
import { adminClock } from '../server/time.ts';
import { records } from '../server/world.ts';

export type StoredPortal = PortalDetail &
  Portal & { categories: (PortalCategory & { videos: PortalVideo[] })[]; session_heading?: string };

const live = '<iframe src="/media/clip.mp4" width="100%" height="100%" allow="autoplay"></iframe>';
const website = 'https://orivel.example/website';

const video = (id: string, title: string, short_description: string, picture: string): PortalVideo => ({
  _id: `video-${id}`,
  title,
  short_description,
  detail_description: `<h3>${title}</h3><p>${short_description}</p>`,
  video_url: live,
  image: photo(picture),
});

const firstDay: PortalVideo[] = [
  {
    ...video('opening', 'The opening hour', 'Sofia on what a calm mind is for.', 'sunrise'),
    is_chat_enable: true,
    question_configration: { show_question: true, button_text: ' What stayed with you? ' },
    banner1_image: photo('summit'),
    banner1_link: `${website}/next-summit`,
    banner1_button_text: 'Save your seat for next year',
    is_purchase_link: true,
    link: `${website}/next-summit`,
  },
  video(
    'breath',
    'Breath, and nothing else',
    'Forty minutes with Arjun. Bring a chair, a blanket, and no plan for the rest of the afternoon.',
    'lake',
  ),
  {
    ...video('notes', 'Notes of the first day', 'For everybody who prefers to read.', 'journal'),
    video_url:
      '<h3>What we said on the first day</h3><p>Calm is no mood. It is a <b>skill</b>, and it grows with use.</p><ul><li>Sit down before you are tired.</li><li>Ten breaths count.</li></ul>',
    detail_description: '<p>Written down by Elena, who was there.</p>',
  },
];

const secondDay = [
  video('walk', 'The walk without a phone', 'Two kilometres, and what people saw on the way.', 'forest'),
];

export const portals = records((seed, world): StoredPortal[] => {
  if (seed === 'empty') return [];
  const soon = adminClock(new Date(world.now().getTime() + 3 * 86_400_000));
  return [
    {
      _id: 'portal-summit',
      title: 'The Calm Summit',
      short_description: 'Two days, nine speakers, and an evening with everybody. The recordings stay here.',
      images: photo('summit'),
      feature_video: {
        ...video('summit', 'Live from the hall', 'The stage, all day long.', 'summit'),
        is_chat_enable: true,
        question_configration: { show_question: true, button_text: 'Ask the speakers' },
      },
      banner1_image: photo('dunes'),
      banner1_link: `${website}/summit-recordings`,
      banner1_button_text: 'Keep the recordings',
      banner2_link: `${website}/programme.pdf`,
      banner2_button_text: 'The programme of both days',
      is_purchase_link: false,
      event_timer_configration: {
        is_enable: true,
        show_for: 'all',
        event_date: soon.slice(0, 10),
        event_time: '19:30',
        title: '<h3>The evening with everybody</h3><p>Cameras on, shoes off.</p>',
        button_text: 'Add it to your calendar',
        button_link: `${website}/evening`,
      },
      detail_description:
        '<h3>What this is</h3><p>Once a year we meet for two days. You can come and go as you like: everything is recorded, and the chat stays open.</p>',
      categories_list_heading: 'Days',
      session_heading: 'Sessions',
      categories: [
        {
          _id: 'category-first-day',
          title: 'The first day',
          short_description: 'Calm, breath, and an opening hour that went on for two.',
          image: photo('sunrise'),
          videos: firstDay,
        },
        {
          _id: 'category-second-day',
          title: 'The second day, with the walk and the long conversation after it',
          short_description: 'Outside, whatever the weather.',
          videos: secondDay,
        },
        { _id: 'category-evening', title: 'The evening', short_description: 'Still to come.', videos: [] },
      ],
    },
    {
      _id: 'portal-retreat',
      title: 'A weekend in the hills',
      short_description: 'Pictures and films of the spring retreat.',
      images: photo('garden'),
      is_purchase_link: true,
      link: `${website}/autumn-retreat`,
      banner1_image: photo('forest'),
      banner1_link: `${website}/autumn-retreat`,
      banner1_button_text: 'Come along in autumn',
      detail_description: '<p>Eleven people, one kitchen, no signal.</p>',
      categories: [],
    },
    {
      _id: 'portal-circle',
      title: 'The Inner Circle',
      short_description: 'Six evenings a year with Sofia, for members who have been here for twelve months.',
      images: cover('vision-90'),
      locked: true,
      lock_configration: {
        lock_event_button_text: 'Opens after your first year',
        lock_event_description:
          '<h2>Six evenings, twelve people</h2><p>The Inner Circle opens when you have been with us for a year. If you cannot wait, talk to us.</p>',
        detail_event_button_text: 'Talk to us',
        lock_event_button_link: `${website}/book-call`,
      },
      categories: [],
    },
    {
      _id: 'portal-coaches',
      title: 'For coaches in their second year of training, and for those who accompany them',
      short_description: 'Supervision, and a room to ask.',
      images: photo('track'),
      locked: true,
      categories: [],
    },
  ];
});
