import { noteLost, whenFound } from '../connection';
import { makeSharing } from '../records/sharing';
import { call, type Endpoint, type Failure, type Reply, type Success, succeeded } from '../server';
import { perSession } from '../session/present';
import type { KeptRecord } from './keptRecord';

/** A declared path, or a function outside of any component that puts a record together. */
export type Source<Request, Payload> =
  Endpoint<Request, Payload> | { load: (request: Request) => Promise<Reply<Payload>> };

export type Shown<Payload> = {
  record?: Success<Payload>;
  state: 'loading' | 'refreshing' | 'ready' | 'failed';
  /** How often it has arrived in this session. */
  loads: number;
  /** When that one was asked for; 0 for never. */
  at: number;
};

/** One record of the server as this session knows it. All screens that show it share it. */
function makeRecord<Payload>(load: () => Promise<Reply<Payload>>, kept?: KeptRecord<Payload>) {
  const start = kept?.take();
  let shown: Shown<Payload> = {
    record: start?.record,
    state: start ? 'ready' : 'loading',
    loads: 0,
    at: start?.at ?? 0,
  };
  const share = makeSharing();
  let newest: Promise<Failure | undefined> = Promise.resolve(undefined);
  let run = 0;
  const listeners = new Set<() => void>();
  const show = (change: Partial<Shown<Payload>>) => {
    shown = { ...shown, ...change };
    for (const listener of listeners) listener();
  };

  const receive = async () => {
    const mine = ++run;
    const at = Date.now();
    const reply = await load().catch(unreadable);
    if (mine !== run) return newest;
    if (succeeded(reply)) {
      show({ record: share(shown.record, reply), state: 'ready', loads: shown.loads + 1, at });
      return undefined;
    }
    show({ state: 'failed' });
    if (reply.code === 'ERR_NETWORK') {
      noteLost();
      whenFound(() => mine === run && listeners.size > 0 && void ask());
    }
    return reply;
  };

  /** The newest request decides, also for those that wait for an older one. Without a state nobody is shown that it runs. */
  const ask = (state?: 'ready' | 'refreshing') => {
    if (state) show({ state: shown.record ? state : 'loading' });
    newest = receive();
    return newest;
  };

  return {
    ask,
    now: () => shown,
    /** Puts in what the server has just accepted; a request that left before it is out of date. */
    change: (edit: (record: Success<Payload>) => Success<Payload>) => {
      run += 1;
      newest = Promise.resolve(undefined);
      show({ record: shown.record && edit(shown.record), state: 'ready' });
    },
    /** The server does not give it any more. */
    drop: () => show({ record: undefined }),
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    isShown: () => listeners.size > 0,
  };
}

/** In place of a reply that a function could not make sense of. */
export const unreadable = (error: unknown): Failure => {
  console.error('A record could not be read', error instanceof Error ? error.name : error);
  return { code: 400, message: 'Something went wrong' };
};

/** So many records that no screen shows are remembered. */
const most = 60;
type Held<Payload> = ReturnType<typeof makeRecord<Payload>>;
const seen = perSession(() => new Map<string, Held<never>>());
const numbers = new WeakMap<object, number>();
let last = 0;

/** Before a page that has failed is tried again: what it was drawn from may be the reason. */
export function forgetUnshown() {
  for (const [key, record] of [...seen()]) if (!record.isShown()) seen().delete(key);
}

/** What this session knows of a record. */
export function recordOf<Request, Payload>(
  source: Source<Request, Payload>,
  request: Request,
  kept?: KeptRecord<Payload>,
): Held<Payload> {
  const own = 'load' in source ? source.load : source;
  if (!numbers.has(own)) numbers.set(own, ++last);
  const key = `${numbers.get(own)} ${JSON.stringify(request)}`;
  const known = seen().get(key);
  if (known) return known as unknown as Held<Payload>;
  const load = () => ('load' in source ? source.load(request) : call(source, request));
  const record = makeRecord(load, kept);
  const unused = [...seen()].filter(([, one]) => !one.isShown());
  for (const [old] of unused.slice(0, Math.max(0, unused.length - most))) seen().delete(old);
  seen().set(key, record as unknown as Held<never>);
  return record;
}
