import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const journey = (page: Page) => page.getByText('ORIVEL JOURNEY');

/** How far things have moved on the page without the member's doing. */
const movement = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>(resolve => {
        let sum = 0;
        new PerformanceObserver(list => {
          for (const entry of list.getEntries()) sum += (entry as PerformanceEntry & { value: number }).value;
        }).observe({ type: 'layout-shift', buffered: true });
        setTimeout(() => resolve(sum), 500);
      }),
  );

test('the home is there at once, as it was last time, and stands still while it loads', async ({
  startAs,
  sandbox,
}) => {
  await sandbox.next('client_dashboard', { refuse: { code: 500, message: 'We are back in a minute' } });
  const page = await startAs('maya');
  await expect(page.getByText('We are back in a minute')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Try again').click();
  await expect(journey(page)).toBeVisible();
  await expect(page.getByText('1.25K')).toBeVisible();
  const kept = () => page.evaluate(() => localStorage.getItem('@home'));
  await expect.poll(kept).not.toBeNull();

  // As if its author had written a post anew since
  await page.evaluate(() => {
    const home = localStorage.getItem('@home') ?? '';
    localStorage.setItem('@home', home.replaceAll('I am still shaking', 'I am still smiling'));
  });

  await sandbox.ask('member', { memberId: 'member-maya', coins_count: 2000 });
  await sandbox.next('client_dashboard', { lateBy: 4000 });
  await page.reload();
  await expect(page.getByText('1.25K')).toBeVisible();
  await expect(page.getByText('I am still smiling')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Coins 2K' })).toBeVisible();
  await expect(page.getByText('I am still shaking')).toBeVisible();
  expect(await movement(page)).toBeLessThan(0.02);

  await sandbox.ask('endSessions', { memberId: 'member-maya' });
  await page.reload();
  await expect.poll(kept).toBeNull();
});

test('what is written today shows as done when the member comes back, and not on the next day', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  const meditation = page.getByRole('button', { name: 'Meditation' });
  await expect(meditation.getByRole('img', { name: 'Not done yet' })).toBeVisible();
  await meditation.click();
  for (const line of [1, 2, 3]) await page.getByRole('textbox', { name: `Line ${line}` }).fill('Quiet');
  await button(page, 'Save').click();
  await expect(page.getByRole('alertdialog').or(page.getByRole('dialog'))).toBeVisible();
  await page
    .getByRole('button', { name: /^(ok|close)$/i })
    .first()
    .click();
  await button(page, 'Back').click();
  await expect(meditation.getByRole('img', { name: 'Done', exact: true })).toBeVisible();

  await sandbox.next('client_dashboard', { refuse: { code: 500 } });
  await page.clock.setFixedTime(new Date(Date.now() + 86_400_000));
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(meditation.getByRole('img', { name: 'Not done yet' })).toBeVisible();
});

test('an event is bought once: the button waits, and every page shows it at once', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  const buy = button(page, 'Save my place').first();
  await sandbox.next('token_generate', { refuse: { code: 500, message: 'No' } });
  await buy.click();
  await expect.poll(() => sandbox.requests('token_generate')).toHaveLength(1);
  await expect(buy).toBeEnabled();

  await page.getByText('Summit Weekend in Edinburgh', { exact: true }).click();
  const place = button(page, 'Save my place').last();
  await sandbox.next('token_generate', { lateBy: 400 });
  await place.dblclick();
  const sale = page.locator('iframe').last().contentFrame();
  // The server may know of the purchase later than the member
  await sandbox.next('client_dashboard', { lateBy: 1500 });
  await sale.getByText('Pay by card').click();
  await page.getByRole('button', { name: 'ok' }).click();
  await expect(button(page, 'Already Subscribed').last()).toBeVisible();
  await button(page, 'Back').click();
  await expect(button(page, 'Already Subscribed')).toHaveCount(2);
  expect(await sandbox.requests('token_generate')).toHaveLength(2);
  await expect.poll(() => sandbox.requests('client_dashboard')).toHaveLength(2);

  await button(page, 'View all: upcoming events').click();
  await expect(button(page, 'Already Subscribed').last()).toBeDisabled();
  await expect(page.getByText('Open Evening').last()).toBeVisible();
});

test('an event that was paid at the bank is no longer for sale when the member comes back', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  const summit = 'summit-weekend';
  await page.getByText('Summit Weekend in Edinburgh', { exact: true }).click();
  await button(page, 'Save my place').last().click();
  const opening = page.waitForEvent('popup');
  await page.locator('iframe').last().contentFrame().getByText('Pay by bank').click();
  await (await opening).close();
  await button(page, 'Back').last().click();
  await expect(button(page, 'Save my place').last()).toBeEnabled();

  const { token } = await sandbox.ask<{ token: string }>('session', { memberId: 'member-maya' });
  await page.request.post(`${sandbox.address}/website/${summit}?session=${token}`);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(button(page, 'Already Subscribed').last()).toBeVisible();
});

test('the ranking of another level comes on request, and everybody of a level in a sheet', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  const erik = page.getByText('Erik Johansson');
  await expect(page.getByText('85.', { exact: true })).toBeVisible();
  await sandbox.next('by_badge_level', { refuse: { code: 500 } });
  await page.getByRole('tab', { name: 'BRANNIC' }).click();
  await button(page, 'Try again').click();
  await expect(erik).toBeVisible();
  await sandbox.next('by_badge_level', { lateBy: 800 });
  await page.getByRole('tab', { name: 'VELTRA' }).click();
  await page.getByRole('tab', { name: 'BRANNIC' }).click();
  await expect(erik).toBeVisible();
  await page.waitForTimeout(900); // the late answer for the other level
  await expect(erik).toBeVisible();

  await page.getByRole('tab', { name: 'KESTRIX' }).click();
  await button(page, 'View all: coins leaderboard').click();
  const sheet = page.getByRole('dialog', { name: 'Coins leaderboard' });
  await expect(sheet.getByText('4.', { exact: true })).toBeVisible();
  await sheet.getByText('10.', { exact: true }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(sheet.getByText('124.', { exact: true })).toBeAttached({ timeout: 500 });
  }).toPass();
  expect(await sandbox.requests('community_level/members')).toHaveLength(3);
});

test('missions and quests open where the member is in them, with the way back through their level', async ({
  startAs,
}) => {
  const page = await startAs('maya');
  await button(page, 'Go To Mission').click();
  await expect(page.getByRole('heading', { name: 'Money Mindset' })).toBeVisible();
  const home = () => page.getByRole('tab', { name: 'Mission Control' }).click();
  for (const [name, sign, leave] of [
    ['Go To Quest', 'Live Chat', 'Back'],
    ['Join this quest', 'Quest Duration', 'Close'],
  ] as const) {
    await home();
    await button(page, name).click();
    await expect(page.getByText(sign).first()).toBeVisible();
    await button(page, leave).first().click();
    await expect(page.getByText('Calm Mornings')).toBeVisible();
  }
  await home();
  await button(page, 'See the plans').first().click();
  await expect(page.getByRole('tab')).toHaveCount(0);
});

test('a new member is led to the first mission', async ({ startAs, sandbox }) => {
  await sandbox.ask('world', { seed: 'empty' });
  const page = await startAs('maya');
  await button(page, 'Start Your Mission!').click();
  await expect(button(page, 'Start this mission')).toBeVisible();
});

/** Safari's way: what is copied once an answer is there has come too late. */
const copyOnlyForPresses = (page: Page) =>
  page.evaluate(() => {
    let isPress = false;
    const begin = () => {
      isPress = true;
      setTimeout(() => (isPress = false));
    };
    addEventListener('click', begin, true);
    Object.assign(document, { execCommand: () => isPress });
    for (const name of ['write', 'writeText'] as const) {
      const copy = Clipboard.prototype[name] as (content: unknown) => Promise<void>;
      Clipboard.prototype[name] = function (this: Clipboard, content: unknown) {
        return isPress ? copy.call(this, content) : Promise.reject(new Error('No press'));
      };
    }
  });

test('links to recommend are copied, and say so only then', async ({ startAs, sandbox, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const page = await startAs('maya');
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  await copyOnlyForPresses(page);
  const summit = page.getByRole('button', { name: 'Copy the link: Summit Weekend' });
  await sandbox.next('branch_code', { refuse: { code: 500, message: 'Not now' } });
  for (const answer of ['Not now', 'Link copied for Mobile app']) {
    await expect(summit).toHaveText('Copy');
    await summit.click();
    await page.getByText('Copy App Link').click();
    await expect(page.getByText(answer)).toBeVisible();
    await button(page, 'OK').click();
  }
  await expect(summit).toHaveText('Copied');
  expect(await copied()).toMatch(/app\/summit-weekend$/);
  await summit.click();
  await page.getByText('Copy Web Link').click();
  await expect.poll(copied).toMatch(/summit-weekend\/maya-hart$/);
});

test('a link that would credit nobody is not copied', async ({ startAs, sandbox }) => {
  await sandbox.ask('member', { memberId: 'member-maya', affiliate_url_name: '' });
  const page = await startAs('maya');
  await page.getByRole('button', { name: 'Copy the link: Summit Weekend' }).click();
  await page.getByText('Copy Web Link').click();
  await expect(page.getByText('Not Copied')).toBeVisible();
});

test('a member without Mission Control is welcomed', async ({ startAs, sandbox }) => {
  await sandbox.ask('menu', { value: 'mission_control', is_access: false });
  await sandbox.next('content_setting', { refuse: { code: 500, message: 'Not now' } });
  const page = await startAs('maya');
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Try again').click();
  await expect(page.getByText('it is good to have you here')).toBeVisible();
  await expect(page.locator('iframe')).toBeVisible();
});
