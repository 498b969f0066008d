import { decodeHTML } from 'entities';
import type { ReactElement } from 'react';

import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { useIsFirstScreen } from '@/components/layout/useIsFirstScreen';
import { PagedList } from '@/components/lists/PagedList';
import { showError } from '@/core/feedback';
import { usePagedList } from '@/core/lists/usePagedList';
import type { Reply } from '@/core/server';

type Props<Payload, Row> = {
  title?: string;
  load: () => Promise<Reply<Payload>>;
  rows: (payload: Payload) => Row[] | undefined;
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  emptyLabel: string;
  /** Takes the place of going back. */
  onBack?: () => void;
};

/** A shelf of a library, which comes in one piece. */
export function LibraryPage<Payload, Row>({
  title = '',
  renderRow,
  emptyLabel,
  onBack,
  ...shelf
}: Props<Payload, Row>) {
  const isFirst = useIsFirstScreen();
  const list = usePagedList({
    ...shelf,
    of: '',
    pages: () => 1,
    onFailed: reply => showError(reply, 'Alert'),
  });
  return (
    <RootView>
      <Header text={decodeHTML(title)} hideBackBtn={isFirst} backfunction={onBack} />
      <PagedList shape="card" isGrid list={list} emptyLabel={emptyLabel} renderRow={renderRow} />
    </RootView>
  );
}
