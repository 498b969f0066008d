import {
  addComment,
  chatOf,
  chatPage,
  commentFor,
  ownComment,
  type StoredComment,
  turnLike,
} from '../LiveComments/store.ts';
import { digits } from '../server/fields.ts';
import { onEvent } from '../server/live.ts';
import { type MemberCall, member } from '../server/routes.ts';
import { adminClock } from '../server/time.ts';
import type { World } from '../server/world.ts';

const hall = [
  ['member-sofia', 'Welcome to the summit! Write where you are watching from.'],
  ['member-kenji', 'Osaka, and it is nearly midnight here.'],
  ['member-elena', 'In the third row, with cold hands and a warm coat.'],
  ['member-maya', 'London. The sound is very good.'],
] as const;

const practice = [
  ['member-arjun', 'Try the first one standing up. It changes everything.'],
  ['member-maya', 'I did it in the lift, and nobody noticed.'],
] as const;

const talks: Record<string, readonly (readonly string[])[]> = {
  'video-summit': hall,
  'bonus-first-breath': practice,
  // The chat of a whole day, in more than one page
  'category-first-day': Array.from({ length: 45 }, (_, i) => [
    hall[i % hall.length]?.[0] ?? '',
    i === 0 ? 'Good morning, everybody!' : `Written on the first day (${i + 1})`,
  ]),
};

const chatFor = (world: World, video_id: string) =>
  chatOf(world, video_id, () =>
    (talks[video_id] ?? []).map(
      ([author = '', message = ''], i): StoredComment => ({
        _id: `${video_id}-comment-${i}`,
        video_id,
        author,
        message,
        file_url: i === 2 ? 'photos/summit_thumb.jpg' : '',
        createdAt: adminClock(new Date(world.now().getTime() - (60 - i) * 60_000)),
        likes: i === 0 ? ['member-arjun', 'member-elena', 'member-tom'] : [],
        isPinned: i === 0,
      }),
    ),
  );

const query = { page: digits, limit: digits };

function comments({ world, member: self, params, query: asked }: MemberCall) {
  const chat = chatFor(world, params['id'] ?? '');
  const { comments: rows, featured } = chatPage(world, chat, self._id, Number(asked['page']));
  return { kestrix_event_category_video_chat: rows, kestrix_event_category_video_featured_chat: featured };
}
member('GET', 'api/kestrix_event_category_video_chat/v1/:id', { query }, comments);
member('GET', 'api/kestrix_event_category_video_chat/chat/list/mentorship_video/:id', { query }, comments);

member(
  'GET',
  'api/kestrix_event_category_video_chat/existing_chat/list/:id',
  { query },
  ({ world, member: self, params, query: asked }) => {
    const chat = chatFor(world, params['id'] ?? '');
    const [from, size] = [Number(asked['page']) * Number(asked['limit']), Number(asked['limit'])];
    const seen = (rows: StoredComment[]) => rows.map(one => commentFor(world, chat, one, self._id));
    return {
      kestrix_event_category_video_chat: seen(chat.slice(from, from + size)),
      kestrix_event_category_video_featured_chat: seen(chat.filter(({ isPinned }) => isPinned)),
      total_pages: Math.ceil(chat.length / size),
    };
  },
);

onEvent('live_event_room_for_mentorship', (id: string, { socket }) => void socket.join(`room:${id}`));
onEvent('live_event_room_for_leave_mentorship', (id: string, { socket }) => void socket.leave(`room:${id}`));

type Sent = {
  event_id?: string;
  video_id: string;
  message: string;
  file_url: string;
  parent_message?: string;
};
type Changed = { event_id?: string; comment_id: string; message: string; file_url: string };

const delivered = (world: World, chat: StoredComment[], comment: StoredComment) => ({
  comment_id: commentFor(world, chat, comment, ''),
  parent_message: comment.parent,
});

type Names = { send: string; update: string; remove: string; received: string };

/** Both kinds of chat work alike; a portal's room is the portal, a bonus video's the video itself. */
function hear({ send, update, remove, received }: Names, isManagedByStaff = false) {
  onEvent(send, (sent: Sent, { world, live, member: self }) => {
    const { event_id, video_id, message, file_url, parent_message: parent } = sent;
    const chat = chatFor(world, video_id);
    const comment = addComment(world, chat, { author: self._id, message, file_url, parent, video_id });
    live.toRoom(event_id ?? video_id, received, delivered(world, chat, comment));
  });
  onEvent(update, (sent: Changed, { world, live, member: self }) => {
    const found = ownComment(world, sent.comment_id, self._id, isManagedByStaff);
    if (!found) return;
    Object.assign(found.comment, { message: sent.message, file_url: sent.file_url });
    const { chat, comment } = found;
    const room = sent.event_id ?? comment.video_id ?? '';
    live.toRoom(room, `${update}_receiver`, delivered(world, chat, comment));
  });
  onEvent(remove, (sent: Changed & { video_id?: string }, { world, live, member: self }) => {
    const found = ownComment(world, sent.comment_id, self._id, isManagedByStaff);
    if (!found) return;
    found.chat.splice(found.chat.indexOf(found.comment), 1);
    live.toRoom(sent.event_id ?? sent.video_id ?? '', `${remove}_receiver`, {
      comment_id: sent.comment_id,
    });
  });
}
hear({
  send: 'live_event_message',
  update: 'live_event_message_update',
  remove: 'live_event_message_delete',
  received: 'live_event_message_receiver',
});
hear(
  {
    send: 'mentorship_video_message_event',
    update: 'mentorship_video_message_update',
    remove: 'mentorship_video_message_delete',
    received: 'mentorship_video_message_receiver',
  },
  true,
);

type Liked = { video_id: string; comment_id: string; parent_message?: string };

onEvent('mentorship_video_message_like', (sent: Liked, { world, live, member: self }) => {
  const told = turnLike(world, sent, self._id);
  if (told) live.toRoom(sent.video_id, 'mentorship_video_message_like_receiver', told);
});
