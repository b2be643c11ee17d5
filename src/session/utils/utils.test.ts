/*
 * Runs the session's utility epics in a store made by `createKuvStore`, with the cloud clients and
 * the connectivity replaced by spies. The tests dispatch actions and then read selectors, so they
 * check reducers and epics together. What an epic does at once is asserted right after the
 * dispatch; what passes through a promise or a timer is awaited with `vi.waitFor`. The store is
 * made anew before each test, and the singleton services are destroyed after it.
 */
import { delay, finalize, of, throwError } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GeneralFullSpinner } from '@/_shared/kuv-ui/GeneralFullSpinner';
import { authSlice } from '@/account/state/authSlice';
import { UserMicroservice } from '@/account/UserMicroservice';
import { LoggerService } from '@/app/core/LoggerService';
import { Service } from '@/app/core/Service';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { frame } from '@/app/frame/register';
import { TranslationsService } from '@/app/frame/translations/TranslationsService';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { connectivity } from '@/platform/connectivity/connectivity';
import type { ConnectivityState } from '@/platform/connectivity/types';
import { storage } from '@/platform/storage/storage';
import { ConfigMicroservice } from '@/services/clients/ConfigMicroservice';
import { UtilityMicroservice } from '@/services/clients/UtilityMicroservice';
import * as links from '../deep-links/navDeepLink';
import { session } from '../register';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions, selectors } = utilsSlice;

let store: KuvStore;
/**
 * Looks up `store` at each call, since `beforeEach` replaces it.
 */
const read = <T>(select: (state: ReturnType<KuvStore['getState']>) => T) => select(store.getState());
const answer = <Data>(data: Data) => of({ status: 200, data }) as never;

beforeEach(async () => {
  vi.restoreAllMocks();
  // The storage outlives a test's store: without this, records kept by one test could reach the
  // next.
  await Promise.all((await storage.getAllKeys()).map(storage.removeItem));
  store = createKuvStore();
  const slices = [utilsSlice, authSlice, appliancesSlice, demoSlice, liveSlice];
  store.register([frame, session, { name: 'test', slices }]);
});
afterEach(() => Service.destroyServices());

test('every appliance gets its weather, one after the other', async () => {
  // Counts the requests that have begun but not ended. A second one that begins too early would
  // make it 2 and fail the expectation in the mock.
  let open = 0;
  vi.spyOn(UtilityMicroservice, 'retrieveWeatherForecast').mockImplementation((macAddress) => {
    expect((open += 1)).toBe(1);
    const forecast = { list: [], city: { name: macAddress, sunrise: 0, sunset: 0 } };
    // The delay keeps each request open for a while. With immediate answers they could never
    // overlap, and the count would prove nothing.
    return of({ status: 200, data: { payload: forecast } }).pipe(
      delay(5),
      finalize(() => (open -= 1)),
    );
  });
  for (const macAddress of ['a', 'b', 'c']) store.dispatch(actions.retrieveWeatherForecast(macAddress));
  // String keys keep the order in which they were added, so this also checks that the forecasts
  // arrived in the order of the dispatches.
  await vi.waitFor(() => expect(Object.keys(read(selectors.forecast))).toEqual(['a', 'b', 'c']));
});

// With an English phone, `de, en` becomes `en, de`. A page of HTML in place of a list gives an
// empty list.
test.each([
  [
    [{ code: 'de' }, { code: 'en' }],
    ['en', 'de'],
  ],
  ['<html>', []],
])('the languages %j begin with the one of the phone', async (languages, codes) => {
  // Stored first, so that the empty list of the second case has to come from the answer and not
  // from a state that nothing has touched.
  store.dispatch(actions.storeLanguagesList([{ id: 'x', name: 'x', code: 'x' }]));
  vi.spyOn(ConfigMicroservice, 'fetchLanguagesList').mockReturnValue(answer(languages));
  store.dispatch(actions.fetchLanguagesList());
  await vi.waitFor(() => expect(read(selectors.getLanguagesList).map(({ code }) => code)).toEqual(codes));
});

test('a completed action goes when the cloud has taken it', async () => {
  const remove = vi.spyOn(UserMicroservice, 'removeCompletedActions').mockReturnValue(throwError(() => new Error()));
  store.dispatch(actions.setUserActions([{ action: 'a' }, { action: 'b' }]));
  store.dispatch(actions.removeCompletedActions({ actions: ['a', 'b'] }));
  await vi.waitFor(() => expect(remove).toHaveBeenCalledWith({ actions: ['a', 'b'] }));
  // A failed request leaves both actions in the state. The epic must also survive the error, since
  // the same action is dispatched again below.
  expect(read(selectors.getUserActions)).toHaveLength(2);
  remove.mockReturnValue(answer({}));
  store.dispatch(actions.removeCompletedActions({ actions: ['a', 'b'] }));
  // Both names are sent, yet 'b' is expected to stay: one successful answer takes only 'a' out of
  // the list.
  await vi.waitFor(() => expect(read(selectors.getUserActions)).toEqual([{ action: 'b' }]));
});

test('the app follows the network, and its way to the internet until that is stopped', async () => {
  // Holds the listener that the app subscribes, so that the test can report network changes
  // itself.
  let tell = (_: ConnectivityState) => {};
  vi.spyOn(connectivity, 'subscribe').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  store.dispatch(actions.startInternetConnectionCheck());
  store.dispatch(actions.checkInternet4g());
  await vi.waitFor(() => expect(read(selectors.internetStatus)).toBe('CONNECTED'));
  const state = () => [
    read(selectors.isInternet4g),
    read(selectors.getDeviceIsConnected),
    read(selectors.internetStatus),
  ];

  // A network without a way to the internet: the device counts as connected while the internet
  // status doesn't.
  tell({ type: 'cellular', isConnected: true, isInternetReachable: false });
  expect(state()).toEqual([true, true, 'DISCONNECTED']);
  // A live connection outweighs the last report that the internet can't be reached.
  store.dispatch(liveSlice.actions.setLive());
  expect(state()).toEqual([true, true, 'CONNECTED']);
  tell({ type: 'cellular', isConnected: false, isInternetReachable: false });
  expect(state()).toEqual([false, false, 'DISCONNECTED']);
  // Once stopped, a report still updates the device's connection, but the internet status stays
  // undefined.
  store.dispatch(actions.stopInternetCheck());
  tell({ type: 'wifi', isConnected: true, isInternetReachable: true });
  expect(state()).toEqual([false, true, undefined]);

  store.dispatch(navigationSlice.actions.setCurrentScreen('WifiCredentials'));
  expect(state()).toEqual([false, true, undefined]);
  // Unlike 'WifiCredentials' above, this screen lets reports count for the internet status again.
  store.dispatch(navigationSlice.actions.setCurrentScreen('MyAppliances'));
  tell({ type: 'none', isConnected: false, isInternetReachable: false });
  expect(state()).toEqual([false, false, 'DISCONNECTED']);
});

test.each([
  ['a live connection', true, () => liveSlice.actions.setLive()],
  ['a list of appliances', true, () => liveSlice.actions.setKnownAt(Date.now())],
  ['a stored list', false, () => liveSlice.actions.setKnownAt(Date.now() - 60_000)],
])('%s proves that a network leads to the internet: %s, but never that there is one', (_, isProof, proof) => {
  // Sets both values anew on each call, so the second result doesn't depend on the first.
  const statusAfter = (deviceIsConnected: boolean) => {
    store.dispatch(actions.setDeviceIsConnected(deviceIsConnected));
    store.dispatch(actions.setInternetConnectionStatus('DISCONNECTED'));
    store.dispatch(proof());
    return read(selectors.internetStatus);
  };
  expect([statusAfter(true), statusAfter(false)]).toEqual([isProof ? 'CONNECTED' : 'DISCONNECTED', 'DISCONNECTED']);
});

test('the log goes out with the account of who is signed in, and ends without one', async () => {
  const upload = vi.spyOn(UtilityMicroservice, 'sendLogFile').mockReturnValue(of(true));
  const log = LoggerService.getInstance();
  log.warn('something');
  store.dispatch(actions.sendLogsFile(false));
  // The replaced logger shows that the epic has finished. Only then does the missing upload mean
  // something.
  await vi.waitFor(() => expect(LoggerService.getInstance()).not.toBe(log));
  expect(upload).not.toHaveBeenCalled();

  store.dispatch(authSlice.actions.setUserInfoData({ sfPersonAccountId: 'anna' } as never));
  store.dispatch(actions.sendLogsFile(false));
  await vi.waitFor(() => expect(upload).toHaveBeenCalled());
  expect(LoggerService.getInstance().getFileName()).toMatch(/^kuv-anna-.*\.log$/);
});

test('the loader of a launch link goes off, wherever the link leads', async () => {
  let isCovered = false;
  GeneralFullSpinner.setHandle({ show: () => (isCovered = true), hide: () => (isCovered = false) });
  const fail = () => {
    throw new Error('nowhere');
  };
  // One link opens and one throws. Nothing is awaited, so the loader has to be gone as soon as the
  // dispatch returns.
  for (const open of [() => {}, fail]) {
    vi.spyOn(links, 'navDeepLink').mockImplementation(open);
    store.dispatch(actions.setDeepLinkLoader(true));
    expect(isCovered).toBe(true);
    store.dispatch(actions.openDeeplinkBackground({ url: 'kuv://x', isAppOpen: false, isFamilySharing: false }));
    expect(isCovered).toBe(false);
  }
});

test('a language that the person chooses changes the app once; without texts the former one stays', async () => {
  // Plays the language in use: 'xx' has no texts and leaves it as it was, so the epic then stores
  // 'de' again.
  let spoken = 'en';
  const translations = TranslationsService.getInstance();
  vi.spyOn(translations, 'getCurrentLanguageTag').mockImplementation(() => spoken);
  const change = vi.spyOn(translations, 'changeLanguage').mockImplementation(async (language) => {
    if (language === 'xx') return false;
    spoken = language;
    return true;
  });
  store.dispatch(actions.storeLocalLanguage({ lang: 'de' }));
  expect(read(selectors.isChangingLanguage)).toBe(true);
  await vi.waitFor(() => expect(read(selectors.isChangingLanguage)).toBe(false));
  store.dispatch(actions.storeLocalLanguage({ lang: 'xx' }));
  await vi.waitFor(() => expect(read(selectors.userLocalLanguage)).toBe('de'));
  store.dispatch(actions.storeLocalLanguage());
  // The epic's own `storeLocalLanguage` actions pass through it too, but carry no language or the
  // current one, so they cause no further change. Neither does the empty action.
  expect(change.mock.calls).toEqual([['de'], ['xx']]);
});
