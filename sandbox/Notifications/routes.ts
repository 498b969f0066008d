import { digits } from '../server/fields.ts';
import { member, Refusal } from '../server/routes.ts';
import { notificationsOf, unreadCount } from './notify.ts';

member(
  'GET',
  'api/feeds/notification_list_with_pagination',
  { query: { page: digits, limit: digits } },
  ({ world, member: self, query }) => {
    const own = notificationsOf(world, self._id);
    const limit = Number(query['limit']);
    const from = Number(query['page']) * limit;
    return {
      notification_array: own
        .slice(from, from + limit)
        .map(item => ({ ...item, detailed_description: undefined })),
      total_notification_count: own.length,
      unread_notification_count: unreadCount(world, self._id),
    };
  },
);

member('GET', 'api/feeds/read_all_notification', {}, ({ world, member: self }) => {
  for (const item of notificationsOf(world, self._id)) item.is_seen = true;
});

member('GET', 'api/feeds/read_notification_by_id/:id', {}, ({ world, member: self, params }) => {
  const item = notificationsOf(world, self._id).find(one => one._id === params['id']);
  if (!item) throw new Refusal(404, 'This notification is no longer there');
  item.is_seen = true;
  return { notification: item };
});

member('DELETE', 'api/member/delete_member_notification/all', {}, ({ world, member: self }) => {
  notificationsOf(world, self._id).length = 0;
});

member('DELETE', 'api/member/delete_member_notification/:id', {}, ({ world, member: self, params }) => {
  const own = notificationsOf(world, self._id);
  const at = own.findIndex(one => one._id === params['id']);
  if (at < 0) throw new Refusal(404, 'This notification is no longer there');
  own.splice(at, 1);
});
