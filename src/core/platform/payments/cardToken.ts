import { processorUrl } from '@/core/config';

import type { Made } from './types';

/** A card as it was typed. */
export type TypedCard = { name?: string; number: string; exp_month: string; exp_year: string; cvc: string };

/** A record in the processor's notation: `card[number]=...`. */
export const inBrackets = (name: string, fields: Record<string, string | undefined>) =>
  Object.entries(fields).flatMap(([field, value]) =>
    value === undefined ? [] : [[`${name}[${field}]`, value] as [string, string]],
  );

type Answer = { id?: string; status?: string; error?: { message?: string; isLost?: true } };

/** Asks the processor itself: card data never passes through our server. An unanswered request has no status. */
export async function askProcessor(key: string, path: string, fields?: [string, string][]): Promise<Answer> {
  try {
    const reply = await fetch(processorUrl + path, {
      method: fields ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${key}`, 'Content-Type': 'application/x-www-form-urlencoded' },
      body: fields && new URLSearchParams(fields).toString(),
    });
    return (await reply.json()) as Answer;
  } catch {
    return { error: { message: 'No Internet Connection', isLost: true } };
  }
}

/** Makes a token of a card that the member has typed into fields of ours. It can be used once. */
export async function tokenOf(card: TypedCard, publishableKey: string): Promise<Made> {
  const { id, error } = await askProcessor(publishableKey, 'v1/tokens', inBrackets('card', card));
  return id && !error ? { id } : { problem: error?.message ?? 'The card could not be read' };
}
