import { expect, test } from './test.ts';

test('a text of the server runs nothing, and its links reach the newest handler', async ({ page }) => {
  await page.goto('/?gallery=html');
  const title = await page.title();
  await page.getByText('Nothing runs here').click();
  // Until the app's own letters are there, none with serifs stand in for them
  await expect(page.getByText('Nothing runs here')).toHaveCSS(
    'font-family',
    'Montserrat-Regular, sans-serif',
  );
  const opened = page.waitForEvent('popup', { timeout: 1500 }).catch(() => undefined);
  await page.getByRole('link', { name: 'a bad link' }).click();
  expect(await opened).toBeUndefined();
  expect(await page.title()).toBe(title);

  const more = page.getByRole('link', { name: 'Show More' });
  await more.click();
  await expect(page.getByText('Opened: w of the first list')).toBeVisible();
  await page.getByRole('button', { name: 'Second list' }).click();
  await more.click();
  await expect(page.getByText('Opened: w of the second list')).toBeVisible();
  await more.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByTitle('Introduction')).toBeVisible();
});
