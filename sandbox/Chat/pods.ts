import type { PodDetail, PodRoom } from '../../src/screensV2/Chat/records.ts';
import { oneOf } from '../server/fields.ts';
import { member, Refusal } from '../server/routes.ts';
import { adminClock } from '../server/time.ts';
import { records } from '../server/world.ts';

type Pod = PodDetail & { isOver?: boolean };

const picture = (name: string) => ({
  thumbnail_1: `photos/${name}.jpg`,
  thumbnail_2: `photos/${name}_thumb.jpg`,
});
const meeting = (name: string) => ({ password: `${name}-2027`, zoom_link: `https://meet.example/${name}` });

const pods = records((_, world): Pod[] => {
  const inDays = (days: number) =>
    adminClock(new Date(world.now().getTime() + days * 86_400_000)).slice(0, 10);
  const pod = (
    room_slug: string,
    title: string,
    days: number,
    start_time: string,
    more: Partial<Pod>,
  ): Pod => {
    const day = inDays(days);
    return { room_slug, title, start_date: day, start_date_time: `${day} 00:00:00`, start_time, ...more };
  };
  return [
    pod('early-birds', 'The Early Birds', 1, '06:30', {
      room_image: picture('sunrise'),
      short_description: '<p>Half an hour before the day begins: breathe, write, say one thing out loud.</p>',
      detail_description:
        '<h3>How we meet</h3><p>We start on time and we end on time. Cameras are welcome and never needed.</p><ul><li>Five minutes of breathing</li><li>Ten minutes of writing</li><li>One sentence each</li></ul>',
      room_user: Array.from({ length: 12 }, (_item, i) => ({ _id: `user-${i}` })),
      ...meeting('early'),
    }),
    pod('money-talk', 'Money Talk: the conversations that most of us never had at home', 3, '18:30', {
      room_image: picture('stones'),
      short_description: '<p>What did you learn about money before you were ten?</p>',
      detail_description: '<p>A small circle. What is said here stays here.</p>',
      room_user: [{ _id: 'user-1' }],
      ...meeting('money'),
    }),
    pod('book-circle', 'Book Circle', 7, '', {
      start_date: undefined,
      room_image: picture('forest'),
      short_description: '<p>One chapter a week, at your own pace.</p>',
      detail_description: '<p>This month: chapter four to six.</p>',
      room_user: [],
    }),
    pod('winter-reset', 'Winter Reset', -30, '19:00', {
      isOver: true,
      room_image: picture('candle'),
      short_description: '<p>Four evenings in December.</p>',
      detail_description: '<p>Thank you all for coming.</p>',
      room_user: Array.from({ length: 8 }, (_item, i) => ({ _id: `user-${i}` })),
    }),
  ];
});

/** The list leaves out what the meeting's members alone need. */
const listed = (pod: Pod): PodRoom => {
  const { room_slug, title, room_image, start_date, start_time, short_description, room_user } = pod;
  return { room_slug, title, room_image, start_date, start_time, short_description, room_user };
};

member('GET', 'api/room', { query: { list_type: oneOf('active', 'expired') } }, ({ world, query }) => ({
  room: pods(world)
    .filter(({ isOver = false }) => isOver === (query['list_type'] === 'expired'))
    .map(listed),
}));

member('GET', 'api/room/detail/:slug', {}, ({ world, params }) => {
  const room = pods(world).find(({ room_slug }) => room_slug === params['slug']);
  if (!room) throw new Refusal(404, 'This pod does not exist');
  return { room };
});
