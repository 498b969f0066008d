import type { FC, Ref } from 'react';

import type { FeedActionEvent, FeedPost } from '../../records';

export type PollDetailModalHandle = {
  openModal: (post: FeedPost) => void;
  socketActionForPollDetailModal: (event: FeedActionEvent) => void;
};
type Props = { ref?: Ref<PollDetailModalHandle> };

/** The votes of a poll, and who gave them. */
export const PollDetailModal: FC<Props> = () => null;
