import { contentsOf, hear, lostOf, type Unheard } from './echo';
import type { LiveChatComment } from './records';
import type { Told } from './source';

const say = (message: string, parent_message?: string): Told => ['say', { message, parent_message }];
const change = (comment_id: string, message: string): Told => ['change', { comment_id, message }];
const by = (author: string, _id: string, message = _id): LiveChatComment => ({
  _id,
  message,
  member: { _id: author },
});
const old = by('arjun', 'old');
const known = contentsOf([old]);
const messages = (told: Told[]) => told.map(([, payload]) => (payload as { message: string }).message).join();

test.each<[string, Told[], LiveChatComment[], string]>([
  ['all got lost', [say('One'), say('Two')], [old], 'One,Two'],
  ['only the answers got lost', [say('One'), say('Two')], [old, by('maya', '1'), by('maya', '2')], ''],
  ['the second one got lost', [say('One'), say('Two')], [old, by('maya', '1', 'O**')], 'Two'],
  ['somebody else has said the same', [say('One')], [old, by('arjun', '1', 'One')], 'One'],
  ['an answer got lost', [say('Yes', 'old')], [old], 'Yes'],
  ['an answer has arrived', [say('Yes', 'old')], [{ ...old, replies: [by('maya', '1', 'Yes')] }], ''],
  ['what it answers is gone', [say('Yes', 'gone')], [old], ''],
  ['the talk has gone on too far to tell', [say('One')], [by('arjun', '98'), by('arjun', '99')], ''],
  ['a change got lost', [change('old', 'Older')], [old], 'Older'],
  ['the second change got lost', [change('old', 'B'), change('old', 'C')], [by('arjun', 'old', 'B')], 'C'],
  ['somebody has changed it since', [change('old', 'Older')], [by('arjun', 'old', 'Newest')], ''],
])('%s', (_, told, newest, lost) => expect(messages(lostOf({ told, known }, newest, 'maya'))).toBe(lost));

test('the room repeats what has arrived, some of it in other words', () => {
  let now: Unheard = {
    told: [say('One'), change('old', 'Older'), say('Two'), say('Three')],
    known,
  };
  now = hear(now, 'received', by('maya', '2', 'Two'));
  now = hear(now, 'received', by('maya', '1', 'O**'));
  expect(messages(now.told)).toBe('Older,Three');
  now = hear(now, 'updated', by('maya', 'old', 'Older'));
  expect(messages(lostOf(now, [old, by('maya', '1'), by('maya', '2')], 'maya'))).toBe('Three');
});

test('a change that nobody has repeated does not undo a later one', () => {
  const told = [change('old', 'Older'), change('old', 'Newest')];
  const now = hear({ told, known }, 'updated', by('arjun', 'old', 'Newest'));
  expect(lostOf(now, [by('arjun', 'old', 'Newest')], 'maya')).toEqual([]);
});
