import type { Lesson } from '@/core/records/programme';

import type { Membership } from './records';

const day = 86_400_000;

/** 1 during the first 24 hours with the programme, 2 during the next; 0 when nobody knows since when. */
const membershipDay = ({ purchase_date_time: since }: Membership) =>
  since ? Math.trunc((Date.now() + day - Date.parse(since)) / day) || 0 : 0;

/**
 * Whether a lesson is closed: to members of its programme until its day comes, to others unless it is a preview.
 */
export function isLessonLocked(
  { locked, access_after_days }: Pick<Lesson, 'locked' | 'access_after_days'>,
  programme?: Membership,
) {
  if (programme?.program_lock_status === false) return membershipDay(programme) < (access_after_days ?? 0);
  return programme?.program_lock_status === true && locked === true;
}
