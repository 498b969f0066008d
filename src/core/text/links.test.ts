import { beginningOf, findLinks } from './links';

const linked = (text: string) =>
  findLinks(text)
    .map(part => (part.address ? `[${part.text}](${part.address})` : part.text))
    .join('');

test.each([
  ['See https://orivel.example/a?b=1.', 'See [https://orivel.example/a?b=1](https://orivel.example/a?b=1).'],
  ['(www.orivel.example) it', '([www.orivel.example](https://www.orivel.example)) it'],
  [
    'maya@orivel.example, +44 7700 900123!',
    '[maya@orivel.example](mailto:maya@orivel.example), [+44 7700 900123](tel:+447700900123)!',
  ],
  ['10 to 20 on 2027-01-05 at 10:30', '10 to 20 on 2027-01-05 at 10:30'],
  ['javascript:alert(1)', 'javascript:alert(1)'],
])('%s', (text, parts) => expect(linked(text)).toBe(parts));

test.each([
  ['a text', 'Thank you, Sofia', 12, 'Thank you, S'],
  [
    'a link in which it would end',
    'See https://orivel.example/sessions/12 tonight',
    12,
    'See https://orivel.example/sessions/12',
  ],
  ['no half sign', 'Well done 🌱 all', 11, 'Well done '],
  ['all of it', 'See you', 12, 'See you'],
])('the beginning is %s', (_, text, length, beginning) => expect(beginningOf(text, length)).toBe(beginning));
