import type { Member } from '../../src/core/records/member.ts';
import { notify } from '../Notifications/notify.ts';
import { type Fields, oneOf, text } from '../server/fields.ts';
import { type MemberCall, member, Refusal } from '../server/routes.ts';
import { adminClock } from '../server/time.ts';
import type { World } from '../server/world.ts';
import type { Reaction, StoredPost } from './records.ts';
import { findPost, hideFrom, personInfo, postFor, posts } from './store.ts';

/** The post that a request names. */
export function postOf(world: World, id: unknown) {
  const post = findPost(world, id);
  if (!post) throw new Refusal(404, 'This post is no longer there');
  return post;
}

/** A post is its author's, and the community's leaders may change all. */
export function checkRight(post: StoredPost, { _id, is_super_executive: isLeader }: Member) {
  if (post.author !== _id && !isLeader) throw new Refusal(403, 'You can only change your own posts');
}

/** Where a notification about a post leads. */
export function placeOf(post: StoredPost) {
  const programme = typeof post.program_id === 'string' ? post.program_id : post.program_id?._id;
  return {
    feeds: { _id: post._id },
    tab_type: post.feed_created_for === 'general' ? undefined : post.feed_created_for,
    module_id: programme,
    module_info: programme ? { program_slug: programme.replace('program-', '') } : undefined,
  };
}

/** Adds a member's reaction or takes it back. */
export function react({ world, member: self }: MemberCall, reactions: Reaction[], isOn: boolean) {
  const i = reactions.findIndex(one => one.memberId === self._id);
  if (isOn && i < 0) reactions.unshift({ memberId: self._id, at: adminClock(world.now()) });
  if (!isOn && i >= 0) reactions.splice(i, 1);
  return isOn && i < 0;
}

member(
  'POST',
  'api/feeds/action',
  { isForm: true, body: { action: oneOf('feedlike', 'feedunlike', 'gratitude'), feed: text } },
  call => {
    const { world, member: self, body } = call;
    const post = postOf(world, body['feed']);
    const isThanks = body['action'] === 'gratitude';
    const isNew = react(call, isThanks ? post.gratitudes : post.likes, body['action'] !== 'feedunlike');
    if (isNew)
      notify(call, {
        to: post.author,
        from: self._id,
        notification_type: String(body['action']),
        notification_title: `${self.first_name} ${self.last_name} ${isThanks ? 'is grateful for your post' : 'likes your post'}`,
        ...placeOf(post),
      });
    const {
      like_count,
      top_liked_user,
      is_liked,
      gratitude_count,
      top_gratitude_user,
      is_gratitude,
      coins_count,
    } = postFor(world, post, self._id);
    const counts = isThanks
      ? { gratitude_count, top_gratitude_user, is_gratitude }
      : { like_count, top_liked_user, is_liked };
    return { action_response: { creator_id: post.author, sender: self._id, coins_count, ...counts } };
  },
);

member(
  'POST',
  'api/feeds/feed_activity_detail',
  { isForm: true, body: { feed: text, action_type: oneOf('all', 'like', 'gratitude') } },
  ({ world, body }) => {
    const post = postOf(world, body['feed']);
    const type = body['action_type'];
    const listed = (reactions: Reaction[], activity_type: string) =>
      reactions.map(({ memberId, at }) => ({
        _id: `${activity_type}-${post._id}-${memberId}`,
        user_info_action_by: personInfo(world, memberId),
        activity_type,
        createdAt: at,
      }));
    const all = [
      ...(type === 'gratitude' ? [] : listed(post.likes, 'feedlike')),
      ...(type === 'like' ? [] : listed(post.gratitudes, 'gratitude')),
    ];
    return { feed_activity: all.toSorted((a, b) => (a.createdAt < b.createdAt ? 1 : -1)) };
  },
);

member(
  'POST',
  'api/feeds/status_action/client',
  { isForm: true, body: { feed: text, action: oneOf('feature', 'unfeature') } },
  ({ world, member: self, body }) => {
    if (!self.is_super_executive) throw new Refusal(403, 'Only the community team can pin posts');
    postOf(world, body['feed']).is_feature = body['action'] === 'feature';
  },
);

member('DELETE', 'api/feeds/:id', {}, ({ world, member: self, params }) => {
  const post = postOf(world, params['id']);
  checkRight(post, self);
  posts(world).splice(posts(world).indexOf(post), 1);
});

/** One path reports a post and blocks a member. */
member(
  'POST',
  'api/feeds/report_post',
  {
    body: (body): Fields =>
      body['action_type'] === undefined
        ? { feed_id: text, report_reason: text }
        : { action_type: oneOf('block_user'), block_user: text },
  },
  ({ world, member: self, body }) => {
    if (body['action_type']) {
      const blocked = world.members.get(String(body['block_user']));
      if (!blocked || blocked === self) throw new Refusal(422, 'This member cannot be blocked');
      hideFrom(world, self._id, blocked._id);
      return { message: `You will not see ${blocked.first_name}'s posts any more.` };
    }
    const post = postOf(world, body['feed_id']);
    hideFrom(world, self._id, post._id);
    return {
      message: 'Thank you for telling us. Our team will look at this post.',
      feed_obj: { _id: post._id, feed_appear_by: post.feed_appear_by },
    };
  },
);
