import type { Page } from '@playwright/test';

import { coverByKeyboard, expect, type Sandbox, test, typeCard } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const charges = (sandbox: Sandbox) => sandbox.ask<{ amount: number; last4: string }[]>('charges');

async function openCategory(page: Page, title: string) {
  await page.getByRole('tab', { name: 'Menu', exact: true }).click();
  await page.getByText('Bonus Content', { exact: true }).click();
  await page.getByText(title, { exact: true }).click();
}

/** Opens the plan of a locked video. */
async function openPlan(page: Page, category: string, label: string) {
  await openCategory(page, category);
  await button(page, 'Videos').click();
  await button(page, label).click();
}

test('a plan is paid once, whatever happens on the way, and opens its videos', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await openPlan(page, 'The Voice Lab', 'Open all lessons');
  await expect(button(page, 'Pay Now')).toBeDisabled();
  await typeCard(page, '4000000000000002');
  await button(page, 'Pay Now').click();
  await expect(page.getByText('Your card was declined.')).toBeVisible();
  await button(page, 'OK').click();

  await typeCard(page, '4242424242424242');
  await sandbox.next('change_one_time_payment_status', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Pay Now').dblclick();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('you will not pay a second time')).toBeVisible();

  // The app is closed, and opened again
  await startAs('maya');
  await sandbox.next('change_one_time_payment_status', { lose: 'reply' });
  await openPlan(page, 'The Voice Lab', 'Open all lessons');
  await expect(page.getByText('The Voice Lab is open.')).toBeVisible();
  expect(await charges(sandbox)).toMatchObject([{ amount: 49, last4: '4242' }]);

  await button(page, 'Back').click();
  await button(page, 'Videos').click();
  await page.getByText('What to do with shaking hands').click();
  await expect(page.getByRole('dialog', { name: 'Videos' })).toBeHidden();
  await expect(page.getByRole('main').getByText('What to do with shaking hands')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Sleep evenings')).toBeVisible();
});

test('a subscription whose answer gets lost is not begun twice; a bank may ask for a confirmation', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await openPlan(page, 'Sleep evenings', 'Join the evenings');
  await typeCard(page, '4242424242424242');
  await sandbox.next('pay_now_by_web', { lose: 'reply' });
  await button(page, 'Join for £9 a month').click();
  await expect(page.getByText('The evenings are open.')).toBeVisible();
  expect(await charges(sandbox)).toMatchObject([{ amount: 9 }]);

  await sandbox.ask('world');
  await startAs('maya');
  await openPlan(page, 'Sleep evenings', 'Join the evenings');
  await typeCard(page, '4000002500003155');
  await button(page, 'Join for £9 a month').click();
  await expect(page.getByText('The evenings are open.')).toBeVisible();
  expect(await charges(sandbox)).toMatchObject([{ last4: '3155' }]);
});

test('a free plan needs no card', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  // Without a video to watch the page begins with its list, whatever stands for none
  await sandbox.next('get_category_videos', { with: { first_unlocked_video: {} } });
  await openCategory(page, 'For everybody who has only just begun and does not know where to start');
  await button(page, 'Unlock').click();
  await expect(page.getByText('Enter Card Detail')).toBeHidden();
  await sandbox.next('add_free_member', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Subscribe').click();
  await button(page, 'OK').click();
  await button(page, 'Subscribe').dblclick();
  await expect(page.getByText('Welcome!')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Hello, and a warm welcome')).toBeVisible();
});

test('the chat of a bonus video opens with it, follows the member, and makes room for an offer', async ({
  startAs,
  sandbox,
  browser,
}) => {
  const page = await startAs('maya');
  const coach = await (await browser.newContext({ viewport: { width: 390, height: 844 } })).newPage();
  await startAs('sofia', coach);
  for (const one of [page, coach]) await openCategory(one, 'The Voice Lab');
  const own = (at: Page) => at.getByRole('group', { name: 'Comment of Maya Hart' }).last();
  await expect(own(page)).toContainText('I did it in the lift');

  // The programme's staff looks after everybody's comments
  await own(coach).getByRole('button', { name: 'More' }).click();
  await coach.getByText('Edit', { exact: true }).click();
  await coach.getByRole('textbox', { name: 'Write a comment' }).fill('Done in the lift');
  await button(coach, 'Send').click();
  await expect(own(page)).toContainText('Done in the lift');

  // Here nobody is told when something was said, and what is pinned takes one line
  await expect(page.getByText(/\d\d:\d\d [AP]M/)).toHaveCount(0);
  const pinned = page.getByRole('button', { name: /^Pinned Arjun: Try the first one/ });
  await pinned.click();
  await expect(page.getByRole('button', { name: 'Liked by 3' })).toHaveCount(2);
  await button(page, 'Fold the pinned comment').click();

  // The cross clears the field and leaves it open; without the keyboard an empty one answers nobody any more
  const answer = () => own(page).getByText('Reply').click();
  await answer();
  await page.getByRole('textbox').fill('Yes');
  await button(page, 'Cancel').click();
  await expect(page.getByRole('textbox', { name: 'Write a comment' })).toHaveValue('');
  await page.keyboard.press('Escape');
  await answer();
  await coverByKeyboard(page, 300);
  await coverByKeyboard(page, 0);
  await expect(page.getByRole('textbox')).toBeHidden();

  await button(page, 'Write a comment...*').click();
  await page.getByRole('textbox', { name: 'Write a comment' }).fill('Half a thought');
  await page.keyboard.press('Escape');
  await button(page, 'Close the chat').click();
  const tell = (event: string, payload: object = {}) =>
    sandbox.ask('emit', { memberId: 'member-maya', event, payload });
  await tell('mentorship_video_make_message_featured_unfeatured_receiver');
  await expect(own(page)).toBeVisible();

  await tell('purchase_link_enabled_receiver', {
    mentorship_category_slug: 'sleep-evenings',
    is_purchase_link: true,
    title: 'Another category',
  });
  await tell('purchase_link_enabled_receiver', { _id: 'category-sleep-evenings', title: 'Another category' });
  await tell('purchase_link_enabled_receiver', { is_purchase_link: true });
  const opened = page.waitForEvent('popup');
  await button(page, 'Find out more').click();
  await expect((await opened).getByText('Yours for £49, Maya.')).toBeVisible();
  await expect(page.getByText('Another category')).toBeHidden();

  // Another video has another chat, and another draft
  await button(page, 'Videos').click();
  await button(page, 'The courage to pause').click();
  await expect(page.getByText('No Comments')).toBeVisible();
  await expect(page.getByText('Half a thought')).toBeHidden();
});

test('a purchase leaves the video on the page alone; a session that a purchase finds ended is signed out', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await openCategory(page, 'The Voice Lab');
  const shown = page.getByRole('main').getByText('The courage to pause');
  await button(page, 'Videos').click();
  await button(page, 'The courage to pause').click();
  await expect(shown).toBeVisible();
  await button(page, 'Videos').click();
  await button(page, 'Open all lessons').click();
  await typeCard(page, '4242424242424242');
  await button(page, 'Pay Now').click();
  await expect(page.getByText('The Voice Lab is open.')).toBeVisible();
  await button(page, 'Back').click();
  await expect(shown).toBeVisible();

  await openPlan(page, 'Sleep evenings', 'Join the evenings');
  await typeCard(page, '4242424242424242');
  await sandbox.next('pay_now_by_web', { refuse: { code: 401 } });
  await button(page, 'Join for £9 a month').click();
  await expect(page.getByText('You are not authorized')).toBeVisible();
  await button(page, 'Ok').click();
  await expect(button(page, 'Login')).toBeVisible();
  expect(await charges(sandbox)).toHaveLength(1);
});
