import { memo } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import check from '@/assets/icons/check_circle.png';
import arrow from '@/assets/icons/chevron_down.png';
import info from '@/assets/icons/info.png';
import { CustomButton } from '@/components/buttons/CustomButton';
import { Touchable } from '@/components/buttons/Touchable';
import { MyAutoGrowTextField } from '@/components/fields/MyAutoGrowTextField';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { appendTextInline, isQuestionFilled, plainStatement, textOf } from '../answers';
import type { QuestionActions } from '../hooks/useNinetyDayPlan';
import type { Progress } from '../hooks/useQuestionnaire';
import type { QuestionnaireAnswer, QuestionnaireQuestion } from '../records';
import { Choices } from './Choices';
import { DocumentButton } from './DocumentButton';

type Props = {
  question: QuestionnaireQuestion;
  answer?: QuestionnaireAnswer;
  /** Nothing can be answered or saved. */
  disable: boolean;
  /** Every touch only says that a plan has to be started first. */
  isLocked: boolean;
  /** Nothing when the question can't be folded away. */
  onFold?: (id: string) => void;
  isFolded: boolean;
  /** Nothing when all answers are saved at once. */
  progress?: Progress;
  /** Nothing when the coach has not replied. */
  onReplies?: (question: QuestionnaireQuestion) => void;
  actions: QuestionActions;
};

/** One question with its answer, and what is needed to save it. */
export const QuestionCard = memo(function QuestionCard(props: Props) {
  const { question, answer, disable, isLocked, onFold, isFolded, progress, onReplies, actions } = props;
  const { width } = useWindowDimensions();
  const isFilled = isQuestionFilled(question, answer);
  const statement = question.question_statement;
  return (
    <View style={styles.card}>
      <Touchable
        style={styles.head}
        role={onFold ? 'button' : 'none'}
        aria-expanded={onFold && !isFolded}
        disabled={!onFold}
        onPress={() => onFold?.(question._id)}
      >
        <View style={styles.statement}>
          <HeadingWebview
            html={question.is_required && !disable ? appendTextInline(statement) : statement}
            style={paragraphs}
            width={width - (onFold ? 110 : 60)}
          />
        </View>
        {onFold && (
          <>
            <Icon
              source={isFilled ? check : info}
              size={18}
              color={isFilled ? colors.golden : colors.gray}
              label={isFilled ? 'Answered' : 'Not answered'}
            />
            <Image
              source={arrow}
              style={[styles.arrow, !isFolded && styles.open]}
              tintColor={colors.silver}
            />
          </>
        )}
      </Touchable>
      {!isFolded && (
        <View style={styles.body}>
          <Answer {...props} />
          {onReplies && <CustomButton title="Your Kestrix Response" onPress={() => onReplies(question)} />}
          {progress && (
            <>
              {progress === 'unsaved' && (
                <MyText fontSize={12} color={colors.golden} role="status" style={styles.note}>
                  Not saved yet
                </MyText>
              )}
              <View
                style={[styles.saveRow, progress !== 'unsaved' && styles.withoutNote, isLocked && styles.dim]}
              >
                <CustomButton
                  fullWidth
                  title={progress === 'saving' ? 'Saving...' : 'Save'}
                  disabled={progress === 'saving'}
                  onPress={() => actions.saveOne(question)}
                />
                {question.is_document_allowed && (
                  <DocumentButton
                    question={question}
                    document={answer?.document_url}
                    isUploading={progress === 'uploading'}
                    actions={actions}
                  />
                )}
              </View>
            </>
          )}
        </View>
      )}
    </View>
  );
});

function Answer({ question, answer, disable, isLocked, actions }: Props) {
  const text = textOf(answer?.answer_statement);
  if (question.question_type !== 'textarea')
    return (
      <View style={disable && styles.dim}>
        <Choices
          question={question}
          answer={answer}
          disable={disable}
          onChoose={value => actions.answer(question, { value })}
        />
      </View>
    );
  if (isLocked || disable)
    return (
      <Touchable
        style={[styles.written, isLocked && styles.locked]}
        role={disable ? 'none' : 'button'}
        disabled={disable}
        onPress={actions.checkPlanStarted}
      >
        <MyText color={colors.silver}>{text || (isLocked && question.question_placeholder) || ''}</MyText>
      </Touchable>
    );
  return (
    <MyAutoGrowTextField
      aria-label={plainStatement(question)}
      value={text}
      placeholder={question.question_placeholder}
      onChangeText={value => actions.answer(question, { value })}
      style={styles.field}
    />
  );
}

const paragraphs = {
  p: { margin: 0, fontFamily: theme.fonts.regular, fontSize: 14, lineHeight: 20, color: colors.white },
};

const styles = StyleSheet.create({
  card: {
    marginTop: theme.gaps.itemGap,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.boxBorder,
    backgroundColor: colors.boxColor,
  },
  head: { flexDirection: 'row', alignItems: 'center', padding: 12, gap: 10 },
  statement: { flex: 1 },
  arrow: { width: 16, height: 16 },
  open: { transform: [{ rotate: '180deg' }] },
  body: { paddingHorizontal: 12, paddingBottom: 12, gap: 10 },
  saveRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 15,
  },
  // The note takes no more room than is kept for it: nothing moves with the first letter
  note: { lineHeight: 16, marginVertical: -6 },
  withoutNote: { marginTop: 14 },
  dim: { opacity: 0.6 },
  field: { minHeight: 120, backgroundColor: colors.backgorund5 },
  written: { minHeight: 50, borderRadius: 8, padding: 12, backgroundColor: colors.backgorund5 },
  locked: { minHeight: 120, backgroundColor: colors.backgorund4 },
});
