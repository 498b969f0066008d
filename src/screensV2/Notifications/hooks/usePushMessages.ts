import { useEffect } from 'react';

import { badge } from '@/core/platform/badge';
import { type PushMessage, push } from '@/core/platform/push';
import { getState } from '@/core/store';

import { notificationHandler } from '../open';

/** While the tabs are there: shows the messages that arrive, and follows those that the member presses. */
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
  // The member reads that conversation in this moment
  if (message.data?.['chat_id'] && message.data['chat_id'] === getState().chatScreenId) return;
  void badge.change(1);
  if (message.title || message.body) void push.show(message);
}
