import { decodeHTML } from 'entities';
import { useState } from 'react';

import sortIcon from '@/assets/icons/sort.png';
import { Collapsible } from '@/components/layout/Collapsible';
import { Header } from '@/components/layout/Header';
import { HeaderIcon } from '@/components/layout/HeaderIcon';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { useHidesOnScroll } from '@/components/lists/useHidesOnScroll';
import { ChoiceSheet } from '@/components/sheets/ChoiceSheet';
import { showError } from '@/core/feedback';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { call } from '@/core/server';

import { orivelRecordings, type SortType } from '../api';
import { useSearch } from '../hooks/useSearch';
import { ListSearch } from '../parts/ListSearch';
import { leave } from '../parts/leave';
import { SessionCard } from '../parts/SessionCard';

const orders: { title: string; value: SortType }[] = [
  { title: 'Newest First', value: 'ascending' },
  { title: 'Oldest First', value: 'descending' },
];

/** The member chooses a recording of one session. */
export function OrivelSessionScreen({ route }: ScreenProps<'orivelSession'>) {
  const { _id: session, title: heading = '' } = route.params;
  const [sort, setSort] = useState<SortType>('ascending');
  const [isSorting, setIsSorting] = useState(false);
  const search = useSearch();
  const bar = useHidesOnScroll();
  const list = usePagedList({
    of: `${session}/${sort}/${search.searched}`,
    load: page => call(orivelRecordings, { session, page, sort, search: search.searched }),
    rows: reply => reply.orivel_session_recording,
    pages: reply => reply.total_pages,
    keyOf: recording => recording.orivel_session_recording_slug,
    onFailed: reply => showError(reply, ''),
  });
  const sortButton = () => (
    <HeaderIcon icon={sortIcon} iconSize={22} label="Sort" action={() => setIsSorting(true)} />
  );
  return (
    <RootView hideCart>
      <Header text={decodeHTML(heading)} hideProfile rightView={sortButton} backfunction={leave} />
      <Collapsible isOpen={!bar.isHidden}>
        <ListSearch search={search} list={list} />
      </Collapsible>
      <PagedList
        shape="card"
        list={{ ...list, refresh: () => search.begin(list) }}
        onScroll={bar.onScroll}
        emptyLabel="No Orivel Sessions yet!"
        renderRow={recording => {
          const { orivel_session_recording_slug: id, title, session_recording_images: images } = recording;
          return (
            <SessionCard
              record={recording}
              image={images?.thumbnail_2}
              onPress={() => openScreen('orivelSessionDetail', { id, title })}
            />
          );
        }}
      />
      <ChoiceSheet
        title="Sort"
        isVisible={isSorting}
        onClose={() => setIsSorting(false)}
        choices={orders}
        chosen={[sort]}
        onChoose={next => {
          setSort(next);
          search.take();
        }}
      />
    </RootView>
  );
}
