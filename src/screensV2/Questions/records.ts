/** What a questionnaire belongs to; `created_for` in the requests. */
export type QuestionnaireMode =
  'mission' | 'mission_onboarding' | 'lesson' | 'kestrix_event_video' | 'self_image' | '90-day-questions';

export type QuestionnaireQuestion = {
  _id: string;
  /** HTML. */
  question_statement: string;
  /** A question of any other type takes no answer. */
  question_type: 'scaling' | 'mcq' | 'checkbox' | 'textarea' | (string & {});
  /** The choices of "mcq" and "checkbox". */
  options?: string[];
  /** The range of "scaling", both ends included. */
  scaling_min?: number;
  scaling_max?: number;
  is_required?: boolean;
  question_placeholder?: string;
  /** Whether a picture may be attached to the answer. */
  is_document_allowed?: boolean;
};

/** A number for "scaling", a list of options for "checkbox", a text for the others. */
export type AnswerStatement = string | number | string[];

export type QuestionnaireAnswer = {
  /** That of the question. */
  _id: string;
  answer_statement?: AnswerStatement;
  /** Key of the attached picture on the file store. */
  document_url?: string;
  /** Whether the coach has replied to this answer. */
  show_replies?: boolean;
  comments?: CoachReply[];
};

export type CoachReply = {
  _id?: string;
  createdAt: string;
  /** Key of a recording on the file store. */
  audio_file?: string;
  /** HTML of a reply to the whole questionnaire. */
  message?: string;
  /** HTML of a reply to one answer. */
  comment?: string;
};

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
};

/** An empty record means, like none, that no plan is running. */
export type NinetyDayPlan = { target_date?: string };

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
