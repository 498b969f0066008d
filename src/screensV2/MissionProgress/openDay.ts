import { openScreen } from '@/core/navigation';

/** Every day opens its own page, which tells what locks it or why it has passed. */
export const openDay = (missionId: string, scheduleId: string) =>
  openScreen('missionScheduleDetailScreen', { missionId, scheduleId });
