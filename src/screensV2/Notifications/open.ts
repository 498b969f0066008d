import { currentTab, type Entry, entry, openTab, resetAll, type TabKey, tab } from '@/core/navigation';
import { badge } from '@/core/platform/badge';
import type { PushMessage } from '@/core/platform/push';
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
  if (!data || !open(subjectOfPush(data), home)) return;
  if (data.notification_id) void markRead(data.notification_id);
}

/** Opens what a row of the list is about; false when it leads nowhere. */
export const actionByType = (item: NotificationItem) => open(subjectOfRow(item), currentTab() ?? home);

function open(subject: Subject, here: Entry) {
  const target = targetOf(subject, here);
  if (!target) return false;
  const [first] = target.screens;
  if (target.sideBar) dispatch(setSideBarScreen(target.sideBar));
  if (target.keepsHistory && first) openTab(first.screen as TabKey, ...(first.stack ?? []));
  else resetAll(target.screens);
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
