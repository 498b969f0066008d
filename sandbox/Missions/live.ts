import {
  addComment,
  chatOf,
  chatPage,
  commentFor,
  ownComment,
  type StoredComment,
  turnLike,
} from '../LiveComments/store.ts';
import { digits, text } from '../server/fields.ts';
import { onEvent } from '../server/live.ts';
import { member } from '../server/routes.ts';
import { adminClock } from '../server/time.ts';
import type { World } from '../server/world.ts';

const welcome = [
  ['member-sofia', 'Welcome, everybody! Write where you are today, and one word for how you feel. 🌿'],
  ['member-daniel', 'Lagos. Curious.'],
  ['member-elena', 'New York, very early. Awake, more or less.'],
  ['member-maya', 'London. Ready.'],
  [
    'member-arjun',
    'Pune, on the balcony. I did the exercise from the first session every morning, and on the third day I noticed that I was sorting while I was still asleep. Has that happened to anybody else, or is it only me?',
  ],
] as const;

/** The third session has been running for a while; sixty members have said hello there. */
function seed(world: World, moduleId: string): StoredComment[] {
  if (moduleId !== 'clear-3' && moduleId !== 'quest-clear-mind') return [];
  const many = [...world.members.keys()].slice(5);
  const hellos = Array.from({ length: 55 }, (_, i) => [
    many[i % many.length] ?? '',
    `Hello, I am here! (${i + 1})`,
  ]);
  return [...hellos, ...welcome].map(([author = '', message = ''], i) => ({
    _id: `${moduleId}-comment-${i}`,
    author,
    message,
    file_url: i === 56 ? 'photos/city_thumb.jpg' : '',
    createdAt: adminClock(new Date(world.now().getTime() - (70 - i) * 60_000)),
    isPinned: i === 55,
    likes: i === 55 ? many.slice(0, 12) : i === 59 ? ['member-sofia'] : [],
  }));
}

const chatFor = (world: World, moduleId: string) => chatOf(world, moduleId, () => seed(world, moduleId));

member(
  'POST',
  'api/live_general_chat/list',
  { query: { page: digits, limit: digits }, body: { user_id: text, module_id: text } },
  ({ world, member: self, query, body }) => {
    const chat = chatFor(world, String(body['module_id']));
    const { comments, featured, total } = chatPage(world, chat, self._id, Number(query['page']));
    return { chat_list: comments, featured_chat: featured, total_count: total };
  },
);

const roomOf = (moduleId: string) => `general/${moduleId}`;

onEvent('general_live_chat', (id: string, { socket }) => void socket.join(`room:${roomOf(id)}`));
onEvent('general_live_chat_leave', (id: string, { socket }) => void socket.leave(`room:${roomOf(id)}`));

type Sent = { module_id: string; message: string; file_url: string; parent_message?: string };

onEvent('send_live_chat_message', (sent: Sent, { world, live, member: self }) => {
  const { module_id, message, file_url, parent_message: parent } = sent;
  const chat = chatFor(world, module_id);
  const comment = addComment(world, chat, { author: self._id, message, file_url, parent });
  live.toRoom(roomOf(module_id), 'send_live_chat_message_receiver', {
    comment_id: commentFor(world, chat, comment, ''),
    parent_message: parent,
  });
});

type Changed = { comment_id: string; module_id?: string; message: string; file_url: string };

onEvent('update_live_chat_message', (sent: Changed, { world, live, member: self }) => {
  const found = ownComment(world, sent.comment_id, self._id);
  if (!found) return;
  Object.assign(found.comment, { message: sent.message, file_url: sent.file_url });
  // The event does not name its chat: it goes to everybody
  live.toAll('update_live_chat_message_receiver', {
    comment_id: commentFor(world, found.chat, found.comment, ''),
  });
});

onEvent('delete_live_chat_message', (sent: Changed, { world, live, member: self }) => {
  const found = ownComment(world, sent.comment_id, self._id);
  if (!found) return;
  found.chat.splice(found.chat.indexOf(found.comment), 1);
  live.toRoom(roomOf(sent.module_id ?? ''), 'delete_live_chat_message_receiver', {
    comment_id: sent.comment_id,
  });
});

type Liked = { module_id: string; comment_id: string; parent_message?: string };

onEvent('action_live_chat_message', (sent: Liked, { world, live, member: self }) => {
  const told = turnLike(world, sent, self._id);
  if (told) live.toRoom(roomOf(sent.module_id), 'action_live_chat_message_receiver', told);
});
