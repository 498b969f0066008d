import { type ReactNode, useEffect, useState } from 'react';
import { FlatList, Image, StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import cross from '@/assets/icons/cross.png';
import { Touchable } from '@/components/buttons/Touchable';
import { plainKeyboard } from '@/components/fields/FieldInput';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { Sheet } from './Sheet';

type ListProps<Row> = {
  title: string;
  hint: string;
  placeholder: string;
  /** What the search field is, for those who can't see it. */
  searchLabel: string;
  emptyLabel: string;
  search: (text: string) => Row[];
  nameOf: (row: Row) => string;
  /** Tells rows apart that have one name. */
  keyOf?: (row: Row) => string;
  renderRow: (row: Row) => ReactNode;
  onSelect: (row: Row) => void;
  onClose: () => void;
};

/** A long list to choose from, with a search. It closes before the choice is reported. */
export const SearchSheet = <Row,>({ isVisible, ...list }: ListProps<Row> & { isVisible: boolean }) => (
  <Sheet isVisible={isVisible} onRequestClose={list.onClose} duration={opening} label={list.title}>
    <SearchList
      {...list}
      onSelect={row => {
        list.onClose();
        list.onSelect(row);
      }}
    />
  </Sheet>
);

const opening = 300;

function SearchList<Row>(props: ListProps<Row>) {
  const { title, hint, placeholder, searchLabel, emptyLabel } = props;
  const { search, nameOf, keyOf = nameOf, renderRow, onSelect, onClose } = props;
  const [text, setText] = useState('');
  // So many rows would hold up the sheet while it opens
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOpen(true), opening);
    return () => clearTimeout(timer);
  }, []);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.sheet, { height: height * 0.9, paddingBottom: 10 + bottom }]}>
      <View style={styles.header}>
        <View style={styles.fill}>
          <MyText type="M" fontSize={18} role="heading">
            {title}
          </MyText>
          <MyText fontSize={12}>{hint}</MyText>
        </View>
        <Touchable onPress={onClose} hitSlop={theme.main.hitSlop} aria-label="Close">
          <Image source={cross} style={styles.cross} />
        </Touchable>
      </View>
      <View style={styles.search}>
        <TextInput
          maxFontSizeMultiplier={1.4}
          {...plainKeyboard}
          spellCheck={false}
          value={text}
          onChangeText={setText}
          placeholder={placeholder}
          aria-label={searchLabel}
          placeholderTextColor={colors.placeholder}
          selectionColor={colors.text}
          style={styles.input}
        />
      </View>
      <FlatList
        data={isOpen ? search(text) : []}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <Touchable
            aria-label={nameOf(item)}
            style={styles.row}
            pressedStyle={styles.pressed}
            onPress={() => onSelect(item)}
          >
            {renderRow(item)}
          </Touchable>
        )}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={
          isOpen ? (
            <MyText align="center" color={colors.lightText2} style={styles.none}>
              {emptyLabel}
            </MyText>
          ) : undefined
        }
        initialNumToRender={50}
        maxToRenderPerBatch={50}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1, // makes room for the keyboard
    paddingTop: 10,
    backgroundColor: colors.boxColor,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
  },
  fill: { flex: 1 },
  cross: { width: 25, height: 25 },
  search: { margin: 10, paddingHorizontal: 10, borderRadius: 10, backgroundColor: colors.box2 },
  input: { paddingVertical: 12, color: colors.white, fontFamily: theme.fonts.medium },
  list: { paddingBottom: 30 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 15, paddingHorizontal: 10 },
  pressed: { backgroundColor: `${colors.white}11` },
  line: { height: 0.7, backgroundColor: colors.boxBorder },
  none: { marginTop: 30 },
});
