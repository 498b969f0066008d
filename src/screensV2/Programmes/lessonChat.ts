import { isSame } from '@/core/records/isSame';
import { call, succeeded } from '@/core/server';
import { type ChatSource, chatAuthor } from '@/screensV2/LiveComments';

import { lessonChat } from './api';

/** The live chat of a lesson. */
export const chatOfLesson = (lesson_id: string): ChatSource => ({
  id: lesson_id,
  look: { pinnedHeight: 250, likesPerPage: 10, hasShortNames: true, canSavePictures: true },
  follows: 'comments and replies',
  withoutKeyboard: 'closes',
  pill: { quietFor: 5000 },
  alertTitles: { wordless: 'Alert', picture: 'Alert' },
  sparesSession: true,
  load: async () => {
    const reply = await call(lessonChat, lesson_id);
    if (!succeeded(reply)) return reply;
    const {
      kestrix_event_category_video_chat: comments,
      kestrix_event_category_video_featured_chat: featured,
    } = reply;
    return { ...reply, comments, featured, pages: 1 };
  },
  room: { join: 'live_event_room', with: lesson_id },
  events: {
    received: 'lesson_message_receiver',
    updated: 'lesson_message_update_receiver',
    deleted: 'lesson_chat_message_delete_receiver',
    acted: 'live_event_message_like_receiver',
    pinned: 'lesson_make_message_featured_unfeatured_receiver',
  },
  // Nobody leaves a lesson's room: the lessons before this one are still heard
  isOwn: ({ lesson_id: id, event_id = lesson_id }: { lesson_id?: string; event_id?: string }) =>
    isSame(id ?? event_id, lesson_id),
  deletesPictures: true,
  send: (sent, parent_message) => [
    'lesson_message_event',
    { lesson_id, ...sent, member: { ...chatAuthor(), parent_message }, parent_message },
  ],
  update: ({ _id: comment_id }, sent) => [
    'lesson_message_update',
    { event_id: lesson_id, comment_id, ...sent },
  ],
  remove: ({ _id: comment_id }) => ['lesson_chat_message_delete', { comment_id, event_id: lesson_id }],
  like: ({ _id: comment_id, video_id, parent_message }) => [
    'live_event_message_like',
    { event_id: lesson_id, video_id, member: chatAuthor(), comment_id, parent_message },
  ],
});
