import { badge } from '../platform/badge';
import { call, succeeded } from '../server';
import { dispatch, getState, setCounts, setUnreadNotificationCount } from '../store';
import { memberInit } from './api';
import { perSession } from './present';

const moment = 300;
const requests = perSession(() => ({
  next: undefined as Promise<void> | undefined,
  sent: 0,
  changes: 0,
  raisedAt: 0,
}));

/** The number on the bell and on the app's icon. */
export function setNotificationCount(count: number) {
  requests().changes += 1;
  if (count > (getState().unReadNotificationCount ?? 0)) requests().raisedAt = Date.now();
  dispatch(setUnreadNotificationCount(count));
  void badge.set(count);
}

/**
 * Raises the number on the app's icon for a push. What it tells of mostly came over the socket a moment before, and was
 * counted then; of a chat message only the push raises it.
 */
export async function countPush(type?: string) {
  const hasJustRisen = Date.now() - requests().raisedAt < 10_000;
  if (type === 'message' || !hasJustRisen) await badge.change(1);
}

export function incrementOrDecrementCount(direction: '+' | '-' = '+') {
  const count = getState().unReadNotificationCount ?? 0;
  setNotificationCount(direction === '+' ? count + 1 : Math.max(0, count - 1));
}

/**
 * Asks for both unread counts, once for all who want them in the same moment: one message makes several do so. A reply
 * that a newer request has overtaken is dropped; one that a notice has overtaken is asked for again.
 */
export function getChatCount(): Promise<void> {
  const session = requests();
  session.next ??= new Promise(resolve => setTimeout(resolve, moment)).then(async () => {
    session.next = undefined;
    if (session !== requests()) return; // it has ended meanwhile
    const own = ++session.sent;
    const { changes } = session;
    const reply = await call(memberInit, undefined, { checkAuth: true });
    if (!succeeded(reply) || own !== session.sent) return;
    if (changes !== session.changes) return getChatCount();
    dispatch(setCounts(reply.unread_notification_count ?? 0, reply.unread_message_count ?? 0));
  });
  return session.next;
}
