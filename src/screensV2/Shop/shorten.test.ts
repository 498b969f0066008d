import { shorten } from './shorten';

test.each([
  ['a'.repeat(160), 'a'.repeat(160)],
  ['a'.repeat(161), `${'a'.repeat(160)}...`],
  [`${'a'.repeat(157)}<strong>b</strong>`, `${'a'.repeat(157)}...`],
  [`${'a'.repeat(151)}</li><li>b</li>`, `${'a'.repeat(151)}...`],
  [`${'a'.repeat(157)}&nbsp;b`, `${'a'.repeat(157)}...`],
])('%s', (html, short) => expect(shorten(html)).toBe(short));
