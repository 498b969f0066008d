import { showAlert } from '@/core/feedback';
import type { LocalFile } from '@/core/platform/upload';
import { call, succeeded } from '@/core/server';

import { messagesOf, newestMessages, threadList, uploadFile } from './api';
import { idOf } from './partner';
import type { ChatMessage } from './records';

/** Tells one message of a conversation from those after it. */
export type Mark = Pick<ChatMessage, '_id' | 'createdAt'>;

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

/** Uploads the file of a message. "later": there is no connection. */
export async function upload(item: Outgoing, file: NonNullable<Outgoing['file']>) {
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
  return isVoice ? { audio_url: reply.image_path } : { image: reply.image_path };
}

/** The event that tells the server. */
export function eventOf(item: Outgoing, token: string): [event: string, payload: object] {
  const { message, image, messageId: message_id, audio_url, audio_duration } = item;
  if (item.kind === 'removal') return ['delete_chat_message', { chat_id: item.chatId, message_id }];
  const said = { message, image, x_vz_auth: token };
  if (item.kind === 'edit') return ['chat_message_update', { message_id, ...said }];
  const voice = audio_url ? { audio_url, audio_duration } : {};
  return ['send_chat_message', { receiver_id: item.to, receiver_type: item.receiverType, ...said, ...voice }];
}

const plain = (text = '') => text.replace(/\s+/g, ' ').trim();

/** Whether the server's message is the one that went out. */
export const isSame = (message: ChatMessage, { message: text, image, audio_url = '' }: Outgoing) =>
  plain(message.message) === plain(text) &&
  (message.image ?? '') === image &&
  (message.audio_url ?? '') === audio_url;

/** Looks for a message that went out without an answer. "later": that can't be told now. */
export async function findArrived(item: Outgoing, senderId: string) {
  const chatId = item.chatId || (await chatWith(item.to));
  if (chatId === 'later') return 'later';
  if (!chatId) return undefined;
  const reply = await call(newestMessages, { chatId });
  if (!succeeded(reply)) return 'later';
  const page = messagesOf(reply);
  const { _id, createdAt = '' } = item.mark ?? {};
  const start = page.findIndex(one => one._id === _id);
  const since = start < 0 ? page.filter(one => (one.createdAt ?? '') >= createdAt) : page.slice(start + 1);
  const message = since.find(one => one.sender_id === senderId && isSame(one, item));
  return message && { message, chatId };
}

/** The conversation with a partner, empty when there is none yet. */
async function chatWith(partnerId: string) {
  const reply = await call(threadList, { search_text: '' });
  if (!succeeded(reply)) return 'later';
  return reply.chat?.find(({ member }) => member.some(one => idOf(one) === partnerId))?._id ?? '';
}

/** The newest message of a conversation; a new one has none. */
export async function newestOf(chatId: string): Promise<Mark | 'later'> {
  if (!chatId) return { _id: '' };
  const reply = await call(newestMessages, { chatId });
  if (!succeeded(reply)) return 'later';
  return messagesOf(reply).at(-1) ?? { _id: '' };
}
