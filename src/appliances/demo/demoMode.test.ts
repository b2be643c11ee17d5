/*
 * Runs the demo mode from start to stop against a real store with the slices and epics of the
 * frame and the appliances, while network access and navigation are replaced. Each test starts
 * with the data of a signed-in person in the store, the user data and the cache, so that it can
 * show that the demo neither reveals nor keeps them. Much of the demo loads or reacts
 * asynchronously, so the tests poll the state until it fits. Tests that start the demo mostly stop
 * it again themselves, since timers and services outlive a store.
 */
import { Linking } from 'react-native';
import { firstValueFrom } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import { authSlice } from '@/account/state/authSlice';
import { UserInfoDataStore } from '@/account/session/UserInfoDataStore';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { Service } from '@/app/core/Service';
import { speak } from '@/app/core/translate';
import { frame } from '@/app/frame/register';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { storage } from '@/platform/storage/storage';
import { cronDemoAnswers } from '@/services/clients/CronDemoAnswers';
import { HttpService } from '@/services/HttpService';
import { appliancesDemoAnswers } from '../AppliancesDemoAnswers';
import { liveSlice } from '../live/state/liveSlice';
import { mapSendCommandPayload } from '../mapSendCommandPayload';
import type { CommandHistory } from '../model/ApplianceSnapshot';
import type { CommandName } from '../model/CommandPayload';
import { MacAddressAppDemo } from '../model/MacAddressAppDemo';
import { appliances } from '../register';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { startDemoMode } from './startDemoMode';
import { stopDemoMode } from './stopDemoMode';

const { actions, selectors } = appliancesSlice;
const { WD_PELVA } = MacAddressAppDemo;
const person = {
  email: 'ada@example.com',
  fullName: 'Ada',
  sfUserId: '1',
  cognitoIdentityId: '2',
  sfAccessToken: 's3cret',
};

let store: KuvStore;
/**
 * Read anew on each call, as are the helpers below, so that polling sees later states.
 */
const state = () => store.getState();
const userInfo = () => firstValueFrom(UserInfoDataStore.getInstance().getUserInfoData());
const washer = () => selectors.getAppliance(state(), WD_PELVA);
const status = () => selectors.getStatusOf(state(), WD_PELVA);

/**
 * Sends a command the way a screen does, by dispatching the action; the epic of the demo then
 * passes it to the simulator. Values in the last argument are added to the temperature of 30 or
 * replace it.
 */
function send(commandName: CommandName, programName?: string, more = {}) {
  const payload = mapSendCommandPayload(WD_PELVA, commandName, {}, {}, { temp: '30', ...more }, 'WD');
  const sendCommandPayload = { ...payload, programName };
  store.dispatch(actions.sendApplianceCommand({ commandName, sendCommandPayload, applianceMacAddress: WD_PELVA }));
}

beforeEach(async () => {
  // A request would fail here, and the first test also checks that none is even tried.
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('There is no network in the demo'));
  vi.spyOn(NavigationService, 'resetStart').mockReturnValue();
  store = createKuvStore();
  store.register([{ name: 'start', slices: [authSlice, demoSlice] }, frame, appliances]);
  store.dispatch(authSlice.actions.setUserInfoData(person));
  // An appliance of the person's own, whose absence later proves that the demo replaced the list
  // and didn't add to it.
  store.dispatch(actions.addAppliance({ macAddress: 'aa-00-00-00-00-01', applianceTypeName: 'WM' }));
  // The default value keeps the promise from being rejected if the update completes without a
  // value.
  await firstValueFrom(UserInfoDataStore.getInstance().updateUserInfoData(person), { defaultValue: undefined });
  await storage.setItem('@cache/appliance', '{"data":{"payload":"Ada’s"}}');
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  // The demo flag of the REST clients lives in this single instance, not in the store, so a new
  // store alone wouldn't reset it.
  HttpService.destroyInstance();
});

test('the demo starts without an account and offline, and leaves no data', async () => {
  await store.dispatch(startDemoMode());
  expect(demoSlice.selectors.getIsDemoMode(state())).toBe(true);
  expect(HttpService.getInstance().getIsDemoMode()).toBe(true);
  expect(NavigationService.resetStart).toHaveBeenLastCalledWith('MyAppliances');
  expect(await userInfo()).toMatchObject({ fullName: 'Demo User', sfUserId: null, sfAccessToken: null });
  await vi.waitFor(() => expect(washer()?.nickName).toContain('Pelva'));
  expect(Object.keys(selectors.getAppliances(state()))).not.toContain('aa-00-00-00-00-01');
  // Searches the whole state and the cache as one text, so a trace of the person is found wherever
  // it was left.
  expect(JSON.stringify([state(), await storage.getItem('@cache/appliance')])).not.toMatch(/Ada|s3cret/);
  expect(AuthDataService.getInstance().getAuthData()).toBeUndefined();

  store.dispatch(actions.setActiveApplianceId(WD_PELVA));
  // The commands aren't there at once after the appliance becomes the active one, so the test
  // waits for them.
  await vi.waitFor(() =>
    expect(Object.keys(selectors.getCommandsOf(state(), WD_PELVA)?.startProgram ?? {}).length).toBeGreaterThan(10),
  );

  await store.dispatch(stopDemoMode());
  expect(demoSlice.selectors.getIsDemoMode(state())).toBe(false);
  expect(HttpService.getInstance().getIsDemoMode()).toBe(false);
  expect(NavigationService.resetStart).toHaveBeenLastCalledWith('Ciam');
  expect(await userInfo()).toBeUndefined();
  expect(selectors.getAppliances(state())).toEqual({});
  expect(fetch).not.toHaveBeenCalled();
});

test('the appliances get their translated names, also when the texts are loaded late', async () => {
  await store.dispatch(startDemoMode());
  await vi.waitFor(() => expect(washer()?.nickName).toContain('Pelva'));
  // Comes after the list is complete, so the new name can only appear if the list is read again.
  speak('de', { 'WD.name': 'Wasch\u00ADtrockner' });
  await vi.waitFor(() => expect(washer()?.nickName).toBe('Wasch\u00ADtrockner Pelva'));
  await store.dispatch(stopDemoMode());
  // Texts are shared by the whole module and would otherwise stay German for the next tests.
  speak('en', {});
});

test('a dishwasher is already at work when the demo opens', async () => {
  await store.dispatch(startDemoMode());
  const dishwasher = () => selectors.getStatusOf(state(), MacAddressAppDemo.DW_PELVA);
  await vi.waitFor(() => expect(dishwasher()).toBe('WASHING'));
  const { remainingTimeMM } = selectors.getAppliance(state(), MacAddressAppDemo.DW_PELVA)?.lastShadow?.parameters ?? {};
  // A missing value becomes NaN, which isn't greater than 60, so the check fails then too.
  expect(Number(remainingTimeMM?.parNewVal)).toBeGreaterThan(60);
  await store.dispatch(stopDemoMode());
});

test('sample pages, which nobody can reach, end in the toast of the demo', async () => {
  const open = vi.spyOn(Linking, 'openURL').mockResolvedValue();
  await store.dispatch(startDemoMode());
  for (const address of ['https://shop1.kuv.example/wine', 'mailto:help@kuv.example']) {
    // Hidden before each address, so that the second one has to bring up the toast by itself.
    store.dispatch(demoSlice.actions.setShowToast(false));
    await openAddress(address);
    expect(demoSlice.selectors.getShowDemoToast(state())).toBe(true);
  }
  // Here 'example' ends the path and not the host, so the address is opened. The exact list of
  // calls also shows that the two sample addresses weren't.
  await openAddress('https://kuv.test/a.example');
  expect(open.mock.calls).toEqual([['https://kuv.test/a.example']]);
  await store.dispatch(stopDemoMode());
});

test('a sign-out also ends the demo mode of the REST clients', async () => {
  await store.dispatch(startDemoMode());
  store.dispatch({ type: '__CLEAR_REDUX__' });
  // Checked without waiting, so the flag has to follow within the dispatch itself.
  expect(HttpService.getInstance().getIsDemoMode()).toBe(false);
});

test('favourites can be kept, with a reminder, and removed, until the visit ends', () => {
  const { createFavoriteCommand, deleteFavoriteCommand, retrieveFavoriteCommands } = appliancesDemoAnswers;
  const washerDryer = { macAddress: WD_PELVA };
  // Returns the id that the answer gave the new favourite, which the reminder and the removal
  // below need.
  const keepSocks = () => createFavoriteCommand?.({ ...washerDryer, data: { favouriteName: 'Socks' } })?.payload?.id;
  const list = () => JSON.stringify(retrieveFavoriteCommands?.(washerDryer));
  const atFirst = list();
  const favouriteId = keepSocks() ?? '';
  expect(list()).toContain('Socks');
  cronDemoAnswers.updatePeriodicalReminder?.({ data: { ...washerDryer, id: favouriteId, days: [6] } });
  expect(list()).toContain('"days":[6]');
  cronDemoAnswers.deleteFavoriteReminder?.({ ...washerDryer, reminderId: favouriteId });
  expect(list()).not.toContain('"days":[6]');
  deleteFavoriteCommand?.({ ...washerDryer, favouriteId });
  // After the removal the list comes from the stored changes and no longer straight from the
  // catalogue, yet has to read the same.
  expect(list()).toBe(atFirst);
  keepSocks();
  // Ends the session's data while 'Socks' is still kept, so the list falls back to the one from
  // the catalogue.
  Service.destroyServices();
  expect(list()).toBe(atFirst);
});

test('a program that is started, paused, resumed and stopped shows on the appliance, and ends with the demo', async () => {
  await store.dispatch(startDemoMode());
  // The appliance has to be idle and live before the clock is replaced, as the start of the demo
  // loads in real time.
  await vi.waitFor(() => expect([status(), liveSlice.selectors.isLive(state())]).toEqual(['READY', true]));
  vi.useFakeTimers();
  // Moves the clock on by a second and a half, so that the simulator's timers can fire, then waits
  // for the phase.
  const reach = async (phase: string) => {
    await vi.advanceTimersByTimeAsync(1500);
    // Parts that load with a command do so in real time.
    await vi.waitFor(() => expect(status()).toBe(phase));
  };
  send('startProgram', 'PROGRAMS.WM_WD.MIXED');
  await reach('WASHING');
  expect(washer()?.lastActivity?.programName).toBe('PROGRAMS.WM_WD.MIXED');
  // The newest start comes first in the history, so its temperature shows that the person's own
  // start is listed before the made-up ones.
  const lastStart = () => {
    const { history } = appliancesDemoAnswers.retrieveLastCommands?.({ macAddress: WD_PELVA })?.payload ?? {};
    return (history as CommandHistory[])[0]?.command?.parameters?.temp;
  };
  expect(lastStart()).toBe('30');
  send('pauseProgram');
  await reach('PAUSE');
  send('resumeProgram');
  await reach('WASHING');
  send('stopProgram');
  await reach('READY');
  // An idle appliance answers too.
  send('stopProgram');
  await reach('READY');
  // With a delay the program waits in 'SCHEDULED' instead of washing, and can be stopped from
  // there as well.
  send('startProgram', 'PROGRAMS.WM_WD.MIXED', { delayTime: '30' });
  await reach('SCHEDULED');
  send('stopProgram');
  await reach('READY');

  send('startProgram', 'PROGRAMS.WM_WD.MIXED');
  await vi.advanceTimersByTimeAsync(3000);
  // Not awaited yet: if stopping waits for a timer, that timer only fires once the clock below is
  // moved on.
  const ended = store.dispatch(stopDemoMode());
  await vi.advanceTimersByTimeAsync(20_000);
  await ended;
  expect(selectors.getAppliances(state())).toEqual({});
  // A timer that is left would mean that the simulator or the live updates go on after the demo.
  expect(vi.getTimerCount()).toBe(0);
});
