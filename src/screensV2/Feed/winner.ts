import type { PollOption } from './records';

const escaped = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);

/**
 * The server's words on a closed poll, with the text of the option that most have voted for, the first of equal
 * ones. Nothing when nobody has voted.
 */
export function withWinner(html = '', options: PollOption[] = []) {
  const [first, ...others] = options;
  if (!html || !first) return undefined;
  const winner = others.reduce((best, one) => ((one.votes ?? 0) > (best.votes ?? 0) ? one : best), first);
  // Members write the options: their text is no HTML, and "$&" in it no pattern
  return winner.votes ? html.replaceAll('{winner_option}', () => escaped(winner.text ?? '')) : undefined;
}
