import { call, type Reply, succeeded } from '@/core/server';
import { getState } from '@/core/store';
import { convertTimezoneForTimeV2 } from '@/core/time/zones';

import { feedPage, homePage } from '../../api';
import type { FeedPost, FeedScope } from '../../records';
import { isArrived, isVersionOf } from '../../unanswered';
import type { Draft } from './draft';

/**
 * The connection can end after the server has taken a post and before it could say so. The post that is there then;
 * none when it has not arrived, or when the member has written another one since.
 */
export async function findArrived(
  { unanswered, postDescription }: Draft,
  scope: FeedScope,
): Promise<Reply<{ post?: FeedPost }>> {
  if (!unanswered || !isVersionOf(postDescription, unanswered.text)) return { code: 200, message: '' };
  const isInStrip = unanswered.postType === 'win' && scope.title === 'general';
  const reply: Reply<{ feeds?: FeedPost[]; win_feed?: FeedPost[] }> = isInStrip
    ? await call(homePage, undefined)
    : await call(feedPage, { page: 0, scope });
  if (!succeeded(reply)) return reply;
  const post = (reply.win_feed ?? reply.feeds)?.find(
    ({ is_self, feed_type, description, createdAt }) =>
      is_self &&
      feed_type === unanswered.feedType &&
      isArrived(unanswered, description, convertTimezoneForTimeV2(createdAt, getState())),
  );
  return { code: 200, message: '', post };
}
