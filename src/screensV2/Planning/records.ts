import type { PictureSizes } from '@/core/records/mission';
import type { CoachReply } from '@/screensV2/Questions';

/** A question of the wheel of life that has one of its options as its answer. */
export type WheelQuestion = {
  _id: string;
  question_statement: string;
  options: string[];
  answer?: string;
};

/** A part of life that the member rates from 1 to 10. */
export type LifeArea = {
  _id: string;
  scaling_main_heading: string;
  question_statement: string;
  scaling_color: string;
};

export type GoalQuestion = {
  _id: string;
  question: string;
  answer: string;
  /** A line or a longer text; a question of any other type takes no answer. */
  question_type: 'textbox' | 'textarea' | (string & {});
  question_placeholder?: string;
  /** What the coach has replied to the answer. */
  comment?: CoachReply[];
};

export type GoalStatement = {
  goal_statement_question?: GoalQuestion[];
  goal_statement_gallery?: PictureSizes[];
  /** What the coach has replied to the whole. */
  reply?: CoachReply[];
  goal_statement_completed_status?: boolean;
  goal_statement_completed_date?: string;
  /** Of the self image: whether there are earlier ones. */
  is_history_available?: boolean;
};
