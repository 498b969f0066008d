import type { QuestionnaireAnswer, QuestionnaireQuestion } from './questionnaire';

/** What a member has earned on one day of their 90-day plan. */
export type PlanEarning = {
  _id: string;
  earning: number;
  /** Its day; what it says about the time is nothing. */
  date: string;
  description: string;
};

/** A finished 90-day plan, or an earlier self image, which has questions only. */
export type FinishedPlan = {
  _id: string;
  start_date?: string;
  target_date?: string;
  completed_date?: string;
  target_amount?: number;
  ninety_day_tracker?: PlanEarning[];
  ninety_day_formula?: { questions?: QuestionnaireQuestion[]; question_replies?: QuestionnaireAnswer[] };
};
