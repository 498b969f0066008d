import type { FC, Ref } from 'react';

import type { FeedPost } from '../../records';

export type SurveyAnswerModalHandle = { openModal: (post: FeedPost) => void; closeModal: () => void };
type Props = { ref?: Ref<SurveyAnswerModalHandle> };

/** The questions of a survey, one after another. */
export const SurveyAnswerModal: FC<Props> = () => null;
