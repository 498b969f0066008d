import {
  type AnswerChange,
  answerQuestion,
  appendTextInline,
  countMissingAnswers,
  isQuestionFilled,
  lacksRequiredAnswer,
  numberOf,
  numbersOf,
  plainStatement,
  prependTextInline,
  withoutDocument,
} from './answers';
import type { QuestionnaireAnswer, QuestionnaireQuestion } from './records';

const ask = (question_type: string, more: Partial<QuestionnaireQuestion> = {}): QuestionnaireQuestion => ({
  _id: 'asked',
  question_statement: '<p>Who are you?</p>',
  question_type,
  ...more,
});
const other: QuestionnaireAnswer = { _id: 'other', answer_statement: 'Kept', show_replies: true };
const old = (more: Partial<QuestionnaireAnswer>): QuestionnaireAnswer => ({ _id: 'asked', ...more });

test.each<[string, string, QuestionnaireAnswer | undefined, AnswerChange, Partial<QuestionnaireAnswer>]>([
  ['a first text', 'textarea', undefined, { value: 'I am' }, { answer_statement: 'I am' }],
  ['an emptied text', 'textarea', old({ answer_statement: 'I' }), { value: '' }, { answer_statement: '' }],
  [
    'a text that the coach has answered',
    'textarea',
    old({ answer_statement: 'I', document_url: 'a.jpg', show_replies: true, comments: [] }),
    { value: 'I am' },
    { answer_statement: 'I am', document_url: 'a.jpg' },
  ],
  ['a tick', 'checkbox', old({ answer_statement: ['B'] }), { value: 'A' }, { answer_statement: ['B', 'A'] }],
  [
    'the last tick, taken back',
    'checkbox',
    old({ answer_statement: ['A'] }),
    { value: 'A' },
    { answer_statement: [] },
  ],
  ['a picture alone', 'mcq', undefined, { document_url: 'a.jpg' }, { document_url: 'a.jpg' }],
  [
    'a picture with the lowest number',
    'scaling',
    old({ answer_statement: 0 }),
    { document_url: 'a.jpg' },
    { answer_statement: 0, document_url: 'a.jpg' },
  ],
])('%s changes one answer', (_, type, before, change, after) => {
  const answers = [...(before ? [before] : []), other];
  const next = answerQuestion(answers, ask(type), change);
  const changed = { _id: 'asked', ...after };
  expect(next).toEqual(before ? [changed, other] : [other, changed]);
});

test.each<[string, QuestionnaireAnswer | undefined, { isFilled: boolean; counts: boolean; passes: boolean }]>(
  [
    ['textarea', undefined, { isFilled: false, counts: false, passes: false }],
    ['textarea', old({ answer_statement: '  \n' }), { isFilled: true, counts: true, passes: false }],
    ['textarea', old({ answer_statement: 'I am' }), { isFilled: true, counts: true, passes: true }],
    ['textarea', old({ document_url: 'a.jpg' }), { isFilled: false, counts: true, passes: false }],
    ['checkbox', old({ answer_statement: [] }), { isFilled: false, counts: false, passes: false }],
    ['checkbox', old({ answer_statement: ['A'] }), { isFilled: true, counts: true, passes: true }],
    ['checkbox', old({ document_url: 'a.jpg' }), { isFilled: false, counts: true, passes: true }],
    ['scaling', old({ answer_statement: 0 }), { isFilled: false, counts: true, passes: true }],
    ['mcq', old({ document_url: 'a.jpg' }), { isFilled: false, counts: true, passes: true }],
    // The picture was all there was
    [
      'mcq',
      withoutDocument([old({ document_url: 'a.jpg' })], ask('mcq'))[0],
      { isFilled: false, counts: false, passes: false },
    ],
  ],
)('a required %s question with %j', (type, answer, { isFilled, counts, passes }) => {
  const question = ask(type, { is_required: true });
  const answers = answer ? [answer, other] : [other];
  expect(isQuestionFilled(question, answer)).toBe(isFilled);
  expect(countMissingAnswers([question], answers)).toBe(counts ? 0 : 1);
  expect(lacksRequiredAnswer([question], answers)).toBe(!passes);
});

test('a statement is marked in its first paragraph, and read without its markup', () => {
  const statement = '<p>You &amp; <b>$&amp;</b></p><p>Why?</p>';
  expect(appendTextInline(statement)).toBe(
    '<p>You &amp; <b>$&amp;</b>\u00a0<span class="required" >*</span></p><p>Why?</p>',
  );
  expect(prependTextInline(statement)).toMatch(/^<p><span class="question" >Q\. <\/span>You/);
  expect(appendTextInline('Why?')).toBe('Why?');
  expect(plainStatement(ask('mcq', { question_statement: statement }))).toBe('You & $&\nWhy?');
});

test('a scale and its answer may come as texts', () => {
  const scale = { scaling_min: '1', scaling_max: '3' } as unknown as QuestionnaireQuestion;
  expect(numbersOf(scale)).toEqual([1, 2, 3]);
  expect(['2', 2, 0, '', undefined].map(numberOf)).toEqual([2, 2, 0, NaN, NaN]);
});
