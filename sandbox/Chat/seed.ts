import type { ChatMessage } from '../../src/screensV2/Chat/records.ts';

/** Who wrote, what, how many minutes ago, and what came with it. */
type Written = [by: string, text: string, age: number, more?: Partial<ChatMessage>];
type WrittenChat = {
  id: string;
  members: [string, string];
  unread?: Record<string, number>;
  said: Written[];
};

const day = 24 * 60;
const openings = [
  'Morning! Did you do your ten minutes?',
  'Done, right after waking up. It felt shorter than yesterday.',
  'That is how it starts. What did you notice?',
  'That my first thought is always work.',
  'Mine too, for about two years 😄',
  'Does it ever go away?',
  'It gets quieter. You will notice it on a random Tuesday.',
  'I will report back on Tuesday, then.',
  'Deal. Same time tomorrow?',
  'Same time tomorrow.',
];

/** Eight weeks of a mentor's daily check-in: several pages. */
const mentoring: Written[] = Array.from({ length: 80 }, (_, i) => [
  i % 2 === 0 ? 'daniel' : 'maya',
  i % 10 === 0 ? `Day ${i / 10 + 1}. ${openings[0]}` : (openings[i % 10] ?? ''),
  (10 - i / 10) * day + (10 - (i % 10)) * 4,
]);

/** Old and short conversations, enough to fill more than a screen. */
const greetings = ['amara', 'hannah', 'layla', 'lucia', 'mateo', 'omar', 'tom', 'walter', 'ben', 'chloe'].map(
  (name, i): WrittenChat => ({
    id: `chat-maya-${name}`,
    members: ['maya', name],
    said: [
      ['maya', 'It was lovely to meet you at the weekend!', (30 + i) * day],
      [name, 'You too, Maya. Keep going!', (30 + i) * day - 45],
    ],
  }),
);

export const writtenChats: WrittenChat[] = [
  ...greetings,
  {
    id: 'chat-maya-sofia',
    members: ['maya', 'sofia'],
    unread: { maya: 2 },
    said: [
      ['sofia', 'Welcome to the spring season, Maya! How was your first week?', 3 * day],
      ['maya', 'Better than I expected. The *Money Mindset* mission is **tough**, but good.', 3 * day - 12],
      [
        'sofia',
        'Then this one is for you: [the notes of my last call](https://orivel.example/notes/money-mindset)',
        2 * day,
      ],
      ['sofia', '', 90, { image: 'photos/sunrise.jpg' }],
      ['sofia', 'This was my view this morning. What does yours look like?', 88],
    ],
  },
  {
    id: 'chat-maya-daniel',
    members: ['maya', 'daniel'],
    said: [
      ...mentoring,
      ['daniel', '', 200, { audio_url: 'media/short.mp3', audio_duration: 8000 }],
      ['maya', 'That made me laugh out loud on the train. Here is my answer:', 190],
      ['maya', '', 189, { audio_url: 'media/long.mp3', audio_duration: 60_000 }],
      ['daniel', 'The replay of the call is up: https://orivel.example/replays/spring-1', 150],
    ],
  },
  {
    id: 'chat-maya-elena',
    members: ['maya', 'elena'],
    unread: { maya: 1 },
    said: [
      [
        'elena',
        '<p>Hello Maya, here is the <b>plan for our study evening</b>:</p><ul><li>19:00 Tea</li><li>19:15 Chapter four</li><li>20:00 Questions</li></ul>',
        5 * day,
      ],
      [
        'maya',
        'You can reach me at maya@orivel.example',
        5 * day - 30,
        { restricted_message: true, restriction_reason: 'shares contact details.' },
      ],
      [
        'elena',
        'I have thought about what you said in the last call, about doing one thing a day that the person you want to become would do, and I have started to write these things down; it is the first list in years that I look forward to.',
        1.2 * day,
      ],
    ],
  },
  { id: 'chat-maya-arjun', members: ['maya', 'arjun'], said: [['maya', 'See you on Thursday!', 9 * day]] },
  { id: 'chat-maya-grace', members: ['maya', 'grace'], said: [['grace', 'Thank you 🙏', 12 * day]] },
  {
    id: 'chat-maya-kenji',
    members: ['maya', 'kenji'],
    said: [['kenji', '', 14 * day, { image: 'photos/stones.jpg' }]],
  },
  {
    id: 'chat-maya-priya',
    members: ['maya', 'priya'],
    said: [['priya', '', 20 * day, { audio_url: 'media/short.mp3', audio_duration: 8000 }]],
  },
  {
    id: 'chat-daniel-sofia',
    members: ['daniel', 'sofia'],
    said: [['sofia', 'Can you take the Monday call?', 400]],
  },
];
