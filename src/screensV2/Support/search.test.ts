import { findVideos } from './search';

const categories = [
  {
    _id: 'start',
    title: 'Getting started',
    help_videos: [{ title: 'Your first Mission' }, { title: 'Coins' }],
  },
  { _id: 'empty', title: 'Coming soon', help_videos: [] },
  { _id: 'more', title: 'Missions', help_videos: [{ title: 'Pause a mission' }, {}] },
];
const found = (text: string) =>
  findVideos(categories, text).map(({ _id, data }) => [_id, ...data.map(({ title }) => title)]);

test.each([
  [
    '',
    [
      ['start', 'Your first Mission', 'Coins'],
      ['more', 'Pause a mission', undefined],
    ],
  ],
  [
    '  MISSION ',
    [
      ['start', 'Your first Mission'],
      ['more', 'Pause a mission'],
    ],
  ],
  ['coins', [['start', 'Coins']]],
  ['nothing', []],
])('"%s" finds videos by their titles', (text, expected) => {
  expect(found(text)).toEqual(expected);
});
