import { useEffect, useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import cross from '@/assets/icons/cross.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { type CountryEntry, searchCountries } from './countries';
import { plainKeyboard } from './FieldInput';

type Props = {
  isVisible?: boolean;
  closeModal: () => void;
  selectCountry?: (country: CountryEntry) => void;
  /** False: the rows show the two-letter codes in place of the calling codes. */
  showCountryCode?: boolean;
};

/** Lets the member choose a country, with a search by name. */
export const CountryModal = ({
  isVisible = false,
  closeModal,
  selectCountry,
  showCountryCode = true,
}: Props) => (
  <Sheet isVisible={isVisible} onRequestClose={closeModal} duration={opening} label="Countries">
    <CountryList
      showCountryCode={showCountryCode}
      onClose={closeModal}
      onSelect={country => {
        closeModal();
        selectCountry?.(country);
      }}
    />
  </Sheet>
);

const opening = 300;

type ListProps = {
  showCountryCode: boolean;
  onClose: () => void;
  onSelect: (country: CountryEntry) => void;
};

function CountryList({ showCountryCode, onClose, onSelect }: ListProps) {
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
            Countries
          </MyText>
          <MyText fontSize={12}>Select your country from list below</MyText>
        </View>
        <Touchable onPress={onClose} hitSlop={theme.main.hitSlop} aria-label="Close">
          <Image source={cross} style={styles.cross} />
        </Touchable>
      </View>
      <View style={styles.search}>
        <TextInput
          {...plainKeyboard}
          spellCheck={false}
          value={text}
          onChangeText={setText}
          placeholder="Select your country..."
          aria-label="Search for a country"
          placeholderTextColor={colors.placeholder}
          selectionColor={colors.text}
          style={styles.input}
        />
      </View>
      <FlatList
        data={isOpen ? searchCountries(text) : []}
        keyExtractor={row => row.code + row.dial_code}
        renderItem={({ item }) => (
          <CountryRow
            country={item}
            code={showCountryCode ? item.dial_code : item.code}
            onPress={() => onSelect(item)}
          />
        )}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={
          isOpen ? (
            <MyText align="center" color={colors.lightText2} style={styles.none}>
              No country has this name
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

type RowProps = { country: CountryEntry; code: string; onPress: () => void };

const CountryRow = ({ country, code, onPress }: RowProps) => (
  <Pressable
    role="button"
    aria-label={`${country.name} ${code}`}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <MyText>{country.flag}</MyText>
    <MyText fontSize={16} color={colors.text} style={styles.name}>
      {country.name}
    </MyText>
    <MyText fontSize={16} color={colors.text}>
      {code}
    </MyText>
  </Pressable>
);

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  sheet: {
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
  name: { flex: 1, marginHorizontal: 10 },
  line: { height: 0.7, backgroundColor: colors.boxBorder },
  none: { marginTop: 30 },
});
