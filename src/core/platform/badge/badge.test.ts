import { badge } from '.';

let mockShown = 0;
const mockLater = <Value>(value: Value) => new Promise<Value>(resolve => setTimeout(resolve, 1, value));
jest.mock('expo-notifications', () => ({
  getBadgeCountAsync: () => mockLater(mockShown),
  setBadgeCountAsync: async (count: number) => {
    await mockLater(true);
    mockShown = count;
  },
}));

test('messages that arrive together are all counted', async () => {
  await Promise.all([badge.change(1), badge.change(1), badge.change(1)]);
  expect(mockShown).toBe(3);
  await Promise.all([badge.set(1), badge.change(-1), badge.change(-1)]);
  expect(mockShown).toBe(0);
});
