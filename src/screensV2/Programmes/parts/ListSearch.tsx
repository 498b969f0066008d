import { StyleSheet, View } from 'react-native';

import { SearchInput } from '@/components/fields/SearchInput';

import type { Search } from '../hooks/useSearch';

type Props = { search: Search; list: { state: string; refresh: () => Promise<void> } };

/** The search bar of a list that the server searches. */
export const ListSearch = ({ search, list }: Props) => (
  <View style={styles.bar}>
    <SearchInput
      value={search.text}
      onChangeText={search.setText}
      isSearching={list.state === 'loading' && search.searched !== ''}
      onSearchPress={words => void search.begin(list, words)}
    />
  </View>
);

const styles = StyleSheet.create({ bar: { paddingTop: 10 } });
