import { domain } from '../config';
import { sendForm } from '../platform/upload';
import { signOutAfter401 } from '../session/signOutAfter401';
import { getToken } from '../session/storedSession';

export type ApiRequest = {
  /** Below the server's address, with its query; with `excludeBaseURL` a full address. */
  path: string;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  headers?: Record<string, string | null | undefined>;
  queryParams?: Record<string, string | number>;
  /** A text goes as it stands. */
  postData?: object | string;
  /** Whether a 401 ends the session. An outside service never ends it. */
  checkAuth?: boolean;
  excludeBaseURL?: boolean;
  /**
   * Whether the request is given up after a minute without a reply. Only for what may be asked twice: a request
   * given up may still have been carried out, and a second press would double a post or a payment.
   */
  mayGiveUp?: boolean;
  /** Whether a browser still sends it when its page closes. Only for a small body. */
  keepalive?: boolean;
};

/** What every request comes to. It never throws: `code` is 200 for success. */
export type ApiReply = { code: number | 'ERR_NETWORK'; message: string } & Record<string, unknown>;

const patience = 60_000;

export async function invokeApi(request: ApiRequest): Promise<ApiReply> {
  const { method = 'GET', checkAuth = true, excludeBaseURL = false, mayGiveUp = method === 'GET' } = request;
  const headers = await withToken(request.headers ?? {});
  const form = request.postData instanceof FormData ? request.postData : undefined;
  if (method !== 'GET' && !form) headers['Content-Type'] ??= 'application/json';
  if (form) delete headers['Content-Type']; // the boundary is written with it

  const given = new AbortController();
  const timer = mayGiveUp ? setTimeout(() => given.abort(), patience) : undefined;
  try {
    const address = (excludeBaseURL ? '' : domain) + request.path + query(request.path, request.queryParams);
    const { postData = {} } = request;
    const written = typeof postData === 'string' ? postData : JSON.stringify(postData);
    const body = method === 'GET' ? undefined : written;
    const { signal } = given;
    const { keepalive } = request;
    const reply = await (form
      ? sendForm(address, { method, headers, body: form, signal })
      : fetch(address, { method, headers, body, signal, keepalive }));
    const content = read(await reply.text());
    if (reply.ok) return content as ApiReply;
    const fields =
      typeof content === 'object' && content !== null ? (content as Record<string, unknown>) : {};
    const hasEndedSession = fields['code'] === 401 && checkAuth && !excludeBaseURL;
    if (hasEndedSession) await signOutAfter401(headers['x-vz-auth']);
    const message = fields['message'];
    return {
      ...fields,
      hasEndedSession,
      code: reply.status || 400,
      message:
        typeof message === 'string' && message ? message : `Request failed with status code ${reply.status}`,
    };
  } catch (error) {
    // Phones and browsers raise different errors when there is no connection
    if (given.signal.aborted) return { code: 400, message: 'The server did not answer in time' };
    console.log('request', error instanceof Error ? error.name : error);
    return { code: 'ERR_NETWORK', message: 'No Internet Connection' };
  } finally {
    clearTimeout(timer);
  }
}

/** An empty session header is filled with the stored token. */
async function withToken(given: NonNullable<ApiRequest['headers']>) {
  const headers: Record<string, string> = {};
  for (const [name, value] of Object.entries(given)) if (value) headers[name] = value;
  if ('x-vz-auth' in given && !given['x-vz-auth']) {
    const token = await getToken();
    if (token) headers['x-vz-auth'] = token;
  }
  return headers;
}

function query(path: string, params: ApiRequest['queryParams']) {
  const pairs = Object.entries(params ?? {}).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  if (pairs.length === 0) return '';
  return (path.includes('?') ? '&' : '?') + pairs.join('&');
}

/** Pages of outside services are no JSON: they come back as text. */
function read(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
