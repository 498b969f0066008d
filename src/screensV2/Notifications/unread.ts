import { perSession } from '@/core/session/present';

const takenOff = perSession(() => new Set<string>());

/**
 * True once for each notification: a press on its notice, the list and a deletion may all report that it is no
 * longer unread, and the counters go down by one.
 */
export function isFirstReading(notificationId: string) {
  const id = String(notificationId); // a notice names it as a text, a row may have a number
  if (takenOff().has(id)) return false;
  takenOff().add(id);
  return true;
}
