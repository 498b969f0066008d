import { renderHook } from '@testing-library/react-native';

import type { Reply } from '@/core/server';
import { dispatch, makeSocketInstance } from '@/core/store';

import type { ChatPage, ChatSource } from '../source';
import { useEcho } from './useEcho';

test('two reconnects in a row tell a lost comment again once', async () => {
  const emit = jest.fn();
  dispatch(makeSocketInstance({ connected: true, emit } as never));
  const answers: ((reply: Reply<ChatPage>) => void)[] = [];
  const load = () => new Promise<Reply<ChatPage>>(resolve => answers.push(resolve));
  const { result } = await renderHook(() => useEcho({ id: 'lesson', load } as unknown as ChatSource, 'maya'));
  const echo = result.current;
  echo.say(['say', { message: 'In the tunnel' }], []);
  emit.mockClear();
  const both = [echo.sayAgain(), echo.sayAgain()];
  for (const answer of answers) answer({ code: 200, message: '', comments: [] });
  await Promise.all(both);
  expect(emit).toHaveBeenCalledTimes(1);
});
