import type { Reply } from '@/core/server';
import { getState } from '@/core/store';

import type { LiveChatComment } from './records';

/** Of a comment on its way: its text, and the key of its picture or "". */
export type Sent = { message: string; file_url: string };

/** How a chat looks. */
export type ChatLook = {
  /** How high pinned comments may stand above the others. */
  pinnedHeight: number;
  /** How many of those who like a comment come at a time. */
  likesPerPage: number;
  /** Whether it also says when they did. */
  hasLikeDates?: boolean;
  hasNoTimes?: boolean;
  /** Whether replies name their author by the first name alone. */
  hasShortNames?: boolean;
  /** Whether the members may keep one another's pictures. */
  canSavePictures?: boolean;
};

/** How a chat behaves where not all do alike. */
export type ChatManners = {
  /** Whether it loads when it is opened, and leaves its room when it is closed. Others live as long as their page. */
  isOnlyWhileOpen?: boolean;
  /** What brings the newest comment into view; nothing does, unless said otherwise. */
  follows?: 'comments' | 'comments and replies';
  /** Whether what is being changed or answered stays in hand when its dialog closes. */
  keepsTarget?: boolean;
  /** What a dialog without a word in it does when the phone's keyboard leaves; it stays, unless said otherwise. */
  withoutKeyboard?: 'closes' | 'closes and answers nobody';
  /** The way to the newest comment shows only after so many milliseconds, and beside more rows than these. */
  pill?: { quietFor: number; minVisible?: number };
  /** What heads the alerts about a comment without words and about a refused picture; nothing, unless said otherwise. */
  alertTitles?: { wordless?: string; picture?: string };
  /** Whether a picture that the server refuses to take leaves the session alone, whatever its reason. */
  sparesSession?: boolean;
  /** Whether a picture that the member takes out of a comment is deleted from the file store, too. */
  deletesPictures?: boolean;
  /** Whether the programme's staff may change everybody's comments. */
  isManagedByStaff?: boolean;
};

/** Where the comments of one chat come from, and how a member's own deeds are told. */
export type ChatSource = ChatManners & {
  /** Names the chat: another one has other comments and another draft. */
  id: string;
  /** One page, the newest first page being 0; each page lists its comments from the oldest to the newest. */
  load: (page: number) => Promise<Reply<ChatPage>>;
  look: ChatLook;
  room: { join: string; leave?: string; with: unknown };
  /** The names of the events that the room hears. */
  events: { received: string; updated: string; deleted: string; acted: string; pinned: string };
  /** Whether an event is about this chat, where its room also hears of others. */
  isOwn?: (event: Record<string, unknown>) => boolean;
  /** The events that tell of the member's own deeds, as [name, payload]. */
  send: (sent: Sent, parent?: string) => Told;
  update: (comment: LiveChatComment, sent: Sent) => Told;
  remove: (comment: LiveChatComment) => Told;
  like: (comment: LiveChatComment) => Told;
};
/** A chat that can only be read: it comes from its first comment to its last. */
export type PastChat = Pick<ChatSource, 'id' | 'load' | 'look'>;
export type Told = [event: string, payload: object];

export type ChatPage = { comments?: LiveChatComment[]; featured?: LiveChatComment[]; pages?: number };

/** The member as the author of a comment. */
export function chatAuthor() {
  const { _id = '', first_name, last_name, profile_image } = getState().member ?? {};
  return { _id, first_name, last_name, profile_image };
}
