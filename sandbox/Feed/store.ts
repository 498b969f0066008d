import type {
  FeedComment,
  FeedPost,
  Held,
  PersonInfo,
  PollOption,
} from '../../src/screensV2/Feed/records.ts';
import { records, type World } from '../server/world.ts';
import type { Reaction, StoredComment, StoredPost } from './records.ts';
import { seedPosts } from './seed.ts';

/** Every post, newest first. */
export const posts = records((seed, world) => seedPosts(seed, world));

/** What a member does not want to see: the authors blocked, and the posts reported. */
const hidden = records(() => new Map<string, Set<string>>());

export function hideFrom(world: World, reader: string, id: string) {
  hidden(world).set(reader, (hidden(world).get(reader) ?? new Set()).add(id));
}

export const findPost = (world: World, id: unknown) => posts(world).find(post => post._id === String(id));

/** Level colours and badges, as they were when something was written. */
const levels: Record<string, string> = {
  kestrix: '#E4C073',
  yov: '#5B8DEF',
  idrel: '#54A056',
  fennic: '#CE8946',
};

export function personInfo(world: World, memberId: string): PersonInfo {
  const member = world.members.get(memberId);
  return {
    action_id: memberId,
    name: `${member?.first_name ?? ''} ${member?.last_name ?? ''}`.trim(),
    profile_image: member?.profile_image,
    badge_level_info: levelOf(world, memberId),
  };
}

function levelOf(world: World, memberId: string) {
  const level = world.members.get(memberId)?.community_level ?? 'kestrix';
  return { _id: level, color_code: levels[level], icon: { thumbnail_1: `badges/${level}.png` } };
}

const has = (reactions: Reaction[], memberId: string) => reactions.some(one => one.memberId === memberId);

/** The options that a member holds. */
const heldBy = (memberId: string, options: PollOption[] = []): Held[] =>
  options
    .filter(({ answers }) => answers?.some(one => one.user_info_action_by?.action_id === memberId))
    .map(({ _id }) => ({ _id }));

export const commentCount = (post: StoredPost) =>
  post.comments.reduce((sum, comment) => sum + 1 + comment.replies.length, 0);

/** A post as one member gets it. */
export function postFor(world: World, post: StoredPost, reader: string): FeedPost {
  const { author, likes, gratitudes, comments, ...record } = post;
  const questions = post.survey_info?.questions ?? [];
  const [first] = comments;
  return {
    ...record,
    action_info: personInfo(world, author),
    badge_level_info: levelOf(world, author),
    is_self: author === reader,
    like_count: likes.length,
    gratitude_count: gratitudes.length,
    comment_count: commentCount(post),
    is_liked: has(likes, reader),
    is_gratitude: has(gratitudes, reader),
    top_liked_user: likes.slice(0, 3).map(one => personInfo(world, one.memberId)),
    top_gratitude_user: gratitudes.slice(0, 3).map(one => personInfo(world, one.memberId)),
    coins_count: likes.length * 5 + gratitudes.length * 10,
    comment: first ? [commentFor(world, post, first, reader)] : [],
    selected_options: heldBy(reader, post.poll_info?.options),
    survey_selected_options: questions.flatMap(question => heldBy(reader, question.options)),
  };
}

/** A comment as one member gets it, with its replies unless the thread loads those itself. */
export function commentFor(
  world: World,
  post: StoredPost,
  comment: StoredComment,
  reader: string,
  parent?: string,
): FeedComment {
  const { author, likes, replies, ...record } = comment;
  return {
    ...record,
    feeds: post._id,
    user_info_action_for: personInfo(world, author),
    like_count: likes.length,
    is_liked: has(likes, reader),
    ...(parent === undefined
      ? {
          child_comments_count: replies.length,
          child_comment: replies.map(reply => commentFor(world, post, reply, reader, comment._id)),
        }
      : { parent_comment: parent }),
  };
}

type Scope = { title?: string; _id?: string };

/** The programme, portal or mission that a post was written in. */
const placeOf = ({ program_id, kestrix_event, mission }: StoredPost) =>
  program_id ?? kestrix_event ?? mission;

/** The posts of a scope that a member may see: pinned ones first, then the newest. */
export function visiblePosts(world: World, reader: string, { title = 'general', _id = '' }: Scope) {
  const unseen = hidden(world).get(reader);
  const isModerator = world.members.get(reader)?.is_super_executive;
  return posts(world)
    .filter(post => post.feed_created_for === title && (title === 'general' || placeOf(post) === _id))
    .filter(({ author, _id: id }) => !unseen?.has(author) && !unseen?.has(id))
    .filter(post => post.review_status !== 'pending' || post.author === reader || isModerator)
    .toSorted((a, b) => Number(b.is_feature ?? false) - Number(a.is_feature ?? false));
}
