import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';

import type { FeedPost } from '../../records';
import { Closing } from './Closing';
import type { CardHandlers } from './handlers';

type Props = { post: FeedPost; handlers: CardHandlers };

/** The way to the questions of a survey, and to its answers. */
export function SurveySummary({ post, handlers }: Props) {
  const { survey_info: survey = {} } = post;
  const isClosed = survey.survey_status === 'expired';
  return (
    <View style={styles.box}>
      <CustomButton
        fullWidth
        title={isClosed ? 'View Survey Questionnaire' : 'Survey Questionnaire'}
        onPress={() => handlers.openSurveyModal(post)}
      />
      <Closing
        what="Survey"
        post={post}
        isClosed={isClosed}
        at={survey.expiry_date_time}
        isPublic={survey.survey_result === 'public'}
        onDetails={() => handlers.openSurveyDetail(post)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { margin: 10, gap: 10 } });
