import { readFileSync } from 'node:fs';
import { crc32, deflateSync } from 'node:zlib';

import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).click();
/** What the post is beside its text. */
const choose = (page: Page, kind: string) => page.getByRole('radio', { name: kind }).click();
const text = (page: Page) => page.getByPlaceholder("What's on your mind?");

async function openFeed(page: Page) {
  await page.getByRole('tab', { name: 'Community' }).click();
  await expect(page.getByText('Welcome to the spring season!').first()).toBeVisible();
}

/** Begins a post as a member does, from the bar above the posts. */
async function begin(page: Page) {
  await expect(text(page)).toBeHidden();
  await press(page, /What's on your mind, /);
}

/** A picture as a phone's camera leaves it, with the place in its notes. */
function photoOf(name: string) {
  const picture = readFileSync(`sandbox/files/people/${name}.jpg`);
  const notes = Buffer.from('\xff\xe1\0\x0eExif\0\0Berlin', 'latin1');
  const buffer = Buffer.concat([picture.subarray(0, 2), notes, picture.subarray(2)]);
  return { name: `${name}.jpg`, mimeType: 'image/jpeg', buffer };
}

async function addPictures(page: Page, names: string[]) {
  await press(page, 'Add pictures');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Gallery');
  await (await chooser).setFiles(names.map(photoOf));
  await expect(page.getByRole('button', { name: /Remove picture/ })).toHaveCount(names.length);
}

/** A black picture of any shape. */
function drawn(name: string, width: number, height: number) {
  const number = (value: number) => {
    const bytes = Buffer.alloc(4);
    bytes.writeUInt32BE(value);
    return bytes;
  };
  const part = (type: string, data: Buffer) => {
    const body = Buffer.concat([Buffer.from(type), data]);
    return Buffer.concat([number(data.length), body, number(crc32(body))]);
  };
  const buffer = Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    part('IHDR', Buffer.concat([number(width), number(height), Buffer.from([8, 0, 0, 0, 0])])),
    part('IDAT', deflateSync(Buffer.alloc((width + 1) * height))),
    part('IEND', Buffer.alloc(0)),
  ]);
  return { name: `${name}.png`, mimeType: 'image/png', buffer };
}

test('a post with a mention and two pictures is written, changed and deleted', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openFeed(page);
  await begin(page);
  await text(page).pressSequentially('Thank you @dan');
  await press(page, 'Mention Daniel Okoro');
  await page.keyboard.type('for the call');
  await choose(page, 'Pictures');
  await addPictures(page, ['maya', 'daniel']);

  await sandbox.next('add_by_client', { refuse: { code: 500, message: 'Please try later' } });
  await press(page, 'Post');
  await expect(page.getByText('Please try later')).toBeVisible();
  await press(page, 'OK');
  await expect(text(page)).toHaveValue('Thank you Daniel Okoro for the call');
  const shown = page.waitForResponse(/\/files\/uploads\//);
  await press(page, 'Post');
  await expect(text(page)).toBeHidden();
  expect(await (await shown).text()).not.toContain('Berlin');
  // The refused try has stored the pictures already
  expect(await sandbox.requests('update_image_on_s3')).toHaveLength(2);

  const post = page.getByRole('article').filter({ hasText: 'for the call' });
  await expect(post.getByText('Thank you Daniel Okoro for the call')).toBeVisible();
  await expect(post.getByRole('button', { name: /Picture/ })).toHaveCount(2);

  const useMenu = async (entry: string) => {
    await post.getByRole('button', { name: 'Post menu' }).click();
    await page.getByRole('menuitem', { name: entry }).click();
  };
  await useMenu('Edit');
  await text(page).press('Home');
  await page.keyboard.type('Dear all! ');
  await press(page, 'Remove picture 1');
  await press(page, 'Update');
  await expect(post.getByText('Dear all! Thank you Daniel Okoro for the call')).toBeVisible();
  await expect(post.getByText('Daniel Okoro', { exact: true })).toBeVisible();

  await useMenu('Delete');
  await press(page, 'OK');
  await expect(post).toBeHidden();
});

test('what was being written is there again after a tapped push; uploads can be given up', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openFeed(page);
  await begin(page);
  await text(page).fill('Half a thought');
  await sandbox.ask('notify', {
    to: 'member-maya',
    notification_type: 'payment_failed',
    notification_title: 'A payment failed',
  });
  await page.locator('[data-notice]').click();
  await expect(text(page)).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  await openFeed(page);
  await begin(page);
  await expect(text(page)).toHaveValue('Half a thought');
  await page.mouse.click(200, 100); // a slip beside the sheet
  await begin(page);
  await expect(text(page)).toHaveValue('Half a thought');

  await choose(page, 'Pictures');
  await addPictures(page, ['maya']);
  await sandbox.next('update_image_on_s3', { lateBy: 60_000 });
  await press(page, 'Post');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('progressbar')).toBeHidden();
  await sandbox.next('add_by_client', { lateBy: 500 });
  const sent = page.waitForRequest(/add_by_client/);
  await page.getByRole('button', { name: 'Post', exact: true }).dblclick();
  await sent;
  // Nothing closes the sheet while the post itself is sent
  await page.keyboard.press('Escape');
  await expect(text(page)).toHaveValue('Half a thought');
  await expect(page.getByRole('article').getByText('Half a thought')).toBeVisible();
  expect(await sandbox.requests('add_by_client')).toHaveLength(1);
});

test('a post whose answer got lost does not stand there twice', async ({ page, sandbox, startAs }) => {
  await startAs('maya');
  await openFeed(page);
  await begin(page);
  await text(page).fill('Only once');
  await sandbox.next('add_by_client', { lose: 'reply' });
  await press(page, 'Post');
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await press(page, 'OK');
  // Also when the sheet was closed in between
  await page.keyboard.press('Escape');
  await begin(page);
  await expect(text(page)).toHaveValue('Only once');
  await text(page).fill('Only once, please');
  await sandbox.next('update_by_client', { lose: 'reply' });
  await press(page, 'Post');
  await press(page, 'OK');
  await press(page, 'Post');
  await expect(page.getByRole('article').getByText('Only once')).toHaveText(['Only once, please']);
  await expect(text(page)).toBeHidden();
  // The same words later are a post of their own
  await begin(page);
  await text(page).fill('Only once, please');
  await sandbox.next('add_by_client', { lose: 'request' });
  await press(page, 'Post');
  await press(page, 'OK');
  await press(page, 'Post');
  await expect(page.getByRole('article').getByText('Only once')).toHaveCount(2);
});

test('a poll and a survey are created far from the clock of the server', async ({ page, startAs }) => {
  await startAs('arjun');
  await openFeed(page);
  await begin(page);
  await text(page).fill('Which day suits you?');
  await choose(page, 'Poll');
  await page.getByPlaceholder('Option 1.').fill('Monday');
  await press(page, 'Post');
  await expect(page.getByText('Please add all options.')).toBeVisible();
  await press(page, 'OK');
  await page.getByPlaceholder('Option 2.').fill('Tuesday');
  await page.getByLabel('Expiry Date*').fill('2029-07-01');
  await page.getByLabel('Expiry Time*').fill('18:30');
  await press(page, 'Post');
  const poll = page.getByRole('article').filter({ hasText: 'Which day suits you?' });
  await expect(poll.getByText('Poll Expires on July 01, 2029 at 06:30 PM')).toBeVisible();
  await expect(poll.getByText('Tuesday')).toBeVisible();
  await poll.getByRole('button', { name: 'Post menu' }).click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  await expect(page.getByLabel('Expiry Time*')).toHaveValue('18:30');
  await press(page, 'Cancel');

  await begin(page);
  await text(page).fill('Never mind');
  await press(page, 'Close');
  await begin(page);
  await expect(text(page)).toHaveValue('');
  await text(page).fill('Three quick questions');
  await choose(page, 'Survey');
  const fill = async (question: number) => {
    await page.getByPlaceholder(`Question ${question}.`).fill(`Question number ${question}?`);
    const fields = page.getByPlaceholder(/Option \d\./);
    await fields.nth(question * 2 - 2).fill('Yes');
    await fields.nth(question * 2 - 1).fill('No');
  };
  await fill(1);
  await press(page, 'Add Question');
  await expect(page.getByText('2 of 2')).toBeVisible();
  await fill(2);
  await press(page, 'Add Question');
  await expect(page.getByText('3 of 3')).toBeVisible();
  await press(page, 'Remove Question');
  await expect(page.getByText('2 of 2')).toBeVisible();
  await press(page, 'Post');
  const survey = page.getByRole('article').filter({ hasText: 'Three quick questions' });
  await expect(survey.getByRole('button', { name: 'Survey Questionnaire' })).toBeVisible();
});

test('pictures of odd shapes leave room for the other posts, and one that is none is not taken', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openFeed(page);
  const pick = async (file: ReturnType<typeof drawn>) => {
    await press(page, 'Add pictures');
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Gallery');
    await (await chooser).setFiles(file);
  };
  for (const [name, width, height] of [
    ['narrow', 1, 4000],
    ['wide', 4000, 1],
  ] as const) {
    await begin(page);
    await text(page).fill(`A ${name} one`);
    await choose(page, 'Pictures');
    if (name === 'narrow') {
      const buffer = Buffer.from('This is a text');
      await pick({ name: 'text.png', mimeType: 'image/png', buffer });
      await expect(page.getByText('This picture could not be opened.')).toBeVisible();
      await press(page, 'OK');
    }
    await pick(drawn(name, width, height));
    // The new post is there although the list can't be loaded
    await sandbox.next('feed_list_with_pagination', { refuse: { code: 500 } });
    await press(page, 'Post');
    const picture = page
      .getByRole('article')
      .filter({ hasText: `A ${name} one` })
      .getByLabel('Picture 1 of 1');
    await expect(picture).toBeInViewport();
    await expect(async () => {
      const box = await picture.boundingBox();
      expect((box?.height ?? 0) / (box?.width ?? 1)).toBeCloseTo(name === 'narrow' ? 2 : 0.2, 1);
    }).toPass();
  }
  // A picture that the store has lost says so
  await page.route('**/files/uploads/**', route => route.abort());
  await page.reload();
  await page.getByRole('tab', { name: 'Community' }).click();
  const lost = page.getByRole('article').filter({ hasText: 'A wide one' });
  await expect(lost.getByText("This picture can't be shown")).toBeVisible();
});

test('the earlier page of a post: its pictures one by one, its own changes and comments', async ({
  page,
  sandbox,
}) => {
  const open = (name: string) => page.goto(`${sandbox.address}/start/sofia?gallery=${name}`);
  await open('feedEarlierPost');
  const third = page.getByRole('button', { name: 'Show picture 3' });
  await expect(third).toHaveAttribute('aria-current', 'true');
  await press(page, 'Show picture 5');
  await expect(page.getByRole('button', { name: 'Show picture 5' })).toHaveAttribute('aria-current', 'true');
  await press(page, 'Post menu');
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  await page.getByText('General ▾').click();
  await page.getByRole('menuitem', { name: 'Win' }).click();
  await text(page).fill('Eight pictures, and sand in my shoes.');
  await press(page, 'Update');
  await expect(page.getByRole('article').getByText('Eight pictures, and sand')).toBeVisible();
  expect((await sandbox.requests('feeds/v1/post-retreat'))[0]?.body).toMatchObject({ feed_appear_by: 'win' });

  await open('feedEarlierComments');
  const said = (words: string) =>
    page.getByRole('group', { name: 'Comment of Sofia Lindqvist' }).filter({ hasText: words }).last();
  const write = async (label: string, words: string) => {
    await page.getByPlaceholder(label).fill(words);
    await press(page, 'Send');
  };
  await write('Write a comment', 'How long is your evening?');
  await said('How long').getByRole('button', { name: 'Reply' }).click();
  await write('Write a reply', 'Mine is short');
  await said('Mine is short').getByRole('button', { name: 'Like', exact: true }).click();
  await expect(said('Mine is short').getByRole('button', { name: 'Liked by 1' })).toBeVisible();
  await said('Mine is short').getByRole('button', { name: 'Options' }).click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  await write('Write a reply', 'Mine is too short');
  await expect(said('Mine is too short')).toBeVisible();
  await said('Mine is too short').getByRole('button', { name: 'Options' }).click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await press(page, 'Yes');
  await expect(said('Mine is too short')).toBeHidden();
});
