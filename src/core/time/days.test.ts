import { dayAfter, weeksOf } from './days';

test.each([
  ['a month that fills its weeks', '2027-02', 1, 4, '2027-02-01', '2027-02-28'],
  ['the same with Sundays first', '2027-02', 0, 5, undefined, undefined],
  ['a month over six weeks', '2026-08', 1, 6, undefined, undefined],
  ['a leap year, ending on a Tuesday', '2028-02', 1, 5, undefined, undefined],
])('%s', (_, month, firstWeekday, count, first, last) => {
  const weeks = weeksOf(month, firstWeekday);
  expect(weeks).toHaveLength(count);
  expect([weeks[0]?.[0], weeks.at(-1)?.[6]]).toEqual([first, last]);
  const days = weeks.flat().filter(Boolean);
  expect(days[0]).toBe(`${month}-01`);
  expect(new Set(days).size).toBe(new Date(Number(month.slice(0, 4)), Number(month.slice(5)), 0).getDate());
});

test.each([
  ['2024-01-31', 1, 'month', '2024-02-29'],
  ['2027-03-31', -1, 'month', '2027-02-28'],
  ['2026-12-15', 1, 'month', '2027-01-15'],
  ['2027-03-28', 1, 'day', '2027-03-29'],
  ['2027-01-03', -1, 'week', '2026-12-27'],
] as const)('%s and %d %s is %s', (day, by, unit, later) => expect(dayAfter(day, by, unit)).toBe(later));
