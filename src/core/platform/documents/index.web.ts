import type { OpenPdf, SavePdf } from './types';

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
