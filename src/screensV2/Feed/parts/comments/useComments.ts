import { useRef, useState } from 'react';

import { askYesNo, showError } from '@/core/feedback';
import { usePagedList } from '@/core/lists/usePagedList';
import { useLiveEvents } from '@/core/live/useLiveEvents';
import { isSame } from '@/core/records/isSame';
import { call, succeeded } from '@/core/server';
import { useApp } from '@/core/store';
import { oneAtATime } from '@/core/turns/turns';

import type { FeedActionEvent, FeedComment, FeedPost } from '../../records';
import { commentPage, deleteComment } from './api';
import { applyCommentEvent } from './commentEvents';
import { editRow, joinReplies, renewRows } from './commentRows';
import { likeAndTell } from './likeAndTell';

export type Comments = ReturnType<typeof useComments>;

const pageSize = 10;

/**
 * The comments of one post. What members do to them, this one included, comes back from the feed's room and is
 * shown then; only a heart changes at once.
 */
export function useComments(post: FeedPost) {
  const feed_id = post._id;
  const memberId = useApp(state => state.member?._id);
  const [loadingReplies, setLoadingReplies] = useState<string[]>([]);
  const [isDeleting, setIsDeleting] = useState(false);
  const early = useRef<FeedActionEvent[]>([]); // what the first page may not know yet
  const deleted = useRef(new Set<string>());

  const apply = (rows: FeedComment[], event: FeedActionEvent) => applyCommentEvent(rows, event, memberId);
  const list = usePagedList({
    of: feed_id,
    load: page => call(commentPage, { page, feed_id }),
    rows: reply => early.current.splice(0).reduce(apply, reply.comment ?? []),
    pages: reply => reply.total_pages,
    pageSize,
    onFailed: showError,
  });

  const change = (event: FeedActionEvent) => {
    if (!isSame(event.feed_id, feed_id) || !event.action.includes('comment')) return;
    if (list.state === 'loading') early.current.push(event);
    if (event.comment && event.action.startsWith('delete_')) deleted.current.add(event.comment);
    if (event.comment && event.action === 'delete_comment') list.remove(event.comment);
    list.change(rows => apply(rows, event));
  };

  const remaining = (rows: FeedComment[] = []) => rows.filter(row => !deleted.current.has(row._id));
  const askReplies = async (commentId: string, page: number) => {
    const reply = await call(commentPage, { page, feed_id, parent_id: commentId });
    if (succeeded(reply)) {
      const replies = remaining(reply.comment).map(row => ({ ...row, parent_comment: commentId }));
      list.change(rows => editRow(rows, { _id: commentId }, row => joinReplies(row, page, replies)));
    }
    return reply;
  };

  /** Looks for what the room has not told, without a sign of it. */
  const renew = async (repliedTo?: string) => {
    if (list.state === 'failed') return list.reload();
    const reply = await call(commentPage, { page: 0, feed_id });
    if (!succeeded(reply)) return;
    const page = remaining(reply.comment);
    const isJoined = page.some(row => list.rows.some(held => isSame(held._id, row._id)));
    if (!isJoined && list.rows.length > 0) return list.reload();
    list.change(rows => renewRows(rows, page));
    const opened = list.rows.filter(row => row.child_comment?.length || isSame(row._id, repliedTo));
    await Promise.all(opened.map(row => askReplies(row._id, 0)));
  };
  // What happened while the connection was lost is told to nobody afterwards
  useLiveEvents({ connect: () => void renew() });

  /** As with posts, one press at a time: a second one, sent beside the first, could arrive before it. */
  const like = (comment: FeedComment) =>
    oneAtATime(`like ${comment._id}`, async () => {
      const { is_liked = false } = comment;
      const show = (isLiked: boolean) =>
        list.change(rows => editRow(rows, comment, row => ({ ...row, is_liked: isLiked })));
      show(!is_liked);
      const event = await likeAndTell(feed_id, comment);
      // The room may leave its sender out
      if (event) change(event);
      else show(is_liked);
    });

  const remove = async ({ _id, parent_comment }: FeedComment) => {
    if (!(await askYesNo('Confirmation', 'Are you sure you want to delete this comment?'))) return;
    setIsDeleting(true);
    const reply = await call(deleteComment, { commentId: _id });
    setIsDeleting(false);
    if (!succeeded(reply)) return showError(reply);
    if (deleted.current.has(_id)) return;
    const action = parent_comment ? 'delete_comment_reply' : 'delete_comment';
    change({ action, feed_id, comment: _id, action_response: { comment: { _id: parent_comment } } });
  };

  return {
    list,
    loadingReplies,
    isDeleting,
    change,
    renew,
    like,
    remove,
    loadReplies: async ({ _id, child_comment = [] }: FeedComment) => {
      setLoadingReplies(ids => [...ids, _id]);
      const reply = await askReplies(_id, Math.floor(child_comment.length / pageSize));
      setLoadingReplies(ids => ids.filter(id => id !== _id));
      if (!succeeded(reply)) showError(reply);
    },
  };
}
