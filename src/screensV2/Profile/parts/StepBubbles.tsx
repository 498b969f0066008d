import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

export type Step = 1 | 2;
type Props = { step: Step; onStep: (step: Step) => void };

const labels = { 1: 'Page 1 - Basic Information', 2: 'Page 2 - Social Information' };

/** Shows which of the two pages of the profile is open, and leads to the other. */
export const StepBubbles = ({ step, onStep }: Props) => (
  <View style={styles.row}>
    <Bubble number={1} isCurrent={step === 1} onPress={onStep} />
    <View style={styles.line} />
    <Bubble number={2} isCurrent={step === 2} onPress={onStep} />
  </View>
);

type BubbleProps = { number: Step; isCurrent: boolean; onPress: (step: Step) => void };

const Bubble = ({ number, isCurrent, onPress }: BubbleProps) => (
  <Touchable
    style={[styles.bubble, isCurrent && styles.current]}
    hitSlop={theme.main.hitSlop}
    aria-label={labels[number]}
    aria-current={isCurrent ? 'step' : undefined}
    onPress={() => onPress(number)}
  >
    <MyText type="B" color={isCurrent ? colors.white : colors.golden}>
      {number}
    </MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  line: { width: 90, borderTopWidth: 1, borderStyle: 'dashed', borderColor: colors.golden },
  bubble: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.boxColor,
  },
  current: { backgroundColor: colors.golden },
});
