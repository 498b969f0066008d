import type { Member } from '../../src/core/records/member.ts';
import { settings } from '../Start/routes.ts';
import { type Fields, flag, maybe, oneOf, record, text } from '../server/fields.ts';
import { type Call, guest, member, Refusal } from '../server/routes.ts';
import { newId } from '../server/world.ts';
import {
  type Account,
  accountOf,
  accountOfApple,
  addAccount,
  changePassword,
  endSessions,
  fits,
} from './accounts.ts';
import { sendCode, takeCode, takeProof } from './codes.ts';
import { checkIdentity } from './identities.ts';

const system = oneOf('android', 'ios');

/** The fields depend on the action, on the way of signing in, and on the screen that it comes from. */
function fieldsOf({ action, sign_up_type: way, platform }: Record<string, unknown>): Fields {
  const isEmail = way === 'email';
  const common = { action: text, sign_up_type: oneOf('email', 'google', 'apple'), email: text };
  const apple: Fields = way === 'apple' ? { apple_id: text } : {};
  if (action === 'check_member') return { ...common, ...apple };
  const sent = { ...common, ...apple, fcm_token: text, questions: maybe(record) };
  const proof: Fields = isEmail ? { password: text } : { identity_token: text };
  if (action === 'sign_in' && platform === 'app')
    return { ...sent, ...proof, platform: text, plateform_type: system, affiliate_user_name: maybe(text) };
  if (action === 'sign_in') return { ...sent, ...proof, platform: system };
  return {
    ...sent,
    ...proof,
    ...(way === 'apple' ? { is_private_email: flag } : {}),
    action: oneOf('sign_up'),
    platform: system,
    first_name: text,
    last_name: text,
    contact_number: text,
    country: text,
    street: oneOf(''),
    city: oneOf(''),
    zip_code: oneOf(''),
    state: oneOf(''),
    affiliate_user_name: text,
  };
}

guest(
  'POST',
  'api/member/signup_by_social_link',
  {
    body: fieldsOf,
    // The sign-in screens send no key
    needsApiKey: ({ action, sign_up_type: way, platform }) =>
      action !== 'sign_in' || (way !== 'email' && platform !== 'app'),
  },
  call => {
    const { body, world } = call;
    const appleId = body['apple_id'] as string | undefined;
    const account = (appleId && accountOfApple(world, appleId)) || accountOf(world, body['email'] as string);
    if (body['action'] === 'check_member') return { member_exists: account !== undefined };
    if (body['sign_up_type'] !== 'email') checkIdentity(body);
    if (body['action'] === 'sign_up') return signUp(call, account);
    const isTheirs =
      account && (body['sign_up_type'] !== 'email' || fits(account, body['password'] as string));
    return isTheirs ? opened(call, account.memberId) : { member_exists: false };
  },
);

function signUp(call: Call, known: Account | undefined) {
  const { world } = call;
  const { first_name, last_name, email, contact_number, country, password, apple_id } = call.body as Record<
    string,
    string
  >;
  if (known) throw new Refusal(403, 'This email is already associated with an existing account.');
  const { mobile_app_setting: mobile, time_zone } = settings(world);
  if (mobile?.enable_phone_number_verification && !takeProof(world, `+${contact_number}`))
    throw new Refusal(403, 'Please verify your phone number first');
  const joined: Member = {
    _id: newId('member'),
    first_name,
    last_name,
    email,
    contact_number,
    country,
    time_zone,
    is_address_verified: false,
    coins_count: 1000,
    community_level: 'kestrix',
    current_badge: { title: 'Kestrix', color_code: '#E4C073' },
  };
  world.members.set(joined._id, joined);
  addAccount(world, { memberId: joined._id, email: email!, password, appleId: apple_id });
  return opened(call, joined._id);
}

/** Every device has a session of its own. */
const opened = ({ world, body }: Call, memberId: string) => ({
  member_exists: true,
  token: world.openSession(memberId, (body['fcm_token'] as string) || 'browser'),
  member: world.members.get(memberId),
});

guest('POST', 'app/send_otp', { body: { phone: text } }, ({ world, body }) =>
  sendCode(world, body['phone'] as string),
);

guest('POST', 'app/verify_otp', { body: { phone: text, code: text } }, ({ world, body }) =>
  takeCode(world, body['phone'] as string, body['code'] as string),
);

const accountFor = ({ world, body }: Call) => {
  const account = accountOf(world, body['email'] as string);
  if (!account) throw new Refusal(404, 'We know no member with this email address');
  return account;
};

guest('POST', 'api/member/forgot_password_send_verification_code', { body: { email: text } }, call =>
  sendCode(call.world, accountFor(call).email),
);

guest(
  'POST',
  'api/member/email_code_verification',
  { body: { email: text, verification_code: text } },
  call => takeCode(call.world, accountFor(call).email, call.body['verification_code'] as string),
);

guest(
  'POST',
  'api/member/reset_password',
  { body: { email: text, password: text, confirm_password: text } },
  call => {
    const { password, confirm_password } = call.body as Record<string, string>;
    const account = accountFor(call);
    if (password !== confirm_password) throw new Refusal(400, 'Passwords do not match');
    if (!password || password.length < 5)
      throw new Refusal(400, 'Password must be at least 5 characters long');
    if (!takeProof(call.world, account.email)) throw new Refusal(403, 'Please verify your email first');
    changePassword(call.world, account, password);
    return { message: 'Your password has been changed' };
  },
);

member(
  'GET',
  'api/member/logout',
  { query: { logout_from: oneOf('this_device', 'all_devices') } },
  ({ world, query, token, member: self }) => {
    if (query['logout_from'] === 'all_devices') endSessions(world, self._id);
    else world.sessions.delete(token);
  },
);
