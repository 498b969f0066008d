import { useRef } from 'react';

import { succeeded } from '@/core/server';
import { getState } from '@/core/store';

import { contentsOf, hear, lostOf, type Unheard } from '../echo';
import type { LiveChatComment } from '../records';
import type { ChatSource, Told } from '../source';
import { tell } from './useComposer';

/**
 * A connection may be dead for most of a minute before anybody notices, and what is told meanwhile is gone. So the room
 * has to repeat what the member says; what it has not, and the chat doesn't hold, is told again after a reconnect.
 */
export function useEcho(source: ChatSource, ownId?: string) {
  // Each chat has its own: a page may go on to the next one
  const chats = useRef(new Map<string, Unheard>());
  const unheard = (): Unheard => chats.current.get(source.id) ?? { told: [], known: new Map() };
  const hold = (next: Unheard) => void chats.current.set(source.id, next);
  return {
    /** False when there is no connection. `rows` are the comments that are there. */
    say: (told: Told, rows: LiveChatComment[]) => {
      if (!tell(told)) return false;
      const { told: before, known } = unheard();
      hold({ told: [...before, told], known: before.length > 0 ? known : contentsOf(rows) });
      return true;
    },
    hear: (kind: 'received' | 'updated', comment: LiveChatComment) => {
      hold(hear(unheard(), kind, comment));
    },
    sayAgain: async () => {
      const asked = unheard();
      if (asked.told.length === 0) return;
      const reply = await source.load(0);
      if (!succeeded(reply) || !getState().socket?.connected) return; // the next reconnect asks anew
      const { comments = [] } = reply;
      const { told: now, known } = unheard();
      // As copies: a reconnect that asks at the same time must not find them, and tell them once more
      const lost = lostOf(asked, comments, ownId)
        .filter(one => now.includes(one))
        .map(([event, payload]): Told => [event, payload]);
      hold({
        told: [...lost, ...now.filter(one => !asked.told.includes(one))],
        known: new Map([...known, ...contentsOf(comments)]),
      });
      for (const one of lost) tell(one);
    },
  };
}
