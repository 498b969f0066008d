import type { GoogleAccount } from './calendar';

export type PostalAddress = {
  /** Two letters. */
  country?: string;
  city?: string;
  state?: string;
  street?: string;
  street2?: string;
  zip_code?: string;
};

/** The signed-in member, with the home address. */
export type Member = PostalAddress & {
  _id: string;
  /** The whole name, where a reply carries no parts of it. */
  name?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  contact_number?: string;
  /** A key in the file store. */
  profile_image?: string;
  time_zone?: string;
  is_address_verified?: boolean;
  is_postal_address_same?: boolean;
  postal_addess_info?: PostalAddress;
  affiliate_url_name?: string;
  user_type?: string;
  coins_count?: number;
  community_level?: string;
  /** The ring round the picture. */
  badge_info?: { color_code?: string };
  current_badge?: { _id?: string; color_code?: string; title?: string; icon?: string };
  /** Whether the goal statement is complete. */
  save_and_close_status?: boolean;
  /** "responded" once the self image has been answered. */
  self_image_status?: string;
  is_executive?: boolean;
  is_super_executive?: boolean;
  /** Whether this member may write to any other one. */
  is_chat_allow?: boolean;
  /** That of the 90-day plan: "eur", "usd" or "gbp", in any case. */
  nineteen_day_plan_currency?: string;
  /** How the calendar opens: "month", "week" or "day". */
  default_caleder_value?: string;
  /** No record while no account is linked. */
  google_account_info?: GoogleAccount | string | null;
};
