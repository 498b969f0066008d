import { act, renderHook } from '@testing-library/react-native';

import { answerAlert, currentAlert } from '../feedback/alerts';
import type { Reply } from '../server';
import { useAddOnce } from './useAddOnce';
import { useDraft } from './useDraft';

const lost = { code: 'ERR_NETWORK', message: 'No Internet Connection' } as const;
const done = { code: 200, message: '' } as const;

/** Notes that are added to a server; `answer` says what becomes of the next request. */
function notebook(name: string) {
  const notes: string[] = [];
  const server = { answer: Promise.resolve<Reply<object>>(done) };
  const open = async () => {
    const { result, unmount } = await renderHook(() => ({
      draft: useDraft(name, { text: '' }),
      addOnce: useAddOnce<{ text: string }>(name),
    }));
    const write = (text: string) => act(async () => result.current.draft.change(() => ({ text })));
    const save = async () => {
      const { text } = result.current.draft.form;
      const reply = await result.current.addOnce(
        () => {
          notes.push(text);
          return server.answer;
        },
        async () => done,
        (_, sent) => {
          const at = notes.indexOf(sent.text);
          return (
            at >= 0 &&
            (async () => {
              notes[at] = text;
              return done;
            })
          );
        },
        { text },
      );
      if (reply.code === 200) result.current.draft.clear();
    };
    return { text: () => result.current.draft.form.text, write, save, leave: unmount };
  };
  return { notes, server, open };
}

test('what is written on after a lost answer goes into the record that is there', async () => {
  const { notes, server, open } = notebook('lost');
  const page = await open();
  await page.write('Rain');
  server.answer = Promise.resolve(lost);
  await act(page.save);
  await page.write('Rain, and sun');
  await act(page.save);
  expect(notes).toEqual(['Rain, and sun']);
});

test('whoever goes back during a save and comes again adds nothing twice', async () => {
  const { notes, server, open } = notebook('back');
  const answer = Promise.withResolvers<Reply<object>>();
  server.answer = answer.promise;
  const first = await open();
  await first.write('Rain');
  let saving: Promise<void>[] = [];
  await act(async () => {
    saving = [first.save()];
  });
  await first.leave();
  const [second, third] = [await open(), await open()];
  expect(second.text()).toBe('Rain');
  await act(async () => {
    saving.push(second.save());
  });
  await act(async () => {
    answer.resolve(done);
    await Promise.all(saving);
  });
  expect([notes, third.text()]).toEqual([['Rain'], '']);
});

test('another record that is written after a lost answer takes the place of the first only when asked to', async () => {
  const { notes, server, open } = notebook('another');
  const first = await open();
  await first.write('Rain');
  server.answer = Promise.resolve(lost);
  await act(first.save);
  await first.leave();
  server.answer = Promise.resolve(done);
  const second = await open();
  await second.write('Snow');
  await act(async () => {
    const saving = second.save();
    await new Promise(resolve => setTimeout(resolve));
    const question = currentAlert();
    if (question) answerAlert(question, question.buttons[0]);
    await saving;
  });
  expect(notes).toEqual(['Rain', 'Snow']);
});

test('what is written anew outlives the end of an earlier save', async () => {
  const { server, open } = notebook('anew');
  const answer = Promise.withResolvers<Reply<object>>();
  server.answer = answer.promise;
  const first = await open();
  await first.write('Rain');
  let saving: Promise<void> | undefined;
  await act(async () => {
    saving = first.save();
  });
  await first.leave();
  const second = await open();
  await second.write('Snow');
  await act(async () => {
    answer.resolve(done);
    await saving;
  });
  await second.leave();
  expect((await open()).text()).toBe('Snow');
});
