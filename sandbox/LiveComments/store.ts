import type { LiveChatComment } from '../../src/screensV2/LiveComments/records.ts';
import { adminClock } from '../server/time.ts';
import { newId, records, type World } from '../server/world.ts';

export type StoredComment = {
  _id: string;
  author: string;
  message: string;
  file_url: string;
  createdAt: string;
  isPinned?: boolean;
  /** Who likes it. */
  likes: string[];
  parent?: string;
  /** Under which video it stands, where the chat is a video's. */
  video_id?: string;
};

/** The comments of every live chat, by what it belongs to, from the oldest to the newest, replies among them. */
const chats = records(() => new Map<string, StoredComment[]>());

export function chatOf(world: World, moduleId: string, seed: () => StoredComment[] = () => []) {
  const all = chats(world);
  const own = all.get(moduleId) ?? seed();
  all.set(moduleId, own);
  return own;
}

/** A comment with the chat that it stands in. */
export function findComment(world: World, id: unknown) {
  for (const chat of chats(world).values()) {
    const comment = chat.find(({ _id }) => _id === id);
    if (comment) return { chat, comment };
  }
  return undefined;
}

/** Only the author may change a comment, and where a chat says so the programme's staff. */
export function ownComment(world: World, id: string, memberId: string, isManagedByStaff = false) {
  const found = findComment(world, id);
  const isStaff = isManagedByStaff && world.members.get(memberId)?.is_executive;
  if (found && (found.comment.author === memberId || isStaff)) return found;
  world.complain(`REFUSED: "${id}" is not a comment of "${memberId}"`);
  return undefined;
}

const badgeColours: Record<string, string> = { kestrix: '#E4C073', idrel: '#54A056', fennic: '#CE8946' };

export const badgeOf = (world: World, memberId: string) => ({
  color_code: badgeColours[world.members.get(memberId)?.community_level ?? ''],
});

export function authorOf(world: World, memberId: string) {
  const { first_name, last_name, profile_image } = world.members.get(memberId) ?? {};
  return { _id: memberId, first_name, last_name, profile_image };
}

/** A comment as one member gets it, with its replies. */
export function commentFor(
  world: World,
  chat: StoredComment[],
  comment: StoredComment,
  reader: string,
): LiveChatComment {
  const { author, likes, parent, isPinned, ...record } = comment;
  return {
    ...record,
    member: authorOf(world, author),
    badge_info: badgeOf(world, author),
    is_featured: isPinned ?? false,
    is_liked: likes.includes(reader),
    like_count: likes.length,
    parent_message: parent,
    replies: chat.filter(one => one.parent === comment._id).map(one => commentFor(world, chat, one, reader)),
  };
}

/** One page from the end of a chat, and what is pinned in it. */
export function chatPage(world: World, chat: StoredComment[], reader: string, page: number, size = 50) {
  const top = chat.filter(({ parent }) => !parent);
  const end = top.length - page * size;
  const seen = (comments: StoredComment[]) =>
    comments.map(comment => commentFor(world, chat, comment, reader));
  return {
    comments: end > 0 ? seen(top.slice(Math.max(0, end - size), end)) : [],
    featured: seen(top.filter(({ isPinned }) => isPinned)),
    total: top.length,
  };
}

export function addComment(
  world: World,
  chat: StoredComment[],
  written: Pick<StoredComment, 'author' | 'message' | 'file_url' | 'parent' | 'video_id'>,
) {
  const comment = { ...written, _id: newId('comment'), createdAt: adminClock(world.now()), likes: [] };
  chat.push(comment);
  return comment;
}

type Liked = { comment_id: string; parent_message?: string };

/** Adds a member's like to a comment, or takes it back: what its room hears of it. */
export function turnLike(world: World, { comment_id, parent_message }: Liked, memberId: string) {
  const comment = findComment(world, comment_id)?.comment;
  if (!comment) return undefined;
  const isLiked = comment.likes.includes(memberId);
  comment.likes = isLiked ? comment.likes.filter(id => id !== memberId) : [...comment.likes, memberId];
  const action = isLiked ? 'unlike' : 'like';
  return { comment_id, parent_message, member: authorOf(world, memberId), action };
}
