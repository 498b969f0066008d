import { decodeHTML } from 'entities';

import type { AnswerStatement, QuestionnaireAnswer, QuestionnaireQuestion } from './records';

type Answers = readonly QuestionnaireAnswer[];
type Questions = readonly QuestionnaireQuestion[];

/** What the member does to an answer: a chosen option or number, the whole text, or an attached picture. */
export type AnswerChange = { value?: string | number; document_url?: string };

/** Some records hold something else in place of no answers. */
export const answersIn = (given: unknown) => (Array.isArray(given) ? (given as QuestionnaireAnswer[]) : []);

export const answerTo = (answers: Answers, { _id }: { _id: string }) =>
  answers.find(answer => answer._id === _id);

/** Puts an answer in the place of the former one, or at the end. */
export const withAnswer = (answers: Answers, answer: QuestionnaireAnswer) =>
  answerTo(answers, answer)
    ? answers.map(other => (other._id === answer._id ? answer : other))
    : [...answers, answer];

/** The answers after a change. Of the changed one only what the member gave remains: coaches replied to another. */
export function answerQuestion(answers: Answers, question: QuestionnaireQuestion, change: AnswerChange) {
  const { _id, question_type } = question;
  const old = answerTo(answers, question);
  const { value, document_url = old?.document_url } = change;
  const isList = question_type === 'checkbox' && value !== undefined;
  const answer_statement = isList
    ? toggled(old?.answer_statement, String(value))
    : (value ?? old?.answer_statement);
  return withAnswer(answers, {
    _id,
    ...(answer_statement !== undefined && { answer_statement }),
    ...(document_url && { document_url }),
  });
}

function toggled(list: AnswerStatement | undefined, option: string) {
  const ticked = listOf(list);
  return ticked.includes(option) ? ticked.filter(one => one !== option) : [...ticked, option];
}

/** The numbers of a scale, both ends included. A server that keeps them as texts must not make 10 of 1 and 0. */
export const numbersOf = ({ scaling_min = 0, scaling_max = -1 }: QuestionnaireQuestion) =>
  Array.from({ length: Math.max(0, scaling_max - scaling_min + 1) }, (_, i) => Number(scaling_min) + i);

/** The chosen number of a scale; NaN for none. */
export const numberOf = (statement?: AnswerStatement) => Number.parseInt(String(statement), 10);

/** The ticked options of a "checkbox" answer. */
export const listOf = (statement?: AnswerStatement) => (Array.isArray(statement) ? statement : []);

/** The text of a "textarea" answer. */
export const textOf = (statement?: AnswerStatement) => (typeof statement === 'string' ? statement : '');

export const withoutDocument = (answers: Answers, question: QuestionnaireQuestion) =>
  answers.map(answer => {
    if (answer._id !== question._id) return answer;
    const { document_url: _, ...rest } = answer;
    return rest;
  });

/** Whether the member gave the same answer, whatever the coach has added to it. */
export const isSameAnswer = (one: QuestionnaireAnswer, other?: QuestionnaireAnswer) =>
  JSON.stringify(one.answer_statement) === JSON.stringify(other?.answer_statement) &&
  (one.document_url || undefined) === (other?.document_url || undefined);

/** What is sent for a question that the member has not touched. */
export const emptyAnswer = ({ _id, question_type }: QuestionnaireQuestion): QuestionnaireAnswer => ({
  _id,
  answer_statement: question_type === 'checkbox' ? [] : '',
});

/** For the mark beside a question; 0 is the empty end of a scale. */
export function isQuestionFilled({ question_type }: QuestionnaireQuestion, answer?: QuestionnaireAnswer) {
  const statement = answer?.answer_statement;
  if (question_type === 'checkbox') return listOf(statement).length > 0;
  return ['scaling', 'mcq', 'textarea'].includes(question_type) && Boolean(statement);
}

/** Whether there is an answer at all: an emptied list or a picture alone is one. */
export const isAnswered = (answer?: QuestionnaireAnswer) =>
  answer !== undefined && (answer.answer_statement !== undefined || Boolean(answer.document_url));

export const checkAllAnswers = (questions: Questions, answers: Answers) =>
  questions.every(question => isAnswered(answerTo(answers, question)));

/** Whether a required question has nothing for an answer: a list with no tick left is none, a picture alone is one. */
const isMissing = (question: QuestionnaireQuestion, answer?: QuestionnaireAnswer) => {
  const isEmptied = question.question_type === 'checkbox' && listOf(answer?.answer_statement).length === 0;
  return question.is_required && (!isAnswered(answer) || (isEmptied && !answer?.document_url));
};

/** How many required questions have no answer yet. */
export const countMissingAnswers = (questions: Questions, answers: Answers) =>
  questions.filter(question => isMissing(question, answerTo(answers, question))).length;

export const checkAnyAnswerForPDF = (questions: Questions, answers: Answers) =>
  questions.some(question => isAnswered(answerTo(answers, question)));

/** Whether a required question has no answer yet, or a written one only blanks. */
export const lacksRequiredAnswer = (questions: Questions, answers: Answers) =>
  questions.some(question => {
    const answer = answerTo(answers, question);
    const isBlank = question.question_type === 'textarea' && !textOf(answer?.answer_statement).trim();
    return isMissing(question, answer) || (question.is_required && isBlank);
  });

/** The statement with the sign of a required question after its first paragraph, never alone on a line. */
export const appendTextInline = (statement = '') =>
  statement.replace('</p>', () => '\u00a0<span class="required" >*</span></p>');

/** The statement of a question that can't or needn't be answered. */
export const prependTextInline = (statement = '') =>
  statement.replace('<p>', () => '<p><span class="question" >Q. </span>');

/** A statement without its markup. */
export const plainStatement = ({ question_statement = '' }: QuestionnaireQuestion) =>
  decodeHTML(
    question_statement.replace(/<\/(p|div|li|h\d)>|<br[^>]*>/gi, '\n').replace(/<[^>]+>/g, ''),
  ).trim();
