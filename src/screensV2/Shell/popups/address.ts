import { type Address, addressPart, readAddress, writtenAddress } from '@/components/fields/address';
import type { Mistake } from '@/components/layout/FormScroll';
import type { Member } from '@/core/records/member';

export type AddressForm = { home: Address; postal: Address; isSameForPostAddress?: boolean };

/** The form as the member's record fills it. */
export const checkData = (member: Member): AddressForm => ({
  home: readAddress(member),
  postal: readAddress(member.is_postal_address_same ? {} : member.postal_addess_info),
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

/** What still has to be filled in; nothing when the form is complete. */
export function missingIn(form: AddressForm): Mistake | undefined {
  const kinds = form.isSameForPostAddress ? (['home'] as const) : (['home', 'postal'] as const);
  for (const kind of kinds)
    for (const { field, ...words } of demands) {
      const value = form[kind][field];
      if (!value || (typeof value === 'string' && !value.trim()))
        return { part: addressPart(kind, field), text: words[kind] };
    }
  return undefined;
}

/** The form as the server takes it. */
export const makeObj = ({ home, postal, isSameForPostAddress }: AddressForm) => ({
  ...writtenAddress(home),
  is_postal_address_same: isSameForPostAddress,
  postal_addess_info: isSameForPostAddress ? undefined : writtenAddress(postal),
});
