import type { LocalFile } from '@/core/platform/upload';
import { isSame } from '@/core/records/isSame';
import { call, type Reply, succeeded } from '@/core/server';
import { getState } from '@/core/store';
import { convertTimezoneForTimeV3 } from '@/core/time/zones';

import { soundRanges } from '../../mentions';
import type { FeedActionEvent, FeedComment, MentionEntry } from '../../records';
import { isArrived, type Unanswered } from '../../unanswered';
import { addComment, commentPage, updateComment } from './api';

/** What the box is for besides a new comment. A reply to a reply belongs to the comment above both. */
export type Purpose = { mode: 'edit' | 'reply'; target: FeedComment; repliedReply?: FeedComment };
/** A picked one, or the key of the one that the edited comment has. */
export type Picture = LocalFile | string;
export type Draft = {
  text: string;
  mentions: MentionEntry[];
  purpose?: Purpose;
  picture?: Picture;
  /** The new comment as it was sent without an answer. */
  unanswered?: Unanswered;
  /** What was half-written when this was begun: it comes back afterwards. */
  before?: Draft;
};

/** A picked file may be gone when the thread is opened again; an edited comment then has its own picture. */
export const storable = ({ picture, before, ...written }: Draft): Draft => {
  const own = written.purpose?.mode === 'edit' ? written.purpose.target.image?.thumbnail_1 : undefined;
  return {
    ...written,
    picture: typeof picture === 'object' ? own : picture,
    before: before && storable(before),
  };
};

/** A comment whose answer got lost may be there: it must not stand there twice. None, when it has not arrived. */
export async function findArrived(
  feed_id: string,
  { purpose, unanswered }: Draft,
): Promise<Reply<{ comment?: FeedComment }>> {
  if (purpose?.mode === 'edit' || !unanswered?.text.trim()) return { code: 200, message: '' };
  const reply = await call(commentPage, { page: 0, feed_id, parent_id: purpose?.target._id });
  if (!succeeded(reply)) return reply;
  const state = getState();
  const comment = reply.comment?.find(
    ({ _id, message, comment_date_time: writtenAt, user_info_action_for: author }) =>
      isSame(author?.action_id, state.member?._id) &&
      isArrived(unanswered, _id, message, convertTimezoneForTimeV3(writtenAt, state)),
  );
  return { code: 200, message: '', comment };
}

/** `arrived` is this very comment, as an earlier try has left it with the server. */
export function write(postId: string, { text, mentions, purpose, picture }: Draft, arrived?: FeedComment) {
  const written = {
    message: text,
    mentioned_users: JSON.stringify(soundRanges(text, mentions)),
    image: typeof picture === 'object' ? picture : undefined,
  };
  const { mode, target } = purpose ?? {};
  const changed = mode === 'edit' ? target : arrived;
  if (!changed) return call(addComment, { ...written, feed: postId, parent_comment: target?._id });
  const is_image_deleted = (!!changed.image?.thumbnail_1 && !picture) || undefined;
  return call(updateComment, { ...written, commentId: changed._id, is_image_deleted });
}

/** What the room will say of a change, without its new picture, whose key only the server knows. */
export function editEvent(
  feed_id: string,
  { _id, parent_comment }: FeedComment,
  { text, mentions, picture }: Draft,
): FeedActionEvent {
  const comment = { _id, parent_comment, message: text, mentioned_users: mentions };
  return {
    action: 'edit_comment',
    feed_id,
    action_response: { comment: picture ? comment : { ...comment, image: {} } },
  };
}
