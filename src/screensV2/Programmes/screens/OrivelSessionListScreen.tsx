import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import type { ScreenProps } from '@/core/screenParams';
import { call } from '@/core/server';

import { showMessage } from '../alerts';
import { orivelSessions } from '../api';
import { useSearch } from '../hooks/useSearch';
import { ListSearch } from '../parts/ListSearch';
import { SessionCard } from '../parts/SessionCard';

/** The member chooses one of the programme's own sessions. */
export function OrivelSessionListScreen({ route }: ScreenProps<'orivelSessionList'>) {
  const search = useSearch();
  const list = usePagedList({
    of: search.searched,
    load: page => call(orivelSessions, { page, search: search.searched }),
    rows: reply => reply.orivel_session,
    pages: reply => reply.total_pages,
    onFailed: showMessage,
  });
  return (
    <RootView>
      <Header text="Orivel Sessions" hideBackBtn={!route.params?.showBack} />
      <PagedList
        list={list}
        header={<ListSearch search={search} list={list} />}
        stickyHeaderIndices={[0]}
        emptyLabel="No Orivel Sessions!"
        renderRow={session => (
          <SessionCard
            record={session}
            image={session.image?.thumbnail_1}
            onPress={() => openScreen('orivelSession', { _id: session._id, title: session.title })}
          />
        )}
      />
    </RootView>
  );
}
