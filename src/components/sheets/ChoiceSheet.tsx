import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { Sheet } from './Sheet';

type Props<Value> = {
  title: string;
  isVisible: boolean;
  onClose: () => void;
  choices: { title: string; value: Value }[];
  chosen: Value[];
  /** Several can be chosen: the sheet stays until it is closed. */
  isMultiple?: boolean;
  onChoose: (value: Value) => void;
};

/** A few things to choose from, at the bottom of the screen; a golden dot marks what is chosen. */
export function ChoiceSheet<Value>({ title, isVisible, onClose, choices, chosen, ...rest }: Props<Value>) {
  const { isMultiple = false, onChoose } = rest;
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet isVisible={isVisible} onRequestClose={onClose} label={title}>
      <View style={[styles.sheet, { paddingBottom: bottom + 15 }]}>
        <View style={styles.head}>
          <MyText type="B" fontSize={16} role="heading">
            {title}
          </MyText>
          <CrossBtn onPress={onClose} />
        </View>
        <ScrollView>
          {choices.map(choice => {
            const isChosen = chosen.includes(choice.value);
            return (
              <Touchable
                key={choice.title}
                style={styles.row}
                role={isMultiple ? 'checkbox' : 'radio'}
                aria-checked={isChosen}
                onPress={() => {
                  if (!isMultiple) onClose();
                  onChoose(choice.value);
                }}
              >
                <MyText type={isChosen ? 'M' : 'R'} color={isChosen ? colors.golden : ''} capitalize>
                  {choice.title}
                </MyText>
                <View style={[styles.ring, isChosen && styles.chosen]}>
                  {isChosen && <View style={styles.dot} />}
                </View>
              </Touchable>
            );
          })}
        </ScrollView>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    paddingHorizontal: 20,
    backgroundColor: colors.backgorund2,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  head: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.boxBorder,
  },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.gray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: colors.golden },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.golden },
});
