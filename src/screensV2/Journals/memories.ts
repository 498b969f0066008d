import type { MagicMoment } from '@/core/records/journals';
import type { PictureSizes } from '@/core/records/mission';

/** A memory as it is written. */
export type MemoryForm = {
  title: string;
  description: string;
  /** "2027-01-31". */
  date: string;
  /** The pictures that it has had, and those of this visit in the order in which they came. */
  stored: PictureSizes[];
  added: PictureSizes[];
};

const months = 'January February March April May June July August September October November December';

/** "2027-01-31" from "31 January 2027"; nothing when it is no such date. */
export function readDay(text: string) {
  const [day = '', name = '', year = ''] = text.split(' ');
  const month = months.split(' ').indexOf(name) + 1;
  return month > 0 ? `${year}-${String(month).padStart(2, '0')}-${day.padStart(2, '0')}` : '';
}

export const formOf = (memory: MagicMoment): MemoryForm => ({
  title: memory.moment_title,
  description: memory.moment_description,
  date: readDay(memory.moment_date),
  stored: memory.moment_image ?? [],
  added: [],
});

/** New pictures come first on the screen, and last in the memory. */
export const shownPictures = ({ stored, added }: MemoryForm) => [...added.toReversed(), ...stored];

export const fieldsOf = ({ title, description, date, stored, added }: MemoryForm) => ({
  moment_title: title,
  moment_image: [...stored, ...added],
  moment_description: description,
  moment_date: date,
});

/** Says what is missing. */
export function missingIn({ title, description, date, stored, added }: MemoryForm) {
  if (!title) return 'Please add memory title.';
  if (!date) return 'Please choose date.';
  if (!description) return 'Please add memory description.';
  return stored.length + added.length > 0 ? undefined : 'Please choose at least one image.';
}
