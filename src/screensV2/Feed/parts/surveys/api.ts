import { endpoint, path } from '@/core/server';

import type { FeedPost, Held, SurveyQuestion } from '../../records';
import type { VotersReply, VotersRequest } from '../polls/api';

export type SurveyDetail = {
  feed_obj?: Pick<FeedPost, '_id' | 'description' | 'survey_info'>;
  questions?: SurveyQuestion[];
  survey_selected_options?: Held[];
};

/** A survey with its answers and those who gave them. */
export const surveyDetails = endpoint<{ postId: string }, SurveyDetail>({
  needs: 'feed_obj',
  path: ({ postId }) => path`api/feeds/feed_survey_details/${postId}`,
});

/** Sent for every tap on an option: the server knows whether it moves, adds or withdraws the answer. */
export const surveyAnswer = endpoint<
  { feed_id: string; option_id: string; question_id: string },
  { feed_obj?: Pick<FeedPost, '_id' | 'survey_info' | 'survey_selected_options'> }
>({ method: 'POST', isRepeatable: false, path: 'api/feeds/manage_survey_answers' });

/** Who chose an option. */
export const surveyVoters = endpoint<VotersRequest, VotersReply>({
  method: 'POST',
  asks: true,
  path: 'api/feeds/survey_option_users_list',
});
