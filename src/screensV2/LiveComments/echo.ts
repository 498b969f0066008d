import { isSame } from '@/core/records/isSame';

import type { LiveChatComment } from './records';
import type { Told } from './source';

/** What the member has told the room, and the room has not repeated yet. */
export type Unheard = {
  told: Told[];
  /** The comments that were there before. */
  known: Set<string>;
};

type Rows = LiveChatComment[];
type Fields = { comment_id?: string; message?: string; parent_message?: string };

const fieldsOf = ([, payload]: Told) => payload as Fields;
/** Only what changes a comment names it. */
const isNew = (told: Told) => fieldsOf(told).comment_id === undefined;
const withReplies = (rows: Rows) => rows.flatMap(row => [row, ...(row.replies ?? [])]);
export const idsOf = (rows: Rows) => new Set(withReplies(rows).map(({ _id }) => String(_id)));

/** The room repeats a comment of the member: that one has arrived. */
export function hear(
  { told, known }: Unheard,
  kind: 'received' | 'updated',
  comment: LiveChatComment,
): Unheard {
  const { _id, message } = comment;
  const isIt = (one: Told) => (kind === 'received' ? isNew(one) : isSame(fieldsOf(one).comment_id, _id));
  // The server may have changed the words: then it is the oldest
  const heard = told.find(one => isIt(one) && fieldsOf(one).message === message) ?? told.find(isIt);
  return { told: told.filter(one => one !== heard), known: new Set([...known, String(_id)]) };
}

/**
 * What a dead connection has swallowed, as the newest comments tell. Where they don't reach back to what was there
 * before, nobody knows: a comment must not stand there twice.
 */
export function lostOf({ told, known }: Unheard, newest: Rows, ownId?: string): Told[] {
  const ids = idsOf(newest);
  const reachesBack = known.size === 0 || [...known].some(id => ids.has(id));
  const arrived = withReplies(newest).filter(
    ({ _id, member }) => isSame(member?._id, ownId) && !known.has(String(_id)),
  );
  // They go out one after another: what is missing are the last ones
  const missing = told.filter(isNew).slice(arrived.length);
  return told.filter(one => {
    const { parent_message: parent } = fieldsOf(one);
    if (!isNew(one)) return true;
    return reachesBack && missing.includes(one) && (!parent || ids.has(String(parent)));
  });
}
