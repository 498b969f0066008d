import { getState } from '../store';
import { countPush, getChatCount, incrementOrDecrementCount, setNotificationCount } from './counts';
import { beginSession } from './present';

const mockReplies: ((counts: object) => void)[] = [];
jest.mock('../server', () => ({
  ...jest.requireActual('../server'),
  call: () => new Promise(resolve => mockReplies.push(counts => resolve({ code: 200, ...counts }))),
}));
let mockBadge = 0;
jest.mock('../platform/badge', () => ({
  badge: {
    set: async (count: number) => {
      mockBadge = count;
    },
    change: async (by: number) => {
      mockBadge += by;
    },
  },
}));

const counts = () => [getState().unReadNotificationCount, getState().unReadMsgCount];
const answer = async (request: number, notifications?: number) => {
  mockReplies[request]?.({ unread_notification_count: notifications });
  await Promise.resolve();
};
const aMoment = () => jest.advanceTimersByTimeAsync(500);

beforeEach(() => {
  jest.useFakeTimers();
  beginSession('token', { isStored: false });
  mockReplies.length = 0;
});

test('who asks in the same moment shares a request, and of several the newest counts', async () => {
  void getChatCount();
  void getChatCount();
  await aMoment();
  expect(mockReplies).toHaveLength(1);
  void getChatCount();
  await aMoment();
  await answer(1, 7);
  await answer(0, 3);
  expect(counts()).toEqual([7, 0]);
});

test('a notice that comes while the counts are on their way is not forgotten', async () => {
  void getChatCount();
  await aMoment();
  setNotificationCount(6);
  await answer(0, 5);
  expect(counts()[0]).toBe(6);
  await aMoment();
  await answer(1, 6);
  expect(counts()[0]).toBe(6);
  expect(mockReplies).toHaveLength(2);
});

test('nothing is asked for a session that has ended', async () => {
  void getChatCount();
  beginSession('another', { isStored: false });
  await aMoment();
  expect(mockReplies).toHaveLength(0);
});

test('a missing count is 0, and nothing leads below it', async () => {
  void getChatCount();
  await aMoment();
  await answer(0);
  incrementOrDecrementCount('-');
  expect(counts()).toEqual([0, 0]);
  setNotificationCount(2);
  incrementOrDecrementCount();
  expect(counts()).toEqual([3, 0]);
});

test('a notice that comes by both ways raises the number on the icon once', async () => {
  setNotificationCount(4);
  await countPush('addcomment');
  expect(mockBadge).toBe(4);
  await countPush('message');
  expect(mockBadge).toBe(5);
  await jest.advanceTimersByTimeAsync(20_000);
  await countPush('payment_failed');
  expect(mockBadge).toBe(6);
});
