import { expect, test } from './test.ts';

test('a guest reaches the benefits page, also after a failed first try', async ({ page, sandbox }) => {
  await sandbox.next('api/member_init', { refuse: { code: 500, message: 'We are back in a minute' } });
  await page.goto('/');
  await expect(page.getByText('We are back in a minute')).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Welcome to Orivel')).toBeVisible();
});
