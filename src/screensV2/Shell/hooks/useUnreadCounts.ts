import { useRef } from 'react';

import { useLiveEvents } from '@/core/live/useLiveEvents';
import { getChatCount, setNotificationCount } from '@/core/session/counts';
import { getState } from '@/core/store';

import { unreadAfter } from '../live';

const counters = Object.fromEntries(
  Object.entries(unreadAfter).map(([event, count]) => [
    event,
    (payload: Parameters<typeof count>[0] | undefined) => {
      const { member, unReadNotificationCount } = getState();
      const next = count(payload ?? {}, unReadNotificationCount ?? 0, member?._id ?? '');
      if (next !== undefined) setNotificationCount(next);
    },
  ]),
);

/** Keeps the numbers on bell, chat and app icon right while the session lasts. */
export function useUnreadCounts() {
  const hasMissed = useRef(false);
  useLiveEvents({
    ...counters,
    send_chat_message_receiver: getChatCount,
    delete_chat_message_receiver: getChatCount,
    disconnect: () => {
      hasMissed.current = true;
    },
    // What happened meanwhile, as each time the phone sleeps, was not heard
    connect: () => {
      if (hasMissed.current) void getChatCount();
      hasMissed.current = false;
    },
  });
}
