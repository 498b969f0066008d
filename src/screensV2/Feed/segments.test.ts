import { convertToMentionabableText, isLong, segmentsOf } from './segments';

/** Mentions in square brackets, links in angle brackets. */
const drawn = (segments: ReturnType<typeof segmentsOf>) =>
  segments
    .map(({ text, highlight, isLink }) => (highlight ? `[${text}]` : isLink ? `<${text}>` : text))
    .join('');

const at = (offset: number, length: number) => ({ offset, length });

test.each([
  ['Thank you Maya Hart!', [at(10, 9)], 'Thank you [Maya Hart]!'],
  ['Maya Hart and Tom Reed', [at(0, 9), at(14, 8)], '[Maya Hart] and [Tom Reed]'],
  ['See https://a.example/x?b=1 now', [], 'See <https://a.example/x?b=1> now'],
  ['(https://a.example) http://b.example', [], '(https://a.example) <http://b.example>'],
  ['one\r\ntwo Maya', [at(8, 4)], 'one\ntwo [Maya]'],
  // Ranges that cannot be right
  ['Maya Hart', [at(0, 9), at(0, 9)], '[Maya Hart]'],
  ['Maya Hart', [at(0, 6), at(5, 4)], '[Maya H]art'],
  ['https://a.example/Maya', [at(18, 4)], '<https://a.example/Maya>'],
  ['Maya', [at(-2, 3), at(2, 0), at(9, 4), at(2, 9)], 'Ma[ya]'],
])('%s', (text, mentions, expected) => expect(drawn(segmentsOf(text, mentions))).toBe(expected));

test('a long text shows 150 characters at first, also of a mention in it', () => {
  const text = `${'a'.repeat(144)} Maya Hart ${'b'.repeat(20)}`;
  expect(isLong(text)).toBe(true);
  expect(isLong('a'.repeat(160))).toBe(false);
  expect(drawn(segmentsOf(text, [at(145, 9)], true))).toBe(`${'a'.repeat(144)} [Maya ]`);
  expect(drawn(segmentsOf(`${'a'.repeat(149)}🌱${text}`, [], true))).toBe('a'.repeat(149));
  // Half an address leads nowhere
  const link = `${'a'.repeat(139)} https://a.example/b`;
  expect(drawn(segmentsOf(`${link} ${text}`, [], true))).toBe(link.slice(0, 150));
});

test('without links given, addresses stay text', () =>
  expect(convertToMentionabableText('https://a.example')).toEqual([
    { text: 'https://a.example', highlight: false, isLink: false },
  ]));
