import type { Page } from '@playwright/test';

import { expect, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
/** A day on Arjun's calendar. */
const later = (days: number) =>
  new Date(Date.now() + days * 86_400_000).toLocaleDateString('sv-SE', { timeZone: 'Asia/Kolkata' });
const adding = 'event/add/by_member';

async function openCalendar(page: Page) {
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Calendar').click();
  await expect(radio(page, 'Month')).toBeChecked();
}

test('a new event: refused, left, found again, and added once though the answer got lost', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('arjun');
  await openCalendar(page);
  await button(page, 'Add an event').click();
  await button(page, 'Submit').click();
  await expect(page.getByText('Please enter event title.')).toBeVisible();
  await button(page, 'OK').click();
  await page.getByLabel('Title*').fill('Tea with Dadi');
  await page.getByLabel('Start Date*').fill(later(2));
  await button(page, 'Submit').click();
  await expect(page.getByText('The event ends before it starts')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Back').click();

  await button(page, 'Add an event').click();
  await expect(page.getByLabel('Title*')).toHaveValue('Tea with Dadi');
  await page.getByRole('button', { name: 'Color*' }).click();
  await radio(page, 'green').click();
  for (const [label, value] of Object.entries({
    'Start Date*': later(0),
    'End Date*': later(0),
    'Start Time*': '22:00', // the next day by the programme's clock
    'End Time*': '23:15',
  }))
    await page.getByLabel(label).fill(value);
  await page.frameLocator('iframe').getByRole('textbox').fill('Bring the good biscuits');
  await button(page, 'Remove notification 1').click();
  await sandbox.next(adding, { lose: 'reply' });
  await button(page, 'Submit').click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await button(page, 'OK').click();
  // A form that the member has left for the chats closes when the member comes back
  await sandbox.next('event/list', { lateBy: 700 });
  await button(page, 'Submit').dblclick();
  await button(page, 'Chat').click();
  await expect(page.getByText('Tea with Dadi')).toBeHidden();
  await page.waitForTimeout(900);
  await button(page, 'Back').click();
  await expect(page.getByRole('button', { name: 'Tea with Dadi 10:00 PM -- 11:15 PM' })).toHaveCount(1);
  const sent = (await sandbox.requests(adding)).filter(({ code }) => code === 200);
  expect(sent.map(({ body }) => body)).toEqual([
    expect.objectContaining({
      color: 'green',
      recurring_type: 'daily',
      start_time: '22:00',
      notify_before: [],
      is_notify_user: false,
      description: expect.stringContaining('Bring the good biscuits') as unknown,
    }),
  ]);
  await button(page, 'Add an event').click();
  await expect(page.getByLabel('Title*')).toHaveValue('');
});

test('a member in New York moves and deletes a series, as far as asked', async ({ startAs, sandbox }) => {
  const page = await startAs('elena');
  await openCalendar(page);
  await button(page, 'Add an event').click();
  await page.getByLabel('Title*').fill('Piano');
  await page.getByRole('button', { name: 'Recurring Type*' }).click();
  await radio(page, 'weekly').click();
  await page.getByRole('button', { name: 'Select Day*' }).click();
  for (const day of ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']) {
    const box = page.getByRole('checkbox', { name: day });
    if (!(await box.isChecked())) await box.click();
  }
  await button(page.getByRole('dialog') as unknown as Page, 'Close').click();
  const first = await page.getByLabel('Start Date*').inputValue();
  const after = (days: number) => new Date(Date.parse(first) + days * 86_400_000);
  await page.getByLabel('End Date*').fill(after(3).toISOString().slice(0, 10));
  await page.getByLabel('Start Time*').fill('21:30');
  await page.getByLabel('End Time*').fill('22:00');
  await button(page, 'Submit').click();

  const piano = page.getByRole('button', { name: /^Piano/ });
  const showDay = async (days: number) => {
    await button(page, 'Next day').or(radio(page, 'Day')).first().waitFor();
    await radio(page, 'Day').click();
    for (let i = 0; i < days; i++) await button(page, 'Next day').click();
  };
  await expect(piano).toHaveText('Piano09:30 PM -- 10:00 PM');
  await showDay(1);
  await piano.click();
  await button(page, 'Edit').click();
  await expect(page.getByLabel('Start Time*')).toHaveValue('21:30');
  await expect(page.getByRole('button', { name: 'Recurring Type*' })).toBeDisabled();
  await page.getByLabel('Start Time*').fill('20:00');
  await button(page, 'Submit').click();
  await radio(page, 'This And Following Events').click();
  await button(page, 'AGREE').click();
  // The month is shown again, on the day that was chosen before
  await expect(radio(page, 'Month')).toBeChecked();
  await expect(piano).toHaveText('Piano08:00 PM -- 10:00 PM');
  await showDay(1);
  await expect(piano).toHaveText('Piano08:00 PM -- 10:00 PM');

  await piano.click();
  await button(page, 'Delete').click();
  await sandbox.next('event/delete', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'AGREE').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Delete').click();
  await button(page, 'AGREE').click();
  await expect(radio(page, 'Month')).toBeChecked();
  await expect(piano).toBeHidden();
  await showDay(0);
  await button(page, 'Previous day').click();
  await piano.click();
  await button(page, 'Delete').click();
  await radio(page, 'All Events').click();
  await button(page, 'AGREE').click();
  await expect(radio(page, 'Month')).toBeChecked();
  await radio(page, 'Week').click();
  await expect(piano).toBeHidden();
});

test('each page of the calendar shows its own events, also when others come late or not at all', async ({
  startAs,
  sandbox,
}) => {
  const page = await startAs('maya');
  await sandbox.ask('member', { memberId: 'member-maya', default_caleder_value: 'day' });
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Calendar').click();
  const money = page.getByRole('button', { name: /^Money Mindset/ });
  await expect(radio(page, 'Day')).toBeChecked();
  await expect(money).toBeVisible();
  await sandbox.next('event/list', { lateBy: 900 });
  await button(page, 'Next day').click();
  await button(page, 'Previous day').click();
  await page.waitForTimeout(1100);
  await expect(money).toBeVisible();

  await sandbox.next('event/list', { refuse: { code: 500, message: 'Not now' } });
  await radio(page, 'Week').click();
  await expect(page.getByText('This could not be loaded')).toBeVisible();
  await expect(page.getByText('No Events Found')).toBeHidden();
  await button(page, 'Try again').click();
  await expect(page.getByText('This could not be loaded')).toBeHidden();
  await page.getByRole('button', { name: /^Community breakfast/ }).click();
  await expect(page.getByText('slippers welcome')).toBeVisible();
  await expect(button(page, 'Edit')).toBeHidden();
});

test('a Google calendar is linked with all its permissions, and unlinked', async ({ startAs, sandbox }) => {
  const page = await startAs('maya');
  await openCalendar(page);
  const link = async (allow: (google: Page) => Promise<void>) => {
    const opened = page.waitForEvent('popup');
    await button(page, 'Sync with Google Calendar').click();
    const google = await opened;
    await allow(google);
    await google.getByRole('button', { name: 'Maya at work' }).click();
  };
  await link(google => google.getByLabel('calendar.events').uncheck());
  await expect(page.getByText("You didn't allow all Calendar permissions")).toBeVisible();
  await button(page, 'OK').click();
  expect(await sandbox.requests('add_user_calendar_event')).toHaveLength(0);
  await link(async () => {});
  await expect(page.getByText('Connected With Google')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('maya@studio.example')).toBeVisible();

  await sandbox.next('remove_google_access', { refuse: { code: 500, message: 'Not now' } });
  for (const answer of ['Error', 'Access removed Successfully']) {
    await button(page, 'Remove this account').click();
    await button(page, 'AGREE').click();
    await expect(page.getByText(answer, { exact: true })).toBeVisible();
    await button(page, 'OK').click();
  }
  await expect(button(page, 'Sync with Google Calendar')).toBeVisible();
});
