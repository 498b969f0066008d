import { call, type Reply, succeeded } from '@/core/server';
import { getState } from '@/core/store';
import { convertTimezoneForTimeV2 } from '@/core/time/zones';

import { feedPage, homePage } from '../../api';
import type { FeedPost, FeedScope } from '../../records';
import { isArrived } from '../../unanswered';
import type { Draft } from './draft';

/** The posts of this run that were answered. One of them may look like the one in doubt, as pictures without words do. */
const answered = new Set<string>();
export function noteAnswered(post?: FeedPost) {
  if (post) answered.add(String(post._id));
}

/**
 * The connection can end after the server has taken a post and before it could say so. The post that is there then;
 * none when it has not arrived.
 */
export async function findArrived(
  { unanswered }: Draft,
  scope: FeedScope,
): Promise<Reply<{ post?: FeedPost }>> {
  if (!unanswered) return { code: 200, message: '' };
  const isInStrip = unanswered.postType === 'win' && scope.title === 'general';
  const reply: Reply<{ feeds?: FeedPost[]; win_feed?: FeedPost[] }> = isInStrip
    ? await call(homePage, undefined)
    : await call(feedPage, { page: 0, scope });
  if (!succeeded(reply)) return reply;
  const post = (reply.win_feed ?? reply.feeds)?.find(
    ({ _id, is_self, feed_type, description, createdAt }) =>
      is_self &&
      !answered.has(String(_id)) &&
      (unanswered.id || feed_type === unanswered.feedType) &&
      isArrived(unanswered, _id, description, convertTimezoneForTimeV2(createdAt, getState())),
  );
  return { code: 200, message: '', post };
}
