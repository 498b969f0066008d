import type { Copied } from './types';

/** Throws when that fails. */
export async function write(text: Copied) {
  const content = Promise.resolve(text).then(known => new Blob([known], { type: 'text/plain' }));
  content.catch(() => {}); // told below
  try {
    await navigator.clipboard.write([new ClipboardItem({ 'text/plain': content })]);
  } catch {
    copySelection(await text);
  }
}

/** The older way, for pages that may not use the clipboard: nothing newer takes its place there. */
function copySelection(text: string) {
  const field = document.createElement('textarea');
  field.value = text;
  field.readOnly = true; // brings up no keyboard
  document.body.append(field);
  field.select();
  const isCopied = (document as { execCommand: (name: 'copy') => boolean }).execCommand('copy');
  field.remove();
  if (!isCopied) throw new Error('The browser does not copy');
}
