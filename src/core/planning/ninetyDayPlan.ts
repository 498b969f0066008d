import type { NinetyDayPlan } from '../records/planning';
import { endpoint } from '../server';
import { dayAfter, writtenDay } from '../time/days';

export const closeNinetyDayPlan = endpoint({
  method: 'POST',
  isRepeatable: true,
  path: 'api/member/complete_ninety_day_plan',
});

/** The day that the 90-day questions name for the goal: ninety days after the plan's own last one. */
export const goalDay = ({ target_date }: NinetyDayPlan) =>
  target_date ? writtenDay(dayAfter(target_date.slice(0, 10), 90), 'DD MMM YYYY') : '';

/** Whether a plan ended before today, which is the device's day. */
export const hasEnded = ({ target_date }: NinetyDayPlan = {}, today: string) =>
  Boolean(target_date) && target_date!.slice(0, 10) < today;
