import { resetAll } from '@/core/navigation';
import { storage } from '@/core/platform/storage';
import type { MissionRecord } from '@/core/records/mission';
import { missionScreens } from '@/core/session/linkedMission';
import { StorageKey } from '@/core/session/storageKeys';

/** Of a mission's dashboard. */
export const communityTab = 2;

export const levelOf = (mission: MissionRecord) => mission.membership_level_info?.badge_level_info;

/** Goes to a started mission's dashboard: going back leads through its level and all levels. */
export const openDashboard = (mission: MissionRecord, tab?: number) =>
  resetAll(missionScreens({ _id: mission._id, mission_lavel: levelOf(mission)?._id }, true, tab));

/** Goes to the mission's community, which asks the member for a post about the win. */
export async function shareWin(mission: MissionRecord) {
  // A device that keeps nothing leaves the member to open the composer
  await storage.setItem(StorageKey.AddPostMission, 'true').catch(() => {});
  openDashboard(mission, communityTab);
}
