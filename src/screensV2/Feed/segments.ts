export type Segment = { text: string; highlight: boolean; isLink: boolean };
type Mention = { offset: number; length: number };
type Link = { start: number; length: number };

/**
 * Cuts a text into plain stretches, mentions and links. Stored ranges can be wrong: one that begins within another
 * is left out, so that no text stands twice.
 */
export function convertToMentionabableText(text: string, mentions: Mention[] = [], links: Link[] = []) {
  const ranges = [
    ...mentions.map(({ offset, length }) => ({ offset, length, isLink: false })),
    ...links.map(({ start, length }) => ({ offset: start, length, isLink: true })),
  ].toSorted((a, b) => a.offset - b.offset);
  const segments: Segment[] = [];
  let end = 0;
  const add = (to: number, highlight: boolean, isLink: boolean) => {
    if (to > end) segments.push({ text: text.slice(end, to), highlight, isLink });
    end = Math.max(end, to);
  };
  for (const { offset, length, isLink } of ranges) {
    if (!(offset >= end && length > 0 && offset < text.length)) continue;
    add(offset, false, false);
    add(Math.min(offset + length, text.length), !isLink, isLink);
  }
  add(text.length, false, false);
  return segments;
}

/** The web addresses of a post: one in round brackets, as in a written link, is none. */
const findAddresses = (text: string): Link[] =>
  [...text.matchAll(/(?<!\()\bhttps?:\/\/\S+/g)].map(({ 0: { length }, index }) => ({
    start: index,
    length,
  }));

/** Texts arrive with the line ends of several systems; the positions of mentions count one unit for each. */
export const withPlainLineEnds = (text: string) => text.replace(/\r\n?/g, '\n');

const longest = 160;
const shown = 150;

/** Whether a text is shown in part until the member asks for the rest. */
export const isLong = (text: string) => text.length > longest;

/** What of a text shows, in its segments. */
export function segmentsOf(text: string, mentions: Mention[] = [], isCut = false) {
  const plain = withPlainLineEnds(text);
  // Half a sign at the end would show as a question mark
  const part = isCut ? plain.slice(0, shown).replace(/[\uD800-\uDBFF]$/, '') : plain;
  // Half an address would lead elsewhere
  const addresses = findAddresses(plain).filter(({ start, length }) => start + length <= part.length);
  return convertToMentionabableText(part, mentions, addresses);
}
