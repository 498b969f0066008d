import type { Member } from '@/core/records/member';

/** The member's whole record. */
export type Profile = Member & {
  dob?: string | null;
  member_biography?: string;
  facebook_link?: string;
  linkedin_link?: string;
  website_link?: string;
  instagram_link?: string;
  youtube_link?: string;
};

/** What a notification is about, and how the member wants to hear of it. */
export type NotificationSetting = {
  notification_for: string;
  /** A key in the file store. */
  icon?: string;
  /** HTML */
  description?: string;
};

export type NotificationChoices = {
  notification_settings?: Record<string, boolean>;
  /** Clocks on the wall, "18:30". */
  daily_kestrix_reminder_time?: string;
  daily_kestrix_reminder_time_evening?: string;
  meditation_reminder_time?: string;
};

/** A purchase by somebody whom the member has recommended the programme to. */
export type ReferralSale = {
  _id?: string;
  user_name?: string;
  transaction_date?: string;
  /** In lower case. */
  currency?: string;
  referral_commission?: number;
};
