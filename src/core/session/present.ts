import { secureStore } from '../platform/secureStore';
import { StorageKey } from './storageKeys';

/** One member's time in the app, from the sign-in to the sign-out. */
export type Session = {
  readonly token: string;
  /** Whose it is; known from the sign-in or from the session's start. */
  memberId?: string;
  isOver: boolean;
  /** Settles when it is over. */
  readonly end: Promise<void>;
  /** Whether the device holds its token. A device that stores nothing has the session in memory only. */
  isStored: boolean;
};

let present: Session | undefined;
let tellOfEnd = () => {};
/** A page that has found nobody stays a guest's, whoever signs in beside it. */
let isGuest = false;

/**
 * The session that runs on this page. What is begun in it belongs to it: a reply that comes after its end never
 * arrives, so that nothing of one member reaches the next.
 */
export const presentSession = () => present;

/** Only what signs in, reads the stored session or ends one calls these. */
export function beginSession(token: string, { memberId, isStored }: Pick<Session, 'memberId' | 'isStored'>) {
  leavePresent();
  const end = new Promise<void>(resolve => {
    tellOfEnd = resolve;
  });
  present = { token, memberId, isStored, isOver: false, end };
  return present;
}

function leavePresent() {
  const left = present;
  if (left) left.isOver = true;
  tellOfEnd();
  present = undefined;
  return left;
}

export function leaveSession() {
  isGuest = true;
  return leavePresent();
}

/** The session token: null when nobody is signed in, an empty text when the device can't say. Never throws. */
export async function getToken(): Promise<string | null> {
  if (present) return present.token;
  if (isGuest) return null;
  try {
    const text = await secureStore.read(StorageKey.Token);
    const token = text === null ? null : (JSON.parse(text) as string | null);
    if (present) return (present as Session).token; // somebody has signed in meanwhile
    if (token) beginSession(token, { isStored: true });
    else isGuest = true;
    return token || null;
  } catch {
    return '';
  }
}

/**
 * Module state that belongs to a member: it begins anew with each session. Ask for it at each use, and hold no part
 * of it longer than that.
 */
export function perSession<State>(make: () => State) {
  let held: { of: Session | undefined; state: State } | undefined;
  return () => {
    if (!held || held.of !== present) held = { of: present, state: make() };
    return held.state;
  };
}
