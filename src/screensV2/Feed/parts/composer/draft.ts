import { draftOf } from '@/core/forms/drafts';
import type { LocalFile } from '@/core/platform/upload';
import { convertTimezoneForTimeV3, convertTimezoneToRegion, formatTime } from '@/core/time/zones';

import type {
  FeedAppearBy,
  FeedPost,
  FeedType,
  MentionEntry,
  PollInfo,
  PollOption,
  SurveyInfo,
  SurveyQuestion,
  UploadedImage,
} from '../../records';
import { withPlainLineEnds } from '../../segments';
import type { Unanswered } from '../../unanswered';

type Zones = { adminTimeZone: string; userTimeZone: string };

/** When a poll or a survey closes, by the member's calendar and clock. */
export type Expiry = { expiryDate: string; expiryTime: string };

/** What the server has given an option or a question beside these fields stays with it. */
export type OptionInput = Partial<PollOption> & { text: string };
export type QuestionInput = Partial<Omit<SurveyQuestion, 'options'>> & {
  question_statement: string;
  options: OptionInput[];
  is_multiple_allow: boolean;
};

export type PollInput = Expiry & { options: OptionInput[]; isMultiple: boolean; privacy: boolean };
export type SurveyInput = Expiry & { options: QuestionInput[]; privacy: boolean };

/** What a post tells of, when it is about a reward. */
export type PostReward = {
  /** The key of the moving picture behind the post. */
  gif: string;
  /** The words of the sheet, where the reward has its own. */
  title?: string;
  buttonTitle?: string;
};

/** A post as it is being written. */
export type Draft = {
  reward?: PostReward;
  /** The post that is being changed; none for a new one. */
  edited?: FeedPost;
  postType: FeedAppearBy;
  feedType: FeedType;
  postDescription: string;
  mentionList: MentionEntry[];
  /** Pictures that the post has, and files chosen for it. */
  imagesToUpload: (UploadedImage | LocalFile)[];
  isImageRemoved: boolean;
  postVideoUrl: string;
  postEmbedCoded: string;
  poll?: PollInput;
  survey?: SurveyInput;
  /** The new post as it was sent without an answer. */
  unanswered?: Unanswered & Pick<Draft, 'postType' | 'feedType'>;
};

/** What is being written in one place, as the device keeps it until the server has it or the member gives it up. */
export function keptPost(place: string) {
  const kept = draftOf<Draft>(`post/${place}`);
  /** A browser forgets a chosen file with the page. */
  const isLasting = (picture: Draft['imagesToUpload'][number]) =>
    !('uri' in picture && picture.uri.startsWith('blob:'));
  return {
    ...kept,
    keep: (draft: Draft | undefined) =>
      kept.keep(draft && { ...draft, imagesToUpload: draft.imagesToUpload.filter(isLasting) }),
  };
}

export const newDraft = (postType: FeedAppearBy): Draft => ({
  postType,
  feedType: 'general',
  postDescription: '',
  mentionList: [],
  imagesToUpload: [],
  isImageRemoved: false,
  postVideoUrl: '',
  postEmbedCoded: '',
});

/** A post about a reward: a text, pictures, or both. */
export const rewardDraft = (reward: PostReward): Draft => ({
  ...newDraft('public'),
  feedType: 'image',
  reward,
});

export const editedDraft = (post: FeedPost, zones: Zones): Draft =>
  withEditor(
    {
      edited: post,
      postType: post.feed_appear_by ?? 'public',
      feedType: post.feed_type ?? 'general',
      postDescription: withPlainLineEnds(post.description ?? ''),
      mentionList: post.mentioned_users ?? [],
      imagesToUpload: post.feed_images ?? [],
      isImageRemoved: false,
      postVideoUrl: post.video_url ?? '',
      postEmbedCoded: post.embed_code ?? '',
    },
    zones,
  );

/** Another kind of post; the one that is already chosen leads back to a plain text. */
export const feedTypeSelection = (draft: Draft, kind: FeedType, zones: Zones): Draft =>
  withEditor({ ...draft, feedType: kind === draft.feedType ? 'general' : kind }, zones);

/** A poll or a survey begins afresh whenever its kind is chosen. */
const withEditor = (draft: Draft, zones: Zones): Draft => ({
  ...draft,
  poll: draft.feedType === 'poll' ? pollInput(draft.edited?.poll_info, zones) : undefined,
  survey: draft.feedType === 'survey' ? surveyInput(draft.edited?.survey_info, zones) : undefined,
});

const emptyOptions = () => [{ text: '' }, { text: '' }];

export const newQuestion = (): QuestionInput => ({
  question_statement: '',
  options: emptyOptions(),
  is_multiple_allow: true,
  question_type: 'text',
});

const withText = (option: PollOption): OptionInput => ({ ...option, text: option.text ?? '' });

export const pollInput = (info: PollInfo | undefined, zones: Zones): PollInput => ({
  ...expiryOf(info, zones),
  options: info?.options?.map(withText) ?? emptyOptions(),
  isMultiple: info?.is_multiple_allow ?? true,
  privacy: info?.poll_result === 'private',
});

export const surveyInput = (info: SurveyInfo | undefined, zones: Zones): SurveyInput => ({
  ...expiryOf(info, zones),
  options: info?.questions?.map(question => ({
    ...question,
    question_statement: question.question_statement ?? '',
    options: question.options?.map(withText) ?? [],
    is_multiple_allow: question.is_multiple_allow ?? false,
  })) ?? [newQuestion()],
  privacy: info?.survey_result === 'private',
});

/** A new poll or survey is open for a day. */
function expiryOf(info: PollInfo | SurveyInfo | undefined, zones: Zones): Expiry {
  const given = info?.expiry_date_time;
  const moment = given
    ? convertTimezoneForTimeV3(given, zones)
    : convertTimezoneToRegion(new Date(), zones).add(1, 'day');
  return { expiryDate: formatTime(moment, 'YYYY-MM-DD'), expiryTime: formatTime(moment, 'HH:mm') };
}

/** The member's calendar and clock, as the expiry is written. */
export const clockOf = (zones: Zones) =>
  formatTime(convertTimezoneToRegion(new Date(), zones), 'YYYY-MM-DD HH:mm');

export const areTextValuesUnique = (options: OptionInput[]) =>
  new Set(options.map(option => option.text)).size === options.length;

const past = 'Past time selection is not allowed. Please choose a future time.';
const isOver = ({ expiryDate, expiryTime }: Expiry, now: string) => `${expiryDate} ${expiryTime}` < now;
const hasBlank = (options: OptionInput[]) => options.some(option => option.text.trim() === '');

/** What is still missing in a draft, in words for the member; nothing when it can be sent. */
export function validateAddFeed(draft: Draft, now: string) {
  const { feedType, postDescription: text, poll, survey } = draft;
  if (draft.reward)
    return !text.trim() && draft.imagesToUpload.length === 0 ? 'Please write something to share' : undefined;
  if (feedType === 'general' && !text) return 'Please write post description';
  if (feedType === 'poll' && !text) return 'Please write poll description';
  if (feedType === 'image' && !text && draft.imagesToUpload.length === 0) return 'Please select post image.';
  if (feedType === 'video' && !text && !draft.postVideoUrl) return 'Please add video url.';
  if (feedType === 'live' && !draft.postEmbedCoded) return 'Please add embed code.';
  if (poll) {
    if (isOver(poll, now)) return past;
    if (hasBlank(poll.options)) return 'Please add all options.';
    if (!areTextValuesUnique(poll.options)) return 'All poll option must be unique';
  }
  if (survey && isOver(survey, now)) return past;
  for (const [i, { question_statement, options }] of (survey?.options ?? []).entries()) {
    const place = `Question ${i + 1}`;
    if (question_statement.trim() === '') return `Please add Statement in ${place}`;
    if (hasBlank(options)) return `Please add all options in ${place}`;
    if (!areTextValuesUnique(options)) return `All poll option must be unique in ${place}`;
  }
  return undefined;
}
