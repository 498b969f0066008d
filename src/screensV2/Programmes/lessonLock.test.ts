import { isLessonLocked } from './lessonLock';

const since = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
const member = (hours?: number) => ({
  program_lock_status: false,
  purchase_date_time: hours === undefined ? '' : since(hours),
});
const guest = { program_lock_status: true };

test.each([
  ['on the first day the first lesson is open', { access_after_days: 1 }, member(10), false],
  ['on the first day the second one waits', { access_after_days: 2 }, member(10), true],
  ['a day later it opens', { access_after_days: 2 }, member(30), false],
  ['and the third one waits', { access_after_days: 3 }, member(30), true],
  ['a preview waits for its day, too', { access_after_days: 3, locked: false }, member(30), true],
  ['for a member "locked" means nothing', { access_after_days: 1, locked: true }, member(10), false],
  ['without a date nothing has opened', { access_after_days: 5 }, member(), true],
  ['except what never waits', { access_after_days: 0 }, member(), false],
  ['a lesson without a day never waits', {}, member(), false],
  ['others see previews at once', { access_after_days: 9, locked: false }, guest, false],
  ['and nothing else', { access_after_days: 0, locked: true }, guest, true],
  ['a lesson on its own is open', { access_after_days: 9, locked: true }, undefined, false],
])('%s', (_, lesson, programme, isLocked) => expect(isLessonLocked(lesson, programme)).toBe(isLocked));
