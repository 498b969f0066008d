import type { Member } from '../../src/core/records/member.ts';
import type { Fields } from './fields.ts';
import type { Live } from './live.ts';
import type { World } from './world.ts';

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

export type Call = {
  world: World;
  live: Live;
  /** The parts of the path that its declaration names with ":". */
  params: Record<string, string>;
  query: Record<string, string>;
  body: Record<string, unknown>;
  /** The files of an upload. */
  files: File[];
  token: string;
  /** Where the request was sent: pages that a reply names lie there, too. */
  origin: string;
};
export type MemberCall = Call & { member: Member };

type Takes = {
  query?: Fields;
  /** JSON fields, or the texts of an upload; worked out where they depend on one another. */
  body?: Fields | ((body: Record<string, unknown>) => Fields);
  /** Whether the request is a form with at least one file. */
  hasFiles?: boolean;
  /** Whether it is a form that may come without one. */
  isForm?: boolean;
  /** Whether it is a plain text, handed on as `text`. */
  isText?: boolean;
  /** Whether the header with the app's API key has to come with it. */
  needsApiKey?: boolean | ((body: Record<string, unknown>) => boolean);
};
type Payload = object | void | Promise<object | void>;

export type Route = Takes & {
  method: Method;
  path: string;
  isForGuests: boolean;
  answer: (call: MemberCall) => Payload;
};

/** Refuses a request with the server's words. */
export class Refusal extends Error {
  readonly code: number;
  constructor(code: number, message: string) {
    super(message);
    this.code = code;
  }
}

export const routes: Route[] = [];

/** Declares a path that takes the session of a member. What it returns joins `code` and `message` in the reply. */
export function member(method: Method, path: string, takes: Takes, answer: (call: MemberCall) => Payload) {
  routes.push({ method, path, isForGuests: false, ...takes, answer });
}

/** Declares a path for requests without a session. */
export function guest(method: Method, path: string, takes: Takes, answer: (call: Call) => Payload) {
  routes.push({ method, path, isForGuests: true, ...takes, answer });
}

/** Finds the path's declaration: fixed parts come before named ones. */
export function routeFor(method: string, path: string) {
  const parts = path.split('/');
  const fits = routes.flatMap(route => {
    const names = route.path.split('/');
    if (route.method !== method || names.length !== parts.length) return [];
    if (!names.every((name, i) => name.startsWith(':') || name === parts[i])) return [];
    const params = names.flatMap((name, i) =>
      name.startsWith(':') ? [[name.slice(1), decodeURIComponent(parts[i] ?? '')]] : [],
    );
    return [{ route, params: Object.fromEntries(params) as Record<string, string> }];
  });
  return fits.toSorted((a, b) => Object.keys(a.params).length - Object.keys(b.params).length)[0];
}
