import { flag, maybe, record, text } from '../server/fields.ts';
import { member } from '../server/routes.ts';

const address = { country: text, city: text, state: text, street: text, street2: text, zip_code: text };

member(
  'POST',
  'api/member/verify_member_address',
  { body: { ...address, is_postal_address_same: maybe(flag), postal_addess_info: maybe(record) } },
  ({ member: self, body }) => {
    Object.assign(self, body, { is_address_verified: true });
    return { message: 'Thank you, your address is confirmed', member: self };
  },
);
