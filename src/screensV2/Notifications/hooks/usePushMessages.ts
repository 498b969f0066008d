import { useEffect } from 'react';

import { type PushMessage, push } from '@/core/platform/push';
import { countPush } from '@/core/session/counts';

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
  void countPush(message.data?.type);
  if (message.title || message.body) void push.show(message);
}
