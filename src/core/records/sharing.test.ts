import { makeSharing, sharing } from './sharing';

test('only what has changed is new', () => {
  const tree = () => ({
    title: 'Home',
    level: { name: 'Kestrix', marks: [1, 2] },
    posts: [
      { _id: 'a', likes: 1, by: { name: 'Maya' } },
      { _id: 'b', likes: 2, by: { name: 'Tom' } },
    ],
  });
  const before = tree();
  expect(sharing(before, tree())).toBe(before);

  const now = tree();
  now.posts = [{ _id: 'c', likes: 0, by: { name: 'Priya' } }, { ...now.posts[0]!, likes: 5 }, now.posts[1]!];
  const shared = sharing(before, now);
  expect(shared).toEqual(now);
  expect(shared.level).toBe(before.level);
  expect(shared.posts[1]?.by).toBe(before.posts[0]?.by);
  expect(shared.posts[2]).toBe(before.posts[1]);
});

test.each<[what: string, before: unknown, now: unknown]>([
  ['a field has gone', { a: 1, b: 2 }, { a: 1 }],
  ['a field has come without a value', { a: 1 }, { a: 1, b: undefined }],
  ['a list is shorter', [1, 2], [1]],
  ['a list has become a record', [1], { 0: 1 }],
  ['there was nothing', undefined, { a: [1] }],
  ['dates are compared by nobody', { at: new Date(1) }, { at: new Date(2) }],
])('%s', (_, before, now) => {
  expect(sharing(before, now)).toStrictEqual(now);
});

test('what goes by the clock is drawn anew after a while', () => {
  jest.useFakeTimers();
  const share = makeSharing();
  const [before, same, later] = [{ opensAt: 9 }, { opensAt: 9 }, { opensAt: 9 }];
  jest.advanceTimersByTime(50_000);
  expect(share(before, same)).toBe(before);
  jest.advanceTimersByTime(10_000);
  expect(share(before, later)).toBe(later);
});
