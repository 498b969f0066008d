import type {
  QuestionnaireAnswer,
  QuestionnaireMode,
  QuestionnaireQuestion,
  QuestionnaireReply,
} from '../../src/screensV2/Questions/records.ts';

export type Questionnaire = Pick<QuestionnaireReply, 'title' | 'question_configration'> & {
  questions: QuestionnaireQuestion[];
  /** Those that a mission's day shows itself; they are saved with the others. */
  inPlace?: QuestionnaireQuestion[];
};

const written = (_id: string, statement: string, more: Partial<QuestionnaireQuestion> = {}) => ({
  _id,
  question_statement: `<p>${statement}</p>`,
  question_type: 'textarea' as const,
  question_placeholder: 'Take your time. Only your coach reads this.',
  ...more,
});

const scale = (
  _id: string,
  statement: string,
  scaling_max = 10,
  more: Partial<QuestionnaireQuestion> = {},
) => ({
  _id,
  question_statement: `<p>${statement}</p>`,
  question_type: 'scaling' as const,
  scaling_min: 1,
  scaling_max,
  ...more,
});

const choice = (
  _id: string,
  question_type: 'mcq' | 'checkbox',
  statement: string,
  options: string[],
  more: Partial<QuestionnaireQuestion> = {},
) => ({ _id, question_statement: `<p>${statement}</p>`, question_type, options, ...more });

/** One questionnaire for each mode; every lesson, video or day without questions of its own has that of its mode. */
export const samples: Record<QuestionnaireMode, Questionnaire> = {
  mission: {
    title: 'Your day',
    questions: [
      scale('day-energy', 'How much energy did you bring to today?', 10, { is_required: true }),
      choice('day-when', 'mcq', 'When did you do the exercise?', [
        'Before breakfast',
        'During the day',
        'In the evening',
      ]),
      written('day-learned', 'What did you notice about yourself?', { is_required: true }),
    ],
  },
  mission_onboarding: {
    title: 'Before you start',
    questions: [
      written('start-why', 'Why this mission, and why <b>now</b>?', { is_required: true }),
      choice('start-help', 'checkbox', 'What will help you to keep going?', [
        'A fixed hour every day',
        'Somebody who asks how it went',
        'A reminder on my phone',
      ]),
      scale('start-sure', 'How sure are you that you will finish it?'),
    ],
  },
  lesson: {
    title: 'Your takeaways',
    question_configration: {
      questions_top_description:
        '<p>Answer while the lesson is fresh. Two honest sentences are worth more than a page.</p>',
    },
    questions: [
      written('lesson-idea', 'Which idea of this lesson do you want to keep?', {
        is_required: true,
        is_document_allowed: true,
      }),
      scale('lesson-use', 'How useful was it for you?', 5),
      choice('lesson-next', 'mcq', 'What do you do with it?', [
        'I try it today',
        'I put it into my calendar for this week',
        'I talk it over with somebody who knows me well, since I am not sure yet whether it fits the way I live and work at the moment',
      ]),
      choice('lesson-where', 'checkbox', 'Where in your life could it help?', [
        'Work',
        'Family',
        'Health',
        'Money',
      ]),
    ],
  },
  kestrix_event_video: {
    title: 'After the talk',
    question_configration: {
      is_show_thank_you_page: true,
      thank_you_page_description:
        '<h2>Thank you</h2><p>Your answers are with us. We read every one of them before the next event.</p>',
    },
    questions: [
      written('talk-moment', 'Which moment of the talk stays with you?', { is_required: true }),
      choice('talk-again', 'mcq', 'Would you like to hear this speaker again?', ['Yes', 'Perhaps', 'No']),
    ],
  },
  self_image: {
    title: 'Self Image',
    question_configration: {
      questions_top_description:
        '<p>Write in the present, as if it were true already: <b>I am</b>, <b>I have</b>, <b>I do</b>.</p>',
    },
    questions: [
      written('self-who', 'Who are you at your best?', { is_required: true, is_document_allowed: true }),
      scale('self-close', 'How close do you feel to that person today?', 10, { is_required: true }),
      choice('self-words', 'checkbox', 'Which words describe that person?', [
        'Calm',
        'Brave',
        'Generous',
        'Focused',
        'Playful',
      ]),
      choice('self-first', 'mcq', 'Who would notice first?', [
        'My family',
        'My friends',
        'My colleagues',
        'Only me',
      ]),
    ],
  },
  '90-day-questions': {
    title: '90 Day Formula',
    questions: [
      written('plan-goal', 'What will be different in ninety days?', { is_required: true }),
      written('plan-why', 'Why does it matter to you?', { is_required: true, is_document_allowed: true }),
      scale('plan-belief', 'How strongly do you believe in it?', 10, { is_required: true }),
      choice('plan-time', 'mcq', 'How much time do you give it every day?', [
        '15 minutes',
        '30 minutes',
        'An hour',
      ]),
    ],
  },
};

const day = 86_400_000;
const before = (now: Date, days: number) => new Date(now.getTime() - days * day).toISOString();

/** What Maya has answered before, and what her coach said to it. */
export const mayasAnswers = (now: Date): Partial<Record<QuestionnaireMode, QuestionnaireAnswer[]>> => ({
  self_image: [
    {
      _id: 'self-who',
      answer_statement:
        'I am somebody who finishes what she begins. I listen before I speak, and I sleep well because I have nothing to hide from myself.',
      show_replies: true,
      comments: [
        {
          _id: 'comment-1',
          createdAt: before(now, 3),
          audio_file: 'media/short.mp3',
          comment:
            '<p>"I sleep well because I have nothing to hide": <b>read that to yourself tonight.</b></p>',
        },
        {
          _id: 'comment-2',
          createdAt: before(now, 2),
          audio_file: 'media/long.mp3',
          comment: '<p>And one question to take along: who in your life sees this already?</p>',
        },
      ],
    },
    { _id: 'self-close', answer_statement: 6 },
  ],
});

export const coachReplies = (
  now: Date,
): Partial<Record<QuestionnaireMode, QuestionnaireReply['kestrix_reply']>> => ({
  self_image: [
    {
      _id: 'reply-1',
      createdAt: before(now, 1),
      audio_file: 'media/short.mp3',
      message:
        '<p>Maya, this is the clearest self image you have written so far. Keep the present tense in the last two answers as well.</p>',
    },
  ],
});

export const ninetyDayTexts = {
  goal_will_be_achieved_text: 'You will have reached your goal by {target_date}.',
  formula_history_button_text: 'Earlier formulas',
  tooltip_text_for_unset_date: 'Set the date of your 90-day plan first: you find it in the tracker.',
  close_plan_popup_description:
    '<h2>Your ninety days are over</h2><p>Look back at what you wrote, then close this plan to begin a new one.</p>',
  close_plan_button_text: 'Close this plan',
  save_target_button_text: 'Save',
  start_plan_popup_description:
    '<h2>Ninety days from today</h2><p>Choose the day on which you begin, and what these ninety days are to bring you.</p>',
  tracker_history_button_text: 'Earlier plans',
  tracker_graphs_button_text: 'Compare the charts',
  tracker_history_page_description: '<p>What you have done before, you can do again.</p>',
  formula_history_page_description: '<p>What you wrote, and what became of it.</p>',
  tracker_history_title: 'From {start_date} to {target_date}',
  formula_history_title: 'Formula of {start_date}, closed on {completed_date}',
  history_questions_list_heading: 'Your answers',
  history_earnings_heading: 'Your earnings',
};
