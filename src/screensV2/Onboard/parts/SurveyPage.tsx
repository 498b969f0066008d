import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import back from '@/assets/icons/backBtn.png';
import tick from '@/assets/icons/tick2.png';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { MyAutoGrowTextField } from '@/components/fields/MyAutoGrowTextField';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { OrivelLogo } from '@/components/images/OrivelLogo';
import { FormScroll } from '@/components/layout/FormScroll';
import { MyText } from '@/components/text/MyText';
import type { OnboardAnswer, OnboardQuestion } from '@/core/records/memberInit';
import { colors, theme } from '@/core/theme';

import { isChosen } from '../survey';
import { column } from './column';

type Props = {
  question: OnboardQuestion;
  answer: OnboardAnswer['answer_statement'];
  number: number;
  count: number;
  style: StyleProp<ViewStyle>;
  onAnswer: (text: string) => void;
  onNext: () => void;
  /** Not on the first page. */
  onBack?: () => void;
};

/** One question of the survey. The way on shows once it is answered. */
export function SurveyPage(props: Props) {
  const { question, answer, number, count, style, onAnswer, onNext, onBack } = props;
  const isText = question.question_type === 'textarea';
  const isAnswered = typeof answer === 'string' ? answer.trim() !== '' : answer.length > 0;
  return (
    <View style={[styles.page, style]}>
      <View style={styles.column}>
        <FormScroll>
          <OrivelLogo />
          <MyText style={[theme.main.description2, styles.purpose]}>
            {`To personalise your experience and growth, complete these ${count} short questions;`}
          </MyText>
          <View style={styles.question}>
            <HeadingWebview html={question.question_statement} style={questionStyle} />
          </View>
          {isText ? (
            <MyAutoGrowTextField placeholder="Your answer" value={String(answer)} onChangeText={onAnswer} />
          ) : (
            question.options?.map((option, i) => (
              <OptionRow
                // Two options may have the same text
                key={`${i} ${option}`}
                option={option}
                question={question}
                isSelected={isChosen(answer, option)}
                onPress={() => onAnswer(option)}
              />
            ))
          )}
        </FormScroll>
        <View style={styles.foot}>{isAnswered && <NewGradientButton title="NEXT" onPress={onNext} />}</View>
        <View style={styles.pager}>
          {onBack && (
            <Touchable aria-label="Back" hitSlop={theme.main.hitSlop20} style={styles.back} onPress={onBack}>
              <Image source={back} style={styles.arrow} tintColor={colors.white} resizeMode="contain" />
            </Touchable>
          )}
          <MyText color={colors.silver}>{`Question ${number} of ${count}`}</MyText>
        </View>
      </View>
    </View>
  );
}

type OptionProps = { option: string; question: OnboardQuestion; isSelected: boolean; onPress: () => void };

function OptionRow({ option, question, isSelected, onPress }: OptionProps) {
  const isCheckbox = question.question_type === 'checkbox';
  const color = isSelected ? colors.primary2 : colors.silver;
  return (
    <Touchable
      role={isCheckbox ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      style={[styles.option, isSelected && styles.selected]}
      onPress={onPress}
    >
      <View style={[styles.mark, { borderColor: color, borderRadius: isCheckbox ? 3 : 10 }]}>
        {isSelected && isCheckbox && <Image source={tick} style={styles.tick} tintColor={colors.primary2} />}
        {isSelected && !isCheckbox && (
          <View style={[styles.dot, { borderRadius: question.multiple ? 2 : 5 }]} />
        )}
      </View>
      <MyText color={color} style={styles.optionText}>
        {option}
      </MyText>
    </Touchable>
  );
}

const questionStyle = { p: { ...theme.main.headingWhite, fontSize: 22, lineHeight: 32, margin: 0 } };

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center' },
  column: { ...column, flex: 1, paddingBottom: 20 },
  purpose: { textAlign: 'center', marginTop: 30 },
  question: { marginTop: 25, marginBottom: 10 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 10,
    padding: 15,
    borderRadius: 10,
    backgroundColor: colors.boxColor,
  },
  selected: { backgroundColor: colors.iconSelectedBgColor },
  mark: { width: 16, height: 16, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  tick: { width: 10, height: 10 },
  dot: { width: 8, height: 8, backgroundColor: colors.primary2 },
  optionText: { flex: 1, lineHeight: 20 },
  // Keeps its place, so that nothing jumps when the button comes
  foot: { minHeight: 60 },
  pager: { minHeight: 30, marginTop: 15, alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 0 },
  arrow: { width: 20, height: 20 },
});
