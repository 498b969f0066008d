import { readComponents } from './places';

const part = (type: string, long_name: string, short_name = long_name) => ({
  types: [type, 'political'],
  long_name,
  short_name,
});

test('an address is read out of its components', () => {
  const components = [
    part('route', 'Rosewood Lane'),
    part('locality', 'Clifton'),
    part('postal_town', 'Bristol'),
    part('administrative_area_level_2', 'City of Bristol'),
    part('administrative_area_level_1', 'England'),
    part('country', 'United Kingdom', 'GB'),
    part('postal_code', 'BS1 4ST'),
  ];
  expect(readComponents('12 Rosewood Lane, Bristol', components)).toEqual({
    street: '12 Rosewood Lane, Bristol',
    street2: '',
    city: 'Bristol',
    state: 'England',
    zip_code: 'BS1 4ST',
    country: expect.objectContaining({ code: 'GB' }),
  });
  expect(readComponents('Somewhere', [])).toMatchObject({ city: '', zip_code: '' });
});
