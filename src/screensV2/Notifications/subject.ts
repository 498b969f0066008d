import type { PushData } from '@/core/platform/push';

import type { ModuleInfo, NotificationItem } from './records';

/** What a notification is about, however it reached the member. A missing group could not be read. */
export type Subject = {
  cameAs: 'push' | 'row';
  type: string;
  notificationId: string;
  chatId: string;
  ticketId: string;
  postId: string;
  /** Where the post lives: "event", "program", "mission", or else the community feed. */
  community: string;
  /** The portal or programme of that community, the payment request, or the entry of a history. */
  moduleId: string;
  programSlug: string;
  occurrence?: { iteration_id: string; event_id: string };
  mission?: { missionId: string; levelId: string; scheduleId: string };
  recording?: { sessionId: string; sessionTitle: string; id: string; title: string };
};

const paymentRequest = 'pending_payment_request_reminder';

export const feedTypes = [
  'commentlike',
  'addcomment',
  'feedlike',
  'gratitude',
  'add_comment',
  'add_comment_reply',
  'addcommentreply',
  'feed_mentioned',
  'feed_comment_mentioned',
  'poll_answer',
  'survey_answer',
];

/** All that is told about a goal statement leads to it. */
const typeIn = (type = '') => (type.includes('goal_statement') ? 'goal_statement' : type);

/** Reads the data of a push: its groups are JSON texts. */
export function subjectOfPush(data: PushData): Subject {
  const type = typeIn(data.type);
  const event = decoded<{ _id?: string; event_id?: string; module_info?: ModuleInfo }>(data.event_data);
  const info = decoded<ModuleInfo>(data.module_info);
  return {
    cameAs: 'push',
    type,
    notificationId: data.notification_id ?? '',
    chatId: data.chat_id ?? '',
    ticketId: data.support_ticket ?? '',
    postId: data.feed_id ?? '',
    community: data.tab_type ?? '',
    moduleId: (feedTypes.includes(type) ? data.event_id : data.module_id) ?? '',
    programSlug: data.program_slug ?? '',
    occurrence: event && { iteration_id: event._id ?? '', event_id: event.event_id ?? '' },
    mission: missionIn(type, feedTypes.includes(type) ? info : event?.module_info),
    recording: recordingIn(info),
  };
}

/** Reads a row of the list: what it lacks is empty. */
export function subjectOfRow(item: NotificationItem): Subject {
  const info = item.module_info ?? {};
  const type = typeIn(item.type === paymentRequest ? paymentRequest : item.notification_type);
  return {
    cameAs: 'row',
    type,
    notificationId: item._id,
    chatId: item.message?.chat_id ?? '',
    ticketId: item.support_ticket ?? '',
    postId: item.feeds?._id ?? '',
    community: item.tab_type ?? '',
    moduleId: item.module_id ?? '',
    programSlug: info.program_slug ?? '',
    occurrence: { iteration_id: item.iteration_id ?? '', event_id: item.event_id ?? '' },
    mission: missionIn(type, info),
    recording: recordingIn(info),
  };
}

/** A post names its mission otherwise than a mission day does. */
const missionIn = (type: string, info: ModuleInfo | undefined) =>
  info && {
    missionId: (feedTypes.includes(type) ? info.mission_id : info._id) ?? '',
    levelId: info.level_id ?? '',
    scheduleId: info.other_id ?? '',
  };

const recordingIn = (info: ModuleInfo | undefined) =>
  info && {
    sessionId: info.session_id ?? '',
    sessionTitle: info.session_title ?? '',
    id: info.recording_slug ?? '',
    title: info.recording_title ?? '',
  };

function decoded<Value extends object>(text: string | undefined) {
  try {
    const value = JSON.parse(text ?? '') as unknown;
    return typeof value === 'object' && value !== null ? (value as Value) : undefined;
  } catch {
    return undefined;
  }
}
