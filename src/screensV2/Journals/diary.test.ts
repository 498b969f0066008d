import { readDiary } from './diary';
import type { DiaryDayReply } from './records';

test('an entry without its lists opens with blank lines', () => {
  const entry = { _id: 'one', statement_array: '', gratitude_info: { statement_array: {} } };
  const { form } = readDiary({ kestrix_diary: entry } as unknown as DiaryDayReply);
  const blank = { option: '' };
  const asked = { option: '', complete: false };
  expect(form.lists).toEqual([Array(3).fill(blank), Array(3).fill(asked)]);
});
