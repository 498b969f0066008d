import { useEffect, useState } from 'react';

import { makeNotice } from '@/core/changes';
import { showAlert } from '@/core/feedback';
import { useLiveEvents } from '@/core/live/useLiveEvents';
import { keptFiles } from '@/core/platform/keptFiles';
import { storage } from '@/core/platform/storage';
import type { LocalFile } from '@/core/platform/upload';
import { call, succeeded } from '@/core/server';
import { StorageKey } from '@/core/session/storageKeys';
import { getToken } from '@/core/session/storedSession';
import { getState, useApp } from '@/core/store';

import { messagesOf, newestMessages, threadList, uploadFile } from './api';
import { idOf } from './partner';
import type { ChatMessage, ChatPartner } from './records';

/** Tells one message of a conversation from those after it. */
type Mark = Pick<ChatMessage, '_id' | 'createdAt'>;

/** What a member has sent, changed or deleted, and the server has not confirmed yet. */
export type Outgoing = {
  id: string;
  kind: 'new' | 'edit' | 'removal';
  /** The partner's id. */
  to: string;
  receiverType: string;
  chatId: string;
  /** The changed or deleted message. */
  messageId?: string;
  message: string;
  image: string;
  audio_url?: string;
  audio_duration?: number;
  /** The picture or voice note, until it is uploaded. */
  file?: LocalFile & { width?: number; height?: number };
  writtenAt: string;
  /** The newest message before this one first went out: the server may have stored it since. */
  mark?: Mark;
  hasFailed?: boolean;
};

/** How long a connected server may keep silent. */
const patience = 10_000;
const pause = 5000;

let owner = '';
let items: Outgoing[] = [];
let isRunning = false;
let again: ReturnType<typeof setTimeout> | undefined;
let onAnswer: ((isConfirmed: boolean) => void) | undefined;
const listeners = new Set<() => void>();
/** The newest message of each partner's conversation that this device knows. */
const newest = new Map<string, Mark>();
/** Under which id a message stood in the list before the server gave it one. */
const formerIds = new Map<string, string>();
/** Own messages that the server has stored without saying so. */
export const foundMessages = makeNotice<{ message: ChatMessage; chatId: string; partnerId: string }>();
const keyOf = () => `${StorageKey.outbox}/${owner}`;

async function change(next: Outgoing[]) {
  items = next;
  for (const listener of listeners) listener();
  const kept = next.length > 0 ? storage.setItem(keyOf(), JSON.stringify(next)) : storage.removeItem(keyOf());
  await kept.catch(() => console.log('the outbox was refused'));
}
const edit = (id: string, changes: Partial<Outgoing>) =>
  change(items.map(item => (item.id === id ? { ...item, ...changes } : item)));
function drop(id: string) {
  void keptFiles.forget(id);
  return change(items.filter(item => item.id !== id));
}

let lastId = 0;

/**
 * Sends in the order of writing, one after another. What the connection loses goes out again, after a look whether
 * it has arrived all the same; so it does after a restart of the app.
 */
export function send(item: Omit<Outgoing, 'id' | 'writtenAt'>) {
  const now = new Date();
  const id = `own-${now.getTime()}-${++lastId}`;
  if (item.file) void keptFiles.keep(id, item.file);
  void change([...items, { ...item, id, writtenAt: now.toISOString() }]);
  void run();
}

export function retry(id: string) {
  void edit(id, { hasFailed: false });
  void run();
}

export const giveUp = (id: string) => void drop(id);

/** Tells the outbox how far a conversation is known. */
export function noteNewest(partnerId: string, message: ChatMessage | undefined) {
  if (message) newest.set(partnerId, { _id: message._id, createdAt: message.createdAt });
}

/** Keeps a row in its place when the server's message takes it over. */
export const rowKey = (id: string) => formerIds.get(id) ?? id;

async function run() {
  if (isRunning) return;
  isRunning = true;
  clearTimeout(again);
  try {
    for (;;) {
      const next = items.find(item => !item.hasFailed);
      if (!next || !getState().socket?.connected) return;
      const outcome = await deliver(next).catch(() => 'failed' as const);
      if (outcome === 'later') {
        again = setTimeout(() => void run(), pause);
        return;
      }
      if (outcome === 'failed' && isHeld(next)) await fail(next);
    }
  } finally {
    isRunning = false;
  }
}

async function fail(item: Outgoing) {
  if (item.kind !== 'removal') return edit(item.id, { hasFailed: true });
  showAlert('Error', 'The message could not be deleted');
  return drop(item.id);
}

/** "later": without a connection. */
async function deliver(item: Outgoing): Promise<'done' | 'later' | 'failed'> {
  const ready = item.file ? await upload(item, item.file) : item;
  if (typeof ready === 'string') return ready;
  if (item.kind === 'new') {
    const found = ready.mark && (await find(ready));
    if (found === 'later') return 'later';
    if (found) {
      await settle(ready, found.message, found.chatId);
      return 'done';
    }
    const mark = ready.mark ?? newest.get(item.to) ?? (await newestOf(ready));
    if (mark === 'later') return 'later';
    // Must be on the device before the message leaves it
    if (!ready.mark) await edit(item.id, { mark: { _id: mark._id, createdAt: mark.createdAt } });
  }
  const answer = new Promise<boolean>(resolve => {
    onAnswer = resolve;
    setTimeout(() => resolve(false), patience);
  });
  const { socket } = getState();
  const token = await getToken();
  if (!socket?.connected) return 'later';
  // Given up, or another member's session by now
  if (!isHeld(item)) return 'done';
  socket.emit(...eventOf(ready, token ?? ''));
  if (await answer) return 'done';
  if (!socket.connected) return 'later';
  const late = item.kind === 'new' && (await find({ ...ready, mark: markOf(item.id) }));
  if (late === 'later') return 'later';
  if (late) await settle(ready, late.message, late.chatId);
  return late ? 'done' : 'failed';
}

const isHeld = ({ id }: Outgoing) => items.some(item => item.id === id);
const markOf = (id: string) => items.find(item => item.id === id)?.mark;

async function upload(item: Outgoing, file: NonNullable<Outgoing['file']>) {
  const { width, height, ...image } = file;
  const isVoice = item.audio_duration !== undefined;
  const reply = await call(uploadFile, {
    image: { ...image, name: isVoice ? image.name : 'ChatImage.jpg' },
    ...(isVoice ? { file_type: 'audio' as const } : { width, height }),
  });
  if (reply.code === 'ERR_NETWORK') return 'later';
  if (!succeeded(reply) || !reply.image_path) {
    showAlert('Alert', reply.message);
    return 'failed';
  }
  const key = isVoice ? { audio_url: reply.image_path } : { image: reply.image_path };
  await edit(item.id, { ...key, file: undefined });
  return { ...item, ...key, file: undefined };
}

function eventOf(item: Outgoing, token: string): [event: string, payload: object] {
  const { message, image, messageId: message_id, audio_url, audio_duration } = item;
  if (item.kind === 'removal') return ['delete_chat_message', { chat_id: item.chatId, message_id }];
  const said = { message, image, x_vz_auth: token };
  if (item.kind === 'edit') return ['chat_message_update', { message_id, ...said }];
  const voice = audio_url ? { audio_url, audio_duration } : {};
  return ['send_chat_message', { receiver_id: item.to, receiver_type: item.receiverType, ...said, ...voice }];
}

const plain = (text = '') => text.replace(/\s+/g, ' ').trim();

/** Whether the server's message is the one that went out. */
const isSame = (message: ChatMessage, { message: text, image, audio_url = '' }: Outgoing) =>
  plain(message.message) === plain(text) &&
  (message.image ?? '') === image &&
  (message.audio_url ?? '') === audio_url;

/** Looks among the newest messages of the conversation for one that went out without an answer. */
async function find(item: Outgoing) {
  const chatId = item.chatId || (await chatWith(item.to));
  if (chatId === undefined) return 'later';
  if (!chatId) return undefined;
  const page = await call(newestMessages, { chatId });
  if (!succeeded(page)) return 'later';
  const { _id = '', createdAt = '' } = item.mark ?? {};
  const message = messagesOf(page).find(
    one =>
      one.sender_id === owner && one._id !== _id && (one.createdAt ?? '') >= createdAt && isSame(one, item),
  );
  return message && { message, chatId };
}

/** A conversation that does not exist yet has no newest message. */
async function newestOf({ chatId }: Outgoing): Promise<Mark | 'later'> {
  if (!chatId) return { _id: '' };
  const page = await call(newestMessages, { chatId });
  if (!succeeded(page)) return 'later';
  return messagesOf(page).at(-1) ?? { _id: '' };
}

/** The conversation with a partner: "" when there is none yet, nothing when that can't be told. */
async function chatWith(partnerId: string) {
  const reply = await call(threadList, { search_text: '' });
  if (!succeeded(reply)) return undefined;
  return reply.chat?.find(({ member }) => member.some(one => idOf(one) === partnerId))?._id ?? '';
}

/** The server has it. */
async function settle(item: Outgoing, message: ChatMessage, chatId: string) {
  formerIds.set(message._id, item.id);
  noteNewest(item.to, message);
  foundMessages.announce({ message, chatId, partnerId: item.to });
  await drop(item.id);
}

function confirm(item: Outgoing) {
  const isCurrent = items.find(({ hasFailed }) => !hasFailed)?.id === item.id;
  void drop(item.id);
  if (isCurrent) onAnswer?.(true);
}

/** What waits for the server in this moment. */
export function useOutgoing() {
  const [now, setNow] = useState(items);
  useEffect(() => {
    const follow = () => setNow(items);
    follow();
    listeners.add(follow);
    return () => void listeners.delete(follow);
  }, []);
  return now;
}

type Echo = { message_obj: ChatMessage; chat_obj: { _id: string; receiver_profile?: ChatPartner } };

/** While the session lasts: sends what waits, also what an earlier run of the app has left. */
export function useOutbox() {
  const memberId = useApp(state => state.member?._id);
  useEffect(() => {
    if (memberId) void open(memberId);
  }, [memberId]);
  useLiveEvents({
    connect: () => void run(),
    disconnect: () => onAnswer?.(false),
    send_chat_message_event_for_sender: ({ message_obj: message, chat_obj: chat }: Echo) => {
      const to = idOf(chat.receiver_profile);
      const item = items.find(
        one =>
          one.kind === 'new' &&
          one.mark &&
          (one.to === to || one.chatId === chat._id) &&
          isSame(message, one),
      );
      if (item) formerIds.set(message._id, item.id);
      noteNewest(item?.to ?? to, message);
      if (item) confirm(item);
    },
    update_chat_message_event_for_sender: ({ message_obj: message }: Echo) =>
      items
        .filter(one => one.kind === 'edit' && one.messageId === message._id && isSame(message, one))
        .forEach(confirm),
    // A change that waits has nothing left to change
    delete_chat_message_event_for_sender: ({ message_id }: { message_id: string }) =>
      items.filter(({ messageId }) => messageId === message_id).forEach(confirm),
  });
}

async function open(memberId: string) {
  if (owner !== memberId) {
    owner = memberId;
    items = [];
    newest.clear();
    const left = await storage.getItem(keyOf()).catch(() => null);
    if (owner !== memberId) return;
    const read = async (item: Outgoing) =>
      item.file ? { ...item, file: await keptFiles.restore(item.id, item.file) } : item;
    const waiting = left ? await Promise.all((JSON.parse(left) as Outgoing[]).map(read)) : [];
    if (owner === memberId && waiting.length > 0) await change([...waiting, ...items]);
  }
  void run();
}
