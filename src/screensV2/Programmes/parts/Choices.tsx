import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { OptionModal } from '@/components/sheets/OptionModal';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

type Choice<Value> = { title: string; value: Value };
type Props<Value> = {
  isVisible: boolean;
  onClose: () => void;
  list: Choice<Value>[];
  chosen: Value;
  onChoose: (choice: Choice<Value>) => void;
};

/** A sheet with a few ways to see a list, of which one is in force. */
export const Choices = <Value,>({ isVisible, onClose, list, chosen, onChoose }: Props<Value>) => (
  <OptionModal
    isVisible={isVisible}
    closeModal={onClose}
    list={list}
    renderItem={({ item }) => (
      <ChoiceRow
        title={item.title}
        isChosen={item.value === chosen}
        onPress={() => {
          onChoose(item);
          onClose();
        }}
      />
    )}
  />
);

type RowProps = { title: string; isChosen: boolean; onPress: () => void };

export const ChoiceRow = ({ title, isChosen, onPress }: RowProps) => (
  <Touchable style={[styles.row, isChosen && styles.chosen]} aria-pressed={isChosen} onPress={onPress}>
    <MyText type={isChosen ? 'M' : 'R'} color={isChosen ? colors.golden : colors.white}>
      {title}
    </MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.boxBorder,
  },
  chosen: { backgroundColor: colors.primary2Dull },
});
