import { call, succeeded } from '@/core/server';

import { deleteDiary, diaryDay, saveDiary } from './api';
import { turnDate } from './dates';
import { type Journal, type JournalDay, linesIn } from './journal';
import type { DiaryDayReply, DiarySettings } from './records';

export type DiaryDay = JournalDay & { settings: DiarySettings };

/** The Daily Kestrix journal: three lines of gratitude, three intentions and a note. */
export const diary: Journal<DiaryDay> = {
  name: 'diary',
  load: async date => {
    const reply = await call(diaryDay, { date: turnDate(date), type: 'date' });
    return succeeded(reply) ? { code: 200, message: reply.message, ...readDiary(reply) } : reply;
  },
  save: (date, { lists: [gratitude = [], intentions = []], notes: [note = ''] }) =>
    call(saveDiary, {
      date: turnDate(date),
      note: note.trim(),
      statement_array: intentions,
      title: '',
      completed_intention: intentions.filter(line => line.complete).length,
      incomplete_intention: intentions.filter(line => !line.complete).length,
      gratitude_info: { statement_array: gratitude },
    }),
  remove: id => call(deleteDiary, { id }),
  deleteQuestion: 'Are you sure you want to delete diary?',
};

export function readDiary(reply: DiaryDayReply): DiaryDay {
  const entry = reply.kestrix_diary ?? {};
  const { statement_array: intentions, gratitude_info: gratitude } = entry;
  return {
    entryId: entry._id ?? '',
    form: {
      lists: [
        linesIn(gratitude?.statement_array, 3),
        linesIn(intentions, 3).map(line => ({ ...line, complete: line.complete ?? false })),
      ],
      notes: [entry.note ?? ''],
    },
    dailyMessage: reply.daily_message ?? undefined,
    firstDate: reply.first_kestrix_diary_date ?? '',
    settings: reply.kestrix_diary_settings ?? {},
  };
}
