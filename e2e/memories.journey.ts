import type { Page } from '@playwright/test';

import { expect, openTool, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const menu = async (page: Page, record: number, item: string) => {
  await button(page, 'Options').nth(record).click();
  await page.getByRole('menuitem', { name: item, exact: true }).click();
};
const pick = async (page: Page, photo: string) => {
  await button(page, 'Add a picture').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Photo Gallery').click();
  await (await chooser).setFiles(`sandbox/files/photos/${photo}.jpg`);
};
/** A card is read out with all that it says. */
const card = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title}(?!\\d)`) });
const confirm = (page: Page) => button(page, 'OK').click();

test('a category and its affirmation: nothing typed is lost, nothing is added twice', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await openTool(page, 'Affirmations');
  await menu(page, 0, 'Edit');
  await expect(page.getByPlaceholder('Category Name*')).toHaveValue('Calm & Courage');
  await button(page, 'Save').click();
  await expect
    .poll(async () => (await sandbox.requests('api/category/'))[0]?.body)
    .toMatchObject({ name: 'Calm &amp; Courage' });

  await button(page, 'Add a category').click();
  const name = page.getByPlaceholder('Category Name*');
  await name.fill('Love & Friends');
  await page.getByPlaceholder('Category Description*').fill('For the people who stay');
  await button(page, 'Save').click();
  await expect(page.getByText('Please choose an image')).toBeVisible();
  await confirm(page);
  await pick(page, 'garden');
  await sandbox.next('api/category', { method: 'POST', refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Save').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await confirm(page);
  await expect(name).toHaveValue('Love & Friends');
  await button(page, 'Save').click();
  await card(page, 'Love & Friends').click();

  await expect(page.getByText('No affirmations yet!')).toBeVisible();
  await button(page, 'Add an affirmation').click();
  await page.getByPlaceholder('Add your affirmation').fill('I call first');
  await button(page, 'Category* Calm & Courage').click();
  await page.getByRole('menuitem', { name: 'Love & Friends' }).click();
  await pick(page, 'candle');
  await sandbox.next('api/affirmation', { lose: 'reply' });
  await button(page, 'Save').click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await confirm(page);
  // What is written after a lost answer goes into the affirmation that has arrived
  await page.getByPlaceholder('Add your affirmation').fill('I call first, always');
  await button(page, 'Save').click();
  await expect(page.getByRole('main').getByText('I call first')).toHaveCount(1);
  await expect(page.getByText('I call first, always')).toBeVisible();

  await menu(page, 0, 'Edit');
  const form = page.getByRole('dialog', { name: 'Update Affirmation' });
  await form.getByRole('button', { name: 'Category* Love & Friends' }).click();
  await page.getByRole('menuitem', { name: 'Money' }).click();
  await form.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('No affirmations yet!')).toBeVisible();
  await button(page, 'Back').click();
  await card(page, 'Money').click();
  await expect(page.getByText('I call first')).toBeVisible();
  await menu(page, 0, 'Delete');
  await expect(page.getByText('No affirmations yet!')).toBeVisible();
});

test('memories are found, and a new one is kept with its pictures', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  await openTool(page, 'Magic Memories');
  const search = page.getByRole('textbox', { name: 'Search' });
  await search.fill('water');
  await search.press('Enter');
  await expect(card(page, 'Morning at the lake')).toBeVisible();
  await expect(card(page, 'The summit, with Ruth')).toBeHidden();
  await button(page, 'Clear').click();
  await button(page, 'Newest First').click();
  await button(page, 'Oldest First').click();
  await expect(card(page, 'Sunday walk 1')).toBeVisible();
  const last = (await sandbox.requests('get_magic_memories')).at(-1);
  expect(last?.body).toEqual({ search_text: '', sort_by: 'oldest_first' });

  await button(page, 'Add a memory').click();
  const title = page.getByRole('textbox', { name: 'Title*' });
  await title.fill('The swing');
  await pick(page, 'forest');
  await expect(page.getByRole('img', { name: 'Picture' })).toHaveCount(1);
  await button(page, 'Back').click();
  await button(page, 'Add a memory').click();
  await expect(title).toHaveValue('The swing');
  await pick(page, 'sea');
  await expect(page.getByRole('img', { name: 'Picture' })).toHaveCount(2);
  await page.getByLabel('Date*').fill('2025-06-01');
  await page.getByRole('textbox', { name: 'Description*' }).fill('Higher, she said.');
  await sandbox.next('add_magic_moment', { lose: 'reply' });
  await button(page, 'Save').click();
  await confirm(page);
  await page.getByRole('textbox', { name: 'Description*' }).fill('Higher, she said, and laughed.');
  await button(page, 'Save').click();
  await card(page, 'The swing').click();
  await expect(page.getByRole('main').getByText('Higher, she said, and laughed.')).toBeVisible();
  expect(await sandbox.requests('add_magic_moment')).toHaveLength(1);

  await expect(page.getByText('01 June 2025')).toBeVisible();
  await menu(page, 0, 'Edit');
  await title.fill('The old swing');
  await button(page, 'Save').click();
  await expect(page.getByRole('heading', { name: 'The old swing' })).toBeVisible();
  await sandbox.next('delete_magic_moment', { refuse: { code: 500, message: 'Not now' } });
  await menu(page, 0, 'Delete');
  await confirm(page);
  await expect(page.getByText('Not now')).toBeVisible();
  await confirm(page);
  await menu(page, 0, 'Delete');
  await confirm(page);
  await expect(card(page, 'Sunday walk 1')).toBeVisible();
  await expect(card(page, 'The old swing')).toBeHidden();
});
