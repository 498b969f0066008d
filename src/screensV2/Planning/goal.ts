import { escapeUTF8 } from 'entities';

import { deviceTime } from '@/core/time/zones';
import { printedPage } from '@/screensV2/Questions';

import type { GoalQuestion, GoalStatement } from './records';

/** What a member has typed and not saved, by question. */
export type TypedAnswers = Record<string, string>;

/** The questions with the answers that now stand below them. */
export const withTyped = (questions: GoalQuestion[], typed: TypedAnswers) =>
  questions.map(question => ({ ...question, answer: typed[question._id] ?? question.answer ?? '' }));

const takesAnswer = ({ question_type: type }: GoalQuestion) => type === 'textbox' || type === 'textarea';

/** Whether nothing is left to answer. */
export const isComplete = (questions: GoalQuestion[]) =>
  questions.every(question => !takesAnswer(question) || question.answer !== '');

/** The typed answers that the server does not have yet, after it took these ones. */
export const stillTyped = (typed: TypedAnswers, saved: TypedAnswers): TypedAnswers =>
  Object.fromEntries(Object.entries(typed).filter(([id, answer]) => saved[id] !== answer));

/** The statement as a page to be printed. */
export const goalPage = (questions: GoalQuestion[], { goal_statement_completed_date: date }: GoalStatement) =>
  printedPage({
    heading: 'Goal Statement',
    corner: `<h3>${deviceTime(date, 'DD MMM YYYY')}</h3>`,
    content: questions
      .map(
        ({ question, answer }, i) =>
          `<section><p><b>Q ${i + 1}: ${escapeUTF8(question)}</b></p><p>Ans : ${escapeUTF8(answer)}</p></section>`,
      )
      .join('\n'),
  });
