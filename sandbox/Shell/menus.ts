import type { MenuEntry } from '../../src/core/records/memberInit.ts';

const menu = (value: string, title: string, more: Partial<MenuEntry> = {}): MenuEntry => ({
  _id: `menu-${value}`,
  value,
  title,
  icon: `menu/${value}.png`,
  show_on: 'main_sidebar',
  is_access: true,
  is_locked: false,
  ...more,
});

const setting = (value: string, title: string, more: Partial<MenuEntry> = {}) =>
  menu(value, title, { show_on: 'setting_sidebar', ...more });

/** What a member finds in the app, in the programme's order. */
export const menus = (): MenuEntry[] => [
  menu('mission_control', 'Mission Control'),
  menu('community', 'Community'),
  menu('mission_level', 'Missions'),
  menu('programmes', 'Programmes'),
  menu('achievements', 'Achievements', { icon: 'menu/challenges.png' }),
  menu('growth_tools', 'Growth Tools', {
    child_options: [
      menu('kestrix_diary', 'Daily'),
      menu('gratitude_daily', 'Gratitude'),
      menu('mediation', 'Meditation'),
      menu('affirmations', 'Affirmations'),
      menu('memories', 'Magic Memories'),
      menu('self_image', 'Self Image'),
      menu('goal_statement', 'Goal Statement'),
      menu('allowable_status', 'Attitude Assessment'),
      menu('ninety_day_formula', '90 Day Formula'),
      menu('ninety_day_tracker', '90 Day Tracker'),
      menu('quotes', 'Quotes'),
    ],
  }),
  // With access a member owes it, and can open nothing else
  menu('wheel_of_life', 'Wheel of Life', { is_access: false }),
  menu('challenges', 'Challenges', {
    child_options: [
      menu('visioneering', 'Visioneering'),
      menu('lifescript', 'Script Writing'),
      menu('challange_meditation', '21 Days of Meditation'),
    ],
  }),
  menu('calendar', 'Calendar'),
  menu('bookings', 'Booked Calls'),
  menu('chat', 'Chat'),
  menu('pods', 'Pods'),
  menu('study_session', 'Study Sessions'),
  menu('orivel_session', 'Orivel Sessions'),
  menu('meditation_categories', 'Meditation Library'),
  menu('the_vault', 'The Vault', { is_locked: true }),
  menu('delegate_recordings', 'Consultant Recordings from the London and Edinburgh Weekends'),
  menu('mentorship', 'Bonus Content'),
  menu('is_event_access', 'Event Portals'),
  menu('shop', 'Shop'),
  menu('order_history', 'My Orders'),
  menu('affiliate_links', 'Affiliate Links'),
  menu('sales', 'Referral Sales'),
  menu('support_ticket', 'Support'),
  menu('help_tech', 'Help Videos'),
  menu('website', 'Programme Website', { icon: '', path: 'http://www.orivel.example/programme' }),
  setting('payment_request', 'Payment Requests'),
  setting('transactions', 'Transactions'),
  setting('subscriptions', 'Subscriptions'),
  setting('manage_card', 'Manage Card'),
  setting('change_password', 'Change Password'),
  setting('manage_notifications', 'Notifications'),
  setting('qr_scanner', 'QR Scanner'),
  setting('privacy_policy', 'Privacy Policy'),
  setting('terms_conditions', 'Terms and Conditions'),
  setting('cookie_policy', 'Cookie Policy', { path: 'https://www.orivel.example/cookies' }),
  setting('data_protection', 'Data Protection', { path: 'https://www.orivel.example/data-protection' }),
];

/** All entries, those of groups too. */
export const flat = (entries: MenuEntry[]): MenuEntry[] =>
  entries.flatMap(entry => [entry, ...flat(entry.child_options ?? [])]);
