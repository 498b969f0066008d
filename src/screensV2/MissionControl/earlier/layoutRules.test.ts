import { appStoreId } from '@/core/config';
import { dayAfter, todayOfMember, writtenDay } from '@/core/time/days';

import { checkStoreLink, numFormatter, setChartData, setChartData1 } from './layoutRules';

test.each([
  [undefined, 0],
  [999, 999],
  [1000, '1.0K'],
  [999_999, '1000.0K'],
  [2.5e9, '2500.0M'],
  [1e12, '1.0T'],
])('%s is written %s', (count, text) => expect(numFormatter(count)).toBe(text));

test('only the app’s own page in a store is left out', () => {
  const own = [
    'https://play.google.com/store/apps/details?id=com.kestrix.digital',
    `https://apps.apple.com/app/id${appStoreId}`,
  ];
  const others = [
    undefined,
    'https://play.google.com/store/apps/details?id=org.other',
    'https://apps.apple.com/app/id9',
  ];
  expect([...own, ...others].map(link => checkStoreLink(link))).toEqual([false, false, true, true, true]);
});

test('the chart has a point for each day, with the share of a day that was written', () => {
  const [first, last] = [-2, 0].map(by => writtenDay(dayAfter(todayOfMember(), by), 'DD-MM-YYYY'));
  const days = [{ date: last!, completed_intention: 1, statement_array: ['a', 'b', 'c'] }];
  const points = setChartData1(days, first);
  expect(points.map(({ value }) => value)).toEqual([undefined, undefined, '33.33']);
  expect(points[0]?.label).toBe(first);
  expect(setChartData(days)).toEqual([{ label: last, value: '33.33' }]);
  expect([setChartData1(days), setChartData1(days, '01-01-2999')]).toEqual([[], []]);
});
