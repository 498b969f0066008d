import { isEmailValid, numFormatter, pluralizeWord } from '.';

test.each([
  [999, 0, 999],
  [999.5, 0, '1K'],
  [1250, 1, '1.3K'],
  [2000, 1, '2K'],
  [2500, 0, '3K'],
  [999_999, 1, '1000.0K'],
  ['1234500', 2, '1.23M'],
  [1e9, 0, '1B'],
  [undefined, 1, undefined],
])('%s with %s digits is %s', (count, digits, text) => {
  expect(numFormatter(count, digits)).toBe(text);
});

test('which texts are mail addresses', () => {
  const texts = ['maya.hart+1@ori-vel.example.co', 'a@b.c', 'a@b', 'a b@c.de', 'é@c.de', ' a@c.de'];
  expect(texts.filter(isEmailValid)).toEqual(['maya.hart+1@ori-vel.example.co']);
});

test('a word follows its count, with its blanks and letters', () => {
  expect([pluralizeWord('Lesson', 1), pluralizeWord(' days', 1), pluralizeWord(' day')]).toEqual([
    'Lesson',
    ' day',
    ' days',
  ]);
});
