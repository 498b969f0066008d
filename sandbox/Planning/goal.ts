import type { PictureSizes } from '../../src/core/records/mission.ts';
import type { GoalQuestion, GoalStatement } from '../../src/screensV2/Planning/records.ts';
import { flag, list, maybe, oneOf, record, text } from '../server/fields.ts';
import { type MemberCall, member, Refusal } from '../server/routes.ts';
import { adminClock } from '../server/time.ts';
import { keepFile } from '../server/uploads.ts';
import { records, type World } from '../server/world.ts';

const photo = (name: string): PictureSizes => ({
  thumbnail_1: `photos/${name}.jpg`,
  thumbnail_2: `photos/${name}_thumb.jpg`,
});

const question = (_id: string, statement: string, more: Partial<GoalQuestion> = {}): GoalQuestion => ({
  _id,
  question: statement,
  answer: '',
  question_type: 'textarea',
  question_placeholder: 'Write it in the present',
  comment: [],
  ...more,
});

const before = (world: World, days: number) =>
  adminClock(new Date(world.now().getTime() - days * 86_400_000));

const questions = (world: World, isMayas: boolean) => [
  question('goal-what', 'What do you want, in one sentence?', {
    question_type: 'textbox',
    question_placeholder: 'I am so happy that...',
    ...(isMayas && {
      answer: 'I run my own studio, and it carries us.',
      comment: [
        {
          createdAt: before(world, 4),
          comment: '<p>Short and whole. <b>Add the day on which it is true.</b></p>',
        },
      ],
    }),
  }),
  question('goal-day', 'What does an ordinary day look like once you are there?', {
    ...(isMayas && {
      answer:
        'I wake up without an alarm. Eleven people come to the Thursday circle, and two of them bring somebody along.\nIn the evening I cook.',
    }),
  }),
  question('goal-who', 'Who else is better off because you got there?'),
  question(
    'goal-price',
    'What are you willing to give up for it, and what will you keep, whatever happens in the months between today and that day?',
  ),
];

type Held = Pick<GoalStatement, 'goal_statement_completed_status' | 'goal_statement_completed_date'> & {
  questions: GoalQuestion[];
  reply: NonNullable<GoalStatement['reply']>;
  galleries: { goal_statement: PictureSizes[]; self_image: PictureSizes[] };
};
const statements = records(() => new Map<string, Held>());

function statementOf({ world, member: self }: MemberCall) {
  const isMayas = self._id === 'member-maya' && world.seed !== 'empty';
  const held = statements(world).get(self._id) ?? {
    questions: questions(world, isMayas),
    reply: isMayas
      ? [
          {
            createdAt: before(world, 1),
            audio_file: '',
            message:
              '<p>One more thing: read it aloud. Where your voice drops, you do not believe it yet.</p>',
          },
          {
            createdAt: before(world, 3),
            audio_file: 'media/short.mp3',
            message: '<p>Maya, I have recorded this one for you while walking.</p>',
          },
        ]
      : [],
    galleries: {
      goal_statement: isMayas ? ['summit', 'sea', 'garden'].map(photo) : [],
      self_image: isMayas
        ? ['sunrise', 'forest', 'lake', 'candle', 'city', 'dunes', 'clouds'].map(photo)
        : [],
    },
  };
  statements(world).set(self._id, held);
  return held;
}

const query = { type: maybe(oneOf('self_image_gallery')) };
const galleryOf = (call: MemberCall) =>
  statementOf(call).galleries[call.query['type'] ? 'self_image' : 'goal_statement'];

member('GET', 'api/member/get_goal_statement', { query }, call => {
  const {
    questions: all,
    reply,
    goal_statement_completed_status,
    goal_statement_completed_date,
  } = statementOf(call);
  const goal_statement_gallery = galleryOf(call);
  if (call.query['type'])
    return { goal_statement_gallery, is_history_available: call.member._id === 'member-maya' };
  return {
    goal_statement_question: all,
    goal_statement_gallery,
    reply,
    goal_statement_completed_status: goal_statement_completed_status ?? false,
    goal_statement_completed_date,
  };
});

function answer(call: MemberCall, id: unknown, given: unknown) {
  const found = statementOf(call).questions.find(({ _id }) => _id === id);
  if (!found) throw new Refusal(404, 'This question is no longer asked');
  found.answer = String(given);
}

member(
  'POST',
  'api/member/update_goal_statement_question',
  { body: { question_id: text, answer: text, goal_statement_completed_status: flag } },
  call => answer(call, call.body['question_id'], call.body['answer']),
);

member(
  'POST',
  'api/member/update_all_goal_statement_question',
  { body: { goal_statement_question: list, goal_statement_completed_status: flag } },
  call => {
    const sent = call.body['goal_statement_question'] as { question_id: string; answer: string }[];
    for (const one of sent) answer(call, one.question_id, one.answer);
    const held = statementOf(call);
    const isComplete = call.body['goal_statement_completed_status'] === true;
    if (isComplete && !held.goal_statement_completed_status)
      held.goal_statement_completed_date = before(call.world, 0);
    held.goal_statement_completed_status = isComplete;
    call.member.save_and_close_status = isComplete;
    return { goal_statement_completed_status: isComplete };
  },
);

member(
  'POST',
  'api/goal_statement_question/upload_gallery_images',
  { hasFiles: true, body: { width: maybe(oneOf('1000')) } },
  ({ world, files }) => {
    const key = keepFile(world, files[0]!);
    return { image_path: { thumbnail_1: key, thumbnail_2: key } };
  },
);

member(
  'POST',
  'api/member/update_goal_statement_gallery',
  { query, body: { goal_statement_gallery: list } },
  call => void galleryOf(call).push(...(call.body['goal_statement_gallery'] as PictureSizes[])),
);

member(
  'POST',
  'api/goal_statement_question/delete_goal_statement_image_from_s3',
  { query, body: { goal_statement_image_path: record } },
  call => {
    const gallery = galleryOf(call);
    const { thumbnail_1 } = call.body['goal_statement_image_path'] as PictureSizes;
    const at = gallery.findIndex(one => one.thumbnail_1 === thumbnail_1);
    if (at < 0) throw new Refusal(404, 'This picture is no longer there');
    gallery.splice(at, 1);
  },
);
