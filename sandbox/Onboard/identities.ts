import { createHmac, randomBytes } from 'node:crypto';

import { people } from '../people.ts';
import { Refusal } from '../server/routes.ts';

/** Test identities of Google and Apple: the first has a member's account, the others are new here. */
export const identities = {
  google: [
    { id: 'google-1', firstName: 'Maya', lastName: 'Hart', email: people[0]!.email },
    { id: 'google-2', firstName: 'Noah', lastName: 'Bennett', email: 'noah.bennett@mail.example' },
    { id: 'google-3', firstName: 'Jo', lastName: '', email: 'jo@mail.example' },
  ],
  apple: [
    { id: 'apple-1', firstName: 'Daniel', lastName: 'Okoro', email: people[1]!.email },
    { id: 'apple-2', firstName: 'Amélie', lastName: 'Fontaine', email: 'k7x2m9@private.example' },
    { id: 'apple-3', firstName: '', lastName: '', email: 'p4q8w1@private.example' },
  ],
};
export type Provider = keyof typeof identities;
type Claims = { iss: Provider; sub: string; email: string; is_private_email?: boolean };

const key = randomBytes(32);
const signed = (text: string) => createHmac('sha256', key).update(text).digest('base64url');
const encoded = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** A token of the usual form, signed by this server. */
export function tokenFor(provider: Provider, { id, email }: { id: string; email: string }) {
  const claims: Claims = { iss: provider, sub: id, email };
  if (email.endsWith('@private.example')) claims.is_private_email = true;
  const text = `${encoded({ alg: 'HS256' })}.${encoded(claims)}`;
  return `${text}.${signed(text)}`;
}

/** Refuses a token that is forged or belongs to somebody else. */
export function checkIdentity(body: Record<string, unknown>) {
  const [head, payload = '', signature] = String(body['identity_token']).split('.');
  if (signature !== signed(`${head}.${payload}`))
    throw new Refusal(403, 'This sign-in could not be verified');
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
  const isTheirs =
    claims.iss === body['sign_up_type'] &&
    claims.email === body['email'] &&
    claims.sub === (body['apple_id'] ?? claims.sub);
  if (!isTheirs) throw new Refusal(403, 'This sign-in belongs to another account');
}
