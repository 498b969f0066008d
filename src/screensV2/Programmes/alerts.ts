import { showAlert } from '@/core/feedback';
import type { Failure } from '@/core/server';

/** Say why the server refused, in the two forms that these screens use; nothing more when the session has ended. */
export const showReason = (reply: Failure) => {
  if (!reply.hasEndedSession) showAlert('Alert', reply.message);
};
export const showMessage = (reply: Failure) => {
  if (!reply.hasEndedSession) showAlert(reply.message);
};

/** For what is loaded once when a page opens, and whose place on the page says that it failed. */
export const quietly = { isOnce: true, onFailed: () => {} };
