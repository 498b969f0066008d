import { useEffect } from 'react';

import { badge } from '@/core/platform/badge';
import { type PushMessage, push } from '@/core/platform/push';
import { hasJustRisen } from '@/core/session/counts';

import { notificationHandler } from '../open';

/** While the session lasts: shows the messages that arrive, and follows those that the member presses. */
export function usePushMessages() {
  useEffect(() => {
    void push.askPermission();
    const endMessages = push.onMessage(receive);
    const endTaps = push.onTap(notificationHandler);
    return () => {
      endMessages();
      endTaps();
    };
  }, []);
}

function receive(message: PushMessage) {
  // Of a chat message only the push raises it
  if (message.data?.type === 'message' || !hasJustRisen()) void badge.change(1);
  if (message.title || message.body) void push.show(message);
}
