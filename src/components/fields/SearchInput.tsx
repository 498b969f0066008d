import { useEffect, useRef } from 'react';
import { Image, StyleSheet, TextInput, View } from 'react-native';

import clear from '@/assets/icons/close_black.png';
import search from '@/assets/icons/search.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Spinner } from '@/components/states/Spinner';
import { colors, theme } from '@/core/theme';

import { plainKeyboard } from './FieldInput';

type Props = {
  value: string;
  onChangeText?: (text: string) => void;
  /** Called with the text to search for. */
  onSearchPress?: (text: string) => void;
  isSearching?: boolean;
  hideSearchButton?: boolean;
};

/** The search bar of list screens. */
export function SearchInput({
  value,
  onChangeText,
  onSearchPress,
  isSearching = false,
  hideSearchButton = false,
}: Props) {
  const searchForAll = useLater(() => onSearchPress?.(''), 300);
  const clearText = () => {
    onChangeText?.('');
    searchForAll();
  };
  return (
    <View style={styles.strip}>
      <View style={styles.field}>
        <TextInput
          maxFontSizeMultiplier={1.4}
          {...plainKeyboard}
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={() => onSearchPress?.(value)}
          placeholder="Search..."
          aria-label="Search"
          placeholderTextColor={colors.silver}
          selectionColor={colors.golden}
          autoCapitalize="none"
          returnKeyType="search"
          returnKeyLabel="Search"
          style={styles.input}
        />
        {value.trim() !== '' && (
          <Touchable style={styles.clear} hitSlop={beside} onPress={clearText} aria-label="Clear">
            <Image source={clear} style={styles.clearIcon} tintColor={colors.white} />
          </Touchable>
        )}
      </View>
      {!hideSearchButton && (
        <Touchable style={styles.button} onPress={() => onSearchPress?.(value)} aria-label="Start search">
          {isSearching ? (
            <Spinner size="small" color={colors.golden} />
          ) : (
            <Image source={search} style={styles.searchIcon} tintColor={colors.golden} />
          )}
        </Touchable>
      )}
    </View>
  );
}

/** Runs the newest `action` a while after each call, unless the screen has gone by then. */
function useLater(action: () => void, ms: number) {
  const latest = useRef(action);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    latest.current = action;
  });
  useEffect(() => {
    const pending = timers.current;
    return () => pending.forEach(clearTimeout);
  }, []);
  return () => void timers.current.add(setTimeout(() => latest.current(), ms));
}

const beside = { left: 10, right: 10 };
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    paddingHorizontal: 10,
    paddingBottom: 10,
    backgroundColor: colors.black,
    gap: 10,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.backgorund4,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: colors.white,
    fontFamily: theme.fonts.light,
  },
  clear: { height: 50, justifyContent: 'center' },
  clearIcon: { width: 20, height: 20 },
  button: {
    width: 50,
    height: 50,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.golden,
    alignItems: 'center',
    justifyContent: 'center',
  },
  searchIcon: { width: 15, height: 15 },
});
