import { storage } from '../platform/storage';
import { checkStoreVersion } from '../platform/storeVersion';
import type { MemberInit } from '../records/memberInit';
import { popupFor } from './popups';

jest.mock('../platform/storeVersion', () => ({ checkStoreVersion: jest.fn() }));

const address = { content_setting: { client_content_setting: { show_address_popup: true } } };
const upgrade = (after?: number | string | null) => ({
  membership_upgrade_popup_settings: { show_membership_button: true, show_after_times_portal_opens: after },
});
const call = (after?: number) => ({
  book_call_popup_settings: { show_book_call_button: true, show_after_times_portal_opens: after },
});

/** The popup of each of some starts in a row: "a" address, "u" upgrade, "c" call, "-" none. */
async function starts(count: number, reply: Partial<MemberInit>, member: object = {}) {
  let shown = '';
  for (let i = 0; i < count; i++) {
    const popup = await popupFor({ ...reply, member: { _id: 'maya', ...member } });
    const due = [popup.isAddressVerfiyCanShow, popup.canUpdgradeModalShow, popup.canBookCallModalShow];
    shown += due.map((isDue, kind) => (isDue ? 'auc'[kind] : '')).join('') || '-';
  }
  return shown;
}

const answer = { isNewer: false, version: '1', storeUrl: '' };

beforeEach(async () => {
  await storage.clear();
  jest.mocked(checkStoreVersion).mockResolvedValue(answer);
});

test.each([
  ['at every start', upgrade(0), 'uuuu'],
  ['an empty threshold is 0', upgrade(''), 'uuuu'],
  ['every second start', upgrade(1), '-u-u'],
  ['every third start', upgrade('3'), '--u--u'],
  ['below nothing', upgrade(-4), '-u-u'],
  ['never without a threshold', upgrade(), '----'],
  ['a call, as there is no upgrade', call(2), '-c-c'],
  ['no call while an upgrade counts', { ...upgrade(3), ...call(0) }, '--u--u'],
  ['the address before all others', { ...address, ...upgrade(0), ...call(0) }, 'aa'],
])('%s', async (_, reply, shown) => {
  expect(await starts(shown.length, reply)).toBe(shown);
});

test('a start that shows something else does not count', async () => {
  await starts(2, { ...address, ...upgrade(2) });
  expect(await starts(2, { ...address, ...upgrade(2) }, { is_address_verified: true })).toBe('-u');

  for (const store of [{ ...answer, isNewer: true }, undefined]) {
    jest.mocked(checkStoreVersion).mockResolvedValueOnce(store);
    expect(await starts(3, upgrade(2))).toBe('--u');
  }
});
