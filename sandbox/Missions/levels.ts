import type { BadgeLevel } from '../../src/screensV2/Missions/records.ts';

/** The levels of the programme, in the order in which members reach them. */
export const levels: (BadgeLevel & { colour: string })[] = [
  {
    _id: 'level-1',
    title: 'Kestrix',
    tagline: 'Begin where you are',
    icon: { thumbnail_1: 'badges/kestrix.png' },
    image: { thumbnail_1: 'covers/morning-power_thumb.jpg' },
    short_description: 'Short missions for your first months: money, mornings, gratitude and a clear head.',
    detailed_description:
      '<p>Pick <b>one</b> mission. Finish it. Then take the next. Quests run on fixed dates, and we do them together.</p>',
    badge_locked: false,
    colour: '#E4C073',
  },
  {
    _id: 'level-2',
    title: 'Brannic',
    tagline: 'Go deeper',
    icon: { thumbnail_1: 'badges/brannic.png' },
    image: { thumbnail_1: 'covers/deep-focus_thumb.jpg' },
    short_description: 'Longer missions for people who have found their rhythm.',
    badge_locked: false,
    colour: '#5B8DEF',
  },
  {
    _id: 'level-3',
    title: 'Veltra',
    tagline: 'Lead others without losing yourself',
    icon: { thumbnail_1: 'badges/veltra.png' },
    image: { thumbnail_1: 'covers/calm-mind_thumb.jpg' },
    short_description:
      'For members who lead a team, a family or a community. You work with a coach of your own, in small groups, and meet twice a year in person. Places are given in the order in which members reach the level.',
    detailed_description: '<p>You can look around. To start, you need the <b>Veltra</b> membership.</p>',
    badge_locked: true,
    configration: {
      upgrade_for: 'sale_page',
      upgrade_button_text: 'Become a Veltra member',
      upgrade_button_url: 'https://orivel.example/website/veltra-membership',
    },
    colour: '#54A056',
  },
  {
    _id: 'level-4',
    title: 'Pelmory',
    tagline: 'Give back',
    icon: { thumbnail_1: 'badges/pelmory.png' },
    image: { thumbnail_1: 'covers/vision-90_thumb.jpg' },
    short_description: 'By invitation.',
    badge_locked: true,
    colour: '#CE8946',
  },
];
