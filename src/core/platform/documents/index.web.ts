import { downloadTarget } from './target';
import type { DownloadDocument, OpenPdf, SavePdf } from './types';

/** A browser's dialog for printing also saves as PDF. The page lies in a frame in which nothing can run. */
export const savePdf: SavePdf = html =>
  new Promise(resolve => {
    const frame = document.createElement('iframe');
    frame.setAttribute('sandbox', 'allow-same-origin allow-modals');
    frame.setAttribute('aria-hidden', 'true');
    frame.style.cssText = 'position:fixed;width:0;height:0;border:0';
    frame.srcdoc = html;
    frame.onload = () => {
      frame.contentWindow?.addEventListener('afterprint', () => frame.remove());
      frame.contentWindow?.print();
      resolve({});
    };
    document.body.append(frame);
  });

export const openPdf: OpenPdf = async () => 'There is no file to open';

/** A browser has its own place for downloads, without folders. */
export const downloadDocument: DownloadDocument = async (address, target) => {
  try {
    const reply = await fetch(address);
    if (!reply.ok) return false;
    const href = URL.createObjectURL(await reply.blob());
    Object.assign(document.createElement('a'), {
      href,
      download: downloadTarget(address, target).name,
    }).click();
    setTimeout(() => URL.revokeObjectURL(href), 60_000);
    return true;
  } catch {
    return false;
  }
};
