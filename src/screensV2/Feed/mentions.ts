import type { Member } from '@/core/records/member';

import type { FeedPost, FeedScope, MentionEntry } from './records';

/** A member as the member search returns it. */
export type MentionedMember = Omit<MentionEntry, 'offset' | 'length'>;

/** A text with the members named in it. */
export type MentionText = {
  text: string;
  mentions: MentionEntry[];
  /** The search in progress: where its "@" stands, and where what was typed after it ends. */
  search?: { at: number; end: number };
};

export const emptyText: MentionText = { text: '', mentions: [] };

/** A member without a last name is named by the first one alone. */
export const memberName = ({ first_name = '', last_name = '' }: MentionedMember) =>
  `${first_name ?? ''} ${last_name ?? ''}`.trim();

type Range = { offset: number; length: number };

/**
 * What was typed, pasted or deleted lies between the equal beginning and the equal end of both texts. The field's
 * selection does not say so reliably: some phones report it before the text, others afterwards.
 */
export function compare(before: string, after: string) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start += 1;
  let end = 0;
  while (end < shorter && before.at(-1 - end) === after.at(-1 - end)) end += 1;
  // Where a letter was doubled, the second one counts as typed
  return { start, end, caret: after.length - Math.min(end, shorter - start) };
}

/** Moves ranges with their text. One whose own stretch was touched is dropped. */
function follow<Kind extends Range>(ranges: Kind[], before: string, after: string) {
  const { start, end } = compare(before, after);
  let taken = 0;
  return ranges.flatMap(range => {
    const isBefore = range.offset + range.length <= start;
    const isBehind = range.offset >= before.length - end;
    if (!isBefore && !isBehind) return [];
    const offset = isBefore ? range.offset : range.offset + after.length - before.length;
    if (offset < taken) return [];
    taken = offset + range.length;
    return [{ ...range, offset }];
  });
}

/** The mentions of a text after it has changed; a text of one letter names nobody. */
export const chnageTheIndexes = (after: string, before: string, mentions: MentionEntry[]) =>
  after.trim().length > 1 ? follow(mentions, before, after) : [];

/** The text after a change by the member. An "@" opens a search, which ends when it is deleted or left behind. */
export function changeText({ text: before, mentions, search }: MentionText, text: string): MentionText {
  const { start, caret } = compare(before, text);
  const next = { text, mentions: chnageTheIndexes(text, before, mentions) };
  const isTyped = caret > start && text[caret - 1] === '@';
  if (isTyped || text === '@') return { ...next, search: { at: text === '@' ? 0 : caret - 1, end: caret } };
  const [sign] = search ? follow([{ offset: search.at, length: 1 }], before, text) : [];
  return sign && caret > sign.offset ? { ...next, search: { at: sign.offset, end: caret } } : next;
}

/** What was typed after the "@"; nothing when no search is open. */
export const ExtractStringFrom_At = ({ text, search }: MentionText) =>
  search && text.slice(search.at + 1, search.end);

/** Puts a member's name in place of the "@" and what was typed after it; without a search at the beginning. */
export function onPressOnMentions(now: MentionText, member: MentionedMember) {
  const { at, end } = now.search ?? { at: 0, end: 0 };
  const name = memberName(member);
  const text = now.text.slice(0, at) + name + now.text.slice(end);
  const moved = now.mentions.flatMap(mention => {
    if (mention.offset >= end) return { ...mention, offset: mention.offset + name.length - (end - at) };
    return mention.offset + mention.length <= at ? mention : [];
  });
  const mentions = [...moved, { ...member, offset: at, length: name.length }];
  return {
    text: `${text} `,
    mentions: mentions.toSorted((a, b) => a.offset - b.offset),
    /** Where typing goes on. */
    caret: at + name.length + (end === now.text.length ? 1 : 0),
  };
}

/** The ranges that lie inside the text, in their order, the later one of an overlap left out. */
export function soundRanges<Kind extends Range>(text: string, ranges: Kind[] = []) {
  let taken = 0;
  return ranges
    .toSorted((a, b) => a.offset - b.offset)
    .filter(({ offset, length }) => {
      const isSound = offset >= taken && length > 0 && offset + length <= text.length;
      if (isSound) taken = offset + length;
      return isSound;
    });
}

/** Whom the member search offers: the members of a place, or in the general feed those of a level. */
export type MentionScope = { community_level?: string; event_id?: string; type?: string };

const idOf = (place?: string | { _id: string }) => (typeof place === 'object' ? place._id : place);

/** Below a post, and while it is edited. */
export function mentionScopeOf(post: FeedPost): MentionScope {
  const type = post.feed_created_for;
  if (type === 'mission') return { type, event_id: idOf(post.mission) };
  if (type === 'program') return { type, event_id: idOf(post.program_id) };
  if (type === 'event') return { type, event_id: idOf(post.kestrix_event) };
  return { community_level: post.badge_level_info?._id };
}

/** In a new post. */
export const newPostScope = ({ title, _id }: FeedScope, member: Member | null): MentionScope =>
  _id ? { type: title, event_id: _id } : { community_level: member?.current_badge?._id };
