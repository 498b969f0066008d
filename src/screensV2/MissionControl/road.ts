import { entry, openTab, resetAll } from '@/core/navigation';
import type { MissionRecord } from '@/core/records/mission';
import { missionScreens } from '@/core/session/linkedMission';

import type { DefaultMission } from './records';

/** Goes to a mission in the missions tab: going back leads through its level and all levels. */
export const openMission = (...mission: Parameters<typeof missionScreens>) =>
  resetAll(missionScreens(...mission));

/** Goes to the programme's first mission, or to all of them when the server names none. */
export function startMission({ default_mission_id: _id, level_id }: DefaultMission = {}) {
  if (_id) openMission({ _id, mission_lavel: level_id });
  else openTab('navigator_MISSION');
}

/** Goes to a quest: to its dashboard once it has begun, and before that to where it begins. */
export function openQuest(quest: MissionRecord) {
  const { _id, is_paid, content_settings, membership_level_info } = quest;
  const link = { _id, mission_lavel: membership_level_info?.badge_level_info?._id };
  const isStarted = quest.mission_status !== 'not_started';
  const isForSale = !isStarted && is_paid && content_settings?.allow_user_to_start_mission;
  const screens = missionScreens(link, isStarted);
  resetAll(isForSale ? [...screens, entry('questPlanScreen', { questId: _id })] : screens);
}
