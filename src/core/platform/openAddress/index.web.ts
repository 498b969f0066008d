import { showAlert } from '../../feedback';
import { notValid, outsideAddress } from './address';
import type { Opening, OpenOutside } from './types';

export { webAddress } from './address';

export const openOutside: OpenOutside = async given => {
  // No "await" before a known address is opened: with it the press would be over
  if (typeof given === 'string') return open(given);
  const page = openPage();
  showWaiting(page);
  let address: string | undefined;
  try {
    address = await given;
  } finally {
    if (!address) page?.close();
  }
  if (!address || page?.closed) return { isOpen: false };
  return open(address, page);
};

/** The same, for what tells nobody when it fails. */
export const gotoURL = (text: string) =>
  void openOutside(text).then(({ problem }) => problem && console.log('error opening URL'));

/** Opens it in this page or in a new one. */
function open(address: string, page?: Window | null): Opening | Promise<Opening> {
  const url = outsideAddress(address);
  if (!url || !/^http/i.test(url)) {
    page?.close();
    // A mail or a call takes no page
    if (url) window.location.assign(url);
    return url ? { isOpen: true } : notValid;
  }
  if (page) page.location.replace(url);
  return page || openPage(url) ? { isOpen: true } : ask(url);
}

/** A new page that can't reach the app; none where the browser keeps it closed. */
function openPage(url = '') {
  const page = window.open(url, '_blank');
  if (page) page.opener = null;
  return page;
}

const ask = (url: string) =>
  new Promise<Opening>(resolve => {
    const press = () =>
      resolve(
        openPage(url) ? { isOpen: true } : { isOpen: false, problem: 'Your browser keeps this page closed' },
      );
    showAlert('Open the page', 'It opens beside the app.', [
      { text: 'Cancel', onPress: () => resolve({ isOpen: false }) },
      { text: 'Open', onPress: press },
    ]);
  });

/** In the app's own colours, until the address is there. */
function showWaiting(page: Window | null) {
  if (!page) return;
  page.document.title = 'Orivel';
  page.document.body.style.cssText = 'background:#000;color:#fff;font:16px sans-serif;padding:20px';
  page.document.body.textContent = 'One moment…';
}
