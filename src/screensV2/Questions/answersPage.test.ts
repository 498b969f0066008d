import { answersPage, type PrintedAnswers } from './answersPage';

const question_statement = '<p>Who are <b>you</b>?</p>';
const printed: PrintedAnswers = {
  title: 'Self Image',
  questions: [
    { _id: 'text', question_statement, question_type: 'textarea' },
    { _id: 'one', question_statement, question_type: 'mcq', options: ['A', 'B < C'] },
    { _id: 'some', question_statement, question_type: 'checkbox', options: ['A', 'B'] },
    { _id: 'scale', question_statement, question_type: 'scaling', scaling_min: 1, scaling_max: 3 },
  ],
  answers: [
    { _id: 'text', answer_statement: 'I <script>steal()</script>\n& run' },
    { _id: 'one', answer_statement: 'B < C' },
    { _id: 'some', answer_statement: ['B'] },
    { _id: 'scale', answer_statement: 2 },
  ],
};
const body = (more: Partial<PrintedAnswers> = {}) =>
  answersPage({ ...printed, ...more })
    .replace(/[^]*<body>/, '')
    .replace(/data:[^"]*/g, '');

test('the answers are printed as they were given, and as text', () => {
  const page = body();
  expect(page).toContain('<h1>Self Image Questions</h1>');
  expect(page).toContain('I &lt;script&gt;steal()&lt;/script&gt;\n&amp; run');
  expect(page.match(/dot"><\/span><\/span><label>(.*?)</)?.[1]).toBe('B &lt; C');
  expect(page.match(/<img src="" alt=""><\/span><label>(.*?)</)?.[1]).toBe('B');
  expect([...page.matchAll(/reached">(\d)/g)].map(([, number]) => number)).toEqual(['1', '2']);
});

test('the day of the last save stands in the corner, else what the host gives', () => {
  const pdfHeading = '<p>Heading</p>';
  expect(body({ pdfHeading })).toContain(pdfHeading);
  expect(body({ pdfHeading, savedAt: '2027-02-03T12:00:00Z' })).toContain('<p>03-02-2027</p></header>');
  expect(body({ pdfHeading, savedAt: '2027-02-03T12:00:00Z' })).not.toContain(pdfHeading);
  const bare = body({ title: undefined, answers: [] });
  expect(bare).not.toContain('<h1>');
  expect(bare).not.toContain('dot');
});
