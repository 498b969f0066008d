export type TextPart = { text: string; address?: string };

const link =
  /(https?:\/\/|www\.)[^\s<>]+|[\w.%+-]+@[\w-]+(\.[\w-]+)+|(?<![\w/])(\+\d[\d ()-]{7,}|0\d[\d ]{7,})\d(?!\w)/gi;

/** Splits a text at its web addresses, mail addresses and phone numbers, each with the address that it opens. */
export function findLinks(text: string): TextPart[] {
  const parts: TextPart[] = [];
  let end = 0;
  for (const { 0: match, index } of text.matchAll(link)) {
    // The full stop after an address closes the sentence
    const found = match.replace(/[.,;:!?'")\]]+$/, '');
    if (index > end) parts.push({ text: text.slice(end, index) });
    parts.push({ text: found, address: addressOf(found) });
    end = index + found.length;
  }
  if (end < text.length) parts.push({ text: text.slice(end) });
  return parts;
}

/** So much of a text, and of a link or a sign in which it would end all or nothing: half a link leads elsewhere. */
export function beginningOf(text: string, length: number) {
  let end = 0;
  for (const part of findLinks(text)) {
    if (end >= length) break;
    end += part.address ? part.text.length : Math.min(part.text.length, length - end);
  }
  return text.slice(0, end).replace(/[\uD800-\uDBFF]$/, '');
}

function addressOf(found: string) {
  if (/^https?:/i.test(found)) return found;
  if (/^www\./i.test(found)) return `https://${found}`;
  return found.includes('@') ? `mailto:${found}` : `tel:${found.replace(/[^\d+]/g, '')}`;
}
