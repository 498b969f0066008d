import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'chrome.exe',
];
const elsewhere = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
];

/** The machine's Chromium or Chrome, for tests and measurements; `CHROMIUM` names another one. */
export function findBrowser() {
  const onPath: string[] = (process.env['PATH'] ?? '').split(delimiter);
  const places = names.flatMap(name => onPath.map(folder => join(folder, name)));
  return process.env['CHROMIUM'] || [...places, ...elsewhere].find(place => existsSync(place));
}
