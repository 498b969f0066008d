import { StyleSheet, Text, View } from 'react-native';

import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { reach, Touchable } from '@/components/buttons/Touchable';
import { colors, theme } from '@/core/theme';

import { listOf, numberOf, numbersOf, plainStatement } from '../answers';
import type { QuestionnaireAnswer, QuestionnaireQuestion } from '../records';

type Props = {
  question: QuestionnaireQuestion;
  answer?: QuestionnaireAnswer;
  onChoose: (value: string | number) => void;
  disable?: boolean;
};

/** The answers to choose from: a scale, one option, or several. Draws nothing for other questions. */
export function Choices({ question, answer, onChoose, disable = false }: Props) {
  const { question_type, options = [] } = question;
  const statement = answer?.answer_statement;
  const label = plainStatement(question);
  const numbers = numbersOf(question);
  const chosen = numberOf(statement);
  if (question_type === 'scaling')
    return (
      <View style={[styles.scale, numbers.length > 8 && styles.long]} role="radiogroup" aria-label={label}>
        {numbers.map(number => {
          const isFilled = number <= chosen;
          return (
            <Touchable
              key={number}
              role="radio"
              aria-checked={number === chosen}
              aria-label={String(number)}
              disabled={disable}
              style={[styles.circle, isFilled && styles.filled]}
              hitSlop={reach(7, 2)}
              onPress={() => onChoose(number)}
            >
              <Text style={[styles.number, isFilled && styles.numberFilled]} maxFontSizeMultiplier={1.3}>
                {number}
              </Text>
            </Touchable>
          );
        })}
      </View>
    );
  if (question_type !== 'mcq' && question_type !== 'checkbox') return null;
  const isSingle = question_type === 'mcq';
  return (
    <View role={isSingle ? 'radiogroup' : 'group'} aria-label={label}>
      {options.map(option => {
        const isChosen = isSingle ? option === statement : listOf(statement).includes(option);
        return (
          <View key={option} style={[styles.option, isSingle && isChosen && styles.chosen]}>
            <MyCheckbox
              circle={isSingle}
              label={option}
              value={isChosen}
              disabled={disable}
              onPress={() => onChoose(option)}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingVertical: 5 },
  // Ten numbers fit into one line of a phone
  long: { columnGap: 4 },
  circle: {
    width: 30,
    height: 30,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: colors.golden,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: colors.golden },
  number: { ...theme.main.regularGolden, fontSize: 13 },
  numberFilled: { color: colors.black },
  option: { borderRadius: 8 },
  chosen: { backgroundColor: colors.darkGolden },
});
