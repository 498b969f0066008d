import type { Page } from '@playwright/test';

import { expect, type Sandbox, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const openList = async (page: Page, level = 'Begin where you are') => {
  await page.getByRole('tab', { name: 'Missions' }).click();
  await page.getByText(level).click();
};

/** Opens a day by the notice that a phone shows of it. */
async function openDay(page: Page, sandbox: Sandbox, mission: string, day: string, to = 'member-maya') {
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible();
  // In a browser, pushes come through the app's own connection
  await expect.poll(() => sandbox.ask<boolean>('isOnline', { memberId: to })).toBe(true);
  const notification_title = `A word about ${day}`;
  // It goes away by itself, which a busy machine may miss
  await expect(async () => {
    await sandbox.ask('notify', {
      to,
      notification_type: 'mission_schedule',
      notification_title,
      module_info: { _id: mission, level_id: 'level-1', other_id: day },
    });
    const notice = page.locator('[data-notice]', { hasText: notification_title }).last();
    await notice.dispatchEvent('click', undefined, { timeout: 5000 });
  }).toPass();
}

const sent = async (sandbox: Sandbox, path: string) =>
  (await sandbox.requests(path)).map(({ method, body }) => [method, body]);

test('a member works through a day: nothing written is lost, and the day is completed once', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openDay(page, sandbox, 'mission-money-mindset', 'money-4');
  const complete = () => button(page, 'Complete this day').click();
  await complete();
  await expect(page.getByText('Please watch video first to complete your schedule')).toBeVisible();
  await button(page, 'Close').click();
  const film = page.frameLocator('iframe').locator('video');
  await film.evaluate((video: HTMLVideoElement) => {
    video.muted = true;
    video.currentTime = video.duration * 0.6;
    return video.play();
  });
  await expect.poll(() => sandbox.requests('update_watched_content')).toHaveLength(1);

  const number = page.getByRole('checkbox', { name: 'Write the number down' });
  await sandbox.next('complete_growth_tool', { refuse: { code: 500, message: 'Not now' } });
  await number.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await expect(number).not.toBeChecked();
  await sandbox.next('complete_growth_tool', { lose: 'reply' });
  await number.click();
  await expect(number).toBeChecked();

  await page.getByRole('radio', { name: '7' }).click();
  await field(page, 'What did you notice').fill('It was smaller than my fear');
  for (const prompt of ['grateful', 'send love', 'desire', 'focus', 'committed', 'decision'])
    await field(page, prompt).fill(`About ${prompt}`);
  await page.waitForTimeout(500); // until the device has it
  // Only on a full device something would be lost: there going back asks
  await page.evaluate(() => {
    for (let size = 2 ** 23; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`full ${size}`, ' '.repeat(size));
      } catch {}
    }
  });
  await field(page, 'Journal').fill('A quiet');
  await button(page, 'OK').click();
  const question = page.getByText('Are you sure to go back?');
  await page.waitForTimeout(400); // the alert's entry leaves the browser's history
  await page.goBack();
  await expect(question).toBeVisible();
  await page.goBack();
  await expect(question).toBeHidden();
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (key.startsWith('full')) localStorage.removeItem(key);
  });
  await field(page, 'Journal').fill('A quiet evening');
  await page.waitForTimeout(400); // until the device has it
  await button(page, 'Back').click();
  await startAs('maya');
  await openDay(page, sandbox, 'mission-money-mindset', 'money-4');
  await expect(field(page, 'Journal')).toHaveValue('A quiet evening');
  await expect(field(page, 'grateful')).toHaveValue('About grateful');
  await expect(field(page, 'What did you notice')).toHaveValue('It was smaller than my fear');

  await sandbox.next('complete_mission_schedule', { refuse: { code: 500, message: 'Not yet' } });
  await complete();
  await expect(page.getByText('Not yet')).toBeVisible();
  await button(page, 'OK').click();
  await expect(field(page, 'Journal')).toHaveValue('A quiet evening');
  await sandbox.next('complete_mission_schedule', { lateBy: 500 });
  await button(page, 'Complete this day').dblclick();
  await expect(page.getByText('earned 50 coins')).toBeVisible();
  const completions = await sent(sandbox, 'complete_mission_schedule');
  expect(completions).toHaveLength(2);
  expect(completions[1]).toMatchObject([
    'PUT',
    {
      general_note: 'A quiet evening',
      kestrix_diary_action: {
        options: [{ option: 'About focus' }, { option: 'About committed' }, { option: 'About decision' }],
        gratitude_options: [
          { option: 'About grateful' },
          { option: 'About send love' },
          { option: 'About desire' },
        ],
      },
    },
  ]);
  await button(page, 'Close').click();
  await expect(button(page, 'Complete this day')).toBeHidden();
  await expect(page.getByText('A quiet evening')).toBeVisible();
  await page.getByText('Next: A price for your time').click();
  await button(page, 'Unlock').click();
  await expect(page.getByText('hold 1300 coins')).toBeVisible();
});

test('a last day whose answer gets lost ends the mission all the same', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openDay(page, sandbox, 'mission-phone-free', 'phone-3');
  await page.getByRole('checkbox').click();
  await sandbox.next('complete_mission_schedule', { lose: 'reply' });
  await button(page, 'Complete this day').click();
  await expect(page.getByText('You have finished Phone-Free Evenings')).toBeVisible();
  await expect(page.getByText('Coins Earned').locator('..')).toContainText('300');
  expect(await sandbox.requests('complete_mission_schedule')).toHaveLength(1);
});

test('a mission is started: its price, its questions, a refusal, and the dashboard above its level', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openList(page);
  await page.getByText('Calm Mornings').click();
  await page.getByText('Wake up without the phone').click();
  await expect(page.getByText('Please start the Mission first')).toBeVisible();
  await button(page, 'Close').last().click();
  const start = button(page, 'Start this mission');
  await start.click();
  await expect(page.getByText('Starting costs 200 coins')).toBeVisible();
  await start.last().dblclick();
  await expect(page.getByText('remaining balance of 1050 coins')).toBeVisible();
  await button(page, 'Yes').click();

  await page.getByRole('textbox').fill('More patience');
  await sandbox.next('mission/start', { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Submit').last().click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByRole('textbox')).toHaveValue('More patience');
  await sandbox.next('mission/start', { lateBy: 400 });
  await button(page, 'Submit').last().dblclick();
  await expect(page.getByRole('textbox')).toBeHidden();
  expect(await sandbox.requests('mission/start')).toHaveLength(2);
  await button(page, 'Back').click();
  await expect(page.getByText('Phone-Free Evenings')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Go deeper')).toBeVisible();
});

test('a start whose answer gets lost leads into the mission; a slow one leaves the member alone', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openList(page, 'Go deeper');
  await page.getByText('Energy Upgrade').click();
  await button(page, 'Start this mission').click();
  await sandbox.next('mission/start', { lose: 'reply' });
  await button(page, 'Start this mission').last().click();
  await expect(page.getByRole('tab', { name: 'MISSION OVERVIEW' })).toBeVisible();
  expect(await sandbox.requests('mission/start')).toHaveLength(1);
  await openDay(page, sandbox, 'mission-energy', 'energy-1');
  await button(page, 'Complete this day').click(); // its film is embedded, and can't tell that it has played
  await expect(page.getByText('earned 50 coins')).toBeVisible();
  await button(page, 'Close').click();

  await openList(page);
  await page.getByText('One Breath').click();
  await sandbox.next('start/quest_new', { lateBy: 1500 });
  await button(page, 'Join this quest').click();
  await page.getByRole('tab', { name: 'Menu' }).click();
  await page.waitForTimeout(2500); // a start that pulls the member out would do it by then
  await expect(button(page, 'Growth Tools')).toBeVisible();
  await openList(page);
  await page.getByText('One Breath').click();
  await expect(page.getByRole('tab', { name: 'MISSION OVERVIEW' })).toBeVisible();
});

test('a start that the member cannot pay for sends nothing, and a locked level offers its membership', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openList(page, 'Go deeper');
  await page.getByText('Deep Focus').click();
  await button(page, 'Start this mission').click();
  await button(page, 'Start this mission').last().click();
  await expect(page.getByText("You don't have enough coins to start this mission")).toBeVisible();
  expect(await sandbox.requests('mission/start')).toHaveLength(0);
  await button(page, 'Close').last().click();
  await button(page, 'Close').click();
  await button(page, 'Back').click();
  await page.getByText('Lead others without losing yourself').click();
  await page.getByText('Lead From Calm').click();
  await expect(page.getByText('This mission belongs to the Veltra level')).toBeVisible();
  await expect(button(page, 'Start this mission')).toBeHidden();
  await button(page, 'Close').click();
  await button(page, 'Become a Veltra member').click();
  await expect(page.frameLocator('iframe').getByText('Maya')).toBeVisible();
});

test('a day is unlocked with coins, its questions complete it, and the win goes to the community', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openDay(page, sandbox, 'mission-money-mindset', 'money-6');
  await button(page, 'Unlock').click();
  await expect(page.getByText("You can't unlock it before")).toBeVisible();
  await button(page, 'Close').click();
  await openDay(page, sandbox, 'mission-money-mindset', 'money-5');
  const unlock = async () => {
    await button(page, 'Unlock').click();
    await button(page, 'Unlock for 50 coins').last().click();
    await expect(page.getByText('remaining balance of 1200 coins')).toBeVisible();
    await button(page, 'Yes').click();
  };
  await sandbox.next('unlock_mission_schedule', { refuse: { code: 500, message: 'Not now' } });
  await unlock();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await sandbox.next('unlock_mission_schedule', { lose: 'reply' });
  await unlock();
  await expect(button(page, 'Unlock')).toBeHidden();
  await expect(page.getByText('No Internet Connection')).toBeHidden();

  await button(page, 'Play the audio').click();
  await expect.poll(() => sandbox.requests('update_watched_content'), { timeout: 15_000 }).toHaveLength(1);
  await page.getByRole('checkbox').click();
  await button(page, 'Complete this day').click();
  await field(page, 'What surprised you').fill('An hour with my sister has no price');
  await button(page, 'Submit').last().click();
  await expect(page.getByText('earned 120 coins')).toBeVisible();
  await button(page, 'Share your win').click();
  await expect(page.getByPlaceholder('Celebrate an insight or aha moment...')).toBeVisible();
  expect(await sandbox.requests('complete_mission_schedule')).toHaveLength(1);
});

test("a day opens at the programme's midnight, wherever its member lives", async ({
  browser,
  sandbox,
  startAs,
}) => {
  const midnight = new Date().setUTCHours(21, 0, 0, 0); // in the programme's zone
  const members = [
    { name: 'maya', timezoneId: 'Europe/London', day: 'money-6', unlock: 'Unlock for 50 coins' },
    { name: 'arjun', timezoneId: 'Asia/Kolkata', day: 'money-7', unlock: 'Unlock for 100 coins' },
  ];
  for (const { name, timezoneId, day, unlock } of members) {
    const page = await (
      await browser.newContext({ timezoneId, viewport: { width: 390, height: 844 } })
    ).newPage();
    const goTo = async (moment: number) => {
      await sandbox.ask('clock', { aheadBy: moment - Date.now() });
      await page.clock.setFixedTime(moment);
      await startAs(name, page);
      await openDay(page, sandbox, 'mission-money-mindset', day, `member-${name}`);
      await button(page, 'Unlock').click();
    };
    await goTo(midnight - 30 * 60_000);
    await expect(page.getByText("You can't unlock it before")).toBeVisible();
    await goTo(midnight + 10 * 60_000);
    await expect(button(page, unlock).last()).toBeVisible();
  }
});

test('two members talk in the live chat of a session', async ({ page, sandbox, startAs, browser }) => {
  const daniel = await (await browser.newContext({ viewport: { width: 390, height: 844 } })).newPage();
  await startAs('maya');
  await startAs('daniel', daniel);
  await openDay(page, sandbox, 'quest-clear-mind', 'clear-3');
  await openDay(daniel, sandbox, 'quest-clear-mind', 'clear-3', 'member-daniel');
  await expect(page.getByText('Pune, on the balcony')).toBeVisible();
  await expect(daniel.getByText('Pune, on the balcony')).toBeVisible();

  await button(page, 'Write a comment...*').click();
  await field(page, 'Write a comment').fill('Good evening');
  await button(page, 'Send').last().dblclick();
  const comment = (at: Page) =>
    at.getByRole('group', { name: 'Comment of Maya Hart' }).filter({ hasText: 'Good evening' });
  await expect(comment(daniel)).toContainText('Good evening');
  await comment(daniel).getByText('Reply').click();
  await field(daniel, 'Write a reply').fill('Good evening, Maya');
  await button(daniel, 'Send').last().click();
  await comment(daniel).getByText('Like', { exact: true }).first().click();
  await expect(comment(page)).toContainText('Good evening, Maya');
  await comment(page).getByRole('button', { name: 'Liked by 1' }).click();
  await expect(page.getByRole('dialog', { name: 'Likes' }).getByText('Daniel Okoro')).toBeVisible();
  await page.getByRole('dialog', { name: 'Likes' }).getByRole('button', { name: 'Close' }).click();

  // Here a change stays in hand when its dialog closes
  await comment(page).getByRole('button', { name: 'More' }).click();
  await page.getByText('Edit', { exact: true }).click();
  await page.keyboard.press('Escape');
  await button(page, 'Write a comment...*').click();
  await expect(page.getByText('Editing your comment')).toBeVisible();
  await field(page, 'Write a comment').fill('Good evening, all');
  await button(page, 'Send').last().click();
  await expect(comment(daniel)).toContainText('Good evening, all');
  await expect(comment(daniel)).toContainText('Good evening, Maya');
  await comment(page).getByRole('button', { name: 'More' }).click();
  await page.getByText('Delete', { exact: true }).click();
  await button(page, 'OK').click();
  await expect(daniel.getByText('Good evening, all')).toBeHidden();
});

test("a quest's chat goes on after a session, and a heart waits for its room", async ({
  page,
  startAs,
  browser,
}) => {
  const daniel = await (await browser.newContext({ viewport: { width: 390, height: 844 } })).newPage();
  for (const one of [await startAs('maya'), await startAs('daniel', daniel)])
    await button(one, 'Go To Quest').click();
  const write = async (at: Page, text: string) => {
    await button(at, 'Write a comment...*').last().click();
    await field(at, 'Write a comment').fill(text);
    await button(at, 'Send').last().click();
  };
  await write(daniel, 'Who is here?');
  const heard = (text: string) =>
    page.getByRole('group', { name: 'Comment of Daniel Okoro' }).filter({ hasText: text }).last();
  await expect(heard('Who is here?')).toBeVisible();

  await button(page, 'Close the chat').click();
  await page.getByText('Session 3').first().click();
  await expect(heard('Who is here?')).toBeVisible();
  await write(daniel, 'Nobody?');
  await expect(heard('Nobody?')).toBeVisible();
  await button(page, 'Back').last().click();
  await button(page, 'Live Chat').click();
  await write(daniel, 'Hello?');
  await expect(heard('Hello?')).toBeVisible();
  await heard('Hello?').getByRole('button', { name: 'Like', exact: true }).dblclick();
  await expect(daniel.getByRole('button', { name: 'Liked by 1' }).last()).toBeVisible();
});

test('the earlier form of a day: a refused tick goes back, and the win is posted once', async ({
  page,
  sandbox,
}) => {
  await page.goto(`${sandbox.address}/start/maya?gallery=missionsEarlierDay`);
  const done = page.getByRole('checkbox');
  await sandbox.next('update_mission_schedule_data', { refuse: { code: 500, message: 'Not now' } });
  await done.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'OK').click();
  await expect(done).not.toBeChecked();
  await done.click();
  await button(page, 'Complete this day').dblclick();
  await button(page, 'Share your win').click();
  await page.getByRole('textbox').fill('Three evenings!');
  await button(page, 'POST').dblclick();
  await expect(page.getByText('Phone-Free Evenings')).toBeVisible();
  await expect(page.getByText('Three evenings!')).toHaveCount(1);
  expect(await sandbox.requests('complete_mission_schedule')).toHaveLength(1);
  expect(await sandbox.requests('feeds/member/v1')).toHaveLength(1);
});
