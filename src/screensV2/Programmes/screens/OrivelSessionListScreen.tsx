import { Collapsible } from '@/components/layout/Collapsible';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { useHidesOnScroll } from '@/components/lists/useHidesOnScroll';
import { showError } from '@/core/feedback';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { call } from '@/core/server';

import { orivelSessions } from '../api';
import { useSearch } from '../hooks/useSearch';
import { ListSearch } from '../parts/ListSearch';
import { SessionCard } from '../parts/SessionCard';

/** The member chooses one of the programme's own sessions. */
export function OrivelSessionListScreen({ route }: ScreenProps<'orivelSessionList'>) {
  const search = useSearch();
  const bar = useHidesOnScroll();
  const list = usePagedList({
    of: search.searched,
    load: page => call(orivelSessions, { page, search: search.searched }),
    rows: reply => reply.orivel_session,
    pages: reply => reply.total_pages,
    onFailed: reply => showError(reply, ''),
  });
  return (
    <RootView>
      <Header text="Orivel Sessions" hideBackBtn={!route.params?.showBack} />
      <Collapsible isOpen={!bar.isHidden}>
        <ListSearch search={search} list={list} />
      </Collapsible>
      <PagedList
        shape="card"
        isGrid
        list={{ ...list, refresh: () => search.begin(list) }}
        onScroll={bar.onScroll}
        emptyLabel="No Orivel Sessions!"
        renderRow={session => (
          <SessionCard
            isFilm
            record={session}
            image={session.image?.thumbnail_1}
            onPress={() => openScreen('orivelSession', { _id: session._id, title: session.title })}
          />
        )}
      />
    </RootView>
  );
}
