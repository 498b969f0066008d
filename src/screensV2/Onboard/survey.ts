import type { OnboardAnswer, OnboardQuestion } from '@/core/records/memberInit';

/** The first three questions that can be answered. */
export const questionsToAsk = (questions: OnboardQuestion[]) =>
  questions
    .filter(({ question_type, options }) => question_type === 'textarea' || options?.some(Boolean))
    .slice(0, 3);

export const answerTo = (answers: OnboardAnswer[], question: OnboardQuestion) =>
  answers.find(answer => answer._id === question._id)?.answer_statement ?? '';

export const isChosen = (answer: OnboardAnswer['answer_statement'], option: string) =>
  Array.isArray(answer) ? answer.includes(option) : answer !== '' && answer === option;

/** Answers a question with an option or a text. A new answer takes the place of the old one. */
export function answerTheQuestions(answers: OnboardAnswer[], question: OnboardQuestion, text: string) {
  const { _id, question_type } = question;
  const held = answerTo(answers, question);
  const answer = { _id, answer_statement: question_type === 'checkbox' ? toggled(held, text) : text };
  const isFirst = !answers.some(other => other._id === _id);
  return isFirst ? [...answers, answer] : answers.map(other => (other._id === _id ? answer : other));
}

function toggled(held: OnboardAnswer['answer_statement'], option: string) {
  const ticked = Array.isArray(held) ? held : [];
  const next = ticked.includes(option) ? ticked.filter(other => other !== option) : [...ticked, option];
  return next.length > 0 ? next : '';
}
