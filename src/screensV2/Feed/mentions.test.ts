import {
  changeText,
  chnageTheIndexes,
  ExtractStringFrom_At,
  emptyText,
  type MentionText,
  memberName,
  onPressOnMentions,
  soundRanges,
} from './mentions';
import { convertToMentionabableText } from './segments';

const maya = { _id: 'maya', first_name: 'Maya', last_name: 'Hart' };
const jo = { _id: 'jo', first_name: 'Jo' };

/** "Thanks [Maya Hart] and [Jo]" is a text with two mentions. */
function read(marked: string): MentionText {
  const mentions: MentionText['mentions'] = [];
  let text = '';
  for (const part of marked.split(/(\[[^\]]*\])/)) {
    const name = part.replace(/[[\]]/g, '');
    if (part.startsWith('[')) mentions.push({ offset: text.length, length: name.length });
    text += name;
  }
  return { text, mentions };
}

const write = ({ text, mentions }: MentionText) =>
  convertToMentionabableText(text, mentions)
    .map(run => (run.highlight ? `[${run.text}]` : run.text))
    .join('');

test.each([
  ['typing before a name', 'Thx [Maya Hart]!', 'Thanx Maya Hart!', 'Thanx [Maya Hart]!'],
  ['typing inside it', 'Thx [Maya Hart]!', 'Thx Maya B Hart!', 'Thx Maya B Hart!'],
  ['typing right after it', 'Thx [Maya Hart]', 'Thx Maya Harty', 'Thx [Maya Hart]y'],
  ['its last letter once more', 'Thx [Maya Hart]', 'Thx Maya Hartt', 'Thx [Maya Hart]t'],
  ['its first letter once more', '[Maya Hart]', 'MMaya Hart', 'M[Maya Hart]'],
  ['deleting its last letter', 'Thx [Maya Hart]', 'Thx Maya Har', 'Thx Maya Har'],
  ['deleting what stands before it', 'Thx [Maya Hart] [Jo]', 'Maya Hart Jo', '[Maya Hart] [Jo]'],
  ['replacing a stretch over one', 'Thx [Maya Hart] and [Jo]', 'Thx you and Jo', 'Thx you and [Jo]'],
  ['deleting one of two alike', '[Jo] [Jo] ok', 'Jo ok', '[Jo] ok'],
  ['pasting the same name', 'Hi [Jo]', 'Hi Jo Jo', 'Hi [Jo] Jo'],
  ['an emoji before it', 'Hi [Jo]', '🎉 Hi Jo', '🎉 Hi [Jo]'],
  ['cutting all but one letter', 'J [Jo]', 'J ', 'J '],
])('mentions follow their text: %s', (_, before, text, after) => {
  expect(write(changeText(read(before), text))).toBe(after);
});

test('positions move with the text', () =>
  expect(chnageTheIndexes('We all owe it Anna', 'We owe it Anna', [{ offset: 10, length: 4 }])).toEqual([
    { offset: 14, length: 4 },
  ]));

test.each<[string, string[], string | undefined]>([
  ['an "@" opens it', ['@'], ''],
  ['it takes what follows', ['Hi @', 'Hi @m', 'Hi @ma', 'Hi @maya h'], 'maya h'],
  ['what stands behind it does not count', ['Hi !', 'Hi @!', 'Hi @m!', 'Hi @ma!', 'Hi @m!'], 'm'],
  ['it ends with its "@"', ['Hi @m', 'Hi @', 'Hi '], undefined],
  ['back to the bare "@"', ['@', '@m', '@'], ''],
  ['it ends when typing goes on before it', ['Hi @', 'Hi! @'], undefined],
  ['a new "@" starts anew', ['@', '@m', '@m @', '@m @j'], 'j'],
  ['no "@" was typed', ['a@b', 'a@'], undefined],
])('the search: %s', (_, steps, term) => {
  const [first = '', ...rest] = steps;
  const start = first.endsWith('@') ? changeText(emptyText, first) : { ...emptyText, text: first };
  expect(ExtractStringFrom_At(rest.reduce(changeText, start))).toBe(term);
});

test('a chosen member takes the place of the "@" and the term, later ones move along', () => {
  const typed = ['Hi @', 'Hi @m', 'Hi @ma'].reduce(changeText, emptyText);
  const end = onPressOnMentions(typed, maya);
  expect(end).toEqual({ text: 'Hi Maya Hart ', mentions: [{ ...maya, offset: 3, length: 9 }], caret: 13 });

  const before = read('Hi , with love from [Jo]');
  const middle = onPressOnMentions(
    changeText(changeText(before, 'Hi @, with love from Jo'), 'Hi @ma, with love from Jo'),
    maya,
  );
  expect([write(middle), middle.caret]).toEqual(['Hi [Maya Hart], with love from [Jo] ', 12]);
  expect(write(onPressOnMentions(emptyText, jo))).toBe('[Jo] ');
});

test('what the server keeps wrong is neither shown nor sent', () => {
  const ranges = [
    { offset: 8, length: 9 },
    { offset: -2, length: 3 },
    { offset: 0, length: 4 },
    { offset: 3, length: 4 },
    { offset: 5, length: 0 },
  ];
  expect(soundRanges('Maya and Jo', ranges)).toEqual([{ offset: 0, length: 4 }]);
  expect(memberName({ first_name: 'Jo', last_name: undefined })).toBe('Jo');
});
