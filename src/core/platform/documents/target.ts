/** A text as the name of a file or folder. */
export const fileName = (text: string) => text.replace(/[\\/:*?"<>|]/g, ' ').trim();

/**
 * The folders and the name of a download: "Programmes/Calm/Workbook" from an address that ends in ".pdf" is
 * Workbook.pdf in Programmes/Calm. Titles come from the server: none of them leads out of the folder.
 */
export function downloadTarget(address: string, target: string) {
  const parts = target
    .split('/')
    .map(fileName)
    .filter(part => !/^\.*$/.test(part));
  const last = address.split(/[?#]/)[0]?.split('/').at(-1) ?? '';
  const ending = last.includes('.') ? `.${fileName(last.split('.').at(-1) ?? '')}` : '';
  return { folder: parts.slice(0, -1).join('/'), name: (parts.at(-1) ?? 'File') + ending };
}
