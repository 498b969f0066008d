import { act, renderHook } from '@testing-library/react-native';

import { noteFound } from '../connection';
import { answerAlert, currentAlert } from '../feedback/alerts';
import type { Failure, Reply } from '../server';
import { usePagedList } from './usePagedList';

type Payload = { rows: { _id: string }[]; total: number };

/** A server with one row for each letter, in pages of two. It answers when a test says so. */
async function listOf(letters: string) {
  const server = { letters };
  const asked: { page: number; answer: (failure?: Failure) => Promise<void> }[] = [];
  const load = (page: number) =>
    new Promise<Reply<Payload>>(resolve => {
      const answer = (failure?: Failure) =>
        act(async () => {
          const rows = server.letters
            .slice(page * 2, page * 2 + 2)
            .split('')
            .map(_id => ({ _id }));
          resolve(failure ?? { code: 200, message: '', rows, total: server.letters.length });
        });
      asked.push({ page, answer });
    });
  const { result, rerender } = await renderHook(
    ({ of }: { of: string }) =>
      usePagedList<Payload, { _id: string }>({
        of,
        load,
        rows: reply => reply.rows,
        pages: reply => Math.ceil(reply.total / 2),
        pageSize: 2,
      }),
    { initialProps: { of: 'first' } },
  );
  const shown = () => result.current.rows.map(row => row._id).join('');
  const loadMore = async () => {
    await act(async () => void result.current.loadMore());
    await asked.at(-1)!.answer();
  };
  const remove = async (row: string) => {
    server.letters = server.letters.replace(row, '');
    await act(async () => result.current.remove(row));
  };
  return { server, asked, result, rerender, shown, loadMore, remove };
}

/** Alerts wait for one another, also over the end of a test. */
afterEach(() => {
  for (let alert = currentAlert(); alert; alert = currentAlert()) answerAlert(alert);
});

test('the end of the list asks once, and a failure there keeps the rows and may be tried again', async () => {
  const { asked, result, shown, loadMore } = await listOf('abc');
  await asked[0]!.answer();
  await act(async () => {
    void result.current.loadMore();
    void result.current.loadMore();
  });
  expect(asked.map(one => one.page)).toEqual([0, 1]);
  await asked[1]!.answer({ code: 500, message: 'no' });
  expect([shown(), result.current.state]).toEqual(['ab', 'failedMore']);
  await loadMore();
  expect([shown(), result.current.state]).toEqual(['abc', 'ready']);
});

test('the list is new with each first page, so that its end asks again, and its rows are not', async () => {
  const { asked, result } = await listOf('abc');
  await asked[0]!.answer();
  const before = result.current.rows;
  await act(async () => void result.current.reload());
  await act(async () => void result.current.loadMore()); // comes to nothing meanwhile
  await asked[1]!.answer();
  expect(result.current.rows).not.toBe(before);
  expect(result.current.rows[0]).toBe(before[0]);
});

test('a late page of another list or of an earlier refresh is dropped', async () => {
  const { server, asked, result, rerender, shown } = await listOf('abcd');
  await rerender({ of: 'second' });
  await asked[1]!.answer();
  server.letters = 'xy';
  await asked[0]!.answer();
  expect(shown()).toBe('ab');
  await act(async () => {
    void result.current.loadMore();
    void result.current.refresh();
  });
  await asked[3]!.answer();
  await asked[2]!.answer();
  expect(shown()).toBe('xy');
});

test('a failed first page is a failure and no empty list', async () => {
  const { asked, result } = await listOf('abc');
  await asked[0]!.answer({ code: 500, message: 'no' });
  expect(result.current.state).toBe('failed');
});

test('what got lost is repeated when the connection returns, and what happened meanwhile is caught up with', async () => {
  jest.useFakeTimers();
  const { server, asked, result, shown, loadMore } = await listOf('abcdef');
  await asked[0]!.answer({ code: 'ERR_NETWORK', message: 'No Internet Connection' });
  expect(result.current.state).toBe('failed');
  expect(currentAlert()).toBeUndefined();
  await act(async () => noteFound());
  await asked[1]!.answer();
  await loadMore();
  expect(shown()).toBe('abcd');

  server.letters = 'xacdef';
  await act(async () => void result.current.catchUp());
  await asked.at(-1)!.answer();
  expect(shown()).toBe('xabcd'); // a page that joins on leaves the rest
  server.letters = 'uvwxacdef';
  await act(async () => void result.current.catchUp());
  await asked.at(-1)!.answer();
  await asked.at(-1)!.answer();
  expect(shown()).toBe('uv');
  jest.useRealTimers();
});

test('several changes at once cost one more page, and a row that came in meanwhile stays', async () => {
  const { server, asked, result, shown, loadMore } = await listOf('abcdef');
  await asked[0]!.answer();
  await loadMore();
  const told = () => act(async () => void result.current.catchUp());
  server.letters = 'xabcdef';
  for (let event = 0; event < 4; event++) await told();
  await act(async () => result.current.change(rows => [{ _id: 'y' }, ...rows]));
  await asked[2]!.answer();
  expect(shown()).toBe('yxabcd');
  server.letters = 'yxbcdef';
  await asked[3]!.answer();
  expect([shown(), asked.length]).toEqual(['yxabcd', 4]);

  // Told while the list loads anew: that page may not know it yet
  await act(async () => void result.current.reload());
  await told();
  await asked[4]!.answer();
  expect(asked).toHaveLength(6);
});

test('no row is passed over or shown twice while rows go and come', async () => {
  const { server, asked, shown, loadMore, remove } = await listOf('abcdefg');
  await asked[0]!.answer();
  await loadMore();
  await remove('a');
  await remove('c');
  await loadMore();
  expect(shown()).toBe('bdef');
  server.letters = `xy${server.letters}`; // the next page holds known rows only
  await loadMore();
  await asked.at(-1)!.answer();
  expect(shown()).toBe('bdefg');
});

test('a list whose loaded rows are all deleted goes on with those that are left', async () => {
  const { asked, shown, remove } = await listOf('abc');
  await asked[0]!.answer();
  await remove('a');
  await remove('b');
  await asked[1]!.answer();
  expect(shown()).toBe('c');
});

test('a row that was deleted while its page was on the way stays deleted', async () => {
  const { server, asked, result, shown, remove } = await listOf('abc');
  await asked[0]!.answer();
  await act(async () => void result.current.refresh());
  await remove('a');
  server.letters = 'abc'; // what the server held when it wrote the page
  await asked[1]!.answer();
  expect(shown()).toBe('b');
});

test('where no number of pages is known, an empty page ends the list', async () => {
  const asked: number[] = [];
  const { result } = await renderHook(() =>
    usePagedList<Payload, { _id: string }>({
      of: 'all',
      load: async page => {
        asked.push(page);
        return { code: 200, message: '', rows: page === 0 ? [{ _id: 'a' }, { _id: 'a' }] : [], total: 0 };
      },
      rows: reply => reply.rows,
      pages: () => Infinity,
    }),
  );
  await act(async () => {});
  await act(() => result.current.loadMore());
  await act(() => result.current.loadMore());
  expect([asked, result.current.rows]).toEqual([[0, 1], [{ _id: 'a' }]]);
});
