import { call, succeeded } from '@/core/server';
import { getState } from '@/core/store';
import { inTurn, noLimit, oneAtATime } from '@/core/turns/turns';

import { refused } from '../../actions';
import { pollAnswer } from '../../api';
import { announcePostChange } from '../../changes';
import type { FeedActionEvent } from '../../records';
import { pollDetails } from './api';

/**
 * Answers to one post go out one after another, so that an older reply never wins. A second press on the same
 * option is dropped while the first one is on its way.
 */
export const answerInTurn = (postId: string, optionId: string, send: () => Promise<void>) =>
  oneAtATime(`answer ${postId} ${optionId}`, () => inTurn(`answers ${postId}`, send), { limit: noLimit });

/** How often the room has told of a poll: what it says is newer than a reply that it has overtaken. */
const told = new Map<string, number>();
export function noteVote({ action, feed_obj }: FeedActionEvent) {
  if (action !== 'poll_answered' || !feed_obj) return;
  const id = String(feed_obj._id);
  told.set(id, (told.get(id) ?? 0) + 1);
}

/**
 * Votes in a poll, from its card or its sheet. A refused vote changes nothing and says nothing, unless the post is gone.
 * When only the answer was lost, the vote may count: a second press would take it back, so what holds now is asked.
 */
export const votePoll = (postId: string, optionId: string) =>
  answerInTurn(postId, optionId, async () => {
    const before = told.get(String(postId));
    const reply = await call(pollAnswer, { feed_id: postId, option_id: optionId });
    if (reply.code === 404) return refused(reply, postId);
    const feed_obj =
      reply.code === 'ERR_NETWORK' ? await askPoll(postId) : succeeded(reply) && reply.feed_obj;
    if (!feed_obj) return;
    const isOvertaken = told.get(String(postId)) !== before;
    const event: FeedActionEvent = {
      action: 'poll_answered',
      feed_obj: isOvertaken ? { ...feed_obj, poll_info: undefined } : feed_obj,
      action_by: { _id: getState().member?._id },
    };
    announcePostChange({ kind: 'acted', event });
  });

async function askPoll(postId: string) {
  const reply = await call(pollDetails, { postId });
  if (!succeeded(reply) || !reply.feed_obj) return undefined;
  const { feed_obj, options_array: options, selected_options } = reply;
  return { _id: feed_obj._id, poll_info: { ...feed_obj.poll_info, options }, selected_options };
}
