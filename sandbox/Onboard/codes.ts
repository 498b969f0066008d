import { randomInt } from 'node:crypto';

import { Refusal } from '../server/routes.ts';
import { records, type World } from '../server/world.ts';

export type Message = { to: string; text: string; at: Date };

/** The SMS and e-mails that a real server would have sent, newest first. */
export const messages = records((): Message[] => []);

const minutes = 60_000;
const codes = records(() => new Map<string, { code: string; expiresAt: number; triesLeft: number }>());
const proofs = records(() => new Map<string, number>());

/** Sends a six-digit code to a number or an address; an earlier one no longer counts. */
export function sendCode(world: World, to: string) {
  const code = String(randomInt(1e6)).padStart(6, '0');
  codes(world).set(to, { code, expiresAt: world.now().getTime() + 10 * minutes, triesLeft: 5 });
  messages(world).unshift({
    to,
    text: `${code} is your Orivel code. It is valid for 10 minutes.`,
    at: world.now(),
  });
}

/** Takes a code: it counts once, and proves for a while that the person reads what is sent there. */
export function takeCode(world: World, to: string, given: string) {
  const held = codes(world).get(to);
  if (!held || held.expiresAt < world.now().getTime() || held.triesLeft === 0)
    throw new Refusal(400, 'This code has expired. Please ask for a new one.');
  if (held.code !== given) {
    held.triesLeft -= 1;
    throw new Refusal(400, 'This code is not right. Please check it and try again.');
  }
  codes(world).delete(to);
  proofs(world).set(to, world.now().getTime() + 15 * minutes);
}

/** Whether a code has been taken lately; what it was needed for uses the proof up. */
export function takeProof(world: World, to: string) {
  const isProven = (proofs(world).get(to) ?? 0) > world.now().getTime();
  proofs(world).delete(to);
  return isProven;
}
