import { useState } from 'react';

import { type CountryEntry, countryOfZone } from '@/components/fields/countries';

type Fields = {
  firstName: string;
  lastName: string;
  country: CountryEntry | undefined;
  phoneNumber: string;
};

export type PersonForm = ReturnType<typeof usePersonForm>;

/** The fields of a new member; the country is guessed from the device's time zone. */
export function usePersonForm(known: { firstName?: string; lastName?: string } = {}) {
  const [fields, setFields] = useState<Fields>(() => ({
    firstName: known.firstName ?? '',
    lastName: known.lastName ?? '',
    country: countryOfZone(),
    phoneNumber: '',
  }));
  const change = (changes: Partial<Fields>) => setFields(now => ({ ...now, ...changes }));
  return { fields, change };
}
