import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium } from '@playwright/test';

import { startServer } from '../sandbox/server/http.ts';
import { findBrowser } from '../tools/browser.ts';
import { expo } from '../tools/expo.ts';
import '../tools/needBrowser.ts';
import { newPhone } from './phone.ts';

/**
 * How 2,000 lesson cards scroll beside the same list of bare texts, at 2,000 points a second, in a browser of a
 * phone's size with a processor four times slower.
 */
const seconds = 20;
const speed = 2000;

const folder = mkdtempSync(join(tmpdir(), 'orivel-bench-'));
process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
expo(['export', '--platform', 'web', '--output-dir', folder], {
  env: { EXPO_PUBLIC_SANDBOX: '1', EXPO_PUBLIC_GALLERY: '1' },
});
process.env['APP_BUILD'] = folder;
const address = `http://localhost:${await startServer(0)}`;
const browser = await chromium.launch({ executablePath: findBrowser() });

console.log(`\nScrolling for ${seconds} s:`);
for (const [name, page] of [
  ['bare texts', 'plainList'],
  ['lesson cards', 'lessonList'],
] as const) {
  const { late, longest, blank, memory } = await scroll(page);
  console.log(
    `${name.padEnd(15)} ${(late * 100).toFixed(1).padStart(5)} % late frames, longest ${Math.round(longest)} ms, ` +
      `largest blank area ${Math.round(blank)} points, ${Math.round(memory)} MB at the end`,
  );
}
console.log('The bar for the cards: at most 5 % late frames, no blank area');
process.exit();

async function scroll(name: string) {
  const { page, tools } = await newPhone(browser);
  await page.goto(`${address}/?gallery=${name}`);
  await page.getByText('Lesson 3', { exact: true }).waitFor();
  await page.waitForTimeout(1000);
  const result = await page.evaluate(
    async ([duration, perSecond]) => {
      let rows = document.elementFromPoint(200, 600) as HTMLElement;
      while (rows.children.length < 6) rows = rows.parentElement as HTMLElement;
      const list = document.elementFromPoint(200, 600)?.closest('[style*="overscroll"]') as HTMLElement;
      const { top, bottom } = list.getBoundingClientRect();
      const frames: number[] = [];
      let blank = 0;
      const start = await new Promise(requestAnimationFrame);
      for (let now = start, last = start; now < start + duration * 1000; last = now) {
        now = await new Promise(requestAnimationFrame);
        frames.push(now - last);
        // The list draws the rows round what is seen, one below the other
        const drawn = [...rows.children].map(row => row.getBoundingClientRect());
        const from = Math.min(...drawn.map(row => row.top));
        const to = Math.max(...drawn.map(row => row.bottom));
        blank = Math.max(blank, from - top, bottom - to);
        list.scrollTop = ((now - start) / 1000) * perSecond;
      }
      return {
        late: frames.filter(frame => frame > 25).length / frames.length,
        longest: Math.max(...frames),
        blank,
      };
    },
    [seconds, speed] as const,
  );
  const { usedSize } = await tools.send('Runtime.getHeapUsage');
  await page.context().close();
  return { ...result, memory: usedSize / 2 ** 20 };
}
