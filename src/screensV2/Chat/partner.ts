import { Imagesdomain } from '@/core/config';

import type { ChatPartner } from './records';

/** A partner's member id: some replies wrap it in a record. */
export function idOf(partner: Pick<ChatPartner, '_id'> | undefined) {
  const id = partner?._id;
  return (typeof id === 'object' ? id._id : id) ?? '';
}

/** Of the fields that a member's entry in a conversation keeps within its `_id`. */
const within = ({ _id }: ChatPartner) => (typeof _id === 'object' ? _id : undefined);

export const isOnline = (partner: ChatPartner) => !!(within(partner)?.is_online ?? partner.is_online);
export const levelOf = (partner: ChatPartner) => partner.community_level ?? within(partner)?.community_level;

export const nameOf = ({ first_name = '', last_name = '' }: ChatPartner) =>
  `${first_name} ${last_name}`.trim();

export const pictureOf = ({ profile_image, image }: ChatPartner) => profile_image || image?.thumbnail_1;

/** What the server calls the receiver of a message. */
export function receiverType(partner: ChatPartner | undefined, user: ChatPartner | undefined) {
  if (partner?.team_type === 'consultant') return 'consultant_user';
  return user?.action_user || 'member_user';
}

export type BadgeSetting = Partial<Record<`${'kestrix' | 'idrel' | 'fennic'}_badge`, string>>;

/** The address of the picture of a community level; the others have none. */
export function getBadge(level: string | undefined, feedSetting: BadgeSetting | undefined) {
  const badges: Record<string, string | undefined> = {
    kestrix: feedSetting?.kestrix_badge,
    idrel: feedSetting?.idrel_badge,
    fennic: feedSetting?.fennic_badge,
  };
  const key = badges[level ?? ''];
  return key && Imagesdomain + key;
}
