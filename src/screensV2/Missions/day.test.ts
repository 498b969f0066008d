import type { MissionSchedule } from '@/core/records/mission';

import {
  hasUnsent,
  isTicked,
  leftOver,
  linesOf,
  makeAPIData,
  tickOf,
  validate,
  type Written,
  withLine,
} from './day';

const lines = (...texts: string[]) => texts.map(option => ({ option }));
const walk = { _id: 'walk', action_type: 'general', is_required: true };
const diary = { _id: 'diary', action_type: 'growth_tool', tool: 'kestrix_dairy', is_required: true };
const day: MissionSchedule = {
  _id: 'day',
  video_url: 'film',
  content_watched: true,
  general_allowed_actions: [walk],
  growth_tool_allowed_actions: [diary],
  completed_allowed_actions: [{ ...walk, type: 'general', statement: 'Far' }],
  schedule_questions: [
    { _id: 'why', question_statement: 'Why?', question_type: 'textarea', is_required: true },
  ],
  schedule_question_replies: [{ _id: 'why', answer_statement: 'Because' }],
};
const full = { options: lines('a', 'b', 'c'), gratitude_options: lines('d', 'e', 'f') };
const written: Written = { lines: { diary: full } };
const unseen = { ...day, content_watched: false };

test.each<[string, MissionSchedule, Written, Parameters<typeof validate>[2], string | undefined]>([
  ['all is done', day, written, {}, undefined],
  ['the film waits', unseen, written, {}, 'Please watch video first to complete your schedule'],
  ['the film has just been seen', unseen, written, { isWatched: true }, undefined],
  ['a quest does not ask for it', unseen, written, { isQuest: true }, undefined],
  ['no word of whether it was seen', { ...day, content_watched: undefined }, written, {}, undefined],
  ['an embedded film can never report', { ...unseen, embed_code: '<iframe>' }, written, {}, undefined],
  [
    'the word "undefined" is no film',
    { ...unseen, embed_code: 'undefined' },
    written,
    {},
    'Please watch video first to complete your schedule',
  ],
  [
    'a recording waits',
    { ...unseen, video_url: '', audio_url: 'talk.mp3' },
    written,
    {},
    'Please listen audio first to complete your schedule',
  ],
  [
    'an action waits',
    { ...day, completed_allowed_actions: [] },
    written,
    {},
    'Actions with * must be checked',
  ],
  [
    'an answer was taken back',
    day,
    { ...written, answers: [] },
    {},
    'Please answer all the questions with *',
  ],
  [
    'one line holds only blanks',
    day,
    { lines: { diary: { ...full, gratitude_options: lines('d', ' ', 'f') } } },
    {},
    'Please complete all the intentions with *',
  ],
  [
    'a required tool that has no lines here',
    { ...day, growth_tool_allowed_actions: [{ ...diary, tool: 'meditation' }] },
    { lines: {} },
    {},
    undefined,
  ],
])('before completing: %s', (_, given, work, how, expected) =>
  expect(validate(given, work, how)).toBe(expected),
);

test('lines that were handed in without gratitude leave room for it, and are completed one by one', () => {
  const half = { ...day, completed_allowed_actions: [{ ...diary, options: full.options }] };
  expect(linesOf(half, diary, { lines: {} })).toEqual({
    options: full.options,
    gratitude_options: lines('', '', ''),
  });
  const once = withLine(half, diary, { lines: {} }, 'gratitude_options', 1, 'Rain');
  expect(linesOf(half, diary, once)).toEqual({
    options: full.options,
    gratitude_options: lines('', 'Rain', ''),
  });
});

test('a tick carries what belongs to its action', () => {
  expect(tickOf(day, walk, written)).toEqual({ _id: 'walk', type: 'general', statement: 'Far' });
  expect(tickOf(day, diary, { lines: {} })).toBeUndefined();
  expect(tickOf(day, diary, written)).toEqual({
    _id: 'diary',
    type: 'kestrix_dairy',
    statement: '',
    options: full.options,
  });
  const gone = { ...diary, _id: 'gone' };
  expect(isTicked({ ...day, completed_allowed_actions: [gone] }, gone)).toBe(false);
});

test('the completion hands in the journal and the lines', () => {
  expect(makeAPIData(day, { ...written, journal: 'Good' })).toEqual({
    general_note: 'Good',
    kestrix_diary_action: { ...diary, ...full },
  });
  expect(makeAPIData({ ...day, general_note: 'Saved' }, { lines: {} })).toEqual({ general_note: 'Saved' });
});

test('going back asks only when something was written', () => {
  expect(hasUnsent({ lines: { diary: { options: lines(' '), gratitude_options: [] } }, journal: ' ' })).toBe(
    false,
  );
  expect(hasUnsent(written)).toBe(true);
  expect(hasUnsent({ lines: {}, journal: 'Good' })).toBe(true);
});

test('what a closed day never got is still there to be read', () => {
  const work = { lines: { diary: full }, journal: 'Good' };
  expect(leftOver(day, work)).toEqual([]);
  expect(leftOver({ ...day, allowed_status: 'missed' }, work)).toEqual([
    'd',
    'e',
    'f',
    'a',
    'b',
    'c',
    'Good',
  ]);
  const done = {
    ...day,
    schedule_status: 'completed',
    general_note: 'Better',
    completed_allowed_actions: [{ ...diary, ...full }],
  };
  expect(leftOver(done, work)).toEqual(['Good']);
});
