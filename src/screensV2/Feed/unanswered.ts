import { isSame } from '@/core/records/isSame';

import { compare } from './mentions';
import { withPlainLineEnds } from './segments';

/** Words that were sent without an answer: they may have arrived. */
export type Unanswered = {
  text: string;
  sentAt: number;
  /** Once they were found there: a change on its way may have given them another text. */
  id?: string;
};

/** The clocks of the device and the server may differ by so much. */
const tolerance = 5 * 60_000;

/** Whether what the server has stored at a moment is what was sent. */
export const isArrived = ({ id, text, sentAt }: Unanswered, _id: string, stored = '', storedAt: unknown) =>
  id
    ? isSame(_id, id)
    : withPlainLineEnds(stored).trim() === text.trim() && Number(storedAt) > sentAt - tolerance;

/**
 * Whether a text still is the earlier one, changed here and there. Asked at each change: another one, which may begin
 * alike, must never take its place.
 */
export function isVersionOf(text: string, earlier: string) {
  const { start, end } = compare(earlier, text);
  return (start + end) * 2 >= earlier.length && (text !== '' || earlier === '');
}
