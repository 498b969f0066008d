import { expect, test } from './test.ts';

test('the address sheet stays until the address is complete and saved', async ({
  page,
  sandbox,
  startAs,
}) => {
  await sandbox.ask('settings', {
    content_setting: { client_content_setting: { show_address_popup: true } },
  });
  const home = { country: 'GB', street: '', city: 'Leeds', state: 'Yorkshire', zip_code: 'LS1 4AP' };
  await sandbox.ask('member', { memberId: 'member-maya', is_address_verified: false, ...home });
  await startAs('maya');
  const sheet = page.getByRole('dialog', { name: 'Your address' });
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Please enter your Street Address 1')).toBeVisible();
  const street = sheet.getByRole('textbox', { name: 'Street Address 1' }).first();
  await expect(street).not.toBeInViewport();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(street).toBeInViewport();
  await street.fill('1 Hill Road');
  await sheet.getByRole('checkbox', { name: 'Same Postal Address' }).click();

  // A pressed notice leads elsewhere: the sheet stays, with all that was typed
  await sandbox.ask('notify', {
    to: 'member-maya',
    notification_type: 'gratitude_reminder',
    notification_title: 'What are you grateful for?',
  });
  await page.locator('[data-notice]').click();
  await expect(page.getByText('Gratitude Daily')).toBeVisible();
  await expect(sheet.getByRole('textbox', { name: 'Street Address 1' })).toHaveValue('1 Hill Road');

  await sandbox.next('verify_member_address', { refuse: { code: 500, message: 'Please try later' } });
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Please try later')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await sheet.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Thank you, your address is confirmed')).toBeVisible();
  await expect(sheet).toBeHidden();
});

test('a session that ended takes the address sheet along', async ({ page, sandbox, startAs }) => {
  await sandbox.ask('settings', {
    content_setting: { client_content_setting: { show_address_popup: true } },
  });
  const address = {
    country: 'GB',
    city: 'Leeds',
    state: 'Yorkshire',
    street: '1 Hill Road',
    zip_code: 'LS1',
  };
  await sandbox.ask('member', {
    memberId: 'member-maya',
    is_address_verified: false,
    is_postal_address_same: true,
    ...address,
  });
  await startAs('maya');
  const sheet = page.getByRole('dialog', { name: 'Your address' });
  await sheet.waitFor(); // comes after all else, and late on a busy machine
  await sandbox.ask('endSessions', { memberId: 'member-maya' });
  await sheet.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeHidden();
});

test('the fourth prompt for a newer version can not be closed', async ({ page, startAs }) => {
  await page.addInitScript(() => {
    Object.assign(window, {
      orivelStoreVersion: { isNewer: true, version: '1.0.0', storeUrl: 'https://store.example' },
    });
  });
  const prompt = page.getByRole('dialog', { name: 'New version' });
  for (let start = 1; start <= 3; start += 1) {
    await startAs('maya');
    await prompt.getByRole('button', { name: 'Close' }).click();
    await expect(prompt).toBeHidden();
  }
  await startAs('maya');
  await expect(prompt.getByRole('button', { name: 'Update' })).toBeVisible();
  await expect(prompt.getByRole('button', { name: 'Close' })).toBeHidden();
  await page.keyboard.press('Escape');
  await page.mouse.click(200, 60);
  await expect(prompt).toBeVisible();
});

test('the membership offer opens its sale page at the due start, and a payment leads back', async ({
  page,
  sandbox,
  startAs,
}) => {
  await sandbox.ask('settings', {
    membership_upgrade_popup_settings: {
      show_membership_button: true,
      show_after_times_portal_opens: 2,
      description: '<p>Eight new missions</p>',
      upgrade_for: 'sale_page',
      upgrade_button_url: `${sandbox.address}/website/brannic-membership`,
      upgrade_button_text: 'Upgrade now',
    },
  });
  const offer = page.getByRole('dialog', { name: 'Membership' });
  await startAs('maya');
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible();
  await page.waitForTimeout(1500); // it would have opened by now
  await expect(offer).toBeHidden();

  await startAs('maya');
  // Closed while its page is on the way: nothing opens any more
  const closed = Promise.withResolvers<void>();
  const link = '**/token_generate_for_upgrade_portal';
  await page.route(link, request => closed.promise.then(() => request.continue()), { times: 1 });
  const answer = page.waitForResponse(link);
  await offer.getByRole('button', { name: 'Upgrade now' }).click();
  await offer.getByRole('button', { name: 'Close' }).click();
  closed.resolve();
  await answer;
  await page.getByRole('tab', { name: 'Menu' }).click();
  await expect(page.getByText('maya@orivel.example')).toBeVisible();

  for (let start = 3; start <= 4; start++) {
    await startAs('maya');
    await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible();
  }
  await sandbox.next('token_generate_for_upgrade_portal', { refuse: { code: 500 } });
  await offer.getByRole('button', { name: 'Upgrade now' }).click();
  await expect.poll(() => sandbox.requests('token_generate')).toHaveLength(2);
  await offer.getByRole('button', { name: 'Upgrade now' }).click();
  await page.frameLocator('iframe').getByText('Pay by card').click();
  await expect(page.getByText('Payment Successful')).toBeVisible();
  await page.getByRole('button', { name: 'ok', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible();
  await expect(offer).toBeHidden();
});
