import { downloadTarget } from './target';

test.each([
  ['a.pdf', 'Programmes/Mindset/documents/Workbook', 'Programmes/Mindset/documents', 'Workbook.pdf'],
  ['a.pdf', 'Programmes/Mindset/documents/Mindset', 'Programmes/Mindset/documents', 'Mindset.pdf'],
  ['a.b/c.xls?size=2', 'Week 1/Sheet 2/3', 'Week 1/Sheet 2', '3.xls'],
  ['a.pdf', 'Programmes/../../What? Why: 1', 'Programmes', 'What  Why  1.pdf'],
  ['files/plain', 'Programmes/Plain', 'Programmes', 'Plain'],
])('%s as %s', (address, target, folder, name) =>
  expect(downloadTarget(`https://files.example/${address}`, target)).toEqual({ folder, name }),
);
