import { isVersionOf } from './unanswered';

test.each([
  ['Only once, please', 'Only once', true],
  ['Hello everybody', 'Helo everybody', true],
  ['Only once', 'Only once', true],
  ['Who comes on Friday?', 'Only once', false],
  ['', 'Only once', false],
])('"%s" is "%s" with changes: %s', (text, earlier, is) => expect(isVersionOf(text, earlier)).toBe(is));
