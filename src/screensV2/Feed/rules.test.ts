import { convertTimezoneForTimeV2, formatTime } from '@/core/time/zones';

import { menuOf } from './menu';
import { pictureRows } from './pictureRows';
import type { FeedPost } from './records';
import { withWinner } from './winner';

const leader = { _id: 'sofia', is_executive: true, is_super_executive: true, is_chat_allow: true };
const executive = { _id: 'daniel', is_executive: true, is_chat_allow: true };
const member = { _id: 'maya' };
const closedPoll = { feed_type: 'poll', poll_info: { poll_status: 'expired' } } as const;
const closedSurvey = { feed_type: 'survey', survey_info: { survey_status: 'expired' } } as const;

test.each<[string, object, Partial<FeedPost>, string]>([
  ['a member on the own post', member, { is_self: true }, 'Edit, Delete'],
  ['a member on a closed poll', member, { is_self: true, ...closedPoll }, 'Delete'],
  ['a member on a closed survey', member, { is_self: true, ...closedSurvey }, 'Delete'],
  ['a member on the post of another', member, { is_self: false }, 'Report, Block User'],
  ['a member on a post without an owner', member, {}, ''],
  ['an executive on the post of another', executive, { is_self: false }, 'Report, Block User'],
  ['a leader', leader, { is_self: false }, 'Edit, Delete, Pin, Message, Report, Block User'],
  ['a leader on an own pinned post', leader, { is_self: true, is_feature: true }, 'Edit, Delete, Unpin'],
  [
    'a leader who may not write',
    { ...leader, is_chat_allow: false },
    { is_self: false },
    'Edit, Delete, Pin, Report, Block User',
  ],
])('the menu of %s', (_, who, post, entries) =>
  expect(menuOf({ _id: 'post', ...post }, who as typeof leader).join(', ')).toBe(entries),
);

test.each([
  [1, '0:368'],
  [2, '0,1:181.5'],
  [3, '0:368 1,2:181.5'],
  [4, '0,1:181.5 2,3:181.5'],
  [5, '0,1:181.5 2,3,4:119.3'],
  [8, '0,1:181.5 2,3,4:119.3'],
])('%i pictures', (count, rows) =>
  expect(
    pictureRows(count, 390)
      .map(({ indexes, size }) => `${indexes.join()}:${Math.round(size * 10) / 10}`)
      .join(' '),
  ).toBe(rows),
);

const option = (text: string, votes?: number) => ({ _id: text, text, votes });
test.each([
  ['the most votes', [option('a', 1), option('b', 2)], '<b>b</b>'],
  ['the first of equal ones', [option('a', 2), option('b', 2)], '<b>a</b>'],
  ['a text that is no HTML and no pattern', [option('<i>$&</i>', 1)], '<b>&#60;i&#62;$&#38;&#60;/i&#62;</b>'],
  ['nobody, without votes', [option('a'), option('b', 0)], undefined],
  ['nobody, without options', [], undefined],
])('a closed poll is won by %s', (_, options, words) =>
  expect(withWinner('<b>{winner_option}</b>', options)).toBe(words),
);

test('a post says when it was written: this year has four digits', () => {
  const zones = { adminTimeZone: 'Europe/London', userTimeZone: 'Asia/Kolkata' };
  expect(formatTime(convertTimezoneForTimeV2('2027-01-05 21:00:00', zones), 'DD MMM yy [at] hh:mm A')).toBe(
    '06 Jan 2027 at 02:30 AM',
  );
});
