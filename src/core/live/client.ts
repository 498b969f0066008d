import type { Socket } from 'socket.io-client';

import { socketUrl } from '../config';
import { getToken } from '../session/storedSession';
import { dispatch, getState, makeSocketInstance } from '../store';

/** Whose client the state holds. */
let owner = '';

/**
 * The one socket client of a member's session. A start within the same session keeps it; any other client is
 * closed first. It reads the token at each connect, since a session may have got another one.
 */
export async function openSocket(memberId: string): Promise<Socket> {
  const { io } = await import('socket.io-client');
  const held = getState().socket; // read after the wait: the sign-in screen may have closed it
  if (held && owner === memberId) return held;
  held?.disconnect();
  const socket = io(`${socketUrl}?user_id=${encodeURIComponent(memberId)}`, {
    auth: present => void getToken().then(token => present({ token: token ?? '' })),
    forceNew: true,
  });
  // A server that closes a connection itself, as for a restart, is not called again by the client
  socket.on('disconnect', reason => {
    if (reason === 'io server disconnect')
      setTimeout(() => getState().socket === socket && socket.connect(), 1000);
  });
  owner = memberId;
  dispatch(makeSocketInstance(socket)); // at once, so that a second start finds it
  return socket;
}

/** Closes the session's client: a signed-out phone hears nothing more. */
export function closeSocket() {
  getState().socket?.disconnect();
  dispatch(makeSocketInstance(null));
}
