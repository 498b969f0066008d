import type { ChatThread } from './records';

/** Whether a text holds an element with its closing tag on one line. */
export const holdsHtml = (text: string) => /<([A-Za-z][A-Za-z\d]*)\b[^>]*>.*?<\/\1>/.test(text);

/** Makes bare web addresses Markdown links. Those within one, or glued to a word, stay as they are. */
export const urlify = (text: string) =>
  text.replace(/(^|[^])(https?:\/\/\S+)/g, (all, before: string, address: string) =>
    /[A-Za-z\d_(]/.test(before) ? all : `${before}[${address}](${address})`,
  );

export type Run = { text: string; isBold?: boolean; isItalic?: boolean; address?: string };

const link = /\[([^[\]]*)\]\(((?:[^\s()]|\([^\s()]*\))+)\)/;
const bold = /\*\*([^*].*?)\*\*(?!\*)/;
const italic = /\*([^*\s]|[^*\s][^*]*[^*\s])\*/;
const marks = new RegExp([link, bold, italic].map(({ source }) => source).join('|'), 'g');

/** Splits a text at its Markdown marks: bold, italic and links. Everything else stays as it was written. */
export function readMarkdown(text: string, style: Omit<Run, 'text'> = {}): Run[] {
  const runs: Run[] = [];
  let end = 0;
  for (const { 0: all, 1: title, 2: address, 3: strong, 4: slanted, index } of text.matchAll(marks)) {
    if (index > end) runs.push({ ...style, text: text.slice(end, index) });
    end = index + all.length;
    // An address is no text with marks of its own
    if (address) runs.push({ ...style, text: title || address, address });
    else if (strong) runs.push(...readMarkdown(strong, { ...style, isBold: true }));
    else if (slanted) runs.push(...readMarkdown(slanted, { ...style, isItalic: true }));
  }
  if (end < text.length) runs.push({ ...style, text: text.slice(end) });
  return runs;
}

const longest = 70;

/** The last message of a conversation in one line, without its marks and tags. */
export function previewOf({ last_message: text, message_type: kind }: ChatThread) {
  if (!text) return { image: 'Photo', audio: 'Audio', html: '', general: '' }[kind ?? 'general'];
  return text
    .replace(/<[^>]+>/g, '')
    .replaceAll('*', '')
    .replace(/[()[\]{}]/g, ' ')
    .slice(0, longest);
}
