import type { AssessmentQuestion, AssessmentResults, AssessmentSetting } from './records';

export const pointsOf = (questions: AssessmentQuestion[]) => ({
  sum: questions.reduce((sum, { answer }) => sum + (answer ?? 0), 0),
  total: questions.reduce((sum, { max }) => sum + max, 0),
});

/** How full a part is, from 0 to 1. */
export function shareOf(questions: AssessmentQuestion[]) {
  const { sum, total } = pointsOf(questions);
  return total > 0 ? sum / total : 0;
}

/** A threshold may be a text; a missing one is reached by nobody. */
const isUpTo = (percentage: number, threshold: number | string | null | undefined) =>
  threshold !== undefined && percentage <= Number(threshold);

export function slotOf({ sum, total }: { sum: number; total: number }, setting: AssessmentSetting) {
  const percentage = (sum / total) * 100;
  const { slot_1_percentage, slot_2_percentage } = setting.general_info ?? {};
  if (isUpTo(percentage, slot_1_percentage)) return 1;
  return isUpTo(percentage, slot_2_percentage) ? 2 : 3;
}

/** What the programme says to these answers. */
export function resultOf(results: AssessmentResults, setting: AssessmentSetting) {
  const points = pointsOf([...results.thought_result, ...results.feeling_result, ...results.action_result]);
  const slot = slotOf(points, setting);
  return {
    ...points,
    slot: `slot_${slot}` as const,
    texts: setting[`slot_${slot}_info`] ?? {},
    /** Nothing when the result brings no coins. */
    coins: coinsIn(setting.general_info?.[`slot_${slot}_coins`]),
    color: setting.general_info?.[`slot_${slot}_percentage_color`],
  };
}

const coinsIn = (coins: number | string = 0) => (Number(coins) === -1 ? undefined : Number(coins));
