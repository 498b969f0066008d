import { useRef, useState } from 'react';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { type GalleryPages, Samples } from '@/components/gallery/samples';
import { MyText } from '@/components/text/MyText';

import { GenericQuestionsScreen } from './parts/GenericQuestionsScreen';
import { MissionQuestions, MissionQuestions2 } from './parts/MissionQuestions';
import type { QuestionnaireHandle } from './parts/questionnaireProps';
import type { QuestionnaireAnswer, QuestionnaireQuestion } from './records';

const SelfImage = () => <GenericQuestionsScreen title="Self Image" from="self_image" user replies />;

const NinetyDays = () => <GenericQuestionsScreen title="90 Day" from="90-day-questions" replies />;

const Lesson = () => <GenericQuestionsScreen title="Lesson" from="lesson" Id="lesson-1" />;

/** As a mission's page does: with a button of its own, and something that follows. */
function Mission() {
  const handle = useRef<QuestionnaireHandle>(null);
  const [calls, setCalls] = useState<string[]>([]);
  const note = (what: string) => setCalls(now => [...now, what]);
  return (
    <>
      <NewSimpleButton title="Submit above" onPress={() => handle.current?.onSubmitMissionQuestions()} />
      <MyText testID="calls">{calls.join(' ')}</MyText>
      <GenericQuestionsScreen
        from="mission"
        Id="mission-1"
        other_module_id="day-1"
        noSingalSave
        onRef={handle}
        setLoader={isBusy => note(isBusy ? 'busy' : 'free')}
        onAnswerSubmit={() => note('saved')}
      />
    </>
  );
}

const questions: QuestionnaireQuestion[] = [
  {
    _id: 'energy',
    question_statement: '<p>How much energy did you bring to today?</p>',
    question_type: 'scaling',
    scaling_min: 1,
    scaling_max: 10,
    is_required: true,
  },
  {
    _id: 'helped',
    question_statement: '<p>What helped you?</p>',
    question_type: 'checkbox',
    options: ['Sleep', 'Friends', 'Silence'],
  },
  {
    _id: 'learned',
    question_statement: '<p>What did you notice about yourself?</p>',
    question_type: 'textarea',
    question_placeholder: 'Two honest sentences',
    is_required: true,
  },
];

/** A mission's day, which holds the answers and shows them once it is completed. */
function Day() {
  const [answers, setAnswers] = useState<QuestionnaireAnswer[]>([
    { _id: 'energy', answer_statement: 6, document_url: 'photos/candle.jpg' },
  ]);
  return (
    <Samples>
      <MissionQuestions questions={questions} questionsReplies={answers} onAnswer={setAnswers} />
      <MyText testID="answers">{JSON.stringify(answers)}</MyText>
      <MissionQuestions2 key={JSON.stringify(answers)} questions={questions} questionsReplies={answers} />
    </Samples>
  );
}

export const pages: GalleryPages = {
  questionsSelfImage: SelfImage,
  questionsNinetyDays: NinetyDays,
  questionsLesson: Lesson,
  questionsMission: Mission,
  questionsDay: Day,
};
