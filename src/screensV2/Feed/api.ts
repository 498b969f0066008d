import type { LocalFile } from '@/core/platform/upload';
import { endpoint, path } from '@/core/server';

import type { MentionedMember, MentionScope } from './mentions';
import type { CreateForm, RewardForm, UpdateForm } from './parts/composer/postForm';
import type {
  ActionResponse,
  FeedActivity,
  FeedAppearBy,
  FeedPost,
  FeedScope,
  UploadedImage,
} from './records';

/** One page of the posts of a scope, ten at a time. */
export const feedPage = endpoint<
  { page: number; scope: FeedScope },
  { feeds?: FeedPost[]; total_pages?: number }
>({
  path: ({ page, scope }) =>
    path`api/feeds/feed_list_with_pagination/v3?page=${page}&limit=10&feed_type=${scope.title}&event=${scope._id}`,
});

/** One post; none when it has been deleted. */
export const feedDetail = endpoint<{ postId: string }, { feeds?: FeedPost }>({
  path: ({ postId }) => path`api/feeds/detail_feed_v2/${postId}`,
});

/** What the feed's home screen starts with: the first page of wins. */
export const homePage = endpoint<void, { win_feed?: FeedPost[]; total_pages?: number }>({
  path: 'api/home/for_client',
});

/** A further page of wins. */
export const winPage = endpoint<{ page: number }, { win_feed?: FeedPost[]; total_pages?: number }>({
  path: ({ page }) => path`api/home/for_client?page=${page}&limit=10&type=feed`,
});

/** A like, the end of one, or a gratitude. */
export const postAction = endpoint<
  { action: 'feedlike' | 'feedunlike' | 'gratitude'; feed: string },
  { action_response?: ActionResponse }
>({ method: 'POST', isRepeatable: true, path: 'api/feeds/action', isUpload: true });

/** Who likes a post, or gave gratitude for it. */
export const postActivity = endpoint<
  { feed: string; action_type: 'all' | 'like' | 'gratitude' },
  { feed_activity?: FeedActivity[] }
>({ method: 'POST', asks: true, path: 'api/feeds/feed_activity_detail', isUpload: true });

export const pinPost = endpoint<{ feed: string; action: 'feature' | 'unfeature' }>({
  method: 'POST',
  isRepeatable: true,
  path: 'api/feeds/status_action/client',
  isUpload: true,
});

export const deletePost = endpoint<{ postId: string }>({
  method: 'DELETE',
  isRepeatable: true,
  path: ({ postId }) => path`api/feeds/${postId}`,
  body: () => ({}),
});

export const reportPost = endpoint<
  { feed_id: string; report_reason: string },
  { feed_obj?: { feed_appear_by?: FeedAppearBy } }
>({ method: 'POST', isRepeatable: false, path: 'api/feeds/report_post' });

export const blockMember = endpoint<{ action_type: 'block_user'; block_user: string }>({
  method: 'POST',
  isRepeatable: false,
  path: 'api/feeds/report_post',
});

/** Sent for every tap on an option: the server knows whether it moves, adds or withdraws the vote. */
export const pollAnswer = endpoint<
  { feed_id: string; option_id: string },
  { feed_obj?: Pick<FeedPost, '_id' | 'poll_info' | 'selected_options'> }
>({ method: 'POST', isRepeatable: false, path: 'api/feeds/manage_poll_answer' });

type ChatMember = { _id?: { _id?: string; is_online?: boolean }; [field: string]: unknown };
type Partner = {
  _id?: string;
  first_name?: string;
  last_name?: string;
  profile_image?: string;
  is_online?: boolean;
};

/** The conversation with a member, or the member with whom a new one can start. */
export const existingChat = endpoint<
  { memberId: string },
  { is_chat_exist?: boolean; chat?: { _id?: string; member?: ChatMember[] }; user_info?: Partner }
>({ path: ({ memberId }) => path`api/chat/check_chat_existing/${memberId}` });

/** The members whom an "@" may mean. */
export const getMentionUserListFromServer = endpoint<
  MentionScope & { search_text: string },
  { users?: MentionedMember[] }
>({ method: 'POST', asks: true, path: 'api/feeds/member/list/mention' });

/** Stores one picture of a post that is being written. */
export const uploadFeedImage = endpoint<{ image: LocalFile; width: number }, { images_obj?: UploadedImage }>({
  method: 'POST',
  isRepeatable: true,
  path: 'app/feed/update_image_on_s3',
  isUpload: true,
});

export const createFeedApi = endpoint<CreateForm, { feed?: FeedPost }>({
  method: 'POST',
  isRepeatable: false,
  path: 'api/feeds/add_by_client/v2',
  isUpload: true,
});

export const createRewardPost = endpoint<RewardForm, { feed?: FeedPost }>({
  method: 'POST',
  isRepeatable: false,
  path: 'api/feeds/member/v1',
  isUpload: true,
});

export const updateFeedApi = endpoint<{ postId: string; form: UpdateForm }>({
  method: 'PUT',
  isRepeatable: true,
  path: ({ postId }) => path`api/feeds/update_by_client/v1/${postId}`,
  body: ({ form }) => form,
  isUpload: true,
});
