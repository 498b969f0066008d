import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { usePagedList } from '@/core/lists/usePagedList';
import { useLiveEvents } from '@/core/live/useLiveEvents';
import { isSame } from '@/core/records/isSame';
import { succeeded } from '@/core/server';
import { useApp } from '@/core/store';

import { applyChatEvent, type ChatEvent } from '../live';
import type { LiveChatComment } from '../records';
import type { ChatSource, Told } from '../source';
import { tell } from './useComposer';
import { useEcho } from './useEcho';

type Changed = { comment_id: LiveChatComment; parent_message?: string };
type Acted = { comment_id: string; member?: { _id?: string }; action?: string };
type Heard = (event: never) => void;

/** After this a heart that was never answered can be pressed again. */
const patience = 5000;

export type Chat = ReturnType<typeof useLiveComments>;

/**
 * The comments of a chat, newest first, and those that the programme has pinned, as they change. Its room is joined
 * only while the screen is the one that the member sees: another one may be in the same room, and leave it.
 */
export function useLiveComments(source: ChatSource) {
  const ownId = useApp(state => state.member?._id);
  const isFocused = useIsFocused();
  const [featured, setFeatured] = useState<LiveChatComment[]>([]);
  const [liking, setLiking] = useState<string[]>([]);
  // How much has come in: comments, replies, and whatever is new
  const [arrived, setArrived] = useState({ comments: 0, replies: 0, news: 0 });
  const { quietFor = 0 } = source.pill ?? {};
  const [isQuiet, setIsQuiet] = useState(quietFor > 0);
  const list = usePagedList({
    of: source.id,
    load: async page => {
      const reply = await source.load(page);
      if (succeeded(reply)) {
        setFeatured(reply.featured ?? []);
        setTimeout(setIsQuiet, quietFor, false);
      }
      return reply;
    },
    rows: reply => reply.comments?.toReversed(),
    pages: reply => reply.pages,
    pageSize: 50,
    // Nobody has asked for a chat that comes with its page
    onFailed: source.isOnlyWhileOpen ? undefined : () => {},
  });

  const apply = (event: ChatEvent) => {
    // What was said before is not here yet, and its page may not know of this
    const isEarly = list.state === 'loading' || list.state === 'failed';
    if (isEarly && list.rows.length === 0) void list.catchUp();
    let isHere = false;
    list.change(rows => {
      const next = applyChatEvent(rows, event, ownId);
      isHere = next !== rows;
      return next;
    });
    const isReply = 'comment' in event && !!event.comment.parent_message;
    const isNew = event.kind === 'received';
    if (!isNew || isReply) setFeatured(rows => applyChatEvent(rows, event, ownId));
    if (!isHere || !(isNew || (event.kind === 'updated' && isReply))) return;
    setArrived(({ comments, replies, news }) => ({
      comments: comments + (isNew && !isReply ? 1 : 0),
      replies: replies + (isNew && isReply ? 1 : 0),
      news: news + 1,
    }));
  };
  const echo = useEcho(source, ownId);
  const settle = (id: string) => setLiking(ids => ids.filter(one => !isSame(one, id)));

  const { events, room, isOwn = () => true } = source;
  const own =
    (hear: Heard): Heard =>
    event =>
      isFocused && isOwn(event) && hear(event);
  useLiveEvents(
    {
      // What was written while the connection was lost
      connect: () => {
        void list.catchUp();
        void echo.sayAgain();
      },
      [events.received]: own(({ comment_id: comment, parent_message: parent }: Changed) => {
        if (isSame(comment.member?._id, ownId)) echo.hear('received', comment);
        apply({
          kind: 'received',
          comment: { ...comment, parent_message: parent ?? comment.parent_message },
        });
      }),
      [events.updated]: own(({ comment_id: comment }: Changed) => {
        echo.hear('updated', comment);
        apply({ kind: 'updated', comment });
      }),
      [events.deleted]: own(({ comment_id: id }: Acted) => apply({ kind: 'deleted', id })),
      [events.acted]: own(({ comment_id: id, member, action = '' }: Acted) => {
        if (isSame(member?._id, ownId)) settle(id);
        apply({ kind: 'acted', id, memberId: member?._id, action });
      }),
      [events.pinned]: own(() => void list.catchUp()),
    },
    isFocused ? room : undefined,
  );
  const wasAway = useRef(false);
  const comeBack = useEffectEvent(() => void list.catchUp());
  useEffect(() => {
    if (isFocused && wasAway.current) comeBack();
    wasAway.current = !isFocused;
  }, [isFocused]);

  return {
    list,
    featured,
    arrived,
    isQuiet,
    liking,
    /** Tells the room of a comment or its change; false, with a word to the member, when there is no connection. */
    say: (told: Told) => echo.say(told, list.rows),
    /** The mark and the count change when the room tells of it. */
    like: (comment: LiveChatComment) => {
      const { _id } = comment;
      if (liking.includes(_id) || !tell(source.like(comment))) return;
      setLiking(ids => [...ids, _id]);
      setTimeout(settle, patience, _id);
    },
  };
}
