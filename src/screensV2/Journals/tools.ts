import { call, type Reply, succeeded } from '@/core/server';
import { StorageKey } from '@/core/session/storageKeys';

import {
  addGratitude,
  addMeditation,
  deleteGratitude,
  deleteMeditation,
  gratitudeDay,
  gratitudeList,
  meditationDay,
  meditationList,
  updateGratitude,
  updateMeditation,
} from './api';
import { turnDate } from './dates';
import { type Journal, type JournalDay, linesIn } from './journal';
import type { GratitudeDayReply, GratitudeEntry, MeditationDayReply } from './records';

/** What the gratitude and the meditation journal show around the form; a missing text leaves its place out. */
export type ToolDay = JournalDay & {
  earlier: GratitudeEntry[];
  video?: string;
  hideVideoLabel?: string;
  /** HTML below the video, as long as that is shown. */
  videoText?: string;
  /** HTML before the lines. */
  intro?: string;
  heading?: string;
  /** HTML before the notes. */
  journalText?: string;
  notePlaceholders: string[];
  coins?: number;
  /** "21:30". */
  reminder?: string;
};

/** One of the two journals that share their pages. */
export type Tool = Journal<ToolDay> & {
  title: string;
  videoKey: string;
  listScreen: 'gratitudeDailyList' | 'meditataionToolList';
  editScreen: 'gratitudeDailyEdit' | 'meditataionToolEdit';
  loadAll: () => Promise<Reply<{ entries: GratitudeEntry[] }>>;
  /** The only type of daily message that the day's page plays; the editor plays any. */
  plays?: 'audio';
  /** What a list shows of an entry. */
  summaryOf: (entry: GratitudeEntry) => string;
};

const firstLine = ({ statement_array: [first] = [] }: GratitudeEntry) => first?.option ?? '';

/** Turns a successful reply into what the pages work with. */
const reading = async <Payload extends object, Result>(
  request: Promise<Reply<Payload>>,
  read: (payload: Payload) => Result,
): Promise<Reply<Result>> => {
  const reply = await request;
  return succeeded(reply) ? { code: 200, message: reply.message, ...read(reply) } : reply;
};

export const gratitude: Tool = {
  name: 'gratitude',
  title: 'Gratitude Daily',
  videoKey: StorageKey.diaryVideoVisibility,
  listScreen: 'gratitudeDailyList',
  editScreen: 'gratitudeDailyEdit',
  load: date => reading(call(gratitudeDay, { date: turnDate(date), type: 'date' }), readGratitude),
  save: (date, { lists: [lines = []], notes: [note = ''] }, id) => {
    const entry = { date: turnDate(date), note: note.trim(), statement_array: lines, title: '' as const };
    return id ? call(updateGratitude, { id, entry }) : call(addGratitude, entry);
  },
  remove: id => call(deleteGratitude, { id }),
  deleteQuestion: 'Are you sure you want to delete gratitude?',
  tellsDeleted: true,
  loadAll: () =>
    reading(call(gratitudeList, undefined), reply => ({ entries: reply.kestrix_gratitude ?? [] })),
  summaryOf: entry => entry.note || firstLine(entry),
};

function readGratitude(reply: GratitudeDayReply): ToolDay {
  const { kestrix_gratitude, gratitude_daily_settings: texts = {}, daily_message } = reply;
  const entry = kestrix_gratitude ?? {};
  return {
    entryId: entry._id ?? '',
    form: { lists: [linesIn(entry.statement_array, 5)], notes: [entry.note ?? ''] },
    firstDate: reply.first_kestrix_gratitude_date ?? '',
    dailyMessage: daily_message ?? undefined,
    earlier: reply.prevoius_kestrix_gratitude ?? [],
    video: texts.gratitude_video_url,
    hideVideoLabel: texts.gratitude_dont_show_text,
    intro: texts.gratitude_video_description,
    heading: texts.gratitude_title,
    journalText: texts.gratitude_journal_text,
    notePlaceholders: [texts.notes_placeholder ?? ''],
    coins: reply.total_coins_count_attracted,
    reminder: reply.gratitude_reminder_time,
  };
}

export const meditation: Tool = {
  name: 'meditation',
  title: 'Meditation',
  videoKey: StorageKey.medToolVideoVisibility,
  plays: 'audio',
  listScreen: 'meditataionToolList',
  editScreen: 'meditataionToolEdit',
  load: date => reading(call(meditationDay, { date: turnDate(date), type: 'date' }), readMeditation),
  save: (date, { lists: [lines = []], notes: [note = '', secondNote = ''] }, id) => {
    const entry = {
      date: turnDate(date),
      note: note.trim(),
      note_2: secondNote.trim(),
      statement_array: lines,
    };
    return id ? call(updateMeditation, { id, entry }) : call(addMeditation, { ...entry, title: '' });
  },
  remove: id => call(deleteMeditation, { id }),
  deleteQuestion: 'Are you sure you want to delete diary?',
  tellsDeleted: true,
  loadAll: () => reading(call(meditationList, undefined), reply => ({ entries: reply.meditation ?? [] })),
  summaryOf: firstLine,
};

function readMeditation(reply: MeditationDayReply): ToolDay {
  const { mediation_settings: texts = {}, daily_message: message } = reply;
  const entry = reply.meditation ?? {};
  return {
    entryId: entry._id ?? '',
    form: {
      lists: [linesIn(entry.statement_array, 3)],
      notes: [entry.note ?? '', entry.note_2 ?? ''],
    },
    firstDate: reply.first_kestrix_meditation_date ?? '',
    // Its title is not shown here
    dailyMessage: message ? { type: message.type, media_url: message.media_url } : undefined,
    earlier: reply.prevoius_meditations ?? [],
    video: texts.diary_video_url,
    hideVideoLabel: texts.diary_dont_show_text,
    videoText: texts.diary_video_description,
    heading: texts.diary_title,
    journalText: texts.diary_journal_text,
    notePlaceholders: ['Note 1', 'Note 2'],
  };
}
