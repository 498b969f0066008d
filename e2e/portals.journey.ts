import type { Page } from '@playwright/test';

import { coverByKeyboard, expect, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
/** It is called by all that it says. */
const card = (page: Page, title: string) => page.getByRole('button', { name: new RegExp(title) }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const comment = (page: Page, author: string) =>
  page.getByRole('group', { name: `Comment of ${author}` }).last();

async function openPortal(page: Page, title = 'The Calm Summit') {
  await tab(page, 'Menu').click();
  await page.getByText('Event Portals', { exact: true }).click();
  await card(page, title).click();
}

test('portals: a failed list, closed ones, and a page that is asked for again', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await sandbox.next('get_member_event/v1', { refuse: { code: 500, message: 'Not now' } });
  await tab(page, 'Menu').click();
  await page.getByText('Event Portals', { exact: true }).click();
  await button(page, 'OK').click();
  await expect(page.getByText('No data found!')).toBeHidden();
  await button(page, 'Try again').click();

  const closed = 'For coaches in their second year of training, and for those who accompany them';
  await expect(card(page, closed)).toBeDisabled();
  await card(page, 'The Inner Circle').click();
  await expect(page.getByText('Six evenings, twelve people')).toBeVisible();
  const outside = 'https://orivel.example/**';
  await page.context().route(outside, route => route.fulfill({ body: route.request().url() }));
  const opened = page.waitForEvent('popup');
  await button(page, 'Talk to us').click();
  await expect((await opened).getByText('website/book-call')).toBeVisible();
  await button(page, 'Back').click();

  await sandbox.next('get_member_event_detail', { refuse: { code: 500, message: 'Not now' } });
  await card(page, 'The Calm Summit').click();
  await button(page, 'OK').click();
  await button(page, 'Try again').click();
  await expect(page.getByText('Countdown Timer')).toBeVisible();
});

test('a live event: its questions, its sale page, its chat and its community', async ({
  startAs,
  sandbox,
  browser,
}) => {
  const page = await startAs('maya');
  const daniel = await (await browser.newContext({ viewport: { width: 390, height: 844 } })).newPage();
  await startAs('daniel', daniel);
  await openPortal(page);
  await openPortal(daniel);

  await button(page, 'Ask the speakers').click();
  await expect(page.getByRole('textbox').first()).toBeVisible();
  expect((await sandbox.requests('questionnaire/get_configration'))[0]?.body).toMatchObject({
    created_for: 'kestrix_event_video',
    created_for_id: 'video-summit',
  });
  await button(page, 'Back').click();

  for (const one of [page, daniel]) await button(one, 'Live Chat').click();
  await button(page, 'Write a comment...*').click();
  await page.getByRole('textbox', { name: 'Write a comment' }).fill('Hello from the kitchen');
  await button(page, 'Send').dblclick();
  await expect(comment(daniel, 'Maya Hart')).toContainText('Hello from the kitchen');
  await expect(comment(daniel, 'Maya Hart').getByRole('button', { name: 'More' })).toBeHidden();
  await comment(daniel, 'Maya Hart').getByText('Like', { exact: true }).click();
  await expect(comment(page, 'Maya Hart').getByRole('button', { name: 'Liked by 1' })).toBeVisible();
  await expect(page.getByText('Hello from the kitchen')).toHaveCount(1);

  // Nobody leaves a portal's room: what is said elsewhere does not belong here
  const elsewhere = { _id: 'other', message: 'Said elsewhere', video_id: 'video-other', replies: [] };
  const told = { event: 'live_event_message_receiver', payload: { comment_id: elsewhere } };
  await sandbox.ask('emit', { memberId: 'member-maya', ...told });
  await comment(page, 'Maya Hart').getByRole('button', { name: 'More' }).click();
  await page.getByText('Delete', { exact: true }).click();
  await button(page, 'OK').click();
  await expect(daniel.getByText('Hello from the kitchen')).toBeHidden();
  await expect(page.getByText('Said elsewhere')).toBeHidden();

  await tab(page, 'COMMUNITY').click();
  await expect(page.getByText('Is there a quiet room?')).toBeVisible();
  await expect(page.getByText('London. The sound is very good.')).toBeHidden();

  await button(page, 'Back').click();
  await card(page, 'A weekend in the hills').click();
  await sandbox.next('token_generate', { refuse: { code: 500, message: 'Not now' } });
  const begun = page.waitForEvent('popup');
  await button(page, 'Come along in autumn').click();
  await expect(page.getByText('Not now')).toBeVisible();
  expect((await begun).isClosed(), 'an empty page is left behind').toBe(true);
  await button(page, 'OK').click();
  const opened = page.waitForEvent('popup');
  await button(page, 'Come along in autumn').click();
  await expect((await opened).getByText('Yours for £49, Maya.')).toBeVisible();
});

test('the chat of a live event: a refused picture costs nothing, and an answer waits for its words', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('daniel');
  await openPortal(page);
  await button(page, 'Live Chat').click();

  // A picture that the server refuses costs nothing that is written, and no session
  await sandbox.next('update_image_on_s3_for_chat', { refuse: { code: 401, message: 'No pictures now' } });
  await button(page, 'Attach a picture').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Gallery').click();
  await (await chooser).setFiles('sandbox/files/people/daniel.jpg');
  const field = page.getByRole('textbox');
  await field.fill('My view');
  await button(page, 'Send').click();
  await expect(page.getByText('No pictures now')).toBeVisible();
  await button(page, 'OK').click();
  await sandbox.next('update_image_on_s3_for_chat', { lateBy: 3000 });
  await button(page, 'Send').click();
  await field.fill('My view. More');
  await expect(comment(page, 'Daniel Okoro')).toContainText('My view');
  await expect(field).toHaveValue('. More');
  await field.fill('');

  // Without a word the dialog leaves with the keyboard, and the next words still answer
  await page.keyboard.press('Escape');
  await comment(page, 'Maya Hart').getByText('Reply').click();
  await expect(page.getByText('Answering Maya')).toBeVisible();
  await coverByKeyboard(page, 300);
  await coverByKeyboard(page, 0);
  await expect(field).toBeHidden();
  await button(page, 'Write a reply...*').click();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Write a comment...*')).toBeVisible();
});

test('the videos of a portal: one after the other, with what was said about them', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await openPortal(page);
  await button(page, 'Categories').click();
  await page.getByText('The first day', { exact: true }).click();
  const heading = (name: string) => page.getByRole('heading', { name, exact: true }).last();
  await expect(heading('The opening hour')).toBeVisible();

  await button(page, 'Chat').click();
  await expect(page.getByText('Good morning, everybody!').first()).toBeVisible();
  await expect(page.getByText('Like', { exact: true })).toBeHidden();
  await expect(page.getByText('Write a comment...*')).toBeHidden();
  await page.getByText('Written on the first day (2)', { exact: true }).hover();
  await page.getByRole('button', { name: 'Liked by 3' }).first().click();
  await expect(page.getByRole('dialog', { name: 'Likes' }).getByText(/ at \d\d:\d\d [AP]M$/)).toHaveCount(3);
  await page.keyboard.press('Escape');
  await page.getByText('Written on the first day (2)', { exact: true }).hover();
  const last = page.getByText('Written on the first day (45)');
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(last).toBeVisible({ timeout: 300 });
  }).toPass();
  const pages = (await sandbox.requests('existing_chat/list')).map(({ path }) => /page=(\d)/.exec(path)?.[1]);
  expect(pages).toEqual(['0', '1', '2']);
  await button(page, 'Close the chat').click();

  await button(page, 'Videos').click();
  await page.getByText('Notes of the first day', { exact: true }).click();
  await expect(page.getByText('Sit down before you are tired.')).toBeVisible();
  await expect(page.getByText('Written down by Elena, who was there.')).toHaveCount(1);

  // The answer of a category that the member has left again changes nothing
  await sandbox.next('get_member_event_detail_for_member', { lateBy: 1500 });
  await button(page, 'Videos').click();
  await tab(page, 'Days').click();
  await page.getByText('The evening', { exact: true }).click();
  await expect(page.getByText('No data found!')).toBeVisible();
  await button(page, 'Videos').click();
  await tab(page, 'Days').click();
  await page.getByText(/^The second day/).click();
  await expect(heading('The walk without a phone')).toBeVisible();
});
