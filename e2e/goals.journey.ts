import type { Page } from '@playwright/test';

import { expect, openTool, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const confirm = (page: Page) => button(page, 'OK').click();
const pick = async (page: Page, ...photos: string[]) => {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Photo Gallery').click();
  await (await chooser).setFiles(photos.map(photo => `sandbox/files/photos/${photo}.jpg`));
};

test('a goal statement is written, saved, replied to and printed', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  await page.addInitScript(() => {
    window.print = () => {};
  });
  await openTool(page, 'Goal Statement');
  const answerTo = (question: string) => page.getByRole('textbox', { name: question });
  const who = answerTo('Who else is better off because you got there?');

  // What is typed outlives a refused save, and the way to another screen
  await button(page, 'Who else is better off because you got there?').click();
  await who.fill('My sister');
  await sandbox.next('update_goal_statement_question', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Save & Next').nth(1).click();
  await confirm(page);
  await page.getByRole('tab', { name: 'Daily' }).click();
  await openTool(page, 'Goal Statement');
  await expect(page.getByText('Not saved yet')).toBeVisible();
  await button(page, 'Who else is better off because you got there?').click();
  await expect(who).toHaveValue('My sister');
  await button(page, 'Save & Next').nth(1).click();
  await expect(page.getByText('Not saved yet')).toBeHidden();

  // One answer is still missing
  await button(page, 'Save & Submit').click();
  await expect
    .poll(async () => (await sandbox.requests('update_all_goal')).at(-1)?.body)
    .toMatchObject({ goal_statement_completed_status: false });
  await button(
    page,
    'What are you willing to give up for it, and what will you keep, whatever happens in the months between today and that day?',
  ).click();
  await answerTo('What are you willing to give up').fill('Friday evenings');
  await button(page, 'Save & Submit').click();
  await expect(page.getByText(/Your Goal Statement was completed at \d\d \w{3} \d{4}/)).toBeVisible();
  await expect(button(page, 'Save & Submit')).toBeHidden();

  await button(page, 'Your Kestrix Reply').click();
  await expect(page.getByText(/I have recorded this one|read it aloud/).first()).toContainText('recorded');
  await button(page, 'Close').click();
  await button(page, 'Download').click();
  const printed = page.frameLocator('iframe[aria-hidden=true]');
  await expect(printed.getByText('Q 3: Who else is better off because you got there?')).toBeAttached();
  await expect(printed.getByText('Ans : My sister')).toBeAttached();
});

test('photos join the self image once, and leave it', async ({ startAs, sandbox }) => {
  const page = await startAs('arjun');
  await openTool(page, 'Self Image');
  await button(page, 'Manage Photos').click();
  await expect(page.getByText('Images not Found')).toBeVisible();
  await button(page, 'Add Photos').click();
  const sheet = page.getByRole('dialog', { name: 'Add Photo' });
  await button(page, 'Save').click();
  await expect(page.getByText('Please select at least 1 image')).toBeVisible();
  await confirm(page);
  await button(page, 'Add a picture').click();
  await pick(page, 'lake', 'forest');
  await button(page, 'Add a picture').click();
  await pick(page, 'sea');
  await expect(sheet.getByRole('button', { name: /^New picture/ })).toHaveCount(3);

  // The pictures that have arrived are not sent again, and a lost answer adds nothing twice
  await sandbox.next('upload_gallery_images', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Save').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await confirm(page);
  await sandbox.next('update_goal_statement_gallery', { lose: 'reply' });
  await button(page, 'Save').click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await confirm(page);
  await button(page, 'Save').click();
  await expect(sheet).toBeHidden();
  const pictures = page.getByRole('button', { name: /^Picture \d/ });
  await expect(pictures).toHaveCount(3);
  expect(await sandbox.requests('upload_gallery_images')).toHaveLength(4);
  expect(await sandbox.requests('update_goal_statement_gallery')).toHaveLength(1);

  await button(page, 'Remove the picture').first().click();
  await button(page, 'AGREE').click();
  await expect(pictures).toHaveCount(2);
  await button(page, 'Back').click();
  await expect(button(page, 'Show picture 2')).toBeVisible();
  await expect(button(page, 'Show picture 3')).toBeHidden();
});
