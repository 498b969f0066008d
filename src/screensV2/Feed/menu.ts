import type { Member } from '@/core/records/member';

import type { FeedPost } from './records';

export type MenuEntry = 'Edit' | 'Delete' | 'Pin' | 'Unpin' | 'Message' | 'Report' | 'Block User';

const isClosed = ({ feed_type: type, poll_info: poll, survey_info: survey }: FeedPost) =>
  (type === 'poll' && poll?.poll_status === 'expired') ||
  (type === 'survey' && survey?.survey_status === 'expired');

/** The menu of a post: its author and the community's leaders may change it, others report it. */
export function menuOf(post: FeedPost, member: Member | null): MenuEntry[] {
  const { is_self: isOwn, is_feature: isPinned } = post;
  const isLeader = member?.is_super_executive === true;
  if (!isOwn && !isLeader) return isOwn === false ? ['Report', 'Block User'] : [];
  const canWrite = (isLeader || member?.is_executive) && member?.is_chat_allow && !isOwn;
  return [
    ...(isClosed(post) ? [] : ['Edit' as const]),
    'Delete',
    ...(isLeader ? [isPinned ? ('Unpin' as const) : ('Pin' as const)] : []),
    ...(canWrite ? ['Message' as const] : []),
    ...(isOwn === false ? ['Report' as const, 'Block User' as const] : []),
  ];
}

/** Posts written in a portal, a mission or a programme take no gratitude. */
export const hasGratitude = ({ feed_created_for: scope = '' }: FeedPost) =>
  !['event', 'mission', 'program'].includes(scope);
