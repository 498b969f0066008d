/*
 * Hands out the questions and areas of the wheel of life, checks the submitted answers and tells
 * which menu entries are open. The two lists are the same for every member, with `{Name}` sent as
 * it stands. A submission is checked but its answers are not stored here; its lasting effect is
 * the closed menu entry, which the menu route then leaves out.
 */
import { flat } from '../Shell/menus.ts';
import { settings } from '../Start/routes.ts';
import { list, text } from '../server/fields.ts';
import { member, Refusal } from '../server/routes.ts';

const question = (_id: string, question_statement: string, ...options: string[]) => ({
  _id,
  question_statement,
  options,
});
const assessment = [
  question(
    'wheel-pace',
    'How does an ordinary week feel at the moment, {Name}?',
    'Calm, and I know what comes next',
    'Full, but it is mine',
    'I run after it',
  ),
  question(
    'wheel-change',
    'What would you change first if nobody could be disappointed?',
    'My work',
    'My health',
    'The people around me',
    'How I talk to myself',
  ),
  question('wheel-time', 'When were you last alone for an hour?', 'Today', 'This week', 'I do not remember'),
];

const area = (
  key: string,
  scaling_main_heading: string,
  scaling_color: string,
  question_statement: string,
) => ({
  _id: `area-${key}`,
  scaling_main_heading,
  scaling_color,
  question_statement,
});
const areas = [
  area('health', 'Health', '#4FB286', 'How well do you sleep, eat and move?'),
  area('family', 'Family and Friends', '#E4C073', 'How close are you to the people who matter to you?'),
  area('love', 'Love', '#D1495B', 'How much tenderness is there in your days?'),
  area('work', 'Work and Calling', '#497CF0', 'How much of your work would you do unpaid?'),
  area('money', 'Money', '#9B6BD3', 'How calmly do you open your bank account?'),
  area('growth', 'Growth', '#3EB7C7', 'When did you last learn something that changed you?'),
  area('fun', 'Joy and Play', '#EE8434', 'How often do you laugh until it hurts?'),
  area('home', 'Home and Surroundings', '#8A94A6', 'How does it feel to come home, {Name}?'),
];

member('GET', 'api/member/list_sections', {}, () => ({ assessment, wheel_of_life: areas }));

member(
  'PUT',
  'api/member/update_assessment_question',
  { body: { assessment: list, intention_statement: text, wheel_of_life: list } },
  ({ world, body }) => {
    const sent = body as Record<'assessment' | 'wheel_of_life', { answer?: string }[]>;
    if (!sent.assessment.every(({ answer }) => answer)) throw new Refusal(422, 'A question has no answer');
    // Answers are converted to numbers: '10' passes, '11' does not, and a missing answer becomes
    // NaN, which fails both comparisons and is refused too.
    if (!sent.wheel_of_life.every(({ answer }) => Number(answer) >= 1 && Number(answer) <= 10))
      throw new Refusal(422, 'A part of your life has no rating');
    // Comes after both checks, so a refused submission leaves the menu as it was.
    for (const entry of settings(world).menus) if (entry.value === 'wheel_of_life') entry.is_access = false;
  },
);

// Closed entries are absent rather than false, so a menu with one open and one closed entry gives
// a single key set to true.
member('GET', 'api/member/get_member_menu_list/v1', {}, ({ world }) => ({
  menus: Object.fromEntries(
    flat(settings(world).menus)
      .filter(({ is_access }) => is_access)
      .map(({ value }) => [value, true]),
  ),
}));
