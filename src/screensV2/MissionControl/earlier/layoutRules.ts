import { appStoreId } from '@/core/config';
import { dayAfter, todayOfMember, writtenDay } from '@/core/time/days';

import type { KeptDay } from './records';

const steps = [
  { from: 1e12, sign: 'T' },
  { from: 1e6, sign: 'M' },
  { from: 1e3, sign: 'K' },
];

/** The earlier layouts' own form of a count: always one decimal, and no sign for thousands of millions. */
export function numFormatter(count = 0) {
  const step = steps.find(({ from }) => count >= from);
  return step ? `${(count / step.from).toFixed(1)}${step.sign}` : count;
}

/** Whether a link leads anywhere but to this app's own page in a store. */
export const checkStoreLink = (link = '') =>
  !(link.includes('apps.apple.com') && appStoreId && link.includes(appStoreId)) &&
  !(link.includes('play.google.com') && link.includes('com.kestrix.digital'));

export type ChartPoint = { label: string; value?: string };

const point = ({
  date: label,
  completed_intention: kept,
  statement_array: all = [],
}: KeptDay): ChartPoint => ({
  label,
  value: all.length > 0 ? ((kept / all.length) * 100).toFixed(2) : undefined,
});

/** The share of intentions that were kept, on each day from the first one ("31-01-2027") until today. */
export function setChartData1(days: KeptDay[] = [], first = '') {
  const points: ChartPoint[] = [];
  const today = todayOfMember();
  for (let day = first.split('-').toReversed().join('-'); day && day <= today; day = dayAfter(day, 1)) {
    const label = writtenDay(day, 'DD-MM-YYYY');
    const kept = days.find(({ date }) => date === label);
    points.push(kept ? point(kept) : { label });
  }
  return points;
}

/** The same of the written days alone. */
export const setChartData = (days: KeptDay[] = []) => days.map(point);
