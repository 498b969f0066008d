import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium, type Page } from '@playwright/test';

import { startServer } from '../sandbox/server/http.ts';
import { findBrowser } from '../tools/browser.ts';
import { expo } from '../tools/expo.ts';
import '../tools/needBrowser.ts';

/** What React does when nobody asks it to, and for one key or one tap. Counts hold on any machine, however busy. */
const folder = mkdtempSync(join(tmpdir(), 'orivel-bench-'));
process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
const build = process.env['APP_BUILD'];
if (!build)
  expo(['export', '--platform', 'web', '--output-dir', folder], { env: { EXPO_PUBLIC_SANDBOX: '1' } });
process.env['APP_BUILD'] = build ?? folder;
const address = `http://localhost:${await startServer(0)}`;
const browser = await chromium.launch({ executablePath: findBrowser() });
const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
await context.addInitScript(countDrawings);
const page = await context.newPage();

const measures: [what: string, most: number, count: () => Promise<number>][] = [
  ['commits of a home that rests, in 4 s', 0, async () => (await during(page, () => {}, 4000)).commits],
  [
    // The heart shows at once, the new count with the answer
    'drawings for each step of a like in the feed',
    60,
    async () => {
      await page.getByRole('tab', { name: 'Community' }).click();
      const like = page.getByRole('button', { name: 'Like', exact: true }).first();
      await like.waitFor();
      return (await during(page, () => like.click())).most;
    },
  ],
  [
    'drawings for a key in the comment box',
    40,
    async () => {
      await page.getByRole('button', { name: 'Comment', exact: true }).first().click();
      const box = page.getByPlaceholder('Write a comment...');
      await box.fill('A');
      return (await during(page, () => box.press('b'))).drawings;
    },
  ],
];

await page.goto(`${address}/start/maya`);
await page.getByText('COMMUNITY').waitFor();
console.log('\nWhat React does:');
for (const [what, most, count] of measures) {
  const found = await count();
  console.log(
    `${what.padEnd(46)} ${String(found).padStart(4)}  at most ${most}${found > most ? '  TOO MANY' : ''}`,
  );
}
process.exit();

type Counts = { commits: number; drawings: number /** In one commit. */; most: number };

/** What is counted from an action until a while after it, on a page that has come to rest. */
async function during(on: Page, act: () => unknown, time = 1500): Promise<Counts> {
  await on.waitForTimeout(3000);
  await on.evaluate(() => Object.assign(window, { counts: { commits: 0, drawings: 0, most: 0 } }));
  await act();
  await on.waitForTimeout(time);
  return on.evaluate(() => (window as unknown as { counts: Counts }).counts);
}

/** Runs in the page, before React: it reports each commit to whoever stands where its developer tools would. */
function countDrawings() {
  type Fiber = { tag: number; flags: number; child?: Fiber; sibling?: Fiber; alternate?: Fiber };
  const counts = { commits: 0, drawings: 0, most: 0 };
  const components = new Set([0, 1, 11, 14, 15]); // functions, classes, and both behind a ref or a memo
  const performedWork = 1;
  const drawnIn = (parent: Fiber): number => {
    if (parent.alternate && parent.alternate.child === parent.child) return 0; // nothing has changed below
    let sum = 0;
    for (let one = parent.child; one; one = one.sibling)
      sum += Number(components.has(one.tag) && (one.flags & performedWork) > 0) + drawnIn(one);
    return sum;
  };
  Object.assign(window, {
    counts,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      renderers: new Map(),
      inject: () => 1,
      onCommitFiberUnmount() {},
      onPostCommitFiberRoot() {},
      onCommitFiberRoot(_: number, { current }: { current: Fiber }) {
        const now = (window as unknown as { counts: typeof counts }).counts;
        now.commits += 1;
        const drawn = drawnIn(current);
        now.drawings += drawn;
        now.most = Math.max(now.most, drawn);
      },
    },
  });
}
