import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import type { Department } from '../records';

type Props = {
  isVisible: boolean;
  choices: Department[];
  onClose: () => void;
  /** Gets the department's id. */
  onSelect: (id: string) => void;
};

/** Lets the member choose who answers. */
export function DepartmentSheet({ isVisible, choices, onClose, onSelect }: Props) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet isVisible={isVisible} onRequestClose={onClose} label="Choose Department">
      <View style={[styles.sheet, { height: height / 2, paddingBottom: bottom }]}>
        <View style={styles.head}>
          <MyText style={theme.main.heading} role="heading">
            Choose Department
          </MyText>
          <CrossBtn onPress={onClose} />
        </View>
        <FlatList
          data={choices}
          keyExtractor={({ _id }) => _id}
          renderItem={({ item }) => (
            <Touchable
              style={styles.row}
              onPress={() => {
                onSelect(item._id);
                onClose();
              }}
            >
              <MyText fontSize={16}>{item.title}</MyText>
            </Touchable>
          )}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.boxColor, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 15 },
  row: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.borderColor3,
  },
});
