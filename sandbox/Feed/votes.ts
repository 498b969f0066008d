import type { OptionAnswer, PollOption } from '../../src/screensV2/Feed/records.ts';
import { notify } from '../Notifications/notify.ts';
import { number, oneOf, text } from '../server/fields.ts';
import { type MemberCall, member, Refusal } from '../server/routes.ts';
import { adminClock } from '../server/time.ts';
import { placeOf, postOf } from './actions.ts';
import { closeDue, tellRoom } from './live.ts';
import type { StoredPost } from './records.ts';
import { pageOf } from './routes.ts';
import { personInfo, postFor } from './store.ts';

type Kind = 'poll' | 'survey';

function openPost(call: MemberCall, kind: Kind) {
  const post = postOf(call.world, call.body['feed_id'] ?? call.params['id']);
  if (!post[`${kind}_info`]) throw new Refusal(404, `This ${kind} is not there any more`);
  closeDue(call);
  return post;
}

const isBy = (memberId: string) => (answer: OptionAnswer) =>
  answer.user_info_action_by?.action_id === memberId;

/** One choice moves the vote; several are taken and given back one by one. */
function choose({ world, member: self }: MemberCall, options: PollOption[], id: unknown, isMultiple = false) {
  const chosen = options.find(option => option._id === id);
  if (!chosen) throw new Refusal(404, 'This option is not there any more');
  const isOwn = isBy(self._id);
  const isHeld = chosen.answers?.some(isOwn);
  if (isHeld && !isMultiple) return;
  for (const option of isMultiple ? [chosen] : options)
    option.answers = option.answers?.filter(answer => !isOwn(answer));
  if (!isHeld)
    chosen.answers = [
      { user_info_action_by: personInfo(world, self._id), createdAt: adminClock(world.now()) },
      ...(chosen.answers ?? []),
    ];
  for (const option of options) option.votes = option.answers?.length ?? 0;
}

/** Takes an answer, and tells the room and the author. */
function answer(call: MemberCall, kind: Kind, run: (post: StoredPost) => void) {
  const { world, live, member: self } = call;
  const post = openPost(call, kind);
  const status = kind === 'poll' ? post.poll_info?.poll_status : post.survey_info?.survey_status;
  if (status === 'expired') throw new Refusal(400, `This ${kind} has closed`);
  run(post);
  const { _id, poll_info, selected_options, survey_info, survey_selected_options } = structuredClone(
    postFor(world, post, self._id),
  );
  const feed_obj =
    kind === 'poll' ? { _id, poll_info, selected_options } : { _id, survey_info, survey_selected_options };
  tellRoom(live, { action: `${kind}_answered`, feed_obj, action_by: { _id: self._id } });
  notify(call, {
    to: post.author,
    from: self._id,
    notification_type: `${kind}_answer`,
    notification_title: `${personInfo(world, self._id).name} answered your ${kind}`,
    ...placeOf(post),
  });
  return { feed_obj };
}

member('POST', 'api/feeds/manage_poll_answer', { body: { feed_id: text, option_id: text } }, call =>
  answer(call, 'poll', ({ poll_info }) =>
    choose(call, poll_info?.options ?? [], call.body['option_id'], poll_info?.is_multiple_allow),
  ),
);

member(
  'POST',
  'api/feeds/manage_survey_answers',
  { body: { feed_id: text, option_id: text, question_id: text } },
  call =>
    answer(call, 'survey', ({ survey_info }) => {
      const question = survey_info?.questions?.find(one => one._id === call.body['question_id']);
      choose(call, question?.options ?? [], call.body['option_id'], question?.is_multiple_allow);
    }),
);

member('GET', 'api/feeds/feed_poll_details/:id', {}, call => {
  const post = postFor(call.world, openPost(call, 'poll'), call.member._id);
  return {
    feed_obj: post,
    options_array: post.poll_info?.options,
    selected_options: post.selected_options,
  };
});

member('GET', 'api/feeds/feed_survey_details/:id', {}, call => {
  const post = postFor(call.world, openPost(call, 'survey'), call.member._id);
  return {
    feed_obj: post,
    questions: post.survey_info?.questions,
    survey_selected_options: post.survey_selected_options,
  };
});

const voters = { feed_id: text, option_id: text, limit: oneOf(10), page: number };

for (const [path, kind] of [
  ['poll_option_user_list', 'poll'],
  ['survey_option_users_list', 'survey'],
] as const)
  member('POST', `api/feeds/${path}`, { body: voters }, call => {
    const { poll_info, survey_info } = openPost(call, kind);
    const options =
      kind === 'poll' ? poll_info?.options : survey_info?.questions?.flatMap(one => one.options ?? []);
    const option = options?.find(one => one._id === call.body['option_id']);
    const { rows, total } = pageOf(option?.answers ?? [], call.body['page']);
    return { users: rows, total_page: total };
  });
