import type { Page } from '@playwright/test';

import { expect, openTool, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const rate = async (page: Page, ...points: number[]) => {
  for (const [i, point] of points.entries())
    await page
      .getByRole('radiogroup')
      .nth(i)
      .getByRole('radio', { name: String(point) })
      .click();
};

test('an assessment is taken once, and brings its coins once', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  await openTool(page, 'Attitude Assessment');
  await expect(page.getByText('Total Coins Attracted: 1.2K')).toBeVisible();
  await rate(page, 3, 2);
  await button(page, 'Next').click();
  await expect(page.getByText('Please answer all the questions')).toBeVisible();
  await button(page, 'Ok').click();
  await rate(page, 5, 2, 3);
  await expect(page.getByText('Total Score : 10/15')).toBeVisible();
  await button(page, 'Next').click();
  await rate(page, 4, 4, 2);

  // The answers wait for a member who looks at something else in between
  await page.getByRole('tab', { name: 'Daily' }).click();
  await openTool(page, 'Attitude Assessment');
  await expect(page.getByRole('img', { name: 'Feelings: 67%' })).toBeVisible();
  await button(page, 'Next').click();
  await rate(page, 3, 3, 4);

  const saves = 'update_attitude_assessment_result';
  await sandbox.next(saves, { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Submit').click();
  await button(page, 'OK').click();
  await sandbox.next(saves, { lose: 'reply' });
  await button(page, 'Submit').click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Submit').click();
  await expect(page.getByText('30 / 45')).toBeVisible();
  await expect(page.getByText('Total Coins Attracted: 1.3K')).toBeVisible();
  expect(await sandbox.requests(saves)).toHaveLength(2);

  await button(page, 'Book a call').click();
  await expect(page.frameLocator('iframe').getByText('Thursday at 10:00 with your coach')).toBeVisible();
  await button(page, 'Back').click();
  await openTool(page, 'Attitude Assessment');
  await expect(page.getByText(/Your next assessment opens on \d\d-\d\d-\d{4}/)).toBeVisible();
});

test('quotes that fail to load come at the second try', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  await sandbox.next('api/quotation', { refuse: { code: 500, message: 'Not now' } });
  await openTool(page, 'Quotes');
  await button(page, 'OK').click();
  await button(page, 'Try again').click();
  await expect(page.getByText('Begin where you are.')).toBeVisible();
});
