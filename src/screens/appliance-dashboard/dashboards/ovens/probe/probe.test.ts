/*
 * Drives the probe logic through a real store and checks what the user is told: notices, phone
 * notifications, temperatures and reports. Some tests steer the probes of the test cloud in real
 * time; others replace the radio with subjects and use fake timers, so that minutes pass at once.
 * The store is shared by the whole file and both probes are paired at its start, so a test has to
 * undo what `afterEach` doesn't. The later tests change the pairing and the session, and set up
 * again what they need.
 */
import { BehaviorSubject, firstValueFrom, NEVER, Subject, of, throwError } from 'rxjs';
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { signOutWarnings } from '@/account/profile/signOutWarnings';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { clearRedux } from '@/app/core/clearRedux';
import { sessionStarted } from '@/app/core/session';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { probeChosen } from '@/appliances/state/selectorActions';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { appState } from '@/platform/app-state/appState';
import { ble } from '@/platform/ble/ble';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { storage } from '@/platform/storage/storage';
import type { BleState } from '@/screens/enrollment/radio/model/BleState';
import { getDashboardSubject } from '../../../frame/state/dashboardSubject';
import { keepMeasuring } from './cooking/finishCooking';
import { manualPlan } from './model/plans';
import { ALL_ARMED } from './model/ProbeProgram';
import type { Accessory, ProbeReading } from './model/Probe';
import { BleAccessoryService } from './radio/BleAccessoryService';
import { enrolledProbes } from './startEpics';
import { probeActions as actions, probeSelectors as selectors } from './state/accessoriesSlice';
import { cookingCalls, type CookingCall } from './state/cookingCalls';
import { changeTarget, nowInSeconds, startCooking, stopCooking } from './state/cookings';

const world = withCloud();
const [ONE, OTHER] = ['02-4b-55-56-7c-01', '02-4b-55-56-7c-02'];
/**
 * The alerts once the food is ready: the one for the final target is no longer armed.
 */
const READY = { ...ALL_ARMED, finalTargetAlert: false };

const state = () => world.store.getState();
/**
 * Takes a function, as `expect.poll` calls it again until the matcher passes. The result has to be
 * awaited, or the check is lost.
 */
const soon = <Value>(read: () => Value) => expect.poll(read);
const temperatureOf = (id: string) => selectors.getLastScanOf(state(), id)?.temperature;
/**
 * Leaves out notices that aren't about probes, such as the end of a wash cycle.
 */
const calls = () =>
  notificationsSlice.select(state()).notices.flatMap(({ type }) => (type.startsWith('PROBE_') ? type : []));
/**
 * Keeps two cases apart: null if nothing is stored, and an empty object once the last cooking has
 * been stopped.
 */
const storedCookings = async () => JSON.parse((await storage.getItem(AsyncStorageKeys.COOKING_PROBES)) ?? 'null');

const { control } = world;

beforeAll(async () => {
  await world.store.loadLogic('probe');
  await control('probes', {});
  for (const id of [ONE, OTHER]) world.store.dispatch(actions.savePairedProbe({ id, applianceTypeName: 'SP' }));
});

// The cookings are stopped while the fake timers and the mocked radio are still in place, so that
// stopping doesn't touch the real ones. Notices are cleared one by one until none is left.
afterEach(() => {
  for (const id of [ONE, OTHER]) world.store.dispatch(stopCooking(id));
  while (notificationsSlice.select(state()).notices.length > 0)
    world.store.dispatch(notificationsSlice.actions.clearActiveNotification());
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('two probes work without an open page, a new target notifies again, and then Bluetooth stops', async () => {
  await control(`probes/${ONE}`, { temperature: 20, warming: 0 });
  await control(`probes/${OTHER}`, { temperature: 30, warming: 0 });
  world.store.dispatch(startCooking(ONE, manualPlan(55)));
  world.store.dispatch(startCooking(OTHER, manualPlan(74)));
  await soon(() => [temperatureOf(ONE), temperatureOf(OTHER)]).toEqual([20, 30]);
  await soon(storedCookings).toMatchObject({
    [ONE]: [{ targetTemperature: 55 }],
    [OTHER]: [{ targetTemperature: 74 }],
  });

  // 56 is above the target of 55, so this probe calls. The target of 70 arms it again, and a
  // reading of exactly 70 is enough. The other one stays silent at 30 of 74.
  await control(`probes/${ONE}`, { temperature: 56 });
  await soon(calls).toEqual(['PROBE_finalTarget']);
  world.store.dispatch(changeTarget(ONE, 70));
  await control(`probes/${ONE}`, { temperature: 70 });
  // One entry and not two, since the new target has emptied the list of what was told for the old
  // one.
  await soon(() => selectors.getPushedOf(state(), ONE)).toEqual(['finalTarget']);
  expect(selectors.getPushedOf(state(), OTHER)).toEqual([]);

  for (const id of [ONE, OTHER]) world.store.dispatch(stopCooking(id));
  const [report] = selectors.getReportsOf(state(), ONE);
  // The former target of 55 leaves no target step in the report.
  expect(report?.stepsCooking.filter(({ isTargetTemp }) => isTargetTemp)).toMatchObject([{ temp: 70 }]);
  expect(temperatureOf(ONE)).toBeUndefined();
  await soon(storedCookings).toEqual({});
  // With both cookings stopped, the phone neither scans nor holds a connection.
  await soon(async () => (await control('nearby')).phones[0]).toMatchObject({ isScanning: false, links: [] });
});

test('a probe without a signal shows no old temperature, notifies, and is filed after five minutes', () => {
  vi.useFakeTimers();
  const radio = BleAccessoryService.getInstance();
  // Stays silent until the test sends something, so the 41 degrees from the search are the only
  // reading at first.
  const readings = new Subject<ProbeReading>();
  vi.spyOn(radio, 'adapter$', 'get').mockReturnValue(of('PoweredOn'));
  vi.spyOn(radio, 'search').mockReturnValue(of({ id: ONE, deviceId: '', name: '', temperature: 41, batteryLevel: 80 }));
  vi.spyOn(radio, 'listen').mockReturnValue(readings);
  const status = () => selectors.getProbeStatusOf(state(), ONE);

  world.store.dispatch(startCooking(ONE, manualPlan(88)));
  // Twelve seconds of silence are the limit: after 11 the temperature is still shown, after 12 it
  // is gone and the notice is there.
  vi.advanceTimersByTime(11_000);
  expect([temperatureOf(ONE), calls()]).toEqual([41, []]);
  vi.advanceTimersByTime(1000);
  expect([temperatureOf(ONE), calls()]).toEqual([undefined, ['PROBE_unheard']]);

  readings.next({ temperature: 44, batteryLevel: 80 });
  // The reading before has started the count anew. After 299 seconds the cooking still runs, and
  // the 300th files it.
  vi.advanceTimersByTime(299_000);
  expect(status()).toBe('COOKING');
  vi.advanceTimersByTime(1000);
  expect([status(), calls().at(-1)]).toEqual(['DISCONNECTED', 'PROBE_disconnected']);
  const [report] = selectors.getReportsOf(state(), ONE);
  // The report ends with the last signal, 300 seconds before now, so the silence doesn't count as
  // cooking time.
  expect(report).toMatchObject({ targetTemperature: 88, endTimerValue: nowInSeconds() - 300 });
});

test('a roast that was eaten without the app calls nobody, and its report ends with the last signal', () => {
  vi.useFakeTimers();
  const radio = BleAccessoryService.getInstance();
  vi.spyOn(radio, 'adapter$', 'get').mockReturnValue(of('PoweredOn'));
  vi.spyOn(radio, 'search').mockReturnValue(NEVER);
  // 72,000 seconds are 20 hours. The program below started another 1800 seconds, half an hour,
  // earlier.
  const yesterday = nowInSeconds() - 72_000;
  // The last temperature was 41 of 55, so the food was not yet ready when the signal ended.
  const stepsCooking = [{ time: yesterday, temp: 41 }];
  const program = { ...manualPlan(55), startTemp: 8, startTimeStamp: yesterday - 1800, stepsCooking };
  // Puts a cooking from an earlier run into the store by hand, as `startCooking` would begin a new
  // one now.
  world.store.dispatch(actions.setProbeLastCommands({ id: ONE, program }));
  world.store.dispatch(actions.setProbeStatus({ id: ONE, status: 'COOKING' }));
  vi.advanceTimersByTime(300_000);
  expect([calls(), selectors.getProbeStatusOf(state(), ONE)]).toEqual([[], 'DISCONNECTED']);
  expect(selectors.getReportsOf(state(), ONE)[0]).toMatchObject({ endTimerValue: yesterday });
});

/** Both probes are in reach, and tell what `read` says. */
function hearProbes(temperature = 20) {
  const radio = BleAccessoryService.getInstance();
  const readings: Record<string, Subject<ProbeReading>> = { [ONE]: new Subject(), [OTHER]: new Subject() };
  vi.spyOn(radio, 'adapter$', 'get').mockReturnValue(of('PoweredOn'));
  // Answers at once with the very probe that is searched for, so each cooking gets its connection
  // without delay.
  const search = vi
    .spyOn(radio, 'search')
    .mockImplementation(({ options: { only = '' } }) =>
      of({ id: only, deviceId: '', name: '', temperature, batteryLevel: 80 }),
    );
  vi.spyOn(radio, 'listen').mockImplementation(({ id }) => readings[id] ?? NEVER);
  // Five seconds pass before the first reading, and with `minutes` one more follows after each
  // further minute: `read(ONE, 22, 1)` takes 65 seconds and sends two readings.
  const read = (id: string, now: number, minutes = 0) => {
    vi.advanceTimersByTime(5000);
    readings[id]?.next({ temperature: now, batteryLevel: 80 });
    for (let minute = 0; minute < minutes; minute++) {
      vi.advanceTimersByTime(60_000);
      readings[id]?.next({ temperature: now, batteryLevel: 80 });
    }
  };
  // `observed` is true while somebody is subscribed, so it tells whether the connection is in use.
  return { read, search, isHeard: (id: string) => !!readings[id]?.observed };
}

test('once the food was ready and has cooled, a silent probe calls nobody, and the report ends with the heat', () => {
  vi.useFakeTimers();
  const { read } = hearProbes();
  world.store.dispatch(startCooking(ONE, manualPlan(60)));
  // Thirteen readings at 50 make up 65 seconds, then 60 reaches the target and 62 is the peak.
  for (const temperature of [...Array<number>(13).fill(50), 60, 62]) read(ONE, temperature);
  // Noted right after the 62. The 66 that follows is hotter, but comes after a drop to 45, so it
  // mustn't move the end of the report.
  const hottest = nowInSeconds();
  // It's washed.
  for (const temperature of [45, 66, 45]) read(ONE, temperature);
  vi.advanceTimersByTime(299_000);
  expect([selectors.getLastScanOf(state(), ONE)?.error, selectors.getProbeStatusOf(state(), ONE)]).toEqual([
    undefined,
    'COOKING',
  ]);
  // Completes the 300 seconds. The cooking is filed as disconnected, but the call for the ready
  // food remains the only one.
  vi.advanceTimersByTime(1000);
  expect([calls(), selectors.getProbeStatusOf(state(), ONE)]).toEqual([['PROBE_finalTarget'], 'DISCONNECTED']);
  expect(selectors.getReportsOf(state(), ONE)[0]).toMatchObject({ endTimerValue: hottest });
  // The popup about it may still be open.
  world.store.dispatch(keepMeasuring(ONE));
  // The cooking is already filed here, and is taken up again with its old target.
  expect(selectors.getCookingOf(state(), ONE)).toMatchObject({ targetTemperature: 60 });
});

test('“Keep measuring” also calls for a second piece that was nearly ready, and not for the first one again', () => {
  vi.useFakeTimers();
  const { read } = hearProbes();
  const told = () => selectors.getPushedOf(state(), ONE);
  world.store.dispatch(startCooking(ONE, manualPlan(74)));
  // Reaches 74, then falls by half a degree, which is still the same piece.
  for (const temperature of [...Array<number>(13).fill(60), 74, 73.5]) read(ONE, temperature);
  const before = told();
  world.store.dispatch(keepMeasuring(ONE));
  read(ONE, 74);
  // Going on at 73.5 and coming back to 74 adds nothing, so the list is the same as before.
  expect([before?.at(-1), told()]).toEqual(['finalTarget', before]);

  // Going on at 70, four degrees below the target, counts as another piece, so its 74 adds a
  // second call.
  read(ONE, 70);
  world.store.dispatch(keepMeasuring(ONE));
  for (const temperature of [72, 74]) read(ONE, temperature);
  expect(told()).toEqual([...(before ?? []), 'finalTarget']);

  // It was the same piece after all, and has left the heat.
  read(ONE, 72);
  world.store.dispatch(keepMeasuring(ONE));
  // The temperature falls from 72 and doesn't climb to 74, so the probe isn't waited for any
  // longer.
  read(ONE, 60);
  expect(selectors.getAwaitedIds(state())).toEqual([]);
});

test('a probe that goes on into raw food ends the cooking aloud, as nobody watches that', () => {
  vi.useFakeTimers();
  const { read } = hearProbes();
  world.store.dispatch(startCooking(ONE, manualPlan(60)));
  for (const temperature of [...Array<number>(13).fill(50), 60, 45]) read(ONE, temperature);
  // 6 degrees for about a minute don't end the cooking yet. The next round makes it two minutes,
  // and then the call for the next dish comes and the probe has no activity.
  read(ONE, 6, 1);
  expect([calls(), selectors.getProbeStatusOf(state(), ONE)]).toEqual([['PROBE_finalTarget'], 'COOKING']);
  read(ONE, 6, 1);
  expect([calls(), selectors.getProbeStatusOf(state(), ONE)]).toEqual([
    ['PROBE_finalTarget', 'PROBE_nextDish'],
    'NO_ACTIVITY',
  ]);
});

test('what only the probe has touched isn’t taken for the food, and food that is put back is called again', () => {
  vi.useFakeTimers();
  const { read } = hearProbes(61);
  const told = () => selectors.getPushedOf(state(), ONE);
  world.store.dispatch(startCooking(ONE, manualPlan(60)));
  // The probe is at 61 before it is in any food, above the target of 60. That is told as already
  // hot, and not counted as the target being reached.
  expect([told(), calls()]).toEqual([[], ['PROBE_alreadyHot']]);
  // 40 minutes at 10 degrees show that it is in food now, so the next 61 counts.
  read(ONE, 10, 40);
  read(ONE, 61);
  expect(told()).toEqual(['finalTarget']);
  // The fall to 9 means another piece: the list is emptied, and the probe is waited for again.
  read(ONE, 9);
  expect([told(), selectors.getAwaitedIds(state())]).toEqual([[], [ONE]]);

  read(ONE, 50, 1);
  read(ONE, 60);
  // Cooling down to 40 doesn't take the call back. The rise to 46 does, as the food is on the heat
  // again, and the next 60 calls once more.
  read(ONE, 40, 10);
  expect(told()).toEqual(['finalTarget']);
  read(ONE, 46, 2);
  expect(told()).toEqual([]);
  read(ONE, 60);
  expect(told()).toEqual(['finalTarget']);
});

test.each([
  ['a little hotter', [62]],
  ['much hotter, for minutes,', [66, 66, 66]],
])('a probe that gets %s before it comes into the next dish calls when that is ready', (_, before) => {
  vi.useFakeTimers();
  const { read } = hearProbes(61);
  world.store.dispatch(startCooking(ONE, manualPlan(60)));
  // Each value lasts 65 seconds, so the second row stays at 66 for over three minutes. Neither may
  // use up the call for the dish that follows.
  for (const temperature of before) read(ONE, temperature, 1);
  read(ONE, 18, 40);
  // After 40 minutes at 18 degrees the probe is waited for, whatever it had touched before.
  expect(selectors.getAwaitedIds(state())).toEqual([ONE]);
  read(ONE, 60);
  expect(selectors.getPushedOf(state(), ONE)).toContain('finalTarget');
});

test('in a pocket a cooking ends by itself after the meal, without a break for the other probe or a link for none', () => {
  vi.useFakeTimers();
  const { read, search, isHeard } = hearProbes();
  world.store.dispatch(actions.watchProbes(true));
  for (const id of [ONE, OTHER]) world.store.dispatch(startCooking(id, manualPlan(60)));
  // The page still watches, but the app isn't in front, so an open page alone is no reason to keep
  // a connection.
  vi.spyOn(appState, 'isActive').mockReturnValue(false);
  for (const temperature of [50, 60, 30]) read(ONE, temperature, 1);
  // Forgets the searches of the start. One that came later would interrupt the other probe, so the
  // count has to stay at 0.
  search.mockClear();
  // Each round takes 70 seconds, 5 for the one probe and 65 for the other, so 31 of them are a
  // good 36 minutes at 22 degrees.
  for (let minute = 0; minute < 31; minute++) {
    read(OTHER, 40);
    read(ONE, 22, 1);
  }
  expect([isHeard(ONE), isHeard(OTHER), search.mock.calls.length]).toEqual([false, true, 0]);
  // Its cooking was the last reason for a connection, so that closes at once.
  world.store.dispatch(stopCooking(OTHER));
  expect(isHeard(OTHER)).toBe(false);
  // `afterEach` ends cookings but not the watching, so this has to be undone here.
  world.store.dispatch(actions.watchProbes(false));
});

test('in the demo a dish that is started while another one is hot gets ready too', () => {
  vi.useFakeTimers();
  const { setDemo } = demoSlice.actions;
  world.store.dispatch(setDemo(true));
  world.store.dispatch(actions.watchProbes(true));
  // The second dish has the lower goal of 55 and starts while the probe is hot from the first one
  // at 74. Within 40 seconds each has to be called as ready.
  const told = [74, 55].map((goal) => {
    world.store.dispatch(startCooking(ONE, manualPlan(goal)));
    vi.advanceTimersByTime(40_000);
    return selectors.getPushedOf(state(), ONE)?.at(-1);
  });
  world.store.dispatch(actions.watchProbes(false));
  world.store.dispatch(setDemo(false));
  expect(told).toEqual(['finalTarget', 'finalTarget']);
});

test('calls ring with the app open too, and of those that wait only the last is shown, until the cooking ends', () => {
  const ring = vi.spyOn(localNotifications, 'show').mockResolvedValue('');
  // Makes a call directly, without the readings that would lead to it.
  const call = (about: CookingCall) => world.store.dispatch(cookingCalls({ id: ONE, about }));
  world.store.dispatch(startCooking(ONE, manualPlan(60)));
  // A notice that isn't about the probe, and has to outlast all its calls.
  world.store.dispatch(notificationsSlice.actions.storeActiveNotification({ type: 'END_CYCLE', title: 'Washed' }));

  for (const about of ['firstTarget', 'tempIncreased', 'finalTarget'] as const) call(about);
  // Three calls, but two rings: 'tempIncreased' isn't shown by the phone.
  expect(ring.mock.calls.map(([{ title, playSound }]) => [title, playSound])).toEqual([
    ['First title', true],
    ['Final title', true],
  ]);
  const shown = notificationsSlice
    .select(state())
    .notices.flatMap(({ type, message }) => (type === 'PROBE_finalTarget' ? message : []));
  // Two are paired, so each tells which one it is.
  for (const message of [...shown, ring.mock.lastCall?.[0].message]) expect(message).toMatch(/ 7C01: /);
  // The call for the first target has given way to the final one, so the user finds one notice and
  // not a pile.
  expect(shown).toHaveLength(1);
  expect(calls()).toEqual(['PROBE_finalTarget']);

  // With the probe's warnings off only the app tells it.
  const setWarnings = (warnings: boolean) =>
    world.store.dispatch(
      notificationsSlice.actions.storeNotificationSettings({ macAddress: ONE, settings: { warnings } }),
    );
  // The number of rings stays at 2, while the app's notice changes to the new call. The setting is
  // put back at once, as later tests use the same store.
  setWarnings(false);
  call('overcooking');
  setWarnings(true);
  expect([ring.mock.calls.length, calls()]).toEqual([2, ['PROBE_overcooking']]);
  world.store.dispatch(stopCooking(ONE));
  // Stopping takes the probe's own notice away and leaves the other one.
  expect(notificationsSlice.select(state()).notices).toMatchObject([{ type: 'END_CYCLE' }]);
});

test('the dashboard of a probe that has left the list has no subject', () => {
  // With no appliance active, the chosen probe is what the dashboard is about.
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(null));
  world.store.dispatch(probeChosen(OTHER));
  expect(getDashboardSubject(state())).toMatchObject({ id: OTHER });
  // The choice itself isn't reset, so the subject has to disappear because the probe is no longer
  // listed.
  world.store.dispatch(appliancesSlice.actions.removeAppliance(OTHER));
  expect(getDashboardSubject(state())).toBeUndefined();
});

test('Bluetooth counts as off only until it’s back, even if the probe is silent', () => {
  vi.useFakeTimers();
  const radio = BleAccessoryService.getInstance();
  // Tells its current value on subscription, so the error is there as soon as the cooking has
  // started.
  const adapter = new BehaviorSubject<BleState>('PoweredOff');
  vi.spyOn(radio, 'adapter$', 'get').mockReturnValue(adapter);
  vi.spyOn(radio, 'search').mockReturnValue(NEVER);
  const error = () => selectors.getLastScanOf(state(), ONE)?.error;

  world.store.dispatch(startCooking(ONE, manualPlan(60)));
  expect([error(), calls()]).toEqual(['smartphoneBluetoothNotActivate', ['PROBE_unheard']]);
  // A refused permission has its own error and replaces the one for Bluetooth being off.
  adapter.next('Unauthorized');
  expect(error()).toBe('smartphoneBluetoothRefused');
  adapter.next('PoweredOn');
  expect(error()).toBeUndefined();
  // Once Bluetooth is back the error is gone first. Only after twelve more seconds without a
  // signal is the connection called lost.
  vi.advanceTimersByTime(12_000);
  expect(error()).toBe('communicationLostFailure');
});

test('a phone that has taken back the permission for Bluetooth since the pairing counts as one without', async () => {
  // It only tells an app that asks.
  const adapter = vi.spyOn(ble, 'state').mockResolvedValue('PoweredOn');
  const question = vi
    .spyOn(ble, 'requestAccess')
    .mockImplementation(async () => void adapter.mockResolvedValue('Unauthorized'));
  const { adapter$ } = BleAccessoryService.getInstance();
  // Two probes are listened to.
  const told = Promise.all([firstValueFrom(adapter$), firstValueFrom(adapter$)]);
  expect(await told).toEqual(['Unauthorized', 'Unauthorized']);
  // Both listeners wait for the same answer, so the person isn't asked twice.
  expect(question).toHaveBeenCalledOnce();
});

test('in the background, where no timers run, a lost connection is told at once, opened again, and rings if that fails', () => {
  vi.useFakeTimers();
  const radio = BleAccessoryService.getInstance();
  const [first, second] = [new Subject<ProbeReading>(), new Subject<ProbeReading>()];
  const ring = vi.spyOn(localNotifications, 'show').mockResolvedValue('');
  const cancel = vi.spyOn(localNotifications, 'cancel').mockResolvedValue();
  vi.spyOn(appState, 'isActive').mockReturnValue(false);
  vi.spyOn(radio, 'adapter$', 'get').mockReturnValue(of('PoweredOn'));
  vi.spyOn(radio, 'search').mockReturnValue(of({ id: ONE, deviceId: '', name: '', temperature: 41, batteryLevel: 80 }));
  // The first connection is the one that breaks; each later call gets the second.
  vi.spyOn(radio, 'listen').mockReturnValueOnce(first).mockReturnValue(second);

  world.store.dispatch(startCooking(ONE, manualPlan(60)));
  first.next({ temperature: 56, batteryLevel: 80 });
  // No timer is advanced in this test, so the notice has to follow from the error itself.
  first.error(new Error('disconnected'));
  expect([temperatureOf(ONE), calls()]).toEqual([undefined, ['PROBE_unheard']]);
  // The phone rings unless the probe is soon back.
  const planned = { title: 'Unheard title', date: new Date(Date.now() + 30_000), isTimer: true };
  // Planned for 30 seconds ahead and handed to the phone, which can ring even if the app's own
  // timers stand still.
  expect(ring).toHaveBeenLastCalledWith(expect.objectContaining(planned));
  // The connection is open again, but without a reading the probe doesn't count as back.
  expect(cancel).not.toHaveBeenCalled();

  second.next({ temperature: 60, batteryLevel: 80 });
  // The planned one is found by `isTimer`, and its id has to be the one that is cancelled.
  expect(cancel).toHaveBeenCalledWith(ring.mock.calls.find(([{ isTimer }]) => isTimer)?.[0].id);
  expect(calls()).toEqual(['PROBE_unheard', 'PROBE_finalTarget']);
});

test('a probe that is lost with the app open is waited for once the phone is put away, as that finds nothing', () => {
  vi.useFakeTimers();
  const radio = BleAccessoryService.getInstance();
  const isActive = vi.spyOn(appState, 'isActive').mockReturnValue(true);
  // Collects the listeners, so that the test can tell them later that the app has left the
  // foreground.
  const leave: (() => void)[] = [];
  vi.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    leave.push(() => listener(false));
    return () => {};
  });
  vi.spyOn(radio, 'adapter$', 'get').mockReturnValue(of('PoweredOn'));
  // Sends a single sighting. Afterwards the search stays open and finds nothing.
  const sightings = new Subject<Accessory>();
  vi.spyOn(radio, 'search').mockReturnValue(sightings);
  const [first, second] = [new Subject<ProbeReading>(), new Subject<ProbeReading>()];
  const refused = throwError(() => new Error('The device does not answer'));
  // Three connections in a row: one that breaks, one that is refused and one that holds.
  vi.spyOn(radio, 'listen').mockReturnValueOnce(first).mockReturnValueOnce(refused).mockReturnValue(second);

  world.store.dispatch(startCooking(ONE, manualPlan(60)));
  sightings.next({ id: ONE, deviceId: '', name: '', temperature: 41, batteryLevel: 80 });
  first.next({ temperature: 50, batteryLevel: 80 });
  first.error(new Error('disconnected'));
  vi.advanceTimersByTime(12_000);
  // Nobody is subscribed to the third connection yet: with the app open, the probe is searched for
  // after the refusal.
  expect([second.observed, calls()]).toEqual([false, ['PROBE_unheard']]);

  // Changed before the listeners are told, so that one which asks for the state gets the same
  // answer.
  isActive.mockReturnValue(false);
  for (const tell of leave) tell();
  // The reading arrives only if leaving the foreground has opened the third connection, without a
  // new sighting.
  second.next({ temperature: 60, batteryLevel: 80 });
  expect(calls()).toContain('PROBE_finalTarget');
});

test.each([
  ['the cooking ends', () => world.store.dispatch(stopCooking(ONE))],
  ['the food is ready', () => world.store.dispatch(actions.setProbeNotifications({ id: ONE, ...READY }))],
])('if the app is ended before %s, the phone says five minutes later that nobody watches the probe', (_, settle) => {
  vi.useFakeTimers();
  const plan = vi.spyOn(localNotifications, 'show').mockResolvedValue('');
  const cancel = vi.spyOn(localNotifications, 'cancel').mockResolvedValue();
  world.store.dispatch(startCooking(ONE, manualPlan(60)));
  vi.advanceTimersByTime(180_000);
  // A locked phone may hold timers back, but the probe is still heard.
  vi.setSystemTime(Date.now() + 90_000);
  // `setSystemTime` moves the clock without running timers, so it has to be this scan that puts
  // the notification off.
  world.store.dispatch(actions.storeLastScan({ id: ONE, scan: { temperature: 40 } }));
  const planned = plan.mock.calls.flatMap(([{ id, date }]) => (date ? { id, date } : []));
  // One id for all plans, so a single cancellation is enough to take back what is planned.
  expect(new Set(planned.map(({ id }) => id)).size).toBe(1);
  // 300,000 milliseconds after the last scan, so the warning keeps moving ahead while the probe is
  // heard.
  expect(planned.at(-1)?.date.getTime()).toBe(Date.now() + 300_000);

  settle();
  expect(cancel).toHaveBeenCalledExactlyOnceWith(planned[0]?.id);
  vi.advanceTimersByTime(60_000);
  // Another minute passes without a new plan, so the cancelled warning doesn't come back.
  expect(plan.mock.calls.filter(([{ date }]) => date)).toHaveLength(planned.length);
});

test('a cooking goes on after a sign-out, for its person only, and the phone says that it isn’t watched', async () => {
  // What the phone's list shows. Notifications with a date are only planned, so they aren't added.
  let listed: string[] = ['Told before'];
  vi.spyOn(localNotifications, 'removeAll').mockImplementation(async () => void (listed = []));
  vi.spyOn(localNotifications, 'show').mockImplementation(async ({ title, date }) => {
    if (!date) listed.push(title);
    return '';
  });
  const warnsBeforeSignOut = () => signOutWarnings.all().some(({ isDue }) => isDue(state()));
  expect(warnsBeforeSignOut()).toBe(false);
  // Another phone may have paired a probe that the list names.
  world.store.dispatch(actions.removePairedProbe(OTHER));
  for (const id of [ONE, OTHER]) world.store.dispatch(startCooking(id, manualPlan(55)));
  expect(warnsBeforeSignOut()).toBe(true);
  const cancel = vi.spyOn(localNotifications, 'cancel').mockResolvedValue();
  await world.store.dispatch(leaveSession());
  // The old entry is gone and the new one is there, so the list has to be emptied first. The other
  // way round would remove the warning too.
  expect(listed).toEqual(['Unwatched title']);
  expect(cancel).toHaveBeenCalledExactlyOnceWith('probe-unwatched');
  // Null and not an empty object: the entry itself is gone from the place where the running
  // session keeps it.
  expect(await storedCookings()).toBeNull();

  await world.store.dispatch(signIn('single@kuv.example', world.cloud.password));
  // Another person pairs the same probe, and still mustn't get the cooking of the first one.
  world.store.dispatch(actions.savePairedProbe({ id: ONE, applianceTypeName: 'SP' }));
  world.store.dispatch(actions.retrieveCookingProbes());
  // A fixed wait, as nothing is meant to happen and there is no change to poll for.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(selectors.getCookingOf(state(), ONE)).toBeUndefined();
  await world.store.dispatch(leaveSession());

  await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
  await soon(() => appliancesSlice.selectors.getAppliance(state(), ONE)).toMatchObject({ applianceTypeName: 'SP' });
  // Both cookings are back, also that of the probe whose pairing was removed before it started.
  for (const id of [ONE, OTHER])
    await soon(() => selectors.getCookingOf(state(), id)).toMatchObject({ targetTemperature: 55 });
});

test('what was stored last of a probe is still there after a sign-out at once', async () => {
  for (const name of ['Roast', 'Grill'])
    world.store.dispatch(actions.savePairedProbe({ id: ONE, name, applianceTypeName: 'SP' }));
  // Follows the two saves without a pause, so leaving has to let the last one finish. Otherwise
  // 'Roast' might be what is read back.
  await world.store.dispatch(leaveSession());
  await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
  expect((await enrolledProbes.get())?.pairedProbes.at(-1)).toMatchObject({ name: 'Grill' });
});

test('without a network a probe is shown at the start, also to a person who has nothing else', async () => {
  const listed = () => Object.keys(appliancesSlice.selectors.getAppliances(state()));
  await world.store.dispatch(leaveSession());
  await world.store.dispatch(signIn('empty@kuv.example', world.cloud.password));
  await soon(() => appliancesSlice.selectors.isListLoaded(state())).toBe(true);
  world.store.dispatch(actions.savePairedProbe({ id: ONE, applianceTypeName: 'SP' }));
  // The probe has to be stored before the store is cleared, as the rest of the test relies on that
  // copy.
  await soon(async () => (await enrolledProbes.get())?.pairedProbes).toHaveLength(1);

  // From here on requests fail, so the list can't come from the cloud.
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  // Empties the store as a new start of the app would, which the next line confirms before the
  // session begins again.
  world.store.dispatch(clearRedux());
  expect(listed()).toEqual([]);
  world.store.dispatch(sessionStarted());
  await soon(listed).toEqual([ONE]);
});
