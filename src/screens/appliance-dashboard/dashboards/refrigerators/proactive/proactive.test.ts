/*
 * Runs the proactive temperature modes against a test cloud, from the dispatched action to the
 * stored state, the commands sent and the watch on the supermarkets. Tests dispatch through the
 * real store and then poll with soon, since answers arrive later. Position and permissions are
 * replaced by test values, and control makes chosen requests fail. The shopping tests rely on
 * setUp, which returns only once the watch is running.
 */
import type { Action } from '@reduxjs/toolkit';
import { firstValueFrom } from 'rxjs';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { holdBack } from '../../../../../../cloud/test/holdBack';
import { withRefrigerator } from '../../../../../../cloud/test/withRefrigerator';
import { AuthDataService } from '@/account/session/AuthDataService';
import { forgetLeftovers, leaveSession } from '@/account/session/leaveSession';
import { AsyncStorageKeys as keys } from '@/app/core/AsyncStorageKeys';
import { LoggerService } from '@/app/core/LoggerService';
import { getStore } from '@/app/core/storeHandle';
import { sendChange } from '@/app/frame/sendChange';
import type { KuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { mainViewSlots } from '@/session/delayed/slots';
import { getLocalStorageData } from '@/session/geofence/geofenceStorage';
import { geoFenceActionOf } from '@/session/geofence/model/geofence';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NoticeType } from '@/notifications/model/NoticeType';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { geofencing } from '@/platform/geofence/geofencing';
import { testPosition } from '@/platform/location/testPosition';
import { permissions } from '@/platform/permissions/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { secureStorage } from '@/platform/secure-storage/secureStorage';
import { storage } from '@/platform/storage/storage';
import { NotificationsMicroservice } from '@/services/clients/NotificationsMicroservice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { getIsAnotherWatched } from './getIsAnotherWatched';
import { getTemperatureCommandPayload } from './getTemperatureCommandPayload';
import { useHabitSetup } from './habit-flow/useHabitSetup';
import { REQUEST } from './model/locationAccess';
import { RadioMode } from './model/modes';
import { templateDays } from './model/shoppingDays';
import { modeRows } from './modes/modeRows';

const { actions, selectors } = refrigeratorSlice;
const { getAppliances } = appliancesSlice.selectors;
const { state, dispatch, soon, control, applianceOf, sent } = withRefrigerator();
const check = vi.spyOn(permissions, 'check');
const request = vi.spyOn(permissions, 'request');
vi.spyOn(permissions, 'locationAccuracy').mockResolvedValue('full');

/**
 * The two points differ by 0.003 degrees of latitude, about 334 m, and 0.002 of longitude, about
 * 156 m here. That makes roughly 368 m, in line with the market's distance of 370.
 */
const home = { latitude: 45.46, longitude: 9.18 };
const market = {
  name: 'Market Hall',
  place_id: 'hall',
  vicinity: '12 Mill Lane',
  distance: 370,
  coordinate: { latitude: 45.463, longitude: 9.182 },
};

const macOf = (type: string) => applianceOf(type).macAddress;
const open = (type: string) => dispatch(appliancesSlice.actions.setActiveApplianceId(macOf(type)));
/** Whether the service has accepted it. */
const change = (action: Action) => dispatch(sendChange(action));

// Permission is granted and the person is at home before each test, so a test that moves to the
// market causes a fresh arrival.
beforeEach(() => {
  check.mockResolvedValue('granted');
  request.mockReset();
  testPosition.set(home);
});

// A missing profile is a successful read with nothing filled in, not a failed one. nextPage then
// leads to the profile questions, where a failure would have left the person stuck.
test('a person without a profile can still set one up', async () => {
  dispatch(actions.retrieveProfileHabit());
  await soon(() => selectors.getModeRead(state(), 'SHOPPING')).toBe('done');
  expect(selectors.isProactiveTemperatureShoppingCompiled(state())).toBe(false);
});

// An empty result is a valid answer, whereas an exceeded quota comes with a normal HTTP response
// and can be recognised only by the status in its body.
test.each([
  ['OK', 'done'],
  ['ZERO_RESULTS', 'done'],
  ['OVER_QUERY_LIMIT', 'failed'],
])('a search for supermarkets that is answered with %s is %s', async (status, progress) => {
  const { fetch: real } = globalThis;
  // Only the search for nearby places is answered here. Other requests still go to the real fetch,
  // which has to be kept before the spy replaces it.
  const spy = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address, options) =>
      (address as string).includes('nearbysearch') ? Response.json({ results: [], status }) : real(address, options),
    );
  onTestFinished(() => spy.mockRestore());
  // Sets the progress back first, so that the wait below can't be satisfied by an outcome that was
  // there before the search.
  dispatch(actions.storeNearbySuperMarket({ progress: 'waiting' }));
  dispatch(actions.retrieveNearbySuperMarket());
  await vi.waitFor(() => expect(selectors.getNearbySuperMarkets(state()).progress).toBe(progress));
});

describe('shopping', () => {
  const profile = (isAutomatic: boolean) => ({
    enabled: true,
    automaticProactiveTemperature: isAutomatic,
    shoppingPlaces: [market],
  });
  // Saving an enabled profile is what starts the watch. Waiting for it matters: a position that
  // changes earlier would not be seen as an arrival.
  async function setUp(isAutomatic: boolean) {
    dispatch(actions.saveProfileHabitInfo(profile(isAutomatic)));
    await soon(geofencing.isRunning).toBe(true);
  }

  test('each arrival sends a new command, even if it can’t be registered, and no place is logged', async () => {
    await setUp(true);
    // The command that was stored with the watch. It is kept to show below that the arrival sends
    // a transaction id of its own and doesn't reuse the prepared one.
    const prepared = (await getLocalStorageData()).options?.httpPayload?.sendCommandPayload;
    const before = (await sent()).length;
    await control('faults', { path: 'super-boost', status: 500 });
    testPosition.set(market.coordinate);
    await soon(sent).toHaveLength(before + 1);
    const command = (await sent()).at(-1);
    expect(command?.parameters).toEqual({ holidayMode: '0', intelligenceMode: '0', quickModeZ1: '0', tempSelZ1: '2' });
    expect(command?.transactionId).not.toBe(prepared?.transactionId);
    // The lookbehind lets times pass: in 10:17:45.462 the 45.46 follows a digit and a colon, so it
    // is no match. A latitude such as "latitude":45.463 has a quote before the colon and would be
    // caught.
    expect(LoggerService.getInstance().getEntries().join()).not.toMatch(/(?<!\d:)45\.46|Market Hall|Mill Lane/);
  });

  test('with the setting to ask first a question is shown, even after a restart, and nothing is sent', async () => {
    await setUp(false);
    // Imitates the restart: the watch is emptied, then started again from nothing but the data in
    // the local storage, as the background start does it.
    await geofencing.watch([]);
    const before = await sent();
    dispatch(mainViewSlots.startBackgroundProactiveTemperature!(await getLocalStorageData()));
    await soon(geofencing.isRunning).toBe(true);
    testPosition.set(market.coordinate);
    await soon(() => selectors.proactiveTemperaturePopup(state())?.macAddress).toBe(macOf('REF'));
    // Compares the whole list of commands, so a command of any kind that was sent by the arrival
    // would show.
    expect(await sent()).toEqual(before);
  });

  test('the first setup switches the mode on, later changes leave it off', async () => {
    // Draws the hook once against the real store and reads the profile it proposes. Without a
    // saved profile enabled is true. Once one is saved with enabled false, the hook must keep that
    // and not propose its first value again.
    const isOn = () => valueOnce(getStore() as KuvStore, useHabitSetup).profile.enabled;
    dispatch(actions.storeSelectedSupermarket(null));
    expect(isOn()).toBe(true);
    await change(actions.saveProfileHabitInfo({ ...profile(true), enabled: false }));
    expect(isOn()).toBe(false);
  });

  test('"off" is sent also if the refrigerator was left while "on" was on its way', async () => {
    await setUp(true);
    // With no active appliance, the address given to save is the only thing that tells which
    // refrigerator is meant.
    dispatch(appliancesSlice.actions.setActiveApplianceId(null));
    const off = { isOn: false, radioMode: RadioMode.AUTOMATIC };
    expect(await change(modeRows.SHOPPING.save(off, macOf('REF'), state()))).toBe(true);
    open('REF');
    expect(selectors.isProactiveTemperatureShoppingBasedEnabled(state())).toBe(false);
  });

  test('the question of an arrival is withdrawn when it has become pointless', () => {
    // Only the interval and the clock are faked; setTimeout stays real.
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
    onTestFinished(() => void vi.useRealTimers());
    const macAddress = macOf('REF');
    const notice = { type: NoticeType.SUPERMARKET_ARRIVAL, macAddress };
    const isWithdrawn = () => notificationsSlice.selectors.wasAnswered(state(), notice);
    const arrival = geoFenceActionOf({ enabledPushNotification: true, appliance: macAddress });
    dispatch(actions.handleProactiveTemperatureAction(arrival));
    vi.advanceTimersByTime(29 * 60_000);
    expect(isWithdrawn()).toBe(false);
    // The phone sleeps meanwhile.
    vi.setSystemTime(Date.now() + 2 * 60_000);
    // One more tick of the interval: only 29 minutes and 1 second have been ticked, but the clock
    // shows 31 minutes and 1 second. The question is withdrawn because its age is taken from the
    // clock. Counting ticks would leave it open after a sleep.
    vi.advanceTimersByTime(1000);
    expect(isWithdrawn()).toBe(true);
  });

  test('changed shopping days reach the running watch', async () => {
    // The place is the day's index, the same in the stored week as in templateDays.
    const watched = async (place: number) => (await getLocalStorageData()).options?.week?.[place];
    const shopOn = (place: number) => {
      const shoppingDays = [{ name: templateDays[place]!.name, morning: false, evening: true }];
      dispatch(actions.saveProfileHabitInfo({ ...profile(true), shoppingDays }));
      return soon(() => watched(place)).toEqual({ morning: false, evening: true });
    };
    await shopOn(5);
    await shopOn(2);
    // The second saving holds day 2 alone, so day 5 must have been cleared. The week is replaced
    // as a whole and not merged with the one before.
    expect(await watched(5)).toEqual({ morning: false, evening: false });
  });

  test('only the appliance at which it was saved counts as watched', async () => {
    await setUp(true);
    expect(getIsAnotherWatched(state())).toBe(false);
    open('FRE');
    // The watch itself hasn't changed, only the appliance that is open. The answer depends on
    // comparing the two.
    expect(getIsAnotherWatched(state())).toBe(true);
  });

  test.each([
    ['another refrigerator', 'other'],
    ['the home', null],
  ])('the refrigerator at which it was saved is watched, also if %s is open by the answer', async (_, next) => {
    const { storeAppliances, storeApplianceCommands, setActiveApplianceId } = appliancesSlice.actions;
    const own = applianceOf('REF');
    const commands = appliancesSlice.selectors.getCommandsOf(state(), own.macAddress)!;
    // Adds a twin of the refrigerator with the same commands. The two differ in their address
    // alone, so the last expectation can't be met by the wrong one unnoticed.
    dispatch(storeAppliances([...Object.values(getAppliances(state())), { ...own, macAddress: 'other' }]));
    dispatch(storeApplianceCommands({ applianceId: 'other', commands }));
    // The answer to the saving is held until release is called. The active appliance changes in
    // between, so code that looked it up only after the answer would watch 'other' or nothing.
    const { answered, release } = holdBack('POST config/v1/habits-profile');
    dispatch(actions.saveProfileHabitInfo(profile(true)));
    await vi.waitFor(() => expect(answered).toHaveBeenCalled());
    dispatch(setActiveApplianceId(next));
    release();
    await soon(() => selectors.getWatchedAppliance(state())).toBe(own.macAddress);
  });

  test.each<[string, () => unknown]>([
    ['the mode', () => dispatch(actions.saveProfileHabitInfo({ ...profile(true), enabled: false }))],
    ['the refrigerator', () => dispatch(appliancesSlice.actions.removeAppliance(macOf('REF')))],
    [
      'the sharing by its owner',
      () => {
        // The refrigerator vanishes from a newly stored list, without a removeAppliance action.
        // The list is stored before setLive, so it is already gone when that action is handled.
        const others = Object.values(getAppliances(state())).filter((one) => one.applianceTypeName !== 'REF');
        dispatch(appliancesSlice.actions.storeAppliances(others));
        dispatch(liveSlice.actions.setLive());
      },
    ],
  ])('the watch ends and its places are erased with %s', async (_, end) => {
    await setUp(true);
    end();
    await soon(geofencing.isRunning).toBe(false);
    // Stopping the watch is not enough: the stored places must go too, or a later background start
    // could use them.
    expect(await getLocalStorageData()).toEqual({});
  });

  // firstValueFrom rejects if its source completes without a value. The default turns that case
  // into a normal end, as only the effect of the update matters here.
  const loseTokens = () => firstValueFrom(AuthDataService.getInstance().updateAuthData(undefined), { defaultValue: 0 });

  test.each<[string, () => unknown]>([
    ['a sign-out', () => dispatch(leaveSession())],
    ['the loss of the tokens', loseTokens],
    ['a start that finds no session', forgetLeftovers],
  ])('places and consents end with %s', async (_, end) => {
    dispatch(actions.setProactiveTemperaturePrivacy(true));
    await setUp(true);
    const left = async () => [
      await secureStorage.getItem(keys.WATCHED_PLACES),
      await storage.getItem(keys.PROACTIVE_TEMPERATURE_PRIVACY),
    ];
    // Both entries must exist before the session ends. Otherwise the nulls expected afterwards
    // would prove nothing.
    await soon(left).not.toContain(null);
    await end();
    await soon(geofencing.isRunning).toBe(false);
    await soon(left).toEqual([null, null]);
    expect(await getLocalStorageData()).toEqual({});
  });

  // Zero is a real temperature and must be kept, while undefined and an empty string count as
  // missing and become 1. A plain check for a falsy value would send 1 for all three.
  test.each([
    [undefined, '1'],
    ['', '1'],
    [0, '0'],
  ])('a lowest temperature of %j is sent as %s', (minimumValue, tempSelZ1) => {
    const { options, placesToMonitor } = getTemperatureCommandPayload({
      activeAppliance: { macAddress: 'm', applianceTypeName: 'REF' },
      applianceCommands: {
        settings: { setParameters: { parameters: { tempSelZ1: { typology: 'range', minimumValue } } } },
      },
      applianceOptions: {},
      isProactiveTempAuto: false,
      superMarkets: null,
    });
    expect(options?.httpPayload?.sendCommandPayload?.parameters).toMatchObject({ tempSelZ1 });
    // Having no supermarkets, here null, gives an empty list of places and no error.
    expect(placesToMonitor).toEqual([]);
  });
});

test('a refused saving leaves the mode, and no mode shows under another appliance', async () => {
  const modes = () => selectors.getAllProactiveTemperature(state());
  // Both flags get the same value, so a wrongly applied refusal would show in either of them.
  const save = (enabled: boolean) => change(actions.saveProactiveTemperatureWeatherMode({ enabled, manual: enabled }));
  expect(await save(true)).toBe(true);
  await control('faults', { path: 'proactive-temperature', status: 500 });
  expect(await save(false)).toBe(false);
  expect(modes().weather).toEqual({ enabled: true, manual: true });
  dispatch(actions.retrieveProfileHabit());
  await soon(() => selectors.getModeRead(state(), 'SHOPPING')).toBe('done');

  open('FRE');
  // The weather mode belongs to one refrigerator and is cleared when another appliance opens. The
  // read of the shopping profile stays 'done', as it isn't tied to an appliance.
  await soon(() => modes().weather.enabled).toBe(false);
  // That one is the person's.
  expect(selectors.getModeRead(state(), 'SHOPPING')).toBe('done');
  // Returning doesn't bring the old values back by itself. They are requested again, which also
  // shows that the service kept the accepted saving and not the refused one.
  open('REF');
  dispatch(actions.retrieveProactiveTemperatureModes());
  await soon(() => modes().weather).toEqual({ enabled: true, manual: true });
});

test('a mode is saved for its refrigerator, also if another one is open by then', async () => {
  const macAddress = macOf('REF');
  const time = '24:00';
  open('FRE');
  // The address in the action names the refrigerator, although FRE is the active appliance.
  await change(actions.saveProactiveTemperatureWeatherMode({ macAddress, enabled: true, manual: true }));
  await change(
    actions.setProactiveTemperatureHabitsMode({ macAddress, status: 'ON', scheduledLocalTimeForCron: time }),
  );
  open('REF');
  dispatch(actions.retrieveProactiveTemperatureModes());
  dispatch(actions.retrieveProactiveTemperatureHabitsModes());
  const { weather, habits } = selectors.getAllProactiveTemperature(state());
  // Checked without waiting, before the answers can arrive: the savings must not have left their
  // values in the store for FRE. The true values awaited below therefore come from the service.
  expect([weather.enabled, habits.enabled]).toEqual([false, false]);
  await soon(() => {
    const modes = selectors.getAllProactiveTemperature(state());
    return [modes.weather.enabled, modes.habits.enabled];
  }).toEqual([true, true]);
});

// OFF is read back with both automatic and manual false. modeRows then shows such a mode as
// MANUAL, even if it was AUTO before it was switched off.
test.each([
  ['ON', { enabled: true, automatic: false, manual: true }],
  ['AUTO', { enabled: true, automatic: true, manual: false }],
  ['OFF', { enabled: false, automatic: false, manual: false }],
] as const)('the habits status %s is read back', async (status, flags) => {
  // This time never comes, so the cloud sends no command during the test.
  const scheduledTime = '24:00';
  await change(actions.setProactiveTemperatureHabitsMode({ status, scheduledLocalTimeForCron: scheduledTime }));
  dispatch(actions.turnTo(macOf('REF')));
  dispatch(actions.retrieveProactiveTemperatureHabitsModes());
  await soon(() => selectors.getModeRead(state(), 'HABITS')).toBe('done');
  expect(selectors.getAllProactiveTemperature(state()).habits).toEqual({ ...flags, scheduledTime });
});

// The second saving must repeat the offset of the first and not take the one of the phone's
// present place. Offsets are in minutes and grow westwards: a home at -60 would be 300 abroad, yet
// -60 is expected twice.
test('a usual time that is changed abroad keeps the clock of the home', async () => {
  const sentModes = vi.spyOn(NotificationsMicroservice, 'setProactiveTemperatureHabitsMode');
  const save = () =>
    change(actions.setProactiveTemperatureHabitsMode({ status: 'OFF', scheduledLocalTimeForCron: '24:00' }));
  await save();
  const atHome = new Date().getTimezoneOffset();
  const abroad = vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(atHome + 360);
  onTestFinished(() => abroad.mockRestore());
  await save();
  expect(sentModes.mock.calls.map(([{ timezoneOffset }]) => timezoneOffset)).toEqual([atHome, atHome]);
});

test.each(['', 'null'])('a consent that is stored as %j is none', async (text) => {
  // Starts from an agreement, so that the false below has to come from reading the stored text and
  // not from the initial state.
  dispatch(actions.storePrivacyAgreement(true));
  await storage.setItem(keys.PRIVACY_TEMPERATURE_PROACTIVE, text);
  dispatch(actions.retrievePrivacyPolicyProactiveTemperature());
  await soon(() => selectors.getPrivacyAgreement(state())).toBe(false);
  expect(selectors.getProfileTemperaturePrivacyAgreed(state())).toBe(false);
});

test('the consent to personal temperatures counts once the account has it', async () => {
  // The fault is used up by the first attempt: the second one succeeds without it being lifted.
  await control('faults', { path: 'privacy-agreement', status: 500 });
  expect(await change(actions.sendProfileTemperaturePrivacy(true))).toBe(false);
  // A refused consent must not be left on the phone either, where the next start would read it as
  // given.
  expect(await storage.getItem(keys.PRIVACY_TEMPERATURE_PROACTIVE)).not.toBe('true');

  expect(await change(actions.sendProfileTemperaturePrivacy(true))).toBe(true);
  await soon(() => selectors.getProfileTemperaturePrivacyAgreed(state())).toBe(true);
});

// The background permission is requested only once the location is granted; if it is then denied,
// the result is 'limited'. A blocked location isn't asked for again, and checkOnly asks for
// nothing.
test.each<[REQUEST, inFront: PermissionStatus, asked: string[], found: string]>([
  [REQUEST.checkOnly, 'denied', [], 'denied'],
  [REQUEST.checkAndAsk, 'denied', ['location'], 'denied'],
  [REQUEST.checkAndAsk, 'blocked', [], 'blocked'],
  [REQUEST.checkAndAsk, 'granted', ['backgroundLocation'], 'limited'],
])('%s with the location %s asks for %j', async (how, inFront, asked, found) => {
  check.mockImplementation(async (permission) => (permission === 'location' ? inFront : 'denied'));
  request.mockResolvedValue('denied');
  dispatch(actions.checkProfileHabitPermission(how));
  // The count of finished checks is awaited because an empty list of requests would also be found
  // before the check has run.
  await soon(() => selectors.getLocationChecks(state())).toBe(1);
  expect(request.mock.calls.flat()).toEqual(asked);
  expect(selectors.locationPermission(state())).toBe(found);
});
