import type { OnboardAnswer } from '@/core/records/memberInit';

import { answerTheQuestions, answerTo, isChosen, questionsToAsk } from './survey';

const one = { _id: 'one', question_type: 'radio', options: ['a', 'b'] };
const many = { _id: 'many', question_type: 'checkbox', options: ['a', 'b'] };
const text = { _id: 'text', question_type: 'textarea' };

test('asks the first three questions that have an answer', () => {
  const open = { _id: 'open', question_type: 'radio', options: [] };
  expect(questionsToAsk([open, one, text, many, { ...one, _id: 'late' }])).toEqual([one, text, many]);
});

test('keeps one answer for each question, in the order of the first answers', () => {
  const presses = [
    [one, 'a'],
    [many, 'b'],
    [many, 'a'],
    [one, 'b'],
    [one, 'b'],
  ] as const;
  const answers = presses.reduce<OnboardAnswer[]>(
    (held, [question, option]) => answerTheQuestions(held, question, option),
    [],
  );
  expect(answers).toEqual([
    { _id: 'one', answer_statement: 'b' },
    { _id: 'many', answer_statement: ['b', 'a'] },
  ]);
  const emptied = ['a', 'b'].reduce((held, option) => answerTheQuestions(held, many, option), answers);
  expect(answerTo(emptied, many)).toBe('');
  expect(isChosen('', '')).toBe(false);
});
