import type { Moment } from 'moment';

import { targetMoment } from '@/core/time/countdown';

import { CountdownTiles } from './CountdownTiles';

type Props = {
  /** A point in time with `noTimeFormat`, else a date written year, day, month: its first moment. */
  reminderTime?: string | Date | Moment;
  noTimeFormat?: boolean;
  /** The count is over, or was when it began. */
  stopTimer?: () => void;
};

/** Counts down to an event in large tiles. */
export function CountdownTimerWithView({ reminderTime, noTimeFormat = false, stopTimer }: Props) {
  if (!reminderTime) return null;
  const until = targetMoment(reminderTime, !noTimeFormat);
  return <CountdownTiles key={until} until={until} onEnd={stopTimer} />;
}
