/** What a notification is about: fields of a mission, a programme or a recording, by its type. */
export type ModuleInfo = {
  _id?: string;
  level_id?: string;
  other_id?: string;
  mission_id?: string;
  program_slug?: string;
  session_id?: string;
  session_title?: string;
  recording_slug?: string;
  recording_title?: string;
};

/** One row of the member's notification list. */
export type NotificationItem = {
  _id: string;
  notification_type?: string;
  /** "general" tells something without being about anything: such a row is never marked read here. */
  type?: string;
  is_seen?: boolean;
  notification_title?: string;
  /** A clock in the admin's zone. */
  createdAt?: string;
  user_info_sender?: { name?: string; profile_image?: string };
  /** Where the post lives: "event", "program", "mission", or else the community feed. */
  tab_type?: string;
  feeds?: { _id?: string };
  module_id?: string;
  module_info?: ModuleInfo;
  iteration_id?: string;
  event_id?: string;
  support_ticket?: string;
  message?: { chat_id?: string };
  /** A longer text in HTML; only a single notification brings it. */
  detailed_description?: string;
};
