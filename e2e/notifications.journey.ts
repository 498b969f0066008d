import type { Page } from '@playwright/test';

import { expect, type Sandbox, test } from './test.ts';

const notice = (page: Page, text: string) => page.locator('[data-notice]', { hasText: text });
const bell = (page: Page) => page.getByRole('button', { name: 'Notifications' });
const row = (page: Page, text: string) => page.getByRole('button', { name: text });
/** The count stands beside the button. */
const count = (page: Page) => bell(page).locator('..');
const badge = (page: Page) => page.locator('html').getAttribute('data-badge');

const comment = (number: number | string) => ({
  to: 'member-maya',
  from: 'member-daniel',
  notification_type: 'add_comment',
  notification_title: `Comment ${number}`,
  feeds: { _id: 'post-proud' },
});

/** Opens a payment notice, whose page has the bell. */
async function openPayment(page: Page, sandbox: Sandbox) {
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible();
  await expect.poll(() => sandbox.ask<boolean>('isOnline', { memberId: 'member-maya' })).toBe(true);
  await sandbox.ask('notify', {
    to: 'member-maya',
    notification_type: 'payment_failed',
    notification_title: 'A payment failed',
    detailed_description: '<p>Your card was refused</p>',
  });
  await notice(page, 'A payment failed').click();
  await expect(page.getByText('Your card was refused')).toBeVisible();
}

test('a comment of another member raises the bell, and its row leads to the post', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openPayment(page, sandbox);
  await expect(count(page)).toHaveText('5');
  await sandbox.ask('notify', comment('from Daniel'));
  await expect(count(page)).toHaveText('6');
  await bell(page).click();
  await expect(page.getByText('You have 6 unread notifications')).toBeVisible();
  // It came as an event and as a push: the app's icon counts it once
  expect(await badge(page)).toBe('6');
  await sandbox.next('read_notification_by_id', { lateBy: 300 });
  await row(page, 'Comment from Daniel').click();
  await expect(page.getByRole('tab', { name: 'Community', selected: true })).toBeVisible();
  await expect.poll(() => badge(page)).toBe('5');
});

test('a pressed notice that started the app is followed and counted once', async ({ page, sandbox }) => {
  await sandbox.ask('world', { seed: 'empty' });
  await sandbox.ask('notify', comment(1));
  await sandbox.ask('notify', comment(2));
  const { token } = await sandbox.ask<{ token: string }>('session', { memberId: 'member-maya' });
  const list = await fetch(`${sandbox.address}/api/feeds/notification_list_with_pagination?page=0&limit=1`, {
    headers: { 'x-vz-auth': token },
  });
  const { notification_array } = (await list.json()) as { notification_array: { _id: string }[] };
  const data = { type: 'payment_failed', notification_id: notification_array[0]!._id };
  await page.goto(`${sandbox.address}/start/maya?push=${JSON.stringify({ id: 'push-1', data })}`);
  await expect(page.getByText('Notification Detail')).toBeVisible();
  await expect(count(page)).toHaveText('1');
  // One to mark it, one of the page that shows its text
  expect(await sandbox.requests('read_notification_by_id')).toHaveLength(2);
});

test('rows are read and deleted one by one and all together, over several pages', async ({
  page,
  sandbox,
  startAs,
}) => {
  await sandbox.ask('world', { seed: 'empty' });
  for (let i = 1; i <= 24; i += 1) await sandbox.ask('notify', comment(i));
  await startAs('maya');
  await openPayment(page, sandbox);
  await bell(page).click();
  await expect(page.getByText('You have 24 unread notifications')).toBeVisible();

  const choose = async (title: string, option: string) => {
    await page
      .getByRole('group', { name: title, exact: true })
      .getByRole('button', { name: 'Options' })
      .click();
    await page.getByRole('button', { name: option, exact: true }).click();
    await expect(page.getByRole('button', { name: option, exact: true })).toBeHidden();
  };
  // Chosen again before the answer is there: one request, one less
  await sandbox.next('read_notification_by_id', { lateBy: 1500, without: ['notification'] });
  await choose('Comment 24', 'Mark as Read');
  await choose('Comment 24', 'Mark as Read');
  await expect(page.getByText('You have 23 unread notifications')).toBeVisible();
  expect(await sandbox.requests('read_notification_by_id')).toHaveLength(3);

  await sandbox.next('delete_member_notification', { refuse: { code: 500, message: 'Not now' } });
  await choose('Comment 23', 'Delete');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  for (const number of [23, 22, 20]) {
    await choose(`Comment ${number}`, 'Delete');
    await expect(row(page, `Comment ${number}`)).toBeHidden();
  }
  await expect(page.getByText('You have 20 unread notifications')).toBeVisible();

  const seen = new Set<string>();
  await expect(async () => {
    for (const text of await page.getByText(/^Comment \d+$/).allTextContents()) seen.add(text);
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 300);
    expect(seen.size).toBe(21);
  }).toPass();
  expect(seen).not.toContain('Comment 22');

  await page.getByRole('button', { name: 'Mark all as read' }).click();
  await expect(page.getByText('You have 0 unread notifications')).toBeVisible();
  await page.getByRole('button', { name: 'Delete all' }).click();
  await page.getByRole('button', { name: 'CANCEL' }).click();
  await expect(row(page, 'Comment 1').last()).toBeVisible();
  await page.getByRole('button', { name: 'Delete all' }).click();
  await page.getByRole('button', { name: 'AGREE' }).click();
  await expect(page.getByText('No Notifications found')).toBeVisible();
});
