import { soundRanges } from '../../mentions';
import type { FeedScope, UploadedImage } from '../../records';
import type { Draft, Expiry } from './draft';

const expiry = ({ expiryDate, expiryTime }: Expiry) => ({
  expiry_date: expiryDate,
  expiry_time: expiryTime,
});
const result = (isPrivate: boolean) => (isPrivate ? 'private' : 'public');

/** The poll or survey of a post. What the server keeps about a changed one goes back with it: its ids matter. */
function editorParts({ poll, survey, edited }: Draft) {
  const poll_info = poll && {
    ...edited?.poll_info,
    ...expiry(poll),
    is_multiple_allow: poll.isMultiple,
    poll_result: result(poll.privacy),
    options: poll.options,
  };
  const survey_info = survey && {
    ...edited?.survey_info,
    ...expiry(survey),
    survey_result: result(survey.privacy),
    questions: survey.options,
  };
  return {
    poll_info: poll_info && JSON.stringify(poll_info),
    survey_info: survey_info && JSON.stringify(survey_info),
  };
}

const commonParts = (draft: Draft, images: UploadedImage[]) => ({
  feed_appear_by: draft.postType,
  feed_type: draft.feedType,
  video_url: draft.postVideoUrl,
  feed_images: JSON.stringify(images),
  description: draft.postDescription,
  mentioned_users: JSON.stringify(soundRanges(draft.postDescription, draft.mentionList)),
  embed_code: draft.postEmbedCoded,
  ...editorParts(draft),
});

/** A new post as the server takes it. */
export const createForm = (draft: Draft, images: UploadedImage[], { title, _idKey, _id }: FeedScope) => ({
  ...commonParts(draft, images),
  feed_created_for: title,
  ...(_idKey && { [_idKey]: _id }),
});

/** A post about a reward; it is for everybody. */
export const rewardForm = (draft: Draft, images: UploadedImage[], community_level = '') => ({
  feed_appear_by: draft.postType,
  video_url: '',
  is_reward_feed: true,
  description: draft.postDescription,
  embed_code: '',
  feed_created_for: 'general',
  feed_type: draft.feedType,
  community_level,
  reward_data: JSON.stringify({ reward_feed_gif: draft.reward?.gif }),
  feed_images: JSON.stringify(images),
});

/** A changed one: it stays where it was written. */
export const updateForm = (draft: Draft, images: UploadedImage[]) => ({
  ...commonParts(draft, images),
  is_remove_image: draft.isImageRemoved,
});

export type CreateForm = ReturnType<typeof createForm>;
export type RewardForm = ReturnType<typeof rewardForm>;
export type UpdateForm = ReturnType<typeof updateForm>;
