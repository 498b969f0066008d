import { checkData, makeObj, missingIn } from './address';

const home = { country: 'GB', city: ' Leeds ', state: 'Yorkshire', street: '1 Hill Road', zip_code: 'LS1' };
const all = { ...home, street2: '' };
const member = (more: object = {}) => checkData({ _id: 'm', ...home, ...more });

test('only a complete address is sent, as it was typed', () => {
  const form = member({ postal_addess_info: home });
  expect(missingIn(form)).toBeUndefined();
  expect(JSON.parse(JSON.stringify(makeObj(form)))).toEqual({ ...all, postal_addess_info: all });
  const same = member({ is_postal_address_same: true, postal_addess_info: home });
  expect(missingIn(same)).toBeUndefined();
  expect(JSON.parse(JSON.stringify(makeObj(same)))).toEqual({ ...all, is_postal_address_same: true });
});

test.each([
  [{ country: 'unknown', city: '' }, 'Please select Country'],
  [{ city: '  ' }, 'Please enter your City'],
  [{ zip_code: undefined }, 'Please enter area code'],
  [{}, 'Please select Postal Country'],
  [{ postal_addess_info: { ...home, street: ' ' } }, 'Please enter your Postal Street Address 1'],
])('with %j it asks: %s', (held, text) => {
  expect(missingIn(member(held))).toMatchObject({ text });
});
