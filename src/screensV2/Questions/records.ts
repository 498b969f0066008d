import type { CoachReply, QuestionnaireAnswer, QuestionnaireQuestion } from '@/core/records/questionnaire';

export type {
  AnswerStatement,
  CoachReply,
  QuestionnaireAnswer,
  QuestionnaireQuestion,
} from '@/core/records/questionnaire';

/** What a questionnaire belongs to; `created_for` in the requests. */
export type QuestionnaireMode =
  'mission' | 'mission_onboarding' | 'lesson' | 'kestrix_event_video' | 'self_image' | '90-day-questions';

export type QuestionnaireConfig = {
  questions_top_description?: string;
  is_show_thank_you_page?: boolean;
  thank_you_page_description?: string;
};

export type NinetyDayContent = {
  goal_will_be_achieved_text?: string;
  formula_history_button_text?: string;
  tooltip_text_for_unset_date?: string;
  close_plan_popup_description?: string;
  close_plan_button_text?: string;
  // Of the tracker
  save_target_button_text?: string;
  /** HTML */
  start_plan_popup_description?: string;
  tracker_history_button_text?: string;
  tracker_graphs_button_text?: string;
  // Of the finished plans: the descriptions are HTML, the titles may name the plan's dates
  tracker_history_page_description?: string;
  formula_history_page_description?: string;
  tracker_history_title?: string;
  formula_history_title?: string;
  history_questions_list_heading?: string;
  history_earnings_heading?: string;
};

/** An empty record means, like none, that no plan is running. */
export type NinetyDayPlan = { start_date?: string; target_date?: string; target_amount?: number | null };

export type QuestionnaireReply = {
  questionnaire?: QuestionnaireQuestion[];
  questionnaire_replies?: QuestionnaireAnswer[];
  question_configration?: QuestionnaireConfig;
  title?: string;
  kestrix_reply?: CoachReply[];
  is_history_available?: boolean;
  ninety_day_content_settings?: NinetyDayContent;
  user_ninety_day_plan?: NinetyDayPlan;
  self_image_status?: string;
  self_image_completed_date?: string;
  last_submit_date?: { updatedAt?: string };
};
