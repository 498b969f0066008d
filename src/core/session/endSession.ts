import { closeSocket } from '../live/client';
import { resetTo } from '../navigation';
import { sharedPlayer } from '../platform/audio';
import { badge } from '../platform/badge';
import { push } from '../platform/push';
import { storage } from '../platform/storage';
import { StorageKey } from './storageKeys';
import { removeToken } from './storedSession';

type Options = {
  /** Where the member lands. */
  to?: 'landingScreen' | 'login';
  /** Whether the start-up popups go on counting: only a real sign-out starts them afresh. */
  keepsPopupCounters?: boolean;
};

let sessions = 0;

/** Changes whenever a session ends: what was begun before then must not open the tabs any more. */
export const sessionNumber = () => sessions;

/** Ends the session on this device: every way out of it comes through here. Never throws. */
export async function endSession({ to = 'landingScreen', keepsPopupCounters = false }: Options = {}) {
  sessions += 1;
  closeSocket();
  sharedPlayer.reset();
  void push.forgetDevice(); // takes its time without a connection
  const counters = [StorageKey.upgradeMembershipModalCounter, StorageKey.bookCallModalCounter];
  await Promise.all([
    removeToken().catch(() => {}),
    storage.multiRemove([StorageKey.memberProfile, ...(keepsPopupCounters ? [] : counters)]).catch(() => {}),
    badge.set(0),
  ]);
  resetTo(to);
}
