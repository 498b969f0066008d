import { call, succeeded } from '@/core/server';
import { getState } from '@/core/store';

import { pollAnswer } from '../../api';
import { announcePostChange } from '../../changes';

type Queue = { last: Promise<void>; waiting: Set<string> };
const queues = new Map<string, Queue>();

/**
 * Answers to one post go out one after another, so that an older reply never wins. A second press on the same
 * option is dropped while the first one is on its way.
 */
export function inTurn(postId: string, optionId: string, send: () => Promise<void>): Promise<void> {
  const queue = queues.get(postId) ?? { last: Promise.resolve(), waiting: new Set() };
  if (queue.waiting.has(optionId)) return queue.last;
  queues.set(postId, queue);
  queue.waiting.add(optionId);
  queue.last = queue.last.then(send).finally(() => {
    queue.waiting.delete(optionId);
    if (queue.waiting.size === 0) queues.delete(postId);
  });
  return queue.last;
}

/** Votes in a poll, from its card or its sheet. A refused vote changes nothing and says nothing. */
export const votePoll = (postId: string, optionId: string) =>
  inTurn(postId, optionId, async () => {
    const reply = await call(pollAnswer, { feed_id: postId, option_id: optionId });
    if (!succeeded(reply) || !reply.feed_obj) return;
    const event = {
      action: 'poll_answered' as const,
      feed_obj: reply.feed_obj,
      action_by: { _id: getState().member?._id },
    };
    announcePostChange({ kind: 'acted', event });
  });
