import { type ReactNode, useEffect } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';

import { MyAutoGrowTextField } from '@/components/fields/MyAutoGrowTextField';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { MyText } from '@/components/text/MyText';
import { useHeld } from '@/core/pages/useHeld';
import { colors, theme } from '@/core/theme';

import {
  answerQuestion,
  answersIn,
  answerTo,
  appendTextInline,
  plainStatement,
  prependTextInline,
  textOf,
} from '../answers';
import type { QuestionnaireAnswer, QuestionnaireQuestion } from '../records';
import { Choices } from './Choices';

type Props = {
  questions: QuestionnaireQuestion[];
  /** The answers at the start; from then on the block holds its own. */
  questionsReplies?: QuestionnaireAnswer[];
  /** Receives the whole new list after every change. */
  onAnswer?: (answers: QuestionnaireAnswer[]) => void;
  disable?: boolean;
  /** Written answers stand as plain text. */
  showAnswersOnly?: boolean;
  headerComponent?: () => ReactNode;
};

/** The content questions within a mission's day: the day saves the answers. */
export function MissionQuestions(props: Props) {
  const { questions, onAnswer, disable = false, showAnswersOnly = false, headerComponent } = props;
  const [{ answers }, held] = useHeld(() => ({ answers: answersIn(props.questionsReplies) }));
  const { width } = useWindowDimensions();
  useEffect(() => () => Keyboard.dismiss(), []);

  const answer = (question: QuestionnaireQuestion, value: string | number) => {
    const before = held.now().answers;
    const isEmptied = question.question_type === 'textarea' && value === '';
    const next = isEmptied
      ? before.filter(other => other._id !== question._id)
      : answerQuestion(before, question, { value });
    held.change({ answers: next });
    onAnswer?.(next);
  };
  return (
    <View>
      {headerComponent?.()}
      {questions.map((question, i) => {
        const own = answerTo(answers, question);
        const text = textOf(own?.answer_statement);
        const statement = question.question_statement;
        return (
          <View key={question._id} style={[styles.question, i === 0 && styles.first]}>
            <HeadingWebview
              html={
                question.is_required && !disable ? appendTextInline(statement) : prependTextInline(statement)
              }
              style={paragraphs}
              width={width - 40}
            />
            {question.question_type !== 'textarea' ? (
              <View style={styles.choices}>
                <Choices
                  question={question}
                  answer={own}
                  disable={disable}
                  onChoose={value => answer(question, value)}
                />
              </View>
            ) : showAnswersOnly ? (
              <MyText style={styles.written}>{text}</MyText>
            ) : (
              <MyAutoGrowTextField
                aria-label={plainStatement(question)}
                value={text}
                placeholder={question.question_placeholder}
                editable={!disable}
                onChangeText={value => answer(question, value)}
                style={styles.field}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

/** The questions of a finished day with their answers, for the reports of a mission. */
export const MissionQuestions2 = (props: Pick<Props, 'questions' | 'questionsReplies'>) => (
  <MissionQuestions {...props} disable showAnswersOnly />
);

const paragraphs = {
  p: { margin: 0, fontFamily: theme.fonts.regular, fontSize: 14, lineHeight: 20, color: colors.white },
};

const styles = StyleSheet.create({
  question: { marginTop: 10, gap: 5 },
  first: { marginTop: 5 },
  choices: { padding: 5, borderRadius: 5, backgroundColor: colors.boxColor },
  written: {
    ...theme.main.description2,
    marginTop: 5,
    marginBottom: 5,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray14,
  },
  field: { minHeight: 80, borderWidth: 0 },
});
