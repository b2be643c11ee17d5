/*
 * Runs the app's real store against a small HTTP server on this machine and checks both what the
 * state shows and what was posted. Before a test the store is built anew, a person is signed in
 * and the list of appliances is loaded; after it the session is left. A test then sets the
 * server's responses, dispatches actions, polls the state through selectors and compares the
 * requests that were recorded. The store and the fake cloud are shared variables that the setup
 * replaces or resets, so these tests have to run one after the other.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { firstValueFrom } from 'rxjs';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import { leaveSession } from '@/account/session/leaveSession';
import { authSlice } from '@/account/state/authSlice';
import { HOUR_MS } from '@/app/core/durations';
import { defineEpic } from '@/app/core/defineEpic';
import type { LoaderName } from '@/app/core/Loaders';
import { NavigationService } from '@/app/core/NavigationService';
import { env } from '@/app/core/rootConfig';
import { sessionStarted } from '@/app/core/session';
import { analytics } from '@/app/frame/analytics/logMixPanelEvent';
import { frame } from '@/app/frame/register';
import { sendChange } from '@/app/frame/sendChange';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { CacheService } from '@/services/CacheService';
import { HttpService } from '@/services/HttpService';
import { claimFailure } from './claimFailure';
import { ApplianceStatusHandlerService } from './live/ApplianceStatusHandlerService';
import { liveSlice } from './live/state/liveSlice';
import { mapSendCommandPayload } from './mapSendCommandPayload';
import type { ListedAppliance } from './model/ApplianceSnapshot';
import { requestOf, type CommandName, type CommandPayload } from './model/CommandPayload';
import { wasNotCarriedOut } from './model/commandProblems';
import { appliances } from './register';
import { appliancesSlice } from './state/appliancesSlice';
import { readStoredList } from './storedList';
import { demoSlice } from './state/demoSlice';

const { actions, selectors } = appliancesSlice;
const WASHER = 'aa-00-00-00-00-01';
const OVEN = 'aa-00-00-00-00-02';

/**
 * Builds what an appliance has reported from plain names and values. The fixed time makes these
 * values older than commands that are sent during a test; where a report has to be fresh, the test
 * sets `lastUpdate` itself.
 */
const shadow = (values: Record<string, string>) => ({
  parameters: Object.fromEntries(
    Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2024-01-01T00:00:00.000Z' }]),
  ),
});

/**
 * The washer's two parameters are what makes its status READY, which the setup waits for. It also
 * has an `activity`, so that tests can check that this part isn't kept with the appliance. The
 * oven is offline and has reported nothing.
 */
const home: ListedAppliance[] = [
  {
    macAddress: WASHER,
    applianceTypeName: 'WM',
    connectionStatus: { category: 'CONNECTED' },
    lastShadow: shadow({ machMode: '1', remoteCtrValid: '1' }),
    activity: {},
  },
  { macAddress: OVEN, applianceTypeName: 'OV', connectionStatus: { category: 'DISCONNECTED' }, lastShadow: shadow({}) },
];

/**
 * One request as the server got it. The path has lost its `/api/commands/` prefix but keeps its
 * query, so tests have to name the query too; paths outside that prefix stay whole.
 */
interface Exchange {
  path: string;
  body: unknown;
  language?: string;
}

/** A fake cloud with a response for each path, which tests can replace. */
const cloud = {
  server: undefined as unknown as Server,
  received: [] as Exchange[],
  answers: {} as Record<string, { status?: number; payload?: unknown; delay?: number }>,
  // Compares the whole path, and keeps the order in which the requests arrived. Two requests sent
  // right after each other may therefore be swapped.
  bodies: (path: string) => cloud.received.filter((exchange) => exchange.path === path).map(({ body }) => body),
};

/**
 * Replaced by each `restart`, so the helpers below read the variable when they are called instead
 * of keeping a store of their own.
 */
let store: KuvStore;
const state = () => store.getState();
const isLoading = (name: LoaderName) => loadersSlice.selectors.getLoader(state(), name);
const status = (macAddress: string) => selectors.getStatusOf(state(), macAddress);

/**
 * Sends a command the way a screen would: the appliance's type is looked up in the state, so the
 * appliance has to be in the list already. The action is dispatched synchronously, which lets a
 * test check the immediate effect on the next line.
 */
const send = (macAddress: string, commandName: CommandName, parameters: CommandPayload['parameters'] = {}) => {
  const type = selectors.getAppliance(state(), macAddress)?.applianceTypeName ?? '';
  const sendCommandPayload = mapSendCommandPayload(macAddress, commandName, {}, {}, parameters, type);
  store.dispatch(actions.sendApplianceCommand({ commandName, sendCommandPayload, applianceMacAddress: macAddress }));
};

beforeAll(async () => {
  cloud.server = createServer(async (request, response) => {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk as Buffer);
    const path = request.url?.replace('/api/commands/', '') ?? '';
    const text = Buffer.concat(chunks).toString();
    // Recorded before the delayed response is written, so a test can wait for the request to
    // arrive and then act while the app is still waiting for its answer.
    cloud.received.push({ path, body: text && JSON.parse(text), language: request.headers['accept-language'] });
    // Looked up when the request arrives, so a test can change the response between two requests.
    // The defaults also apply to a status that is given as undefined: it becomes 200, which the
    // test of the two minutes relies on.
    const { status: code = 200, payload = {}, delay = 0 } = cloud.answers[path] ?? {};
    // The server shares this process and its timers with the app, so a test that replaces
    // `setTimeout` changes this delay as well.
    setTimeout(() => response.writeHead(code).end(JSON.stringify({ payload })), delay);
  });
  // Port 0 lets the system pick a free one. The port is known once the server listens, hence the
  // wait before the URLs are set.
  await new Promise<void>((resolve) => cloud.server.listen(0, '127.0.0.1', resolve));
  env.API_URL = `http://127.0.0.1:${(cloud.server.address() as AddressInfo).port}/api/`;
  env.API_URL_CACHED = env.API_URL;
});

afterAll(() => cloud.server.close());

/** Starts the app anew: what is stored on the phone is still there. */
function restart() {
  // A new store has an empty state, but the services are singletons outside it and keep what they
  // have stored. That difference is what the tests of the stored list are about.
  store = createKuvStore();
  // There is no broker in this test, and without a live connection the app would poll the list.
  const withoutLive = { ...appliances, epics: appliances.epics?.filter(({ name }) => name !== 'startLive') };
  store.register([{ name: 'start', slices: [authSlice, demoSlice] }, frame, withoutLive]);
}

// The order matters: the responses have to be set before the session starts, because starting it
// requests the list, and the tokens have to be stored before that request.
beforeEach(async () => {
  HttpService.getInstance().setLocalLanguage('de');
  cloud.received = [];
  cloud.answers = { appliance: { payload: { appliances: home } } };
  restart();
  const session = { sessionId: 's', sfIdToken: 'i', cognitoIdToken: 'c', cognitoIdentityId: 'me', sfAccessToken: 'a' };
  const authData = { ...session, sfUserId: 'u', sfPersonAccountId: 'p' };
  // Without a default, `firstValueFrom` rejects if the observable completes without having emitted
  // a value.
  await firstValueFrom(AuthDataService.getInstance().updateAuthData(authData), { defaultValue: undefined });
  store.dispatch(sessionStarted());
  // A test may thus rely on the list being there, and on the washer being ready to take a command.
  await vi.waitUntil(() => status(WASHER) === 'READY');
});

// Awaited, so that the old session has been left before the next test signs in. The last test has
// already left by itself, so leaving twice has to work.
afterEach(async () => {
  await store.dispatch(leaveSession());
});

test('a session begins with the list of appliances and what each is doing', async () => {
  expect(Object.keys(selectors.getAppliances(state()))).toEqual([WASHER, OVEN]);
  expect(selectors.getAppliance(state(), WASHER)).not.toHaveProperty('activity');
  await vi.waitFor(() => expect(isLoading('retrieveAppliances')).toBe(false));

  // The list replaces the former one instead of being merged into it: the washer isn't in the
  // response, so it has to disappear.
  cloud.answers.appliance = { payload: { appliances: [home[1]] } };
  store.dispatch(actions.retrieveAppliances());
  await vi.waitFor(() => expect(Object.keys(selectors.getAppliances(state()))).toEqual([OVEN]));

  // Neither a response without a list nor an appliance without a `macAddress` counts as a list.
  // Both set the error and leave the oven in place.
  for (const payload of [{}, { appliances: [{ nickName: 'Washer' }] }]) {
    // Taken back in each round, or the second wait would be satisfied by the error of the first.
    store.dispatch(actions.setHttpError(false));
    cloud.answers.appliance = { payload };
    store.dispatch(actions.retrieveAppliances());
    await vi.waitFor(() => expect(selectors.getHttpError(state())).toBe(true));
    expect(Object.keys(selectors.getAppliances(state()))).toEqual([OVEN]);
  }
  // An empty list is a real answer, unlike a missing one: it does empty the home.
  cloud.answers.appliance = { payload: { appliances: [] } };
  store.dispatch(actions.retrieveAppliances());
  await vi.waitFor(() => expect(selectors.getAppliances(state())).toEqual({}));
});

test('an answer without the list empties neither the home nor what is stored of it', async () => {
  cloud.answers = { appliance: { payload: {} } };
  const macs = () => Object.keys(selectors.getAppliances(state()));
  // The first round shows that the stored list is used when the response has none. The second
  // shows that this response hasn't overwritten what was stored, since the new store can get the
  // appliances from nowhere else.
  for (const _ of ['first', 'second']) {
    restart();
    store.dispatch(sessionStarted());
    await vi.waitFor(() => expect(macs()).toEqual([WASHER, OVEN]));
  }
  // Somebody without appliances gets the same answer.
  await CacheService.getInstance().clear();
  // Now nothing is stored, so the same response is taken as a home without appliances: the list
  // counts as loaded, and no error is shown.
  restart();
  store.dispatch(sessionStarted());
  await vi.waitFor(() => expect(selectors.isListLoaded(state())).toBe(true));
  expect([macs(), selectors.getHttpError(state())]).toEqual([[], false]);
});

test('a stored list tells its age', async () => {
  cloud.answers = { appliance: { payload: {} } };
  restart();
  const hear = vi.fn<(knownAt: number) => void>();
  // An extra epic listens to the action itself, so the test hears the time even if a later action
  // replaces it in the state.
  const listen = defineEpic('listen', liveSlice.actions.setKnownAt, 'latest', ({ payload }) => hear(payload));
  store.register([{ name: 'listener', epics: [listen] }]);
  // This is the list that the setup's session has stored. The response has no list by now, so the
  // time that is told must be that of the stored one and not the time of the new request.
  const { readAt } = (await readStoredList())!;
  store.dispatch(sessionStarted());
  await vi.waitFor(() => expect(hear).toHaveBeenCalledWith(readAt));
});

// Plays the 15 s in 750 ms: timers of a second or more run 20 times as fast, and 15 000 / 20 =
// 750. A time limit of 10 s in the app would end after 500 ms here, and the test would fail
// because the response came too late.
test('a list that takes 15 s comes, and the stored one before it', async () => {
  for (const name of ['setTimeout', 'setInterval'] as const) {
    // The original has to be taken before the spy is installed, otherwise the replacement would
    // call itself without end.
    const wait = globalThis[name] as unknown as (act: () => void, ms?: number, ...rest: unknown[]) => never;
    const spy = vi
      .spyOn(globalThis, name)
      .mockImplementation((act, ms = 0, ...rest: unknown[]) => wait(act, ms < 1000 ? ms : ms / 20, ...rest));
    onTestFinished(() => spy.mockRestore());
  }
  // 750 is below the threshold of 1000, so the server's own delay isn't shortened a second time.
  cloud.answers.appliance = { payload: { appliances: [home[0]] }, delay: 750 };
  restart();
  store.dispatch(sessionStarted());
  // The order is the point: first both appliances from the stored list, then the washer alone from
  // the slow response. The longer limit leaves room for the 750 ms.
  for (const macs of [[WASHER, OVEN], [WASHER]])
    await vi.waitFor(() => expect(Object.keys(selectors.getAppliances(state()))).toEqual(macs), 2000);
});

test('appliances that have gone offline are remembered, unless a paused tank pass has switched them off', async () => {
  const tellOffline = (macAddress: string) =>
    store.dispatch(actions.handleOfflineApplianceAction({ macAddress, eventType: 'DISCONNECTED', timestamp: 'now' }));
  // The state remembers one appliance, the last that went offline, so a wrongly remembered washer
  // would replace the oven here.
  const last = () => selectors.getLastApplianceOffline(state())?.macAddress;
  const answer = (isSuspended: boolean) => {
    cloud.answers['/api/dosivant/serial-number/s1/subscription?sfUserId='] = { payload: { isSuspended } };
  };
  const asked = () => cloud.received.filter(({ path }) => path.includes('dosivant')).length;
  // The serial number is part of the path that is asked for the subscription. The oven has neither
  // that number nor `dvMode`, and is remembered without a request, which is why the count below
  // stays at 1 for two appliances.
  store.dispatch(
    actions.updateAppliance({ macAddress: WASHER, serialNumber: 's1', lastShadow: shadow({ dvMode: '1' }) }),
  );
  answer(true);
  tellOffline(WASHER);
  tellOffline(OVEN);
  await vi.waitFor(() => expect(asked()).toBe(1));
  // That nothing happens can't be waited for. The request has arrived, but its response still has
  // to be handled, and a washer remembered by mistake would show up within this time.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(last()).toBe(OVEN);

  answer(false);
  tellOffline(WASHER);
  await vi.waitFor(() => expect(last()).toBe(WASHER));
});

test('a single appliance comes from what is stored first, and from the cloud after it', async () => {
  const path = `retrieve-appliance/${WASHER}`;
  const names: (string | undefined)[] = [];
  // Notes a name when it differs from the one before, so names that are replaced quickly are kept
  // too. Waiting for a final name alone wouldn't show that the stored one came first.
  store.subscribe(() => {
    const name = selectors.getAppliance(state(), WASHER)?.nickName;
    if (name !== names.at(-1)) names.push(name);
  });
  for (const nickName of ['Old', 'New']) {
    cloud.answers[path] = { payload: { appliance: { ...home[0], nickName } } };
    store.dispatch(actions.retrieveAppliance(WASHER));
    await vi.waitFor(() => expect(names.at(-1)).toBe(nickName));
    // Changes the name in the state between the rounds. Otherwise the stored 'Old' of the second
    // round would equal the name already shown and wouldn't be noted.
    store.dispatch(actions.updateApplianceNickname({ macAddress: WASHER, nickName: '' }));
  }
  // The first round finds no stored appliance and gets 'Old' from the cloud. The second shows the
  // stored 'Old' first, and then 'New' from the cloud.
  expect(names).toEqual(['Old', '', 'Old', 'New', '']);
  expect(selectors.getAppliance(state(), WASHER)).not.toHaveProperty('activity');
});

test('opening an appliance loads its commands, once', async () => {
  cloud.answers['appliance-options/WM'] = { payload: { options: { opt1: 'prewash' } } };
  cloud.answers[`retrieve-appliance-model-dictionary?macAddress=${WASHER}`] = {
    payload: { applianceModel: {}, startProgram: { COTTON: {} } },
  };
  store.dispatch(actions.setActiveApplianceId(WASHER));
  await vi.waitFor(() => {
    // The program was sent as an empty object; its name is filled in from its key.
    expect(selectors.getCommandsOf(state(), WASHER)?.startProgram).toMatchObject({ COTTON: { name: 'COTTON' } });
    expect(selectors.getAllApplianceTypeOptions(state())).toEqual({ WM: { opt1: 'prewash' } });
    expect(isLoading('retrieveCommands')).toBe(false);
  });
  // Closing the appliance changes the active id as well, but must not cause another request for
  // the options.
  store.dispatch(actions.setActiveApplianceId(null));
  expect(cloud.bodies('appliance-options/WM')).toHaveLength(1);
});

test('programs that could not be loaded are known as failed, for their appliance, until the next try', async () => {
  const path = `retrieve-appliance-model-dictionary?macAddress=${OVEN}`;
  const stages = () => [OVEN, WASHER].map((macAddress) => selectors.getProgramRequestOf(state(), macAddress));
  // Two ways to fail: an error status, and a successful response whose programs are all unusable
  // because none of them is an object.
  for (const answer of [{ status: 500 }, { payload: { startProgram: { GRILL: null, BREAD: 'x' } } }]) {
    cloud.answers[path] = answer;
    // Takes back the failure of the round before, so that the wait below sees the one of this
    // round.
    store.dispatch(actions.setProgramRequest({ macAddress: OVEN }));
    store.dispatch(actions.retrieveApplianceCommands(OVEN));
    await vi.waitFor(() => expect(stages()).toEqual(['failed', undefined]));
  }

  // Here null means that there are none, which is a success: the failure disappears and the
  // missing parts are stored as empty objects. Nothing is reset beforehand, so it's the new try
  // that removes the failure.
  cloud.answers[path] = { payload: { applianceModel: {}, startProgram: null, settings: null, options: null } };
  store.dispatch(actions.retrieveApplianceCommands(OVEN));
  await vi.waitFor(() => expect(stages()).toEqual([undefined, undefined]));
  expect(selectors.getCommandsOf(state(), OVEN)).toMatchObject({ startProgram: {}, settings: {}, options: {} });
});

// With a unit, the history is a list of objects keyed by unit, and that unit's part is taken out
// of it. If no object has the unit, the result is an empty list and not undefined, because the
// answer is known.
test.each([
  ['the list itself', undefined, [{ command: {} }], [{ command: {} }]],
  ["the unit's part", 'TD', [{ WM: ['w'] }, { TD: ['d'] }], ['d']],
  ['nothing for a unit without history', 'TD', [{ WM: ['w'] }], []],
] as const)('the last commands are %s', async (_, unitName, history, expected) => {
  cloud.answers[`appliance/${WASHER}/history`] = { payload: { history } };
  store.dispatch(actions.retrieveLastCommands({ macAddress: WASHER, unitName }));
  await vi.waitFor(() => expect(selectors.getLastCommands(state())[WASHER]).toEqual(expected));
});

test("a unit's last commands are missing, not none, while only the other unit's are known", () => {
  const washed = [{ command: { programName: 'PROGRAMS.WM_WD.MIXED' } }];
  store.dispatch(actions.storeLastCommands({ macAddress: WASHER, commands: washed }));
  // Read right after the dispatch, before a response can arrive, so this is what the state holds
  // while the request is under way. For TD the known command of the other unit must not be shown,
  // and an empty list would claim that there is no history.
  const known = (['WM', 'TD'] as const).map((unitName) => {
    store.dispatch(actions.retrieveLastCommands({ macAddress: WASHER, unitName }));
    return selectors.getLastCommands(state())[WASHER];
  });
  expect(known).toEqual([washed, undefined]);
});

test('an answer about the last activity never replaces the program that has started since', async () => {
  const activityStarted = '2026-01-01T10:00:00.000Z';
  const cotton = { programName: 'cotton', activityStarted };
  const last = () => selectors.getAppliance(state(), WASHER)?.lastActivity?.programName;
  cloud.answers[`retrieve-last-activity?macAddress=${WASHER}`] = { payload: cotton };
  store.dispatch(actions.retrieveLastActivity(WASHER));
  await vi.waitFor(() => expect(last()).toBe('cotton'));

  // Wool began at 11:00 and cotton at 10:00, so the start times decide, not the order in which the
  // answers arrive.
  const wool = { programName: 'wool', activityStarted: '2026-01-01T11:00:00.000Z' };
  store.dispatch(actions.updateAppliance({ macAddress: WASHER, lastActivity: wool }));
  // An answer without a start time can't prove to be newer, so it must not replace the known
  // activity either.
  for (const lastActivity of [cotton, {}])
    store.dispatch(actions.storeLastActivity({ macAddress: WASHER, lastActivity }));
  expect(last()).toBe('wool');
});

test('of two changes right after each other the first one’s failure is told too', async () => {
  // The failure takes 50 ms, so the second change is sent while the first is still open. If the
  // later change cancelled the earlier one, its result would be lost.
  cloud.answers[`appliance/${WASHER}/parameters`] = { status: 500, delay: 50 };
  const [first] = [WASHER, OVEN].map((macAddress) =>
    store.dispatch(sendChange(actions.updateApplianceParameters({ macAddress, purchaseDate: '2026-01-01' }))),
  );
  expect(await first).toBe(false);
});

describe('a command', () => {
  test('is shown at once, and posted as the appliance reads it', async () => {
    send(WASHER, 'startProgram', { temp: '40', dryLevel: '2' });
    // Checked without waiting: the status has to change with the dispatch itself, before the cloud
    // has answered.
    expect(status(WASHER)).toBe('STARTING_PROGRAM');
    expect(isLoading('sendCommand')).toBe(true);
    await vi.waitFor(() =>
      expect(cloud.bodies('send')).toMatchObject([{ commandName: 'startProgram', parameters: { temp: '40' } }]),
    );
    // Of the two parameters, `dryLevel` must not reach this washer, while `temp` does.
    expect(cloud.bodies('send')[0]).not.toHaveProperty('parameters.dryLevel');
    expect(cloud.received.at(-1)?.language).toBe('de');
  });

  test('is reported to analytics without an empty recipe, and is sent even if that fails', async () => {
    // The report throws after the call has been noted, so one function shows both that the event
    // was reported and that its failure didn't stop the command.
    const report = vi.fn<() => void>(() => {
      throw new Error('no analytics');
    });
    analytics.with({ send: report }).bring();
    send(WASHER, 'startProgram', { recipeId: 'NULL', temp: '40' });
    await vi.waitFor(() => expect(cloud.bodies('send')).toMatchObject([{ parameters: { recipeId: 'NULL' } }]));
    analytics.with({ send: undefined }).bring();
    // The appliance gets the 'NULL' as it is, while the report leaves the recipe out. The
    // temperature goes by another name there.
    expect(report).toHaveBeenCalledWith(
      'COMMAND_SENT',
      expect.objectContaining({ recipeId: undefined, temperature: '40' }),
    );
  });

  test('that is refused restores the former status and shows an error, and can be sent again', async () => {
    cloud.answers.send = { status: 409 };
    send(WASHER, 'startProgram', { temp: '40' });
    await vi.waitFor(() => expect(status(WASHER)).toBe('READY'));
    expect(selectors.getSendCommandError(state())).toBe(true);
    expect(selectors.getCommandProblemOf(state(), WASHER)).toBe('COMMAND_REFUSED');
    await vi.waitFor(() => expect(isLoading('sendCommand')).toBe(false));

    cloud.answers.send = {};
    store.dispatch(actions.sendApplianceLastCommand(WASHER));
    // The old problem disappears as soon as the command is sent again, not when the cloud answers.
    expect(selectors.getCommandProblemOf(state(), WASHER)).toBeUndefined();
    await vi.waitFor(() => expect(cloud.bodies('send')).toHaveLength(2));
    const [first, second] = cloud.bodies('send') as CommandPayload[];
    expect(second).toMatchObject({ parameters: { temp: '40' } });
    // The repetition keeps the parameters but gets an id of its own, so that the two can be told
    // apart.
    expect(second?.transactionId).not.toBe(first?.transactionId);
  });

  // The age limit is reached at 60 minutes: a start of 59 minutes ago is still repeated, one of 60
  // isn't. Setting `onOffStatus` to '1' is treated like a start, but other parameters aren't, and
  // stopping or pausing is repeated even after ten hours, whatever the parameters.
  test.each([
    ['startProgram', { temp: '40' }, 59, true],
    ['startProgram', { temp: '40' }, 60, false],
    ['setParameters', { onOffStatus: '1' }, 60, false],
    ['setParameters', { temp: '40' }, 60, true],
    ['stopProgram', {}, 600, true],
    ['pauseProgram', { onOffStatus: '1' }, 600, true],
  ] as const)('%s with %j is sent again after %i minutes: %s', async (name, parameters, minutes, isSent) => {
    cloud.answers.send = { status: 409 };
    const command = mapSendCommandPayload(WASHER, name, {}, {}, parameters, 'WM');
    const timestamp = new Date(Date.now() - minutes * 60_000).toISOString();
    // The time is set back in the command itself, so the clock needn't be changed. The first
    // attempt is posted regardless of its age; the limit is checked when it's sent again.
    store.dispatch(actions.sendApplianceCommand(requestOf({ ...command, timestamp })));
    const problem = () => selectors.getCommandProblemOf(state(), WASHER);
    await vi.waitFor(() => expect(problem()).toBe('COMMAND_REFUSED'));

    store.dispatch(actions.sendApplianceLastCommand(WASHER));
    const told = problem();
    expect(told).toBe(isSent ? undefined : 'START_OUTDATED');
    // That the first start has failed isn't known: after a timeout it may have run.
    expect(!!told && wasNotCarriedOut(told)).toBe(false);
    await vi.waitFor(() => expect(cloud.bodies('send')).toHaveLength(isSent ? 2 : 1));
  });

  test.each([
    ['setParameters', '1', false],
    ['setParameters', '4', true],
    ['stopProgram', '1', true],
  ] as const)(
    '%s after a night, with the program %s under way by now, is sent again: %s',
    async (name, code, isSent) => {
      // The program's code gets the current time, so two reports with the same code still differ.
      // That lets `read` below tell the new list from the old one.
      const running = (prCode: string): ListedAppliance => {
        const { parameters } = shadow({ machMode: '2', remoteCtrValid: '1' });
        return {
          ...home[0]!,
          lastShadow: {
            parameters: { ...parameters, prCode: { parNewVal: prCode, lastUpdate: new Date().toISOString() } },
          },
        };
      };
      const read = async (appliance: ListedAppliance) => {
        cloud.answers.appliance = { payload: { appliances: [appliance] } };
        store.dispatch(liveSlice.actions.readAgain());
        await vi.waitFor(() =>
          expect(selectors.getAppliance(state(), WASHER)?.lastShadow).toEqual(appliance.lastShadow),
        );
      };
      await read(running('4'));
      cloud.answers.send = { status: 409 };
      send(WASHER, name, { temp: '40' });
      await vi.waitFor(() => expect(selectors.getCommandProblemOf(state(), WASHER)).toBe('COMMAND_REFUSED'));

      // Says that the last news is eight hours old. From here on a repeated command may have to
      // wait until the appliances have been read again.
      store.dispatch(liveSlice.actions.setStale(Date.now() - 8 * HOUR_MS));
      store.dispatch(actions.sendApplianceLastCommand(WASHER));
      const isAwaited = () => selectors.getCommandProblemOf(state(), WASHER) !== undefined;
      // Stopping doesn't wait for news, so its problem is gone at once. The parameters are held
      // back with their problem still shown, and are sent if program 4 is still the one under way;
      // with program 1 they would change something they weren't meant for.
      expect(isAwaited()).toBe(name !== 'stopProgram');
      await read(running(code));
      await new Promise((resolve) => setTimeout(resolve, 50));
      expect(cloud.bodies('send')).toHaveLength(isSent ? 2 : 1);
    },
  );

  test('after a night is sent to each appliance that hasn’t obeyed after all, and once', async () => {
    cloud.answers.send = { status: 500 };
    send(WASHER, 'startProgram');
    send(OVEN, 'setParameters');
    const hasFailed = (macAddress: string) => selectors.getCommandProblemOf(state(), macAddress) !== undefined;
    await vi.waitFor(() => expect([WASHER, OVEN].every(hasFailed)).toBe(true));
    cloud.answers.send = {};
    store.dispatch(liveSlice.actions.setStale(Date.now() - 8 * HOUR_MS));
    // The oven is asked for twice but must get one command. The washer comes last, so its request
    // must not displace the one that waits for the oven.
    for (const macAddress of [OVEN, OVEN, WASHER]) store.dispatch(actions.sendApplianceLastCommand(macAddress));
    // The washer now reports that it's running, so the start was obeyed although the cloud had
    // answered with an error. Its problem disappears without another command.
    const washer = { ...home[0]!, lastShadow: shadow({ machMode: '2', remoteCtrValid: '1' }) };
    cloud.answers.appliance = { payload: { appliances: [washer, ...home.slice(1)] } };
    store.dispatch(liveSlice.actions.readAgain());
    await vi.waitFor(() => expect([WASHER, OVEN].some(hasFailed)).toBe(false));
    await new Promise((resolve) => setTimeout(resolve, 50));
    // The first two requests are the failed ones from the beginning, so what follows them has to
    // be the oven's alone.
    expect(cloud.bodies('send').slice(2)).toMatchObject([{ macAddress: OVEN }]);
  });

  test.each([
    ['startProgram', {}, false],
    ['setParameters', { onOffStatus: '0' }, true],
  ] as const)(
    '%s with %j that had to wait for news is sent again when the phone is taken up later: %s',
    async (name, parameters, isSent) => {
      cloud.answers.send = { status: 500 };
      send(WASHER, name, parameters);
      const problem = () => selectors.getCommandProblemOf(state(), WASHER);
      await vi.waitFor(() => expect(problem()).toBe('COMMAND_FAILED'));
      // Claims the failure as an open popup would. The last line of this test succeeds in claiming
      // it again, so the waiting must have released it.
      claimFailure(WASHER);
      store.dispatch(liveSlice.actions.setStale(Date.now() - HOUR_MS));
      store.dispatch(actions.sendApplianceLastCommand(WASHER));
      // Moves the date ahead by 40 minutes and leaves the timers real, so the short wait below
      // still ends by itself.
      vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 40 * 60_000 });
      onTestFinished(() => void vi.useRealTimers());
      store.dispatch(liveSlice.actions.setLive());
      await new Promise((resolve) => setTimeout(resolve, 50));
      expect(cloud.bodies('send')).toHaveLength(isSent ? 2 : 1);
      // Holds in both cases: the start keeps its old problem because it isn't sent, and the other
      // command fails again with the same 500.
      expect(problem()).toBe('COMMAND_FAILED');
      // The popup with "Send again" has closed.
      expect(claimFailure(WASHER)).toBe(true);
    },
  );

  test('for several dishes starts the timer for preheating, unless the oven heats later', async () => {
    const attributes = [{ parName: 'preheatType', parValue: 'manual' }];
    store.dispatch(actions.storeApplianceCommands({ applianceId: OVEN, commands: { applianceModel: { attributes } } }));
    const start = (transactionId: string, delayTime: string) => {
      const parameters = { preheatStatus: '1', delayTime };
      const command = mapSendCommandPayload(OVEN, 'startProgram', {}, {}, parameters, 'OV');
      store.dispatch(actions.sendApplianceCommandMultilevel(requestOf({ ...command, transactionId })));
    };
    // Two starts without delay surround one that begins in 30 minutes. The delayed one gets no
    // timer, and neither of the others may be lost to the command that follows it.
    start('now', '0');
    start('later', '30');
    start('now too', '0');
    // Each request has a connection of its own, so they may arrive in either order.
    const timers = () => (cloud.bodies('start-timer') as CommandPayload[]).map(({ transactionId }) => transactionId);
    await vi.waitFor(() => expect(timers().toSorted()).toEqual(['now', 'now too']));
  });

  test.each([
    ['a wash', WASHER, 'sendApplianceCommand', 'NewScheduleProgram', 'selectedCommand.command'],
    ['a program of an oven', OVEN, 'sendApplianceCommand', 'ScheduleProgram', 'finalPayload.sendCommandPayload'],
    ['several dishes', OVEN, 'sendApplianceCommandMultilevel', 'MultilevelCookingProgramsDetails', ''],
  ] as const)(
    'for %s that should have begun by now leads to its page instead',
    (_, macAddress, sender, page, command) => {
      // Mocked, because no navigator is mounted here; the test needs the calls and not their
      // effect.
      const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
      const type = selectors.getAppliance(state(), macAddress)?.applianceTypeName ?? '';
      const sent = mapSendCommandPayload(macAddress, 'startProgram', {}, {}, { delayTime: '30' }, type);
      // Sent an hour ago with a delay of 30 minutes, the program should have begun half an hour
      // ago, so repeating the command as it is makes no sense.
      const timestamp = new Date(Date.now() - 3_600_000).toISOString();
      store.dispatch(actions[sender](requestOf({ ...sent, timestamp })));
      // While another appliance is open, nothing may happen. The single call that is expected
      // below must come from the second round, when the appliance itself is open.
      for (const open of ['another', macAddress]) {
        store.dispatch(actions.setActiveApplianceId(open));
        store.dispatch(actions.sendApplianceLastCommand(macAddress));
      }
      const [[name, params] = []] = navigate.mock.calls;
      expect([navigate.mock.calls.length, name]).toEqual([1, page]);
      expect(JSON.stringify(params ?? '')).toContain(command && `"delayTime":"30"`);
      navigate.mockRestore();
    },
  );

  // The two cases lie on either side of the limit for an oven that still counts as hot: after 9
  // minutes the step is sent again, after 11 the recipe is opened instead.
  test.each([
    [9, 'send'],
    [11, 'RecipeDetail'],
  ])('for a recipe’s step in an oven that was hot %i minutes ago leads to %s', async (minutes, road) => {
    cloud.answers.send = { status: 409 };
    const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    onTestFinished(() => navigate.mockRestore());
    const lastActivity = { activityEnded: new Date(Date.now() - minutes * 60_000).toISOString() };
    store.dispatch(actions.updateAppliance({ macAddress: OVEN, lastActivity }));
    store.dispatch(actions.setActiveApplianceId(OVEN));
    // The program preheats by default, but the command below switches that off. It's the
    // difference between the two that shows that the step relied on a hot oven.
    const startProgram = { GRILL: { parameters: { preheatStatus: { defaultValue: '1' } } } };
    store.dispatch(actions.storeApplianceCommands({ applianceId: OVEN, commands: { startProgram } }));
    const parameters = { recipeId: '25', preheatStatus: '0' };
    const command = mapSendCommandPayload(OVEN, 'startProgram', {}, {}, parameters, 'OV');
    // The recipe has two ids here: '25' among the command's parameters and '25#OV' in the request.
    // The page is opened with the latter.
    store.dispatch(actions.sendApplianceCommand(requestOf({ ...command, programName: 'GRILL', recipeId: '25#OV' })));
    await vi.waitFor(() => expect(selectors.getCommandProblemOf(state(), OVEN)).toBeDefined());

    store.dispatch(actions.sendApplianceLastCommand(OVEN));
    expect(navigate.mock.calls).toEqual(road === 'send' ? [] : [[road, { id: '25#OV' }]]);
    await vi.waitFor(() => expect(cloud.bodies('send')).toHaveLength(road === 'send' ? 2 : 1));
  });

  test('that fails doesn’t change what the appliance has reported meanwhile', async () => {
    cloud.answers.send = { status: 500, delay: 30 };
    send(WASHER, 'startProgram');
    // Arrives within the 30 ms before the failure. Going back to the former status would now show
    // READY for a machine that has reported a pause.
    store.dispatch(actions.readApplianceSnapshots([{ ...home[0]!, lastShadow: shadow({ machMode: '3' }) }]));
    expect(status(WASHER)).toBe('PAUSE');
    await vi.waitFor(() => expect(selectors.getSendCommandError(state())).toBe(true));
    expect(status(WASHER)).toBe('PAUSE');
  });

  // The cloud gives the same 409 each time; what is told depends on the command. A pause is
  // explained by the missing connection, a changed setting stays refused, and
  // `autoDetergentStatus` sets an error of its own and leaves the general one alone.
  test.each([
    ['pauseProgram', {}, 'APPLIANCE_NOT_REACHED', true, false],
    ['setParameters', { tempSel: '4' }, 'COMMAND_REFUSED', true, false],
    ['setParameters', { autoDetergentStatus: '0' }, undefined, false, true],
  ] as const)(
    '%s %j that fails while the appliance is offline',
    async (commandName, parameters, problem, error, autodose) => {
      cloud.answers.send = { status: 409 };
      send(OVEN, commandName, parameters);
      await vi.waitFor(() => {
        expect(selectors.getCommandProblemOf(state(), OVEN)).toBe(problem);
        expect(selectors.getSendCommandError(state())).toBe(error);
        expect(selectors.getAutoDetergentError(state())).toBe(autodose);
      });
    },
  );

  // Mode 5 needs a delay above zero. Zero, a missing delay and text that isn't a number leave the
  // mode as it was in the list, '1'.
  test.each([
    ['30', '5'],
    ['0', '1'],
    [undefined, '1'],
    ['soon', '1'],
  ])('with the delay %j leaves the machine in mode %s', async (delayTime, machMode) => {
    send(WASHER, 'startProgram', { delayTime });
    await vi.waitFor(() => expect(cloud.bodies('send')).toHaveLength(1));
    // The request has arrived, but the app may not have handled the response yet. The mode is read
    // after that, so that a late change would be seen too.
    await new Promise((resolve) => setTimeout(resolve, 30));
    expect(selectors.getAppliance(state(), WASHER)?.lastShadow?.parameters?.machMode?.parNewVal).toBe(machMode);
  });

  test.each([
    ['that the appliance has carried out before the cloud answers', undefined, true, undefined],
    ['that nobody hears of again', undefined, false, 'STATUS_CHANGE_TIMEOUT'],
    ['that is refused', 409, false, 'COMMAND_REFUSED'],
  ])('%s leaves after two minutes: %s', async (_, code, isCarriedOut, problem) => {
    // With faked timers `vi.waitFor` moves the clock on at each check. This lets the server's
    // delay of 100 ms pass as well, since its timer is faked too.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    cloud.answers.send = { status: code, delay: 100 };
    send(WASHER, 'setParameters', { lightStatus: '1' });
    await vi.waitFor(() => expect(cloud.bodies('send')).toHaveLength(1));
    const executed = { category: 'EXECUTED_COMMAND', data: {} };
    // The news that the command was carried out comes while the response is still open. The app
    // has to remember it, or it would begin to wait for something that has already happened.
    if (isCarriedOut) ApplianceStatusHandlerService.getInstance().handleMqttEvent(executed, WASHER, {}, home[0]!);
    await vi.waitFor(() => expect(isLoading('sendCommand')).toBe(false));
    // One second more than two minutes, so the time limit has run out. The refused command must
    // still show its refusal, not the timeout.
    await vi.advanceTimersByTimeAsync(121_000);
    vi.useRealTimers();
    expect(selectors.getCommandProblemOf(state(), WASHER)).toBe(problem);
  });

  test('of a person who has signed out shows nothing to the next one', async () => {
    cloud.answers.send = { status: 400, delay: 50 };
    send(WASHER, 'startProgram');
    // Makes sure that the request is on its way before the person leaves; its failure then arrives
    // after the session has ended.
    await vi.waitFor(() => expect(cloud.bodies('send')).toHaveLength(1));
    await store.dispatch(leaveSession());
    const left = state();
    await new Promise((resolve) => setTimeout(resolve, 100));
    // Compares the object itself and not its contents: a reducer that had changed something for
    // the late answer would have produced a new state.
    expect(state()).toBe(left);
  });
});
