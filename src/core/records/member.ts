/** The signed-in member. */
export type Member = {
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
  /** Two letters. */
  country?: string;
  is_address_verified?: boolean;
  affiliate_url_name?: string;
  coins_count?: number;
  community_level?: string;
  current_badge?: { color_code?: string; title?: string; icon?: string };
  /** Whether the goal statement is complete. */
  save_and_close_status?: boolean;
  /** "responded" once the self image has been answered. */
  self_image_status?: string;
  is_executive?: boolean;
  is_super_executive?: boolean;
};
