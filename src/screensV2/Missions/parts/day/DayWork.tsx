import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { MyAutoGrowTextField } from '@/components/fields/MyAutoGrowTextField';
import { BoxView } from '@/components/layout/boxes';
import { MyText } from '@/components/text/MyText';
import type { MissionSchedule, ScheduleAction } from '@/core/records/mission';
import { colors, theme } from '@/core/theme';
import { MissionQuestions } from '@/screensV2/Questions';

import {
  answersOf,
  diariesOf,
  isCompleted,
  isTicked,
  journalOf,
  type LineKind,
  linesOf,
  type Written,
  withLine,
} from '../../day';

type Props = {
  day: MissionSchedule;
  written: Written;
  onWrite: (edit: (now: Written) => Written) => void;
  /** The actions whose ticks are on their way. */
  ticking: string[];
  onTick: (action: ScheduleAction) => unknown;
};

/** What a member does on a day: ticks actions, answers questions, and writes. */
export function DayWork(props: Props) {
  const { day, written, onWrite } = props;
  const { content_settings: texts = {}, schedule_questions: questions = [] } = day;
  const isDone = isCompleted(day);
  return (
    <>
      <Actions {...props} />
      {questions.length > 0 && (
        <>
          <Heading>{(texts.onscreen_question_title || 'Content Questions').toUpperCase()}</Heading>
          <MissionQuestions
            key={day._id}
            questions={questions}
            questionsReplies={answersOf(day, written)}
            disable={isDone}
            showAnswersOnly={isDone}
            onAnswer={answers => onWrite(now => ({ ...now, answers }))}
          />
        </>
      )}
      {diariesOf(day).map(action => (
        <View key={action._id}>
          <LinesCard
            {...props}
            action={action}
            kind="gratitude_options"
            title={texts.gratitude_action_title || 'Gratitude'}
            prompts={theme.labels.gratitudeLabels}
          />
          <LinesCard
            {...props}
            action={action}
            kind="options"
            title={texts.kestrix_dairy_action_title || 'Intentions'}
            prompts={theme.labels.dailyKestrixLabels}
          />
        </View>
      ))}
      {texts.is_show_general_note && <Journal {...props} />}
    </>
  );
}

const Heading = ({ children }: { children: ReactNode }) => (
  <MyText style={[theme.main.heading, styles.heading]} role="heading">
    {children}
  </MyText>
);

function Actions({ day, ticking, onTick }: Props) {
  const actions = day.general_allowed_actions ?? [];
  if (actions.length === 0) return null;
  return (
    <BoxView style={styles.actions}>
      {!!day.content_settings?.action_statement_heading && (
        <MyText style={[theme.main.heading, styles.actionsTitle]} role="heading">
          {day.content_settings.action_statement_heading}
        </MyText>
      )}
      {actions.map(action => {
        const isSent = ticking.includes(action._id);
        return (
          <View key={action._id} style={isSent && styles.sent}>
            <MyCheckbox
              label={action.action_statement}
              required={action.is_required && !isCompleted(day)}
              value={isTicked(day, action) !== isSent}
              disabled={isCompleted(day)}
              onPress={() => onTick(action)}
            />
          </View>
        );
      })}
    </BoxView>
  );
}

type LinesProps = Props & {
  action: ScheduleAction;
  kind: LineKind;
  title: string;
  prompts: readonly string[];
};

function LinesCard({ day, written, onWrite, action, kind, title, prompts }: LinesProps) {
  const lines = linesOf(day, action, written)[kind];
  if (lines.length === 0) return null;
  return (
    <BoxView style={styles.card}>
      <MyText style={theme.main.heading} role="heading">
        {title}
      </MyText>
      {lines.map(({ option }, i) => (
        <MyAutoGrowTextField
          // oxlint-disable-next-line react/no-array-index-key -- a line is its place
          key={i}
          aria-label={prompts[i]}
          labelNode={
            <MyText style={[theme.main.descriptionWhite, styles.prompt]}>
              {prompts[i]}
              {action.is_required && !isCompleted(day) && <MyText color={colors.delete}> *</MyText>}
            </MyText>
          }
          placeholder={`${i + 1}. `}
          value={option}
          editable={!isCompleted(day)}
          onChangeText={text => onWrite(now => withLine(day, action, now, kind, i, text))}
          style={styles.line}
        />
      ))}
    </BoxView>
  );
}

function Journal({ day, written, onWrite }: Props) {
  const isDone = isCompleted(day);
  const text = journalOf(day, written);
  if (isDone && !text) return null;
  return (
    <BoxView style={styles.card}>
      <MyText style={theme.main.heading} role="heading">
        {day.content_settings?.general_note_title || 'Journal'}
        {!isDone && <MyText style={theme.main.description}> (Optional)</MyText>}
      </MyText>
      {isDone ? (
        <MyText style={[theme.main.description2, styles.prompt]}>{text}</MyText>
      ) : (
        <MyAutoGrowTextField
          aria-label="Journal"
          value={text}
          placeholder={theme.labels.journal}
          onChangeText={journal => onWrite(now => ({ ...now, journal }))}
          style={styles.journal}
        />
      )}
    </BoxView>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 20 },
  actions: { marginTop: 15, paddingHorizontal: 0 },
  actionsTitle: { marginHorizontal: 12, marginBottom: 5 },
  sent: { opacity: 0.6 },
  card: { marginTop: 15, padding: 12 },
  prompt: { marginTop: 12, marginBottom: 6 },
  line: { backgroundColor: colors.box2 },
  journal: { minHeight: 80, marginTop: 10, backgroundColor: colors.box2 },
});
