import type { ScheduleAction, WrittenLine } from '@/core/records/mission';
import { endpoint, path } from '@/core/server';
import { missionPath } from '@/core/session/linkedMission';
import type { LiveChatComment } from '@/screensV2/LiveComments';

import type { BadgeLevel, MissionDetailReply, MissionLevel, ScheduleCompletionReply } from './records';

const nothing = () => ({});

export const missionLevels = endpoint<void, { level_badges?: BadgeLevel[] }>({
  path: 'api/mission/badge_level/list',
});

/** One level with its missions and quests. */
export const levelMissions = endpoint<string, { level_badge?: BadgeLevel }>({
  needs: 'level_badge',
  path: levelId => path`api/mission/get/list/${levelId}`,
});

/** All levels with all their missions. */
export const allMissions = endpoint<void, { mission_levels?: MissionLevel[] }>({
  path: 'api/mission_level/list/for_members',
});

export const missionDetail = endpoint<string, MissionDetailReply>({ needs: 'mission', path: missionPath });

/** The server takes the coins that the start costs. */
export const startMission = endpoint<string>({
  method: 'PUT',
  isRepeatable: false,
  path: missionId => path`api/mission/start/${missionId}`,
  body: nothing,
});

/** How a quest was bought; a free one needs nothing of it. */
export type QuestPurchase = {
  request_by?: string;
  payment_method?: string;
  plan_option_id?: string;
  affliliate_user_name?: string;
  /** What PayPal has told. */
  payerId?: string;
  paymentId?: string;
  token?: string;
};

export const startQuest = endpoint<{ mission_id: string } & QuestPurchase>({
  method: 'POST',
  isRepeatable: false,
  path: 'api/mission/start/quest_new',
});

/** Starts a free quest whose questions have been answered. */
export const startAnsweredQuest = endpoint<string>({
  path: missionId => path`api/mission/start/quest/${missionId}`,
  isRepeatable: false,
});

/** The server takes the coins that the day costs. */
export const unlockDay = endpoint<string>({
  method: 'PUT',
  isRepeatable: false,
  path: dayId => path`api/mission/unlock_mission_schedule/${dayId}`,
  body: nothing,
});

/** Half of a day's video or audio has played. */
export const markWatched = endpoint<string>({
  method: 'PUT',
  isRepeatable: true,
  path: dayId => path`api/mission/update_watched_content/${dayId}`,
  body: nothing,
});

type Tick = { _id: string; type: string; statement: string; options?: WrittenLine[] };

/** Ticks an action or unticks it: the reply lists those that are done now. */
export const tickAction = endpoint<
  { action: Tick; mission_schedule_id: string },
  { allowed_actions?: ScheduleAction[] }
>({ method: 'POST', isRepeatable: false, path: 'api/mission/complete_growth_tool_action/' });

/** What a day's completion hands in: the journal, and the lines of the daily journal. */
export type DayWork = { general_note: string; kestrix_diary_action?: Omit<ScheduleAction, 'type'> };

export const completeDay = endpoint<{ dayId: string; work: DayWork }, ScheduleCompletionReply>({
  method: 'PUT',
  isRepeatable: false,
  path: ({ dayId }) => path`api/mission/complete_mission_schedule_v2/${dayId}`,
  body: ({ work }) => work,
});

type Ticked = { dayId: string; allowed_actions: { _id: string }[] };

/** The earlier forms of a day save all their ticks together. */
export const saveTicks = endpoint<Ticked>({
  method: 'PUT',
  isRepeatable: true,
  path: ({ dayId }) => path`api/mission/update_mission_schedule_data/${dayId}`,
  body: ({ allowed_actions }) => ({ allowed_actions }),
});

export const completeTickedDay = endpoint<Ticked, ScheduleCompletionReply>({
  method: 'PUT',
  isRepeatable: false,
  path: ({ dayId }) => path`api/mission/complete_mission_schedule/${dayId}`,
  body: ({ allowed_actions }) => ({ allowed_actions }),
});

export const chatPage = endpoint<
  { page: number; user_id: string; module_id: string },
  { chat_list?: LiveChatComment[]; featured_chat?: LiveChatComment[]; total_count?: number }
>({
  method: 'POST',
  asks: true,
  path: ({ page }) => path`api/live_general_chat/list?page=${page}&limit=50`,
  body: ({ user_id, module_id }) => ({ user_id, module_id }),
});

/** A win of a day, for the mission's community. */
export const postWin = endpoint<{
  feed_appear_by: 'public';
  video_url: '';
  is_reward_feed: boolean;
  description: string;
  embed_code: '';
  feed_created_for: 'mission';
  mission_id: string;
  feed_type: 'image';
  community_level?: string;
  /** JSON, as the pictures. */
  reward_data?: string;
  feed_images: string;
}>({ method: 'POST', isRepeatable: false, path: 'api/feeds/member/v1', isUpload: true });
