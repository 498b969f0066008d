import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

import { expect, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function openSettings(page: Page) {
  await page.getByRole('tab', { name: 'Menu' }).click();
  await page.getByText('@orivel.example').click();
  await expect(button(page, 'Edit Profile')).toBeVisible();
}

test('a profile is changed: a refusal takes nothing away, and it is saved once', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await openSettings(page);
  await button(page, 'Edit Profile').click();
  await page.getByLabel('First Name*').fill('');
  await button(page, 'Page 2 - Social Information').click();
  await expect(page.getByText('Please enter your first name')).toBeVisible();
  await button(page, 'OK').click();
  await page.getByLabel('First Name*').fill('Maia');

  await page.getByRole('checkbox', { name: 'Default Postal Address' }).click();
  const postal = page.getByRole('group', { name: 'Postal Address' });
  await expect(postal.getByLabel('Town or City')).toHaveValue('Bristol');
  await postal.getByLabel('Town or City').fill('Bath');
  await page.getByRole('button', { name: /^Time Zone/ }).click();
  await page.getByLabel('Search for a time zone').fill(' PARIS ');
  await button(page, 'Europe/Paris').click();
  await button(page, 'Select Profile Picture').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Photo Gallery').click();
  await (await chooser).setFiles('sandbox/files/people/elena.jpg');
  await button(page, 'Next').click();
  await page.getByLabel('Website Link').fill('https://maia.example');

  await sandbox.next('edit_member_profile', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await sandbox.next('edit_member_profile', { lateBy: 500 });
  await button(page, 'Submit').dblclick();
  await expect(button(page, 'Copy Referral Id')).toBeVisible();

  const sent = await sandbox.requests('edit_member_profile');
  expect(sent.map(({ code }) => code)).toEqual([500, 200]);
  expect(sent[1]?.body).toMatchObject({
    first_name: 'Maia',
    city: 'Bristol',
    country: 'GB',
    time_zone: 'Europe/Paris',
    website_link: 'https://maia.example',
    is_postal_address_same: 'false',
  });
  expect(JSON.stringify(sent[1]?.body)).toContain('Bath');
  await button(page, 'Back').click();
  await expect(page.getByText('Maia Hart')).toBeVisible();
});

test('a new password ends the other sessions, or all of them', async ({ startAs, sandbox, browser }) => {
  const phone = await startAs('maya', await browser.newPage());
  const page = await startAs('maya');
  await openSettings(page);
  const change = async (password: string, again = password) => {
    await button(page, 'Change Password').click();
    await page.getByPlaceholder('New Password*').fill(password);
    await page.getByPlaceholder('Confirm Password*').fill(again);
  };
  await change('four', 'five!');
  await button(page, 'Save').click();
  await expect(page.getByText('Password must be at least 5 character long')).toBeVisible();
  await button(page, 'OK').click();
  await page.getByPlaceholder('New Password*').fill('five!');
  await button(page, 'Save').click();
  await expect(page.getByText('Password changed successfully')).toBeVisible();
  await button(page, 'OK').click();
  await phone.getByRole('tab', { name: 'Community' }).click();
  await expect(phone.getByText(/You are not authorized/)).toBeVisible();

  await change('seventh heaven');
  await page.getByRole('radio', { name: 'Logout from all devices' }).click();
  await button(page, 'Save').click();
  await button(page, 'OK').click();
  await expect(page.getByPlaceholder('Password')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeHidden();
  expect(await sandbox.requests('member_change_password')).toHaveLength(2);
});

test('a deleted account leaves nothing on the device', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Support').click();
  await button(page, 'New ticket').click();
  await page.getByLabel('Subject *').fill('A secret');
  const drafts = () => page.evaluate(() => Object.keys(localStorage).filter(key => key.includes('maya')));
  await expect.poll(drafts).toHaveLength(1);

  await page.getByRole('tab', { name: 'Menu' }).click();
  await openSettings(page);
  await button(page, 'Delete your account').click();
  await expect(page.getByText('your journals, memories and affirmations')).toBeVisible();
  await sandbox.next('delete/account', { refuse: { code: 500, message: 'Not now' } });
  for (const answer of ['No', 'Yes', 'Yes']) {
    await button(page, 'DELETE').click();
    await button(page, answer).click();
    if (answer === 'Yes') await button(page, 'OK').click();
  }
  await expect(button(page, 'DELETE')).toBeHidden();
  expect((await sandbox.requests('delete/account')).map(({ code }) => code)).toEqual([500, 200]);
  await expect.poll(drafts).toEqual([]);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeHidden();
});

test('notifications are chosen once the device allows them', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  const allow = (notices: string) =>
    page.evaluate(value => {
      document.documentElement.dataset['notices'] = value;
      document.dispatchEvent(new Event('visibilitychange'));
    }, notices);
  await allow('off');
  await openSettings(page);
  await button(page, 'Notifications').last().click();
  await expect(button(page, 'Open Settings')).toBeVisible();
  await allow('on');
  await page.getByRole('switch', { name: /^Meditation/ }).click();
  await page.getByLabel('Evening Reminder*').fill('19:30');
  await sandbox.next('update_notification_settings', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Update').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Update').click();
  await expect(page.getByText('Notification Settings Updated Successfully')).toBeVisible();
  const sent = await sandbox.requests('update_notification_settings');
  expect(sent.at(-1)?.body).toMatchObject({
    notification_settings: { meditation_notification: true, feed_notification: true },
    daily_kestrix_reminder_time: '07:05',
    daily_kestrix_reminder_time_evening: '19:30',
  });
});

test('a changed affiliate id is in the links from then on', async ({ startAs, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const page = await startAs('maya');
  await openSettings(page);
  await button(page, 'Change Affiliate Id').click();
  const field = page.getByLabel('Affiliate Id*');
  for (const [typed, words] of [
    ['  ', 'Affiliate Id cannot be empty.'],
    ['daniel-okoro', 'This affiliate id is already taken'],
    [' maya-bakes ', 'Affiliate Id updated successfully'],
  ] as const) {
    await field.fill(typed);
    await button(page, 'Save').click();
    await expect(page.getByText(words)).toBeVisible();
    await button(page, 'OK').click();
  }
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Affiliate Links').click();
  await page.getByLabel('Search').fill(' EDINBURGH ');
  await expect(page.getByText('Money Mindset Live')).toBeHidden();
  await page.getByRole('button', { name: /^Copy the link: Summit/ }).click();
  await page.getByRole('menuitem', { name: 'Copy Web Url' }).click();
  await expect(page.getByText('Link copied for Web')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/\/website\/.+\/maya-bakes$/);
});

/** Puts a picture of a code before the page's camera. */
async function showCode(page: Page, text: string) {
  const program = readFileSync('node_modules/zxing-wasm/dist/writer/zxing_writer.wasm');
  prepareZXingModule({ overrides: { wasmBinary: program.buffer } });
  const { svg } = await writeBarcode(text, { format: 'QRCode' });
  await page.evaluate(async drawing => {
    const image = new Image();
    image.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 400 });
    const pen = canvas.getContext('2d')!;
    const paint = () => {
      pen.fillStyle = 'white';
      pen.fillRect(0, 0, 400, 400);
      pen.drawImage(image, 50, 50, 300, 300);
    };
    setInterval(paint, 100);
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(10);
  }, svg);
}

test('a code is scanned, asked about once, and its answer read', async ({ startAs, sandbox, context }) => {
  await context.grantPermissions(['camera']);
  const page = await startAs('maya');
  await showCode(page, '{"created_for":"sale_page","slug":"orivel-evening"}');
  await openSettings(page);
  await sandbox.next('check_qrcode', { refuse: { code: 400, message: 'The desk is closed' } });
  await button(page, 'QR Scanner').click();
  await expect(page.getByText('The desk is closed')).toBeVisible();
  await page.waitForTimeout(1000); // the camera goes on seeing the code
  expect(await sandbox.requests('check_qrcode')).toHaveLength(1);
  await button(page, 'OK').click();
  await expect(page.frameLocator('iframe').getByText('row C, seat 14')).toBeVisible();
  const scans = await sandbox.ask<{ code: number; message: string }[]>('scans');
  expect(scans.map(({ code, message }) => [code, message.includes('Welcome')])).toEqual([[200, true]]);
});
