import type {
  AssessmentQuestion,
  AssessmentResults,
  AssessmentSetting,
} from '../../src/core/records/planning.ts';
import type { Quotation } from '../../src/screensV2/Planning/records.ts';
import { record } from '../server/fields.ts';
import { member, Refusal } from '../server/routes.ts';
import { records } from '../server/world.ts';

const questions = (part: string, statements: string[]): AssessmentQuestion[] =>
  statements.map((question_statement, i) => ({ _id: `${part}-${i + 1}`, question_statement, max: 5 }));

const thoughts = questions('thought', [
  'When something goes wrong, I look for what I can learn from it.',
  'I expect good things to happen today.',
  'I notice when I talk badly to myself, and I stop.',
]);
const feelings = questions('feeling', [
  'I can be angry without hurting anybody, and I can say afterwards what it was that made me so angry.',
  'I am glad for other people when they succeed.',
  'I wake up with something to look forward to.',
]);
const actions = questions('action', [
  'I do the hard thing first.',
  'I keep the promises that I make to myself.',
  'I ask for help before it is urgent.',
]);

const setting: AssessmentSetting = {
  general_info: {
    slot_1_percentage: 40,
    slot_2_percentage: '70',
    slot_1_coins: -1,
    slot_2_coins: 50,
    slot_3_coins: 100,
    slot_1_percentage_color: '#8A3B46',
    slot_2_percentage_color: '#7A5A1E',
    slot_3_percentage_color: '#2C6B4F',
    already_completed_description:
      '<h2>You have looked honestly</h2><p>Give it time to work. Your next assessment opens on <b>{upcoming_assessment_date}</b>.</p>',
  },
  thought_info: {
    button_title: 'Thoughts',
    statement: '<p>How much of this is true for you <b>this week</b>?</p>',
    video_url: '/media/clip.mp4',
    description: '<p>Nine questions, two minutes. Nobody else sees your answers.</p>',
  },
  feeling_info: { button_title: 'Feelings', statement: '<p>And what do you feel, most of the time?</p>' },
  action_info: {
    button_title: 'Actions',
    statement: '<p>What would somebody see who followed you around?</p>',
  },
  slot_1_info: {
    result_box_1: '<h2>Be gentle with yourself</h2>',
    result_box_2: '<h1>{Result}</h1><p>You carry a lot at the moment.</p>',
    result_box_3: '<p>This is a good moment to talk to somebody.</p>',
    button_title: 'Book a call',
    button_link: 'https://orivel.example/website/book-call',
  },
  slot_2_info: {
    result_box_1: '<h2>You are on your way</h2>',
    result_box_2: '<h1>{Result}</h1><p>Much of it is there already.</p>',
    result_box_3:
      '<p>Look at the emptiest part of the figure. One small habit there changes the other two.</p>',
    result_box_5: '<p>Would you like to choose that habit together with a coach?</p>',
    button_title: 'Book a call',
    button_link: 'https://orivel.example/website/book-call',
    result_box_4: '<p>In thirty days you see how far you have come.</p>',
  },
  slot_3_info: {
    result_box_1: '<h2>You live what you believe</h2>',
    result_box_2: '<h1>{Result}</h1><p>Others feel it, too.</p>',
    result_box_5: '<p>Tell somebody in the community how you got here.</p>',
  },
};

type Done = { coins: number; next?: string };
const done = records(() => new Map<string, Done>([['member-maya', { coins: 1200 }]]));

member(
  'GET',
  'api/attitude_assessment_question/member_attitude_assessment',
  {},
  ({ world, member: self }) => {
    const { coins, next } = done(world).get(self._id) ?? { coins: 0 };
    return {
      is_completed_attitude_assessment: next !== undefined,
      upcomming_attitude_assessment_date: next,
      attitude_assessment_coins_count: coins,
      assessment_setting: setting,
      thought_attitude_assessment_array: thoughts,
      feeling_attitude_assessment_array: feelings,
      action_attitude_assessment_array: actions,
    };
  },
);

member(
  'POST',
  'api/attitude_assessment_question/update_attitude_assessment_result',
  { body: { assessment_results: record } },
  ({ world, member: self, body }) => {
    const held = done(world).get(self._id) ?? { coins: 0 };
    if (held.next) throw new Refusal(409, 'You have done this assessment already');
    const { attitude_assessment_result: slot, ...results } = body[
      'assessment_results'
    ] as AssessmentResults & {
      attitude_assessment_result: 'slot_1' | 'slot_2' | 'slot_3';
    };
    const answers = Object.values(results).flat();
    if (answers.length !== 9 || !answers.every(({ answer = 0, max }) => answer >= 1 && answer <= max))
      throw new Refusal(422, 'A question has no answer');
    const coins = Math.max(0, Number(setting.general_info?.[`${slot}_coins`]));
    self.coins_count = (self.coins_count ?? 0) + coins;
    const next = new Date(world.now().getTime() + 30 * 86_400_000).toISOString();
    done(world).set(self._id, { coins: held.coins + coins, next });
    return {
      attitude_assessment_activity: { assessment_results: results, attitude_assessment_coins_count: coins },
    };
  },
);

const quotes: Quotation[] = [
  {
    _id: 'quote-1',
    image: '',
    description: 'Begin where you are. You will not find a better place to begin.',
  },
  {
    _id: 'quote-2',
    image: 'photos/summit.jpg',
    quotation_images: { thumbnail_1: 'photos/summit.jpg' },
    description: 'Nobody sees the steps from the summit. Take them anyway.',
  },
  {
    _id: 'quote-3',
    image: 'photos/candle.jpg',
    quotation_images: { thumbnail_1: 'photos/candle.jpg' },
    description: '',
  },
  {
    _id: 'quote-4',
    image: '',
    description:
      'What you do every day matters more than what you do once in a while. What you do once in a while matters more than what you only talk about. And what you only talk about still matters more than what you keep from yourself.',
  },
];
member('GET', 'api/quotation', {}, () => ({ quotation: quotes }));
