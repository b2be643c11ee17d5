/*
 * Tests the watch on places from the region the phone reports to the command or question that
 * follows. With the app open, a test moves `testPosition` and reads the service's emitted actions
 * from `asked`; with the app closed, it destroys the services and calls `arrivalWhileClosed`
 * directly. Both ways work on the same kept data, which belongs to the signed-in person, so
 * several tests switch between them to see that an arrival counts once and for the right person.
 */
import { EMPTY, firstValueFrom, of, throwError } from 'rxjs';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import { forgetLeftovers } from '@/account/session/leaveSession';
import { Service } from '@/app/core/Service';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { appState } from '@/platform/app-state/appState';
import { geofencing } from '@/platform/geofence/geofencing';
import { testPosition } from '@/platform/location/testPosition';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { permissions } from '@/platform/permissions/permissions';
import { secureStorage } from '@/platform/secure-storage/secureStorage';
import { storage } from '@/platform/storage/storage';
import { AppliancesMicroservice } from '@/appliances/AppliancesMicroservice';
import { CronMicroservice } from '@/services/clients/CronMicroservice';
import { HttpFailure } from '@/services/HttpFailure';
import { arrivalWhileClosed } from './arrivalWhileClosed';
import { BackgroundGeoFenceService } from './BackgroundGeoFenceService';
import { forgetWatchedPlaces, keptWatches } from './geofenceStorage';
import { BackgroundConfig, fenceOf, isUserIntoGeoFence, type GeoFenceAction } from './model/geofence';

const milan = { latitude: 45.4642, longitude: 9.19 };
/** A degree of latitude has 111.195 km. */
const northOf = (metres: number) => ({ ...milan, latitude: milan.latitude + metres / 111_195 });
const market = { place_id: 'market', name: 'Market', coordinate: milan };
/**
 * 1000 metres from the market, so the two regions of 100 metres never overlap, and going from one
 * to the other leaves the first.
 */
const bakery = { place_id: 'bakery', name: 'Bakery', coordinate: northOf(1000) };
const sendCommandPayload = mapSendCommandPayload('m', 'setParameters', {}, {}, { tempSelZ1: '1' }, 'REF');
const httpPayload = { applianceMacAddress: 'm', commandName: 'setParameters' as const, sendCommandPayload };
const message = { title: 'Shopping?', message: 'Cool the fridge now' };
const notification = { channel: { channelId: 'kuv', channelName: 'Kuv' }, message };

const mayWatch = vi.spyOn(permissions, 'check');
const shown = vi.spyOn(localNotifications, 'show').mockResolvedValue('id');
const isActive = vi.spyOn(appState, 'isActive');
const watch = vi.spyOn(geofencing, 'watch');
let asked: GeoFenceAction[];

const signIn = (sfPersonAccountId: string) =>
  firstValueFrom(AuthDataService.getInstance().updateAuthData({ sfPersonAccountId } as never), {
    defaultValue: undefined,
  });
const start = (enabledPushNotification: boolean, placesToMonitor = [market, bakery]) => {
  const service = BackgroundGeoFenceService.getInstance();
  asked = [];
  // Subscribed before the start, because starting can itself emit the question that an arrival
  // with the app closed has left behind.
  service.emitterEvent$.subscribe((action) => asked.push(action));
  return service.startService(notification, { placesToMonitor, options: { httpPayload, enabledPushNotification } });
};

beforeEach(async () => {
  // Ends the watch of the test before, while the mocks and the position are still as that test
  // left them.
  Service.destroyServices();
  vi.clearAllMocks();
  mayWatch.mockResolvedValue('granted');
  isActive.mockReturnValue(true);
  // 5 km from the market and 4 km from the bakery: a test begins outside both regions, so its
  // first move into one is an arrival.
  testPosition.set(northOf(5000));
  // Signing in comes before the forgetting, since the kept places are those of a person, and it's
  // anna's that have to be empty.
  await signIn('anna');
  await forgetWatchedPlaces();
});

test.each([
  [false, 'SEND_COMMAND'],
  [true, 'OPEN_POPUP'],
])('an arrival within 100 metres of a place is handled once; asked first: %s', async (asksFirst, actionName) => {
  await start(asksFirst);
  // One metre outside, then one metre inside. The move on to the centre is no new arrival, as the
  // phone hasn't left the region.
  testPosition.set(northOf(101));
  expect(asked).toEqual([]);
  testPosition.set(northOf(99));
  testPosition.set(milan);
  // A phone reports it again whenever the places are set anew.
  await BackgroundGeoFenceService.getInstance().onReceiveEvent('market', 'enter');
  const action = { type: 'REDUX_ACTION', actionName, macAddress: 'm', actionData: { payload: httpPayload } };
  expect(asked).toEqual([action]);
  // Another place in between makes the market count again: the first arrival, the bakery and the
  // return add up to three.
  testPosition.set(bakery.coordinate);
  testPosition.set(milan);
  expect(asked).toHaveLength(3);
});

test('a notification comes only while the app is away, and only where the person is to be asked', async () => {
  await start(true);
  testPosition.set(milan);
  expect(shown).not.toHaveBeenCalled();
  isActive.mockReturnValue(false);
  testPosition.set(bakery.coordinate);
  expect(shown).toHaveBeenCalledWith({ channelId: 'kuv', ...message });
  // The phone is still at the bakery and the app still away, but now the command is to be sent
  // without asking, so the count stays at one.
  await start(false);
  expect(shown).toHaveBeenCalledOnce();
});

test('without the permission no region is monitored, and existing ones are removed', async () => {
  await start(true);
  expect(await BackgroundGeoFenceService.isServiceRunning()).toBe(true);
  // Withdrawn while regions are being watched. The second start must therefore remove them, not
  // just refrain from adding new ones.
  mayWatch.mockResolvedValue('blocked');
  await start(true);
  testPosition.set(milan);
  expect(asked).toEqual([]);
  expect(await geofencing.isRunning()).toBe(false);
});

test('the region for the end of a cycle is monitored together with the others, until the person arrives', async () => {
  await start(true, [market]);
  const service = BackgroundGeoFenceService.getInstance();
  // The options go in before the place is added. Their appliance is what an arrival at home
  // carries as `macAddress`, while the market keeps its own.
  service.setServiceOptions({ enabledPushNotification: true, appliance: 'washer' }, BackgroundConfig.END_OF_CYCLE);
  const atHome = { title: 'Laundry is done', message: 'Take it out' };
  await service.addGeoFenceMonitoring('home', { coords: bakery.coordinate }, { ...notification, message: atHome });
  // An iPhone drops the last ones of a long list.
  expect(watch.mock.lastCall?.[0].map(({ id }) => id)).toEqual(['home', 'market']);
  isActive.mockReturnValue(false);
  // Market, home, market: each arrival must come with the options and the message of its own
  // region, though one service watches both. The second visit to the market counts because home
  // lay in between.
  for (const place of [market, bakery, market]) testPosition.set(place.coordinate);
  expect(asked.map(({ macAddress }) => macAddress)).toEqual(['m', 'washer', 'm']);
  expect(shown.mock.calls.map(([{ title }]) => title)).toEqual([message.title, atHome.title, message.title]);
});

test.each([
  ['supermarkets', 'home'],
  ['home', 'supermarkets'],
])('%s of an earlier start of the app are still watched once this one watches %s', async (earlier) => {
  const service = () => BackgroundGeoFenceService.getInstance();
  const watchHome = () => {
    service().setServiceOptions({ enabledPushNotification: true, appliance: 'washer' }, BackgroundConfig.END_OF_CYCLE);
    return service().addGeoFenceMonitoring('home', { coords: bakery.coordinate }, notification);
  };
  const watchMarkets = () => start(true, [market]);
  const [before, now] = earlier === 'home' ? [watchHome, watchMarkets] : [watchMarkets, watchHome];
  await before();
  // The system ends the app without a word.
  service().removeAllListeners();
  // With the listeners gone and the stop replaced by nothing, destroying the services leaves the
  // regions and the kept places behind, as when the system kills the app.
  vi.spyOn(service(), 'stopService').mockResolvedValue(undefined);
  Service.destroyServices();
  await now();
  isActive.mockReturnValue(false);
  // Goes to the place that this start never set up itself. A notification can come only if its
  // places and message were read back from what was kept.
  testPosition.set(earlier === 'home' ? bakery.coordinate : milan);
  await vi.waitFor(() => expect(shown).toHaveBeenCalledOnce());
});

test('monitoring ends with the session, and only the same person gets the regions back', async () => {
  await start(true);
  testPosition.set(milan);
  Service.destroyServices();
  expect(await geofencing.isRunning()).toBe(false);
  // The end of the session stops the watch but keeps its data, including the last place reached,
  // so that the same person can go on later.
  expect(await BackgroundGeoFenceService.getLocalStorageData()).toEqual({
    placesToMonitor: [market, bakery],
    lastGeoFence: market,
    options: { httpPayload, enabledPushNotification: true },
  });
  // Nothing of this lies in the plain storage; a test below looks for the home's key in the secure
  // one.
  expect(await storage.getAllKeys()).toEqual([]);
  await signIn('ben');
  expect(await BackgroundGeoFenceService.getLocalStorageData()).toEqual({});
});

test('a home that only an earlier start of the app has watched is forgotten with the session too', async () => {
  // Written and watched directly, without the service, so no instance in this run knows of the
  // home. The clean-up has to find it by what was kept.
  await keptWatches.endOfCycle.places.set([bakery]);
  await geofencing.watch([fenceOf(bakery)]);
  await forgetLeftovers();
  expect(await geofencing.isRunning()).toBe(false);
  expect(await secureStorage.getItem('kuv.geofence.home')).toBeNull();
});

test('an arrival with the app closed shows a notification at once, and the question at the next start', async () => {
  await start(true);
  Service.destroyServices();
  // Neither of these two may notify: the first is a departure, and the second names a place that
  // isn't on the list.
  await arrivalWhileClosed({ event: 'exit', ids: ['market'] });
  await arrivalWhileClosed({ event: 'enter', ids: ['elsewhere'] });
  const arrive = () => arrivalWhileClosed({ event: 'enter', ids: ['market'] });
  // Both start before either has finished, as when the phone reports one arrival twice. Only one
  // notification may come of it.
  await Promise.all([arrive(), arrive()]);
  expect(shown).toHaveBeenCalledExactlyOnceWith({ channelId: 'kuv', ...message });
  // The kept question is handed out by the first start and is gone by the second one.
  await start(true);
  expect(asked).toMatchObject([{ actionName: 'OPEN_POPUP' }]);
  await start(true);
  expect(asked).toEqual([]);
  Service.destroyServices();
  // Leaving comes first so that the same place can count again. The total of two is this arrival
  // and the one before.
  await arrivalWhileClosed({ event: 'exit', ids: ['market'] });
  await arrive();
  expect(shown).toHaveBeenCalledTimes(2);
});

test('without a question an arrival sends the command, with a new id and only for its person', async () => {
  // Registering the program fails here, and the command must be sent all the same, without
  // `arrivalWhileClosed` rejecting.
  const register = vi
    .spyOn(CronMicroservice, 'scheduledSuperBoostProgramRef')
    .mockReturnValue(throwError(() => new Error('refused')));
  const send = vi
    .spyOn(AppliancesMicroservice, 'sendCommand')
    .mockReturnValue(of({ status: 200, data: { payload: {} } }));
  await start(false);
  Service.destroyServices();
  await arrivalWhileClosed({ event: 'enter', ids: ['market'] });
  await signIn('ben');
  await arrivalWhileClosed({ event: 'enter', ids: ['market'] });
  // Exactly one call, though there were two arrivals: by the second, ben is signed in, and the
  // watch was anna's.
  expect(send.mock.calls).toMatchObject([[{ parameters: { tempSelZ1: '1' } }]]);
  expect(register.mock.calls).toMatchObject([['m', { setup: { sendCommandPayload: send.mock.lastCall?.[0] } }]]);
  // What was kept is a template. Each sending gets its own transaction id, and the registration
  // above carries the very payload that was sent.
  expect(send.mock.lastCall?.[0].transactionId).not.toBe(sendCommandPayload.transactionId);
});

test('the watch of an appliance that the person no longer has ends with the refused command', async () => {
  vi.spyOn(CronMicroservice, 'scheduledSuperBoostProgramRef').mockReturnValue(EMPTY);
  const send = vi.spyOn(AppliancesMicroservice, 'sendCommand');
  await start(false);
  const service = BackgroundGeoFenceService.getInstance();
  // A second watch, which must survive when the one for the markets ends.
  await service.addGeoFenceMonitoring('home', { coords: bakery.coordinate }, notification);
  const arrive = () => arrivalWhileClosed({ event: 'enter', ids: ['market'] });

  // A 500 may pass, so the arrival fails with that error and both places stay for another try. The
  // 403 below is taken as final: the arrival resolves and the watch ends.
  send.mockReturnValue(throwError(() => new HttpFailure('broken', { response: { status: 500, data: null } })));
  await expect(arrive()).rejects.toThrow('broken');
  expect((await BackgroundGeoFenceService.getLocalStorageData()).placesToMonitor).toHaveLength(2);
  send.mockReturnValue(throwError(() => new HttpFailure('refused', { response: { status: 403, data: null } })));
  watch.mockClear();
  await arrive();
  // Setting the regions anew with only the home is what removes the markets from the phone.
  expect(watch).toHaveBeenCalledExactlyOnceWith([expect.objectContaining({ id: 'home' })]);
  expect(await BackgroundGeoFenceService.getLocalStorageData()).toEqual({});
});

const never = { morning: false, evening: false };
/** Only on Saturday mornings. */
const week = [never, never, never, never, never, { morning: true, evening: false }, never];

// 4 March 2026 is a Wednesday and 7 March a Saturday. The two times on the Saturday mark the
// border: 13:59 still belongs to the morning, 14:00 doesn't.
test.each([
  ['2026-03-04T10:00', false],
  ['2026-03-07T14:00', false],
  ['2026-03-07T13:59', true],
])('who shops on Saturday mornings and arrives at %s: %s, whether the app is open or closed', async (now, counts) => {
  // Only `Date` is faked. Real timers have to go on, or awaited work that relies on them would
  // hang.
  vi.useFakeTimers({ now: new Date(now), toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const service = BackgroundGeoFenceService.getInstance();
  const arrivals: unknown[] = [];
  service.emitterEvent$.subscribe((arrival) => arrivals.push(arrival));
  await service.startService(notification, {
    placesToMonitor: [market],
    options: { httpPayload, enabledPushNotification: true, week },
  });
  testPosition.set(milan);
  expect(arrivals).toHaveLength(Number(counts));
  Service.destroyServices();
  for (const event of ['exit', 'enter'] as const) await arrivalWhileClosed({ event, ids: ['market'] });
  // The arrival with the app open showed no notification, since the app was active, so this counts
  // just the one with the app closed.
  expect(shown).toHaveBeenCalledTimes(Number(counts));
});

test('without a radius 500 metres count', () => {
  const isThere = (metres: number) =>
    isUserIntoGeoFence(northOf(metres).latitude, milan.latitude, milan.longitude, milan.longitude);
  // The default lies between these two. Both latitudes are passed first and then both longitudes,
  // which are equal here, so only the distance to the north matters.
  expect([isThere(499), isThere(501)]).toEqual([true, false]);
});
