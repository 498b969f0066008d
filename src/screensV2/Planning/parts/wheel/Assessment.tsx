import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { BoxView } from '@/components/layout/boxes';
import { showAlert } from '@/core/feedback';
import { gotoURL } from '@/core/platform/openAddress';
import type { WheelSettings } from '@/core/records/memberInit';
import { fillPlaces } from '@/core/text';

import type { WheelQuestion } from '../../records';
import { answerTo, type WheelForm } from '../../wheel';
import { FoldingBox } from '../FoldingBox';
import { FramedVideo } from '../FramedVideo';
import { NamedText } from '../NamedText';

type Props = {
  texts: WheelSettings;
  questions: WheelQuestion[];
  form: WheelForm;
  name?: string;
  onAnswer: (question: WheelQuestion, option: string) => void;
  onFinish: () => void;
};

/** The first part of the wheel of life: one option for every question. */
export function Assessment({ texts, questions, form, name, onAnswer, onFinish }: Props) {
  const [folded, setFolded] = useState<string[]>([]);
  const link = texts.assessment_button_text?.trim();
  const toggle = (id: string) =>
    setFolded(ids => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]));
  const finish = () => {
    if (questions.every(question => answerTo(question, form))) return onFinish();
    showAlert('Alert', 'Please choose answer against every question.');
  };
  return (
    <>
      <FramedVideo url={texts.assessment_video_url} />
      {(texts.assessment_description || link) && (
        <BoxView style={styles.intro}>
          <NamedText html={texts.assessment_description} beside={60} />
          {link && (
            <NewGradientButton title={link} onPress={() => gotoURL(texts.assessment_button_link ?? '')} />
          )}
        </BoxView>
      )}
      <NamedText html={texts.assessment_questions_description} />
      {questions.map(question => (
        <FoldingBox
          key={question._id}
          title={fillPlaces(question.question_statement, { Name: name })}
          isOpen={!folded.includes(question._id)}
          onToggle={() => toggle(question._id)}
        >
          <View role="radiogroup" aria-label={question.question_statement} style={styles.options}>
            {question.options.map(option => (
              <MyCheckbox
                key={option}
                circle
                noSpace
                label={option}
                value={answerTo(question, form) === option}
                onPress={() => onAnswer(question, option)}
              />
            ))}
          </View>
        </FoldingBox>
      ))}
      <NewGradientButton title={texts.assessment_submit_button_text || 'Next'} onPress={finish} />
    </>
  );
}

const styles = StyleSheet.create({
  intro: { padding: 15 },
  options: { paddingHorizontal: 15, paddingBottom: 10 },
});
