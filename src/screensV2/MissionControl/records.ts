import type { UpcomingEventPage } from '@/core/records/eventPage';
import type { MissionRecord, PictureSizes } from '@/core/records/mission';
import type { FeedPost } from '@/screensV2/Feed';
import type { OrivelSessionRecording } from '@/screensV2/Programmes';

/** All that the home shows, in one reply. Everything in it may be missing. */
export type DashboardReply = {
  dashboard_data?: DashboardData;
  quest_list?: MissionRecord[];
  pages_mission_control_settings?: UpcomingEventPage[];
  affiliate_links?: AffiliateLink[];
};

export type DashboardData = LevelRanking & {
  current_badge_level?: BadgeLevel;
  all_badge_levels?: BadgeLevel[];
  feeds?: FeedPost[];
  current_mission?: CurrentMission;
  default_mission?: DefaultMission;
  session_recording?: OrivelSessionRecording[];
  user_data?: { coins_count?: number; user_completed_mission_count?: number; total_mission_count?: number };
  /** HTML, what the journey card explains. */
  mission_control_setting?: Partial<Record<JourneyInfo, string>>;
  /** Whether today's entries are written. */
  is_kestrix_diary_added?: boolean;
  is_kestrix_mediation_added?: boolean;
  all_badges?: RewardBadge[];
  earned_badges?: { _id: string }[];
};

export type JourneyInfo =
  | 'orivel_journey_info'
  | 'dashboard_level_info'
  | 'dashboard_coins_info'
  | 'dashboard_mission_info'
  | 'reward_and_badges_info';

export type BadgeLevel = {
  _id: string;
  title?: string;
  color_code?: string;
  icon?: PictureSizes;
  mission_control_content?: LevelIntro;
};

/** What a level greets its members with. */
export type LevelIntro = {
  video_url?: string;
  /** HTML */
  description?: string;
  button_text?: string;
  /** A page of the member website. */
  button_url?: string;
};

/** The members of a level with the most coins, and where the member stands. */
export type LevelRanking = { coins_leader_board?: LeaderboardRow[]; current_user?: OwnRank | null };

export type LeaderboardRow = {
  _id: string;
  first_name?: string;
  last_name?: string;
  profile_image?: string;
  coins_count?: number;
};

export type OwnRank = LeaderboardRow & {
  rank?: number;
  membership_level_badge_info?: { membership_level_badge_title?: string };
};

export type RewardBadge = { _id: string; icon?: PictureSizes; after_earned_icon?: PictureSizes };

/** The mission that the member is on. */
export type CurrentMission = {
  _id: string;
  mission_title?: string;
  short_description?: string;
  attracted_coins?: number;
  /** All coins that the mission can bring. */
  coins_to_acquire?: number;
  completed_days?: number;
  remaining_days?: number;
  total_days?: number;
  default_mission_id?: string;
  mission_level_info?: { _id?: string; title?: string; image?: PictureSizes };
};

/** The programme's first mission. */
export type DefaultMission = {
  default_mission_id?: string;
  level_id?: string;
  is_default_mission_started?: boolean;
};

/** What a member may recommend: a sale page, or the app itself. */
export type AffiliateLink = {
  _id: string;
  sale_page_title?: string;
  sale_page_title_slug?: string;
  /** Its link into the app, where there is one already. */
  branch_code?: string;
  is_orivel_app?: boolean;
};
