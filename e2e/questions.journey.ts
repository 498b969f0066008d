import type { Page } from '@playwright/test';

import { expect, type Sandbox, test } from './test.ts';

const open = (page: Page, sandbox: Sandbox, questionnaire: string) =>
  page.goto(`${sandbox.address}/start/maya?gallery=questions${questionnaire}`);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const confirm = (page: Page) => button(page, 'OK').click();
const savesOne = 'add_comment_on_questionare/specific';

test('what is written stays until it is saved: refused, left, and changed on its way', async ({
  page,
  sandbox,
}) => {
  const field = page.getByRole('textbox', { name: 'Which idea of this lesson' });
  const unsaved = page.getByText('Not saved yet');
  await open(page, sandbox, 'Lesson');
  await field.fill('To begin before I am ready');
  await sandbox.next(savesOne, { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Save').first().click();
  await expect(page.getByText('Not now')).toBeVisible();
  await confirm(page);
  await expect(field).toHaveValue('To begin before I am ready');
  await page.waitForTimeout(400);

  await open(page, sandbox, 'Mission');
  await open(page, sandbox, 'Lesson');
  await expect(field).toHaveValue('To begin before I am ready');
  await expect(unsaved).toBeVisible();

  await sandbox.next(savesOne, { lateBy: 600 });
  await button(page, 'Save').first().dblclick();
  await expect(button(page, 'Saving...')).toBeVisible();
  await field.fill('To begin before I am ready, every day');
  await expect(page.getByText('Your answer has been saved')).toBeVisible();
  await confirm(page);
  expect(await sandbox.requests(savesOne)).toHaveLength(2);
  await expect(unsaved).toBeVisible();
  await button(page, 'Save').first().click();
  await confirm(page);
  await expect(unsaved).toBeHidden();

  await page.waitForTimeout(400);
  await open(page, sandbox, 'Lesson');
  await expect(field).toHaveValue('To begin before I am ready, every day');
  await expect(unsaved).toBeHidden();
});

const attach = async (page: Page) => {
  await button(page, 'Upload Doucment').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Photo Gallery').click();
  await (await chooser).setFiles('sandbox/files/photos/candle.jpg');
};

test('a picture is attached to an answer, seen, and saved with it', async ({ page, sandbox }) => {
  await open(page, sandbox, 'Lesson');
  await sandbox.next('upload_csv_file_on_s3', { refuse: { code: 500 } });
  await attach(page);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await confirm(page);
  await attach(page);
  await expect(button(page, 'View Document')).toBeVisible();
  await button(page, 'Save').first().click();
  await confirm(page);
  await page.waitForTimeout(400); // the alert's entry leaves the browser's history
  await open(page, sandbox, 'Lesson');
  const opened = page.waitForEvent('popup');
  await button(page, 'View Document').click();
  expect((await page.request.get((await opened).url())).headers()['content-type']).toContain('image/');
  await button(page, 'Remove View Document').click();
  await expect(button(page, 'Upload Doucment')).toBeVisible();
});

test("a mission's answers are handed in once, when all that is required is there", async ({
  page,
  sandbox,
}) => {
  const calls = page.getByTestId('calls');
  const savesAll = async () => {
    const sent = await sandbox.requests('add_comment_on_questionare');
    return sent.map(({ body }) => body);
  };
  await open(page, sandbox, 'Mission');
  await page.getByRole('radio', { name: '7' }).click();
  await page.getByRole('textbox').fill('   ');
  await button(page, 'Submit above').click();
  await expect(page.getByText('Please answer all required questions')).toBeVisible();
  await confirm(page);
  await expect(calls).toHaveText('busy free');

  await page.getByRole('textbox').fill('I was calmer than I thought');
  await expect(page.getByText('Not submitted yet')).toBeVisible();
  await sandbox.next('add_comment_on_questionare', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Submit').click();
  await confirm(page);
  await expect(calls).toHaveText('busy free busy free');
  await sandbox.next('add_comment_on_questionare', { lateBy: 1500 });
  await button(page, 'Submit').click();
  await button(page, 'Submit above').click();
  await expect(calls).toHaveText('busy free busy free busy saved');
  const sent = await savesAll();
  expect(sent).toHaveLength(2);
  expect(sent.at(-1)).toEqual({
    created_for: 'mission',
    created_for_id: 'mission-1',
    other_module_id: 'day-1',
    question_answer_array: [
      { _id: 'day-energy', answer_statement: 7 },
      { _id: 'day-learned', answer_statement: 'I was calmer than I thought' },
    ],
  });
});

test('the coach has replied, and the self image is completed and printed', async ({ page, sandbox }) => {
  await page.addInitScript(() => {
    window.print = () => Object.assign(window.parent, { printed: document.body.textContent });
  });
  await open(page, sandbox, 'SelfImage');
  await button(page, 'Your Kestrix Response').click();
  const reply = page.getByRole('dialog', { name: 'Your Kestrix Response' });
  await reply.getByRole('button', { name: 'Play' }).first().click();
  await expect(reply.getByText(/^00:0[1-9]$/)).toBeVisible();
  // Another recording stops the first one
  await reply.getByRole('button', { name: 'Play' }).click();
  await expect(reply.getByText('01:30')).toBeVisible();
  await expect(reply.getByRole('button', { name: 'Pause' })).toHaveCount(1);
  await reply.getByRole('button', { name: 'Close' }).click();

  await expect(button(page, 'Save & Submit')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Brave' }).click();
  await page.getByRole('radio', { name: 'My friends' }).click();
  await sandbox.next('upload_csv_file_on_s3', { lateBy: 1500 });
  await attach(page);
  await button(page, 'Save & Submit').click();
  await confirm(page);
  const sent = (await sandbox.requests('add_comment_on_questionare')).at(-1);
  expect(JSON.stringify(sent?.body)).toContain('document_url');
  await expect(page.getByText('Self Image was completed on the')).toBeVisible();
  await expect(button(page, 'Save & Submit')).toBeHidden();
  await button(page, 'Download PDF').click();
  const printed = () => page.evaluate(() => (window as { printed?: string }).printed);
  await expect.poll(printed).toContain('I am somebody who finishes what she begins');
});

test('the 90-day questions wait for a running plan, and offer to close the one that has ended', async ({
  page,
  sandbox,
}) => {
  await sandbox.next('questions_list_for_ninety_day', {
    with: { user_ninety_day_plan: { target_date: '2026-12-01T00:00:00.000Z' } },
  });
  await open(page, sandbox, 'NinetyDays');
  await expect(page.getByText('You will have reached your goal by 01 Mar 2027')).toBeVisible();
  await button(page, 'Close this plan').click();
  await expect(page.getByText('You will have reached your goal')).toBeHidden();

  await page.getByRole('radio', { name: '7' }).click();
  await expect(page.getByText('Set the date of your 90-day plan first')).toBeVisible();
  await confirm(page);
  await expect(page.getByRole('radio', { name: '7' })).not.toBeChecked();
  await button(page, 'Save').first().click();
  await confirm(page);
  expect(await sandbox.requests(savesOne)).toHaveLength(0);
});
