import { goBack } from '@/core/navigation';
import { sharedPlayer } from '@/core/platform/audio';

/** The way back from a page with a sound: it stops at once, not when the page has slid away. */
export function leave() {
  sharedPlayer.stop();
  goBack();
}
