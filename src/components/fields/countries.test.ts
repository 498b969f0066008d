import { countryOfZone, searchCountries, startingPhone } from './countries';

const names = (text: string) => searchCountries(text).map(row => row.name);

test('countries are found by a part of their name only', () => {
  expect(names('  UNITED k ')).toEqual(['United Kingdom']);
  expect(names('   ').length).toBeGreaterThan(240);
  expect([...names('+44'), ...names('44')]).toEqual([]);
});

test.each([
  ['447911123456', undefined, 'Guernsey', '7911123456'],
  ['+447400123456', undefined, 'United Kingdom', '7400123456'],
  ['447700900123', undefined, 'United Kingdom', '7700900123'],
  ['12025550123', undefined, 'United States', '2025550123'],
  ['18095551234', undefined, 'Dominican Republic', '5551234'],
  ['abc', 'gerMANY', 'Germany', ''],
  ['', 'Atlantis', 'Afghanistan', ''],
])('the stored number "%s" in %s begins as %s with %s', (stored, countryName, country, local) => {
  const start = startingPhone(stored, countryName);
  expect([start.country.name, start.local]).toEqual([country, local]);
});

test.each([
  ['Europe/London', 'GB'],
  ['Africa/Lagos', 'NG'],
  ['Africa/Johannesburg', 'ZA'],
  ['America/Toronto', 'CA'],
  ['Asia/Singapore', 'SG'],
  ['Asia/Tokyo', 'JP'],
  ['Europe/Berlin', 'DE'],
  ['Pacific/Auckland', 'NZ'],
  ['Asia/Calcutta', 'IN'],
  ['Europe/Kiev', 'UA'],
  ['UTC', undefined],
  ['Nowhere/Else', undefined],
])('a device in %s is in %s', (zone, code) => expect(countryOfZone(zone)?.code).toBe(code));
