/*
 * Serves the recorded library: study sessions, meditations, the weekly sessions and a favourite
 * video. Apart from the favourite, the entries sit in lists built once at load, and a recording is
 * tied to its parent by a slug or id. A client can go from a list of parents to the recordings of
 * one of them and then to a single recording by its slug. In a world seeded as 'empty' the parent
 * lists and the favourites come back empty, while the routes that take a slug or id still find
 * their entries.
 */
import type {
  Meditation,
  OrivelSessionRecording,
  StudyRecording,
} from '../../src/screensV2/Programmes/records.ts';
import { digits, oneOf, text } from '../server/fields.ts';
import { type Call, member } from '../server/routes.ts';
import { cover, photo } from './pictures.ts';
import { find, withProgress } from './store.ts';

const clip = '/media/clip.mp4';
const vimeo = 'https://vimeo.com/900000022';

const studySessions = [
  {
    study_session_slug: 'sleep-better',
    title: 'Sleep better &amp; wake up kinder',
    short_description: 'Four evenings about nights, recorded live with questions from the group.',
    image: photo('moonlight'),
  },
  {
    study_session_slug: 'talking-about-money',
    title: 'Talking about money with the people you love',
    short_description:
      'Nobody teaches us how. In these two sessions we write down what we never say, read it aloud to somebody who laughs in the right places, and find the one sentence to begin with at home. Bring a pen, a cup of tea, and the last bill that made you swallow. You will not need a calculator before the second session, and even then only for a few minutes.',
    image: photo('city'),
  },
];

/**
 * `session` is added to the record's own type and holds a `study_session_slug`, which the list
 * route filters on. With a slug that fits no session, a recording would be missing from every
 * session's list, though its detail route would still find it. 'talking-about-money' has no
 * recordings, so its list is empty.
 */
const studyRecordings: (StudyRecording & { session: string })[] = [
  {
    _id: 'study-why-we-wake',
    study_session_recording_slug: 'why-we-wake',
    session: 'sleep-better',
    title: 'Why we wake at three',
    short_description: 'And why it is not the end of the night.',
    session_recording_images: photo('clouds'),
    video_url: clip,
    audio_recording: 'media/long.mp3',
    detailed_description: '<p>Write down what woke you. <b>Do not answer it.</b></p>',
  },
  {
    _id: 'study-evening',
    study_session_recording_slug: 'a-good-evening',
    session: 'sleep-better',
    title: 'A good evening begins at five in the afternoon, whatever your calendar thinks about it',
    short_description: 'Light, food, screens and neighbours.',
    session_recording_images: photo('candle'),
    video_url: vimeo,
    audio_recording: '',
    detailed_description: '<p>Three small changes, one at a time.</p>',
  },
  {
    _id: 'study-listen',
    study_session_recording_slug: 'to-fall-asleep',
    session: 'sleep-better',
    title: 'To fall asleep with',
    short_description: 'Only to listen to.',
    session_recording_images: photo('lake'),
    video_url: '',
    audio_recording: 'media/long.mp3',
    detailed_description: '',
  },
];

/**
 * No meditation below belongs to 'walking', so that category opens onto an empty list.
 */
const categories = [
  {
    meditation_category_slug: 'morning',
    title: 'Morning',
    short_description: 'Before the first message.',
    image: photo('sunrise'),
  },
  {
    meditation_category_slug: 'walking',
    title: 'Walking &amp; waiting',
    short_description: 'For trains, queues and long corridors.',
    image: photo('forest'),
  },
];

/**
 * `category` must equal a `meditation_category_slug` above; the detail route looks up the
 * category's title through it.
 */
const meditations: (Meditation & { category: string })[] = [
  {
    _id: 'meditation-first-light',
    meditation_slug: 'first-light',
    category: 'morning',
    title: 'First light',
    short_description: 'Seven minutes, sitting on the edge of the bed.',
    image: photo('sunrise'),
    video_url: '',
    audio_recording: 'media/long.mp3',
    detailed_description: '<p>Feet on the floor. That is already half of it.</p>',
  },
  {
    _id: 'meditation-tea',
    meditation_slug: 'a-cup-of-tea',
    category: 'morning',
    title: 'A cup of tea',
    short_description: 'As long as it takes to drink one.',
    image: photo('garden'),
    video_url: clip,
    audio_recording: '',
    detailed_description: '<p>Drink slowly.</p>',
  },
];

/**
 * Twelve entries: one written out, seven generated from titles and four camps. The seven share
 * four covers by `i % 4`, so 'Money' at index 4 gets 'energy-upgrade' again. Only 'session-calm'
 * has recordings, since `tuesdays` names no other session.
 */
const sessions = [
  {
    _id: 'session-calm',
    title: 'Calm and focus',
    short_description: 'Every Tuesday, together.',
    image: cover('calm-mind'),
  },
  ...['Energy', 'Voice &amp; presence', 'Gratitude', 'Mornings', 'Money', 'Deep work', 'Letting go'].map(
    (title, i) => ({
      _id: `session-${i}`,
      title,
      short_description: 'Recorded live with the community.',
      image: cover(['energy-upgrade', 'fearless-voice', 'gratitude-reset', 'morning-power'][i % 4] ?? ''),
    }),
  ),
  ...[2023, 2024, 2025, 2026].map(year => ({
    _id: `session-${year}`,
    title: `Summer camp ${year}`,
    short_description: 'Three days by the lake.',
    image: photo('lake'),
  })),
];

/** Twenty-three Tuesdays; the newest is the one that members are told of. */
export const tuesdays: OrivelSessionRecording[] = Array.from({ length: 23 }, (_, i) => ({
  _id: `tuesday-${i}`,
  orivel_session_recording_slug: i === 0 ? 'calm-under-pressure' : `tuesday-${i}`,
  title:
    i === 0 ? 'Calm under pressure' : `Tuesday ${23 - i}: ${i % 2 ? 'questions &amp; answers' : 'practice'}`,
  short_description: 'An hour of calm, with ten minutes for your questions.',
  session_recording_images: photo(['sea', 'stones', 'dunes', 'summit'][i % 4] ?? 'sea'),
  orivel_session: { _id: 'session-calm', title: 'Calm and focus' },
  video_url: i % 3 === 0 ? vimeo : i % 3 === 1 ? clip : '',
  audio_recording: i % 3 === 1 ? '' : 'media/long.mp3',
  detailed_description: '<p>Sit down. You are expected.</p>',
}));

const isFresh = ({ world }: Call) => world.seed === 'empty';

member('GET', 'api/member/study_session', {}, call => ({
  study_session: isFresh(call) ? [] : studySessions,
}));

// An unknown slug gives an empty list here, not a refusal.
member(
  'GET',
  'api/study_session_recording/study_session_recording_list_by_study_session/:slug',
  {},
  ({ params }) => ({
    study_session_recording: studyRecordings.filter(({ session }) => session === params['slug']),
  }),
);

member(
  'GET',
  'api/study_session_recording/study_session_recording_detail/:slug',
  {},
  ({ world, member: self, params }) => ({
    study_session_recording: withProgress(
      world,
      self,
      find(studyRecordings, one => one.study_session_recording_slug === params['slug'], 'recording'),
    ),
  }),
);

member('GET', 'api/meditation_category/list_meditation_category_active', {}, call => ({
  meditation_category: isFresh(call) ? [] : categories,
}));

member('GET', 'api/meditation/meditation_list_by_meditation_category/:slug', {}, ({ params }) => ({
  meditation: meditations.filter(({ category }) => category === params['slug']),
}));

member('GET', 'api/meditation/meditation_detail/:slug', {}, ({ params }) => {
  const meditation = find(meditations, one => one.meditation_slug === params['slug'], 'meditation');
  // A meditation whose category is not in the list still gets an answer, with an undefined title,
  // because of the optional access below.
  const category = categories.find(one => one.meditation_category_slug === meditation.category);
  return { meditation: { ...meditation, meditation_category: { title: category?.title } } };
});

/** One page of what fits a search. */
function pageOf<Row extends { title?: string }>(rows: Row[], words: string, query: Record<string, string>) {
  // A blank search matches every row, since each string includes the empty one.
  const wanted = words.trim().toLowerCase();
  // Titles hold the HTML entity for an ampersand, so it is turned back before matching and 'voice
  // & p' finds the session about voice and presence. A string pattern replaces the first
  // occurrence only, which is enough while a title has no more than one. A row without a title
  // matches only a blank search.
  const fitting = rows.filter(({ title = '' }) => title.replace('&amp;', '&').toLowerCase().includes(wanted));
  const size = Number(query['limit']);
  const from = Number(query['page']) * size;
  // Pages count from 0. For 23 rows and a limit of 10 there are three pages, and page 2 slices
  // from 20 and gets the last three; a page past the end is empty. `total_pages` counts the rows
  // that fit the search, so one without hits gives 0.
  return { rows: fitting.slice(from, from + size), total_pages: Math.ceil(fitting.length / size) };
}

member(
  'POST',
  'api/orivel_session/list_orivel_session_active_v1',
  { query: { page: digits, limit: digits }, body: { search: text } },
  call => {
    // The search words come in the body while page and limit come in the query, so the two are
    // handed over separately.
    const { rows, total_pages } = pageOf(
      isFresh(call) ? [] : sessions,
      String(call.body['search']),
      call.query,
    );
    return { orivel_session: rows, total_pages };
  },
);

member(
  'GET',
  'api/orivel_session_recording/orivel_session_recording_list_by_orivel_session_v1/:id',
  {
    query: { page: digits, limit: digits, sort_type: oneOf('ascending', 'descending'), search_text: text },
  },
  ({ params, query }) => {
    const own = tuesdays.filter(one => one.orivel_session?._id === params['id']);
    // 'ascending' follows the index of `tuesdays` and so begins with the newest, 'Calm under
    // pressure'; 'descending' begins with 'Tuesday 1'. The order is set before paging, or each
    // page would be turned round by itself.
    const sorted = query['sort_type'] === 'ascending' ? own : own.toReversed();
    const { rows, total_pages } = pageOf(sorted, query['search_text'] ?? '', query);
    return { orivel_session_recording: rows, total_pages };
  },
);

// The newest recording is found as 'calm-under-pressure', the others as 'tuesday-1' to
// 'tuesday-22'.
member('GET', 'api/orivel_session_recording/orivel_session_recording_detail/:slug', {}, ({ params }) => ({
  orivel_session_recording: find(
    tuesdays,
    one => one.orivel_session_recording_slug === params['slug'],
    'recording',
  ),
}));

member('GET', 'api/series_videos/list_favorite', {}, call => ({
  favorite_video: isFresh(call)
    ? []
    : [
        {
          _id: 'favourite-harbour',
          series_video: {
            _id: 'episode-harbour',
            title: 'The harbour &amp; the storm',
            short_description: 'Walter sails again, after thirty years.',
            thumbnail: photo('sea'),
            video_url: clip,
            series_category: { title: 'Second spring' },
            season_statement: 'Season 1, episode 4',
          },
        },
      ],
}));
