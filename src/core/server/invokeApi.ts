import { domain } from '../config';
import { noteFound, noteLost } from '../connection';
import { sharedDevice } from '../platform/sharedDevice';
import { sendForm } from '../platform/upload';
import { getToken, presentSession, type Session } from '../session/present';
import { followUpload } from './progress';
import { withoutNulls } from './sound';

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
  /** The session that it belongs to, where that is another than the present one, or where no header carries it. */
  session?: Session;
  /** Whether it is sent and answered although its session has ended: for what tells of the end, or of money. */
  outlivesSession?: boolean;
  /** After how long without a sign of the server it is given up: it counts as lost then. */
  patience?: number;
  /** Whether a browser still sends it when its page closes. Only for a small body. */
  keepalive?: boolean;
};

/**
 * What every request comes to. It never throws: `code` is 200 for success. "ERR_NETWORK" says that no answer came: the
 * request may have been carried out all the same.
 */
export type ApiReply = { code: number | 'ERR_NETWORK'; message: string } & Record<string, unknown>;

/** What asks waits as long as a slow connection may take; whoever has changed something wants to go on. */
export const patienceToAsk = 60_000;
export const patienceToChange = 20_000;

let onRefusal: (session: Session) => Promise<void> = async () => {};

/** Names what happens when the server refuses a session. */
export const whenSessionIsRefused = (run: typeof onRefusal) => {
  onRefusal = run;
};

/** A reply to an ended session: nothing that was begun in it goes on. */
const never = new Promise<never>(() => {});

export async function invokeApi(request: ApiRequest): Promise<ApiReply> {
  const { method = 'GET', checkAuth = true, excludeBaseURL = false, outlivesSession = false } = request;
  const { patience = method === 'GET' ? patienceToAsk : patienceToChange } = request;
  const { headers, session } = await withToken(request);
  const isTooLate = () => session?.isOver === true && !outlivesSession;
  if (isTooLate()) return never;
  const form = request.postData instanceof FormData ? request.postData : undefined;
  if (method !== 'GET' && !form) headers['Content-Type'] ??= 'application/json';
  if (form) delete headers['Content-Type']; // the boundary is written with it

  const given = new AbortController();
  let timer = setTimeout(() => given.abort(), patience);
  const upload = form && followUpload();
  try {
    const address = (excludeBaseURL ? '' : domain) + request.path + query(request.path, request.queryParams);
    const { postData = {}, keepalive } = request;
    const written = typeof postData === 'string' ? postData : JSON.stringify(postData);
    const body = method === 'GET' ? undefined : written;
    const { signal } = given;
    const reply = await (form
      ? sendForm(address, {
          method,
          headers,
          body: form,
          signal,
          // A large file takes its time: it has to move
          onProgress: sent => {
            clearTimeout(timer);
            timer = setTimeout(() => given.abort(), patience);
            upload?.moved(sent);
          },
        })
      : fetch(address, { method, headers, body, signal, keepalive, cache }));
    const content = withoutNulls(read(await reply.text()));
    if (!excludeBaseURL) noteFound();
    if (isTooLate()) return never;
    if (reply.ok) return content as ApiReply;
    const fields =
      typeof content === 'object' && content !== null ? (content as Record<string, unknown>) : {};
    if (fields['code'] === 401 && checkAuth && !excludeBaseURL && session) {
      await onRefusal(session);
      if (isTooLate()) return never;
    }
    const message = fields['message'];
    return {
      ...fields,
      code: reply.status || 400,
      message:
        typeof message === 'string' && message ? message : `Request failed with status code ${reply.status}`,
    };
  } catch (error) {
    if (!excludeBaseURL) noteLost();
    if (isTooLate()) return never;
    // Phones and browsers raise different errors when there is no connection
    console.log('request', error instanceof Error ? error.name : error);
    const message = given.signal.aborted ? 'The server did not answer in time' : 'No Internet Connection';
    return { code: 'ERR_NETWORK', message };
  } finally {
    clearTimeout(timer);
    upload?.ended();
  }
}

/**
 * A browser keeps no reply: others may use it after this member. It would also let a request wait for an earlier one to
 * the same address, which may hang.
 */
const cache = sharedDevice.isShared ? 'no-store' : undefined;

/** An empty session header is filled with the session's token. */
async function withToken({ headers: given = {}, session: named }: ApiRequest) {
  const headers: Record<string, string> = {};
  for (const [name, value] of Object.entries(given)) if (value) headers[name] = value;
  if (!('x-vz-auth' in given) || given['x-vz-auth']) return { headers, session: named };
  const token = named?.token ?? (await getToken());
  if (token) headers['x-vz-auth'] = token;
  return { headers, session: named ?? presentSession() };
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
