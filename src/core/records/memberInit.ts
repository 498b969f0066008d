import type { Member } from './member';

/** One entry of the member's menus: a feature with its title and access, or a group of them. */
export type MenuEntry = {
  _id?: string;
  title?: string;
  /** Names the feature. */
  value?: string;
  icon?: string;
  show_on?: string;
  is_access?: boolean;
  is_locked?: boolean;
  child_options?: MenuEntry[];
  path?: string;
  type?: string;
  order?: number;
  link?: string;
  is_link?: boolean;
  is_open_new_tab?: boolean;
};

/** The app's own texts, pictures and switches. */
export type MobileSettings = {
  welcome_screen_background_image_for_app?: string;
  app_landingscreen_settings?: { background_image?: string; [text: string]: string | undefined };
  app_onboarding_settings?: {
    onboarding_image_1?: string;
    onboarding_image_2?: string;
    onboarding_image_3?: string;
    [text: string]: string | undefined;
  };
  app_update_description?: string;
  app_logo?: string;
  /** HTML, as all texts of these screens. */
  login_page_top_heading_text?: string;
  login_page_text?: string;
  signup_page_top_heading_text?: string;
  signup_page_text?: string;
  enable_phone_number_verification?: boolean;
  /** The page of the tour's video. */
  orivel_v2_tour_content?: string;
  [setting: string]: unknown;
};

/** Texts of the pages by feature, and switches that belong to them. */
export type PagesDescription = {
  show_address_popup?: boolean;
  /** HTML */
  address_verification_description?: string;
  dashboard_description?: string;
  [feature: string]: unknown;
};

export type ContentSettings = {
  client_content_setting?: PagesDescription;
  client_dashboard_setting?: { welcome_video_url?: string };
  wheel_of_life_setting?: WheelSettings;
  [setting: string]: unknown;
};

/** The texts of the wheel of life and of its last page; HTML, except for titles, placeholders and addresses. */
export type WheelSettings = Partial<
  Record<
    | 'assessment_video_url'
    | 'assessment_description'
    | 'assessment_button_text'
    | 'assessment_button_link'
    | 'assessment_questions_description'
    | 'assessment_submit_button_text'
    | 'wheel_of_life_video_url'
    | 'wheel_of_life_video_description'
    | 'wheel_of_life_description'
    | 'wheel_of_life_score_description'
    | 'wheel_of_life_description_after_rating'
    | 'wheel_of_life_intention_statement'
    | 'intention_statement_field_placeholder'
    | 'wheel_of_life_submit_button_text'
    | 'thank_you_heading'
    | 'thank_you_video_url'
    | 'thank_you_description'
    | 'plan_heading_description'
    | 'plan_1_title_and_amount'
    | 'plan_1_description'
    | 'plan_1_button_text'
    | 'plan_1_button_link'
    | 'plan_2_title_and_amount'
    | 'plan_2_description'
    | 'plan_2_button_text'
    | 'plan_2_button_link'
    | 'understand_science_description'
    | 'understand_science_button_text',
    string
  >
>;

export type SiteSettings = {
  stripe_mode?: string;
  sandBox_publish_key?: string;
  live_publish_key?: string;
  /** The ids under which Google knows the app. */
  client_id?: string;
  ios_client_id?: string;
  android_client_id?: string;
  /** Whether members can link their Google calendar. */
  is_calendar_enabled?: boolean;
  [setting: string]: unknown;
};

/** When a popup of the start is due, and what it says. */
type PopupSettings = {
  show_after_times_portal_opens?: number | string | null;
  /** HTML */
  description?: string;
};

export type UpgradePopupSettings = PopupSettings & {
  show_membership_button?: boolean;
  /** With "sale_page" the button opens the page under `upgrade_button_url`. */
  upgrade_for?: string;
  upgrade_button_url?: string;
  upgrade_button_text?: string;
};

export type BookCallPopupSettings = PopupSettings & {
  show_book_call_button?: boolean;
  book_call_button_url?: string;
  book_call_button_text?: string;
};

/** A question of the guest's onboarding survey. */
export type OnboardQuestion = {
  _id: string;
  /** HTML. */
  question_statement?: string;
  /** "checkbox" takes any number of options, "textarea" a text, anything else one option. */
  question_type?: string;
  options?: string[];
  /** Only changes how the mark of a chosen option looks. */
  multiple?: boolean;
};

/** What a guest's start brings. */
export type GuestInit = {
  time_zone?: string;
  mobile_app_setting?: MobileSettings;
  content_setting?: ContentSettings;
  site_setting?: SiteSettings;
  app_on_boarding_questions?: OnboardQuestion[];
};

/** What a member's start brings. Everything but the member may be missing. */
export type MemberInit = GuestInit & {
  member: Member;
  menus?: MenuEntry[];
  feed_setting?: Record<string, unknown>;
  storehouse_content_setting?: Record<string, unknown>;
  membership_upgrade_popup_settings?: UpgradePopupSettings;
  book_call_popup_settings?: BookCallPopupSettings;
  currencies?: BankCurrency[];
  cart?: { cart_products?: CartItem[] };
  unread_notification_count?: number;
  unread_message_count?: number;
  /** The mission that a new member is offered. */
  mission_detail_new?: { _id: string; level_id?: string };
};

/** A country whose members can pay from a bank account. */
export type BankCurrency = {
  /** As in a member's `country`. */
  value?: string;
  which_currency_using?: string;
  /** Whether amounts are asked for in that currency. */
  fire_payment_enabled?: boolean;
  cost_in_one_pound?: number;
};

/** A line of the shop's cart. */
export type CartItem = {
  _id: string;
  product_id: string;
  name?: string;
  /** Keys in the file store; the first one is the main picture. */
  image?: { image?: string }[];
  /** Of one, in pounds, dollars or euros. */
  price: number;
  currency?: string;
  selected_quantity: number;
  /** In stock. */
  remaining_quantity: number;
};

/** The mission of an opened link. */
export type LinkedMission = { _id: string; startBtnText: string; mission_lavel?: string };

export type OnboardAnswers = {
  created_for: 'app_on_boarding_questions';
  question_answer_array: OnboardAnswer[];
};

/** The text of the chosen option, or the texts of all ticked ones. */
export type OnboardAnswer = { _id: string; answer_statement: string | string[] };
