/** The beginning of an HTML text, with "..." behind its last word. */
export function shorten(html: string, length = 160) {
  if (html.length <= length) return html;
  const whole = html.slice(0, length).replace(/(<[^>]*|&[^;\s]*)$/, ''); // not within a tag or a sign
  return `${whole.replace(/(<[^>]*>|\s)+$/, '')}...`;
}
