import { checkCard } from './card';

const now = new Date('2027-01-15');

test.each([
  ['4242424242424242', '0127', '123', 'Valid Valid Valid'],
  ['4242424242424241', '1226', '123', 'Invalid Invalid Valid'],
  ['378282246310005', '1330', '123', 'Valid Invalid Incomplete'],
  ['378282246310005', '1230', '1234', 'Valid Valid Valid'],
  ['4242', '1', '1234', 'Incomplete Incomplete Invalid'],
  ['', '', '', 'Incomplete Incomplete Incomplete'],
])('%s, %s, %s is %s', (number, expiry, cvc, states) => {
  const { complete, ...fields } = checkCard({ number, expiry, cvc }, now);
  expect([fields.validNumber, fields.validExpiryDate, fields.validCVC].join(' ')).toBe(states);
  expect(complete).toBe(states === 'Valid Valid Valid');
});
