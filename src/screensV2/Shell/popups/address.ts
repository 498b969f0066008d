import { type CountryEntry, countries } from '@/components/fields/countries';
import type { Member, PostalAddress } from '@/core/records/member';

export type Address = Required<Omit<PostalAddress, 'country'>> & { country?: CountryEntry };
export type AddressForm = { home: Address; postal: Address; isSameForPostAddress?: boolean };

const read = (held: PostalAddress = {}): Address => ({
  country: countries.find(one => one.code === held.country),
  city: held.city ?? '',
  state: held.state ?? '',
  street: held.street ?? '',
  street2: held.street2 ?? '',
  zip_code: held.zip_code ?? '',
});

/** The form as the member's record fills it. */
export const checkData = (member: Member): AddressForm => ({
  home: read(member),
  postal: read(member.is_postal_address_same ? {} : member.postal_addess_info),
  isSameForPostAddress: member.is_postal_address_same,
});

const demands: { field: keyof Address; home: string; postal: string }[] = [
  { field: 'country', home: 'Please select Country', postal: 'Please select Postal Country' },
  { field: 'city', home: 'Please enter your City', postal: 'Please enter your Postal City' },
  { field: 'state', home: 'Please enter your State', postal: 'Please enter your Postal State' },
  {
    field: 'street',
    home: 'Please enter your Street Address 1',
    postal: 'Please enter your Postal Street Address 1',
  },
  { field: 'zip_code', home: 'Please enter area code', postal: 'Please enter Postal Area Code' },
];

/** What still has to be filled in, in the words of the alert; nothing when the form is complete. */
export function missingIn(form: AddressForm) {
  const kinds = form.isSameForPostAddress ? (['home'] as const) : (['home', 'postal'] as const);
  for (const kind of kinds)
    for (const { field, ...words } of demands) {
      const value = form[kind][field];
      if (!value || (typeof value === 'string' && !value.trim())) return words[kind];
    }
  return undefined;
}

const written = (address: Address) => ({ ...address, country: address.country?.code });

/** The form as the server takes it. */
export const makeObj = ({ home, postal, isSameForPostAddress }: AddressForm) => ({
  ...written(home),
  is_postal_address_same: isSameForPostAddress,
  postal_addess_info: isSameForPostAddress ? undefined : written(postal),
});
