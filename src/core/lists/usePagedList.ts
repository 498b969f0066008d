import { useCallback, useEffect, useRef, useState } from 'react';

import { type Reply, succeeded } from '../server';

type Options<Payload, Row> = {
  /** Names what is listed; another name starts another list. */
  of: string;
  load: (page: number) => Promise<Reply<Payload>>;
  rows: (payload: Payload) => Row[] | undefined;
  /** How many pages there are. */
  pages: (payload: Payload) => number | undefined;
  /** What tells rows apart; their `_id`, unless said otherwise. */
  keyOf?: (row: Row) => string;
  onFailed?: (reply: { message: string }) => void;
};

type Held<Row> = {
  of: string;
  rows: Row[];
  state: 'loading' | 'refreshing' | 'loadingMore' | 'ready' | 'failed' | 'failedMore';
};

export type PagedList<Row> = ReturnType<typeof usePagedList<unknown, Row>>;

/**
 * A list that comes page by page. One request at a time; a late page of another list or an earlier refresh is
 * dropped; no row stands twice; a failed first page is a failure and not an empty list; a failed later page keeps
 * the rows, and the end of the list asks again.
 */
export function usePagedList<Payload, Row>(options: Options<Payload, Row>) {
  const { of } = options;
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });
  const run = useRef(0); // counts restarts
  const isBusy = useRef(false);
  const next = useRef(0);
  const hasMore = useRef(true);
  const [held, setHeld] = useState<Held<Row>>({ of, rows: [], state: 'loading' });
  // Another list never shows the rows of the one before
  const shown: Held<Row> = held.of === of ? held : { of, rows: [], state: 'loading' };

  const ask = useCallback(
    async (how: 'loading' | 'refreshing' | 'loadingMore') => {
      const isFirst = how !== 'loadingMore';
      if (isFirst) {
        run.current += 1;
        next.current = 0;
      }
      const mine = run.current;
      isBusy.current = true;
      const reply = await latest.current.load(next.current);
      if (mine !== run.current) return;
      isBusy.current = false;
      const { keyOf = (row: Row) => (row as { _id: string })._id, onFailed } = latest.current;
      if (!succeeded(reply)) {
        const state = isFirst ? 'failed' : 'failedMore';
        setHeld(now => ({ of, rows: now.of === of ? now.rows : [], state }));
        onFailed?.(reply);
        return;
      }
      next.current += 1;
      hasMore.current = next.current < (latest.current.pages(reply) ?? 0);
      const page = latest.current.rows(reply) ?? [];
      setHeld(now => {
        const kept = isFirst || now.of !== of ? [] : now.rows;
        const known = new Set(kept.map(keyOf));
        return { of, rows: [...kept, ...page.filter(row => !known.has(keyOf(row)))], state: 'ready' };
      });
    },
    [of],
  );

  useEffect(() => {
    void ask('loading');
    return () => {
      run.current += 1;
    };
  }, [ask]);

  const askAgain = (how: 'refreshing' | 'loadingMore') => {
    setHeld(now => ({ ...now, state: how }));
    return ask(how);
  };
  const { keyOf = (row: Row) => (row as { _id: string })._id } = options;
  return {
    rows: shown.rows,
    state: shown.state,
    keyOf,
    refresh: () => askAgain('refreshing'),
    loadMore: async () => {
      if (!isBusy.current && hasMore.current) await askAgain('loadingMore');
    },
    /** Changes the rows that are held now. */
    change: (edit: (rows: Row[]) => Row[]) => setHeld(now => ({ ...now, rows: edit(now.rows) })),
  };
}
