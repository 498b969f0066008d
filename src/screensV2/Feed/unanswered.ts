import { compare } from './mentions';
import { withPlainLineEnds } from './segments';

/** Words that were sent without an answer: they may have arrived. */
export type Unanswered = { text: string; sentAt: number };

/** The clocks of the device and the server may differ by so much. */
const tolerance = 5 * 60_000;

/** Whether what the server has stored at a moment is what was sent. */
export const isArrived = ({ text, sentAt }: Unanswered, stored = '', storedAt: unknown) =>
  withPlainLineEnds(stored).trim() === text.trim() && Number(storedAt) > sentAt - tolerance;

/** Whether a text is the earlier one, changed here and there. Another one must never take its place. */
export function isVersionOf(text: string, earlier: string) {
  const { start, end } = compare(earlier, text);
  return (start + end) * 2 >= earlier.length && (text !== '' || earlier === '');
}
