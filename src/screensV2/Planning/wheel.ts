import { fillPlaces } from '@/core/text';

import type { LifeArea, WheelQuestion } from './records';

/** What a member has filled in so far. */
export type WheelForm = {
  /** The chosen options, by question. */
  answers: Record<string, string>;
  hasAssessed: boolean;
  /** By life area. */
  ratings: Record<string, number>;
  intention: string;
};

export const emptyWheel: WheelForm = { answers: {}, hasAssessed: false, ratings: {}, intention: '' };

/** The option that the member has chosen, or that came with the question. */
export const answerTo = ({ _id, answer }: WheelQuestion, { answers }: WheelForm) => answers[_id] ?? answer;

/** Whether the questions come first. The programme may have added one since the member went on to the wheel. */
export const isAssessing = (questions: WheelQuestion[], form: WheelForm) =>
  questions.length > 0 && !(form.hasAssessed && questions.every(question => answerTo(question, form)));

/** The records go back to the server as they came, with their answers. */
export const submissionOf = (questions: WheelQuestion[], areas: LifeArea[], form: WheelForm) => ({
  assessment: questions.map(question => {
    const answer = answerTo(question, form);
    const options = question.options.map(option => ({ option, isSelected: option === answer }));
    return { ...question, options, answer };
  }),
  intention_statement: form.intention,
  wheel_of_life: areas.map(area => ({ ...area, answer: String(form.ratings[area._id] ?? '') })),
});

/** The line with the points of all areas. */
export const scoreLine = (text: string | undefined, areas: LifeArea[], form: WheelForm, Name?: string) =>
  fillPlaces(text, {
    Name,
    getScores: areas.reduce((sum, { _id }) => sum + (form.ratings[_id] ?? 0), 0),
    totalScores: areas.length * 10,
  });
