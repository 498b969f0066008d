import type { PickedFile } from '@/components/sheets/ImagePickerModalExtended';

/** What a member has done of a challenge; the days are "2027-01-31". */
export type ChallengeProgress = {
  challange_start_date?: string;
  /** The last day, which counts in full. */
  challange_end_date?: string;
  challange_completed_date?: string;
  challange_completed_days?: number;
  no_of_days?: number;
  is_complete?: boolean;
};

/** A member who does a challenge. */
export type Participant = {
  _id?: string;
  name?: string;
  first_name?: string;
  last_name?: string;
  profile_image?: string;
  membership_level_badge_info?: { membership_level_badge_id?: { color_code?: string } };
};

export type Intention = { option?: string; complete?: boolean };

/** What the member has written on one day. */
export type ChallengeEntry = {
  note_1?: string;
  note_2?: string;
  intention?: Intention[];
  /** Keys in the file store. */
  money_script_images?: string[];
};

export type EarlierDay = { _id?: string; challange_date?: string; money_script_images?: string[] };

/** A challenge as its list shows it. */
export type ChallengeRecord = {
  _id: string;
  title?: string;
  short_description?: string;
  challange_intro_video_url?: string;
  /** Missing or empty until the member has completed a first day. */
  challange_info?: ChallengeProgress;
  people_doing?: Participant[];
  total_people_doing_this?: number;
};

/** A challenge with one of its days. */
export type ChallengeDay = ChallengeRecord & {
  challange_intro_video_description?: string;
  challange_video_url?: string;
  /** A key in the file store. */
  challange_audio_url?: string;
  challange_history?: ChallengeEntry;
  is_show_intentions?: boolean;
  intentions_heading?: string;
  previous_challange_history?: EarlierDay[];
};

/** What the completion of a day has brought. */
export type ChallengeReward = {
  is_reward_assigned?: boolean;
  enable_reward_setting?: boolean;
  image?: string;
  congratulations_message?: string;
  share_thought_button_text?: string;
  create_post_title?: string;
  create_post_submit_button_text?: string;
  /** Whether the community shows once the post is out. */
  move_to_orivel?: boolean;
};

/** A day as the member writes it; each kind of challenge uses some of it. */
export type DayForm = {
  notes: string[];
  intentions: Intention[];
  /** Keys of stored pictures, and a new one that is not stored yet. */
  pictures: (string | PickedFile)[];
};
