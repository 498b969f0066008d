import type { FeedPost } from '../../records';

/** What a card opens in the feed that shows it. */
export type CardHandlers = {
  openCommentModal: (post: FeedPost, hasFocus: boolean) => void;
  toggleLikeListModal: (post: FeedPost, tab: 'like' | 'gratitude') => void;
  setUpdateFeedData: (post: FeedPost) => void;
  deleteFeedApi: (post: FeedPost) => unknown;
  onMessageScreen: (post: FeedPost) => unknown;
  onReport: (post: FeedPost) => void;
  onBlockPress: (post: FeedPost) => void;
  openPollDetail: (post: FeedPost) => void;
  openSurveyModal: (post: FeedPost) => void;
  openSurveyDetail: (post: FeedPost) => void;
};
