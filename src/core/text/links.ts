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

function addressOf(found: string) {
  if (/^https?:/i.test(found)) return found;
  if (/^www\./i.test(found)) return `https://${found}`;
  return found.includes('@') ? `mailto:${found}` : `tel:${found.replace(/[^\d+]/g, '')}`;
}
