import { useState } from 'react';

import { usePagedList } from '@/core/lists/usePagedList';
import { useLiveEvents } from '@/core/live/useLiveEvents';
import { succeeded } from '@/core/server';
import { useApp } from '@/core/store';

import { applyChatEvent, type ChatEvent } from '../live';
import type { LiveChatComment } from '../records';
import type { ChatSource } from '../source';

type Changed = { comment_id: LiveChatComment; parent_message?: string };
type Acted = { comment_id: string; member?: { _id?: string }; action?: string };
type Heard = (event: never) => void;

/** The comments of a chat, newest first, and those that the programme has pinned, as they change. */
export function useLiveComments(source: ChatSource) {
  const ownId = useApp(state => state.member?._id);
  const [featured, setFeatured] = useState<LiveChatComment[]>([]);
  const list = usePagedList({
    of: source.id,
    load: async page => {
      const reply = await source.load(page);
      if (succeeded(reply)) setFeatured(reply.featured ?? []);
      return reply;
    },
    rows: reply => reply.comments?.toReversed(),
    pages: reply => reply.pages,
    pageSize: 50,
  });

  const apply = (event: ChatEvent) => {
    list.change(rows => applyChatEvent(rows, event, ownId));
    const isTopLevel = event.kind === 'received' && !(event.parent ?? event.comment.parent_message);
    if (!isTopLevel) setFeatured(rows => applyChatEvent(rows, event, ownId));
  };
  const { events, room, isOwn = () => true } = source;
  const own =
    (hear: Heard): Heard =>
    event =>
      isOwn(event) && hear(event);
  useLiveEvents(
    {
      // What was written while the connection was lost
      connect: () => void list.reload(),
      [events.received]: own(({ comment_id: comment, parent_message: parent }: Changed) =>
        apply({ kind: 'received', comment, parent }),
      ),
      [events.updated]: own(({ comment_id: comment }: Changed) => apply({ kind: 'updated', comment })),
      [events.deleted]: own(({ comment_id: id }: Acted) => apply({ kind: 'deleted', id })),
      [events.acted]: own(({ comment_id: id, member, action = '' }: Acted) =>
        apply({ kind: 'acted', id, memberId: member?._id, action }),
      ),
      [events.pinned]: own(() => void list.reload()),
    },
    room,
  );
  return { list, featured };
}
