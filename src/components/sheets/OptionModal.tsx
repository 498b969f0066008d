import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/core/theme';

import { Sheet } from './Sheet';

type Props<Option> = {
  isVisible: boolean;
  closeModal: () => void;
  list: Option[];
  renderItem: (row: { item: Option; index: number }) => ReactElement | null;
};

/** A list to choose from, at the bottom of the screen. Its rows choose and close it themselves. */
export function OptionModal<Option>({ isVisible, closeModal, list, renderItem }: Props<Option>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet isVisible={isVisible} onRequestClose={closeModal} duration={300} label="Choices">
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <FlatList
          style={styles.list}
          data={list}
          renderItem={renderItem}
          keyExtractor={(_, index) => `Options${index}`}
          initialNumToRender={50}
          maxToRenderPerBatch={50}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="always"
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
    overflow: 'hidden',
  },
  list: { maxHeight: 700, flexGrow: 0 },
});
