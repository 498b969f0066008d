import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

async function open(page: Page, mission: string) {
  await tab(page, 'Missions').click();
  await page.getByText('Begin where you are').click();
  await page.getByText(mission, { exact: true }).click();
}

test('a member looks at a mission: how far it is, its days, its people and the board', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await sandbox.next('detail_new', { refuse: { code: 500, message: 'Not now' } });
  await open(page, 'Money Mindset');
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Try again').click();
  await expect(page.getByText('3 Days', { exact: true })).toBeVisible();
  await expect(page.getByText('470 more coins achievable')).toBeVisible();

  // A completed day shows on the way back, and a failed look keeps what was there
  const current = button(page, 'Day Four');
  await expect(current).toHaveAttribute('aria-current', 'step');
  await button(page, 'Day Three, Completed').click();
  await sandbox.next('detail_new', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Back').click();
  await expect(current).toBeVisible();
  await expect(page.getByText('Not now')).toBeHidden();

  await tab(page, 'MISSION OVERVIEW').click();
  await expect(page.getByText('Work out what one hour of your life is worth.')).toBeVisible();
  await tab(page, 'COMMUNITY').click();
  await expect(page.getByText("What's on your mind, Maya?")).toBeVisible();
  await tab(page, 'LEADERBOARD').click();
  await expect(page.getByText('46.')).toBeVisible();
  await expect(page.getByText('11.', { exact: true })).toBeHidden();
  await sandbox.next('detail_new', { refuse: { code: 500, message: 'No board today' } });
  await page.getByText('View All').click();
  await button(page, 'OK').click();
  await button(page, 'Try again').click();
  const last = page.getByText('46.', { exact: true });
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 2000);
    await expect(last).toBeVisible({ timeout: 300 });
  }).toPass();
  const pages = (await sandbox.requests('detail_new?')).map(({ path }) => /page=\d/.exec(path)?.[0]);
  expect(pages).toEqual(['page=0', 'page=0', 'page=1', 'page=2']);
});

test('after a mission its member decides who may read it, and looks back on every day', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await open(page, 'The Gratitude Reset');
  const box = page.getByRole('checkbox', { name: 'My coach may read what I wrote' });
  await sandbox.next('permission', { refuse: { code: 500 } });
  await box.click();
  await expect(box).not.toBeChecked();
  await sandbox.next('permission', { lose: 'reply' });
  await box.click();
  await expect(box).toBeChecked(); // the server has taken it all the same

  await button(page, 'View Report').click();
  await expect(heading(page, 'Comparison Graph')).toBeVisible();
  await button(page, '22 Nov: 4')
    .or(page.getByRole('button', { name: /: 4$/ }))
    .first()
    .click();
  await expect(page.getByText('Value: 4')).toBeVisible();
  await button(page, 'Close').click();
  const first = button(page, 'Day 1');
  await expect(first).toHaveAttribute('aria-expanded', 'false');
  await expect(button(page, 'Day 21')).toHaveAttribute('aria-expanded', 'true');
  await button(page, 'Day 21').click();
  await first.click();
  await expect(page.getByRole('textbox', { name: 'What are you grateful for today?' })).toHaveValue(
    'The light in the kitchen',
  );
  await button(page, 'Book a call').click();
  await page.frameLocator('iframe').getByText('Book', { exact: true }).click();
  await expect(page.getByText('Call Booked Successfully')).toBeVisible();
});

test('the last day leads to the end of the mission, and on to a post about it', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await open(page, 'Phone-Free Evenings');
  await button(page, 'Day 3').click();
  await page.getByRole('checkbox').click();
  await sandbox.next('complete_mission_schedule', {
    with: { membership_upgrade_button_setting: { show_membership_button: false } },
  });
  await button(page, 'Complete this day').click();
  await expect(page.getByText('You have finished Phone-Free Evenings')).toBeVisible();
  await expect(heading(page, 'Mission Report Detail Overview')).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, 'View Report')).toBeVisible();

  await button(page, 'Day 3, Completed').click();
  await button(page, 'Back').click();
  await expect(tab(page, 'LEADERBOARD')).toBeVisible();
});
