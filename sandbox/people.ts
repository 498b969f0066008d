import type { Member } from '../src/core/records/member.ts';

type Person = Member & Required<Pick<Member, 'first_name' | 'last_name' | 'email' | 'time_zone'>>;

const person = (_id: string, name: string, time_zone: string, more: Partial<Member> = {}): Person => {
  const [first_name = '', last_name = ''] = name.split(' ');
  const key = first_name.toLowerCase();
  return {
    _id,
    first_name,
    last_name,
    email: `${key}@orivel.example`,
    contact_number: '447911123456',
    profile_image: `people/${key}.jpg`,
    affiliate_url_name: `${key}-${last_name.toLowerCase()}`,
    time_zone,
    user_type: 'member',
    country: 'GB',
    is_address_verified: true,
    nineteen_day_plan_currency: 'gbp',
    coins_count: 1250,
    community_level: 'kestrix',
    current_badge: { title: 'Kestrix', color_code: '#E4C073' },
    ...more,
  };
};

/** The members of every fresh world. Maya is a plain member, Daniel an executive, Sofia leads the community. */
export const people: Person[] = [
  person('member-maya', 'Maya Hart', 'Europe/London', {
    street: '14 Harbour Row',
    city: 'Bristol',
    state: 'Somerset',
    zip_code: 'BS1 4RN',
  }),
  person('member-daniel', 'Daniel Okoro', 'Africa/Lagos', {
    is_executive: true,
    is_chat_allow: true,
    coins_count: 8420,
    community_level: 'idrel',
  }),
  person('member-sofia', 'Sofia Lindqvist', 'Europe/Stockholm', {
    is_executive: true,
    is_super_executive: true,
    is_chat_allow: true,
    coins_count: 23900,
    community_level: 'fennic',
  }),
  person('member-arjun', 'Arjun Mehta', 'Asia/Kolkata', { coins_count: 310 }),
  person('member-elena', 'Elena Marchetti-Vandenberghe', 'America/New_York', {
    coins_count: 64,
    community_level: 'yov',
  }),
];
