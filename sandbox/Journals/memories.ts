import type { MagicMoment } from '../../src/core/records/journals.ts';
import { digits, list, oneOf, text } from '../server/fields.ts';
import { type MemberCall, member, Refusal } from '../server/routes.ts';
import { keepFile } from '../server/uploads.ts';
import { newId, records } from '../server/world.ts';

const photo = (name: string) => ({
  thumbnail_1: `photos/${name}.jpg`,
  thumbnail_2: `photos/${name}_thumb.jpg`,
});

const moment = (
  moment_slug: string,
  day: string,
  moment_title: string,
  moment_description: string,
  ...pictures: string[]
): MagicMoment => ({
  moment_slug,
  moment_title,
  moment_description,
  moment_date: `${day}T00:00:00.000Z`,
  moment_image: pictures.map(photo),
});

const places = ['garden', 'candle', 'track', 'stones', 'forest', 'dunes', 'clouds', 'sea'];

/** The days here are the first moments of their date. */
const seeds = (): MagicMoment[] => [
  moment(
    'summit-with-ruth',
    '2026-12-27',
    'The summit, with Ruth',
    'We nearly turned back at the second hut. Then the clouds opened for ten minutes, and my sister, who never says such things, said: I am so glad that you are my sister.',
    'summit',
    'clouds',
    'sunrise',
  ),
  moment(
    'first-workshop',
    '2026-11-14',
    'My first workshop',
    'Eleven people, one broken projector, and the best silence after a question that I have ever heard.',
    'city',
  ),
  moment('lake', '2026-08-02', 'Morning at the lake', 'Nobody. Only rings on the water.', 'lake', 'sea'),
  ...Array.from({ length: 21 }, (_, i) =>
    moment(
      `walk-${i + 1}`,
      `2026-0${1 + Math.floor(i / 4)}-${String(3 + (i % 4) * 7).padStart(2, '0')}`,
      `Sunday walk ${i + 1}`,
      'An hour without the phone. We talked about nothing, and it was good.',
      places[i % places.length]!,
    ),
  ),
];

const memories = records(() => new Map([['member-maya', seeds()]]));

function own({ world, member: self }: MemberCall) {
  const held = memories(world).get(self._id) ?? [];
  memories(world).set(self._id, held);
  return held;
}

function memoryOf(call: MemberCall) {
  const found = own(call).find(one => one.moment_slug === call.params['slug']);
  if (!found) throw new Refusal(404, 'This memory is no longer there');
  return found;
}

member(
  'POST',
  'api/moment/get_magic_memories_with/filter',
  {
    query: { page: digits, limit: digits },
    body: { search_text: text, sort_by: oneOf('newest_first', 'oldest_first') },
  },
  call => {
    const { query, body } = call;
    const words = String(body['search_text']).trim().toLowerCase();
    const found = own(call)
      .filter(one => `${one.moment_title} ${one.moment_description}`.toLowerCase().includes(words))
      .sort((one, other) => other.moment_date.localeCompare(one.moment_date));
    if (body['sort_by'] === 'oldest_first') found.reverse();
    const limit = Number(query['limit']);
    const from = Number(query['page']) * limit;
    return { magicMoment: found.slice(from, from + limit), moment_memories: found.length };
  },
);

member('GET', 'api/moment/detail_magic_moment/:slug', {}, call => {
  const memory = memoryOf(call);
  const date = new Date(memory.moment_date).toLocaleDateString('en-GB', {
    timeZone: 'UTC',
    day: '2-digit',
    month: 'long',
    year: 'numeric',
  });
  return { magicMoment: { ...memory, moment_date: date } };
});

member('POST', 'api/moment/update_magic_moment_image_on_s3', { hasFiles: true }, ({ world, files }) => {
  const key = keepFile(world, files[0]!);
  return { image_path: { thumbnail_1: key, thumbnail_2: key } };
});

const fields = { moment_title: text, moment_description: text, moment_date: text, moment_image: list };

const taken = ({ body }: MemberCall) =>
  ({ ...body, moment_date: `${String(body['moment_date'])}T00:00:00.000Z` }) as Omit<
    MagicMoment,
    'moment_slug'
  >;

/** The website's address of a memory is made of its title. */
const slugOf = (title: string) => `${title.toLowerCase().replaceAll(/[^a-z0-9]+/g, '-')}-${newId('m')}`;

member('POST', 'api/moment/add_magic_moment', { body: fields }, call => {
  const memory = taken(call);
  own(call).push({ moment_slug: slugOf(memory.moment_title), ...memory });
});
member('PUT', 'api/moment/update_magic_moment/:slug', { body: fields }, call => {
  const memory = memoryOf(call);
  const next = taken(call);
  if (next.moment_title !== memory.moment_title) memory.moment_slug = slugOf(next.moment_title);
  return { magicMoment: Object.assign(memory, next) };
});
member('DELETE', 'api/moment/delete_magic_moment/:slug', {}, call => {
  own(call).splice(own(call).indexOf(memoryOf(call)), 1);
});
