/*
 * Tests HttpService over real HTTP, against a small server on this machine that plays both the
 * cloud and the identity service. A test sets the responses in the shared `cloud` object, sends
 * requests, and then checks what the server received and which actions the store was given. Before
 * each test `cloud` is reset and a person with outdated tokens is signed in, so a plain request
 * first meets a 403 and leads to a renewal. Tests about waiting replace only some of the timers,
 * as the network traffic has to go on.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { firstValueFrom } from 'rxjs';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import type { AuthData } from '@/account/model/AuthData';
import { authSlice } from '@/account/state/authSlice';
import { LoggerService } from '@/app/core/LoggerService';
import { env } from '@/app/core/rootConfig';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { isGone } from './HttpFailure';
import { HttpService } from './HttpService';

const session: AuthData = {
  sessionId: 'session-1',
  sfIdToken: 'old-id',
  cognitoIdToken: 'old-cognito',
  cognitoIdentityId: 'identity',
  sfAccessToken: 'old-access',
  sfUserId: 'user',
  sfPersonAccountId: 'account',
};

interface Received {
  method?: string;
  url?: string;
  token?: string;
  body: string;
}

/**
 * In the session, id_token becomes sfIdToken, cognito_token becomes cognitoIdToken and
 * access_token becomes sfAccessToken. The other fields of the session outlast a renewal.
 */
const newTokens = { access_token: 'new-access', cognito_token: 'new-cognito', id_token: 'new-id' };

/** A fake cloud that only accepts the newest token and whose responses can be set. */
const cloud = {
  server: undefined as unknown as Server,
  received: [] as Received[],
  refreshStatus: 200,
  refreshDelay: 0,
  tokens: newTokens as object | string,
  answer: (_request: IncomingMessage): { status: number; text: string; delay?: number } => ({
    status: 200,
    text: '{}',
  }),
  // Compares only a part of the URL, and counts requests that were sent again as well.
  calls: (path: string) => cloud.received.filter(({ url }) => url?.includes(path)),
};

/** Without a delay it needs no timer, so that a test can hold the app's. */
const after = (delay: number, answer: () => unknown) => (delay ? setTimeout(answer, delay) : answer());

let store: KuvStore;
const http = () => HttpService.getInstance();
/**
 * Rejects when the request fails. Tests that add catch(isGone) therefore get true or false for a
 * failure, but the answer itself for a success.
 */
const get = (url = 'things') => firstValueFrom(http().request$('GET', env.API_URL, url));

beforeAll(async () => {
  cloud.server = createServer(async (request, response) => {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk as Buffer);
    const token = request.headers['id-token'] as string | undefined;
    // Noted before the answer is sent, so that a test can wait for a request to arrive while its
    // answer is still held back.
    cloud.received.push({ method: request.method, url: request.url, token, body: Buffer.concat(chunks).toString() });
    if (request.url?.endsWith('/session/refresh')) {
      // A string is sent as it is, which lets a test answer a renewal with a page of HTML instead
      // of tokens.
      const answer = typeof cloud.tokens === 'string' ? cloud.tokens : JSON.stringify({ tokens: cloud.tokens });
      after(cloud.refreshDelay, () => response.writeHead(cloud.refreshStatus).end(answer));
      return;
    }
    const { status, text, delay = 0 } = cloud.answer(request);
    after(delay, () => response.writeHead(status).end(text));
  });
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((resolve) => cloud.server.listen(0, '127.0.0.1', resolve));
  const address = `http://127.0.0.1:${(cloud.server.address() as AddressInfo).port}`;
  // Both addresses lead to the same server and differ only in their path, by which tests tell the
  // cached API from the plain one.
  Object.assign(env, { API_URL: `${address}/api/`, API_URL_CACHED: `${address}/cached/` });
});

afterAll(() => cloud.server.close());

beforeEach(async () => {
  cloud.received = [];
  cloud.refreshStatus = 200;
  cloud.refreshDelay = 0;
  cloud.tokens = newTokens;
  // The session starts with old-id, so requests are refused until a renewal has brought new-id.
  cloud.answer = (request) =>
    request.headers['id-token'] === 'new-id' ? { status: 200, text: '{"payload":1}' } : { status: 403, text: '{}' };
  store = createKuvStore();
  store.register([{ name: 'account', slices: [authSlice] }]);
  store.dispatch(authSlice.actions.setLoggedIn(true));
  // The default value is needed because firstValueFrom rejects when an observable completes
  // without a value.
  await firstValueFrom(AuthDataService.getInstance().updateAuthData(session), { defaultValue: undefined });
});

afterEach(() => {
  vi.useRealTimers();
  // The next test gets a new instance, so nothing that this one remembers in itself can affect it.
  HttpService.destroyInstance();
});

describe('an expired session', () => {
  test('is renewed once for all requests that meet it, and they are sent again', async () => {
    const usual = cloud.answer;
    // The refusal of the late request arrives after 100 ms, when the other two have normally
    // caused the renewal already. It must then be sent again with the new token, without a second
    // renewal.
    cloud.answer = (request) => ({ ...usual(request), delay: request.url?.endsWith('late') ? 100 : 0 });
    const answers = await Promise.all([get('a'), get('b'), get('late')]);
    expect(answers.map(({ data }) => data)).toEqual([{ payload: 1 }, { payload: 1 }, { payload: 1 }]);
    expect(cloud.calls('session/refresh')).toHaveLength(1);
    expect(AuthDataService.getInstance().getAuthData()).toEqual({
      ...session,
      sfAccessToken: 'new-access',
      cognitoIdToken: 'new-cognito',
      sfIdToken: 'new-id',
    });
  });

  test('that is refused a renewal signs the person out once', async () => {
    cloud.refreshStatus = 401;
    // Spied on only now, so that the sign-in before the test isn't counted.
    const dispatched = vi.spyOn(store, 'dispatch');
    // The caller sees the 403 of its own request, not the 401 of the renewal.
    await expect(get()).rejects.toMatchObject({ response: { status: 403 } });
    expect(dispatched.mock.calls.map(([action]) => action)).toEqual([authSlice.actions.logout('sessionEnded')]);
  });

  test.each([
    [408, {}],
    [429, {}],
    [503, {}],
    [200, {}],
    [403, '<HTML><BODY>Zugriff verweigert</BODY></HTML>'],
  ])(
    'stays when the identity service answers %i with %j, and nobody is told that something is gone, until it can be renewed',
    async (refreshStatus, tokens) => {
      // Only these are faked. The sockets go on working, while waiting times pass only when the
      // test advances them.
      vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
      Object.assign(cloud, { refreshStatus, tokens });
      const dispatched = vi.spyOn(store, 'dispatch');
      const asked = ['a', 'b', 'c'].map((url) => get(url).catch(isGone));
      // The clock hasn't been moved yet, so at least one request fails without waiting for a
      // timer.
      expect(await Promise.race(asked)).toBe(false);
      await vi.advanceTimersByTimeAsync(3000);
      expect(await Promise.all(asked)).toEqual([false, false, false]);
      // Four are the three requests and a single renewal: without new tokens none of the three is
      // sent again.
      expect([cloud.received.length, cloud.calls('session/refresh').length]).toEqual([4, 1]);

      Object.assign(cloud, { refreshStatus: 200, tokens: newTokens });
      expect(await get()).toMatchObject({ status: 200 });
      expect(dispatched).not.toHaveBeenCalled();
    },
  );

  test('has ended once it can’t be renewed on a third occasion, but not if two faults have a holiday between them', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
    cloud.refreshStatus = 500;
    const dispatched = vi.spyOn(store, 'dispatch');
    // The faults come at hours 0, 1, 169 and 170, and the last one, after the loop, at 183.
    // Counted straight through, the one at 169 would already be the third, but a week lies before
    // it. So the session has to survive the first four and end with the fifth.
    for (const hours of [1, 7 * 24, 1, 13]) {
      await expect(get()).rejects.toMatchObject({ response: { status: 403 } });
      expect(dispatched).not.toHaveBeenCalled();
      await vi.advanceTimersByTimeAsync(hours * 3_600_000);
      // As after a restart.
      await firstValueFrom(AuthDataService.getInstance().retrieveAuthDataFromStorage());
    }
    await expect(get()).rejects.toMatchObject({ response: { status: 403 } });
    expect(dispatched).toHaveBeenCalledExactlyOnceWith(authSlice.actions.logout('sessionEnded'));
  });

  test('isn’t renewed again and again for a service that refuses the person', async () => {
    vi.useFakeTimers({ toFake: ['Date'] });
    const usual = cloud.answer;
    // Refused even with the new token. This also covers closed-too, as its address contains the
    // same word.
    cloud.answer = (request) => (request.url?.includes('closed') ? { status: 403, text: '{}' } : usual(request));
    const ask = (base: string) => firstValueFrom(http().request$('GET', `${env.API_URL}${base}`, 'x')).catch(isGone);
    const renewals = () => cloud.calls('session/refresh').length;
    // The elements are evaluated in order, so the renewals are counted after both requests. The
    // second refusal causes none, because a renewal has just failed to help.
    expect([await ask('closed'), await ask('closed'), renewals()]).toEqual([true, true, 1]);
    // Another service refuses for the first time.
    expect([await ask('closed-too'), await ask('closed'), renewals()]).toEqual([true, true, 2]);
    // After 61 seconds a refusal by the same service may lead to a renewal again.
    vi.setSystemTime(Date.now() + 61_000);
    expect([await ask('closed'), renewals()]).toEqual([true, 3]);
  });

  test.each([
    [404, '{}', true],
    [404, '<?xml version="1.0"?><Error><Code>NoSuchKey</Code></Error>', true],
    [404, '<html lang="pl"><body>Nie znaleziono</body></html>', false],
    [403, '{}', true],
    [403, '<!DOCTYPE html><title>Accès refusé</title>', false],
  ])('doesn’t end at a %i with %j, by which something is gone: %s', async (status, text, expected) => {
    // A page of HTML comes from a gateway and says nothing about the subject, so statusOf turns it
    // into 503 and isGone is false. The XML error doesn't match that check and counts as the
    // service's own 404.
    cloud.answer = () => ({ status, text });
    const dispatched = vi.spyOn(store, 'dispatch');
    expect([await get().catch(isGone), await get().catch(isGone)]).toEqual([expected, expected]);
    // A 403 might be due to old tokens, so the first request tries one renewal and the second
    // doesn't repeat it. A 404 has nothing to do with tokens.
    expect(cloud.calls('session/refresh')).toHaveLength(status === 403 ? 1 : 0);
    expect(dispatched).not.toHaveBeenCalled();
  });

  test('is not refreshed after other errors', async () => {
    cloud.answer = () => ({ status: 500, text: '{}' });
    await expect(get()).rejects.toMatchObject({ response: { status: 500 } });
    expect(cloud.calls('session/refresh')).toHaveLength(0);
  });
});

test('an answer for somebody who has signed out meanwhile is dropped', async () => {
  cloud.answer = () => ({ status: 200, text: '{"payload":"private"}', delay: 50 });
  const answer = get();
  // The expectation is attached before the session ends, so that the rejection never goes
  // unhandled.
  const dropped = expect(answer).rejects.toThrow('The session has ended');
  // The person leaves after 20 ms, while the answer is due after 50 ms.
  setTimeout(() => void AuthDataService.getInstance().updateAuthData(undefined).subscribe(), 20);
  await dropped;
});

test.each([
  ['is signed in', []],
  ['is renewing their tokens', ['a', 'b']],
])('a change that is refused after its person has left isn’t sent for the next one, who %s', async (_, requests) => {
  const dispatched = vi.spyOn(store, 'dispatch');
  // The change is refused only after 60 ms, when the next person has signed in. Reading requests
  // are refused at once.
  cloud.answer = ({ method }) => ({ status: 403, text: '{}', delay: method === 'POST' ? 60 : 0 });
  const change = firstValueFrom(http().request$('POST', env.API_URL, 'water', null, { ml: 500 }));
  const refused = expect(change).rejects.toMatchObject({ response: { status: 403 } });
  // The change must have left with the first person's token before the session is replaced.
  await vi.waitFor(() => expect(cloud.calls('water')).toHaveLength(1));
  const next = { ...session, sessionId: 'session-2', sfIdToken: 'next-id' };
  await firstValueFrom(AuthDataService.getInstance().updateAuthData(next), { defaultValue: undefined });
  // In the second case the renewal for a and b takes 120 ms, so it's still running when the change
  // is refused at about 60 ms. The change must not join it and go out with the next person's
  // tokens.
  cloud.refreshDelay = 120;
  const others = requests.map((url) => get(url).catch(() => undefined));
  await refused;
  await Promise.all(others);
  expect(cloud.calls('water')).toHaveLength(1);
  // The one renewal belongs to a and b. The refused change starts none, as its own session is
  // gone.
  expect(cloud.calls('session/refresh')).toHaveLength(requests.length > 0 ? 1 : 0);
  expect(dispatched).not.toHaveBeenCalled();
});

test('a renewal that is refused after its person has left signs nobody else out', async () => {
  const dispatched = vi.spyOn(store, 'dispatch');
  Object.assign(cloud, { refreshStatus: 401, refreshDelay: 60 });
  const refused = expect(get()).rejects.toMatchObject({ response: { status: 403 } });
  // The renewal has to be on its way before the session changes. Its 401 then arrives 60 ms later
  // and concerns the person who has left.
  await vi.waitFor(() => expect(cloud.calls('session/refresh')).toHaveLength(1));
  const next = { ...session, sessionId: 'session-2' };
  await firstValueFrom(AuthDataService.getInstance().updateAuthData(next), { defaultValue: undefined });
  await refused;
  expect(dispatched).not.toHaveBeenCalled();
});

test.each([
  ['a page of HTML', '<html><body>Gateway</body></html>'],
  ['a cut answer', '{"payload":{"appliances":[{'],
])('%s is a failure, not data', async (_, text) => {
  // The status is 200 on purpose: it's the body alone that makes these answers failures.
  cloud.answer = () => ({ status: 200, text });
  await expect(get()).rejects.toThrow('The answer is not readable');
});

test.each([
  ['GET', { a: 1 }, ''],
  ['POST', {}, ''],
  ['POST', [], '[]'],
  ['POST', 'plain', 'plain'],
  ['PUT', { a: 1 }, '{"a":1}'],
] as const)('%s with %j sends the body "%s"', async (method, data, body) => {
  cloud.answer = () => ({ status: 200, text: '{}' });
  // The slash at the end of the base and the one before the path become one, and b is appended to
  // the query that the path already has. The space turns into %20 rather than a plus sign, and c
  // is left out because it's undefined.
  await firstValueFrom(http().request$(method, env.API_URL, '/things?a=1', null, data, { b: 'ü &', c: undefined }));
  expect(cloud.received[0]).toMatchObject({ url: '/api/things?a=1&b=%C3%BC%20%26', body });
});

test('a cached API URL that doesn’t respond is not used again after one short attempt', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // The delay runs on the faked setTimeout too, so the steps below decide when the cached address
  // answers.
  cloud.answer = (request) => ({ status: 200, text: '{}', delay: request.url?.startsWith('/cached') ? 3500 : 0 });
  const send = () => firstValueFrom(http().request$('GET', env.API_URL_CACHED, 'things'));
  const first = send();
  await vi.waitFor(() => expect(cloud.calls('/cached/')).toHaveLength(1));
  // After 3000 ms the answer, due at 3500 ms, is still missing, and the request goes to the plain
  // API instead.
  await vi.advanceTimersByTimeAsync(3000);
  await vi.waitFor(() => expect(cloud.calls('/api/')).toHaveLength(1));
  await vi.advanceTimersByTimeAsync(1);
  await first;
  const second = send();
  await vi.waitFor(() => expect(cloud.calls('/cached/')).toHaveLength(2));
  // This time the request waits for the full 3500 ms and gets its answer from the cached address,
  // so the plain API still has just one call.
  await vi.advanceTimersByTimeAsync(3500);
  await second;
  expect(cloud.calls('/api/')).toHaveLength(1);
});

test('no token, password or address query reaches the log', async () => {
  cloud.answer = () => ({ status: 400, text: '{"error":"refused","session_id":"s3cret"}' });
  // The secret is in the address here and also in the body of the refusal, so the failure could
  // bring it into the log in two ways.
  const failure = await get('x?token=s3cret').catch((error: unknown) => error);
  LoggerService.getInstance().warn(
    'failed',
    failure,
    { password: 's3cret', nested: [{ sfIdToken: 's3cret' }] },
    'https://x.y/z?sig=s3cret',
  );
  const log = LoggerService.getInstance().getEntries().join('\n');
  // These two make sure that the useful parts are still logged, as an empty log would pass the
  // last check as well.
  expect(log).toContain('refused');
  expect(log).toContain('https://x.y/z');
  expect(log).not.toContain('s3cret');
});
