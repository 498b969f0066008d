import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { OptionModal } from '@/components/sheets/OptionModal';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { currencies } from '../profile';

type Props = {
  isVisible: boolean;
  /** The name of the chosen one. */
  current: string;
  onClose: () => void;
  onSelect: (name: string) => void;
};

/** The currencies in which the 90 day tracker counts. */
export const CurrencyModal = ({ isVisible, current, onClose, onSelect }: Props) => (
  <OptionModal
    isVisible={isVisible}
    closeModal={onClose}
    list={[...currencies]}
    renderItem={({ item: { name, value } }) => (
      <Touchable
        style={[styles.row, name === current && styles.chosen]}
        aria-selected={name === current}
        onPress={() => {
          onSelect(name);
          onClose();
        }}
      >
        <MyText>
          {value} ({name})
        </MyText>
      </Touchable>
    )}
  />
);

const styles = StyleSheet.create({
  row: { height: 50, justifyContent: 'center', paddingHorizontal: 15 },
  chosen: { backgroundColor: colors.lightGolden3 },
});
