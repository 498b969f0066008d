import { act, renderHook } from '@testing-library/react-native';

import type { MissionSchedule } from '@/core/records/mission';

import { useWritten } from './useWritten';

test('two open pages of one day write on together', async () => {
  const day = { _id: 'day' } as MissionSchedule;
  const below = await renderHook(() => useWritten(day));
  const above = await renderHook(() => useWritten(day));
  await act(async () => above.result.current.write(now => ({ ...now, journal: 'A good day' })));
  await act(async () => below.result.current.write(now => ({ ...now, answers: [] })));
  const all = { lines: {}, journal: 'A good day', answers: [] };
  expect([below.result.current.written, above.result.current.written]).toEqual([all, all]);
});
