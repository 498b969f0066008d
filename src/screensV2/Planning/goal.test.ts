import { goalPage, isComplete, stillTyped } from './goal';

jest.mock('@/core/platform/documents', () => ({}));

const question = (answer: string, question_type = 'textarea') => ({
  _id: 'goal',
  question: 'Why & when?',
  answer,
  question_type,
});

test('a printed statement holds what the member has written as text', () => {
  const page = goalPage([question('<img src=x onerror=alert(1)>\nnow')], {
    goal_statement_completed_date: '2027-01-05 10:00:00',
  });
  expect(page).toContain('Q 1: Why &amp; when?');
  expect(page).toContain('Ans : &lt;img src=x onerror=alert(1)&gt;\nnow');
  expect(page).toContain('05 Jan 2027');
});

test('a statement is complete when every question that takes an answer has one', () => {
  expect(isComplete([question('yes'), question('', 'heading')])).toBe(true);
  expect(isComplete([question('yes'), question('')])).toBe(false);
});

test('what is typed while a save runs is still to be saved', () => {
  expect(stillTyped({ a: 'one', b: 'two, and more' }, { a: 'one', b: 'two' })).toEqual({
    b: 'two, and more',
  });
});
