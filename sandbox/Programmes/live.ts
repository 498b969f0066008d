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
import { member, Refusal } from '../server/routes.ts';
import { adminClock } from '../server/time.ts';
import type { World } from '../server/world.ts';
import { programmes } from './store.ts';

const said = [
  ['member-elena', 'I watched it on the train. Ten minutes, four stations, one calm person.'],
  ['member-arjun', 'What do you do when you fall asleep? Asking for a friend.'],
  ['member-sofia', 'Then you needed sleep. Try it sitting up tomorrow, and before lunch.'],
  ['member-maya', 'The second exercise is harder than it looks.'],
] as const;

/** The first lesson of the calm mind has been talked about for a week. */
const seed = (world: World, lessonId: string): StoredComment[] =>
  lessonId === 'lesson-begin-where-you-are'
    ? said.map(([author, message], i) => ({
        _id: `lesson-comment-${i}`,
        author,
        message,
        file_url: i === 0 ? 'photos/track_thumb.jpg' : '',
        createdAt: adminClock(new Date(world.now().getTime() - (20 - i * 4) * 3_600_000)),
        likes: i === 2 ? ['member-arjun', 'member-elena'] : [],
        isPinned: i === 1,
        parent: i === 2 ? 'lesson-comment-1' : undefined,
      }))
    : [];

function chatFor(world: World, lessonId: string) {
  const lesson = programmes(world)
    .flatMap(({ lessons }) => lessons)
    .find(({ _id }) => _id === lessonId);
  if (!lesson?.is_chat_enable) throw new Refusal(404, 'This lesson has no chat');
  return chatOf(world, lessonId, () => seed(world, lessonId));
}

member(
  'GET',
  'api/kestrix_event_category_video_chat/chat/list/lesson/:id',
  { query: { page: digits, limit: digits } },
  ({ world, member: self, params, query }) => {
    const { comments, featured } = chatPage(
      world,
      chatFor(world, params['id'] ?? ''),
      self._id,
      Number(query['page']),
    );
    return {
      kestrix_event_category_video_chat: comments,
      kestrix_event_category_video_featured_chat: featured,
    };
  },
);

type Sent = { lesson_id: string; message: string; file_url: string; parent_message?: string };

onEvent('lesson_message_event', (sent: Sent, { world, live, member: self }) => {
  const { lesson_id, message, file_url, parent_message: parent } = sent;
  const chat = chatFor(world, lesson_id);
  const comment = addComment(world, chat, { author: self._id, message, file_url, parent });
  live.toRoom(lesson_id, 'lesson_message_receiver', {
    lesson_id,
    comment_id: commentFor(world, chat, comment, ''),
    parent_message: parent,
  });
});

type Changed = { event_id: string; comment_id: string; message: string; file_url: string };

onEvent('lesson_message_update', (sent: Changed, { world, live, member: self }) => {
  const { event_id, comment_id, message, file_url } = sent;
  const found = ownComment(world, comment_id, self._id);
  if (!found) return;
  Object.assign(found.comment, { message, file_url });
  live.toRoom(event_id, 'lesson_message_update_receiver', {
    event_id,
    comment_id: commentFor(world, found.chat, found.comment, ''),
  });
});

onEvent('lesson_chat_message_delete', (sent: Changed, { world, live, member: self }) => {
  const { event_id, comment_id } = sent;
  const found = ownComment(world, comment_id, self._id);
  if (!found) return;
  found.chat.splice(found.chat.indexOf(found.comment), 1);
  live.toRoom(event_id, 'lesson_chat_message_delete_receiver', { event_id, comment_id });
});

type Liked = { event_id: string; comment_id: string; parent_message?: string };

onEvent('live_event_message_like', (sent: Liked, { world, live, member: self }) => {
  const told = turnLike(world, sent, self._id);
  if (told) live.toRoom(sent.event_id, 'live_event_message_like_receiver', told);
});
