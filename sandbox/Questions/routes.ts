import type { QuestionnaireAnswer, QuestionnaireQuestion } from '../../src/screensV2/Questions/records.ts';
import { flag, list, maybe, oneOf, record, text } from '../server/fields.ts';
import { type MemberCall, member, Refusal } from '../server/routes.ts';
import { keepFile } from '../server/uploads.ts';
import { ninetyDayPlans, type Owner, questionnaireOf, savedOf } from './questionnaires.ts';
import { ninetyDayTexts } from './seed.ts';

const modes = ['mission_onboarding', 'lesson', 'kestrix_event_video', 'self_image', '90-day-questions'];

function load({ world, member: self }: MemberCall, owner: Owner) {
  const { questions, inPlace: _, ...rest } = questionnaireOf(world, owner);
  const { answers, kestrix_reply, updatedAt, completedAt } = savedOf(world, self._id, owner);
  return {
    ...rest,
    questionnaire: questions,
    questionnaire_replies: answers,
    kestrix_reply,
    last_submit_date: updatedAt && { updatedAt },
    self_image_status: completedAt && 'completed',
    self_image_completed_date: completedAt,
  };
}

member('GET', 'api/questionnaire/questions_list_for_ninety_day', {}, call => ({
  ...load(call, { created_for: '90-day-questions', created_for_id: '' }),
  is_history_available: true,
  ninety_day_content_settings: ninetyDayTexts,
  user_ninety_day_plan: ninetyDayPlans(call.world).get(call.member._id) ?? {},
}));

member(
  'POST',
  'api/questionnaire/list_questions_for_missions',
  { body: { created_for: oneOf('mission'), created_for_id: text, other_module_id: text, check_user: flag } },
  call => load(call, call.body as Owner),
);

member(
  'POST',
  'api/questionnaire/get_configration',
  { body: { created_for: oneOf(...modes), created_for_id: text, check_user: flag } },
  call => load(call, call.body as Owner),
);

/** What a question takes as its answer. An answer may hold only a picture. */
function isFitting(
  { question_type, options = [], scaling_min, scaling_max }: QuestionnaireQuestion,
  answer: unknown,
) {
  if (answer === undefined || answer === '') return true;
  if (question_type === 'scaling')
    return Number(answer) >= Number(scaling_min) && Number(answer) <= Number(scaling_max);
  if (question_type === 'mcq') return options.some(option => option === answer);
  if (question_type === 'checkbox')
    return Array.isArray(answer) && answer.every(one => options.some(option => option === one));
  return typeof answer === 'string';
}

function check({ world }: MemberCall, owner: Owner, answers: QuestionnaireAnswer[]) {
  const { questions, inPlace = [] } = questionnaireOf(world, owner);
  for (const answer of answers) {
    const question = [...questions, ...inPlace].find(one => one._id === answer._id);
    if (!question) throw new Refusal(422, 'This question is no longer asked');
    if (!isFitting(question, answer.answer_statement)) throw new Refusal(422, 'This answer does not fit');
  }
}

/** The coach's replies stay with an answer, whatever the app sends back of them. */
function put(answers: QuestionnaireAnswer[], { _id, answer_statement, document_url }: QuestionnaireAnswer) {
  const old = answers.find(one => one._id === _id);
  if (!old) return void answers.push({ _id, answer_statement, document_url });
  Object.assign(old, { answer_statement, document_url });
}

const owner = { created_for: oneOf('mission', ...modes), created_for_id: text };

member(
  'POST',
  'api/questionnaire/add_comment_on_questionare/specific/',
  { body: { ...owner, question_answer_object: record } },
  call => {
    const { question_answer_object: answer, ...whose } = call.body as Owner & {
      question_answer_object: QuestionnaireAnswer;
    };
    check(call, whose, [answer]);
    const saved = savedOf(call.world, call.member._id, whose);
    put(saved.answers, answer);
    saved.updatedAt = call.world.now().toISOString();
    return { message: 'Your answer has been saved' };
  },
);

member(
  'POST',
  'api/questionnaire/add_comment_on_questionare',
  {
    body: {
      ...owner,
      other_module_id: maybe(text),
      question_answer_array: list,
      self_image_status: maybe(oneOf('completed')),
    },
  },
  call => {
    const { question_answer_array, self_image_status, ...whose } = call.body as Owner & {
      question_answer_array: QuestionnaireAnswer[];
      self_image_status?: string;
    };
    check(call, whose, question_answer_array);
    const saved = savedOf(call.world, call.member._id, whose);
    for (const answer of question_answer_array) put(saved.answers, answer);
    saved.updatedAt = call.world.now().toISOString();
    if (self_image_status) saved.completedAt = saved.updatedAt;
    return { message: 'Your answers have been saved' };
  },
);

member('POST', 'app/upload_csv_file_on_s3', { hasFiles: true }, ({ world, files }) => ({
  image_path: keepFile(world, files[0]!),
}));
