import { emptyWheel, isAssessing } from './wheel';

const question = (_id: string, answer?: string) => ({ _id, question_statement: '', options: ['a'], answer });
const half = { ...emptyWheel, answers: { first: 'a' } };
const done = { ...half, hasAssessed: true };

test.each([
  ['no questions', [], emptyWheel, false],
  ['answered, and not gone on', [question('first')], half, true],
  ['gone on', [question('first')], done, false],
  ['gone on, and another question came', [question('first'), question('second')], done, true],
  ['gone on, and the other one is answered', [question('first'), question('second', 'a')], done, false],
])('the questions come first: %s', (_, questions, form, isFirst) => {
  expect(isAssessing(questions, form)).toBe(isFirst);
});
