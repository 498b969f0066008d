import type { DailyMessage, DiarySettings } from '../../src/screensV2/Journals/records.ts';

export type Page = { lines: string[]; intentions?: string[]; note?: string; note2?: string };

export const diaryPages: Page[] = [
  {
    lines: [
      'The first coffee on the balcony, before anybody else was awake',
      'My sister Ruth, who moves house today',
      'One long, honest talk with Daniel',
    ],
    intentions: [
      'On the workshop, and on nothing else before noon',
      'Sending the offer to the two new clients',
      'I say no to the Thursday call',
    ],
    note: 'Slept well. The light came in sideways and the whole kitchen was gold for a minute. I want to remember that it takes so little.',
  },
  {
    lines: ['A body that carried me up the hill', 'Mum', 'Quiet'],
    intentions: ['Breathing before answering', 'Thirty minutes of writing', 'Phone in the drawer until ten'],
  },
  {
    lines: [
      'That I asked for help and got it within the hour',
      'Everybody in my pod: you have no idea how much your messages carry me through the weeks in which nothing seems to move',
      'To finish what I began on Monday',
    ],
    intentions: [
      'The accounts. They are dull, and they are what keeps the rest of it alive, so today they get the best two hours that I have',
      'Calling the bank myself',
      'I close the laptop at six',
    ],
    note: 'Money is not the topic. Trust is the topic.\n\nThree things that I would tell the Maya of last year:\n– it gets quieter\n– you do not have to be ready\n– people like you more than you think',
  },
  {
    lines: ['Rain on the roof', 'The neighbour who fixed my bike', 'A slow evening with a book'],
    intentions: [
      'On listening',
      'A walk at lunch, whatever the weather',
      'I ask one question more than usual',
    ],
    note: 'Day 12 of the money mindset mission. I laughed out loud at the exercise.',
  },
  {
    lines: ['Soup', 'Arjun, before his exam', 'Courage'],
    intentions: [
      'On the first ten minutes',
      'Publishing the post',
      'I do not read it again before I send it',
    ],
  },
];

export const gratitudePages: Page[] = [
  {
    lines: ['Warm hands', 'The bus driver who waited', 'My health', 'Our Sunday table', 'This breath'],
    note: 'I felt it in the chest today, not only in the head.',
  },
  { lines: ['A friend who remembers', 'Music in the morning', 'Time'] },
  {
    lines: ['Laughing with Sofia until it hurt', 'Clean sheets', 'The sea, even in December'],
    note: 'Three are enough when they are true.',
  },
];

export const meditationPages: Page[] = [
  {
    lines: ['Ten minutes of breath', 'A lake without wind', 'I let the thought about work go by'],
    note: 'Restless until minute six, then very still.',
    note2: 'Tomorrow before breakfast again.',
  },
  { lines: ['Body scan', 'Warmth in the shoulders', 'Sounds are only sounds'], note: '', note2: '' },
];

export const diarySettings: DiarySettings = {
  gratitude_title: 'Begin with thanks',
  diary_title: 'Your intentions',
  diary_video_url: 'https://vimeo.com/900000011',
  diary_journal_text: '<h4>A page for yourself</h4><p>Whatever is on your mind. Nobody else reads this.</p>',
  notes_placeholder: 'Today I noticed ...',
  congratulation_message:
    '<h2>A day well begun</h2><p>You have earned <b>{coins_count} coins</b> for taking these minutes. See you tomorrow morning.</p>',
};

export const gratitudeSettings = {
  gratitude_video_url: 'https://vimeo.com/900000012',
  gratitude_dont_show_text: 'I know this video, do not show it again',
  gratitude_video_description: '<p>Write slowly. Feel each line before you go on to the next one.</p>',
  gratitude_title: 'Today I am grateful for',
  gratitude_journal_text: '<p>What changed in you while you wrote?</p>',
  notes_placeholder: 'A few words about it',
};

export const meditationSettings = {
  diary_video_url: 'https://vimeo.com/900000013',
  diary_dont_show_text: 'I know this video, do not show it again',
  diary_video_description: '<p>Sit, breathe, and write down what came by.</p>',
  diary_title: 'My meditation',
  diary_journal_text: '<p>What would you like to keep of it?</p>',
};

export const dailyMessage: DailyMessage = {
  type: 'audio',
  media_url: 'media/long.mp3',
  title: 'One minute to arrive',
};
