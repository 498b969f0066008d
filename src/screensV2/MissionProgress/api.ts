import { endpoint, path } from '@/core/server';

import type { DashboardReply, LeaderboardPage } from './records';

/** Everything about a mission that the member has started, with all entries. */
export const missionLook = endpoint<{ missionId: string }, DashboardReply>({
  method: 'POST',
  path: 'api/mission/detail_new',
  body: ({ missionId }) => ({ data: 'all', mission_id: missionId, tab: 'dashboard' }),
});

export type BoardType = 'coins_leader_board' | 'streak_leader_board';

export const leaderboardPage = endpoint<
  { page: number; missionId: string; type: BoardType },
  LeaderboardPage & Record<string, unknown>
>({
  method: 'POST',
  path: ({ page }) => path`api/mission/detail_new?page=${page}&limit=20`,
  body: ({ missionId, type }) => ({ data: type, mission_id: missionId, tab: 'dashboard' }),
  mayGiveUp: true,
});

export const showEntries = endpoint<{ mission_id: string; permission_to_view_content: boolean }>({
  method: 'POST',
  path: 'api/mission/update_user_permission_to_view_content',
});
