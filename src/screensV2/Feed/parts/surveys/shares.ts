import type { SurveyQuestion } from '../../records';

/** The share of each option in the answers to its question, in two decimals. */
export function sharesOf({ options = [] }: SurveyQuestion) {
  const counts = options.map(({ answers = [] }) => answers.length);
  const total = counts.reduce((sum, count) => sum + count, 0);
  return counts.map(count => (total === 0 ? 0 : Math.round((count / total) * 100) / 100));
}
