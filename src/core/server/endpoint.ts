import { formOf } from './form';
import { type ApiReply, type ApiRequest, invokeApi } from './invokeApi';

export type Failure = {
  code: Exclude<ApiReply['code'], 200>;
  message: string;
  /** The member has been signed out, and told so. */
  hasEndedSession?: boolean;
};
export type Success<Payload> = { code: 200; message: string } & Payload;
export type Reply<Payload> = Success<Payload> | Failure;

type Options = Pick<ApiRequest, 'checkAuth' | 'mayGiveUp' | 'keepalive'> & {
  /** The session that the request belongs to; the present one, unless said otherwise. */
  token?: string;
};
type Endpoint<Request, Payload> = Options & {
  method?: ApiRequest['method'];
  /** Use `path` for everything that is put into it. */
  path: string | ((request: Request) => string);
  /** The fields of the request that are sent as its body; all, when the path takes none. */
  body?: (request: Request) => object | string;
  /** Sent as a form. A field with a `LocalFile`, or a list of them, carries the file itself. */
  isUpload?: boolean;
  /** Requests of guests carry no session. */
  isForGuests?: boolean;
  headers?: Record<string, string>;
  /** Type only: what a successful reply carries. */
  payload?: Payload;
};

/** Declares one server path: what goes out and what comes back. */
export const endpoint = <Request = void, Payload = object>(details: Endpoint<Request, Payload>) => details;

/** Sends a request to a declared path. */
export async function call<Request, Payload>(
  to: Endpoint<Request, Payload>,
  request: Request,
  options: Options = {},
): Promise<Reply<Payload>> {
  const path = read(to.path, request);
  if (path === undefined) return { code: 400, message: 'This address is not valid' };
  const fields = to.body ? to.body(request) : ((request ?? {}) as object);
  let postData: object | string = fields;
  try {
    if (to.isUpload && typeof fields === 'object') postData = await formOf(fields);
  } catch {
    return { code: 400, message: 'The file could not be read' };
  }
  const reply = await invokeApi({
    path,
    method: to.method,
    headers: { ...to.headers, ...(to.isForGuests ? {} : { 'x-vz-auth': options.token ?? '' }) },
    postData,
    checkAuth: options.checkAuth ?? to.checkAuth ?? !to.isForGuests,
    mayGiveUp: options.mayGiveUp ?? to.mayGiveUp,
    keepalive: options.keepalive ?? to.keepalive,
  });
  // A page of a hotel's network, say, in place of the server's reply
  if (typeof reply !== 'object' || reply === null)
    return { code: 400, message: 'The server sent something else than a reply' };
  return reply as Reply<Payload>;
}

/** An id that is no part of a path comes from a broken link or push: that request fails like any other. */
function read<Request>(path: string | ((request: Request) => string), request: Request) {
  if (typeof path === 'string') return path;
  try {
    return path(request);
  } catch {
    return undefined;
  }
}

export const succeeded = <Payload>(reply: Reply<Payload>): reply is Success<Payload> => reply.code === 200;
