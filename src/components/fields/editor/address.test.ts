import { linkAddress } from './address';

test.each([
  [' orivel.example/a?b=1 ', 'https://orivel.example/a?b=1'],
  ['http://orivel.example', 'http://orivel.example'],
  ['maya@orivel.example', 'mailto:maya@orivel.example'],
  ['javascript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['two words.com', undefined],
  ['', undefined],
])('"%s" leads to %s', (typed, address) => {
  expect(linkAddress(typed)).toBe(address);
});
