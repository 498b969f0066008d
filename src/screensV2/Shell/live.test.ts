import { unreadAfter } from './live';

const me = 'member-maya';
const other = 'member-daniel';

// Every case starts with 4 unread notifications
const cases: [event: string, payload: object, unread: number | undefined, why?: string][] = [
  ['new_notification_receiver', { action_response: { unread_notification_count: 0 } }, 0],
  [
    'new_notification_receiver',
    { action_response: { unread_notification_count: '9' } },
    5,
    'a text is no number',
  ],
  ['new_notification_receiver', { action: 'feedunlike' }, 3],
  ['new_notification_receiver', { action: 'feedlike' }, 5],
  ['reminder_event', { notification_users: [{ user_id: me, unread_notification_count: 30 }] }, 5],
  ['reminder_event', { notification_users: [{ user_id: me }] }, undefined],
  ['reminder_event', { notification_users: [{ user_id: other, unread_notification_count: 3 }] }, undefined],
  [
    'reminder_event_for_client',
    {
      notification_array: [
        { notification_recievers: [{ user_id: other }, { user_id: me }] },
        { notification_recievers: [{ user_id: other }] },
        { notification_recievers: [{ user_id: me }] },
        {},
      ],
    },
    6,
    'one for each notification that names the member',
  ],
  ['new_notification_receiver_for_client', of([{ _id: other }, { _id: me }]), 5],
  ['new_notification_receiver_for_client', of(7), undefined, 'no list'],
  ['goal_stetement_event_reciever', {}, 5],
  ['mention_user_event_trigger', mentioned(me, 0), 0],
  ['mention_user_event_trigger', mentioned(me, -1), undefined],
  ['comment_mention_user_event_trigger', mentioned(me, 12), 12],
  ['comment_mention_user_event_trigger', mentioned(other, 12), undefined],
];

test.each(cases)('%s %j makes 4 unread notifications %s %s', (event, payload, unread) => {
  expect(unreadAfter[event]?.(payload, 4, me)).toBe(unread);
});

test('taking back never leads below 0, and an event without fields harms nothing', () => {
  expect(unreadAfter['new_notification_receiver']?.({ action: 'delete_comment' }, 0, me)).toBe(0);
  for (const count of Object.values(unreadAfter)) expect(() => count({}, 4, me)).not.toThrow();
});

function of(unread_notification_count: unknown) {
  return { data: { action_response: { unread_notification_count } } };
}
function mentioned(user_id: string, unread_notification_count: number) {
  return { action_response: { notification_users: [{ user_id, unread_notification_count }] } };
}
