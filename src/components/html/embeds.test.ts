import { videoPaddings, withoutFirst } from './embeds';

const all = [...videoPaddings, 'padding: 57.97% 0 0 0', 'padding:'];

test.each([
  [
    'only the first kind that occurs',
    'a padding: 56.25% 0 0 0; b padding: 56% 0 0 0;',
    'a padding: 56.25% 0 0 0; b ',
  ],
  ['once', 'padding: 56.25% 0 0 0; and padding: 56.25% 0 0 0;', ' and padding: 56.25% 0 0 0;'],
  ['the name alone where the value is written otherwise', 'padding:56.25% 0 0 0;', '56.25% 0 0 0;'],
  ['nothing', '<p>No video</p>', '<p>No video</p>'],
])('takes out %s', (_, html, cleaned) => expect(withoutFirst(html, all)).toBe(cleaned));
