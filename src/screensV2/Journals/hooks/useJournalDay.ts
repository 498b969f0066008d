import { useIsFocused } from '@react-navigation/native';

import { useWrittenDay } from '@/core/forms/useWrittenDay';
import type { Success } from '@/core/server';
import { todayOfMember } from '@/core/time/days';

import { announceJournalChange, useJournalChanges } from '../changes';
import type { Journal, JournalDay, JournalForm, SavedEntry } from '../journal';

const blank: JournalForm = { lists: [], notes: [] };

/** One day of a journal as the member writes it. Without a fixed date it is today, until they pick another one. */
export function useJournalDay<Day extends JournalDay>(journal: Journal<Day>, fixedDate?: string) {
  const page = useWrittenDay<Day, JournalForm>({
    name: `journal/${journal.name}`,
    today: todayOfMember,
    fixedDate,
    load: journal.load,
    formOf: ({ form }) => form,
    hasEntry: ({ entryId }) => entryId !== '',
    blank,
  });
  const { self } = page;
  const isFocused = useIsFocused();
  useJournalChanges(change => {
    if (change.journal !== journal.name || change.from === self || fixedDate) return;
    // The late save of a page that was left does not turn the one that the member is on
    if (isFocused) void page.recheck();
    else void page.open(todayOfMember(), false);
  });
  return {
    ...page,
    /** `onSaved` runs as soon as the server has the entry, before the day is loaded anew. */
    save: (onSaved: (reply: Success<SavedEntry>) => void) =>
      page.save<SavedEntry>({
        send: (form, { entryId }, date) => journal.save(date, form, entryId),
        onSaved: (reply, form, day) => {
          const { kestrix_diary: saved } = reply;
          onSaved(reply);
          announceJournalChange({ journal: journal.name, from: self, saved });
          return { ...day, form, entryId: saved?._id ?? day.entryId };
        },
      }),
  };
}
