import { showAlert } from '@/core/feedback';
import type { Failure } from '@/core/server';

/** The support pages say a refusal in the server's words alone. */
export function showRefusal({ message, hasEndedSession }: Failure) {
  if (!hasEndedSession) showAlert(message);
}
