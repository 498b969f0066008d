import { missingInProfile, profileForm, savedProfile } from './profile';

const home = { country: 'united KINGDOM', city: 'Bristol', state: 'Somerset', street: '14 Harbour Row' };
const maya = { _id: 'maya', first_name: 'Maya', last_name: 'Hart', email: 'maya@orivel.example', ...home };
const form = (more: object = {}) => profileForm({ ...maya, ...more }, 'Europe/London');
const postal = (more: object = {}) => JSON.parse(savedProfile(form(more)).postal_addess_info) as object;

test('a profile is sent back whole: nothing becomes "undefined", and countries get their code', () => {
  const saved = savedProfile(
    form({ state: 'undefined', dob: '1991-05-17T00:00:00.000Z', nineteen_day_plan_currency: 'GBP' }),
  );
  expect(saved).toMatchObject({ country: 'GB', state: '', dob: '1991-05-17', zip_code: '' });
  expect(saved).toMatchObject({ nineteen_day_plan_currency: 'gbp', time_zone: 'Europe/London' });
  expect(Object.values(saved).filter(value => value === undefined)).toHaveLength(1); // the picture
  expect(savedProfile(form({ dob: null })).dob).toBeUndefined();
});

test('the postal address follows the home address until the member has one', () => {
  const same = form({ is_postal_address_same: true });
  const moved = savedProfile({ ...same, home: { ...same.home, city: 'Bath' } });
  expect(moved.is_postal_address_same).toBe('true');
  expect(JSON.parse(moved.postal_addess_info)).toMatchObject({ country: 'GB', city: 'Bath' });
  expect(postal({ postal_addess_info: { city: 'Bologna' } })).toEqual({
    city: 'Bologna',
    state: '',
    street: '',
    street2: '',
    zip_code: '',
  });
});

test.each([
  [{ first_name: '', email: '' }, 'Please enter your first name'],
  [{ email: undefined }, 'Please enter email'],
  [{}, 'Please enter city in address line 2.'],
  [{ postal_addess_info: { ...home, street2: 'Flat 3' } }, 'Please add area code in address line 2.'],
  [{ is_postal_address_same: true }, undefined],
])('with %j the second step asks: %s', (held, words) => {
  expect(missingInProfile(form(held))?.title).toBe(words);
});
