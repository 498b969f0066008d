import moment from 'moment-timezone/builds/moment-timezone-with-data-1970-2030';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import filterIcon from '@/assets/icons/filter.png';
import { LessonView } from '@/components/cards/LessonView';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Header } from '@/components/layout/Header';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { RootView } from '@/components/layout/RootView';
import { useIsFirstScreen } from '@/components/layout/useIsFirstScreen';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import { usePageText } from '@/core/pages/usePageText';
import type { ProgrammeRecording } from '@/core/records/programme';
import { call } from '@/core/server';
import { theme } from '@/core/theme';

import { vaultRecordings } from '../api';
import { useSearch } from '../hooks/useSearch';
import { ListSearch } from '../parts/ListSearch';
import { oneLine } from '../parts/oneLine';
import { VaultFilterModal } from '../parts/vault/VaultFilterModal';
import { countOf, noFilter, searchOf } from '../vaultFilter';

/** The member searches all recordings that the programme has kept. */
export function TheVault() {
  const [filter, setFilter] = useState(noFilter);
  const [isFiltering, setIsFiltering] = useState(false);
  const isFirst = useIsFirstScreen();
  const intro = usePageText('vault_description');
  const search = useSearch();
  const wanted = searchOf(filter, search.searched);
  const list = usePagedList({
    of: JSON.stringify(wanted),
    load: page => call(vaultRecordings, { page, search: wanted }),
    rows: reply => reply.recording,
    pages: reply => reply.total_pages,
    onFailed: () => {}, // the list says so itself
  });
  const filterButton = () => (
    <HeaderIcon
      icon={filterIcon}
      label="Filter recordings"
      count={countOf(filter)}
      action={() => setIsFiltering(true)}
    />
  );
  return (
    <RootView>
      <Header text="The Vault" hideBackBtn={isFirst} hideProfile rightView={filterButton} />
      <PagedList
        shape="row"
        list={{ ...list, refresh: () => search.begin(list) }}
        emptyLabel="No Recordings"
        header={
          <>
            <View style={styles.intro}>
              <HeadingWebview html={intro} />
            </View>
            <ListSearch search={search} list={list} />
          </>
        }
        renderRow={recording => <RecordingCard recording={recording} />}
      />
      <VaultFilterModal
        isVisible={isFiltering}
        onClose={() => setIsFiltering(false)}
        applyTheFilter={next => {
          setFilter(next);
          search.take();
        }}
      />
    </RootView>
  );
}

function RecordingCard({ recording }: { recording: ProgrammeRecording }) {
  const date = moment(recording.recording_date, 'DD MMMM, YYYY');
  return (
    <LessonView
      title={recording.title}
      description={oneLine(recording.short_description)}
      imageUrl={recording.recording_image?.thumbnail_2}
      durationString={date.isValid() ? date.format(theme.dateTimeFormats.date_v1) : ''}
      onPress={() => openScreen('vaultRecordingScreen', { recording })}
    />
  );
}

const styles = StyleSheet.create({ intro: { padding: 10 } });
