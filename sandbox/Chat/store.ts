import type { ChatMessage, ChatPartner, ChatThread, MessageKind } from '../../src/screensV2/Chat/records.ts';
import type { Live } from '../server/live.ts';
import { adminClock } from '../server/time.ts';
import { newId, records, type World } from '../server/world.ts';
import { writtenChats } from './seed.ts';

export type StoredChat = {
  _id: string;
  members: string[];
  /** How many messages each of them has not read. */
  unread: Record<string, number>;
  /** Oldest first. */
  messages: ChatMessage[];
};

export const chats = records((_, world): StoredChat[] =>
  writtenChats.map(({ id, members, unread = {}, said }) => ({
    _id: id,
    members: members.map(name => `member-${name}`),
    unread: Object.fromEntries(Object.entries(unread).map(([name, count]) => [`member-${name}`, count])),
    messages: said.map(([by, text, age, more]) =>
      newMessage(world, `member-${by}`, { message: text, ...more }, age),
    ),
  })),
);

const isHtml = (text: string) => /<([a-z][a-z\d]*)\b[^>]*>.*?<\/\1>/i.test(text);

function kindOf({ audio_url, image, message = '' }: Partial<ChatMessage>): MessageKind {
  if (audio_url) return 'audio';
  if (image) return 'image';
  return isHtml(message) ? 'html' : 'general';
}

export const newMessage = (world: World, by: string, said: Partial<ChatMessage>, age = 0): ChatMessage => ({
  message: '',
  image: '',
  ...said,
  _id: newId('message'),
  sender_id: by,
  message_type: kindOf(said),
  createdAt: adminClock(new Date(world.now().getTime() - age * 60_000)),
});

/** A conversation of this member; those of others do not exist for them. */
export const chatOf = (world: World, memberId: string, chatId: unknown) =>
  chats(world).find(({ _id, members }) => _id === chatId && members.includes(memberId));

export const chatBetween = (world: World, one: string, other: string) =>
  chats(world).find(({ members }) => members.includes(one) && members.includes(other));

export const partnerId = ({ members }: StoredChat, memberId: string) =>
  members.find(id => id !== memberId) ?? memberId;

export function profileOf(world: World, live: Live, memberId: string) {
  const { first_name, last_name, profile_image, community_level } = world.members.get(memberId) ?? {};
  return {
    _id: memberId,
    first_name,
    last_name,
    profile_image: profile_image || null,
    community_level,
    is_online: live.isOnline(memberId),
  } satisfies ChatPartner;
}

export function threadFor(world: World, live: Live, chat: StoredChat): ChatThread {
  const last = chat.messages.at(-1);
  return {
    _id: chat._id,
    member: chat.members.map(id => {
      const { is_online, community_level, ...names } = profileOf(world, live, id);
      return {
        ...names,
        _id: { _id: id, is_online, community_level },
        unread_message_count: chat.unread[id] ?? 0,
      };
    }),
    last_message: last?.message,
    message_type: last?.message_type,
    last_message_date_time: last?.createdAt,
  };
}

export const unreadMessages = (world: World, memberId: string) =>
  chats(world).reduce((sum, { unread }) => sum + (unread[memberId] ?? 0), 0);
