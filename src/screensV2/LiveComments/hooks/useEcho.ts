import { useRef } from 'react';

import { succeeded } from '@/core/server';

import { hear, idsOf, lostOf, type Unheard } from '../echo';
import type { LiveChatComment } from '../records';
import type { ChatSource, Told } from '../source';
import { tell } from './useComposer';

/**
 * A connection may be dead for most of a minute before anybody notices, and what is told meanwhile is gone. So the room
 * has to repeat what the member says; what it has not, and the chat doesn't hold, is told again after a reconnect.
 */
export function useEcho(source: ChatSource, ownId?: string) {
  const unheard = useRef<Unheard>({ told: [], known: new Set() });
  return {
    /** False when there is no connection. `rows` are the comments that are there. */
    say: (told: Told, rows: LiveChatComment[]) => {
      if (!tell(told)) return false;
      const { told: before, known } = unheard.current;
      unheard.current = { told: [...before, told], known: before.length > 0 ? known : idsOf(rows) };
      return true;
    },
    hear: (kind: 'received' | 'updated', comment: LiveChatComment) => {
      unheard.current = hear(unheard.current, kind, comment);
    },
    sayAgain: async () => {
      const asked = unheard.current;
      if (asked.told.length === 0) return;
      const reply = await source.load(0);
      if (!succeeded(reply)) return;
      const { comments = [] } = reply;
      const { told: now, known } = unheard.current;
      const lost = lostOf(asked, comments, ownId).filter(one => now.includes(one));
      unheard.current = {
        told: [...lost, ...now.filter(one => !asked.told.includes(one))],
        known: new Set([...known, ...idsOf(comments)]),
      };
      for (const one of lost) tell(one);
    },
  };
}
