import type { FC, Ref } from 'react';

import type { FeedActionEvent, FeedPost } from '../../records';

export type CommentModalHandle = {
  openCommentModal: (postId: string, hasFocus: boolean, post: FeedPost) => void;
  /** Hears every event of the room, the member's own ones, too. */
  changeDataOfCommentModalForSocket: (event: FeedActionEvent) => void;
};
type Props = {
  ref?: Ref<CommentModalHandle>;
  isMentionEnabled: boolean;
  updateCommentCountOfFeed: (postId: string, count: number) => void;
};

/** The comments of a post. */
export const CommentModal: FC<Props> = () => null;
