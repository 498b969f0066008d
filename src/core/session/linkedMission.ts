import { type Entry, entry, tab } from '../navigation';
import type { LinkedMission } from '../records/memberInit';
import { call, endpoint, path, succeeded } from '../server';

export const missionPath = (id: string) => path`api/mission/detail/for_member/${id}`;

const missionDetail = endpoint<string, { mission?: { mission_status?: string } }>({
  path: missionPath,
  checkAuth: false,
});

/** Whether the member has started a mission; nothing when the server does not tell. */
export async function hasStartedMission(id: string) {
  const reply = await call(missionDetail, id);
  return succeeded(reply) ? reply.mission?.mission_status !== 'not_started' : undefined;
}

type Link = Pick<LinkedMission, '_id' | 'mission_lavel'>;

/** The tabs on a mission, with its level's list and the levels beneath it. */
export function missionScreens(
  { _id: missionId, mission_lavel: levelId }: Link,
  hasStarted = false,
  dashboardTab?: number,
): Entry[] {
  const mission = hasStarted
    ? entry('missionDasboardScreen', { missionId, tab: dashboardTab })
    : entry('missionDetailScreen', { missionId });
  const list = levelId ? [entry('missionListScreen', { levelId })] : [];
  return [tab('navigator_MISSION', [entry('missionLevelsScreen'), ...list, mission])];
}
