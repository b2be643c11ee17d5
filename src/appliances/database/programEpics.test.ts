/*
 * Runs the program epics in a real store, with the demo's HTTP responses and the Node variant of
 * the database file. The tests dispatch actions, advance the fake clock, and compare two places:
 * the Redux state, read through shown, and the database, read through kept. Setup installs the
 * fake clock before the store exists and fills the list of appliances last. Teardown ends the
 * services and the session before it deletes the database, so that no test inherits stored
 * dictionaries.
 */
import { existsSync } from 'node:fs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearRedux } from '@/app/core/clearRedux';
import { Service } from '@/app/core/Service';
import { frame } from '@/app/frame/register';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { cryptography } from '@/platform/crypto/cryptography';
import { pathOf } from '@/platform/database/databaseFile.node';
import { HttpService } from '@/services/HttpService';
import { listDemoAppliances } from '../demo/listDemoAppliances';
import { MacAddressAppDemo } from '../model/MacAddressAppDemo';
import { appliances } from '../register';
import { appliancesSlice } from '../state/appliancesSlice';
import { DatabaseService, SQLITE_DB_NAME } from './DatabaseService';
import {
  getApplianceCommandsByMacAddress,
  getStoredMacAddresses,
  storeModelAndCommandsInDatabase,
} from './storedDictionaries';

vi.mock('@/platform/database/databaseFile', () => import('@/platform/database/databaseFile.node'));

const { actions, selectors } = appliancesSlice;
const WASHER = MacAddressAppDemo.WD_TRESK;
/**
 * The tests iterate over these appliances and expect a dictionary for each, so the list holds just
 * two types, and four entries at most.
 */
const home = listDemoAppliances()
  .filter(({ applianceTypeName: type }) => type === 'WD' || type === 'DW')
  .slice(0, 4);
/**
 * Must not occur in home: its stored dictionary stands for an appliance that has left the list.
 */
const SOLD = 'aa-00-00-00-00-09';
/**
 * The single program key OLD tells stored data from the cloud's, which has keys like
 * PROGRAMS.WM_WD.MIXED.
 */
const old = { dictionaryId: 1, startProgram: { OLD: {} } };

let store: KuvStore;
const shown = () => Object.keys(selectors.getCommandsOf(store.getState(), WASHER)?.startProgram ?? {});
const kept = async (macAddress: string) =>
  Object.keys((await getApplianceCommandsByMacAddress(macAddress))?.startProgram ?? {});

/** Waits for a condition while the fake time advances. */
const soon = (check: () => unknown) =>
  vi.waitFor(
    async () => {
      // Under the fake clock neither the demo's delay nor the epics' timers elapse by themselves,
      // so every attempt moves the time by 200 ms before it checks.
      await vi.advanceTimersByTimeAsync(200);
      await check();
    },
    { interval: 10 },
  );

// The demo's responses replace those of the cloud, with a delay.
beforeEach(() => {
  vi.useFakeTimers();
  HttpService.getInstance().setIsDemoMode(true);
  store = createKuvStore();
  store.register([frame, appliances]);
  store.dispatch(actions.storeAppliances(home));
});

afterEach(async () => {
  Service.destroyServices();
  store.dispatch(clearRedux());
  await DatabaseService.getInstance().forget();
  HttpService.getInstance().setIsDemoMode(false);
  vi.useRealTimers();
});

test('an appliance first shows its stored programs, which the cloud’s response replaces', async () => {
  await storeModelAndCommandsInDatabase(WASHER, old);
  store.dispatch(actions.retrieveApplianceCommands(WASHER));
  // Long enough for the database to be read, but too short for the delayed response, so only the
  // stored program can be visible.
  await vi.advanceTimersByTimeAsync(10);
  expect(shown()).toEqual(['OLD']);
  await soon(() => expect(shown()).toContain('PROGRAMS.WM_WD.MIXED'));
  await soon(async () => expect(await kept(WASHER)).toEqual(shown()));

  // Another tab may have stored an older version. The cloud's response takes precedence.
  await storeModelAndCommandsInDatabase(WASHER, old);
  // The state already has commands here, so the stored OLD must not get back into it.
  store.dispatch(actions.retrieveApplianceCommands(WASHER));
  await vi.advanceTimersByTimeAsync(10);
  expect(shown()).toContain('PROGRAMS.WM_WD.MIXED');
});

test('two appliances that are opened one after the other both get their programs, as the database gives them back', async () => {
  const both = home.slice(0, 2).map(({ macAddress }) => macAddress);
  for (const macAddress of both) store.dispatch(actions.retrieveApplianceCommands(macAddress));
  for (const macAddress of both) {
    await soon(async () => expect(await kept(macAddress)).not.toEqual([]));
    const { applianceModel, ...fromCloud } = selectors.getCommandsOf(store.getState(), macAddress)!;
    // The id is left out because storing drops it and the database assigns its own.
    const { id: _, ...model } = applianceModel!;
    // The round trip through JSON removes undefined values, which a stored dictionary can't give
    // back.
    const written: unknown = JSON.parse(JSON.stringify({ ...fromCloud, applianceModel: model }));
    expect(await getApplianceCommandsByMacAddress(macAddress)).toMatchObject(written as object);
    expect(Object.values(fromCloud.startProgram!)[0]).toMatchObject({ name: expect.any(String), parametersFlat: {} });
  }
});

test('data that are not yet stored at the end of the session are dropped', async () => {
  // The first hash never settles. Dictionaries are stored in turn, so the first one blocks the
  // queue and the others wait behind it until the session ends.
  const tagging = vi.spyOn(cryptography, 'sha256').mockReturnValueOnce(new Promise(() => {}));
  for (const { macAddress } of home) store.dispatch(actions.retrieveApplianceCommands(macAddress));
  await soon(() => expect(Object.keys(selectors.getApplianceCommands(store.getState()))).toHaveLength(home.length));
  Service.destroyServices();
  store.dispatch(clearRedux());
  await vi.advanceTimersByTimeAsync(5000);
  // A second call would mean that a waiting dictionary was still processed after the session.
  expect(tagging).toHaveBeenCalledOnce();
  expect(await getStoredMacAddresses()).toEqual([]);
  tagging.mockRestore();
});

test('all appliances’ programs are loaded after the home is shown, and deleted with their appliances', async () => {
  await storeModelAndCommandsInDatabase(SOLD, old);
  await storeModelAndCommandsInDatabase(WASHER, old);
  await vi.advanceTimersByTimeAsync(2900);
  expect(selectors.getApplianceCommands(store.getState())).toEqual({});

  await soon(async () => {
    for (const { macAddress } of home) {
      expect(await kept(macAddress)).not.toEqual([]);
      expect(selectors.getCommandsOf(store.getState(), macAddress)).toBeDefined();
    }
  });
  expect(await kept(SOLD)).toEqual([]);
  // The washer's stored dictionary was enough, so the background run didn't ask the cloud for a
  // newer one.
  expect(shown()).toEqual(['OLD']);

  // Ends the session, since otherwise the next response would create a new database.
  Service.destroyServices();
  store.dispatch(clearRedux());
  await soon(() => expect(existsSync(pathOf(SQLITE_DB_NAME))).toBe(false));
});
