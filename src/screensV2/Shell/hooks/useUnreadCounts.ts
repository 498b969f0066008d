import { useLiveEvents } from '@/core/live/useLiveEvents';
import { useReconnect } from '@/core/live/useReconnect';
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
  useLiveEvents({
    ...counters,
    send_chat_message_receiver: getChatCount,
    delete_chat_message_receiver: getChatCount,
  });
  useReconnect(() => void getChatCount());
}
