import { expect, test } from './test.ts';

test('a question is answered once, and the keyboard stays in it', async ({ page }) => {
  await page.goto('/?gallery=dialogs');
  const open = page.getByRole('button', { name: 'Confirm' });
  const question = page.getByRole('dialog', { name: 'Question' });
  const log = page.getByText(/^Log:/);
  for (const leave of ['No', 'Close']) {
    await open.click();
    await question.getByRole('button', { name: leave }).click();
    await expect(question).toBeHidden();
  }
  await open.focus();
  await page.keyboard.press('Enter');
  await expect(question).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(question.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(open).not.toBeFocused();
  await page.keyboard.press('Escape');
  await expect(open).toBeFocused();
  await expect(log).toHaveText('Log: ');

  await open.click();
  await question.getByRole('button', { name: 'Yes' }).dblclick();
  await expect(log).toHaveText('Log: yes');
  await page.waitForTimeout(400);
  await expect(log).toHaveText('Log: yes');
});

test('a sheet runs its closing step when the member dismisses it, not when its button closes it', async ({
  page,
}) => {
  await page.goto('/?gallery=dialogs');
  const open = page.getByRole('button', { name: 'Sheet', exact: true });
  const plain = page.getByRole('button', { name: 'Plain sheet' });
  const sheet = page.getByRole('dialog', { name: 'Message' });
  const log = page.getByText(/^Log:/);
  const dismiss = () => page.getByTestId('backdrop').click({ position: { x: 20, y: 200 } });
  await open.click();
  await sheet.getByRole('button', { name: 'POST IT' }).click();
  await expect(sheet).toBeHidden();
  await plain.click();
  await expect(sheet.getByRole('button')).toHaveCount(1); // the cross: no button is left over
  await dismiss();
  await expect(sheet).toBeHidden();
  await open.click();
  await dismiss();
  await expect(log).toHaveText('Log: posted, sheet dismissed');
  await plain.click();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await page.waitForTimeout(500);
  await expect(log).toHaveText('Log: posted, sheet dismissed');
});

test('a menu opens at its button and acts once', async ({ page }) => {
  await page.goto('/?gallery=choices');
  const button = page.getByRole('button', { name: 'More' });
  await button.click();
  const item = page.getByRole('menuitem', { name: 'Delete' });
  const [from, to] = [await button.boundingBox(), await item.boundingBox()];
  expect(Math.abs(from!.x - to!.x)).toBeLessThan(20);
  await item.click();
  await expect(page.getByText('Done: deleted')).toBeVisible();
  await expect(item).toBeHidden();
});

test("a short notice leaves by itself and is in nobody's way", async ({ page }) => {
  await page.goto('/?gallery=dialogs');
  await page.getByRole('button', { name: 'Copy' }).click();
  const notice = page.getByRole('status');
  await expect(notice).toHaveText('Link copied');
  await page.getByRole('button', { name: 'Info', exact: true }).click();
  await page.getByRole('dialog', { name: 'Message' }).getByRole('button', { name: 'Close' }).click();
  await expect(notice).toBeHidden();
});
