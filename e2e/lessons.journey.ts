import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const fromMenu = async (page: Page, name: string) => {
  await tab(page, 'Menu').click();
  await page.getByText(name, { exact: true }).click();
};
const openLesson = async (page: Page, title = 'Begin where you are') => {
  await fromMenu(page, 'Programmes');
  await page.getByText('The Calm Mind', { exact: true }).click();
  await tab(page, 'LESSONS').click();
  await page.getByText(title, { exact: true }).click();
};

test('programmes: filtered, page by page, and one that the member does not hold', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await fromMenu(page, 'Programmes');
  await page.getByText('Vision 90', { exact: true }).scrollIntoViewIfNeeded();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 3000);
  await expect(page.getByText(/^Vision 90, for people/)).toBeVisible();
  const asked = await sandbox.requests('program_listing');
  expect(asked.map(({ path }) => /page=(\d)/.exec(path)?.[1])).toEqual(['0', '1']);

  await page.mouse.wheel(0, -5000);
  await button(page, 'Filter programmes').click();
  await sandbox.next('program_listing', { refuse: { code: 500, message: 'Not now' } });
  await page.getByRole('radio', { name: 'Locked Programmes', exact: true }).click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('No Programmes Yet!')).toBeHidden();
  await button(page, 'Try again').click();
  await page.getByText('Money without fear', { exact: true }).click();

  await expect(page.getByText('Would you like to join?')).toBeVisible();
  await expect(tab(page, 'COMMUNITY')).toBeHidden();
  await tab(page, 'RESOURCES').click();
  await expect(page.getByText('You have no access to see the resources')).toBeVisible();
  await tab(page, 'LESSONS').click();
  await page.getByText('Where it goes').click();
  await expect(tab(page, 'LESSONS')).toBeVisible();
  const width = () => page.evaluate(() => document.documentElement.scrollWidth);
  expect(await width(), 'the page slips sideways').toBe(390);
  await page.getByText('One honest look').click();
  await expect(page.getByText('Mark Completed')).toBeVisible();
  expect(await width(), 'the page slips sideways').toBe(390);
});

test('a lesson is completed once, whatever happens to the answer', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  await openLesson(page);
  const box = page.getByRole('checkbox', { name: 'Mark Completed' });
  const mark = async () => {
    await box.click();
    await button(page, 'OK').click();
  };
  await sandbox.next('lesson/complete', { refuse: { code: 500, message: 'Not now' } });
  await mark();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await expect(box).not.toBeChecked();

  await sandbox.next('lesson/complete', { lose: 'reply' });
  await mark();
  await expect(box).toBeChecked();
  await mark();
  await expect(box).not.toBeChecked();

  await button(page, 'Lessons').click();
  await button(page, /Kindness first/).click({ force: true });
  await expect(page.getByRole('dialog', { name: 'Lessons' })).toBeVisible();
  await sandbox.next('api/lesson/', { method: 'GET', lateBy: 5000 });
  await button(page, /Thoughts & feelings/).click();
  await expect(page.getByRole('heading', { name: 'Thoughts & feelings' }).first()).toBeVisible();
  await expect(page.getByRole('dialog', { name: 'Lessons' })).toBeHidden();
  // Until the page is there, nobody knows which lessons are locked
  await button(page, 'Lessons').click();
  await expect(button(page, /Kindness first/)).toBeDisabled();
  await expect(button(page, /Thoughts & feelings/)).toBeDisabled();
  await expect(button(page, /Thoughts & feelings/)).toBeEnabled();
  await button(page, 'Close').click();
  await expect(tab(page, 'Questions')).toBeVisible();
});

test('notes: kept while refused and after going back, never added twice, changed and deleted', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await openLesson(page);
  await tab(page, 'Notes').click();
  const field = page.getByRole('textbox', { name: 'Lesson Notes' });
  await button(page, 'Save').click();
  await expect(page.getByText('must add some notes!')).toBeVisible();
  await button(page, 'OK').click();

  await field.fill('Sit by the window & breathe');
  await sandbox.next('lesson_note', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Save').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  const openAgain = async () => {
    await button(page, 'Back').last().click();
    await page.getByText('Begin where you are', { exact: true }).click();
    await tab(page, 'Notes').click();
    await expect(field).toHaveValue('Sit by the window & breathe');
  };
  await openAgain();

  // Neither the answer nor what the lesson holds by now
  await sandbox.next('lesson_note', { lose: 'reply' });
  await sandbox.next('api/lesson/', { lose: 'reply' });
  await button(page, 'Save').dblclick();
  await expect(page.getByText('Could not Add note')).toBeVisible();
  await button(page, 'OK').click();
  await openAgain();
  await button(page, 'Save').dblclick();
  await expect(field).toHaveValue('');
  await expect(page.getByText('Sit by the window & breathe', { exact: true })).toHaveCount(1);
  const added = (await sandbox.requests('lesson_note')).filter(({ code }) => code === 200);
  expect(added).toHaveLength(1);

  const choose = async (item: string) => {
    await button(page, 'Options').last().click();
    await page.getByRole('menuitem', { name: item }).click();
  };
  await field.fill('A new thought');
  await choose('Edit');
  await field.fill('Sit by the door');
  await button(page, 'Update').click();
  await expect(field).toHaveValue('A new thought');
  await expect(page.getByText('Sit by the door', { exact: true })).toBeVisible();
  await field.fill('Half a thought');
  await choose('Delete');
  await button(page, 'Agree').click();
  await expect(page.getByText('Sit by the door', { exact: true })).toBeHidden();
  await expect(field).toHaveValue('Half a thought');
});

test('the live chat of a lesson: two members talk, and the next lesson hears nothing of it', async ({
  startAs,
  browser,
  sandbox,
}) => {
  const write = async (at: Page, text: string) => {
    await button(at, 'Write a comment...*').click();
    await at.getByRole('textbox', { name: 'Write a comment...*' }).fill(text);
    await at.getByRole('dialog').getByRole('button', { name: 'Send' }).click();
  };
  const page = await startAs('maya');
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const other = await startAs('arjun', await context.newPage());
  for (const one of [page, other]) {
    await openLesson(one);
    await button(one, 'Live Chat').click();
    await expect(one.getByText('The second exercise is harder than it looks.')).toBeVisible();
  }
  await button(page, 'Write a comment...*').click();
  await page.getByRole('textbox', { name: 'Write a comment...*' }).fill('Hello from the kitchen');
  await page.getByRole('dialog').getByRole('button', { name: 'Send' }).dblclick();
  const said = other.getByRole('group', { name: 'Comment of Maya Hart' }).last();
  await expect(said.getByText('Hello from the kitchen')).toHaveCount(1);
  await said.getByRole('button', { name: 'Like' }).click();
  await expect(button(page, 'Liked by 1')).toBeVisible();

  // An edit ends with its dialog: the next comment is a new one
  await page.getByRole('group', { name: 'Comment of Maya Hart' }).last().getByLabel('More').click();
  await page.getByText('Edit', { exact: true }).click();
  await expect(page.getByText('Editing your comment')).toBeVisible();
  await page.keyboard.press('Escape');
  await write(page, 'The kettle is on');
  for (const one of [page, other])
    await expect(one.getByRole('main').getByText('Hello from the kitchen')).toBeVisible();

  // The chat follows the talk, also up to an answer, and goes on while it is closed
  await page.setViewportSize({ width: 390, height: 480 });
  const scrollUp = () =>
    expect(async () => {
      await page.getByText('Asking for a friend.').last().hover();
      await page.mouse.wheel(0, -2000);
      await expect(page.getByText('The kettle is on')).not.toBeInViewport({ timeout: 1000 });
    }).toPass(); // the newest comment may still be on its way into view
  await scrollUp();
  await write(other, 'Two sugars, please');
  await expect(page.getByText('Two sugars, please')).toBeInViewport();
  await scrollUp();
  await said.getByRole('button', { name: 'Reply' }).click();
  await other.getByRole('textbox', { name: 'Write a reply...*' }).fill('And milk');
  await other.getByRole('dialog').getByRole('button', { name: 'Send' }).click();
  await expect(page.getByText('And milk')).toBeInViewport();
  await button(page, 'Close the chat').click();
  await expect(page.getByText('And milk')).toBeHidden();
  await write(other, 'Is anybody there?');
  await button(page, 'Live Chat').click();
  await expect(page.getByText('Is anybody there?')).toBeInViewport();
  expect(await sandbox.requests('chat/list/lesson')).toHaveLength(2);

  await button(page, 'Close the chat').click();
  await button(page, 'Lessons').click();
  await button(page, /Thoughts & feelings/).click();
  await button(page, 'Live Chat').click();
  await expect(page.getByText('No Comments')).toBeVisible();
  await write(other, 'Still here');
  await expect(other.getByRole('main').getByText('Still here')).toBeVisible();
  await expect(page.getByText('No Comments')).toBeVisible();
  await context.close();
});

test('what a dead connection has swallowed is said again, and what has arrived is not', async ({
  page,
  startAs,
  sandbox,
}) => {
  // What comes through: all, nothing that the member hears, or nothing at all
  let state: 'sound' | 'deaf' | 'dead' = 'sound';
  await page.routeWebSocket(/socket/, socket => {
    const server = socket.connectToServer();
    socket.onMessage(message => state !== 'dead' && server.send(message));
    server.onMessage(message => state === 'sound' && socket.send(message));
  });
  await startAs('maya');
  await openLesson(page);
  await button(page, 'Live Chat').click();
  const say = async (text: string) => {
    await button(page, 'Write a comment...*').click();
    await page.getByRole('textbox').fill(text);
    await page.getByRole('dialog').getByRole('button', { name: 'Send' }).click();
    await expect(page.getByRole('textbox')).toBeHidden();
  };
  const said = (text: string) => page.getByRole('main').getByText(text, { exact: true });
  state = 'deaf';
  await say('From the platform');
  state = 'dead';
  await say('In the tunnel');
  await expect(said('In the tunnel')).toBeHidden();
  state = 'sound';
  await sandbox.ask('disconnect', { memberId: 'member-maya' });
  await expect(said('In the tunnel')).toHaveCount(1);
  await expect(said('From the platform')).toHaveCount(1);
});

test('the vault: searched and filtered, and what was chosen waits until it is applied', async ({
  startAs,
  sandbox,
}) => {
  await sandbox.ask('menu', { value: 'the_vault', is_locked: false });
  const page = await startAs('maya');
  await fromMenu(page, 'The Vault');
  await page.getByRole('textbox', { name: 'Search' }).fill('quiet');
  await button(page, 'Start search').click();
  await expect(page.getByText(/^Saying no/)).toHaveCount(0);
  await expect(page.getByText('A quiet hour (44)')).toBeVisible();

  await button(page, 'Filter recordings').click();
  await button(page, 'Programmes').click();
  await page.getByRole('checkbox', { name: 'Deep focus' }).click();
  await page.getByRole('checkbox', { name: 'Vision 90' }).click();
  await page.getByRole('dialog', { name: 'Programmes' }).getByRole('button', { name: 'Close' }).click();
  await page.getByLabel('From Date').fill('2020-01-31');
  await page.getByRole('dialog', { name: 'Filters' }).getByRole('button', { name: 'Close' }).click();
  expect(await sandbox.requests('get_filtered')).toHaveLength(2);
  // The list never shows other words than the field
  await page.getByRole('textbox', { name: 'Search' }).fill('quiet hour');
  await button(page, 'Filter recordings').click();
  await button(page, 'Filter').click();
  await expect(button(page, 'Filter recordings').locator('..').getByText('3')).toBeVisible();
  await expect
    .poll(async () => (await sandbox.requests('get_filtered')).at(-1)?.body)
    .toEqual({
      program: ['program-deep-focus', 'program-vision-90'],
      vault_category: [],
      from_date: '2020-01-31',
      to_date: null,
      search_text: 'quiet hour',
    });
  await page
    .getByText(/^A quiet hour/)
    .first()
    .click();
  await expect(page.getByRole('heading', { name: /^A quiet hour/ })).toBeVisible();
});

test('sessions are searched and sorted, and a recording that could not be loaded is asked for again', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await fromMenu(page, 'Orivel Sessions');
  await button(page, /^Calm and focus/).click();
  await button(page, 'Sort').click();
  await page.getByRole('radio', { name: 'Oldest First' }).click();
  await page.getByRole('textbox', { name: 'Search' }).fill(' & answers ');
  await button(page, 'Start search').click();
  await expect(page.getByText('Tuesday 2: questions & answers')).toBeVisible();
  const last = (await sandbox.requests('by_orivel_session_v1')).at(-1);
  expect(last?.path).toContain('page=0&limit=10&sort_type=descending&search_text=%26%20answers');

  await sandbox.next('orivel_session_recording_detail', { refuse: { code: 500, message: 'Not now' } });
  await page.getByText('Tuesday 2: questions & answers').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Try again').click();
  await expect(page.getByText('Sit down. You are expected.')).toBeVisible();
});

test('a like in a programme leads its author to the post, and back to that community', async ({
  startAs,
  browser,
}) => {
  const page = await startAs('elena');
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const other = await startAs('maya', await context.newPage());
  await fromMenu(other, 'Programmes');
  await other.getByText('The Calm Mind', { exact: true }).click();
  await tab(other, 'COMMUNITY').click();
  const post = 'Lesson 3 is the one. I have listened to it twice.';
  await expect(other.getByText(post)).toBeVisible();
  await button(other, 'Like').first().click();

  await tab(page, 'Community').click();
  await button(page, 'Notifications').first().click();
  await page.getByText('Maya Hart likes your post').click();
  await expect(page.getByText(post)).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(tab(page, 'COMMUNITY')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('heading', { name: 'The Calm Mind' })).toBeVisible();
  await context.close();
});

test('a document comes under its own name, and one that is gone says so', async ({ startAs }) => {
  const page = await startAs('maya');
  await openLesson(page);
  await tab(page, 'Resources').click();
  const coming = page.waitForEvent('download');
  await button(page, 'Download').first().click();
  expect((await coming).suggestedFilename()).toBe('Worksheet.pdf');
  await expect(page.getByText('Recources downloaded')).toBeVisible();
  await button(page, 'OK').click();
  await page.route('**/calm-worksheet.pdf', route => route.fulfill({ status: 404 }));
  await button(page, 'Download').first().click();
  await expect(page.getByText('error in dowload!')).toBeVisible();
});

test('of the consultants one sound plays at a time, and a paused one goes on', async ({ startAs }) => {
  const page = await startAs('maya');
  await fromMenu(page, 'Consultant Recordings from the London and Edinburgh Weekends');
  const [first, third] = [/^Saying no/, /^What we owe/].map(title =>
    page.getByRole('group', { name: title }).first(),
  );
  const play = (card = first) => card!.getByRole('button', { name: 'Play the audio' });
  const pause = (card = first) => card!.getByRole('button', { name: 'Pause the audio' });
  const position = async (card = first) => Number(/00:(\d\d)/.exec((await card?.textContent()) ?? '')?.[1]);
  await play().click();
  await expect.poll(() => position()).toBeGreaterThan(1);
  await pause().click();
  const reached = await position();
  await play().click();
  await expect.poll(() => position()).toBeGreaterThan(reached);
  await play(third).click();
  await expect(pause(third)).toBeVisible();
  await expect(play()).toBeVisible();

  // It goes on elsewhere; back on the list it is the one to pause
  await fromMenu(page, 'Consultant Recordings from the London and Edinburgh Weekends');
  await expect.poll(() => position(third)).toBeGreaterThan(1);
  await pause(third).click();
  await expect(play(third)).toBeVisible();

  // A meditation begins in silence
  await play(third).click();
  await expect(pause(third)).toBeVisible();
  await fromMenu(page, 'Meditation Library');
  await page.getByText('Morning', { exact: true }).click();
  await page.getByText('A cup of tea', { exact: true }).click();
  await expect(page.getByText('Drink slowly.')).toBeVisible();
  await fromMenu(page, 'Consultant Recordings from the London and Edinburgh Weekends');
  await expect(play(third)).toBeVisible();
});
