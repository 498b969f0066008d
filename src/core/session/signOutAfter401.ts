import { showAlert } from '../feedback/alerts';
import { currentScreen, resetTo } from '../navigation';
import { endSession } from './endSession';
import { getToken } from './storedSession';

let isSigningOut = false;

/**
 * The server has refused the session: says so once for a burst of refusals, and ends it.
 * A late refusal of an earlier session leaves the present one alone.
 */
export async function signOutAfter401(refusedToken = '') {
  const stored = (await getToken()) ?? '';
  if (isSigningOut || stored !== refusedToken) return;
  isSigningOut = true; // nothing waits between the question and this, so that only one refusal gets here
  showAlert('Alert', 'You are not authorized\nPlease login again', [
    {
      text: 'Ok',
      onPress: () => {
        isSigningOut = false;
        // A session start that was still under way may have opened the tabs since
        if (currentScreen() !== 'landingScreen') resetTo('landingScreen');
      },
    },
  ]);
  await endSession();
}
