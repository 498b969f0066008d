import { isSame } from '@/core/records/isSame';
import { call, type Reply, succeeded } from '@/core/server';
import {
  type ChatLook,
  type ChatPage,
  type ChatSource,
  chatAuthor,
  type LiveChatComment,
  type PastChat,
} from '@/screensV2/LiveComments';

import { bonusChat, type ChatReply, categoryChat, portalChat } from './api';

const pageOf = (reply: Reply<ChatReply>, pages?: number): Reply<ChatPage> =>
  succeeded(reply)
    ? {
        code: reply.code,
        message: reply.message,
        comments: reply.kestrix_event_category_video_chat,
        featured: reply.kestrix_event_category_video_featured_chat,
        pages: pages ?? reply.total_pages,
      }
    : reply;

/** Rooms also hear of other videos. Only new comments say so; the other events name a comment that is here or isn't. */
const isAbout =
  (videoId: string) =>
  ({ comment_id: comment }: { comment_id?: LiveChatComment | string }) =>
    typeof comment !== 'object' || isSame(comment.video_id ?? videoId, videoId);

const look: ChatLook = {
  pinnedHeight: 100,
  likesPerPage: 10,
  hasShortNames: true,
  canSavePictures: true,
};

/** The live chat of a portal's feature video. */
export const chatOfPortal = (event_id: string, video_id: string): ChatSource => ({
  id: video_id,
  look,
  follows: 'comments',
  withoutKeyboard: 'closes',
  pill: { quietFor: 5000 },
  sparesSession: true,
  load: async () => pageOf(await call(portalChat, video_id), 1),
  room: { join: 'live_event_room', with: event_id },
  events: {
    received: 'live_event_message_receiver',
    updated: 'live_event_message_update_receiver',
    deleted: 'live_event_message_delete_receiver',
    acted: 'live_event_message_like_receiver',
    pinned: 'make_message_featured_unfeatured_receiver',
  },
  isOwn: isAbout(video_id),
  deletesPictures: true,
  send: (sent, parent_message) => [
    'live_event_message',
    { event_id, video_id, ...sent, member: { ...chatAuthor(), parent_message }, parent_message },
  ],
  update: ({ _id: comment_id }, sent) => ['live_event_message_update', { event_id, comment_id, ...sent }],
  remove: ({ _id: comment_id }) => ['live_event_message_delete', { comment_id, event_id }],
  like: ({ _id: comment_id, video_id: liked = video_id, parent_message }) => [
    'live_event_message_like',
    { event_id, video_id: liked, member: chatAuthor(), comment_id, parent_message },
  ],
});

/** The live chat of a bonus video. */
export const chatOfBonusVideo = (video_id: string): ChatSource => ({
  id: video_id,
  look: { ...look, hasNoTimes: true },
  follows: 'comments',
  withoutKeyboard: 'closes and answers nobody',
  pill: { quietFor: 5000, minVisible: 5 },
  load: async () => pageOf(await call(bonusChat, video_id), 1),
  room: {
    join: 'live_event_room_for_mentorship',
    leave: 'live_event_room_for_leave_mentorship',
    with: video_id,
  },
  events: {
    received: 'mentorship_video_message_receiver',
    updated: 'mentorship_video_message_update_receiver',
    deleted: 'mentorship_video_message_delete_receiver',
    acted: 'mentorship_video_message_like_receiver',
    pinned: bonusPinned,
  },
  isOwn: isAbout(video_id),
  deletesPictures: true,
  isManagedByStaff: true,
  send: (sent, parent_message) => [
    'mentorship_video_message_event',
    { video_id, ...sent, member: { ...chatAuthor(), parent_message }, parent_message },
  ],
  update: ({ _id: comment_id }, sent) => ['mentorship_video_message_update', { comment_id, ...sent }],
  remove: ({ _id: comment_id }) => ['mentorship_video_message_delete', { comment_id, video_id }],
  like: ({ _id: comment_id, parent_message }) => [
    'mentorship_video_message_like',
    { video_id, member: chatAuthor(), comment_id, parent_message },
  ],
});

export const bonusPinned = 'mentorship_video_make_message_featured_unfeatured_receiver';

/** What was said in a portal's category while it was live; nothing where the portal has no chat. */
export const chatOfCategory = (id: string, hasChat = false): PastChat => ({
  id,
  look: { ...look, hasLikeDates: true },
  load: async page =>
    hasChat ? pageOf(await call(categoryChat, { id, page })) : { code: 200, message: '', pages: 1 },
});
