import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

import { people } from '../people.ts';
import { records, type World } from '../server/world.ts';

type Password = { salt: Buffer; hash: Buffer };
export type Account = { memberId: string; email: string; password?: Password; appleId?: string };

// A light hash: every fresh world makes some, and nothing real lies behind them
const hashOf = (password: string, salt: Buffer) => scryptSync(password, salt, 32, { N: 1024 });

function hashed(password: string): Password {
  const salt = randomBytes(16);
  return { salt, hash: hashOf(password, salt) };
}

const seedPassword = hashed('Orivel123');

/** Who can sign in, and with what. */
export const accounts = records((): Account[] =>
  people.map(({ _id, email }) => ({ memberId: _id, email, password: seedPassword })),
);

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

export const accountOf = (world: World, email: string) =>
  accounts(world).find(account => isSame(account.email, email));

/** Apple's id stays when the person hides the address. */
export const accountOfApple = (world: World, appleId: string) =>
  accounts(world).find(account => account.appleId === appleId);

export const fits = (account: Account, password: string) =>
  account.password !== undefined &&
  timingSafeEqual(account.password.hash, hashOf(password, account.password.salt));

export const addAccount = (
  world: World,
  { password, ...account }: Omit<Account, 'password'> & { password?: string },
) => accounts(world).push({ ...account, password: password === undefined ? undefined : hashed(password) });

export function endSessions(world: World, memberId: string) {
  for (const [token, session] of world.sessions)
    if (session.memberId === memberId) world.sessions.delete(token);
}

/** A new password also ends the sessions that were opened with the old one. */
export function changePassword(world: World, account: Account, password: string) {
  account.password = hashed(password);
  endSessions(world, account.memberId);
}
