import { storage } from '../platform/storage';
import { checkStoreVersion } from '../platform/storeVersion';
import type { MemberInit } from '../records/memberInit';
import { StorageKey } from './storageKeys';

const none = { isAddressVerfiyCanShow: false, canUpdgradeModalShow: false, canBookCallModalShow: false };

/** Chooses at most one popup for this start. A newer version, or no word about one, leaves all of them for later. */
export async function popupFor(reply: MemberInit) {
  const store = await checkStoreVersion();
  if (!store || store.isNewer) return none;
  const { membership_upgrade_popup_settings: upgrade, book_call_popup_settings: call } = reply;
  if (reply.content_setting?.client_content_setting?.show_address_popup && !reply.member.is_address_verified)
    return { ...none, isAddressVerfiyCanShow: true };
  if (upgrade?.show_membership_button)
    return { ...none, canUpdgradeModalShow: await getUpgradeCounter(upgrade.show_after_times_portal_opens) };
  if (call?.show_book_call_button)
    return {
      ...none,
      canBookCallModalShow: await getBookcallModalCounter(call.show_after_times_portal_opens),
    };
  return none;
}

type Threshold = number | string | null | undefined;

const getUpgradeCounter = (showAfterTimes: Threshold) =>
  countStart(StorageKey.upgradeMembershipModalCounter, showAfterTimes, 'updagrade membership');
const getBookcallModalCounter = (showAfterTimes: Threshold) =>
  countStart(StorageKey.bookCallModalCounter, showAfterTimes, 'Book call');

/** Counts this start; true when the popup is due, after which the count begins anew. */
async function countStart(key: string, showAfterTimes: Threshold, popup: string) {
  // An empty text and null are 0; a missing threshold is never reached
  const threshold = showAfterTimes === undefined ? Number.NaN : Number(showAfterTimes);
  try {
    const stored = await storage.getItem(key);
    if (stored === null) {
      if (threshold === 0) return true;
      await storage.setItem(key, '2');
      return false;
    }
    const count = Number(stored);
    if (count >= threshold) {
      await storage.removeItem(key);
      return true;
    }
    await storage.setItem(key, String(count + 1));
    return false;
  } catch (error) {
    console.log(`error while getting count for ${popup} modal`, error);
    return false;
  }
}
