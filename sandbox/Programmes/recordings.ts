import type { ProgrammeRecording } from '../../src/core/records/programme.ts';
import { digits, list, text } from '../server/fields.ts';
import { type MemberCall, member } from '../server/routes.ts';
import { photo } from './pictures.ts';
import { find, programmes, withProgress } from './store.ts';

const recordingOf = ({ world, member: self, params }: MemberCall) => {
  const all = programmes(world).flatMap(one => one.recordings);
  const recording = find(all, one => one.recording_slug === params['slug'], 'recording');
  return { recording: withProgress(world, self, recording) };
};
member('GET', 'api/program_recording/detail/:slug', {}, recordingOf);
member('GET', 'api/lesson_recording/recording_detail/:slug', {}, recordingOf);

const sources = [
  { _id: 'program-calm', title: 'The Calm Mind' },
  { _id: 'program-deep-focus', title: 'Deep focus' },
  { _id: 'program-vision-90', title: 'Vision 90' },
];
const categories = [
  { _id: 'vault-live', vault_title: 'Live evenings' },
  { _id: 'vault-talks', vault_title: 'Talks' },
];

const day = 86_400_000;
const written = (date: Date) =>
  date
    .toLocaleDateString('en-GB', { day: '2-digit', month: 'long', year: 'numeric' })
    .replace(/ (\d{4})$/, ', $1');

const topics = ['Saying no', 'A quiet hour', 'What we owe ourselves', 'Beginning again', 'Rest is work, too'];

/** Forty-five Thursdays, the newest first; every third one has a sound only. */
const archive = Array.from({ length: 45 }, (_, i) => {
  const source = sources[i % sources.length];
  const category = categories[i % categories.length];
  return {
    _id: `vault-${i}`,
    title: `${topics[i % topics.length]} (${45 - i})`,
    short_description: 'An evening with Sofia and Daniel.\nWith your questions at the end.',
    detailed_description: '<p>We talked about it for an hour, and then for another one.</p>',
    video_url: i % 3 === 2 ? '' : i % 3 === 1 ? 'https://vimeo.com/900000023' : '/media/clip.mp4',
    audio_recording: i % 3 === 1 ? '' : 'media/long.mp3',
    recording_image: photo(['candle', 'dunes', 'lake', 'track'][i % 4] ?? 'candle'),
    daysAgo: 7 * i + 3,
    source,
    category,
  };
});

const recordingFor = (
  { world, member: self }: MemberCall,
  { daysAgo, source, category, ...stored }: (typeof archive)[number],
): ProgrammeRecording => ({
  ...withProgress(world, self, stored),
  recording_date: written(new Date(world.now().getTime() - daysAgo * day)),
  program_info: { title: source?.title },
  vault_category: category,
});

const isDay = (value: unknown) =>
  value === null || (typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value)) ? undefined : 'is no day';

member(
  'POST',
  'api/program_recording/get_filtered_recording_list',
  {
    query: { page: digits, limit: digits },
    body: { program: list, vault_category: list, from_date: isDay, to_date: isDay, search_text: text },
  },
  call => {
    const { query, world } = call;
    const body = call.body as {
      program: string[];
      vault_category: string[];
      from_date: string | null;
      to_date: string | null;
      search_text: string;
    };
    const isChosen = (ids: string[], id = '') => ids.length === 0 || ids.includes(id);
    const words = body.search_text.trim().toLowerCase();
    const fitting = archive.filter(one => {
      const date = new Date(world.now().getTime() - one.daysAgo * day).toISOString().slice(0, 10);
      return (
        world.seed !== 'empty' &&
        one.title.toLowerCase().includes(words) &&
        isChosen(body.program, one.source?._id) &&
        isChosen(body.vault_category, one.category?._id) &&
        date >= (body.from_date ?? '') &&
        date <= (body.to_date ?? '9')
      );
    });
    const from = Number(query['page']) * 20;
    return {
      recording: fitting.slice(from, from + 20).map(one => recordingFor(call, one)),
      total_pages: Math.ceil(fitting.length / 20),
    };
  },
);

member('GET', 'api/program_recording/vault_category_side_bar_list', {}, () => ({
  program: sources,
  vault_category: categories,
}));

member(
  'POST',
  'api/program_recording/get_consultant_filtered_recording_list',
  { query: { page: digits, limit: digits } },
  call => {
    const from = Number(call.query['page']) * 10;
    const own = call.world.seed === 'empty' ? [] : archive.slice(0, 12);
    return {
      recording: own.slice(from, from + 10).map(one => {
        const { program_info: program, ...recording } = recordingFor(call, one);
        return { ...recording, program };
      }),
      total_pages: Math.ceil(own.length / 10),
    };
  },
);
