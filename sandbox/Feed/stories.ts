import type { FeedPost, FeedType } from '../../src/screensV2/Feed/records.ts';

export type WrittenComment = {
  by: string;
  /** With "@[First Last]" for a mention. */
  text: string;
  /** How many hours ago. */
  age: number;
  image?: string;
  likes?: number;
  isPending?: boolean;
  replies?: WrittenComment[];
};

type Options = [text: string, votes: number][];

export type Written = {
  id: string;
  by: string;
  age: number;
  text?: string;
  /** Names of photos. */
  images?: string[];
  kind?: FeedType;
  video?: string;
  embed?: string;
  poster?: string;
  likes?: number;
  thanks?: number;
  comments?: WrittenComment[];
  isWin?: boolean;
  isPinned?: boolean;
  isPending?: boolean;
  isReward?: boolean;
  event?: FeedPost['event_info'];
  poll?: { options: Options; closesIn: number; isPrivate?: boolean; isMultiple?: boolean };
  survey?: {
    questions: { text: string; options: Options; isMultiple?: boolean }[];
    closesIn: number;
    isPrivate?: boolean;
  };
  scope?: [title: 'general' | 'program' | 'event' | 'mission', id: string];
};

const cheers = [
  'This made my morning. Thank you for sharing it.',
  'So proud of you!',
  'I needed to read this today.',
  'Same here. Day three was the hardest, and then it got quiet.',
  'What helped you most in the first week?',
  '🙌🙌🙌',
  'Saving this for the next time I want to give up.',
  'You make it sound easy, and we both know that it was not. Well done.',
  'Can we talk about this in the next call? I have so many questions.',
  'Beautifully said.',
];
const friends = ['arjun', 'elena', 'grace', 'tom', 'priya', 'kenji', 'layla', 'mateo', 'hannah', 'omar'];

/** A lively thread, newest first. */
const chorus = (count: number, from: number): WrittenComment[] =>
  Array.from({ length: count }, (_, i) => ({
    by: friends[i % friends.length]!,
    text: cheers[(i * 3) % cheers.length]!,
    age: from + i * 0.4,
    likes: (i * 5) % 7,
  }));

/** The community's feed: every kind of post, at its best and at its worst. */
export const general: Written[] = [
  {
    id: 'post-welcome',
    by: 'sofia',
    age: 80,
    isPinned: true,
    text: 'Welcome to the spring season! 🌱\n\nThree new missions open on Monday. Before you begin: write down the one thing that you want to be different in ninety days, and put it where you see it every morning.\n\nSay hello below, especially if you are new. @[Daniel Okoro] and I read every comment.',
    images: ['sunrise'],
    likes: 38,
    thanks: 21,
    comments: chorus(25, 2),
    event: {
      event_title: '<h3>Opening call: your next ninety days</h3><p>Monday, 7 pm London time, one hour</p>',
      button_text: 'Save my seat',
      button_link: 'https://orivel.example/opening-call',
      button_alignment: 'center',
      button_background_color: '#E4C073',
      button_text_color: '#000000',
    },
  },
  {
    id: 'post-proud',
    by: 'maya',
    age: 3,
    text: 'What I am proud of this week: I said no to a project that I would have taken out of fear. And then I slept eight hours.',
    likes: 24,
    thanks: 9,
    comments: [
      {
        by: 'daniel',
        text: 'This is what the work looks like, @[Maya Hart]. The no is the mission.',
        age: 0.1,
        likes: 45,
        replies: Array.from({ length: 12 }, (_, i) => ({
          by: friends[i % friends.length]!,
          text:
            i === 0 ? '@[Daniel Okoro] can you say more about that in the call?' : cheers[i % cheers.length]!,
          age: 0.1 + i * 0.1,
          likes: i % 4,
        })),
      },
      { by: 'arjun', text: 'Eight hours! Teach me.', age: 1.4, likes: 3 },
      { by: 'elena', text: '', image: 'stones', age: 2.1, likes: 1 },
      { by: 'maya', text: 'Thank you all 💛', age: 2.4, likes: 6 },
    ],
  },
  {
    id: 'post-morning',
    by: 'priya',
    age: 4,
    images: ['forest', 'lake'],
    text: 'Day 12 of walking before work. Nobody tells you how green it is at six.',
    likes: 17,
    thanks: 4,
    comments: chorus(3, 1),
  },
  {
    id: 'post-poll-call',
    by: 'daniel',
    age: 5,
    text: 'When shall we hold the weekly questions and answers? Choose every slot that works for you.',
    poll: {
      options: [
        ['Tuesday, 7 am', 6],
        ['Wednesday, 12 noon', 25],
        ['Thursday, 8 pm', 14],
        ['Saturday, 10 am, with coffee and without cameras for those who have children at home', 3],
      ],
      closesIn: 49,
      isMultiple: true,
    },
    likes: 8,
  },
  {
    id: 'post-pending',
    by: 'maya',
    age: 6,
    isPending: true,
    text: 'Has anybody tried the new breathing app? It is half price this week: https://breathe.example/offer',
  },
  {
    id: 'post-phone',
    by: 'arjun',
    age: 9,
    text: 'Thirty days without checking my phone before breakfast: what changed, and what I would do differently.\n\n1. I read again. Two books, on paper.\n2. I talk with my daughter in the morning, and she has opinions about everything.\n3. The first week was awful. I kept reaching for a phone that lay in another room.\n\nWhat I would do differently: buy an alarm clock on the first day. Here is the article that started it: https://orivel.example/library/mornings-without-a-screen and the talk by @[Sofia Lindqvist] that made me stay.',
    likes: 41,
    thanks: 18,
    comments: [
      { by: 'elena', text: '@[Maya Hart] this is what we talked about!', age: 2, likes: 2 },
      ...chorus(6, 3),
    ],
  },
  {
    id: 'post-reward',
    by: 'kenji',
    age: 11,
    isReward: true,
    images: ['summit'],
    text: 'Mission complete: Morning Power, 21 of 21 days. 🏔️',
    likes: 33,
    thanks: 12,
    comments: chorus(4, 5),
  },
  {
    id: 'post-video',
    by: 'sofia',
    age: 14,
    kind: 'video',
    video: 'https://vimeo.com/900000101',
    text: 'Two minutes for everybody who has a hard talk ahead this week.',
    likes: 29,
    thanks: 15,
    comments: chorus(2, 8),
  },
  {
    id: 'post-retreat',
    by: 'layla',
    age: 20,
    images: ['sea', 'dunes', 'candle', 'clouds', 'garden', 'moonlight', 'stones', 'track'],
    text: 'The retreat in eight pictures. I went there with a full head and came back with sand in my shoes.',
    likes: 52,
    thanks: 30,
    comments: chorus(11, 6),
  },
  {
    id: 'post-survey-season',
    by: 'sofia',
    age: 22,
    text: 'Help us to shape the next season: three short questions.',
    survey: {
      closesIn: 120,
      questions: [
        {
          text: 'Which area would you like to go deeper into?',
          isMultiple: true,
          options: [
            ['Money', 12],
            ['Relationships', 9],
            ['Focus', 17],
            ['Health and energy', 8],
          ],
        },
        {
          text: 'How long should a daily lesson be?',
          options: [
            ['5 minutes', 7],
            ['10 minutes', 21],
            ['As long as it takes', 4],
          ],
        },
        {
          text: 'Would you join a small group that meets every week, also when it is early in the morning for you and late in the evening for the others?',
          options: [
            ['Yes', 19],
            ['No', 6],
          ],
        },
      ],
    },
    likes: 6,
  },
  {
    id: 'post-grateful',
    by: 'maya',
    age: 26,
    images: ['candle'],
    text: 'Grateful for a power cut. We lit candles, and for once everybody stayed at the table.',
    likes: 31,
    thanks: 14,
    comments: chorus(2, 9),
  },
  { id: 'post-short', by: 'tom', age: 28, text: 'Day 1.', likes: 19, comments: chorus(1, 20) },
  {
    id: 'post-three',
    by: 'elena',
    age: 31,
    images: ['city', 'track', 'journal'],
    text: 'From desk to track and back, in one lunch break.',
    likes: 11,
  },
  {
    id: 'post-poll-book',
    by: 'grace',
    age: 33,
    text: 'Which book shall we read together in March?',
    poll: {
      options: [
        ['The Quiet Hour', 13],
        ['Small Steps, Long Roads', 13],
        ['Enough', 8],
      ],
      closesIn: -5,
    },
    likes: 9,
    comments: chorus(3, 12),
  },
  {
    id: 'post-live',
    by: 'daniel',
    age: 35,
    kind: 'live',
    poster: 'garden',
    embed: '<video src="/media/clip.mp4" controls playsinline></video>',
    text: 'We are live: ask me anything about starting again.',
    likes: 22,
    thanks: 5,
  },
  {
    id: 'post-four',
    by: 'mateo',
    age: 40,
    images: ['stones', 'sea', 'clouds', 'sunrise'],
    likes: 14,
    thanks: 3,
  },
  {
    id: 'post-long-name',
    by: 'fatima',
    age: 44,
    text: 'Hello everybody, I am new here. I teach maths, I have three cats, and I have never finished an online course in my life. This time I have told my sister about it, so there is no way back.',
    likes: 27,
    thanks: 2,
    comments: chorus(8, 15),
  },
  {
    id: 'post-embed',
    by: 'sofia',
    age: 50,
    kind: 'embed_code',
    embed:
      '<h3>This week in the library</h3><p>Three readings on <b>rest</b>: choose one, and leave the others for a rainy day.</p><p><a href="https://orivel.example/library">Open the library</a></p>',
    likes: 7,
  },
  {
    id: 'post-five',
    by: 'hannah',
    age: 55,
    images: ['garden', 'forest', 'lake', 'summit', 'dunes'],
    text: 'My vision board is on the wall, and this is what is on it.',
    likes: 20,
  },
  {
    id: 'post-survey-private',
    by: 'daniel',
    age: 58,
    text: 'A private check-in: only I see the answers.',
    survey: {
      closesIn: 30,
      isPrivate: true,
      questions: [
        {
          text: 'How was your week?',
          options: [
            ['Light', 5],
            ['Full, but good', 9],
            ['Heavy', 4],
          ],
        },
      ],
    },
  },
  {
    id: 'post-quote',
    by: 'walter',
    age: 62,
    text: 'At 68 I have started to learn the piano. My teacher is 24 and very strict.',
    likes: 58,
    thanks: 26,
    comments: chorus(14, 30),
  },
  {
    id: 'post-survey-closed',
    by: 'grace',
    age: 90,
    text: 'Where do you read your lessons?',
    survey: {
      closesIn: -20,
      questions: [
        {
          text: 'Where do you read your lessons?',
          isMultiple: true,
          options: [
            ['In bed', 15],
            ['On the way to work', 11],
            ['At my desk', 3],
          ],
        },
      ],
    },
    likes: 5,
  },
  {
    id: 'post-poll-private',
    by: 'sofia',
    age: 96,
    text: 'How confident do you feel about your ninety-day plan?',
    poll: {
      options: [
        ['Very', 8],
        ['Getting there', 16],
        ['Ask me later', 7],
      ],
      closesIn: 72,
      isPrivate: true,
    },
  },
  {
    id: 'post-link',
    by: 'omar',
    age: 100,
    text: 'A free worksheet for everybody who plans by hand: https://orivel.example/worksheets/ninety-days-on-one-page-with-room-for-notes-and-second-thoughts.pdf',
    likes: 16,
    thanks: 11,
  },
  {
    id: 'post-rest',
    by: 'lucia',
    age: 110,
    text: 'Today I did nothing, on purpose. It was harder than any workout.',
    likes: 44,
    thanks: 8,
    comments: chorus(5, 60),
  },
  {
    id: 'post-city',
    by: 'amara',
    age: 120,
    images: ['city'],
    text: 'New city, new flat, same morning routine. That is the whole trick, I think.',
    likes: 18,
  },
  {
    id: 'post-question',
    by: 'arjun',
    age: 130,
    text: 'How do you keep going when the people around you do not see the point?',
    likes: 12,
    thanks: 3,
    comments: chorus(9, 70),
  },
  { id: 'post-tall', by: 'tom', age: 45, images: ['onboarding/1.jpg'], likes: 10 },
  {
    id: 'post-thanks',
    by: 'elena',
    age: 150,
    text: 'Thank you @[Sofia Lindqvist], @[Daniel Okoro] and @[Maya Hart] for last night. I went to bed lighter.',
    likes: 13,
    thanks: 13,
  },
];

const win = (id: string, by: string, age: number, more: Partial<Written>): Written => ({
  id: `win-${id}`,
  by,
  age,
  isWin: true,
  likes: 5 + age,
  ...more,
});

export const wins: Written[] = [
  win('marathon', 'kenji', 1, { images: ['track'], text: 'Ran my first 10 km without stopping!' }),
  win('raise', 'priya', 2, {
    text: 'I asked for a raise. I got it. I am still shaking.',
    comments: chorus(4, 0.2),
  }),
  win('sea', 'layla', 5, { images: ['sea', 'dunes', 'clouds'], text: 'Swam in the open sea, in March.' }),
  win('debt', 'tom', 7, { text: 'The last credit card is paid off. Four years, and today a zero.' }),
  win('live', 'sofia', 8, {
    kind: 'live',
    poster: 'garden',
    embed: '<video src="/media/clip.mp4" controls playsinline></video>',
    text: 'Wins of the week, live.',
  }),
  win('video', 'daniel', 10, {
    kind: 'video',
    video: 'https://vimeo.com/900000102',
    text: 'My talk is online.',
  }),
  win('exam', 'fatima', 13, { text: 'Passed!' }),
  win('book', 'walter', 16, { images: ['journal'], text: 'Chapter one is written.' }),
  win('poll', 'grace', 20, {
    text: 'How shall I celebrate?',
    poll: {
      options: [
        ['Cake', 9],
        ['A long walk', 6],
      ],
      closesIn: 40,
    },
  }),
  win('summit', 'mateo', 24, { images: ['summit'] }),
  win('maya', 'maya', 27, { images: ['moonlight'], text: 'Thirty evenings without a screen.' }),
  win('client', 'arjun', 30, { text: 'Signed my first client, and did not lower the price.' }),
  win('night', 'omar', 36, {
    images: ['candle'],
    text: 'Slept through the night for the first time since autumn.',
  }),
  win('garden', 'hannah', 41, { images: ['garden'], text: 'The garden is back.' }),
];

const of = (
  scope: Written['scope'],
  id: string,
  by: string,
  age: number,
  more: Partial<Written>,
): Written => ({
  id,
  by,
  age,
  scope,
  ...more,
});

/** What was written in a programme, a portal and a mission. */
export const portals: Written[] = [
  of(['program', 'program-calm'], 'program-first', 'elena', 6, {
    text: 'Lesson 3 is the one. I have listened to it twice.',
    likes: 6,
  }),
  of(['program', 'program-calm'], 'program-notes', 'arjun', 15, { images: ['journal'], likes: 3 }),
  of(['event', 'portal-summit'], 'portal-hello', 'sofia', 12, {
    text: 'Welcome to the summit portal. The recordings arrive every evening.',
    images: ['summit'],
    likes: 15,
  }),
  of(['event', 'portal-summit'], 'portal-question', 'maya', 10, { text: 'Is there a quiet room?', likes: 2 }),
  of(['mission', 'mission-money-mindset'], 'mission-day-four', 'maya', 8, {
    isReward: true,
    text: 'Day 4 is done: I have written down every number that I was afraid of.',
    likes: 9,
  }),
  of(['mission', 'mission-money-mindset'], 'mission-jar', 'priya', 30, {
    images: ['stones'],
    text: 'The jar is half full.',
    likes: 4,
  }),
  of(['mission', 'mission-money-mindset'], 'mission-win', 'kenji', 33, {
    isWin: true,
    text: 'My first month in the black!',
    likes: 11,
  }),
];
