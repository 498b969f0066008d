import { StyleSheet, View } from 'react-native';

import check from '@/assets/icons/check_circle.png';
import info from '@/assets/icons/info.png';
import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { MyAutoGrowTextField } from '@/components/fields/MyAutoGrowTextField';
import { MyTextField } from '@/components/fields/MyTextField';
import { Icon } from '@/components/images/Icon';
import { colors } from '@/core/theme';

import type { GoalQuestion } from '../../records';
import { FoldingBox } from '../FoldingBox';
import { Halves } from '../Halves';

type Props = {
  question: GoalQuestion;
  isOpen: boolean;
  onToggle: () => void;
  onChange: (answer: string) => void;
  onReplies: () => void;
  onSave: () => unknown;
};

/** One question of the goal statement with its answer. */
export function GoalRow({ question, isOpen, onToggle, onChange, onReplies, onSave }: Props) {
  const { question: title, answer, question_type: type, question_placeholder: placeholder } = question;
  const field = { value: answer, placeholder, 'aria-label': title, onChangeText: onChange };
  return (
    <FoldingBox
      title={title}
      isOpen={isOpen}
      onToggle={onToggle}
      mark={<Icon source={answer ? check : info} size={18} color={answer ? colors.golden : colors.gray} />}
    >
      <View style={styles.body}>
        {type === 'textbox' && <MyTextField {...field} />}
        {type === 'textarea' && <MyAutoGrowTextField {...field} />}
        <Halves>
          <NewSimpleButton title="Kestrix Response" fontSize={12} marginTop={0} onPress={onReplies} />
          <NewSimpleButton title="Save & Next" fontSize={12} marginTop={0} onPress={onSave} />
        </Halves>
      </View>
    </FoldingBox>
  );
}

const styles = StyleSheet.create({
  body: { padding: 15, paddingTop: 0, gap: 12 },
});
