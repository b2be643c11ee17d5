/*
 * Runs the app's store against a cloud that is started for each test, and checks how broker
 * messages, lists and connection losses show in the state. A test changes something through
 * `control`, on the cloud's side, and then waits with `until` for the store to follow, because the
 * news arrives asynchronously. The phone's own signals come from `device`, whose listeners are
 * called synchronously, so their direct effects are checked without waiting. The setup ends only
 * when the connection is live; the teardown leaves the session before it closes the cloud.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { env } from '@/app/core/rootConfig';
import { frame } from '@/app/frame/register';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { startCloud } from '../../../cloud/startCloud';
import { controlOf, type Control } from '../../../cloud/test/controlOf';
import { mapSendCommandPayload } from '../mapSendCommandPayload';
import { requestOf } from '../model/CommandPayload';
import { parameterOf } from '../model/parameterOf';
import { appliances } from '../register';
import { appliancesSlice } from '../state/appliancesSlice';
import { MqttService } from './MqttService';
import { liveSlice } from './state/liveSlice';

/** The device's state, controlled by the test. */
const device = vi.hoisted(() => {
  // Replaces a platform module: `tell` calls the subscribed listeners at once. `isActive` stays
  // true, as `keepConnected` makes no attempts in the background.
  const source = () => {
    type Listener = (isThere: boolean, sleptSince?: number) => void;
    const listeners = new Set<Listener>();
    const subscribe = (listener: Listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    };
    const tell: Listener = (...news) => listeners.forEach((listener) => listener(...news));
    return { isActive: () => true, subscribe, tell };
  };
  return { appState: source(), network: source() };
});
// Vitest moves `vi.mock` above the imports, so `device` has to come from `vi.hoisted` to exist
// when these factories run.
vi.mock('@/platform/app-state/appState', () => ({ appState: device.appState }));
vi.mock('@/platform/network/network', () => ({ network: device.network }));

/** The maker has exchanged some names, so that neither the app nor the cloud is understood in our own words. */
vi.mock(import('@/services/model/makerWords'), async (original) => {
  const module = await original();
  const pairs = { temp: 'tempSel', directionControl: 'findSound' };
  const back = Object.fromEntries(Object.entries(pairs).map(([our, theirs]) => [theirs, our]));
  // The names are given in both directions, `temp` to `tempSel` and `tempSel` to `temp`, so one
  // function serves for both translations.
  const exchanged = module.translator({ ...pairs, ...back });
  return { ...module, inMakersWords: exchanged, inOurWords: exchanged };
});

const { selectors } = appliancesSlice;
const { storeAppliances } = appliancesSlice.actions;
const { readAgain, readPlansAgain } = liveSlice.actions;
let cloud: Awaited<ReturnType<typeof startCloud>>;
let store: KuvStore;
let washer: string;

/**
 * Reads `cloud` on each call, since every test gets a new one.
 */
const control: Control = (path, body) => controlOf(cloud)(path, body);
const set = (values: object, macAddress = washer) => control(`appliances/${macAddress}/status`, values);
/**
 * Gives undefined for an unknown appliance or a missing parameter, so a check inside `until` fails
 * and is repeated instead of throwing a type error.
 */
const value = (name: string, macAddress = washer) =>
  parameterOf(selectors.getAppliance(store.getState(), macAddress)?.lastShadow?.parameters, name)?.parNewVal;
const status = () => selectors.getStatusOf(store.getState(), washer);
const category = () => selectors.getAppliance(store.getState(), washer)?.connectionStatus?.category;
const isLive = () => liveSlice.selectors.isLive(store.getState());
const staleSince = () => liveSlice.selectors.getStaleSince(store.getState());
const until = (check: () => void, timeout = 2000) => vi.waitFor(check, { timeout, interval: 10 });

beforeEach(async () => {
  cloud = await startCloud();
  Object.assign(env, {
    API_URL: `${cloud.url}/api/`,
    API_URL_CACHED: `${cloud.url}/api/`,
    MQTT_URL: `${cloud.url.replace('http', 'ws')}/mqtt`,
  });
  store = createKuvStore();
  store.register([frame, { name: 'account', slices: [authSlice] }, appliances]);
  await store.dispatch(signIn(cloud.email, cloud.password));
  // Without this wait a test could drop or change a connection that doesn't exist yet.
  await vi.waitUntil(isLive);
  washer = Object.values(selectors.getAppliances(store.getState())).find(
    ({ nickName }) => nickName === 'Washer-dryer',
  )!.macAddress;
});
afterEach(async () => {
  await store.dispatch(leaveSession());
  await cloud.close();
});

test('a change of an appliance shows at once, in a single action, and its phase with it', async () => {
  await set({ machMode: '2', prPhase: '4', remainingTimeMM: '12' });
  await until(() => expect([value('remainingTimeMM'), status()]).toEqual(['12', 'SPIN']), 1000);
  // The listener is added after the first change has arrived, so it counts just the second. Redux
  // calls it once per dispatch: a phase stored by a separate action would make it two.
  const changed = vi.fn<() => void>();
  store.subscribe(changed);
  await set({ remainingTimeMM: '11' });
  await until(() => expect(value('remainingTimeMM')).toBe('11'), 1000);
  expect(changed).toHaveBeenCalledOnce();
});

test('invalid messages, and those about unknown appliances, are ignored, and later ones still work', async () => {
  const topic = `tresk/things/${washer}/event/appliancestatus/update`;
  const before = selectors.getAppliances(store.getState());
  const parameters = [{ parName: 'temp', parNewVal: '90' }];
  const messages = [
    '{"macAddress":',
    'null',
    '7',
    { macAddress: washer },
    { macAddress: washer, parameters: [null] },
    { macAddress: 'stranger', parameters },
  ];
  for (const message of messages) await control('mqtt/publish', { topic, message });
  await control('mqtt/publish', { topic: 'notify-mobile-all', message: { title: 'x' } });
  // The valid change is published last: its arrival shows that the bad messages before it have
  // ended neither the subscription nor the handling. The keys are then compared to show that
  // `stranger` wasn't added.
  await set({ temp: '47' });
  await until(() => expect(value('temp')).toBe('47'));
  expect(Object.keys(selectors.getAppliances(store.getState()))).toEqual(Object.keys(before));
});

test('an appliance that goes offline and comes back is shown so', async () => {
  await control(`appliances/${washer}/disconnect`, {});
  await until(() => expect([category(), status()]).toEqual(['DISCONNECTED', 'NOTCONNECTED']));
  await control(`appliances/${washer}/connect`, {});
  await until(() => expect([category(), status()]).toEqual(['CONNECTED', 'READY']));

  // The end of the old connection is reported late.
  const message = { clientId: washer, eventType: 'disconnected', timestamp: Date.now() - 60_000 };
  // The timestamp is a minute before now, and so before the connection that was just made. The
  // order of arrival alone would mark the appliance as disconnected.
  await control('mqtt/publish', { topic: `$aws/events/presence/disconnected/${washer}`, message });
  await set({ temp: '39' });
  await until(() => expect(value('temp')).toBe('39'));
  expect(category()).toBe('CONNECTED');
});

test('an appliance that reports is connected, also if the end of its former connection was told last', async () => {
  await set({ machMode: '2', prPhase: '2' });
  await until(() => expect(status()).toBe('WASHING'));
  await control(`appliances/${washer}/reconnect`, {});
  await until(() => expect([category(), status()]).toEqual(['DISCONNECTED', 'NOTCONNECTED']));
  // Only `temp` is set, yet the status has to return to WASHING: being disconnected hides the
  // phase that was reported earlier, but doesn't erase it.
  await set({ temp: '38' });
  await until(() => expect([category(), status()]).toEqual(['CONNECTED', 'WASHING']));
});

describe('without the broker', () => {
  test('the app knows that its values may be old, and catches up as soon as it can, with new tokens', async () => {
    await control('mqtt/drop', { awayMs: 1200 });
    // The tokens expire while the broker is away, so the reconnection has to get along without the
    // old ones.
    await control('tokens/expire', {});
    await until(() => expect(isLive()).toBe(false));
    expect(staleSince()).toBeGreaterThan(Date.now() - 2000);
    // This change is made while the connection is down, so the app has to catch up on it. The next
    // one, 42, is set when the app is live again and tests the new connection.
    await set({ temp: '41' });
    await until(() => expect([isLive(), value('temp')]).toEqual([true, '41']), 6000);
    await set({ temp: '42' });
    await until(() => expect(value('temp')).toBe('42'));
  });

  test('the list is read once a minute, but on each attempt to connect after a command', async () => {
    const request = vi.spyOn(globalThis, 'fetch');
    const count = (path: string) =>
      request.mock.calls.filter(([url]) => typeof url === 'string' && url.includes(path)).length;
    const readings = () => count('commands/appliance');
    // Attempts to connect are counted by their `introspect` requests, readings of the list by
    // their own path. The spy passes all requests on to the cloud.
    const attempts = () => count('introspect');
    await control('mqtt/drop', { awayMs: 60_000 });
    await until(() => expect(attempts()).toBeGreaterThan(1), 4000);
    // Several attempts have failed by now, but a minute hasn't passed since the last list, so none
    // may have been read.
    expect(readings()).toBe(0);

    const sendCommandPayload = mapSendCommandPayload(washer, 'setParameters', {}, {}, { temp: '40' }, 'WD');
    store.dispatch(appliancesSlice.actions.sendApplianceCommand(requestOf(sendCommandPayload)));
    await until(() => expect(readings()).toBeGreaterThan(0), 8000);
    request.mockRestore();
  });

  test('plans are read with the first list, and again only after an absence', async () => {
    const heard: string[] = [];
    // Records the two actions in the order in which they pass through the store, by means of an
    // epic that does nothing else.
    const listen = ({ type }: { type: string }) => void heard.push(type);
    store.register([
      { name: 'plans', epics: [defineEpic('plans', [storeAppliances, readPlansAgain], 'latest', listen)] },
    ]);
    await control('mqtt/drop', { awayMs: 60_000 });
    await until(() => expect(isLive()).toBe(false));
    const readList = async (ask: () => void) => {
      // Empties the array in place, because the listener holds on to this very array. The result
      // tells whether the plans were requested by the time the list was stored.
      heard.length = 0;
      ask();
      await until(() => expect(heard).toContain(storeAppliances.type));
      return heard.includes(readPlansAgain.type);
    };
    const inAMinute = () => readList(() => store.dispatch(readAgain()));
    // The awaits run one after the other: the first list since the connection was lost brings the
    // plans along, the second doesn't.
    expect([await inAMinute(), await inAMinute()]).toEqual([true, false]);
    // Ten minutes of sleep (600,000 ms) count as a new absence, so the plans are read once more,
    // and not with the list after that.
    expect(await readList(() => device.appState.tell(true, Date.now() - 600_000))).toBe(true);
    expect(await inAMinute()).toBe(false);

    // The broker is back after the first list.
    await control('mqtt/drop', { awayMs: 0 });
    // Cleared before the connection is back, so that exactly one list, and no request for plans,
    // is heard on the return. The wait is long because the next attempt can be up to
    // `LONGEST_WAIT_MS`, 15 s, away.
    heard.length = 0;
    await until(() => expect(isLive()).toBe(true), 20_000);
    expect(heard).toEqual([storeAppliances.type]);
  });

  test('failed attempts to connect don’t hurry a list that the cloud can’t send yet', async () => {
    const askedAt = () => liveSlice.selectors.getReadAt(store.getState());
    const tried = vi.spyOn(MqttService.getInstance(), 'getAwsInfo');
    // With 1000 failures set up, no list succeeds during this test, so the command's wish for one
    // stays unfulfilled.
    await control('faults', { path: 'commands/appliance', status: 503, times: 1000 });
    await control('mqtt/drop', { awayMs: 60_000 });
    const sendCommandPayload = mapSendCommandPayload(washer, 'setParameters', {}, {}, { temp: '40' }, 'WD');
    store.dispatch(appliancesSlice.actions.sendApplianceCommand(requestOf(sendCommandPayload)));
    const before = askedAt();
    await until(() => expect(askedAt()).toBeGreaterThan(before), 8000);
    const first = askedAt();
    tried.mockClear();
    // Two more attempts to connect have to leave the time of the last reading as it was. Otherwise
    // each of them would ask the failing service again.
    await until(() => expect(tried).toHaveBeenCalledTimes(2), 10_000);
    expect(askedAt()).toBe(first);
  }, 20_000);

  test('the state is read as soon as the phone has slept, also if the first try fails', async () => {
    await control('mqtt/drop', { awayMs: 60_000 });
    await set({ machMode: '2', prPhase: '2' });
    await control('faults', { path: 'commands/appliance', status: 500 });
    const lastNight = Date.now() - 10 * 3_600_000;
    device.appState.tell(true, lastNight);
    // The values are as old as the beginning of the sleep, not as the wake-up, and this is known
    // at once, before any request is answered.
    expect(staleSince()).toBe(lastNight);
    await until(() => expect([value('machMode'), status()]).toEqual(['2', 'WASHING']));
    expect(isLive()).toBe(false);
    // The list makes the values current, so their age starts anew, although the broker is still
    // away and the app isn't live.
    expect(staleSince()).toBeGreaterThan(Date.now() - 2000);
  });
});

test('a connection that was lost while the phone slept is detected and replaced', async () => {
  const dead = MqttService.getInstance().device!;
  // Imitates a socket that looks open but no longer answers: without a ping there is no reply, and
  // the check on the phone's return has to give the client up.
  dead.sendPing = () => {};
  device.appState.tell(true);
  await until(() => expect([isLive(), MqttService.getInstance().device === dead]).toEqual([true, false]), 4000);
});

test('values may be old from the moment the network is gone until it’s back', async () => {
  device.network.tell(false);
  expect(isLive()).toBe(false);
  device.network.tell(true);
  await until(() => expect(isLive()).toBe(true));
});

test('a list that was requested before the network went doesn’t make the values live', async () => {
  const request = vi.spyOn(globalThis, 'fetch');
  const isReading = () =>
    request.mock.calls.some(([url]) => typeof url === 'string' && url.includes('commands/appliance'));
  await control('faults', { path: 'commands/appliance', delayMs: 200 });
  device.appState.tell(true);
  await vi.waitUntil(isReading);

  // The delayed request has already gone out and will still be answered; only requests from here
  // on are rejected. Hence the order: wait for the request, then break `fetch`, then report the
  // network as gone.
  request.mockRejectedValue(new TypeError('Failed to fetch'));
  device.network.tell(false);
  // Twice the delay of 200 ms, so the old list has arrived before the check.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(isLive()).toBe(false);
  request.mockRestore();
  device.network.tell(true);
  await until(() => expect(isLive()).toBe(true));
});

test('keys of a remote control go straight to the appliance, and nowhere while there is no connection', async () => {
  const command = [{ parName: 'directionControl', parValue: '1' }];
  MqttService.getInstance().sendCommandRVC({ macAddress: washer, command });
  const received = {
    macAddress: washer,
    command: { macAddress: washer, commandName: 'setParameters', parameters: command },
  };
  await until(async () => expect(await control('commands')).toMatchObject([received]));
  await control('mqtt/drop', { awayMs: 300 });
  await until(() => expect(isLive()).toBe(false));
  // Sent without a connection, this key must be dropped, not kept for later. The count is
  // therefore taken after the reconnection, when a queued command would have made it two.
  MqttService.getInstance().sendCommandRVC({ macAddress: washer, command });
  await until(() => expect(isLive()).toBe(true), 4000);
  expect(await control('commands')).toHaveLength(1);
});

test('no messages are received after the sign-out', async () => {
  await store.dispatch(leaveSession());
  const changed = vi.fn<() => void>();
  // Added after the sign-out, so that the actions of the sign-out itself aren't counted.
  store.subscribe(changed);
  await set({ temp: '43' });
  device.appState.tell(true);
  // That nothing happens can't be polled for, so a fixed time is waited in which a message or a
  // reconnection would have shown.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(changed).not.toHaveBeenCalled();
});
