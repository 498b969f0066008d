import type { Page } from '@playwright/test';

import { expect, type Sandbox, test, typeCard } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const confirm = (page: Page) => button(page, 'OK').click();

async function openSetting(page: Page, name: string) {
  await page.getByRole('tab', { name: 'Menu', exact: true }).click();
  await page.getByText('Maya Hart').first().click();
  await page.getByText(name, { exact: true }).click();
}

/** The requests stand in the order of the seed. */
async function openRequest(page: Page, place: number) {
  await openSetting(page, 'Payment Requests');
  await button(page, 'View Detail').nth(place).click();
}

const charges = (sandbox: Sandbox) => sandbox.ask<{ amount: number; last4: string }[]>('charges');
const reporting = 'change_one_time_payment_status';

test('a request is paid by card: a declined one, a lost report, a single payment', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openRequest(page, 0);
  await page.getByRole('radio', { name: 'Credit Card' }).click();
  await expect(button(page, 'Pay Now')).toBeHidden();
  await typeCard(page, '4000000000000002');
  await button(page, 'Pay Now').click();
  await expect(page.getByText('Your card was declined.')).toBeVisible();
  await confirm(page);

  await typeCard(page, '4242424242424242');
  await sandbox.next(reporting, { refuse: { code: 500, message: 'Not now' } });
  await button(page, 'Pay Now').dblclick();
  await expect(page.getByText('Not now')).toBeVisible();
  await confirm(page);
  await expect(page.getByText('you will not pay a second time')).toBeVisible();
  await expect(button(page, 'Pay Now')).toBeHidden();

  // The app is closed, and opened again
  await startAs('maya');
  await sandbox.next(reporting, { lose: 'reply' });
  await openSetting(page, 'Payment Requests');
  await page.getByRole('tab', { name: 'Accepted Rquests' }).click();
  await button(page, 'View Detail').first().click();
  await expect(page.getByText('Transaction list')).toBeVisible();
  expect(await charges(sandbox)).toMatchObject([{ amount: 1500, last4: '4242' }]);
  await button(page, 'Sign the agreement').last().click();
  await expect(page.getByText('Our agreement')).toBeVisible();
});

test('an agreement is signed by hand after the payment, and refused at first', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openRequest(page, 0);
  await page.getByRole('radio', { name: 'Credit Card' }).click();
  await typeCard(page, '4242424242424242');
  await button(page, 'Pay Now').click();
  await expect(page.getByText('Our agreement')).toBeVisible();
  await expect(button(page, 'Submit')).toBeVisible();

  const draw = async () => {
    await button(page, 'Submit').scrollIntoViewIfNeeded();
    const pad = (await page.locator('iframe[title="Signature"]').boundingBox())!;
    await page.mouse.move(pad.x + 60, pad.y + 40);
    await page.mouse.down();
    await page.mouse.move(pad.x + 160, pad.y + 90, { steps: 8 });
    await page.mouse.up();
  };
  await draw();
  await button(page, 'Clear').click();
  await button(page, 'Submit').click();
  await expect(page.getByText('Please sign the document')).toBeVisible();
  await confirm(page);

  await draw();
  await sandbox.next('sign_agreement', { refuse: { code: 500 } });
  await button(page, 'Submit').click();
  await expect(page.getByText('Please try again')).toBeVisible();
  await confirm(page);
  await sandbox.next('sign_agreement', { lose: 'reply' });
  await button(page, 'Submit').dblclick();
  await expect(page.getByText('Document signed successfully')).toBeVisible();
  await button(page, 'ok').click();

  const [first] = await sandbox.requests('sign_agreement');
  const { image } = first!.body as { image: string };
  const picture = Buffer.from(image.split(',')[1]!, 'base64');
  // Cut to the stroke, at twice the size of the screen's points
  expect(picture.readUInt32BE(16)).toBeGreaterThan(195);
  expect(picture.readUInt32BE(16)).toBeLessThan(215);
  await expect(page.getByText('Inner Work, month by month')).toBeVisible();
  await page.getByRole('tab', { name: 'Accepted Rquests' }).click();
  await expect(page.getByText('The Leadership Circle')).toBeVisible();
  // Only the mentoring calls are still to be signed
  await expect(button(page, 'Sign the agreement')).toHaveCount(1);
});

test('instalments whose answer gets lost are begun once; a bank may ask for a confirmation', async ({
  page,
  sandbox,
  startAs,
}) => {
  await startAs('maya');
  await openRequest(page, 1);
  await expect(page.getByRole('radio')).toHaveCount(0);
  await typeCard(page, '4242424242424242');
  await sandbox.next('pay_now_by_member_app', { lose: 'reply' });
  await button(page, 'Pay Now').click();
  // The app finds out by itself
  await expect(page.getByText('The Leadership Circle')).toBeVisible();
  await expect(page.getByText('Inner Work, month by month')).toBeHidden();
  expect(await charges(sandbox)).toMatchObject([{ amount: 250 }]);

  await sandbox.ask('world');
  await startAs('maya');
  await openRequest(page, 1);
  await typeCard(page, '4000002500003155');
  await sandbox.next('payment_request/inner-work', { lateBy: 500 });
  await button(page, 'Pay Now').click();
  // It goes on while the member looks at something else
  await page.getByRole('tab', { name: 'Missions', exact: true }).click();
  await expect(page.getByText('your payment has arrived')).toBeVisible();
  expect(await charges(sandbox)).toMatchObject([{ amount: 250, last4: '3155' }]);
  await openSetting(page, 'Subscriptions');
  await expect(page.getByText('(Inner Work, month by month | recurring)')).toBeVisible();
});

test('a request is paid at the bank, in its own currency; nobody pays twice unasked', async ({
  page,
  sandbox,
  startAs,
  context,
}) => {
  await sandbox.ask('member', { memberId: 'member-maya', country: 'IE' });
  await startAs('maya');
  await openRequest(page, 0);
  await expect(page.getByText('€ 1755.00')).toBeVisible();
  await expect(page.getByText('UK Pounds (gbp)')).toBeVisible();
  const opening = context.waitForEvent('page');
  await button(page, 'Pay Now').click();
  const bank = await opening;
  await expect(page.getByText('Pending Rquests')).toBeVisible();

  await button(page, 'View Detail').first().click();
  await button(page, 'Pay Now').click();
  await expect(page.getByText('you would pay twice')).toBeVisible();
  await button(page, 'Wait').click();
  await bank.getByRole('button', { name: 'Pay' }).click();
  await expect(bank.getByText('You may go back to the app.')).toBeVisible();
  await button(page, 'Pay Now').click();
  await expect(page.getByText('Our agreement')).toBeVisible();
  expect(await charges(sandbox)).toMatchObject([{ last4: 'bank' }]);
});

test('the saved card is changed, removed and added again', async ({ page, sandbox, startAs }) => {
  const fill = async (number: string) => {
    await page.getByPlaceholder('Card Holder Name').last().fill('Maya Hart');
    await typeCard(page, number);
  };
  await startAs('maya');
  await sandbox.next('get_customer/stripe_card', { refuse: { code: 500, message: 'Not now' } });
  await openSetting(page, 'Manage Card');
  await confirm(page);
  await button(page, 'Try again').click();
  await expect(page.getByPlaceholder('Card Number')).toHaveValue('************4242');

  await button(page, 'Change Card').click();
  await button(page, 'Add Card').click();
  await expect(page.getByText('Please enter card holder name')).toBeVisible();
  await confirm(page);
  await fill('4000000000000002');
  await button(page, 'Add Card').click();
  await expect(page.getByText('Your card was declined.')).toBeVisible();
  await confirm(page);
  await fill('5555555555554444');
  await button(page, 'Add Card').dblclick();
  await button(page, 'Ok').click();
  await expect(page.getByPlaceholder('Card Number')).toHaveValue('************4444');
  expect(await sandbox.requests('update/stripe_card')).toHaveLength(1);
  // The server gets to know a token only
  expect(JSON.stringify(await sandbox.requests(''))).not.toContain('5555555555554444');

  await button(page, 'Remove Card').click();
  await button(page, 'AGREE').click();
  await confirm(page);
  await expect(button(page, 'Change Card')).toBeHidden();
  await fill('4242424242424242');
  await button(page, 'Add Card').click();
  await confirm(page);
  await expect(page.getByPlaceholder('Card Number')).toHaveValue('************4242');
});

test('a subscription is found, cancelled, and looked into', async ({ page, sandbox, startAs }) => {
  await startAs('maya');
  await openSetting(page, 'Subscriptions');
  await page.getByPlaceholder('Search').fill('reading');
  await expect(page.getByText('The Reading Room')).toBeVisible();
  await expect(page.getByText(/^\d \)$/)).toHaveText('1 )');
  await page.getByPlaceholder('Search').fill(' YOGA ');
  await expect(button(page, 'Options')).toHaveCount(1);
  const cancel = async () => {
    await button(page, 'Options').click();
    await page.getByRole('menuitem', { name: 'Cancel' }).click();
    await button(page, 'Yes').click();
  };
  await sandbox.next('cance/subscription', { refuse: { code: 500, message: 'Not now' } });
  await cancel();
  await expect(page.getByText('Not now')).toBeVisible();
  await confirm(page);
  await cancel();
  await expect(page.getByText(/^Cancels \d\d \w{3}$/)).toBeVisible();

  await page.getByText('Morning Yoga Flow').click();
  await expect(page.getByText('No Further Invoice')).toBeVisible();
  await button(page, 'Next page').click();
  await button(page, 'Next page').click();
  await expect(page.getByText('11 - 12 of 12')).toBeVisible();
  await expect(button(page, 'Next page')).toBeDisabled();
});

test('all payments are listed, and lead to what was paid', async ({ page, sandbox, startAs }) => {
  await startAs('maya');
  await sandbox.next('all_transaction', { refuse: { code: 500, message: 'Not now' } });
  await openSetting(page, 'Transactions');
  await confirm(page);
  await expect(page.getByText('Transactions Not Found')).toBeHidden();
  await button(page, 'Try again').click();
  await expect(page.getByText('Quest | Ninety Days of Vision | One Time Payment')).toBeVisible();
  await page.getByText('View Products').first().click();
  await expect(page.getByText('Order Detail')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Order Detail')).toBeHidden();
  await button(page, 'View Request').first().click();
  await expect(page.getByText('1 - 5 of 11')).toBeVisible();
});
