import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

/** Pulls a list down with one finger. */
async function pullDown(page: Page) {
  const touch = await page.context().newCDPSession(page);
  const to = (type: string, y?: number) =>
    touch.send('Input.dispatchTouchEvent', {
      type: type as 'touchStart',
      touchPoints: y === undefined ? [] : [{ x: 200, y }],
    });
  await to('touchStart', 300);
  for (let y = 310; y <= 520; y += 30) await to('touchMove', y);
  await to('touchEnd');
}

test('a paged list tells its failures apart and tries again', async ({ page }) => {
  await page.goto('/?gallery=pagedList');
  const held = page.getByText(/^Lessons:/);
  const refuse = (what: string) => page.getByRole('button', { name: `Refuse ${what}` }).click();
  const turn = async (points: number) => {
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, points);
  };
  await expect(held).toHaveText('Lessons: 10');

  await refuse('later pages');
  await turn(5000);
  const again = page.getByRole('button', { name: 'Try again' });
  await expect(again).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await refuse('nothing');
  await again.click();
  await expect(page.getByText('Lesson 11', { exact: true })).toBeVisible();

  await refuse('everything');
  await turn(-9000);
  await expect(held).toBeInViewport();
  await pullDown(page);
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(held).toHaveText('Lessons: 20');

  await refuse('nothing');
  await pullDown(page);
  await expect(held).toHaveText('Lessons: 10');
});

test('a first page that fails is no empty list', async ({ page }) => {
  await page.goto('/?gallery=failingList');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('No data found!')).toBeHidden();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Lesson 1: how')).toBeVisible();
});

test('thousands of rows scroll without a blank area', async ({ page }) => {
  await page.goto('/?gallery=lessonList');
  await expect(page.getByText('Lesson 3', { exact: true })).toBeVisible();
  await page.mouse.move(200, 600);
  const widest = await page.evaluate(async () => {
    const list = document.elementFromPoint(200, 600)?.closest('[style*="overscroll"]') as HTMLElement;
    let gap = 0;
    for (let frame = 0; frame < 200; frame += 1) {
      list.scrollTop += 300;
      await new Promise(requestAnimationFrame);
      const rows = [...list.querySelectorAll('[role=link]')].map(row => row.getBoundingClientRect().top);
      const seen = [0, ...rows.filter(top => top > 0 && top < innerHeight), innerHeight];
      const tops = seen.toSorted((one, other) => one - other);
      gap = Math.max(gap, ...tops.slice(1).map((top, i) => top - tops[i]!));
    }
    return gap;
  });
  expect(widest).toBeLessThan(250); // a row and a half
});
