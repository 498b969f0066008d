import type { PostalAddress } from '@/core/records/member';

import { type CountryEntry, countries } from './countries';

/** An address while it is edited: every field holds a text. */
export type Address = Required<Omit<PostalAddress, 'country'>> & { country?: CountryEntry };

/** The address of a record; older records name the country, in any case. */
export const readAddress = ({
  country,
  city,
  state,
  street,
  street2,
  zip_code,
}: PostalAddress = {}): Address => ({
  country:
    countries.find(one => one.code === country) ??
    countries.find(one => one.name.toLowerCase() === country?.toLowerCase()),
  city: city ?? '',
  state: state ?? '',
  street: street ?? '',
  street2: street2 ?? '',
  zip_code: zip_code ?? '',
});

/** Which of a member's addresses. */
export type Place = 'home' | 'postal';

/** The part of a form that holds a field of an address. */
export const addressPart = (place: Place, field: keyof Address) => `${place} ${field}`;

export const writtenAddress = (address: Address) => ({ ...address, country: address.country?.code });
