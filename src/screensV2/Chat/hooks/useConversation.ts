import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { useLiveEvents } from '@/core/live/useLiveEvents';
import { useReconnect } from '@/core/live/useReconnect';
import { call, succeeded } from '@/core/server';
import { getChatCount } from '@/core/session/counts';
import { dispatch, getState, setChatScreenId, useApp } from '@/core/store';

import { markRead, messagesOf, newestMessages, olderMessages } from '../api';
import { conversationRead } from '../changes';
import { applyChatEvent, type ChatEvent, mergeNewest, mergeOlder, withOutgoing } from '../live';
import { foundMessages, noteNewest, useOutgoing } from '../outbox';
import { idOf, isOnline } from '../partner';
import type { ChatMessage, ChatPage, ChatPartner } from '../records';

type Held = {
  chatId: string;
  partner?: ChatPartner;
  isOnline: boolean;
  /** Oldest first. */
  messages: ChatMessage[];
  state: 'loading' | 'ready' | 'failed';
  /** The path of the next older page. */
  next?: string;
  older: 'resting' | 'loading' | 'failed';
};

/** Conversations that were open in this run: they show at once when they are opened again. */
const visited = new Map<string, Held>();
const visit = (chatId: string) => `${getState().member?._id}/${chatId}`;

const nextOf = (page: ChatMessage[], { count = 0, load_more }: ChatPage) =>
  page.length > 0 && page.length < count ? load_more : undefined;

type Opened = { chatId?: string; user?: ChatPartner };

/** One conversation, kept as it is on the server while it is open, with what this member has under way. */
export function useConversation({ chatId: openedId = '', user }: Opened) {
  const memberId = useApp(state => state.member?._id) ?? '';
  const [held, setHeld] = useState<Held>(() => ({
    chatId: openedId,
    partner: user,
    isOnline: !!user && isOnline(user),
    messages: [],
    state: openedId ? 'loading' : 'ready',
    ...visited.get(visit(openedId)),
    older: 'resting',
  }));
  const latest = useRef(held); // the same, for what happens between two drawings
  const events = useRef<ChatEvent[]>([]);
  const partnerId = idOf(held.partner);

  const hold = useCallback((changes: Partial<Held>) => {
    const now = { ...latest.current, ...changes };
    latest.current = now;
    if (now.chatId && now.state === 'ready') visited.set(visit(now.chatId), now);
    noteNewest(idOf(now.partner), now.messages.at(-1));
    setHeld(now);
  }, []);

  const apply = (event: ChatEvent) => {
    events.current.push(event);
    hold({ messages: applyChatEvent(latest.current.messages, event) });
  };

  const isUnseen = useRef(false);
  const read = useCallback(async (chatId: string) => {
    // What arrives while the app is out of sight is read when the member comes back
    isUnseen.current = AppState.currentState === 'background';
    if (isUnseen.current) return;
    if (!succeeded(await call(markRead, { chatId }))) return;
    conversationRead.announce({ chatId });
    void getChatCount();
  }, []);

  const load = useCallback(async () => {
    const { chatId } = latest.current;
    if (!chatId) return;
    const seen = events.current.length;
    const reply = await call(newestMessages, { chatId });
    if (!succeeded(reply)) {
      if (latest.current.state === 'loading') hold({ state: 'failed' });
      return;
    }
    const { messages, partner, next, isOnline: wasOnline } = latest.current;
    const page = messagesOf(reply);
    const isJoined = messages.some(({ _id }) => _id === page[0]?._id);
    hold({
      // What has come while the page was on its way
      messages: events.current.slice(seen).reduce(applyChatEvent, mergeNewest(messages, page)),
      next: isJoined ? next : nextOf(page, reply),
      partner: reply.member ?? partner,
      isOnline: reply.member ? isOnline(reply.member) : wasOnline,
      state: 'ready',
    });
    void read(chatId);
  }, [hold, read]);

  const loadOlder = async () => {
    const { next, older } = latest.current;
    if (!next || older === 'loading') return;
    hold({ older: 'loading' });
    const seen = events.current.length;
    const reply = await call(olderMessages, { next });
    // So much has come meanwhile that this page does not join on any more
    if (latest.current.next !== next) return hold({ older: 'resting' });
    if (!succeeded(reply)) return hold({ older: 'failed' });
    const page = messagesOf(reply);
    const merged = mergeOlder(latest.current.messages, page);
    const missed = events.current.slice(seen).filter(({ kind }) => kind !== 'added');
    hold({ messages: missed.reduce(applyChatEvent, merged), next: nextOf(page, reply), older: 'resting' });
  };

  useEffect(() => void load(), [load]);
  useEffect(() => {
    dispatch(setChatScreenId(held.chatId));
    return () => {
      dispatch(setChatScreenId(''));
    };
  }, [held.chatId]);

  /** A new conversation learns its id from the first message, whoever writes it. */
  const isHere = (chatId: string | undefined, from: string) => {
    const { chatId: ownId, partner } = latest.current;
    if (ownId || !chatId || from !== idOf(partner)) return !!ownId && ownId === chatId;
    hold({ chatId });
    return true;
  };
  const setPresence = (userId: string, is: boolean) => {
    if (userId && userId === idOf(latest.current.partner)) hold({ isOnline: is });
  };

  useEffect(() => {
    const app = AppState.addEventListener('change', now => {
      if (now === 'active' && isUnseen.current) void read(latest.current.chatId);
    });
    return () => app.remove();
  }, [read]);

  type Sent = { message_obj: ChatMessage; chat_obj?: { _id: string; receiver_profile?: ChatPartner } };
  useLiveEvents({
    send_chat_message_event_for_sender: ({ message_obj: message, chat_obj: chat }: Sent) => {
      if (!isHere(chat?._id, idOf(chat?.receiver_profile))) return;
      const { partner } = latest.current;
      if (chat?.receiver_profile) hold({ partner: { ...partner, ...chat.receiver_profile } });
      apply({ kind: 'added', message });
    },
    send_chat_message_receiver: ({ message_obj: message, chat_obj: chat }: Partial<Sent>) => {
      if (!message || !chat || !isHere(chat._id, message.sender_id)) return;
      apply({ kind: 'added', message });
      void read(chat._id);
    },
    update_chat_message_event_for_sender: ({ message_obj: message }: Sent) =>
      apply({ kind: 'changed', message }),
    update_chat_message_receiver: (message: ChatMessage) => apply({ kind: 'changed', message }),
    delete_chat_message_event_for_sender: ({ message_id: messageId }: { message_id: string }) =>
      apply({ kind: 'removed', messageId }),
    delete_chat_message_receiver: ({ message_id: messageId }: { message_id: string }) =>
      apply({ kind: 'removed', messageId }),
    member_online: ({ user_id }: { user_id: string }) => setPresence(user_id, true),
    member_offline: ({ user_id }: { user_id: string }) => setPresence(user_id, false),
  });
  useReconnect(() => void load());
  foundMessages.useNotice(({ message, chatId, partnerId: to }) => {
    if (isHere(chatId, to)) apply({ kind: 'added', message });
  });

  const outgoing = useOutgoing().filter(({ to }) => to !== '' && to === partnerId);
  return {
    ...held,
    partnerId,
    rows: withOutgoing(held.messages, outgoing, memberId),
    loadOlder,
    retry: () => {
      hold({ state: 'loading' });
      void load();
    },
  };
}
