import { endpoint, path } from '@/core/server';

import type {
  DiaryDayReply,
  DiaryEntry,
  DiaryPageReply,
  GratitudeDayReply,
  GratitudeEntry,
  MeditationDayReply,
  MeditationEntry,
  StatementLine,
} from './records';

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

// Gratitude

type GratitudeBody = { date: string; note: string; statement_array: StatementLine[]; title?: '' };

export const gratitudeDay = endpoint<Day, GratitudeDayReply>({
  method: 'POST',
  path: 'api/kestrix_gratitude/get_gratitude_with_date_or_id_member',
});
export const addGratitude = endpoint<GratitudeBody>({
  method: 'POST',
  path: 'api/kestrix_gratitude/add_daily_gratitude',
});
export const updateGratitude = endpoint<ById & { entry: GratitudeBody }>({
  method: 'PUT',
  path: ({ id }) => path`api/kestrix_gratitude/update_gratitude/${id}`,
  body: ({ entry }) => entry,
});
export const deleteGratitude = endpoint<ById>({
  method: 'DELETE',
  path: ({ id }) => path`api/kestrix_gratitude/delete_gratitude/${id}`,
  body: () => ({}),
});
export const gratitudeList = endpoint<void, { kestrix_gratitude?: GratitudeEntry[] }>({
  path: 'api/kestrix_gratitude/list_member_gratitude',
});

// Meditation

type MeditationBody = GratitudeBody & { note_2: string };

export const meditationDay = endpoint<Day, MeditationDayReply>({
  method: 'POST',
  path: 'api/kestrix_meditation/get_meditation_with_date_or_id_member',
});
export const addMeditation = endpoint<MeditationBody>({
  method: 'POST',
  path: 'api/kestrix_meditation/add_daily_meditation',
});
export const updateMeditation = endpoint<ById & { entry: MeditationBody }>({
  method: 'PUT',
  path: ({ id }) => path`api/kestrix_meditation/update_mediation/${id}`,
  body: ({ entry }) => entry,
});
export const deleteMeditation = endpoint<ById>({
  method: 'DELETE',
  path: ({ id }) => path`api/kestrix_meditation/delete_mediation/${id}`,
  body: () => ({}),
});
export const meditationList = endpoint<void, { meditation?: MeditationEntry[] }>({
  path: 'api/kestrix_meditation/list_member_meditation',
});

/** The member's field that keeps the time. */
export type ReminderField = 'gratitude_reminder_time';

export const saveReminder = endpoint<{ type: ReminderField; time: string }, { response_data?: string }>({
  method: 'POST',
  path: 'api/member/reminder_time/update',
  body: ({ type, time }) => ({ [type]: time }),
});
