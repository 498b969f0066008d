import { useEffect, useRef, useState } from 'react';
import {
  Image,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import back from '@/assets/icons/chevron_left.png';
import forward from '@/assets/icons/chevron_right.png';
import { CustomButton } from '@/components/buttons/CustomButton';
import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { Touchable } from '@/components/buttons/Touchable';
import { MyTextField } from '@/components/fields/MyTextField';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { newQuestion, type QuestionInput, type SurveyInput } from './draft';
import { ExpiryFields, OptionFields, PrivacyField } from './editorParts';

type Props = { value: SurveyInput; onChange: (next: SurveyInput) => void };

/** The one to five questions of a survey, side by side, and until when they can be answered. */
export function SurveyEditor({ value, onChange }: Props) {
  const { options: questions } = value;
  const { width } = useWindowDimensions();
  const [inView, setInView] = useState(0);
  const pages = useRef<ScrollViewInstance>(null);
  const show = (index: number, animated = true) => pages.current?.scrollTo({ x: index * width, animated });

  const count = questions.length;
  const previous = useRef(count);
  useEffect(() => {
    if (count > previous.current) pages.current?.scrollTo({ x: (count - 1) * width });
    previous.current = count;
  }, [count, width]);

  const change = (next: QuestionInput[]) => onChange({ ...value, options: next });
  const remove = () => {
    show(Math.max(0, inView - 1), false);
    change(questions.toSpliced(inView, 1));
  };
  const step = (icon: number, label: string, to: number) => {
    const isPossible = to >= 0 && to < count;
    return (
      <Touchable
        aria-label={label}
        hitSlop={around}
        disabled={!isPossible}
        style={!isPossible && styles.dimmed}
        onPress={() => show(to)}
      >
        <Image source={icon} style={styles.arrow} tintColor={colors.white} />
      </Touchable>
    );
  };

  return (
    <View style={styles.editor}>
      <View style={styles.sides}>
        <ExpiryFields value={value} onChange={expiry => onChange({ ...value, ...expiry })} />
      </View>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        keyboardShouldPersistTaps="always"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setInView(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {questions.map((question, i) => (
          <View key={i} style={[styles.page, { width }]}>
            <QuestionFields
              number={i + 1}
              value={question}
              onChange={next => change(questions.with(i, next))}
            />
          </View>
        ))}
      </ScrollView>
      <View style={[styles.row, styles.sides]}>
        {count > 1 && (
          <View style={styles.fill}>
            <CustomButton title="Remove Question" fullWidth color={colors.silver} onPress={remove} />
          </View>
        )}
        {count < 5 && (
          <View style={styles.fill}>
            <CustomButton
              title="Add Question"
              fullWidth
              onPress={() => change([...questions, newQuestion()])}
            />
          </View>
        )}
      </View>
      <View style={[styles.row, styles.steps]}>
        {step(back, 'Previous question', inView - 1)}
        <MyText>
          <MyText type="B">{inView + 1}</MyText> of {count}
        </MyText>
        {step(forward, 'Next question', inView + 1)}
      </View>
      <View style={styles.sides}>
        <PrivacyField value={value} onChange={onChange} />
      </View>
    </View>
  );
}

type QuestionProps = { number: number; value: QuestionInput; onChange: (next: QuestionInput) => void };

const QuestionFields = ({ number, value, onChange }: QuestionProps) => (
  <>
    <MyTextField
      placeholder={`Question ${number}.`}
      value={value.question_statement}
      onChangeText={text => onChange({ ...value, question_statement: text })}
    />
    <OptionFields options={value.options} onChange={options => onChange({ ...value, options })} />
    <MyCheckbox
      label="Allow multiple selection"
      value={value.is_multiple_allow}
      onPress={() => onChange({ ...value, is_multiple_allow: !value.is_multiple_allow })}
    />
  </>
);

const around = { top: 10, bottom: 10, left: 10, right: 10 };
const styles = StyleSheet.create({
  editor: { gap: 10 },
  sides: { marginHorizontal: 15 },
  page: { gap: 10, paddingHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  steps: { justifyContent: 'center', gap: 20 },
  arrow: { width: 18, height: 18 },
  dimmed: { opacity: 0.6 },
});
