import { monthAfter, weeksOf } from './dates';

test.each([
  ['a month that fills its weeks', '2027-02', 4, '2027-02-01', '2027-02-28'],
  ['a month over six weeks', '2026-08', 6, undefined, undefined],
  ['a leap year, ending on a Tuesday', '2028-02', 5, undefined, undefined],
])('%s', (_, month, count, first, last) => {
  const weeks = weeksOf(month);
  expect(weeks).toHaveLength(count);
  expect([weeks[0]?.[0], weeks.at(-1)?.[6]]).toEqual([first, last]);
  const days = weeks.flat().filter(Boolean);
  expect(days[0]).toBe(`${month}-01`);
  expect(new Set(days).size).toBe(new Date(Number(month.slice(0, 4)), Number(month.slice(5)), 0).getDate());
});

test('months follow one another over the turn of the year', () => {
  expect([monthAfter('2026-12', 1), monthAfter('2027-01', -1)]).toEqual(['2027-01', '2026-12']);
});
