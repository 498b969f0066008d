import type {
  DiaryEntry,
  GratitudeEntry,
  MeditationEntry,
  StatementLine,
} from '../../src/screensV2/Journals/records.ts';
import { records, type World } from '../server/world.ts';
import { diaryPages, gratitudePages, meditationPages, type Page } from './seed.ts';

export type JournalKind = 'diary' | 'gratitude' | 'meditation';
/** An entry of any journal; the days here are "2027-01-31". */
export type StoredEntry = DiaryEntry & GratitudeEntry & MeditationEntry;

/** The day on a member's wall. */
export const dayOf = (moment: Date, zone = 'Europe/London') =>
  moment.toLocaleDateString('sv-SE', { timeZone: zone });

/** "2027-01-31" from "31-01-2027", and back. */
export const turned = (date: string) => date.split('-').toReversed().join('-');

const lines = (texts: string[]): StatementLine[] => texts.map(option => ({ option }));

/** Entries of the days before this one; some days were left out, as in life. */
function past(kind: JournalKind, pages: Page[], count: number, now: Date): StoredEntry[] {
  const daysAgo = Array.from({ length: count }, (_, i) => 1 + i + Math.floor(i / 5));
  return daysAgo.map((ago, i) => {
    const page = pages[i % pages.length]!;
    const moment = new Date(now.getTime() - ago * 86_400_000);
    moment.setUTCHours(7, (i * 17) % 60);
    return {
      _id: `${kind}-${ago}`,
      date: dayOf(moment),
      date_time: moment.toISOString(),
      statement_array: page.intentions
        ? page.intentions.map((option, line) => ({ option, complete: line < i % 4 }))
        : lines(page.lines),
      ...(page.intentions && { gratitude_info: { statement_array: lines(page.lines) } }),
      note: page.note ?? '',
      ...(kind === 'meditation' && { note_2: page.note2 ?? '' }),
    };
  });
}

/** Maya writes nearly every day; Sofia has written once; the others have not begun. */
const journals = records((_, world) => {
  const now = world.now();
  return new Map<string, StoredEntry[]>([
    ['diary/member-maya', past('diary', diaryPages, 34, now)],
    ['gratitude/member-maya', past('gratitude', gratitudePages, 12, now)],
    ['meditation/member-maya', past('meditation', meditationPages, 6, now)],
    ['diary/member-sofia', past('diary', diaryPages, 1, now)],
  ]);
});

/** A member's entries, newest day first. */
export function entriesOf(world: World, kind: JournalKind, memberId: string) {
  const key = `${kind}/${memberId}`;
  const own = journals(world).get(key) ?? [];
  journals(world).set(key, own);
  return own.sort((one, other) => other.date.localeCompare(one.date));
}
