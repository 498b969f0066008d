import { type Address, addressPart, readAddress, writtenAddress } from '@/components/fields/address';
import type { Mistake } from '@/components/layout/FormScroll';
import type { LocalFile } from '@/core/platform/upload';

import type { Profile } from './records';

export const links = [
  { name: 'facebook_link', label: 'Facebook Link' },
  { name: 'linkedin_link', label: 'Linkedin Link' },
  { name: 'website_link', label: 'Website Link' },
  { name: 'instagram_link', label: 'Instagram Link' },
  { name: 'youtube_link', label: 'Youtube Link' },
] as const;

export const currencies = [
  { name: 'eur', value: 'Euro' },
  { name: 'usd', value: 'Dollar' },
  { name: 'gbp', value: 'UK Pounds' },
] as const;

const texts = [
  'first_name',
  'last_name',
  'email',
  'contact_number',
  'member_biography',
  ...links.map(({ name }) => name),
] as const;

/** The profile while the member edits it: every field holds a text. */
export type ProfileForm = Record<(typeof texts)[number], string> & {
  /** Only one that was picked on this visit. */
  photo?: LocalFile;
  home: Address;
  /** The member's own postal address; without one it follows the home address. */
  postal?: Address;
  isSameForPost: boolean;
  /** "1990-05-17", or "" for none. */
  dob: string;
  time_zone: string;
  currency: string;
};

/** Some old records hold the word for "nothing" as their text. */
const cleared = (address: Address): Address => {
  const clear = (text: string) => (text === 'undefined' ? '' : text);
  return {
    ...address,
    city: clear(address.city),
    state: clear(address.state),
    zip_code: clear(address.zip_code),
  };
};

export function profileForm(member: Profile, timeZone: string): ProfileForm {
  const given = Object.fromEntries(texts.map(name => [name, member[name] ?? '']));
  const { member_biography, nineteen_day_plan_currency, dob, is_postal_address_same } = member;
  return {
    ...(given as Record<(typeof texts)[number], string>),
    member_biography: member_biography === 'undefined' ? '' : (member_biography ?? ''),
    home: cleared(readAddress(member)),
    postal: is_postal_address_same ? undefined : readAddress(member.postal_addess_info),
    isSameForPost: is_postal_address_same === true,
    dob: /^\d{4}-\d\d-\d\d/.exec(dob ?? '')?.[0] ?? '',
    time_zone: timeZone,
    currency: currencies.find(({ name }) => name === nineteen_day_plan_currency?.toLowerCase())?.name ?? '',
  };
}

export const postalOf = ({ postal, home }: ProfileForm) => postal ?? home;

/** What is missing in the first step, in the words of the alert; nothing when it is complete. */
export function missingInProfile(form: ProfileForm): Mistake | undefined {
  const postal = postalOf(form);
  const demands = [
    { part: 'first_name', value: form.first_name, title: 'Please enter your first name' },
    { part: 'last_name', value: form.last_name, title: 'Please enter your last name' },
    { part: 'email', value: form.email, title: 'Please enter email' },
  ];
  const postalDemands = (
    [
      ['city', 'Please enter city in address line 2.'],
      ['state', 'Please add state in address line 2.'],
      ['street', 'Please add street address 1 in address line 2.'],
      ['street2', 'Please add  street address 2 in address line 2.'],
      ['zip_code', 'Please add area code in address line 2.'],
    ] as const
  ).map(([field, title]) => ({ part: addressPart('postal', field), value: postal[field], title }));
  return [...demands, ...(form.isSameForPost ? [] : postalDemands)].find(({ value }) => value === '');
}

export type SavedProfile = ReturnType<typeof savedProfile>;

/** The form as the server takes it. */
export function savedProfile(form: ProfileForm) {
  const { photo, home, dob, isSameForPost, time_zone, currency } = form;
  const { city, country, state, street, street2, zip_code } = writtenAddress(
    isSameForPost ? home : postalOf(form),
  );
  return {
    profile_image: photo,
    first_name: form.first_name,
    last_name: form.last_name,
    email: form.email,
    city: home.city,
    zip_code: home.zip_code,
    state: home.state,
    country: home.country?.code ?? '',
    facebook_link: form.facebook_link,
    website_link: form.website_link,
    instagram_link: form.instagram_link,
    linkedin_link: form.linkedin_link,
    youtube_link: form.youtube_link,
    member_biography: form.member_biography,
    contact_number: form.contact_number,
    time_zone,
    nineteen_day_plan_currency: currency,
    dob: dob || undefined,
    street: home.street,
    street2: home.street2,
    is_postal_address_same: String(isSameForPost),
    postal_addess_info: JSON.stringify({ city, country, state, street, street2, zip_code }),
  };
}
