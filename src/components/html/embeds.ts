/** The paddings by which embedded videos keep their shape on web pages; the app shapes them itself. */
export const videoPaddings = ['padding: 56% 0 0 0;', 'padding: 56.25% 0 0 0;'];

/** Takes the first of the texts that occurs anywhere out of the HTML, once. */
export function withoutFirst(html: string, texts: string[]) {
  const found = texts.find(text => html.includes(text));
  return found === undefined ? html : html.replace(found, '');
}
