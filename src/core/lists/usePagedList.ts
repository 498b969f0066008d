import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { noteLost, whenFound } from '../connection';
import { showError } from '../feedback';
import { useHeld } from '../pages/useHeld';
import { makeSharing } from '../records/sharing';
import { type Failure, type Reply, succeeded } from '../server';

type Options<Payload, Row> = {
  /** Names what is listed; another name starts another list. */
  of: string;
  load: (page: number) => Promise<Reply<Payload>>;
  rows: (payload: Payload) => Row[] | undefined;
  /** How many pages there are; `Infinity` when only an empty one tells the end. */
  pages: (payload: Payload) => number | undefined;
  /** How many rows a page holds: needed where rows can be deleted, since the later ones then move up. */
  pageSize?: number;
  /** What tells rows apart; their `_id`, unless said otherwise. */
  keyOf?: (row: Row) => string;
  /** The first page, where the screen has it already. */
  start?: Payload;
  /** Takes the place of the alert that a failed first page brings up; told of failed later pages, too. */
  onFailed?: (reply: Failure) => void;
};

type Held<Row> = {
  of: string;
  rows: Row[];
  state: 'loading' | 'refreshing' | 'loadingMore' | 'ready' | 'failed' | 'failedMore';
  /** The last request got no answer. */
  isLost?: boolean;
};

export type PagedList<Row> = ReturnType<typeof usePagedList<unknown, Row>>;

/** Ids may come as numbers. */
const ownId = (row: unknown) => String((row as { _id: string })._id);

/**
 * A list that comes page by page. One request at a time; a late page of another list or an earlier refresh is
 * dropped; no row stands twice and a deleted one does not come back; a failed first page is a failure and not an
 * empty list; a failed later page keeps the rows, and the end of the list asks again. What got lost is repeated when the
 * connection returns.
 */
export function usePagedList<Payload, Row>(options: Options<Payload, Row>) {
  const { of, keyOf = ownId } = options;
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });
  const [start] = useState(options.start);
  const [share] = useState(makeSharing);
  const run = useRef(0); // counts restarts
  const isBusy = useRef(false);
  const isBehind = useRef(false); // something has happened that the rows may not tell
  const isCatchingUp = useRef(false);
  const next = useRef(start ? 1 : 0);
  const hasMore = useRef(start !== undefined && (options.pages(start) ?? 0) > 1);
  const removed = useRef(new Set<string>());
  const isStarted = useRef(start !== undefined);
  const [drawn, held] = useHeld<Held<Row>>(() =>
    start ? { of, rows: options.rows(start) ?? [], state: 'ready' } : { of, rows: [], state: 'loading' },
  );
  // Another list never shows the rows of the one before
  const shown: Held<Row> = drawn.of === of ? drawn : { of, rows: [], state: 'loading' };

  const ask = useCallback(
    async (isFirst: boolean) => {
      if (isFirst) {
        run.current += 1;
        isBehind.current = false;
        removed.current.clear(); // the server knows of them by now
      }
      const mine = run.current;
      const { pageSize } = latest.current;
      let page = isFirst ? 0 : pageSize ? Math.floor(held.now().rows.length / pageSize) : next.current;
      let isNew = false;
      isBusy.current = true;
      // Rows that came in above move known ones to the next page: such a page brings nothing, the one after it may
      do {
        const reply = await latest.current.load(page);
        if (mine !== run.current) return;
        if (!succeeded(reply)) {
          isBusy.current = false;
          const isPressed = held.now().state === 'refreshing';
          const isLost = reply.code === 'ERR_NETWORK';
          held.change({ of, state: isFirst ? 'failed' : 'failedMore', isLost });
          const { onFailed = isFirst ? showError : undefined } = latest.current;
          // The line about the connection says enough, unless the member has pressed something
          if (!isLost || isPressed) onFailed?.(reply);
          return;
        }
        page += 1;
        const { keyOf: key = ownId, rows: read, pages } = latest.current;
        const received = read(reply) ?? [];
        const last = pages(reply) ?? 0;
        hasMore.current = page < last && (received.length > 0 || Number.isFinite(last));
        const kept = isFirst ? [] : held.now().rows;
        const known = new Set([...removed.current, ...kept.map(key)]);
        const rows = received.filter(row => !known.has(key(row)) && known.add(key(row)));
        isNew = rows.length > 0;
        // A list of its own each time: only then FlashList tells again that its end is in sight
        held.change({ of, rows: isFirst ? [...share(held.now().rows, rows)] : [...kept, ...rows] });
      } while (!isNew && hasMore.current);
      next.current = page;
      isBusy.current = false;
      held.change({ state: 'ready', isLost: false });
    },
    [of, held, share],
  );

  const { isLost } = drawn;
  useEffect(() => {
    if (!isLost) return;
    noteLost();
    return whenFound(() => {
      held.change({ isLost: false });
      void ask(held.now().state === 'failed');
    });
  }, [isLost, ask, held]);

  useEffect(() => {
    if (held.now().of !== of) held.change({ of, rows: [], state: 'loading' });
    if (!isStarted.current) void ask(true);
    isStarted.current = false;
    return () => {
      run.current += 1;
    };
  }, [of, ask, held]);

  /** Loads the first page anew and puts it in the place of all rows, without a sign of it. */
  const reload = () => ask(true);
  /**
   * For what the member has not asked for: the newest page takes its place, and those that follow on it stay. Whoever
   * reads further down goes on reading. Asked while it runs, it runs once more.
   */
  const catchUp = async () => {
    isBehind.current = true;
    if (isBusy.current || isCatchingUp.current) return;
    if (held.now().state === 'failed') return reload();
    isCatchingUp.current = true;
    while (isBehind.current && !isBusy.current) {
      isBehind.current = false;
      const mine = run.current;
      const before = new Set(held.now().rows.map(keyOf));
      const reply = await latest.current.load(0);
      if (mine !== run.current || !succeeded(reply)) break;
      if (isBusy.current) isBehind.current = true;
      else await renew(latest.current.rows(reply) ?? [], before);
    }
    isCatchingUp.current = false;
  };
  const renew = async (received: Row[], before: Set<string>) => {
    const newest = received.filter(row => !removed.current.has(keyOf(row)));
    const keys = new Set(newest.map(keyOf));
    const isOther = (row: Row) => !keys.has(keyOf(row));
    const { rows } = held.now();
    const end = rows.findLastIndex(row => !isOther(row));
    if (end < 0) return reload();
    // What came in by itself while the page was on its way
    const arrived = rows.slice(0, end).filter(row => isOther(row) && !before.has(keyOf(row)));
    held.change({ rows: [...share(rows, [...arrived, ...newest, ...rows.slice(end + 1)])] }); // as above
  };
  const goOn = useEffectEvent(() => isBehind.current && void catchUp());
  useEffect(() => {
    if (drawn.state === 'ready') goOn();
  }, [drawn]);
  return {
    rows: shown.rows,
    state: shown.state,
    keyOf,
    reload,
    refresh: () => {
      held.change({ state: 'refreshing' });
      return reload();
    },
    catchUp,
    loadMore: async () => {
      if (isBusy.current || !hasMore.current) return;
      held.change({ state: 'loadingMore' });
      await ask(false);
    },
    /** Changes the rows that are held now. */
    change: (edit: (rows: Row[]) => Row[]) => {
      const rows = edit(held.now().rows);
      if (rows !== held.now().rows) held.change({ rows });
    },
    /** Takes out a row that the server has deleted. */
    remove: (id: string) => {
      const key = String(id);
      removed.current.add(key);
      const rows = held.now().rows.filter(row => keyOf(row) !== key);
      held.change({ rows });
      if (rows.length > 0 || isBusy.current || !hasMore.current) return;
      held.change({ state: 'loading' });
      void reload();
    },
  };
}
