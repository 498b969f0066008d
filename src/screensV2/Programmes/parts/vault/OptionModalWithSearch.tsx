import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CrossBtn } from '@/components/layout/CrossBtn';
import { Sheet } from '@/components/sheets/Sheet';
import { ListEmpty } from '@/components/states/ListEmpty';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import type { VaultOption } from '../../api';
import { ChoiceRow } from '../Choices';
import { optionTitle } from './OptionField';

type Props = {
  title: string;
  isVisible: boolean;
  closeModal: () => void;
  list: VaultOption[];
  chosen: VaultOption[];
  onSelect: (option: VaultOption) => void;
};

/** A list to choose several things from; it stays open until the member closes it. */
export function OptionModalWithSearch({ title, isVisible, closeModal, list, chosen, onSelect }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet isVisible={isVisible} onRequestClose={closeModal} label={title}>
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <View style={styles.head}>
          <MyText style={theme.main.heading} role="heading">
            {title}
          </MyText>
          <CrossBtn onPress={closeModal} />
        </View>
        <FlatList
          style={styles.list}
          data={list}
          keyExtractor={({ _id }) => _id}
          initialNumToRender={50}
          maxToRenderPerBatch={50}
          ListEmptyComponent={<ListEmpty />}
          renderItem={({ item }) => (
            <ChoiceRow
              title={optionTitle(item)}
              isChosen={chosen.some(({ _id }) => _id === item._id)}
              onPress={() => onSelect(item)}
            />
          )}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    backgroundColor: colors.boxColor,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 15 },
  list: { flexGrow: 0, maxHeight: 600 },
});
