import { useEffect, useRef, useState } from 'react';

import { askYesNo } from '../feedback';
import { makeNotice } from '../pages/changes';
import { type Reply, succeeded } from '../server';
import { inTurn, noLimit } from '../turns/turns';
import { draftOf } from './drafts';
import { isSameForm } from './isSameForm';

/** Names a draft that the server has got from a page which the member had left by then. */
export const { announce: announceAdded, useNotice: useAdded } = makeNotice<string>();

const replacing =
  'What you have saved here before has arrived after all. Do you want to replace it by what you have written now?';

/**
 * Adds a record once: when the answer to an earlier attempt never came, or that one is still on its way, it looks first
 * whether the server has the record already. `name` is that of the draft: the doubt lives as long, also when the app is
 * closed. `sent` is what tells the record from others, where that can be written anew until the next attempt.
 */
export function useAddOnce<Sent = true>(name: string) {
  const [doubt] = useState(() => draftOf<Sent>(`${name}/sent`));
  const isThere = useRef(false);
  /** The doubt comes from this page: what is written on it since is the same record. */
  const isOwn = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  return async <Payload>(
    add: () => Promise<Reply<object>>,
    look: (sent: Sent) => Promise<Reply<Payload>>,
    /** Whether it is there; or how it gets what has been written since. */
    find: (payload: Payload, sent: Sent) => boolean | undefined | (() => Promise<Reply<object>>),
    sent = true as Sent,
  ): Promise<Reply<object>> => {
    const earlier = await doubt.read();
    /** Whoever has left and comes again may write another record. */
    const isMeant = () => isOwn.current || isSameForm(sent, earlier) || askYesNo('Alert', replacing);
    const attempt = async () => {
      if (earlier) {
        const known = await look(earlier);
        if (!succeeded(known)) return known;
        const found = find(known, earlier);
        if (found === true || (found && (await isMeant()))) {
          doubt.keep(earlier); // what was on its way may have arrived meanwhile
          const reply = found === true ? known : await found();
          if (succeeded(reply)) doubt.keep(undefined);
          return reply;
        }
      }
      doubt.keep(sent);
      isOwn.current = true;
      const reply = await add();
      if (reply.code !== 'ERR_NETWORK') doubt.keep(undefined);
      return reply;
    };
    const reply = await inTurn(`adding ${name}`, attempt, { limit: noLimit });
    if (succeeded(reply) && !isThere.current) announceAdded(name);
    return reply;
  };
}
