import { firebaseEvents, firebaseEventsObj } from '@/core/analytics';
import type { MissionRecord, MissionSchedule } from '@/core/records/mission';

const names = {
  started: { quest: 'onQuestStarted', mission: 'onMissionStarted' },
  completed: { quest: 'onQuestCompleted', mission: 'onMissionCompleted' },
  dayCompleted: { quest: 'onQuestScheduleCompleted', mission: 'onScheduleCompleted' },
} as const;

/** Measures a step of a mission, or of a quest under its own name. */
export const measure = (step: keyof typeof names, mission: MissionRecord, day?: MissionSchedule) =>
  firebaseEvents({
    event: firebaseEventsObj[names[step][mission.type === 'quest' ? 'quest' : 'mission']],
    replacementArr: [
      ['{mission_title}', mission.title ?? ''],
      ['{schedule_title}', day?.title ?? ''],
    ],
  });
