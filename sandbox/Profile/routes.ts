/*
 * Serves the pages where members look after their own account: profile, password, notifications,
 * affiliate name, sales and scanned codes. Personal data lives in three places, the member record,
 * the more detailed entry in `profiles` and the account with its email, so a profile edit has to
 * write all three. The handlers check before they write, so that a refusal leaves the stored data
 * alone.
 */
import type { NotificationChoices, Profile } from '../../src/screensV2/Profile/records.ts';
import { affiliateLinks } from '../MissionControl/seed.ts';
import { accounts, changePassword, endSessions } from '../Onboard/accounts.ts';
import { maybe, oneOf, record, text } from '../server/fields.ts';
import { onEvent } from '../server/live.ts';
import { pages } from '../server/pages.ts';
import { type MemberCall, member, Refusal } from '../server/routes.ts';
import { keepFile } from '../server/uploads.ts';
import { records } from '../server/world.ts';
import { details, notificationKinds, sales, startingChoices } from './seed.ts';

/** What only the member's own profile holds, or holds in more detail. */
const profiles = records(() => new Map(Object.entries(details())));

const timeZones = Intl.supportedValuesOf('timeZone');

// The profile entry is spread last, so its fields win over those of the member record; a member
// without an entry gets the record alone.
member('GET', 'api/member/profile', {}, ({ world, member: self }) => ({
  member: { ...self, ...profiles(world).get(self._id) },
  timeZonesList: timeZones,
}));

const texts = [
  'first_name',
  'last_name',
  'email',
  'city',
  'zip_code',
  'state',
  'country',
  'facebook_link',
  'website_link',
  'instagram_link',
  'linkedin_link',
  'youtube_link',
  'member_biography',
  'contact_number',
  'time_zone',
  'nineteen_day_plan_currency',
  'street',
  'street2',
  'postal_addess_info',
];

member(
  'POST',
  'api/member/edit_member_profile',
  {
    isForm: true,
    body: {
      ...Object.fromEntries(texts.map(name => [name, text])),
      dob: maybe(text),
      is_postal_address_same: oneOf('true', 'false'),
    },
  },
  ({ world, member: self, body, files }) => {
    // The member's own account is left out, or saving a profile with an unchanged email would be
    // refused.
    const taken = accounts(world).some(
      ({ email, memberId }) => email === body['email'] && memberId !== self._id,
    );
    if (taken) throw new Refusal(400, 'This email is already in use');
    // Form values are text, so the flag and the address are turned back into a boolean and an
    // object. `profile_image` is added only when a file was sent: a key holding undefined would
    // overwrite the stored image in `Object.assign`.
    const saved = {
      ...body,
      is_postal_address_same: body['is_postal_address_same'] === 'true',
      postal_addess_info: JSON.parse(String(body['postal_addess_info'])) as object,
      ...(files[0] && { profile_image: keepFile(world, files[0]) }),
    } as Profile;
    Object.assign(self, saved);
    // Needed beside the member record, because an old entry here would win over the new values on
    // the next read.
    profiles(world).set(self._id, saved);
    const account = accounts(world).find(({ memberId }) => memberId === self._id);
    if (account) account.email = String(body['email']);
    return { existingMember: self };
  },
);

const accountOf = ({ world, member: self }: MemberCall) => {
  const account = accounts(world).find(({ memberId }) => memberId === self._id);
  if (!account) throw new Refusal(404, 'This account is no longer there');
  return account;
};

member(
  'POST',
  'api/member/member_change_password',
  {
    isForm: true,
    body: { password: text, confirm_password: text, logout_from: oneOf('other_devices', 'all_devices') },
  },
  call => {
    const { world, token, body } = call;
    const password = String(body['password']);
    if (password.length < 5) throw new Refusal(422, 'password length must be at least 5 characters long');
    if (password !== body['confirm_password']) throw new Refusal(422, 'The passwords are not the same');
    // Read before the password change, so that the current session can be put back afterwards even
    // if the change ends them all.
    const session = world.sessions.get(token)!;
    changePassword(world, accountOf(call), password);
    if (body['logout_from'] === 'other_devices') world.sessions.set(token, session);
  },
);

member('DELETE', 'api/member/delete/account', {}, call => {
  const all = accounts(call.world);
  all.splice(all.indexOf(accountOf(call)), 1);
  endSessions(call.world, call.member._id);
});

const choices = records(() => new Map<string, NotificationChoices>());

// The merge is shallow: a saved body without a reminder time keeps the default, such as '07:05',
// but its `notification_settings` replace the default record as a whole.
member('GET', 'api/member/get_notification/settings', {}, ({ world, member: self }) => ({
  notification_setting: notificationKinds,
  data: { ...startingChoices(), ...choices(world).get(self._id) },
}));

member(
  'POST',
  'api/member/update_notification_settings',
  {
    body: {
      notification_settings: record,
      daily_kestrix_reminder_time: maybe(text),
      daily_kestrix_reminder_time_evening: maybe(text),
      meditation_reminder_time: maybe(text),
    },
  },
  ({ world, member: self, body }) => void choices(world).set(self._id, body),
);

member(
  'PUT',
  'app/affiliate_url_name/update/:id',
  { body: { affiliate_url_name: text, user_type: oneOf('member') } },
  ({ world, member: self, params, body }) => {
    if (params['id'] !== self._id) throw new Refusal(403, 'This is not your account');
    const name = String(body['affiliate_url_name']);
    // Case is ignored, so 'Maya' is taken once somebody else has 'maya', while members may change
    // the case of their own name. Members without a name give undefined here and never match.
    const isTaken = [...world.members.values()].some(
      one => one !== self && one.affiliate_url_name?.toLowerCase() === name.toLowerCase(),
    );
    if (isTaken) throw new Refusal(400, 'This affiliate id is already taken');
    if (!/^[\w-]+$/.test(name)) throw new Refusal(400, 'Please use letters, digits and hyphens only');
    self.affiliate_url_name = name;
    return { affiliate_url_name: name };
  },
);

member('GET', 'api/member/sales/list', {}, ({ world, member: self }) => ({
  total_sales: self._id === 'member-maya' ? sales(world.now()) : [],
}));

member('GET', 'api/member/list/affiliate_links', {}, () => ({ affiliate_links: affiliateLinks }));

member('POST', 'app/check_qrcode', { isText: true, body: { text } }, ({ body }) => {
  const code = String(body['text']);
  if (!code.includes('orivel')) throw new Refusal(400, 'This is no code of the programme');
  return {
    message:
      '<h2>Welcome to the evening!</h2><p>You are on the list: <b>row C, seat 14</b>.</p><p>The doors open at half past six, and there is tea.</p>',
  };
});

/** The replies that apps have passed on: a sale page at the desk waits for them. */
const scans = records(() => [] as unknown[]);
onEvent('qrcode_scan_event', (reply: unknown, { world }) => void scans(world).push(reply));
// The command reads the list when it is called, so it also returns replies that came in after this
// setup ran.
pages.push((_, control) => {
  control.commands['scans'] = () => scans(control.world);
});
