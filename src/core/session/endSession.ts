import { closeSocket } from '../live/client';
import { resetTo } from '../navigation';
import { sharedPlayer } from '../platform/audio';
import { badge } from '../platform/badge';
import { push } from '../platform/push';
import { storage } from '../platform/storage';
import { clearTraces } from '../platform/traces';
import { StorageKey } from './storageKeys';
import { removeToken } from './storedSession';

/** Ends the session on this device: every way out of it comes through here. Never throws. */
export async function endSession({ to = 'landingScreen' }: { to?: 'landingScreen' | 'login' } = {}) {
  const isForgotten = removeToken().catch(() => {});
  closeSocket();
  sharedPlayer.reset();
  void push.forgetDevice(); // takes its time without a connection
  void badge.set(0);
  clearTraces();
  await Promise.all([
    isForgotten,
    storage
      .multiRemove([
        StorageKey.memberProfile,
        StorageKey.goalStatementFilePath,
        StorageKey.pictureShapes,
        StorageKey.upgradeMembershipModalCounter,
        StorageKey.bookCallModalCounter,
      ])
      .catch(() => {}),
  ]);
  resetTo(to);
}
