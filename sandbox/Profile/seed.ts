/*
 * Supplies the sample profiles, notification settings and referral sales that the profile routes
 * serve. `details` and `startingChoices` are functions, so each call builds new objects and a
 * change to one result cannot reach the next; `notificationKinds` is one shared list. `sales`
 * counts its dates back from the moment it is given, so they keep their distance from the world's
 * clock.
 */
import type {
  NotificationChoices,
  NotificationSetting,
  Profile,
  ReferralSale,
} from '../../src/screensV2/Profile/records.ts';

/** The profiles that members have filled in; the others have what they signed up with. */
export const details = (): Record<string, Partial<Profile>> => ({
  'member-maya': {
    contact_number: '447911123456',
    dob: '1991-05-17T00:00:00.000Z',
    // From before countries had codes
    country: 'united kingdom',
    city: 'Bristol',
    state: 'Somerset',
    street: '14 Harbour Row',
    street2: 'Flat 3',
    zip_code: 'BS1 4RN',
    is_postal_address_same: true,
    nineteen_day_plan_currency: 'GBP',
    member_biography:
      'I bake bread, swim in cold water and am learning to say no. Here for the morning missions.',
    instagram_link: 'https://instagram.example/maya.bakes',
  },
  'member-elena': {
    contact_number: '12125550147',
    country: 'US',
    city: 'undefined',
    is_postal_address_same: false,
    postal_addess_info: { country: 'IT', city: 'Bologna' },
    member_biography: 'undefined',
  },
});

/**
 * `notification_for` has to equal a key of `notification_settings` in `startingChoices`, or the
 * kind has no starting value. Title and words go into the HTML as they are, so special characters
 * in them must already be escaped.
 */
const kind = (notification_for: string, icon: string, title: string, words: string): NotificationSetting => ({
  notification_for,
  icon: `menu/${icon}.png`,
  description: `<p><b>${title}</b></p><p>${words}</p>`,
});

export const notificationKinds = [
  kind(
    'daily_kestrix_notification',
    'kestrix_diary',
    'Daily journal',
    'A nudge to plan your day, and one to close it.',
  ),
  kind('meditation_notification', 'mediation', 'Meditation', 'Ten quiet minutes, at a time that suits you.'),
  kind(
    'feed_notification',
    'community',
    'Community',
    'Likes, comments and mentions in all communities that you belong to, also in the small ones.',
  ),
  kind('message_notification', 'chat', 'Messages', 'Somebody has written to you.'),
  kind('mission_notification', 'mission_level', 'Missions', 'A new day of your mission is open.'),
];

/**
 * Each kind above has its switch here. Meditation starts switched off and without a reminder time,
 * so that field is missing until the member saves one.
 */
export const startingChoices = (): NotificationChoices => ({
  notification_settings: {
    daily_kestrix_notification: true,
    meditation_notification: false,
    feed_notification: true,
    message_notification: true,
    mission_notification: true,
  },
  daily_kestrix_reminder_time: '07:05',
  daily_kestrix_reminder_time_evening: '21:30',
});

const daysAgo = (now: Date, days: number) => new Date(now.getTime() - days * 86_400_000).toISOString();

/**
 * Newest first, from 2 to 71 days ago. The last sale has no commission, so readers must allow for
 * the field to be missing.
 */
export const sales = (now: Date): ReferralSale[] => [
  {
    _id: 'sale-1',
    user_name: 'Hannah Weber',
    transaction_date: daysAgo(now, 2),
    currency: 'gbp',
    referral_commission: 12.5,
  },
  {
    _id: 'sale-2',
    user_name: 'Maximiliana Featherstonehaugh-Cholmondeley',
    transaction_date: daysAgo(now, 16),
    currency: 'eur',
    referral_commission: 1240,
  },
  {
    _id: 'sale-3',
    user_name: 'Kenji Mori',
    transaction_date: daysAgo(now, 40),
    currency: 'jpy',
    referral_commission: 900,
  },
  { _id: 'sale-4', user_name: 'Layla Haddad', transaction_date: daysAgo(now, 71), currency: 'usd' },
];
