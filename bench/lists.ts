import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium, type Page } from '@playwright/test';

import { startServer } from '../sandbox/server/http.ts';
import { findBrowser } from '../tools/browser.ts';
import { expo } from '../tools/expo.ts';
import '../tools/needBrowser.ts';
import { newPhone } from './phone.ts';

/**
 * How 2,000 lesson cards and 500 posts of the feed scroll beside a list of bare texts, at 2,000 points a second, in
 * a browser of a phone's size with a processor four times slower; and how soon a pressed heart is full.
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
for (const [name, open] of [
  ['bare texts', samples('plainList')],
  ['lesson cards', samples('lessonList')],
  ['feed', openFeed],
] as const) {
  const { late, longest, blank, memory } = await scroll(open);
  console.log(
    `${name.padEnd(15)} ${(late * 100).toFixed(1).padStart(5)} % late frames, longest ${Math.round(longest)} ms, ` +
      `largest blank area ${Math.round(blank)} points, ${Math.round(memory)} MB at the end`,
  );
}
console.log('The bar for the cards: at most 5 % late frames, no blank area');
console.log(`\nFrom the press to the full heart: ${await pressHeart()} ms; the bar is 100 ms`);
process.exit();

function samples(name: string) {
  return async (page: Page) => {
    await page.goto(`${address}/?gallery=${name}`);
    await page.getByText('Lesson 3', { exact: true }).waitFor();
  };
}

/** The feed with 500 posts of all kinds, all of them loaded. */
async function openFeed(page: Page) {
  const ask = async (command: string, body: object) => {
    const reply = await fetch(`${address}/control/${command}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });
    return ((await reply.json()) as { result: { token: string } }).result;
  };
  await ask('world', { seed: 'many' });
  const { token } = await ask('session', { memberId: 'member-maya' });
  const path = 'api/feeds/feed_list_with_pagination/v3';
  const feeds: unknown[] = [];
  for (let i = 0; i < 50; i++) {
    const reply = await fetch(`${address}/${path}?page=${i}&limit=10&feed_type=general&event=`, {
      headers: { 'x-vz-auth': token },
    });
    feeds.push(...((await reply.json()) as { feeds: unknown[] }).feeds);
  }
  await ask('next', { path, with: { feeds, total_pages: 1 } });
  await page.goto(`${address}/start/maya`);
  await page.getByRole('tab', { name: 'Community' }).click({ force: true });
  await page.getByRole('article').first().waitFor();
}

async function pressHeart() {
  const { page } = await newPhone(browser);
  await openFeed(page);
  await page.waitForTimeout(1000);
  return page.evaluate(async () => {
    const heart = [...document.querySelectorAll('[role=button]')].find(one => one.textContent === 'Like');
    const start = performance.now();
    (heart as HTMLElement).click();
    while (heart?.textContent !== 'Liked') await new Promise(requestAnimationFrame);
    return Math.round(performance.now() - start);
  });
}

async function scroll(open: (page: Page) => Promise<void>) {
  const { page, tools } = await newPhone(browser);
  await open(page);
  await page.waitForTimeout(1000);
  const result = await page.evaluate(
    async ([duration, perSecond]) => {
      let rows = document.elementFromPoint(200, 600) as HTMLElement;
      const isRow = (one?: Element) => one && getComputedStyle(one).position === 'absolute';
      while (rows.children.length < 4 || ![...rows.children].every(isRow))
        rows = rows.parentElement as HTMLElement;
      const list = document.elementFromPoint(200, 600)?.closest('[style*="overscroll"]') as HTMLElement;
      const { top, bottom } = list.getBoundingClientRect();
      const header = 500; // what stands above the rows is no blank area
      list.scrollTop = header;
      await new Promise(resolve => setTimeout(resolve, 500));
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
        list.scrollTop = header + ((now - start) / 1000) * perSecond;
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
