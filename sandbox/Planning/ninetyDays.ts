/*
 * Answers the calls about a member's 90-day plan, from starting one through logging earnings to
 * closing it and paging through past ones. A running plan lives in `ninetyDayPlans` and its
 * earnings in `earnings`; closing moves both, together with the questionnaire answers, into
 * `finished`. Earnings can be added or edited only while a plan with both dates is running,
 * because `taken` checks the day against that plan.
 */
import type { FinishedPlan, PlanEarning } from '../../src/core/records/planning.ts';
import { ninetyDayPlans, savedOf } from '../Questions/questionnaires.ts';
import { mayasAnswers, ninetyDayTexts, samples } from '../Questions/seed.ts';
import { digits, number, oneOf, record, text } from '../server/fields.ts';
import { type MemberCall, member, Refusal } from '../server/routes.ts';
import { newId, records, type World } from '../server/world.ts';

const length = 86_400_000;
/**
 * Cuts a moment to midnight UTC, so 2025-03-04T17:20Z becomes 2025-03-04T00:00:00.000Z. The fixed
 * shape lets such dates be compared and sorted as text.
 */
const dayAt = (moment: number) => `${new Date(moment).toISOString().slice(0, 10)}T00:00:00.000Z`;

const deeds = [
  'Two places in the Thursday circle',
  'Sold the old camera',
  'First invoice of the new client, paid within a day',
  'A voucher that somebody bought for her sister',
  'Workshop in the library: eleven people, and three of them asked for the next date before they had put their coats on',
];
/**
 * As many amounts as deeds, so the two lists wrap round together: a sixth earning is 120 for the
 * Thursday circle again.
 */
const amounts = [120, 85, 640, 60, 1150];

/** Earnings over some weeks, the newest first. */
const earningsFrom = (start: number, days: number[]): PlanEarning[] =>
  days
    .map((day, i) => ({
      _id: newId('earning'),
      earning: amounts[i % amounts.length]!,
      date: dayAt(start + day * length),
      description: deeds[i % deeds.length]!,
    }))
    .toReversed();

const formula = {
  questions: samples['90-day-questions'].questions,
  question_replies: [
    { _id: 'plan-goal', answer_statement: 'The studio has a door of its own.' },
    { _id: 'plan-why', answer_statement: 'Because I am tired of carrying chairs.' },
    { _id: 'plan-belief', answer_statement: 8 },
    { _id: 'plan-time', answer_statement: '30 minutes' },
  ],
};

/** The running plan's earnings, by member. */
const earnings = records(
  (_seed, world) =>
    new Map([['member-maya', earningsFrom(world.now().getTime() - 30 * length, [2, 2, 9, 15, 21, 27])]]),
);
const finished = records(
  (_seed, world) =>
    new Map<string, FinishedPlan[]>([
      [
        'member-maya',
        Array.from({ length: 12 }, (_, i) => {
          // Starts lie 95 days apart and a plan closes after 91, so no two overlap: the first ran
          // from 130 to 39 days ago, the second from 225 to 134.
          const start = world.now().getTime() - (130 + i * 95) * length;
          return {
            _id: `plan-${i + 1}`,
            start_date: dayAt(start),
            target_date: dayAt(start + 90 * length),
            completed_date: dayAt(start + 91 * length),
            target_amount: 1000 + i * 250,
            ninety_day_tracker: i === 2 ? [] : earningsFrom(start, [3, 12, 30, 31, 44, 60, 71].slice(i % 4)),
            ninety_day_formula: formula,
          };
        }),
      ],
    ]),
);

/**
 * Stores the empty list on first use, so that callers may change the returned array in place;
 * without the `set`, an earning added by a member who has no entry yet would be lost.
 */
const ownEarnings = ({ world, member: self }: MemberCall) => {
  const own = earnings(world).get(self._id) ?? [];
  earnings(world).set(self._id, own);
  return own;
};
const ownPlans = (world: World, memberId: string) => finished(world).get(memberId) ?? [];

member('GET', 'api/member_earning/get_member_earning_v1', {}, call => {
  const own = ownEarnings(call);
  const plan = ninetyDayPlans(call.world).get(call.member._id);
  return {
    user_ninety_day_plan: plan ?? {},
    total_earning: own.reduce((sum, { earning }) => sum + earning, 0),
    memberEarning: own,
    ninety_day_content_settings: ninetyDayTexts,
    is_history_available: ownPlans(call.world, call.member._id).length > 0,
    ninteen_day_vision_start_date: plan?.start_date ?? '',
  };
});

const fields = { earning: number, description: text, date: text };

/** An earning belongs to a day of the running plan. */
function taken({ world, member: self, body }: MemberCall) {
  const plan = ninetyDayPlans(world).get(self._id);
  // Must arrive as YYYY-MM-DD, because it is compared as text with the plan's days and then gets
  // the midnight suffix.
  const day = String(body['date']);
  if (!plan?.start_date || !plan.target_date) throw new Refusal(400, 'Start your 90-day plan first');
  // Both ends count: a plan that starts on 2025-01-01 has the target 2025-04-01 and takes earnings
  // on 91 days.
  if (day < plan.start_date.slice(0, 10) || day > plan.target_date.slice(0, 10))
    throw new Refusal(422, 'This day is not part of your plan');
  return { ...body, date: `${day}T00:00:00.000Z` } as Omit<PlanEarning, '_id'>;
}
function earningOf(call: MemberCall) {
  const found = ownEarnings(call).find(({ _id }) => _id === call.params['id']);
  if (!found) throw new Refusal(404, 'This earning is no longer there');
  return found;
}

member('POST', 'api/member_earning/add_member_earning', { body: fields }, call => {
  const own = ownEarnings(call);
  own.unshift({ _id: newId('earning'), ...taken(call) });
  // The sort is stable, so the new earning, put in front first, stays ahead of the others of its
  // day.
  own.sort((one, other) => other.date.localeCompare(one.date));
});
member('PUT', 'api/member_earning/edit_member_earning/:id', { body: fields }, call => {
  Object.assign(earningOf(call), taken(call));
});
member('DELETE', 'api/member_earning/delete_member_earning/:id', {}, call => {
  const own = ownEarnings(call);
  // `earningOf` throws for an unknown id before `splice` runs; an index of -1 would remove the
  // last earning instead.
  own.splice(own.indexOf(earningOf(call)), 1);
});

member(
  'POST',
  'api/member/nineteen_day_vision/v1',
  { body: { nineteen_day_vision: record } },
  ({ world, member: self, body }) => {
    const vision = body['nineteen_day_vision'] as { start_date: string; target_amount: number };
    const start = Date.parse(vision.start_date);
    ninetyDayPlans(world).set(self._id, {
      start_date: dayAt(start),
      target_date: dayAt(start + 90 * length),
      target_amount: vision.target_amount,
    });
    Object.assign(self, { nineteen_day_vision: vision });
    return { member: self };
  },
);

member('POST', 'api/member/complete_ninety_day_plan', {}, call => {
  const { world, member: self } = call;
  const plan = ninetyDayPlans(world).get(self._id);
  if (!plan) throw new Refusal(404, 'There is no plan to close');
  const { answers } = savedOf(world, self._id, { created_for: '90-day-questions', created_for_id: '' });
  // The tracker and the answers are copied because both arrays are emptied in place below; sharing
  // them would empty the archived plan too. The closed plan goes in front, which keeps the history
  // newest first.
  finished(world).set(self._id, [
    {
      ...plan,
      target_amount: plan.target_amount ?? 0,
      _id: newId('plan'),
      completed_date: dayAt(world.now().getTime()),
      ninety_day_tracker: [...ownEarnings(call)],
      ninety_day_formula: { questions: formula.questions, question_replies: [...answers] },
    },
    ...ownPlans(world, self._id),
  ]);
  ninetyDayPlans(world).delete(self._id);
  ownEarnings(call).length = 0;
  answers.length = 0;
});

/**
 * Rebuilt on each call with the same ids, so an id taken from the history list still finds its
 * entry in the detail route.
 */
const selfImages = ({ world, member: self }: MemberCall): FinishedPlan[] =>
  self._id === 'member-maya'
    ? [40, 160, 290].map((days, i) => ({
        _id: `self-image-${i + 1}`,
        completed_date: dayAt(world.now().getTime() - days * length),
        ninety_day_formula: {
          questions: samples.self_image.questions,
          question_replies: mayasAnswers(world.now()).self_image,
        },
      }))
    : [];

member(
  'GET',
  'api/member/get/history',
  { query: { type: oneOf('90_day_plan', 'self_image'), page: digits, limit: digits } },
  call => {
    const { query, world, member: self } = call;
    const all = query['type'] === 'self_image' ? selfImages(call) : ownPlans(world, self._id);
    const limit = Number(query['limit']);
    // Pages count from 0: with the twelve seeded plans and a limit of 5, page 2 starts at 10 and
    // holds the last two.
    const from = Number(query['page']) * limit;
    return {
      ninety_day_plans_history: all.slice(from, from + limit),
      total_count: all.length,
      ninety_day_content_settings: ninetyDayTexts,
    };
  },
);
member('GET', 'api/member/history/detail/:id', {}, call => {
  const history = selfImages(call).find(({ _id }) => _id === call.params['id']);
  if (!history) throw new Refusal(404, 'This self image is no longer there');
  return { history };
});
