/*
 * Runs the simulated cloud end to end, with a newly started one for each test. Tests reach it in
 * three ways: api() sends what an app would send, control() changes or inspects the simulation
 * from outside, and listen() collects what the broker delivers to one person. A typical test takes
 * headers from sessionOf(), finds a macAddress through control(), acts through api(), then
 * compares answers, status and messages. Simulated programs go on by themselves meanwhile, so
 * effects that come later are polled with vi.waitFor.
 */
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { get } from 'node:http';
import { connectAsync, type MqttClient } from 'mqtt';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startCloud } from './startCloud';

/**
 * Replaced before each test, so helpers must read cloud.url when they are called, not when the
 * module loads.
 */
let cloud: Awaited<ReturnType<typeof startCloud>>;
let clients: MqttClient[];

beforeEach(async () => {
  cloud = await startCloud();
  clients = [];
  // vi.waitFor gives up after one second by default, and a whole program has to fit in that.
  await control('POST speed', { factor: 6000, answerMs: 10 });
});
afterEach(async () => {
  // true closes at once, without waiting for messages in flight. The clients go first, while their
  // broker still runs.
  await Promise.all(clients.map((client) => client.endAsync(true)));
  await cloud.close();
});

type Headers = Record<string, string>;

/**
 * Takes "METHOD path" as one string. Error statuses are returned, not thrown, but an answer that
 * isn't JSON makes this reject, so tests of such answers use fetch directly.
 */
async function call(operation: string, body?: object, headers?: Headers) {
  const [method, path] = operation.split(' ');
  const response = await fetch(`${cloud.url}/${path}`, { method, headers, body: body && JSON.stringify(body) });
  return { status: response.status, data: await response.json() };
}
/**
 * replace() changes only the first space: "GET mails" becomes "GET control/mails". The status is
 * dropped, so a refused request shows only in its data.
 */
const control = async (action: string, body?: object) => (await call(action.replace(' ', ' control/'), body)).data;
const api = (operation: string, body?: object, headers?: Headers) =>
  call(operation.replace(' ', ' api/'), body, headers);
/**
 * Gets a person's headers and broker name without a password or code, for tests that aren't about
 * signing in.
 */
const sessionOf = (email: string) =>
  control('POST sessions', { email }) as Promise<{ headers: Headers; mqtt: { username: string } }>;

/** Listens to everything that a person may hear. */
async function listen(username: string) {
  // Turns http into ws. With reconnectPeriod 0 a lost connection stays lost, which the test of the
  // dropped broker relies on.
  const client = await connectAsync(`${cloud.url.replace('http', 'ws')}/mqtt`, { username, reconnectPeriod: 0 });
  clients.push(client);
  // Still being filled after it is returned: callers poll this same array as it grows.
  const heard: { topic: string; message: any }[] = [];
  client.on('message', (topic, body) => heard.push({ topic, message: JSON.parse(body.toString()) }));
  // Subscribes only once the handler is in place, so that no early message is missed.
  await client.subscribeAsync(['tresk/things/#', '$aws/events/presence/#', 'notify-mobile/#']);
  return heard;
}

/**
 * Logs in with the hash of a verifier, and token() then proves the login by sending the verifier
 * itself (PKCE). It is a function so that a test can call it too early, or twice.
 */
async function signIn(email: string, password: string) {
  // PKCE wants at least 43 characters; these are 47.
  const verifier = 'a-verifier-that-is-long-enough-for-its-standard';
  const code_challenge = createHash('sha256').update(verifier).digest('base64url');
  const login = await api('POST ciam/session/login', { email, password, code_challenge });
  return {
    login,
    token: () => api('POST ciam/session/token', { session_id: login.data.session_id, code_verifier: verifier }),
  };
}

const refresh = (session_id: string) => api('POST ciam/session/refresh', { session_id });

test('signs in with the right password, and returns the tokens once', async () => {
  const wrong = await signIn(cloud.email, 'wrong');
  expect(wrong.login.status).toBe(401);

  const { login, token } = await signIn(cloud.email, cloud.password);
  const { data } = await token();
  // The first id may have been in an address, where others can read it.
  expect((await refresh(login.data.session_id)).status).toBe(401);
  expect(JSON.parse(atob(data.tokens.id_token.split('.')[1]))).toMatchObject({ country: 'AT' });
  // The exchange works once: the same session and verifier are refused the second time.
  expect((await token()).status).toBe(400);

  const headers = { 'id-token': data.tokens.id_token, 'cognito-token': data.tokens.cognito_token };
  const list = await api('GET commands/appliance', undefined, headers);
  expect(list.data.payload.appliances.length).toBeGreaterThan(15);
});

test('asks for the code by e-mail where the account wants one', async () => {
  const { login, token } = await signIn('code@kuv.example', cloud.password);
  expect(login.data.otp_required).toBe(true);
  expect((await token()).status).toBe(400);
  const { session_id } = login.data;
  // A wrong code must not spoil the session, as the right one is accepted just after.
  expect((await api('POST ciam/session/otp', { session_id, otp: '000000' })).data).toHaveProperty('error');
  const [{ code }] = await control('GET mails');
  await api('POST ciam/session/otp', { session_id, otp: code });
  expect((await token()).status).toBe(200);
});

test('asks for the data that the CRM lacks, until it has them', async () => {
  // The flag comes with the tokens, so seeing it change takes a whole new sign-in.
  const signInNew = async () => (await (await signIn('new@kuv.example', cloud.password)).token()).data;
  const { data_integration_required, tokens, user } = await signInNew();
  expect(data_integration_required).toBe(true);
  const account = `PATCH crm/person-accounts/${user.sfPersonAccountId}`;
  const answers = { Country_ISO_Code_1__c: 'FR' };
  // This route wants the access token; the ID token of the same sign-in is refused.
  expect((await call(account, answers, { authorization: `Bearer ${tokens.id_token}` })).status).toBe(401);
  expect((await call(account, answers, { authorization: `Bearer ${tokens.access_token}` })).status).toBe(200);
  expect((await signInNew()).data_integration_required).toBe(false);
});

test('runs a program from start to end, and only the owner receives its messages', async () => {
  const { headers, mqtt } = await sessionOf('single@kuv.example');
  const heard = await listen(mqtt.username);
  const heardByOthers = await listen((await sessionOf('empty@kuv.example')).mqtt.username);
  const [{ macAddress }] = await control('GET appliances?email=single@kuv.example');
  // Lists the new values of one parameter in order of arrival. It goes through `heard` afresh at
  // each call, so that vi.waitFor sees what has come in since.
  const changesOf = (name: string) =>
    heard
      .filter(({ topic }) => topic.endsWith(`${macAddress}/event/appliancestatus/update`))
      .flatMap(({ message }) => message.parameters)
      .filter(({ parName }) => parName === name)
      .map(({ parNewVal }) => parNewVal);

  const programName = 'PROGRAMS.WM_WD.CARE_14';
  const start = { macAddress, commandName: 'startProgram', programName, parameters: { temp: '30', delayTime: '0' } };
  expect((await api('POST commands/send', start, headers)).status).toBe(200);

  // It washes, rinses and spins, counts down, ends, and is ready again.
  await vi.waitFor(() => expect(changesOf('machMode')).toEqual(['2', '7', '1']));
  // From '14' at index 0 to '0' at index 14. Nothing waits here, so the countdown must be complete
  // by the time machMode is back at '1'.
  expect(changesOf('remainingTimeMM')).toEqual(Array.from({ length: 15 }, (_, passed) => String(14 - passed)));
  expect(changesOf('prPhase')).toEqual(['1', '2', '3', '4', '0']);
  expect(changesOf('temp')).toEqual(['30']);
  // Checked after the whole program, when its messages have had time to reach the wrong person.
  expect(heardByOthers).toEqual([]);

  const { data } = await api(`GET commands/appliance/${macAddress}/history`, undefined, headers);
  expect(data.payload.history[0]).toMatchObject({ command: { programName }, timestampExecuted: expect.any(String) });
});

test('a delayed program waits, and the time of a paused one stops', async () => {
  const { headers } = await sessionOf('single@kuv.example');
  const [{ macAddress }] = await control('GET appliances?email=single@kuv.example');
  const send = (commandName: string, more = {}) =>
    api('POST commands/send', { macAddress, commandName, ...more }, headers);
  // Used right after send() without waiting, so a command must have taken effect by the time it is
  // answered.
  const statusOf = async () => (await control(`GET appliances/${macAddress}`)).status;

  await send('startProgram', { programName: 'PROGRAMS.WM_WD.MIXED', parameters: { delayTime: '30' } });
  expect(await statusOf()).toMatchObject({ machMode: '5', prPhase: '0' });
  await vi.waitFor(async () => expect(await statusOf()).toMatchObject({ machMode: '2', delayTime: '0' }));
  await send('pauseProgram');
  const paused = await statusOf();
  await new Promise((done) => setTimeout(done, 50));
  // Compares the whole status, so a single field that moved during the 50 ms fails the test.
  expect(await statusOf()).toEqual(paused);
  await send('resumeProgram');
  await vi.waitFor(async () => expect((await statusOf()).remainingTimeMM).not.toBe(paused.remainingTimeMM));
  await send('stopProgram', { parameters: { onOffStatus: '0' } });
  expect(await statusOf()).toMatchObject({ machMode: '1', remainingTimeMM: '0' });
});

// Each row spoils either the appliance's status or the command, and leaves the other as {}. Values
// must be text: the number 30 is refused for its type, '95' for its value.
test.each([
  ['REMOTE_CONTROL_OFF', { remoteCtrValid: 0 }, {}],
  ['DOOR_OPEN', { doorStatus: 1 }, {}],
  ['APPLIANCE_IN_ERROR', { errors: '08' }, {}],
  ['WRONG_STATE', {}, { commandName: 'pauseProgram' }],
  ['UNKNOWN_PROGRAM', {}, { programName: 'PROGRAMS.WM_WD.BOILING' }],
  ['VALUE_NOT_TEXT', {}, { parameters: { temp: 30 } }],
  ['VALUE_NOT_ALLOWED', {}, { parameters: { temp: '95' } }],
  ['UNKNOWN_PARAMETER', {}, { commandName: 'setParameters', parameters: { tempSel: '4' } }],
])('refuses what it cannot do: %s', async (reason, status, command) => {
  const { headers } = await sessionOf('single@kuv.example');
  const [{ macAddress }] = await control('GET appliances?email=single@kuv.example');
  await control(`POST appliances/${macAddress}/status`, status);
  // The row is spread last so that it can replace the defaults: 'pauseProgram' takes the place of
  // 'startProgram' and meets a machine that isn't running.
  const start = { macAddress, commandName: 'startProgram', programName: 'PROGRAMS.WM_WD.MIXED', ...command };
  const answer = await api('POST commands/send', start, headers);
  expect(answer).toMatchObject({ status: 409, data: { payload: { reason } } });
});

test('an appliance that was away reports what has happened meanwhile, and repeats the rest', async () => {
  const { headers, mqtt } = await sessionOf('single@kuv.example');
  const heard = await listen(mqtt.username);
  const [{ macAddress }] = await control('GET appliances?email=single@kuv.example');
  await control(`POST appliances/${macAddress}/disconnect`);
  // Changes the door while the appliance is away, so the news can only come after it has connected
  // again.
  await control(`POST appliances/${macAddress}/status`, { doorStatus: 1 });
  const answer = await api('POST commands/send', { macAddress, commandName: 'startProgram' }, headers);
  expect(answer.data.payload.reason).toBe('NOT_CONNECTED');
  await control(`POST appliances/${macAddress}/connect`);
  await vi.waitFor(() => expect(heard).toHaveLength(3));
  // Presence events have an eventType; status updates don't, and show their parameters instead.
  // machMode is reported although it is '1' before and after, because a returning appliance
  // repeats unchanged values too.
  expect(heard.map(({ message }) => message.eventType ?? message.parameters)).toEqual([
    'disconnected',
    'connected',
    expect.arrayContaining([
      { parName: 'doorStatus', parOldVal: '0', parNewVal: '1' },
      { parName: 'machMode', parOldVal: '1', parNewVal: '1' },
    ]),
  ]);
});

test('expired tokens are refused until the session is renewed, which can be refused too', async () => {
  const { token } = await signIn(cloud.email, cloud.password);
  // This session_id came with the tokens and can be refreshed, unlike the one from the login.
  const { tokens, session_id } = (await token()).data;
  const list = ({ id_token, cognito_token }: Headers) =>
    api('GET commands/appliance', undefined, { 'id-token': id_token!, 'cognito-token': cognito_token! });

  await control('POST tokens/expire');
  expect((await list(tokens)).status).toBe(403);
  expect((await list((await refresh(session_id)).data.tokens)).status).toBe(200);
  await control('POST refreshes', { refused: true });
  expect((await refresh(session_id)).status).toBe(401);
  expect((await api('GET nobody/knows/this')).data).toEqual({ payload: {} });
});

test('keeps what is saved for its owner, and takes a new password', async () => {
  const { headers } = await sessionOf('single@kuv.example');
  const other = await sessionOf('empty@kuv.example');
  const path = 'commands/appliance/02/favourite';
  const saved = await api(`POST ${path}`, { favouriteName: 'Shirts' }, headers);
  const { id } = saved.data.payload;
  const favourites = async (who: Headers) => (await api(`GET ${path}`, undefined, who)).data.payload.favourites;
  expect(await favourites(headers)).toMatchObject([{ id, favouriteName: 'Shirts' }]);
  expect(await favourites(other.headers)).toEqual([]);

  const reset = { email: 'single@kuv.example', password: 'Brand-new-1' };
  // Without an otp the request only mails a code. Repeated with that code, it sets the password.
  expect((await api('POST user/password/reset', reset)).data.otp).toBe(true);
  const [{ code }] = await control('GET mails');
  await api('POST user/password/reset', { ...reset, otp: code });
  expect((await signIn(reset.email, reset.password)).login.status).toBe(200);
  // Headers from before the reset stop working with it.
  expect((await api(`GET ${path}`, undefined, headers)).status).toBe(403);
});

test('breaks the next responses and the broker connection on request', async () => {
  const { headers, mqtt } = await sessionOf(cloud.email);
  const read = async () => {
    const response = await fetch(`${cloud.url}/api/commands/appliance-group`, { headers });
    return { status: response.status, text: await response.text() };
  };
  // Faults queue up, and each API response uses up one: HTML, cut, 503, then normal again. Control
  // requests use up none, or the second would receive the first one's HTML and fail to parse it.
  await control('POST faults', { answer: 'html' });
  await control('POST faults', { answer: 'cut' });
  await control('POST faults', { status: 503 });
  expect((await read()).text).toContain('<html>');
  // Starts like the usual answer, but its last character isn't the closing brace.
  expect((await read()).text).toMatch(/^\{"payload":\{.*[^}]$/);
  expect((await read()).status).toBe(503);
  expect((await read()).status).toBe(200);

  await listen(mqtt.username);
  // A minute is far longer than the test runs, so listening again must fail. That attempt rejects
  // before its client is stored, so clean-up only meets the first.
  await control('POST mqtt/drop', { awayMs: 60_000 });
  await vi.waitFor(() => expect(clients[0]!.connected).toBe(false));
  await expect(listen(mqtt.username)).rejects.toThrow(/closed|hang up/);
});

test('survives a malformed URL and a malformed command', async () => {
  await listen((await sessionOf('single@kuv.example')).mqtt.username);
  const [{ macAddress }] = await control('GET appliances?email=single@kuv.example');
  // With qos 1, publishAsync waits until the broker has acknowledged the message.
  for (const message of ['{"parameters":7}', '{"parameters":[null]}'])
    await clients[0]!.publishAsync(`tresk/things/${macAddress}/command`, message, { qos: 1 });
  // A "%" without two hex digits after it can't be decoded.
  for (const path of ['%', 'assets/%']) expect((await fetch(`${cloud.url}/${path}`)).ok).toBe(false);
  expect(await control('GET commands')).toMatchObject([{ answer: 'MALFORMED' }, { answer: 'MALFORMED' }]);
});

test.each([{ origin: 'https://other.example' }, { 'sec-fetch-site': 'same-site' }, { host: 'other.example:4010' }])(
  'the controls refuse requests from web pages: %o',
  async (headers) => {
    // node:http sends these headers as given, whereas the fetch standard reserves them for the
    // browser. once() resolves to an array of the event's arguments.
    const [answer] = await once(get(`${cloud.url}/control/accounts`, { headers }), 'response');
    // resume() drains the body that nobody reads, so that the connection is released.
    expect(answer.resume().statusCode).toBe(403);
  },
);
