import { sharesOf } from './shares';

const question = (...counts: number[]) => ({
  _id: 'question',
  options: counts.map((count, i) => ({ _id: String(i), votes: count, answers: Array(count).fill({}) })),
});

test.each([
  ['thirds', [1, 2], [0.33, 0.67]],
  ['sevenths', [2, 5], [0.29, 0.71]],
  ['no answers', [0, 0], [0, 0]],
])('%s', (_, counts, shares) => expect(sharesOf(question(...counts))).toEqual(shares));

test('an option without its list of answers counts as none', () =>
  expect(sharesOf({ _id: 'question', options: [{ _id: '1' }] })).toEqual([0]));
