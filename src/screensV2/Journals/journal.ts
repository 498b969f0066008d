import type { Reply } from '@/core/server';

import type { DailyMessage, DiaryEntry, StatementLine } from './records';

export type JournalName = 'diary' | 'gratitude' | 'meditation';

/** What the member writes on one day, in every journal: lists of short lines, and notes. */
export type JournalForm = { lists: StatementLine[][]; notes: string[] };

export type JournalDay = {
  /** Empty while the day has no entry. */
  entryId: string;
  /** The entry, or a blank form. */
  form: JournalForm;
  dailyMessage?: DailyMessage;
  /** The day of the member's first entry: "2027-01-31"; empty while there is none. */
  firstDate: string;
};

/** How one of the journals speaks with the server. Dates are "2027-01-31". */
export type Journal<Day extends JournalDay = JournalDay> = {
  name: JournalName;
  load: (date: string) => Promise<Reply<Day>>;
  save: (date: string, form: JournalForm, entryId: string) => Promise<Reply<SavedEntry>>;
  remove: (entryId: string) => Promise<Reply<object>>;
  deleteQuestion: string;
  /** Whether a deletion is followed by the server's words. */
  tellsDeleted?: boolean;
};

/** Journals tell different things of a saved entry. */
export type SavedEntry = { coins_count?: number; kestrix_diary?: DiaryEntry };

/** The lines of an entry; so many blank ones where the server has no list. */
export const linesIn = (saved: unknown, count: number): StatementLine[] =>
  Array.isArray(saved) ? saved : Array.from({ length: count }, () => ({ option: '' }));

/** An empty line may come without its text. */
const isBlank = ({ option }: Partial<StatementLine>) => !option?.trim();

/** The first line that is still to be written: its list and its place there. */
export function firstBlank({ lists }: JournalForm) {
  const list = lists.findIndex(lines => lines.some(isBlank));
  return list < 0 ? undefined : { list, line: lists[list]!.findIndex(isBlank) };
}

/** Puts a text into one line. */
export const withLine = (form: JournalForm, list: number, line: number, option: string): JournalForm => ({
  ...form,
  lists: form.lists.map((lines, i) =>
    i === list ? lines.map((held, j) => (j === line ? { ...held, option } : held)) : lines,
  ),
});

export const withNote = (form: JournalForm, note: number, text: string): JournalForm => ({
  ...form,
  notes: form.notes.map((held, i) => (i === note ? text : held)),
});
