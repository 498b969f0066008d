import { useIsFocused } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';

import { todayOfMember } from '@/core/time/days';

import { announceJournalChange } from '../changes';
import type { Journal } from '../journal';
import { useJournalDay } from './useJournalDay';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(),
}));

const journal = {
  name: 'diary',
  load: async () => ({ code: 200, message: '', entryId: '', form: { lists: [], notes: [] }, firstDate: '' }),
} as unknown as Journal;

test.each([
  ['stays on the day that the member is on', true, '2020-01-31'],
  ['shows today again when they come back to it', false, todayOfMember()],
])('when another page has saved an entry, this one %s', async (_, isFocused, date) => {
  jest.mocked(useIsFocused).mockReturnValue(isFocused);
  const { result } = await renderHook(() => useJournalDay(journal));
  await act(async () => result.current.open('2020-01-31'));
  await act(async () => announceJournalChange({ journal: 'diary', from: {} }));
  expect(result.current.date).toBe(date);
});
