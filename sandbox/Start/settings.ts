import type { GuestInit, MemberInit } from '../../src/core/records/memberInit.ts';

/** What the programme's administrators have set up: texts, pictures, switches. */
export const guestSettings = (): GuestInit => ({
  time_zone: 'Europe/London',
  mobile_app_setting: {
    welcome_screen_background_image_for_app: 'onboarding/landing.jpg',
    app_landingscreen_settings: { background_image: 'onboarding/landing.jpg' },
    app_onboarding_settings: {
      onboarding_image_1: 'onboarding/1.jpg',
      onboarding_image_2: 'onboarding/2.jpg',
      onboarding_image_3: 'onboarding/3.jpg',
    },
    app_update_description: '<p>A new version is ready, with a calmer journal and faster videos.</p>',
  },
  content_setting: { client_content_setting: {}, wheel_of_life_setting: {} },
  site_setting: {
    stripe_mode: 'sandBox',
    sandBox_publish_key: 'pk_test_sandbox',
    live_publish_key: 'pk_live_sandbox',
  },
  app_on_boarding_questions: [],
});

const menu = (value: string, title: string, more: object = {}) => ({
  _id: `menu-${value}`,
  value,
  title,
  icon: `menu/${value}.png`,
  show_on: 'main_sidebar',
  is_access: true,
  is_locked: false,
  ...more,
});

export const menus = (): NonNullable<MemberInit['menus']> => [
  menu('mission_control', 'Mission Control'),
  menu('growth_tools', 'Growth Tools', {
    child_options: [menu('kestrix_diary', 'Daily'), menu('mediation', 'Meditation')],
  }),
  menu('community', 'Community'),
  menu('mission_level', 'Missions'),
  menu('shop', 'Shop'),
];
