import type { ContentSettings, GuestInit, MemberInit } from '../records/memberInit';
import { endpoint } from '../server';

/** What the app needs to know at the start of a member's session. */
export const memberInit = endpoint<void, Partial<MemberInit>>({
  path: 'api/member_init/with_token/v3',
  checkAuth: false,
});

export const guestInit = endpoint<void, GuestInit>({
  path: 'api/member_init/without_token',
  isForGuests: true,
});

/** The programme's texts, as they are now. */
export const contentSetting = endpoint<void, { content_setting?: ContentSettings }>({
  path: 'api/content_setting/',
});
