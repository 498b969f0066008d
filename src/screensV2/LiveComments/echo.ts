import { isSame } from '@/core/records/isSame';

import type { LiveChatComment } from './records';
import type { Told } from './source';

/** What the member has told the room, and the room has not repeated yet. */
export type Unheard = {
  told: Told[];
  /** The comments that were there before, with their content. */
  known: Map<string, string>;
};

type Rows = LiveChatComment[];
type Fields = { comment_id?: string; message?: string; file_url?: string; parent_message?: string };

const fieldsOf = ([, payload]: Told) => payload as Fields;
/** Only what changes a comment names it. */
const isNew = (told: Told) => fieldsOf(told).comment_id === undefined;
const withReplies = (rows: Rows) => rows.flatMap(row => [row, ...(row.replies ?? [])]);
const contentOf = ({ message = '', file_url = '' }: Fields) => `${file_url} ${message}`;
export const contentsOf = (rows: Rows) =>
  new Map(withReplies(rows).map(row => [String(row._id), contentOf(row)]));

/** The room repeats a comment of the member: that one has arrived. */
export function hear(
  { told, known }: Unheard,
  kind: 'received' | 'updated',
  comment: LiveChatComment,
): Unheard {
  const { _id, message } = comment;
  const isIt = (one: Told) => (kind === 'received' ? isNew(one) : isSame(fieldsOf(one).comment_id, _id));
  // The server may have changed the words: then it is the oldest
  const repeated = told.findIndex(one => isIt(one) && fieldsOf(one).message === message);
  const at = repeated < 0 ? told.findIndex(isIt) : repeated;
  // An earlier change of the same comment is over, too: told again, it would undo this one
  const isOver = (one: Told, i: number) => i === at || (kind === 'updated' && i < at && isIt(one));
  return {
    told: told.filter((one, i) => !isOver(one, i)),
    known: new Map([...known, [String(_id), contentOf(comment)]]),
  };
}

/**
 * What a dead connection has swallowed, as the newest comments tell. Where they don't reach back to what was there
 * before, nobody knows: a comment must not stand there twice.
 */
export function lostOf({ told, known }: Unheard, newest: Rows, ownId?: string): Told[] {
  const now = contentsOf(newest);
  const reachesBack = known.size === 0 || [...known.keys()].some(id => now.has(id));
  const arrived = withReplies(newest).filter(
    ({ _id, member }) => isSame(member?._id, ownId) && !known.has(String(_id)),
  );
  // They go out one after another: what is missing are the last ones
  const missing = told.filter(isNew).slice(arrived.length);
  /** Whether the comment still is as it was before this change. If it is neither, somebody has changed it since. */
  const isUndone = (one: Told) => {
    const id = String(fieldsOf(one).comment_id);
    const changes = told.filter(other => isSame(fieldsOf(other).comment_id, id));
    const steps = [known.get(id), ...changes.map(change => contentOf(fieldsOf(change)))];
    const reached = now.has(id) ? steps.lastIndexOf(now.get(id)) : -1;
    return reached >= 0 && changes.indexOf(one) >= reached;
  };
  return told.filter(one => {
    const { parent_message: parent } = fieldsOf(one);
    if (!isNew(one)) return isUndone(one);
    return reachesBack && missing.includes(one) && (!parent || now.has(String(parent)));
  });
}
