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
