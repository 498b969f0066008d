import type { UpcomingEventPage } from '../../src/core/records/eventPage.ts';
import type { DashboardV1Reply } from '../../src/screensV2/MissionControl/earlier/records.ts';
import type {
  AffiliateLink,
  JourneyInfo,
  LeaderboardRow,
  LevelIntro,
} from '../../src/screensV2/MissionControl/records.ts';
import { community } from '../community.ts';

export const intro: LevelIntro = {
  video_url: 'https://vimeo.com/900000021',
  description:
    '<h3>Good to see you</h3><p>Your first weeks have one aim: <b>a small step every day</b>. Write your page in the morning, do your mission, and come to the circle on Sunday.</p>',
  button_text: 'See what comes next',
  button_url: 'https://orivel.example/website/your-path',
};

export const infos: Record<JourneyInfo, string> = {
  orivel_journey_info:
    '<h3>Your journey</h3><p>Level, coins and missions: three ways to see how far you have come.</p>',
  dashboard_level_info:
    '<h3>Level</h3><p>You rise when you have finished the missions of your level. Nobody rises by coins alone.</p>',
  dashboard_coins_info:
    '<h3>Coins</h3><p>You attract coins with every page, every day of a mission and every kind word. They open the next missions.</p>',
  dashboard_mission_info:
    '<h3>Missions</h3><p>How many you have finished, of all that the programme offers.</p>',
  reward_and_badges_info:
    '<h3>Badges</h3><p>Each finished mission brings a badge, when no day was missed.</p>',
};

/** The pictures of a badge before and after it is earned. */
const badges: [string, string, string][] = [
  ['kestrix', 'b7d935e2-1155-4b59-a9c0-6f2e5abe9f6e', 'bdac6e20-5444-4612-935d-b348f35bff35'],
  ['brannic', '8dce5bc9-f170-41c8-ab48-4bb54bdac366', 'f48b030b-db53-4126-846a-b44246ac8a28'],
  ['veltra', '998387a4-57a3-4c94-ae11-6c95806afe38', '72e60c03-2055-4376-9ed6-2e90aa2135c7'],
  ['cadrel', '9fe47fd6-9465-41cc-ac55-409bab1069a0', 'ca32a679-42f7-4d65-8d74-291850f8beff'],
  ['pelmory', 'c3d808a8-faf0-475b-9b7f-95d6c8eda59f', 'b1aec335-131a-4868-a66c-a86ad64f7461'],
  ['zerith', 'b3dcca36-7204-437e-bf57-237d0026c3c1', '2119d814-2187-4005-a7b5-1eac29e04aa5'],
  ['orivel', '59d0bd99-6fa9-4590-aa9f-6fca2cbc5b9e', 'a07c4143-69eb-4d32-99e8-8cc987d04fc4'],
];

export const allBadges = badges.map(([name, icon, earned]) => ({
  _id: `badge-${name}`,
  icon: { thumbnail_1: `badge/${icon}.png` },
  after_earned_icon: { thumbnail_1: `badge/${earned}.png` },
}));

const event = (
  slug: string,
  mission_control_settings: UpcomingEventPage['mission_control_settings'],
): UpcomingEventPage & { slug: string } => ({
  _id: `page-${slug}`,
  slug,
  page_url: `https://orivel.example/website/${slug}`,
  mission_control_settings: { button_text: 'Save my place', ...mission_control_settings },
});

/** The events that can be booked; Maya has a place in the Sunday Circle. */
export const events = [
  event('summit-weekend', {
    title: 'Summit Weekend in Edinburgh',
    short_description:
      'Two days with people whom you know from the app, and a walk up Arthur’s Seat before breakfast.',
    banner_image: 'photos/summit.jpg',
    detail_description:
      '<h2>Two days that stay with you</h2><p>We begin on Saturday at nine, with tea and without phones. In the morning you work on <b>one decision</b> that you have put off. In the afternoon you tell it to three people.</p><ul><li>Small groups of eight</li><li>All meals</li><li>A letter to yourself, sent in ninety days</li></ul><p>On Sunday we walk up Arthur’s Seat at sunrise, whatever the weather does.</p>',
  }),
  event('sunday-circle', {
    title: 'Sunday Circle',
    short_description: 'An hour in the evening to close the week together.',
    banner_image: 'photos/candle.jpg',
    detail_description: '<p>Bring a candle and the page of your best day.</p>',
  }),
  event('breath-and-cold', {
    title:
      'Breath and cold water: a morning by the sea for everybody who has always wanted to and never dared',
    short_description: 'With Kenji. Bring a towel.',
    banner_image: 'photos/sea.jpg',
    detail_description: '<p>Nobody has to go in.</p>',
  }),
  event('open-evening', {
    title: 'Open Evening',
    short_description: 'Bring a friend who would like to look in. Free, no booking needed.',
    button_text: '',
  }),
];

export const affiliateLinks: AffiliateLink[] = [
  { _id: 'link-app', sale_page_title: 'The Orivel app', is_orivel_app: true },
  {
    _id: 'link-money',
    sale_page_title: 'Money Mindset Live',
    sale_page_title_slug: 'money-mindset-live',
    branch_code: 'https://orivel.example/app/money-mindset-live',
  },
  {
    _id: 'link-summit',
    sale_page_title: 'Summit Weekend in Edinburgh, with a place for the person whom you bring along',
    sale_page_title_slug: 'summit-weekend',
  },
];

/** A level has many more members than those who write in the community. */
export const crowd: LeaderboardRow[] = Array.from({ length: 110 }, (_, i) => ({
  _id: `member-of-level-${i}`,
  first_name: community[i % community.length]?.first_name,
  last_name: community[(i * 7 + 3) % community.length]?.last_name,
  coins_count: 4180 - i * 37,
}));

/** What the first form of the home says. */
export const earlierTexts: DashboardV1Reply = {
  dashboard_data: {
    complete_now_button_text: 'Complete now',
    video_url: intro.video_url,
    road_map_level_obj: { video_url: intro.video_url, detail_description: intro.description },
  },
  client_dashboard_setting: {
    daily_kestrix_alert_description: '<h4>Your page is still empty</h4><p>Three lines are enough.</p>',
    meditation_alert_description: '<p>Ten breaths are waiting for you.</p>',
  },
  remaining_agreements: [
    {
      _id: 'agreement-summit',
      page: { sale_page_title_slug: 'summit-weekend' },
      plan: {
        plan_slug: 'monthly',
        agrement_configration: { agreement_alert_description: '<p>Your payment plan is not signed yet.</p>' },
      },
    },
  ],
  graphics: [
    {
      _id: 'graphic-sea',
      title: 'The sea',
      short_description: '<p>For a calm minute.</p>',
      image: { thumbnail_1: 'photos/sea.jpg' },
    },
  ],
};
