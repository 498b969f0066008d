import { askYesNo, showAlert, showError } from '@/core/feedback';
import { currentScreen, openScreen } from '@/core/navigation';
import { push } from '@/core/platform/push';
import { isSame } from '@/core/records/isSame';
import { call, type Failure, succeeded } from '@/core/server';
import { getState } from '@/core/store';
import { oneAtATime } from '@/core/turns/turns';

import { blockMember, deletePost, existingChat, feedDetail, pinPost, postAction } from './api';
import { announcePostChange } from './changes';
import { withdrawnNotice } from './live';
import type { FeedActionEvent, FeedPost } from './records';

/** A refused step on a post. One that is gone leaves every list, or nobody would ever get rid of it. */
export function refused(reply: Failure, postId: string, title = '') {
  if (reply.code === 404) announcePostChange({ kind: 'removed', postId });
  return showError(reply, title);
}

const marks = {
  feedlike: { is_liked: true },
  feedunlike: { is_liked: false },
  gratitude: { is_gratitude: true },
};

/** Likes a post, takes a like back or gives gratitude. The mark shows at once and goes back when it is refused. */
export const feedActionApi = (action: keyof typeof marks, post: FeedPost) =>
  oneAtATime(`${action === 'gratitude' ? action : 'like'} ${post._id}`, async () => {
    const { is_liked, is_gratitude } = post;
    const before = action === 'gratitude' ? { is_gratitude } : { is_liked };
    announcePostChange({ kind: 'marked', postId: post._id, marks: marks[action] });
    const reply = await call(postAction, { action, feed: post._id });
    if (!succeeded(reply)) {
      announcePostChange({ kind: 'marked', postId: post._id, marks: before });
      return refused(reply, post._id);
    }
    const { action_response: response } = reply;
    const event: FeedActionEvent = {
      action,
      feed_id: post._id,
      sender_member_id: getState().member?._id,
      creator_id: response?.creator_id,
      action_by: response?.sender,
      comment: '',
      action_response: response,
    };
    announcePostChange({ kind: 'acted', event });
    withdrawNoticeOf(event);
    getState().socket?.emit('feed_room_action_event', event);
  });

/** Takes away the notice of what has been taken back. */
export function withdrawNoticeOf(event: FeedActionEvent) {
  const notice = withdrawnNotice(event);
  if (notice) void push.withdraw(notice);
}

/** Loads a post anew and hands it to every list that shows it. */
export async function apiFeedDetail(postId: string) {
  const reply = await call(feedDetail, { postId });
  if (succeeded(reply) && reply.feeds) announcePostChange({ kind: 'edited', post: reply.feeds });
}

export async function pinUnPinFeed(post: FeedPost) {
  const { _id: feed, is_feature: isPinned } = post;
  const question = `Are you sure you want to ${isPinned ? 'Unpin' : 'pin'} this post?`;
  if (!(await askYesNo('Alert', question, { yes: 'Yes', no: 'Cancel' }))) return;
  await oneAtATime(`pin ${feed}`, async () => {
    const reply = await call(pinPost, { feed, action: isPinned ? 'unfeature' : 'feature' });
    if (!succeeded(reply)) return refused(reply, feed, 'Error');
    await apiFeedDetail(feed);
  });
}

const noticesOfPost = ['feedlike', 'commentlike', 'addcomment', 'addcommentreply', 'gratitude'];

/** Deletes a post, and tells whether that worked. */
export async function deleteFeedApi({ _id: postId }: FeedPost) {
  for (const notice of noticesOfPost) void push.withdraw(`${postId}${notice}`);
  const reply = await oneAtATime(`delete post ${postId}`, () => call(deletePost, { postId }));
  if (!reply) return false;
  if (!succeeded(reply)) {
    refused(reply, postId);
    return reply.code === 404;
  }
  announcePostChange({ kind: 'removed', postId });
  return true;
}

/** Blocks a post's author, and tells whether that worked. */
export async function submitReport(authorId: string) {
  const reply = await oneAtATime(`block ${authorId}`, () =>
    call(blockMember, { action_type: 'block_user', block_user: authorId }),
  );
  if (!reply) return false;
  if (!succeeded(reply)) {
    showError(reply);
    return false;
  }
  showAlert('User Blocked', reply.message);
  announcePostChange({ kind: 'blocked', authorId });
  return true;
}

/** Opens the conversation with a post's author, or a new one, unless the member has gone elsewhere meanwhile. */
export const onMessageScreen = (authorId: string) =>
  oneAtATime('message', async () => {
    const pressedOn = currentScreen();
    const reply = await call(existingChat, { memberId: authorId });
    if (!succeeded(reply) || currentScreen() !== pressedOn) return;
    const { is_chat_exist: exists, chat, user_info: person } = reply;
    if (exists && chat?._id) {
      const ownId = getState().member?._id;
      const user = chat.member?.find(({ _id: one }) => one?._id && !isSame(one._id, ownId));
      openScreen('chatMessagesOld', { chatId: chat._id, chat, user });
    } else if (person) {
      const { _id, is_online, first_name, last_name, profile_image } = person;
      openScreen('chatMessagesOld', {
        user: { first_name, last_name, profile_image, _id: { _id, is_online } },
      });
    }
  });
