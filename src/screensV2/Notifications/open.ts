import { currentScreen, currentTab, type Entry, entry, leadTo, tab } from '@/core/navigation';
import { badge } from '@/core/platform/badge';
import type { PushData, PushMessage } from '@/core/platform/push';
import { isSame } from '@/core/records/isSame';
import { call, succeeded } from '@/core/server';
import { getChatCount } from '@/core/session/counts';
import { dispatch, getState, setSideBarScreen, setUnreadNotificationCount } from '@/core/store';

import { api_read_single_notification } from './api';
import type { NotificationItem } from './records';
import { type Subject, subjectOfPush, subjectOfRow } from './subject';
import { targetOf } from './targets';
import { isFirstReading } from './unread';

const home = tab('navigator_MissonControl', [entry('missionControlScreen')]);

/** Follows a pressed notice to what it is about, and marks it as read. */
export function notificationHandler({ data }: PushMessage) {
  if (!data || !(isBeingRead(data) || open(subjectOfPush(data), home))) return;
  if (data.notification_id) void markRead(data.notification_id);
}

/** Whether the notice tells of the conversation that is on the screen. */
const isBeingRead = ({ chat_id }: PushData) =>
  isSame(chat_id, getState().chatScreenId || undefined) && currentScreen() === 'chatMessagesOld';

/** Opens what a row of the list is about; false when it leads nowhere. */
export const actionByType = (item: NotificationItem) => open(subjectOfRow(item), currentTab() ?? home);

function open(subject: Subject, here: Entry) {
  const target = targetOf(subject, here);
  if (!target) return false;
  if (target.sideBar) dispatch(setSideBarScreen(target.sideBar));
  leadTo(target.screens);
  return true;
}

async function markRead(notificationId: string) {
  const reply = await call(api_read_single_notification, notificationId);
  if (!succeeded(reply)) return;
  if (isFirstReading(notificationId)) {
    dispatch(setUnreadNotificationCount(Math.max(0, (getState().unReadNotificationCount ?? 0) - 1)));
    void badge.change(-1);
  }
  // It may have been read on another device before: the server knows
  await getChatCount();
}
