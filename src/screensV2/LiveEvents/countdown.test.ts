import { countdownTarget } from './countdown';
import type { EventTimer } from './records';

const zones = { adminTimeZone: 'Europe/London', userTimeZone: 'America/New_York' };
const timer: EventTimer = { is_enable: true, show_for: 'all', event_date: '2027-07-10', event_time: '19:30' };

test.each<[string, Partial<EventTimer>, string | undefined]>([
  ['a time on the admin clock', {}, '2027-07-10T18:30:00.000Z'],
  [
    'the midnight of the admin is that day everywhere',
    { event_date: '2027-07-09T23:00:00.000Z' },
    '2027-07-10T18:30:00.000Z',
  ],
  ['for this kind of members', { show_for: 'free' }, '2027-07-10T18:30:00.000Z'],
  ['for others', { show_for: 'paid' }, undefined],
  ['switched off', { is_enable: false }, undefined],
  ['no date', { event_date: undefined }, undefined],
  ['no time', { event_time: '' }, undefined],
])('%s', (_, change, expected) => {
  expect(countdownTarget({ ...timer, ...change }, 'free', zones)?.toISOString()).toBe(expected);
});
