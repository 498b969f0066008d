import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { SearchInput } from '@/components/fields/SearchInput';
import { Header } from '@/components/layout/Header';
import { RecordPage } from '@/components/layout/RecordPage';
import { ListEmpty } from '@/components/states/ListEmpty';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useRecord } from '@/core/pages/useRecord';
import { AffiliateLinkRow } from '@/screensV2/MissionControl';

import { affiliateLinks } from '../api';

/** The member copies links to recommend the programme with. */
export function AffiliateLinksList({ route }: ScreenProps<'affiliateLinksList'>) {
  const { record, state, reload } = useRecord(affiliateLinks, undefined, { isOnce: true });
  const [text, setText] = useState('');
  const [copied, setCopied] = useState<(string | undefined)[]>([]);
  const sought = text.trim().toLowerCase();
  const links = (record?.affiliate_links ?? []).filter(
    ({ sale_page_title = '' }) => !sought || sale_page_title.toLowerCase().includes(sought),
  );
  return (
    <RecordPage
      request={{ record, state, reload }}
      header={<Header text="Affilite Links" hideBackBtn={!route.params?.canGoBack} />}
    >
      <FlatList
        data={links}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item: link, index }) => (
          <AffiliateLinkRow
            link={link}
            place={index + 1}
            kind="Url"
            isCopied={copied.includes(link.sale_page_title_slug)}
            onCopied={() => setCopied(now => [...now, link.sale_page_title_slug])}
          />
        )}
        ListHeaderComponent={<SearchInput value={text} onChangeText={setText} hideSearchButton />}
        ListHeaderComponentStyle={styles.search}
        stickyHeaderIndices={[0]}
        stickyHeaderHiddenOnScroll
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<ListEmpty />}
        contentContainerStyle={styles.list}
      />
    </RecordPage>
  );
}

// The search brings its own margins
const styles = StyleSheet.create({
  list: { padding: 10, paddingBottom: 40 },
  search: { marginHorizontal: -10 },
});
