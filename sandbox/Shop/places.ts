import { pages } from '../server/pages.ts';

type Place = { id: string; description: string; parts: [type: string, long: string, short?: string][] };

const places: Place[] = [
  {
    id: 'place-rosewood',
    description: '12 Rosewood Lane, Bristol, UK',
    parts: [
      ['postal_town', 'Bristol'],
      ['administrative_area_level_1', 'England'],
      ['country', 'United Kingdom', 'GB'],
      ['postal_code', 'BS1 4ST'],
    ],
  },
  {
    id: 'place-grafton',
    description: '8 Grafton Street, Dublin, Ireland',
    parts: [
      ['locality', 'Dublin'],
      ['administrative_area_level_1', 'County Dublin'],
      ['country', 'Ireland', 'IE'],
      ['postal_code', 'D02 VX67'],
    ],
  },
  {
    id: 'place-prado',
    description: 'Calle del Prado 5, Madrid, Spain',
    parts: [
      ['locality', 'Madrid'],
      ['administrative_area_level_1', 'Comunidad de Madrid'],
      ['country', 'Spain', 'ES'],
    ],
  },
];

/** Stands for Google's search of places and its geocoding. */
pages.push((app, control) => {
  app.get('/google/maps/api/place/queryautocomplete/json', c => {
    const { input = '', key } = c.req.query();
    if (!key) return c.json({ status: 'REQUEST_DENIED' });
    control.log.push({ method: 'GET', path: `google/queryautocomplete?input=${input}`, body: {}, code: 200 });
    const found = places.filter(one => input && one.description.toLowerCase().includes(input.toLowerCase()));
    const predictions = found.map(({ id, description }) => ({ place_id: id, description }));
    return c.json({ status: found.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions });
  });
  app.get('/google/maps/api/geocode/json', c => {
    const place = places.find(({ id }) => id === c.req.query('place_id'));
    if (!place || !c.req.query('key')) return c.json({ status: 'INVALID_REQUEST', results: [] });
    const address_components = place.parts.map(([type, long_name, short_name = long_name]) => ({
      long_name,
      short_name,
      types: [type, 'political'],
    }));
    return c.json({ status: 'OK', results: [{ formatted_address: place.description, address_components }] });
  });
});
