import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { FilledButton } from '@/components/buttons/FilledButton';
import { MyText } from '@/components/text/MyText';
import { theme } from '@/core/theme';
import { deviceTime } from '@/core/time/zones';
import { checkAllAnswers, checkAnyAnswerForPDF } from '../answers';
import { GeneratePDF } from '../GeneratePDF';
import type { Questionnaire } from '../hooks/useQuestionnaire';
import type { QuestionnaireProps } from './questionnaireProps';

type Props = Pick<
  QuestionnaireProps,
  'from' | 'disable' | 'replies' | 'hideAllRepliesButton' | 'title' | 'pdfHeading' | 'pdfDescription'
> & { questionnaire: Questionnaire; onAllReplies: () => void };

/** What can be done with all answers together. */
export function Footer(props: Props) {
  const { questionnaire, from, disable = false, replies, hideAllRepliesButton, onAllReplies } = props;
  const { title, pdfHeading, pdfDescription } = props;
  const { reply, answers, running, saveAll } = questionnaire;
  const questions = reply?.questionnaire ?? [];
  const isComplete = checkAllAnswers(questions, answers);
  const isSelfImageDone = reply?.self_image_status === 'completed';
  const canHandIn = from === '90-day-questions' || (from === 'self_image' && !isSelfImageDone);
  const download = () =>
    GeneratePDF(
      { title, pdfHeading, pdfDescription, questions, answers, savedAt: reply?.last_submit_date?.updatedAt },
      from ?? 'questions',
    );
  return (
    <View style={styles.footer}>
      {questions.length > 0 && (
        <>
          {replies && !hideAllRepliesButton && (
            <FilledButton title="Your Kestrix Reply" onPress={onAllReplies} />
          )}
          {canHandIn && !disable && (
            <FilledButton
              title="Save & Submit"
              disabled={!isComplete}
              style={!isComplete && styles.dim}
              onPress={() => saveAll('complete')}
            />
          )}
          <View style={styles.row}>
            {checkAnyAnswerForPDF(questions, answers) ? (
              <CustomButton fullWidth title="Download PDF" onPress={download} />
            ) : (
              <View />
            )}
            {isComplete && !disable && (
              <CustomButton
                fullWidth
                title={running === 'submit' ? 'Submitting' : 'Submit'}
                onPress={() => saveAll('submit')}
              />
            )}
          </View>
        </>
      )}
      {from === 'self_image' && isSelfImageDone && (
        <MyText align="center">
          Self Image was completed on the {deviceTime(reply?.self_image_completed_date, 'DD MMM YYYY')}
        </MyText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { marginTop: theme.gaps.item2xGap, gap: 10 },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 10 },
  dim: { opacity: 0.6 },
});
