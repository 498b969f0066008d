import type { FC, Ref } from 'react';

import type { FeedActionEvent, FeedPost } from '../../records';

export type SurveyDetailModalHandle = {
  openModal: (post: FeedPost) => void;
  socketActionForSurveyDetailModal: (event: FeedActionEvent) => void;
};
type Props = { ref?: Ref<SurveyDetailModalHandle> };

/** The answers to a survey, and who gave them. */
export const SurveyDetailModal: FC<Props> = () => null;
