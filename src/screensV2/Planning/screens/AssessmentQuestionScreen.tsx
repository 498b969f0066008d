import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { CoinsAttracted } from '@/components/cards/CoinsAttracted';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Header } from '@/components/layout/Header';
import { RecordPage } from '@/components/layout/RecordPage';
import { useIsFirstScreen } from '@/components/layout/useIsFirstScreen';
import { MyText } from '@/components/text/MyText';
import { showAlert, showError } from '@/core/feedback';
import { useAddOnce } from '@/core/forms/useAddOnce';
import { useDraft } from '@/core/forms/useDraft';
import { replaceScreen } from '@/core/navigation';
import { useLeave } from '@/core/pages/useLeave';
import { usePageText } from '@/core/pages/usePageText';
import { useRecord } from '@/core/pages/useRecord';
import { call, succeeded } from '@/core/server';
import { refreshSession } from '@/core/session/refreshSession';
import { fillPlaces } from '@/core/text';
import { colors, theme } from '@/core/theme';
import { writtenDay } from '@/core/time/days';

import { attitudeAssessment, saveAssessment } from '../api';
import { pointsOf, resultOf } from '../assessment';
import { Figure } from '../parts/assessment/Figure';
import { IntroVideo } from '../parts/assessment/IntroVideo';
import { ScaleQuestion } from '../parts/assessment/ScaleQuestion';
import type { AssessmentQuestion, AssessmentResults } from '../records';

/** The parts in their order: what they are called in the texts, and in the results. */
const parts = [
  { info: 'thought_info', result: 'thought_result' },
  { info: 'feeling_info', result: 'feeling_result' },
  { info: 'action_info', result: 'action_result' },
] as const;

/** The member rates how they think, feel and act, one part after another. */
export function AssessmentQuestionScreen() {
  const isFirst = useIsFirstScreen();
  const intro = usePageText('attitude_assessment_description');
  const { width } = useWindowDimensions();
  const { record, state, reload } = useRecord(attitudeAssessment, undefined, {
    isOnce: true,
    isFresh: true, // what was seen earlier may be answered by now
  });
  const { form, change, clear } = useDraft('assessment', { part: 0, answers: {} as Record<string, number> });
  const [isBusy, setIsBusy] = useState(false);
  const addOnce = useAddOnce('assessment');
  const leave = useLeave();

  const setting = record?.assessment_setting ?? {};
  // An id tells questions apart within their part only
  const answered = (part: number, questions: AssessmentQuestion[] = []) =>
    questions.map(question => ({
      ...question,
      answer: form.answers[`${part}/${question._id}`] ?? question.answer,
    }));
  const results: AssessmentResults = {
    thought_result: answered(0, record?.thought_attitude_assessment_array),
    feeling_result: answered(1, record?.feeling_attitude_assessment_array),
    action_result: answered(2, record?.action_attitude_assessment_array),
  };
  const current = parts[form.part] ?? parts[0];
  const questions = results[current.result];
  const { sum, total } = pointsOf(questions);

  const submit = async () => {
    setIsBusy(true);
    let stored = results;
    let coins = record?.attitude_assessment_coins_count ?? 0;
    const reply = await addOnce(
      async () => {
        const { slot } = resultOf(results, setting);
        const saved = await call(saveAssessment, {
          assessment_results: { ...results, attitude_assessment_result: slot },
        });
        const activity = succeeded(saved) ? saved.attitude_assessment_activity : undefined;
        stored = { ...results, ...activity?.assessment_results };
        coins += activity?.attitude_assessment_coins_count ?? 0;
        return saved;
      },
      () => call(attitudeAssessment, undefined),
      known => {
        if (known.is_completed_attitude_assessment) coins = known.attitude_assessment_coins_count ?? coins;
        return known.is_completed_attitude_assessment === true;
      },
    );
    setIsBusy(false);
    if (!succeeded(reply)) return showError(reply);
    clear();
    void refreshSession();
    leave(() => replaceScreen('attitudeAssessmentResult', { results: stored, setting, coins }));
  };
  const goOn = () => {
    // An earlier part is open again when the programme has added a question to it
    const open = parts.findIndex(({ result }) => results[result].some(({ answer }) => !answer));
    if (open >= 0 && open <= form.part) {
      change(() => ({ part: open }));
      return showAlert('Alert', 'Please answer all the questions', [{ text: 'Ok' }]);
    }
    if (form.part === 2) return submit();
    change(({ part }) => ({ part: part + 1 }));
  };
  const { thought_info: opening, general_info: general } = setting;
  return (
    <RecordPage
      shape="page"
      request={{ record, state, reload }}
      header={<Header text="Assessment" hideBackBtn={isFirst} />}
      isBusy={isBusy}
    >
      {record?.is_completed_attitude_assessment && (
        <ScrollView contentContainerStyle={styles.page}>
          <HeadingWebview
            width={width - 2 * theme.gaps.sides}
            html={fillPlaces(general?.already_completed_description, {
              upcoming_assessment_date: writtenDay(
                record.upcomming_attitude_assessment_date ?? '',
                'DD-MM-YYYY',
              ),
            })}
          />
        </ScrollView>
      )}
      {record && !record.is_completed_attitude_assessment && (
        <ScrollView key={form.part} contentContainerStyle={styles.page}>
          <HeadingWebview html={intro} width={width - 2 * theme.gaps.sides} />
          <CoinsAttracted coins={record.attitude_assessment_coins_count} />
          {!!opening?.video_url && <IntroVideo url={opening.video_url} />}
          <HeadingWebview html={opening?.description} width={width - 2 * theme.gaps.sides} />
          <View style={styles.parts}>
            {parts.map(({ info }) => {
              const title = setting[info]?.button_title;
              const isCurrent = info === current.info;
              return (
                !!title && (
                  <View key={info} style={[styles.part, isCurrent && styles.current]}>
                    <MyText type="M" fontSize={13} color={isCurrent ? colors.black : colors.text}>
                      {title}
                    </MyText>
                  </View>
                )
              );
            })}
          </View>
          <Figure results={results} />
          <HeadingWebview html={setting[current.info]?.statement} width={width - 2 * theme.gaps.sides} />
          {questions.map(question => (
            <ScaleQuestion
              key={question._id}
              question={question}
              onAnswer={answer =>
                change(({ part, answers }) => {
                  const key = `${part}/${question._id}`;
                  return { answers: { ...answers, [key]: answer } };
                })
              }
            />
          ))}
          {form.part === 0 && sum > 0 && (
            <MyText style={theme.main.titleGolden} align="center">
              Total Score : {sum}/{total}
            </MyText>
          )}
          <NewGradientButton title={form.part === 2 ? 'Submit' : 'Next'} marginTop={0} onPress={goOn} />
        </ScrollView>
      )}
    </RecordPage>
  );
}

const styles = StyleSheet.create({
  page: { padding: theme.gaps.sides, paddingBottom: 40, gap: 15 },
  parts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  part: { paddingVertical: 8, paddingHorizontal: 16, borderRadius: 18, backgroundColor: colors.backgorund2 },
  current: { backgroundColor: colors.primary2 },
});
