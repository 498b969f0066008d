import { act, renderHook } from '@testing-library/react-native';

import { noteFound } from '../connection';
import { answerAlert, currentAlert } from '../feedback/alerts';
import type { Reply } from '../server';
import { draftOf } from './drafts';
import { useWrittenDay } from './useWrittenDay';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

type Form = { text: string };

const lost = { code: 'ERR_NETWORK', message: 'No Internet Connection' } as const;

/** A diary whose pages lie on a server, and a clock. */
async function diary(name: string, saved: Record<string, string> = {}) {
  const clock = {
    today: '2027-03-04',
    losesAnswer: false,
    isOffline: false,
    loads: Promise.resolve(),
    saves: Promise.resolve(),
  };
  const today = () => clock.today;
  const sent: string[] = [];
  const { result, rerender, unmount } = await renderHook(() =>
    useWrittenDay<{ text?: string }, Form>({
      name,
      today,
      load: async date => {
        await clock.loads;
        if (clock.isOffline) return lost;
        return { code: 200, message: '', text: saved[date] };
      },
      formOf: ({ text = '' }) => ({ text }),
      hasEntry: ({ text }) => text !== undefined,
      blank: { text: '' },
    }),
  );
  const write = (text: string) => act(async () => result.current.change(() => ({ text })));
  const save = () =>
    result.current.save({
      send: async ({ text }, _, date): Promise<Reply<object>> => {
        sent.push(`${date} ${text}`);
        const isLost = clock.losesAnswer;
        clock.losesAnswer = false;
        await clock.saves;
        saved[date] = text;
        return isLost ? lost : { code: 200, message: '' };
      },
      onSaved: (_, __, day) => day,
    });
  const shown = () => {
    const { date, form, isUnsaved, isPast } = result.current;
    return [date, form.text, isUnsaved && 'unsaved', isPast && 'past'].filter(Boolean).join(' ');
  };
  const loseAnswer = () => {
    clock.losesAnswer = true;
  };
  return {
    loseAnswer,
    clock,
    sent,
    saved,
    page: () => result.current,
    rerender,
    leave: unmount,
    write,
    save,
    shown,
  };
}

test('over midnight a blank page turns with its first letter; words that were written stay on their day', async () => {
  const blank = await diary('blank');
  blank.clock.today = '2027-03-05';
  await blank.write('F');
  expect(blank.shown()).toBe('2027-03-05 F unsaved');

  const half = await diary('half');
  await half.write('This morning');
  half.clock.today = '2027-03-05';
  await half.write('This morning, ');
  expect(half.shown()).toBe('2027-03-04 This morning,  unsaved past');

  const full = await diary('full', { '2027-03-04': 'Saved' });
  full.clock.today = '2027-03-05';
  await full.write('Saved, and more');
  expect(full.shown()).toBe('2027-03-04 Saved, and more unsaved past');
});

test.each([
  ['No', [], 'Mine unsaved'],
  ['Yes', ['2027-03-04 Mine'], 'Mine'],
])('a page that was saved elsewhere meanwhile is replaced only after a "%s"', async (word, sent, left) => {
  const page = await diary(`elsewhere ${word}`);
  await page.write('Mine');
  page.saved['2027-03-04'] = 'Theirs';
  await act(async () => {
    const saving = page.save();
    await new Promise(resolve => setTimeout(resolve));
    const alert = currentAlert()!;
    answerAlert(
      alert,
      alert.buttons.find(({ text }) => text === word),
    );
    await saving;
  });
  expect(page.sent).toEqual(sent);
  expect(page.shown()).toBe(`2027-03-04 ${left}`);
});

test('a save whose answer got lost is repeated unasked, also with more words', async () => {
  const page = await diary('lost');
  await page.write('Mine');
  page.loseAnswer();
  await act(async () => page.save());
  const alert = currentAlert()!;
  answerAlert(alert);
  await page.write('Mine, and more');
  await act(async () => page.save());
  expect(alert.text).toBe('No Internet Connection');
  expect([page.sent, currentAlert()]).toEqual([['2027-03-04 Mine', '2027-03-04 Mine, and more'], undefined]);
});

test('a blank page of today names the newest page that was never saved', async () => {
  for (const day of ['2027-03-01', '2027-03-02']) draftOf<Form>(`older/${day}`).keep({ text: 'Half' });
  const page = await diary('older');
  expect(page.page().older).toBe('2027-03-02');
  await act(async () => page.page().discardOlder());
  expect(page.page().older).toBe('2027-03-01');
  await act(async () => page.page().open('2027-03-01'));
  expect(page.shown()).toBe('2027-03-01 Half unsaved');
});

test('two pages of one day show the same words, and the older ones never come back', async () => {
  const saved = { '2027-03-04': 'Saved' };
  const below = await diary('twice', saved);
  await below.write('Saved, and');
  const above = await diary('twice', saved);
  await above.write('Saved, and more');
  expect(below.shown()).toBe('2027-03-04 Saved, and more unsaved');
  await act(async () => above.save());
  await act(async () => below.page().open('2027-03-04'));
  expect([above.shown(), below.shown()]).toEqual(Array(2).fill('2027-03-04 Saved, and more'));
});

test('a second page that is saved meanwhile waits, and finds the entry', async () => {
  const saved: Record<string, string> = {};
  const left = await diary('left', saved);
  await left.write('Mine');
  const late = Promise.withResolvers<void>();
  left.clock.saves = late.promise;
  const again = await diary('left', saved);
  await act(async () => {
    const saves = [left.save(), again.save()];
    await new Promise(resolve => setTimeout(resolve));
    expect(again.sent).toEqual([]);
    late.resolve();
    await Promise.all(saves);
  });
  expect([again.sent, currentAlert()]).toEqual([['2027-03-04 Mine'], undefined]);
});

test.each(['loads', 'saves'] as const)(
  'whoever turns the page during a save gets there, and the words stay on their day (late %s)',
  async step => {
    const page = await diary(`turned ${step}`, { '2027-03-01': 'Earlier' });
    await page.write('Mine');
    const late = Promise.withResolvers<void>();
    page.clock[step] = late.promise;
    let steps: Promise<void>[] = [];
    await act(async () => {
      steps = [page.save(), page.page().open('2027-03-02'), page.page().open('2027-03-01')];
    });
    await act(async () => {
      late.resolve();
      await Promise.all(steps);
    });
    expect([page.sent, page.shown()]).toEqual([['2027-03-04 Mine'], '2027-03-01 Earlier']);
  },
);

test.each(['a late save', 'another page'])(
  'what this device has saved itself is written on without a question: %s',
  async how => {
    const saved: Record<string, string> = {};
    const first = await diary(how, saved);
    const below = await diary(how, saved);
    await first.write('Mine');
    const late = Promise.withResolvers<void>();
    first.clock.saves = late.promise;
    let saving: Promise<void> | undefined;
    await act(async () => {
      saving = first.save();
    });
    await first.leave();
    const second = how === 'a late save' ? await diary(how, saved) : below;
    const more = () => second.write('Mine, and more');
    if (how === 'a late save') await more();
    await act(async () => {
      late.resolve();
      await saving;
    });
    if (how === 'another page') await more();
    await act(async () => {
      void second.save();
      await new Promise(resolve => setTimeout(resolve));
    });
    expect([currentAlert()?.text, second.shown()]).toEqual([undefined, '2027-03-04 Mine, and more']);
  },
);

test('a day that could not be opened does not come up later, when the member writes on the one before it', async () => {
  const page = await diary('stays', { '2027-03-04': 'Saved', '2027-03-01': 'Earlier' });
  page.clock.isOffline = true;
  await act(async () => page.page().open('2027-03-01'));
  for (let alert = currentAlert(); alert; alert = currentAlert()) answerAlert(alert);
  await page.write('Saved, and more');
  page.clock.isOffline = false;
  await act(async () => noteFound());
  expect(page.shown()).toBe('2027-03-04 Saved, and more unsaved');
});

test('a day that cannot be read says so', async () => {
  const page = await diary('odd');
  page.clock.loads = Promise.reject(new TypeError('lines.map is not a function'));
  await act(async () => page.page().open('2027-03-01'));
  expect(page.page().state).toBe('failed');
});
