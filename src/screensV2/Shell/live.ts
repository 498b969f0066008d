import { isSame } from '@/core/records/isSame';

/** The fields that the counters read; the server sends many more. */
type Payload = {
  action?: string;
  action_response?: { unread_notification_count?: unknown; notification_users?: unknown };
  notification_users?: unknown;
  notification_array?: unknown;
  data?: { action_response?: { unread_notification_count?: unknown } };
};
type Receiver = { _id?: string; user_id?: string; unread_notification_count?: unknown };
type Count = (payload: Payload, now: number, memberId: string) => number | undefined;

const listOf = <Row>(value: unknown) => (Array.isArray(value) ? (value as Row[]) : []);
const numberIn = (value: unknown) => (typeof value === 'number' ? value : undefined);
const countFor = (memberId: string, receivers: unknown) =>
  numberIn(listOf<Receiver>(receivers).find(one => isSame(one.user_id, memberId))?.unread_notification_count);

const mention: Count = (payload, _, memberId) => {
  const told = countFor(memberId, payload.action_response?.notification_users) ?? -1;
  return told > -1 ? told : undefined;
};

const takenBack = ['feedunlike', 'commentunlike', 'delete_comment', 'delete_comment_reply'];

/** What an event makes of the unread notifications: their new number, or nothing when it is for somebody else. */
export const unreadAfter: Record<string, Count> = {
  new_notification_receiver: ({ action = '', action_response }, now) =>
    numberIn(action_response?.unread_notification_count) ??
    (takenBack.includes(action) ? Math.max(0, now - 1) : now + 1),

  reminder_event: ({ notification_users }, now, memberId) =>
    countFor(memberId, notification_users) === undefined ? undefined : now + 1,

  reminder_event_for_client: ({ notification_array }, now, memberId) => {
    const own = listOf<{ notification_recievers?: unknown }>(notification_array).filter(one =>
      listOf<Receiver>(one.notification_recievers).some(receiver => isSame(receiver.user_id, memberId)),
    );
    return own.length > 0 ? now + own.length : undefined;
  },

  new_notification_receiver_for_client: ({ data }, now, memberId) => {
    const members = listOf<Receiver>(data?.action_response?.unread_notification_count);
    return members.some(one => isSame(one._id, memberId)) ? now + 1 : undefined;
  },

  goal_stetement_event_reciever: (_, now) => now + 1,
  mention_user_event_trigger: mention,
  comment_mention_user_event_trigger: mention,
};
