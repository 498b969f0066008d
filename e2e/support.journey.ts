import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** It is called by all that it says. */
const ticket = (page: Page, subject: string) => page.getByRole('button', { name: new RegExp(`^${subject}`) });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

async function openTickets(page: Page) {
  await tab(page, 'Menu').click();
  await button(page, 'Support').click();
}

test('a question with files reaches the staff once, whatever gets lost on the way', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await openTickets(page);
  await button(page, 'New ticket').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Subject required')).toBeVisible();
  await button(page, 'OK').click();
  await page.getByLabel('Subject *').fill('My badge is missing');
  await page.getByLabel('Description *').fill('I finished the mission yesterday.');
  await button(page, 'Back').click();

  await button(page, 'New ticket').click();
  await expect(page.getByLabel('Subject *')).toHaveValue('My badge is missing');
  await page.getByRole('button', { name: /^Department/ }).click();
  await page.getByRole('radio', { name: 'Missions and coaching' }).click();
  await button(page, 'Add a picture').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'File Manager').click();
  const files = ['documents/calm-worksheet.pdf', 'photos/city.jpg'].map(name => `sandbox/files/${name}`);
  await (await chooser).setFiles(files);
  await expect(button(page, 'Remove the attachment')).toHaveCount(2);

  await sandbox.next('upload_support', { refuse: { code: 500 } });
  await button(page, 'Save').click();
  await expect(page.getByText('Error in uploading images')).toBeVisible();
  expect(await sandbox.requests('add_support_ticket')).toHaveLength(0);
  await button(page, 'OK').click();
  await sandbox.next('add_support_ticket', { lose: 'reply' });
  await button(page, 'Save').click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await button(page, 'OK').click();
  // What is written after a lost answer goes into the ticket that has arrived
  await page.getByLabel('Subject *').fill('My golden badge is missing');
  await button(page, 'Save').dblclick();
  await expect(tab(page, 'Open (13)')).toBeVisible();
  await expect(ticket(page, 'My golden badge is missing')).toBeInViewport();
  expect(await sandbox.requests('add_support_ticket')).toHaveLength(1);
});

test('the list goes on page by page, and tickets move and leave', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  await openTickets(page);
  await expect(tab(page, 'Open (12)')).toBeVisible();
  await expect(async () => {
    await button(page, 'New ticket').hover();
    await page.mouse.move(150, 500);
    await page.mouse.wheel(0, 2000);
    await expect(ticket(page, 'Can I pause my membership')).toBeVisible({ timeout: 500 });
  }).toPass();
  const choose = async (item: string) => {
    await button(page, 'Options: Can I pause my membership?').click();
    await page.getByRole('menuitem', { name: item }).click();
  };
  await choose('Mark Resolve');
  await expect(tab(page, 'Open (11)')).toBeVisible();
  await tab(page, 'Solved (2)').click();
  await expect(page.getByText(/^Solved On \d\d-\d\d-\d{4} \d\d:\d\d [AP]M$/)).toHaveCount(2);
  await sandbox.next('trash_support_ticket', { refuse: { code: 500, message: 'Not now' } });
  await choose('Delete');
  await button(page, 'OK').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await choose('Delete');
  await button(page, 'OK').click();
  await expect(tab(page, 'Solved (1)')).toBeVisible();
});

test('the staff and a member write to each other until the question is answered', async ({
  page,
  startAs,
  sandbox,
}) => {
  await page.clock.install();
  await startAs('maya');
  await openTickets(page);
  await ticket(page, 'The video stops after a minute').click();
  await button(page, 'Conversation').click();
  await expect(page.getByText('thank you for the apple')).toBeVisible();
  const editor = page.frameLocator('iframe').getByRole('textbox');
  await button(page, 'Send').click();
  await expect(page.getByText('Text or Image required')).toBeVisible();
  await button(page, 'OK').click();

  await editor.click();
  await page.keyboard.type('It plays ');
  await button(page, 'Bold').click();
  await expect(button(page, 'Bold')).toHaveAttribute('aria-pressed', 'true');
  await expect(editor).toBeFocused();
  await page.keyboard.type('now');
  await sandbox.next('add_support_ticket_comment', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Send').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await expect(editor).toHaveText('It plays now');
  await button(page, 'Send').dblclick();
  await expect(editor).toHaveText('');
  const sent = await sandbox.requests('add_support_ticket_comment');
  expect(sent.filter(({ code }) => code === 200).map(({ body }) => body)).toEqual([
    { support_ticket: 'ticket-video', message: '<p>It plays <b>now</b></p>', comment_image: [] },
  ]);

  // What is being written waits while an older message is changed
  await editor.fill('And the other');
  await button(page, 'Options of the message').last().click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  await expect(editor).toHaveText('It plays now');
  await button(page, 'Cancel editing').click();
  await expect(editor).toHaveText('And the other');

  const answer = { memberId: 'member-maya', ticketId: 'ticket-video' };
  await sandbox.ask('answerTicket', { ...answer, message: '<p>Which other one?</p>' });
  await page.clock.fastForward(40_000);
  await expect(page.getByText('Which other one?')).toBeVisible();
  await expect(editor).toHaveText('And the other');
  await sandbox.ask('answerTicket', { ...answer, message: '<p>Found it.</p>', isResolved: true });
  await page.clock.fastForward(40_000);
  await expect(page.getByText('Found it.')).toBeVisible();
  await expect(button(page, 'Send')).toBeHidden();
  await button(page, 'Back').click();
  await expect(button(page, 'Resolved')).toBeDisabled();
});

test('an answer that is sent from a page that the member has left is not there to be sent again', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await openTickets(page);
  const open = async () => {
    await ticket(page, 'The video stops after a minute').click();
    await button(page, 'Conversation').click();
  };
  await open();
  const editor = page.frameLocator('iframe').getByRole('textbox');
  await editor.fill('It plays now');
  await sandbox.next('add_support_ticket_comment', { lateBy: 4000 });
  await button(page, 'Send').click();
  await page.goBack();
  await open();
  await expect.poll(() => sandbox.requests('add_support_ticket_comment')).toHaveLength(1);
  await expect(editor).toHaveText('');
});

test('a help video is found by its title', async ({ startAs }) => {
  const page = await startAs('maya');
  await tab(page, 'Menu').click();
  await button(page, 'Help Videos').click();
  await page.getByPlaceholder('Search').fill(' PAUSE ');
  await expect(page.getByRole('heading', { name: 'Getting started' })).toBeHidden();
  await page.getByRole('button', { name: 'Pause a mission when life gets in the way' }).click();
  await expect(page.frameLocator('iframe').locator('video')).toBeVisible();
});
