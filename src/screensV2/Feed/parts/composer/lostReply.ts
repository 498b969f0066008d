import { call, type Reply, succeeded } from '@/core/server';
import { getState } from '@/core/store';
import { convertTimezoneForTimeV2 } from '@/core/time/zones';

import { feedPage, homePage } from '../../api';
import type { FeedPost, FeedScope } from '../../records';
import { withPlainLineEnds } from '../../segments';
import type { Draft } from './draft';

/** A new post that was sent without an answer. */
export type Unanswered = { draft: Draft; sentAt: number };

/** The clocks of the device and the server may differ by so much. */
const tolerance = 5 * 60_000;

/**
 * The connection can end after the server has taken a post and before it could say so. The post that is there then;
 * none when it has not arrived.
 */
export async function findArrived(
  { draft, sentAt }: Unanswered,
  scope: FeedScope,
): Promise<Reply<{ post?: FeedPost }>> {
  const isInStrip = draft.postType === 'win' && scope.title === 'general';
  const reply: Reply<{ feeds?: FeedPost[]; win_feed?: FeedPost[] }> = isInStrip
    ? await call(homePage, undefined)
    : await call(feedPage, { page: 0, scope });
  if (!succeeded(reply)) return reply;
  const post = (reply.win_feed ?? reply.feeds)?.find(
    ({ is_self, feed_type, description = '', createdAt }) =>
      is_self &&
      feed_type === draft.feedType &&
      withPlainLineEnds(description).trim() === draft.postDescription.trim() &&
      Number(convertTimezoneForTimeV2(createdAt, getState())) > sentAt - tolerance,
  );
  return { code: 200, message: '', post };
}
