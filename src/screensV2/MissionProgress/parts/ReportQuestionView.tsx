import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/chevron_down.png';
import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { Touchable } from '@/components/buttons/Touchable';
import { MyAutoGrowTextField } from '@/components/fields/MyAutoGrowTextField';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import type { WrittenLine } from '@/core/records/mission';
import type { QuestionnaireQuestion } from '@/core/records/questionnaire';
import { colors, theme } from '@/core/theme';
import { MissionQuestions2 } from '@/screensV2/Questions';

import type { ReportSchedule } from '../records';

type Props = { schedule: ReportSchedule; defaultOpen?: boolean };

/** What a member ticked, answered and wrote on one day. It folds out at a press on its title. */
export function ReportQuestionView({ schedule, defaultOpen = false }: Props) {
  const [isOpen, setIsOpen] = useState(defaultOpen);
  return (
    <View style={styles.card}>
      <Touchable
        style={styles.title}
        onPress={() => setIsOpen(!isOpen)}
        aria-expanded={isOpen}
        hitSlop={theme.main.hitSlop}
      >
        <MyText style={[theme.main.title, styles.fill]}>{schedule.title}</MyText>
        <View style={isOpen && styles.turned}>
          <Icon source={arrow} size={15} color={colors.silver} />
        </View>
      </Touchable>
      {isOpen && <Entries {...schedule} />}
    </View>
  );
}

function Entries({
  questions: answered = {},
  content_settings: texts = {},
  general_allowed_actions: actions = [],
  growth_tool_allowed_actions: tools = [],
  allowed_actions: saved = [],
  general_note,
}: ReportSchedule) {
  const list = (questions: QuestionnaireQuestion[] = []) => (
    <MissionQuestions2 questions={questions} questionsReplies={answered.question_replies} />
  );
  const diaries = tools.filter(({ tool }) => tool === 'kestrix_dairy');
  return (
    <>
      {actions.length > 0 && (
        <View style={styles.box}>
          {!!texts.action_statement_heading && <Heading>{texts.action_statement_heading}</Heading>}
          {actions
            .filter(({ action_type }) => action_type === 'general')
            .map(action => (
              <MyCheckbox
                key={action._id}
                label={action.action_statement}
                value
                disabled
                noSpace
                minHeight={36}
              />
            ))}
        </View>
      )}
      {!!answered.questions?.length && (
        <Section title={texts.onscreen_question_title || 'Content Questions'}>
          {list(answered.questions)}
        </Section>
      )}
      {diaries.map(action => {
        const entry = saved.find(({ _id }) => _id === action._id);
        return (
          <View key={action._id}>
            <Lines
              title={texts.gratitude_action_title || 'Gratitude'}
              prompts={theme.labels.gratitudeLabels}
              lines={entry?.gratitude_options}
            />
            <Lines
              title={texts.kestrix_dairy_action_title || 'Intentions'}
              prompts={theme.labels.dailyKestrixLabels}
              lines={entry?.options}
            />
          </View>
        );
      })}
      {texts.is_show_general_note && (
        <Section title={texts.general_note_title || 'Journal'}>
          <MyAutoGrowTextField aria-label="Journal" value={general_note ?? ''} editable={false} />
        </Section>
      )}
      {!!answered.after_action_questions?.length && (
        <Section title="Interactive Learning Experience">{list(answered.after_action_questions)}</Section>
      )}
    </>
  );
}

const Heading = ({ children }: { children: string }) => (
  <MyText style={theme.main.titleGolden} role="heading">
    {children}
  </MyText>
);

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Heading>{title}</Heading>
    {children}
  </View>
);

const unwritten = ['', '', ''].map((option): WrittenLine => ({ option }));
type LinesProps = { title: string; prompts: readonly string[]; lines?: WrittenLine[] };

const Lines = ({ title, prompts, lines = unwritten }: LinesProps) => (
  <View style={styles.box}>
    <Heading>{title}</Heading>
    {lines.map(({ option }, i) => (
      <View key={i} style={styles.line}>
        <MyText style={theme.main.description}>{prompts[i]}</MyText>
        <MyAutoGrowTextField
          aria-label={prompts[i]}
          value={option}
          placeholder={`${i + 1}. `}
          editable={false}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: 10, padding: 12, borderRadius: 10, backgroundColor: colors.boxColor },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  box: { marginTop: 15, padding: 10, borderRadius: 10, backgroundColor: colors.box2 },
  section: { marginTop: 20, gap: 8 },
  line: { marginTop: 10, gap: 5 },
});
