import type { Socket } from 'socket.io-client';

import { socketUrl } from '../config';
import { getToken } from '../session/storedSession';
import { dispatch, getState, makeSocketInstance } from '../store';

/**
 * The one socket client of a member's session. A start within the same session keeps it; any other client is
 * closed first. It reads the token at each connect, since a session may have got another one.
 */
export async function openSocket(memberId: string): Promise<Socket> {
  const { io } = await import('socket.io-client');
  const { socket: held, member } = getState(); // read after the wait: the sign-in screen may have closed it
  if (held && member?._id === memberId) return held;
  held?.disconnect();
  return io(`${socketUrl}?user_id=${encodeURIComponent(memberId)}`, {
    auth: present => void getToken().then(token => present({ token: token ?? '' })),
    forceNew: true,
  });
}

/** Closes the session's client: a signed-out phone hears nothing more. */
export function closeSocket() {
  getState().socket?.disconnect();
  dispatch(makeSocketInstance(null));
}
