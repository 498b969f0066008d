import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';

import type { HighlightedFieldHandle } from '@/components/fields/highlighted';
import { showAlert, showError } from '@/core/feedback';
import { draftOf } from '@/core/forms/drafts';
import { isSame } from '@/core/records/isSame';
import { succeeded } from '@/core/server';
import { useApp } from '@/core/store';

import { useMentions } from '../../hooks/useMentions';
import { emptyText, type MentionedMember, mentionScopeOf, onPressOnMentions } from '../../mentions';
import type { FeedActionEvent, FeedComment, FeedPost, PersonInfo } from '../../records';
import { withPlainLineEnds } from '../../segments';
import { isVersionOf, type Unanswered } from '../../unanswered';
import {
  type Draft,
  editEvent,
  findArrived,
  type Picture,
  type Purpose,
  storable,
  write,
} from './commentDraft';
import { isBy } from './commentEvents';
import type { Comments } from './useComments';

export type Writing = ReturnType<typeof useCommentBox>;

/** How long a comment may take to come back from the room before the thread looks for it. */
const patience = 4000;

type Options = {
  post: FeedPost;
  comments: Comments;
  isMentionEnabled: boolean;
  field: RefObject<HighlightedFieldHandle | null>;
  /** Runs when a new comment, no reply, is on the server: it stands above all others. */
  onAdded: () => void;
};

/** The box below the comments: a new comment, a reply or a change, until the server has taken it. */
export function useCommentBox({ post, comments, isMentionEnabled, field, onAdded }: Options) {
  const memberId = useApp(state => state.member?._id);
  const words = useMentions({
    scope: mentionScopeOf(post),
    isEnabled: isMentionEnabled,
    keepsSuggestions: true,
  });
  // Taken out of its record, it stays the same while the member types, and so do the rows that reply by it
  const { text, mentions, start: startText } = words;
  const [purpose, setPurpose] = useState<Purpose>();
  const [picture, setPicture] = useState<Picture>();
  const [unanswered, setUnanswered] = useState<Unanswered>();
  const [isSending, setIsSending] = useState(false);
  // Whoever empties the box writes another comment, however it begins
  if (unanswered && !isVersionOf(text, unanswered.text)) setUnanswered(undefined);

  const [before, setBefore] = useState<Draft>();
  /** What stood in the box before the member wrote anything. */
  const given = useRef<Partial<Draft>>({});

  const start = (next: Partial<Draft> = {}) => {
    given.current = {};
    setPurpose(next.purpose);
    setPicture(next.picture);
    setUnanswered(next.unanswered);
    setBefore(next.before);
    startText(next.text, next.mentions);
  };
  const latest = useRef<Draft>({ text: '', mentions: [] });
  useEffect(() => {
    latest.current = { text, mentions, purpose, picture, unanswered, before };
  });
  /**
   * Begins something else; what the member has written so far waits. It reads that from a reference: every comment
   * holds this function, and would be drawn anew for each letter.
   */
  const turnTo = (next: Partial<Draft>) => {
    const now = latest.current;
    const isTouched = now.text !== (given.current.text ?? '') || now.picture !== given.current.picture;
    const isWritten = isTouched && (now.text.trim() !== '' || now.picture);
    start({ ...next, before: isWritten ? now : now.before });
    given.current = next;
  };

  // The thread may be closed by a slip, or by a pressed notification
  const draft = draftOf<Draft>(`comment/${post._id}`);
  const isRestored = useRef(false);
  const restore = useEffectEvent((kept?: Draft) => {
    isRestored.current = true;
    if (kept && !text) start(kept);
  });
  useEffect(() => void draftOf<Draft>(`comment/${post._id}`).read().then(restore), [post._id]);
  const store = (written: Draft) => {
    const kept = written.text.trim() ? written : written.before;
    draft.keep(kept && storable(kept));
  };
  const keep = useEffectEvent((written: Draft) => {
    if (isRestored.current) store(written);
  });
  useEffect(
    () => keep({ text, mentions, purpose, picture, unanswered, before }),
    [text, mentions, purpose, picture, unanswered, before],
  );

  const { list } = comments;
  const onItsWay = useRef({ message: '', isHeard: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const send = async () => {
    if (!text.trim() && !picture)
      return showAlert('Alert', 'Please enter a comment or select an image to comment');
    const sent = { message: text, isHeard: false };
    onItsWay.current = sent;
    const written = { text, mentions, purpose, picture, unanswered };
    setIsSending(true);
    const earlier = await findArrived(post._id, written);
    if (!succeeded(earlier)) {
      setIsSending(false);
      return showError(earlier);
    }
    const isNew = purpose?.mode !== 'edit' && !earlier.comment;
    const id = earlier.comment?._id;
    const leaving = isNew ? { text, sentAt: Date.now() } : unanswered && { ...unanswered, id };
    // The thread or the app may be closed before the answer comes
    store({ ...written, unanswered: leaving, before });
    const reply = await write(post._id, written, earlier.comment);
    // Only the answer was lost when the comment comes back from the room
    const isLost = !succeeded(reply) && reply.code === 'ERR_NETWORK';
    for (let i = 0; isLost && !sent.isHeard && i < 20; i += 1)
      await new Promise(resolve => setTimeout(resolve, 100));
    setIsSending(false);
    if (!succeeded(reply) && !(isLost && sent.isHeard)) {
      setUnanswered(isLost || !isNew ? leaving : undefined);
      return showError(reply);
    }
    start(before);
    draft.keep(before && storable(before)); // also when the thread has been closed meanwhile
    const { mode, target } = purpose ?? {};
    if (mode === 'edit' && target) comments.change(editEvent(post._id, target, written));
    if (!target) onAdded();
    const parent = target?.parent_comment ?? target?._id;
    if (!sent.isHeard) timer.current = setTimeout(() => !sent.isHeard && comments.renew(parent), patience);
  };

  /** Hears of the member's own comments. One that is still in the box was sent, but the answer got lost. */
  const hear = (event: FeedActionEvent) => {
    const { action, action_response } = event;
    const sent = onItsWay.current;
    const comment = action_response?.comment;
    if (!/^(add|edit)_comment/.test(action) || typeof comment !== 'object') return;
    const author = comment.user_info_action_for?.action_id;
    const isOwn = author ? isSame(author, memberId) : isBy(event, memberId);
    if (!isOwn) return;
    if (comment.message === sent.message) sent.isHeard = true;
    if (comment.message === text && text && !isSending) start(before);
  };

  const replyTo = (comment: FeedComment) => {
    const parent = list.rows.find(row => isSame(row._id, comment.parent_comment));
    const author = comment.user_info_action_for;
    const isOwn = isSame(author?.action_id, memberId);
    turnTo({
      purpose: { mode: 'reply', target: parent ?? comment, repliedReply: parent && comment },
      ...(parent && !isOwn && onPressOnMentions(emptyText, mentioned(author, post))),
    });
    field.current?.focus();
  };

  return {
    words,
    purpose,
    picture,
    isSending,
    setPicture,
    send,
    hear,
    replyTo,
    edit: (comment: FeedComment) =>
      turnTo({
        purpose: { mode: 'edit', target: comment },
        text: `${withPlainLineEnds(comment.message ?? '')} `,
        mentions: comment.mentioned_users,
        picture: comment.image?.thumbnail_1,
      }),
    cancel: () => {
      start(before);
      field.current?.blur();
    },
  };
}

/** The author of a reply, as the member search would have returned them. */
function mentioned(author: PersonInfo = {}, post: FeedPost): MentionedMember {
  const [first_name = '', ...last] = (author.name ?? '').split(' ');
  const level = post.created_for_level_or_type as { created_for_level_or_type?: string } | undefined;
  return {
    _id: author.action_id,
    first_name,
    last_name: last.join(' '),
    community_level: level?.created_for_level_or_type,
    profile_image: author.profile_image,
  };
}
