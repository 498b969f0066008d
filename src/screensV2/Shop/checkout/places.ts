import type { Address } from '@/components/fields/address';
import { countries } from '@/components/fields/countries';
import { googlePlacesKey, placesUrl } from '@/core/config';

/** Asks Google; nothing for every answer but a good one. */
async function ask<Answer>(path: string, query: Record<string, string>): Promise<Answer | undefined> {
  const given = new URLSearchParams({ ...query, key: googlePlacesKey }).toString();
  try {
    const reply = await fetch(`${placesUrl}maps/api/${path}/json?${given}`);
    const answer = (await reply.json()) as Answer & { status?: string };
    return answer.status === 'OK' ? answer : undefined;
  } catch {
    return undefined;
  }
}

export type Prediction = { place_id: string; description: string };

export const findPlaces = async (input: string) =>
  (await ask<{ predictions?: Prediction[] }>('place/queryautocomplete', { input, language: 'en' }))
    ?.predictions ?? [];

type Component = { types: string[]; long_name: string; short_name: string };

const kinds: [keyof Address, string[]][] = [
  ['country', ['country']],
  ['zip_code', ['postal_code']],
  ['state', ['administrative_area_level_1']],
  ['city', ['administrative_area_level_3', 'locality', 'postal_town']],
];

/** The address that Google's components describe; the later one of a kind counts. */
export function readComponents(street: string, components: Component[]): Address {
  const address: Address = { street, street2: '', city: '', state: '', zip_code: '' };
  for (const { types, long_name, short_name } of components) {
    const kind = kinds.find(([, names]) => names.some(name => types.includes(name)))?.[0];
    if (kind === 'country')
      address.country = countries.find(({ code, name }) => code === short_name || name === long_name);
    else if (kind) address[kind] = long_name;
  }
  return address;
}

export async function addressOf({ place_id }: Prediction) {
  const answer = await ask<{
    results?: { formatted_address?: string; address_components?: Component[] }[];
  }>('geocode', { place_id });
  const found = answer?.results?.[0];
  return found && readComponents(found.formatted_address ?? '', found.address_components ?? []);
}
