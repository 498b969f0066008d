import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { FormScroll } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RecordPage } from '@/components/layout/RecordPage';
import { useIsFirstScreen } from '@/components/layout/useIsFirstScreen';
import { UnsavedNote } from '@/components/states/UnsavedNote';
import { MyText } from '@/components/text/MyText';
import { showAlert, showError } from '@/core/feedback';
import { useDraft } from '@/core/forms/useDraft';
import { openScreen } from '@/core/navigation';
import { usePageText } from '@/core/pages/usePageText';
import { useRecord } from '@/core/pages/useRecord';
import { openPdf, savePdf } from '@/core/platform/documents';
import { storage } from '@/core/platform/storage';
import { call, succeeded } from '@/core/server';
import { refreshSession } from '@/core/session/refreshSession';
import { StorageKey } from '@/core/session/storageKeys';
import { colors, theme } from '@/core/theme';
import { useServerTime } from '@/core/time/useServerTime';
import { deviceTime } from '@/core/time/zones';
import { useOnce } from '@/core/turns/useOnce';
import { type Replies, RepliesPanel } from '@/screensV2/Questions';

import { goalStatement, saveGoalAnswer, saveGoalAnswers } from '../api';
import { goalPage, isComplete, stillTyped, type TypedAnswers, withTyped } from '../goal';
import { GalleryShow } from '../parts/gallery/GalleryShow';
import { GoalRow } from '../parts/goal/GoalRow';
import { Halves } from '../parts/Halves';
import type { GoalQuestion } from '../records';

const fileName = 'KestrixMarvenne-GoalStatement';

/** The member writes down what they are going for, reads what the coach replies, and takes it along as a PDF. */
export function GoalStatementScreen() {
  const isFirst = useIsFirstScreen();
  const intro = usePageText('goal_statement_description');
  const { width } = useWindowDimensions();
  const { moment } = useServerTime();
  const { record, state, reload, change } = useRecord(goalStatement, 'goal_statement');
  const draft = useDraft<{ typed: TypedAnswers }>('goalStatement', { typed: {} });
  const { running, once } = useOnce<'save' | 'export'>();
  /** Nothing until the member has opened or closed a question: then the first one is open. */
  const [open, setOpen] = useState<string[]>();
  const [replies, setReplies] = useState<Replies>();
  const [hasFile, setHasFile] = useState(false);
  useEffect(() => {
    void storage.getItem(StorageKey.goalStatementFilePath).then(
      path => setHasFile(path !== null),
      () => {},
    );
  }, []);

  const questions = withTyped(record?.goal_statement_question ?? [], draft.form.typed);
  const opened = open ?? questions.slice(0, 1).map(({ _id }) => _id);
  const isDone = record?.goal_statement_completed_status === true;
  const toggle = (id: string) =>
    setOpen(opened.includes(id) ? opened.filter(other => other !== id) : [...opened, id]);
  const takeOver = (saved: TypedAnswers, isComplete = isDone) => {
    change(held => ({
      ...held,
      goal_statement_completed_status: isComplete,
      goal_statement_question: withTyped(held.goal_statement_question ?? [], saved),
    }));
    draft.change(({ typed }) => ({ typed: stillTyped(typed, saved) }));
  };

  const saveOne = ({ _id, answer }: GoalQuestion, next?: GoalQuestion) =>
    once('save', async () => {
      Keyboard.dismiss();
      const reply = await call(saveGoalAnswer, {
        question_id: _id,
        answer,
        goal_statement_completed_status: isDone,
      });
      if (!succeeded(reply)) return showError(reply, 'Alert');
      takeOver({ [_id]: answer });
      setOpen((now = opened) => [...now.filter(id => id !== _id), ...(next ? [next._id] : [])]);
    });
  const saveAll = () =>
    once('save', async () => {
      Keyboard.dismiss();
      const reply = await call(saveGoalAnswers, {
        goal_statement_question: questions.map(({ _id, answer }) => ({ question_id: _id, answer })),
        goal_statement_completed_status: isComplete(questions),
      });
      if (!succeeded(reply)) return showError(reply, 'Alert');
      const saved = Object.fromEntries(questions.map(({ _id, answer }) => [_id, answer]));
      takeOver(saved, reply.goal_statement_completed_status);
      setOpen(undefined);
      void refreshSession(); // the menu marks a complete statement
      await reload();
    });
  const download = () =>
    once('export', async () => {
      const { path, problem } = await savePdf(goalPage(questions, record ?? {}), {
        name: fileName,
        title: fileName,
      });
      if (problem) return showAlert(problem);
      if (!path) return;
      setHasFile(true);
      await storage.setItem(StorageKey.goalStatementFilePath, JSON.stringify(path)).catch(() => {});
      const fault = await openPdf(path);
      if (fault) showAlert(fault);
    });
  return (
    <RecordPage
      shape="page"
      request={{ record, state, reload }}
      header={<Header text="Goal Statement" hideBackBtn={isFirst} />}
      isBusy={running !== undefined}
    >
      {record && (
        <FormScroll isWide contentStyle={styles.page}>
          <HeadingWebview html={intro} width={width - 2 * theme.gaps.sides} />
          <NewGradientButton
            title="Manage Photos"
            marginTop={0}
            onPress={() => openScreen('goalStatementEditcreen')}
          />
          <GalleryShow pictures={record.goal_statement_gallery} />
          {questions.map((question, i) => (
            <GoalRow
              key={question._id}
              question={question}
              isOpen={opened.includes(question._id)}
              onToggle={() => toggle(question._id)}
              onChange={answer =>
                draft.change(({ typed }) => ({ typed: { ...typed, [question._id]: answer } }))
              }
              onReplies={() => setReplies({ question: question.question, list: question.comment ?? [] })}
              onSave={() => saveOne(question, questions[i + 1])}
            />
          ))}
          {questions.length > 0 && (
            <View style={styles.actions}>
              {Object.keys(draft.form.typed).length > 0 && <UnsavedNote isUnsaved onUndo={draft.undo} />}
              <Halves>
                {!isDone && (
                  <NewGradientButton title="Save & Submit" fontSize={12} marginTop={0} onPress={saveAll} />
                )}
                <NewGradientButton title="Save All" fontSize={12} marginTop={0} onPress={saveAll} />
              </Halves>
              <NewGradientButton
                title="Your Kestrix Reply"
                marginTop={0}
                onPress={() => setReplies({ list: oldestFirst(record.reply) })}
              />
              {isDone && (
                <>
                  <NewGradientButton
                    title={hasFile ? 'View File' : 'Download'}
                    marginTop={0}
                    onPress={download}
                  />
                  <MyText align="center" color={colors.silver}>
                    Your Goal Statement was completed at{' '}
                    {deviceTime(record.goal_statement_completed_date, 'DD MMM YYYY')}
                  </MyText>
                </>
              )}
            </View>
          )}
        </FormScroll>
      )}
      <RepliesPanel
        replies={replies}
        onClose={() => setReplies(undefined)}
        timeOf={time => moment(time, 'DD-MM-YYYY hh:mm A')}
      />
    </RecordPage>
  );
}

const oldestFirst = (list: Replies['list'] = []) =>
  list.toSorted((one, other) => String(one.createdAt).localeCompare(String(other.createdAt)));

const styles = StyleSheet.create({
  page: { padding: theme.gaps.sides, paddingBottom: 40, gap: 12 },
  actions: { gap: 12 },
});
