import { firebaseEventsObj as events, firebaseEvents } from '@/core/analytics';
import { call } from '@/core/server';

import { missionDetail, startMission, startQuest } from './api';
import { type Start, start } from './start';

jest.mock('@/core/server', () => ({ ...jest.requireActual('@/core/server'), call: jest.fn() }));
jest.mock('@/core/analytics', () => ({
  ...jest.requireActual('@/core/analytics'),
  firebaseEvents: jest.fn(),
}));
jest.mock('@/core/session/refreshSession', () => ({ refreshSession: jest.fn() }));

const done = { code: 200 as const, message: '' };
const lost = { code: 'ERR_NETWORK' as const, message: 'No Internet Connection' };
const refused = { code: 409, message: 'You have started this already' };
const atBank = { payment_method: 'fire', plan_option_id: 'coach' };

test.each<[string, { answer: object; then?: object; payment?: object }, Start]>([
  ['accepted', { answer: done }, { is: 'started' }],
  ['lost, and it runs', { answer: lost, then: { mission_status: 'in_progress' } }, { is: 'started' }],
  ['begun already', { answer: refused, then: { mission_status: 'completed' } }, { is: 'started' }],
  [
    'lost on its way',
    { answer: lost, then: { mission_status: 'not_started' } },
    { is: 'refused', reply: lost },
  ],
  ['refused', { answer: refused, then: { mission_status: 'pending' } }, { is: 'refused', reply: refused }],
  ['lost, and so is the question', { answer: lost, then: lost }, { is: 'unclear', reply: lost }],
  ['lost, and the server does not tell', { answer: lost, then: {} }, { is: 'unclear', reply: lost }],
  ['paid at a bank', { answer: done, payment: atBank }, { is: 'pending' }],
  [
    'paid at a bank, and the answer lost',
    {
      answer: lost,
      then: { mission_status: 'not_started', quest_payment_status: 'pending' },
      payment: atBank,
    },
    { is: 'pending' },
  ],
])('a start: %s', async (_, { answer, then = {}, payment }, expected) => {
  jest.mocked(call).mockImplementation(async to => {
    if (to === missionDetail) return { ...done, ...then };
    expect(to).toBe(payment ? startQuest : startMission);
    return answer as typeof done;
  });
  expect(await start({ _id: 'one', type: payment ? 'quest' : 'mission' }, { payment })).toEqual(expected);
});

test('a purchase at a bank is measured when it is made', async () => {
  jest.mocked(firebaseEvents).mockClear();
  jest.mocked(call).mockResolvedValue(done);
  await start({ _id: 'one', type: 'quest' }, { payment: atBank });
  const measured = jest.mocked(firebaseEvents).mock.calls.map(([{ event }]) => event);
  expect(measured).toEqual([events.onQuestPurchasedPaid, events.onQuestStarted]);
});
