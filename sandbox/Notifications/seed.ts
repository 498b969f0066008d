import type { NotificationItem } from '../../src/screensV2/Notifications/records.ts';
import { people } from '../people.ts';
import { adminClock } from '../server/time.ts';
import type { World } from '../server/world.ts';

type Written = Omit<NotificationItem, '_id' | 'createdAt' | 'user_info_sender'> & {
  from?: string;
  /** How many hours ago. */
  age: number;
};

const post = (id: string, more: object = {}) => ({ feeds: { _id: id }, ...more });

/** What a week in the programme brings: the newest first, the first five unread. */
const week: Written[] = [
  {
    age: 0.1,
    from: 'member-daniel',
    notification_type: 'add_comment',
    notification_title: 'Daniel Okoro commented on your post "What I am proud of this week"',
    ...post('post-proud'),
  },
  {
    age: 0.6,
    from: 'member-sofia',
    notification_type: 'message',
    notification_title: 'Sofia Lindqvist sent you a message',
    message: { chat_id: 'chat-maya-sofia' },
  },
  {
    age: 2,
    from: 'member-elena',
    notification_type: 'feed_comment_mentioned',
    notification_title:
      'Elena Marchetti-Vandenberghe mentioned you in a comment on "Thirty days without checking my phone before breakfast: what changed, and what I would do differently"',
    ...post('post-phone'),
  },
  {
    age: 5,
    notification_type: 'daily_kestrix_reminder',
    notification_title: 'Your Daily Kestrix journal is waiting. Two quiet minutes are enough.',
  },
  {
    age: 9,
    notification_type: 'event_reminder',
    notification_title: 'Your call "Money Mindset: questions and answers" begins at 7 pm',
    iteration_id: 'iteration-money',
    event_id: 'event-money',
  },
  {
    age: 20,
    from: 'member-arjun',
    notification_type: 'feedlike',
    notification_title: 'Arjun Mehta likes your post\\n',
    ...post('post-proud'),
  },
  {
    age: 26,
    type: 'general',
    notification_title: 'Welcome to the new season! Three new missions open on Monday.',
  },
  {
    age: 28,
    notification_type: 'mission_schedule',
    notification_title: 'Day 4 of "Money Mindset" is open',
    module_info: { _id: 'mission-money-mindset', level_id: 'level-1', other_id: 'money-4' },
  },
  {
    age: 31,
    notification_type: 'payment_failed',
    notification_title: 'Your payment of £49.00 did not go through',
    detailed_description:
      '<h2>Your payment did not go through</h2><p>Your bank refused the payment of <b>£49.00</b> for your membership.</p><p>Nothing is lost: please check the card under <b>Saved card</b>. We try again in three days.</p>',
  },
  {
    age: 47,
    notification_type: 'support_ticket_comment',
    notification_title: 'We have answered your ticket "The video stops after a minute"',
    support_ticket: 'ticket-video',
  },
  {
    age: 52,
    from: 'member-sofia',
    notification_type: 'gratitude',
    notification_title: 'Sofia Lindqvist is grateful for you',
    ...post('post-grateful'),
  },
  {
    age: 70,
    notification_type: 'session_recording',
    notification_title: 'New recording: "Calm under pressure"',
    module_info: {
      session_id: 'session-calm',
      session_title: 'Calm and focus',
      recording_slug: 'calm-under-pressure',
      recording_title: 'Calm under pressure',
    },
  },
  {
    age: 74,
    notification_type: 'pending_payment_request_reminder',
    notification_title: 'A payment request is still open',
    module_id: 'inner-work',
  },
  {
    age: 96,
    notification_type: 'meditation_reminder',
    notification_title: 'Time to breathe: your meditation',
  },
  {
    age: 98,
    notification_type: 'gratitude_reminder',
    notification_title: 'What are you grateful for today?',
  },
];

/** Older ones, so that there are several pages. */
const older = Array.from({ length: 20 }, (_, i): Written => {
  const sender = people[1 + (i % 4)]!;
  return {
    age: 120 + i * 19,
    from: sender._id,
    notification_type: i % 3 ? 'feedlike' : 'add_comment_reply',
    notification_title: `${sender.first_name} ${sender.last_name} ${i % 3 ? 'likes your post' : 'replied to your comment'}`,
    ...post('post-proud'),
  };
});

/** Maya's list is long, the others' lists are short; the seed "empty" has none. */
export function seedNotifications(seed: string, memberId: string, world: World): NotificationItem[] {
  const written = memberId === 'member-maya' ? [...week, ...older] : week.slice(6, 8);
  if (seed === 'empty') return [];
  return written.map(({ age, from, ...item }, i) => {
    const sender = people.find(person => person._id === from);
    return {
      ...item,
      _id: `notification-${memberId}-${i + 1}`,
      is_seen: i >= 5,
      createdAt: adminClock(new Date(world.now().getTime() - age * 3_600_000)),
      user_info_sender: sender && {
        name: `${sender.first_name} ${sender.last_name}`,
        profile_image: sender.profile_image,
      },
    };
  });
}
