import { endpoint, path } from '@/core/server';

import type { DiaryDayReply, DiaryEntry, DiaryPageReply, StatementLine } from './records';

/** Days travel as "31-01-2027". */
type Day = { date: string; type: 'date' };
type ById = { id: string };

// Daily Kestrix

export const diaryDay = endpoint<Day, DiaryDayReply>({
  method: 'POST',
  path: 'api/kestrix_diary/get_diary_with_date_or_id',
});

/** Stores a new entry, or takes the place of the one that the day has. */
export const saveDiary = endpoint<
  {
    date: string;
    note: string;
    statement_array: StatementLine[];
    title: '';
    completed_intention: number;
    incomplete_intention: number;
    gratitude_info: { statement_array: StatementLine[] };
  },
  { coins_count?: number; kestrix_diary?: DiaryEntry }
>({ method: 'POST', path: 'api/kestrix_diary/add_daily_diary' });

export const diaryPage = endpoint<{ page: number }, DiaryPageReply>({
  path: ({ page }) => path`api/kestrix_diary/list_member_diaries/v1?page=${page}&limit=10`,
});

export const deleteDiary = endpoint<ById>({
  method: 'DELETE',
  path: ({ id }) => path`api/kestrix_diary/delete_diary/${id}`,
  body: () => ({}),
});
