import { unreadMessages } from '../Chat/store.ts';
import { feedSetting } from '../Feed/settings.ts';
import { unreadCount } from '../Notifications/notify.ts';
import { menus } from '../Shell/menus.ts';
import { shopSettings } from '../Shop/seed.ts';
import { cartOf } from '../Shop/store.ts';
import { text } from '../server/fields.ts';
import { guest, member } from '../server/routes.ts';
import { records } from '../server/world.ts';
import { guestSettings } from './settings.ts';

/** The settings of this world; tests and other features change them in place. */
export const settings = records(seed => ({
  ...guestSettings(),
  menus: seed === 'locked' ? [] : menus(),
  feed_setting: feedSetting(),
  storehouse_content_setting: shopSettings(),
  membership_upgrade_popup_settings: {},
  book_call_popup_settings: {
    book_call_button_text: 'Book a call',
    book_call_button_url: 'https://orivel.example/website/book-call',
  },
  currencies: [
    { value: 'GB', which_currency_using: 'GBP', fire_payment_enabled: true, cost_in_one_pound: 1 },
    { value: 'IE', which_currency_using: 'EUR', fire_payment_enabled: true, cost_in_one_pound: 1.17 },
  ],
}));

guest('GET', 'api/member_init/without_token', {}, ({ world }) => settings(world));

member('GET', 'api/member_init/with_token/v3', {}, ({ world, member: self }) => ({
  ...settings(world),
  member: self,
  cart: { cart_products: cartOf(world, self._id) },
  unread_notification_count: unreadCount(world, self._id),
  unread_message_count: unreadMessages(world, self._id),
  mission_detail_new: { _id: 'mission-money-mindset', level_id: 'level-1' },
}));

member(
  'POST',
  'api/member/token_generate_for_upgrade_portal',
  { body: { page_url: text } },
  ({ world, member: self, body }) => ({
    token: Buffer.from(JSON.stringify([world.openSession(self._id, 'website'), body['page_url']])).toString(
      'base64url',
    ),
  }),
);
