import { findBrowser } from './browser.ts';

if (!findBrowser()) {
  console.error(
    'The journeys need Chromium or Chrome: install it (on Debian "apt-get install chromium"), or name it in CHROMIUM.',
  );
  process.exit(1);
}
