import { showAlert } from '@/core/feedback';
import type { Failure } from '@/core/server';

/** Says that a request has failed: in the server's words, or where it has none that help the member, in ours. */
export function showProblem({ code, message, hasEndedSession }: Failure, hasWords = false) {
  if (hasEndedSession) return;
  showAlert('Alert', hasWords && typeof code === 'number' ? message : 'Something went wrong');
}
