import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

const box = (page: Page) => page.getByPlaceholder('Write a comment...');
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const post = (page: Page) => page.getByRole('article').filter({ hasText: 'What I am proud of this week' });
/** Whether a text stands in somebody's comment. */
const comment = (page: Page, text: string) =>
  page.getByRole('group', { name: /^Comment of / }).filter({ hasText: text });

/** Opens the comments of Maya's post. */
async function openThread(page: Page) {
  await page.getByRole('tab', { name: 'Community' }).click();
  await post(page).getByRole('button', { name: 'Comment', exact: true }).click();
  await expect(comment(page, 'Eight hours! Teach me.')).toBeVisible();
}

async function write(page: Page, text: string) {
  await box(page).fill(text);
  await press(page, 'Send');
}

test('two members talk below a post, and each sees what the other does', async ({
  page,
  browser,
  sandbox,
  startAs,
}) => {
  const daniel = await startAs('daniel', await browser.newPage({ viewport: { width: 390, height: 844 } }));
  await daniel.getByRole('tab', { name: 'Community' }).click();
  const count = post(daniel).getByRole('button', { name: /comments/i });
  await startAs('maya');
  await openThread(page);

  // Refused: the text stays. Then the answer gets lost on the way, but the comment is there, once
  await sandbox.next('comment/add', { refuse: { code: 500, message: 'Not now' } });
  await write(page, 'Who joins me tomorrow?');
  await expect(page.getByText('Not now')).toBeVisible();
  await press(page, 'OK');
  await expect(box(page)).toHaveValue('Who joins me tomorrow?');
  await sandbox.next('comment/add', { lose: 'reply' });
  await press(page, 'Send');
  await expect(comment(page, 'Who joins me tomorrow?')).toHaveCount(1);
  await expect(box(page)).toHaveValue('');

  await expect(count).toHaveText('17');
  await openThread(daniel);
  const question = comment(daniel, 'Who joins me tomorrow?');
  const like = question.getByRole('button', { name: 'Like', exact: true });
  await sandbox.next('feeds/action/', { refuse: { code: 500, message: 'No hearts today' } });
  await like.click();
  await expect(daniel.getByText('No hearts today')).toBeVisible();
  await press(daniel, 'OK');
  // The room may leave its sender out
  await sandbox.ask('echo', { isOn: false });
  await like.click();
  await expect(question.getByRole('button', { name: 'Liked by 1' })).toBeVisible();
  await expect(comment(page, 'Who joins me').getByRole('button', { name: 'Liked by 1' })).toBeVisible();
  await question.getByRole('button', { name: 'Reply' }).click();
  await expect(daniel.getByText('Replying to Maya Hart')).toBeVisible();
  await write(daniel, 'I do!');

  // What is half-written waits until the reply has gone
  await box(page).fill('Bring a warm');
  const answer = comment(page, 'I do!');
  await answer.getByRole('button', { name: 'Reply' }).click();
  await expect(box(page)).toHaveValue('Daniel Okoro ');
  await box(page).press('End');
  await page.keyboard.type('see you at six');
  await press(page, 'Send');
  await expect(comment(daniel, 'see you at six').getByText('Daniel Okoro', { exact: true })).toBeVisible();
  await expect(box(page)).toHaveValue('Bring a warm');

  // Only the author and the community's leaders have a menu
  await expect(answer.getByRole('button', { name: 'Options' })).toBeHidden();
  const change = async (entry: string) => {
    await comment(page, 'see you at').getByRole('button', { name: 'Options' }).click();
    await page.getByRole('menuitem', { name: entry }).click();
  };
  await change('Edit');
  await box(page).fill('see you at seven');
  await press(page, 'Send');
  await expect(comment(daniel, 'see you at seven')).toBeVisible();
  await change('Delete');
  await press(page, 'Yes');
  await expect(comment(daniel, 'see you at')).toBeHidden();
  await expect(comment(page, 'see you at')).toBeHidden();
  await press(daniel, 'Close');
  await expect(count).toHaveText('18');
});

test('a long conversation: replies and likers by pages, a draft that waits, a lost connection', async ({
  page,
  sandbox,
  startAs,
}) => {
  await sandbox.next('list_comment', { refuse: { code: 500, message: 'Too many visitors' } });
  await startAs('maya');
  await page.getByRole('tab', { name: 'Community' }).click();
  await post(page).getByRole('button', { name: 'Comment', exact: true }).click();
  await expect(page.getByText('Too many visitors')).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Try again');

  const replies = page.getByRole('group', { name: /^Comment of / });
  await page.getByText('View 12 Replies').click();
  await expect(replies).toHaveCount(14);
  await page.getByText('View More Replies').click();
  await expect(replies).toHaveCount(16);
  await expect(page.getByText('View More Replies')).toBeHidden();

  await press(page, 'Liked by 45');
  const likers = page.getByRole('dialog', { name: 'Likes' });
  await expect(likers.getByText('Maya Hart')).toBeVisible();
  await expect(async () => {
    await likers.hover();
    await page.mouse.wheel(0, 2000);
    expect(await sandbox.requests('list_comment_by_action')).toHaveLength(3);
  }).toPass();
  await likers.getByRole('button', { name: 'Close' }).click();

  // Written from far below, a new comment comes into view
  await comment(page, 'Thank you all').scrollIntoViewIfNeeded();
  await write(page, 'Good night, everybody');
  await expect(comment(page, 'Good night, everybody')).toBeInViewport();

  await comment(page, 'Eight hours!').getByRole('button', { name: 'Reply' }).click();
  await box(page).fill('The secret is a boring evening');
  await press(page, 'Close');
  await expect(box(page)).toBeHidden();

  await openThread(page);
  await expect(page.getByText('Replying to Arjun Mehta')).toBeVisible();
  await expect(box(page)).toHaveValue('The secret is a boring evening');

  // Said while the connection was lost
  await page.context().setOffline(true);
  await sandbox.ask('disconnect');
  const { token } = await sandbox.ask<{ token: string }>('session', { memberId: 'member-arjun' });
  const form = new FormData();
  for (const [name, value] of Object.entries({
    feed: 'post-proud',
    message: 'Are you still there?',
    mentioned_users: '[]',
  }))
    form.append(name, value);
  await fetch(`${sandbox.address}/api/comment/add/v2`, {
    method: 'POST',
    headers: { 'x-vz-auth': token },
    body: form,
  });
  await page.context().setOffline(false);
  await expect(comment(page, 'Are you still there?')).toBeVisible({ timeout: 15_000 });
  await expect(box(page)).toHaveValue('The secret is a boring evening');
});

test('a change that waited leaves the picture with its comment', async ({ page, startAs }) => {
  await startAs('sofia');
  await openThread(page);
  const pictured = page
    .getByRole('group', { name: /^Comment of Elena/ })
    .filter({ has: page.getByRole('button', { name: 'Show the picture' }) });
  await pictured.getByRole('button', { name: 'Options' }).click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  await box(page).fill('My desk this morning');
  await press(page, 'Close');
  await expect(box(page)).toBeHidden();
  await openThread(page);
  await expect(box(page)).toHaveValue('My desk this morning');
  await press(page, 'Send');
  await expect(pictured.getByText('My desk this morning')).toBeVisible();
});

test('a comment whose answer got lost does not stand there twice', async ({ page, sandbox, startAs }) => {
  await startAs('maya');
  await openThread(page);
  await box(page).fill('Sleep well');
  await sandbox.next('comment/add', { lose: 'reply' });
  await sandbox.ask('disconnect'); // so that the room can't tell of it either
  await press(page, 'Send');
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Close');
  await openThread(page);
  await expect(box(page)).toHaveValue('Sleep well');
  await press(page, 'Send');
  await expect(box(page)).toHaveValue('');
  await expect(comment(page, 'Sleep well')).toHaveCount(1);
  expect(await sandbox.requests('comment/add')).toHaveLength(1);
  // Another one that only begins alike takes nothing away
  await box(page).fill('Mint');
  await sandbox.next('comment/add', { lose: 'reply' });
  await sandbox.ask('disconnect');
  await press(page, 'Send');
  await press(page, 'OK');
  await box(page).fill('');
  await box(page).fill('Mint and honey');
  await press(page, 'Send');
  await expect(comment(page, 'Mint')).toHaveCount(2);
});
