import { act, renderHook } from '@testing-library/react-native';

import { useAges } from './useServerTime';

test('an age goes on while its row stands', async () => {
  jest.useFakeTimers({ now: Date.parse('2027-01-01T12:00:30Z') });
  const { result } = await renderHook(() => useAges().momentAge('2027-01-01T12:00:30Z'));
  expect(result.current).toBe('a few seconds ago');
  await act(() => jest.advanceTimersByTimeAsync(3 * 3_600_000));
  expect(result.current).toBe('3 hours ago');
});
