import type { HelpVideo } from '../../src/core/records/support.ts';
import type {
  Department,
  HelpVideoCategory,
  SupportTicket,
  SupportTicketComment,
} from '../../src/screensV2/Support/records.ts';
import { adminClock } from '../server/time.ts';

export const departments: Department[] = [
  { _id: 'department-app', title: 'App and website' },
  { _id: 'department-payments', title: 'Payments and invoices' },
  { _id: 'department-missions', title: 'Missions and coaching' },
  { _id: 'department-events', title: 'Live events in London and Edinburgh' },
];

export const staff = {
  action_by: 'admin_user',
  action_name: 'Grace from Orivel',
  profile_image: 'people/grace.jpg',
};
const maya = { action_by: 'member_user', action_name: 'Maya Hart', profile_image: 'people/maya.jpg' };

const hour = 3_600_000;
const photo = (name: string) => ({
  thumbnail_1: `photos/${name}.jpg`,
  thumbnail_2: `photos/${name}_thumb.jpg`,
});

const small: [subject: string, description: string][] = [
  ['Can I change the name on my certificate?', 'I got married in spring.'],
  ['Coins for last Sunday are missing', 'I wrote my journal at ten to midnight.'],
  ['Sound is very quiet in the evening meditation', 'Only on my old phone, the tablet is fine.'],
  ['Where do I find the workbook of week three?', 'The link in the lesson leads to week two.'],
  ['My partner would like to join', 'Is there a way to do the missions together?'],
  ['Typo in lesson 4', '"Breath in" should be "Breathe in".'],
  ['Invoice for my company', 'Please put the VAT number on it.'],
  ['Reminder comes an hour early', 'Since the clocks have changed.'],
  ['Live call: camera stays black', 'Everybody can hear me, though.'],
  ['Can I pause my membership?', 'I shall be offline for all of August.'],
];

export function seedTickets(now: Date): SupportTicket[] {
  const clock = (hours: number) => adminClock(new Date(now.getTime() - hours * hour));
  const said = (
    id: string,
    hours: number,
    by: typeof staff,
    message: string,
    more: Partial<SupportTicketComment> = {},
  ): SupportTicketComment => ({
    _id: `ticket-comment-${id}`,
    message,
    comment_image: [],
    action_user_info: by,
    updatedAt: new Date(now.getTime() - hours * hour).toISOString(),
    ...more,
  });
  return [
    {
      _id: 'ticket-video',
      subject: 'The video stops after a minute',
      description:
        'In "Money mindset", day 4, the film stops after about a minute and starts again from the beginning. I have tried it at home and on the train, with and without headphones, and it is always the same place: just when he picks up the apple.',
      department: 'department-app',
      ticket_images: [photo('city'), { thumbnail_1: 'documents/calm-worksheet.pdf' }],
      ticket_status: 0,
      response_status: 1,
      support_ticket_date: clock(51),
      comment: [
        said('1', 50, maya, '<p>It happens in the <b>browser</b>, too.</p>'),
        said(
          '2',
          47,
          staff,
          '<p>Hello Maya, thank you for the apple: that helped us to find it!</p><p>Could you please</p><ul><li>close the app,</li><li>open the day again,</li><li>and tell us what you see?</li></ul>',
        ),
      ],
    },
    {
      _id: 'ticket-invoice',
      subject: 'A question about the invoice of my membership for the coming year, and about the discount',
      description: 'The amount is not the one that I remember from the call.',
      department: 'department-payments',
      ticket_images: [],
      ticket_status: 0,
      response_status: 0,
      support_ticket_date: clock(3),
      comment: [],
    },
    ...small.map(
      ([subject, description], i): SupportTicket => ({
        _id: `ticket-small-${i}`,
        subject,
        description,
        department: 'department-missions',
        ticket_images: [],
        ticket_status: 0,
        response_status: i % 2,
        support_ticket_date: clock(100 + 60 * i),
        comment: [],
      }),
    ),
    {
      _id: 'ticket-password',
      subject: 'I could not sign in',
      description: 'The code never came.',
      department: 'department-app',
      ticket_images: [],
      ticket_status: 1,
      response_status: 1,
      support_ticket_date: clock(900),
      resolve_date: clock(880),
      comment: [
        said('3', 890, staff, '<p>Please look into your spam folder, it likes to hide there.</p>'),
        said('4', 889, maya, '<p>Found it. Thank you!</p>'),
      ],
    },
  ];
}

const video = (
  id: string,
  title: string,
  cover: string,
  short_description?: string,
  detailed_description?: string,
): HelpVideo => ({
  _id: `help-${id}`,
  title,
  short_description,
  detailed_description,
  image: { thumbnail_1: `covers/${cover}.jpg`, thumbnail_2: `covers/${cover}_thumb.jpg` },
  video_url: '/media/clip.mp4',
});

export const helpVideos: HelpVideoCategory[] = [
  {
    _id: 'help-start',
    title: 'Getting started',
    help_videos: [
      video(
        'mission',
        'Your first mission',
        'morning-power',
        'From the first tap to the first badge.',
        '<p>What you need:</p><ul><li>ten minutes</li><li>something to write with</li></ul>',
      ),
      video('coins', 'What coins are for', 'money-mindset'),
    ],
  },
  { _id: 'help-soon', title: 'Coming soon', help_videos: [] },
  {
    _id: 'help-community',
    title: 'Community and live calls',
    help_videos: [
      video('post', 'Share a win with everybody', 'fearless-voice', 'Pictures, mentions and polls.'),
      video('pause', 'Pause a mission when life gets in the way', 'calm-mind', 'Nothing is lost.'),
    ],
  },
];
