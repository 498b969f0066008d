import { answerAlert, currentAlert } from '../feedback/alerts';
import { getToken, storeSession } from '../session/storedSession';
import { invokeApi } from './invokeApi';

const mockSecrets = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockSecrets.set(key, text),
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}));

jest.mock('../platform/push', () => ({ push: { forgetDevice: async () => {} } }));

const send = jest.fn<Promise<Response>, [string, RequestInit]>();
globalThis.fetch = send as unknown as typeof fetch;

const replies = (status: number, body: unknown) =>
  send.mockImplementation(
    async () => new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }),
  );
const asMember = { headers: { 'x-vz-auth': '' } };

beforeEach(async () => {
  await storeSession('first', { _id: 'maya' });
});

test.each([
  [
    'a reply as it came',
    200,
    { code: 210, message: 'Twice', amount: 5 },
    { code: 210, message: 'Twice', amount: 5 },
  ],
  ['a page', 200, '<html>', '<html>'],
  [
    'a refusal with its fields',
    422,
    { code: 1, message: 'No', field: 'name' },
    { code: 422, message: 'No', field: 'name' },
  ],
  [
    'a refusal without words',
    500,
    { message: '' },
    { code: 500, message: 'Request failed with status code 500' },
  ],
  [
    'a refusal that is a page',
    502,
    'Bad gateway',
    { code: 502, message: 'Request failed with status code 502' },
  ],
])('%s', async (_, status, body, expected) => {
  replies(status, body);
  const reply = await invokeApi({ path: 'api/x' });
  expect(reply).toEqual(typeof expected === 'string' ? expected : expect.objectContaining(expected));
});

test('no connection is no number, whatever the device calls it', async () => {
  for (const error of [new TypeError('Failed to fetch'), new Error('fetch failed: offline')]) {
    send.mockRejectedValueOnce(error);
    expect(await invokeApi({ path: 'api/x' })).toEqual({
      code: 'ERR_NETWORK',
      message: 'No Internet Connection',
    });
  }
});

test('what is sent: the stored token where a request asks for it, a body unless it only reads', async () => {
  replies(200, {});
  await invokeApi({ path: 'api/x', postData: { a: 1 }, ...asMember });
  await invokeApi({
    path: 'https://maps.example/x',
    method: 'POST',
    postData: { a: 1 },
    excludeBaseURL: true,
    keepalive: true,
  });
  const [[, reads], [address, saves]] = send.mock.calls.slice(-2) as [
    [string, RequestInit],
    [string, RequestInit],
  ];
  expect(reads).toMatchObject({ headers: { 'x-vz-auth': 'first' }, body: undefined });
  expect(address).toBe('https://maps.example/x');
  expect(saves).toMatchObject({
    headers: { 'Content-Type': 'application/json' },
    body: '{"a":1}',
    keepalive: true,
  });
  expect(saves.headers).not.toHaveProperty('x-vz-auth');
});

describe('a refused session', () => {
  const refused = { code: 401, message: 'Your session has ended' };

  test('ends once for a burst of refusals, and again only after the answer', async () => {
    replies(401, refused);
    await Promise.all([1, 2, 3].map(() => invokeApi({ path: 'api/x', ...asMember })));
    expect(await getToken()).toBeNull();
    const alert = currentAlert();
    expect(alert).toMatchObject({ title: 'Alert', isDismissible: false });
    if (alert) answerAlert(alert, alert.buttons[0]);
    expect(currentAlert()).toBeUndefined();

    await invokeApi({ path: 'api/x', ...asMember });
    const second = currentAlert();
    expect(second).toBeDefined();
    if (second) answerAlert(second, second.buttons[0]);
  });

  test.each([
    ['where the caller deals with it', { checkAuth: false }, 401, refused],
    ['by an outside service', { excludeBaseURL: true }, 401, refused],
    ['in a reply that succeeded', {}, 200, refused],
    ['for another reason', {}, 403, { code: 403 }],
  ])('stays %s', async (_, options, status, body) => {
    replies(status, body);
    await invokeApi({ path: 'api/x', ...asMember, ...options });
    expect([await getToken(), currentAlert()]).toEqual(['first', undefined]);
  });

  test('leaves the session alone that came after it', async () => {
    send.mockImplementationOnce(async () => {
      await storeSession('second', { _id: 'maya' });
      return new Response(JSON.stringify(refused), { status: 401 });
    });
    await invokeApi({ path: 'api/x', ...asMember });
    expect([await getToken(), currentAlert()]).toEqual(['second', undefined]);
  });
});
