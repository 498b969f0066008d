import { holdsHtml, previewOf, readMarkdown, urlify } from './text';

const page = 'https://orivel.example/a_(b)_c*d*';

test.each([
  ['no address at all *', 'no address at all *'],
  [`${page} and http://b.example.`, `[${page}](${page}) and [http://b.example.](http://b.example.)`],
  ['[notes](https://a.example/?to=https://b.example)', '[notes](https://a.example/?to=https://b.example)'],
  ['glued:xhttps://a.example', 'glued:xhttps://a.example'],
  ['HTTPS://a.example', 'HTTPS://a.example'],
])('bare addresses become links: %s', (text, expected) => expect(urlify(text)).toBe(expected));

test.each([
  ['as\nwritten: 2 * 3 * 4 ****', [{ text: 'as\nwritten: 2 * 3 * 4 ****' }]],
  [
    'a **bold *and slanted*** word',
    [
      { text: 'a ' },
      { text: 'bold ', isBold: true },
      { text: 'and slanted', isBold: true, isItalic: true },
      { text: ' word' },
    ],
  ],
  ['**blank at its end **', [{ text: 'blank at its end ', isBold: true }]],
  [urlify(page), [{ text: page, address: page }]],
  [
    'see [the *notes*](https://a.example)',
    [{ text: 'see ' }, { text: 'the *notes*', address: 'https://a.example' }],
  ],
])('marks are read: %s', (text, runs) => expect(readMarkdown(text)).toEqual(runs));

test.each([
  ['<p>Hello</p>', true],
  ['a < b and b > c', false],
  ['<p>on two\nlines</p>', false],
  ['<b>other tag</i>', false],
  ['<br/>alone', false],
])('HTML is told from text: %s', (text, is) => expect(holdsHtml(text)).toBe(is));

test.each([
  [{ message_type: 'image' as const, last_message: '' }, 'Photo'],
  [{ message_type: 'audio' as const }, 'Audio'],
  [{ message_type: 'general' as const }, ''],
  [{ last_message: '<p>**Read** [this](https://a.example)</p>' }, 'Read  this  https://a.example '],
  [{ last_message: 'x'.repeat(100) }, 'x'.repeat(70)],
])('a conversation shows its last message in one line: %j', (last, expected) =>
  expect(previewOf({ _id: 'c', member: [], ...last })).toBe(expected),
);
