/*
 * Runs the maintenance logic against a test cloud: the tests dispatch actions, then poll the store
 * until the answers have arrived. open makes an appliance active and loads its counters, and
 * refuseNext lets a request fail. Together they show that results reach the right appliance, that
 * failures are told, and that old answers don't undo newer state.
 */
import type { Action } from '@reduxjs/toolkit';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { holdBack } from '../../../../cloud/test/holdBack';
import { withCloud } from '../../../../cloud/test/withCloud';
import { NavigationService } from '@/app/core/NavigationService';
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { AppliancesMicroservice } from '@/appliances/AppliancesMicroservice';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { sendChange } from '@/app/frame/sendChange';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openTypeOf } from '@/notifications/openToNotices';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { storage } from '@/platform/storage/storage';
import { refrigeratorSlice } from '@/screens/appliance-dashboard/dashboards/refrigerators/state/refrigeratorSlice';
import { resetActions } from './resetActions';

const world = withCloud();
const { actions, selectors } = maintenanceSlice;
const state = () => world.store.getState();
/**
 * Takes a function, not a value, because the poll has to read the state afresh at each try. It
 * must be awaited, or the test goes on before the answer.
 */
const soon = <Value>(read: () => Value) => expect.poll(read);

const { control } = world;
/**
 * The fault is used up by one request: the tests below send the same action again and expect it to
 * succeed.
 */
const refuseNext = (path: string) => control('faults', { path, status: 500 });

async function open(type: string) {
  const appliance = world.applianceOf(type);
  const { macAddress } = appliance;
  // Bound to the address, so it goes on reading this appliance after another one has been opened.
  const record = () => selectors.getMaintenanceOf(state(), macAddress);
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  world.store.dispatch(actions.retrieveMaintenance(macAddress));
  // Waits for the first load, so a test starts with known counters and no such request under way.
  await soon(() => record()?.resultCode).toBe('0');
  return { appliance, macAddress, record };
}

afterEach(() => void vi.restoreAllMocks());

describe('counters', () => {
  // The columns are the type, the counter to reset, the counters that go to zero along with it,
  // and one that has to keep its count. For DW, resetting the spray arms clears the filter too but
  // not the limestone counter.
  test.each<[string, CounterName, CounterName[], CounterName?]>([
    ['WM', 'drawerCleaning', [], 'filterCleaning'],
    ['TD', 'filterCleaning', [], 'baseFilter'],
    ['DW', 'sprayArmsCleaning', ['filterCleaning'], 'limestoneCleaning'],
    ['HO', 'carbonFilter', [], 'filterCleaning'],
  ])('%s: a reset of %s shows, and leaves the others', async (type, name, along, untouched = name) => {
    // A successful reset of the open appliance navigates, which has no place in this test.
    vi.spyOn(NavigationService, 'navigate').mockReturnValue();
    const { appliance, record } = await open(type);
    const cleared = () => [name, ...along].map((each) => record()?.[each]?.count);
    // Makes sure that no count is zero beforehand; otherwise the check after the reset would prove
    // nothing.
    expect(cleared()).not.toContain(0);

    for (const action of resetActions(appliance, name)) world.store.dispatch(action);
    await soon(() => cleared().every((count) => count === 0)).toBe(true);
    expect(record()?.[untouched]?.count).toBeGreaterThan(0);
  });

  // The reset of a water filter is the one that leads to the dashboard. The same refrigerator with
  // another counter, and an oven without a counter name, go to the maintenance page.
  test.each([
    ['OV', undefined, 'Maintenance', {}],
    ['REF', 'coilCleaning', 'Maintenance', {}],
    [
      'REF',
      'waterFilter',
      'ApplianceDashboardWithTab',
      { resettedWaterFilterCounter: true, screen: 'ApplianceDashboard' },
    ],
  ])('%s: a reset of %s leads to %s', async (type, counterName, route, more) => {
    const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
    const { macAddress: applianceId } = await open(type);
    world.store.dispatch(actions.startResetCounterCleaningManteinance({ applianceId, counterName }));
    await soon(() => navigate.mock.calls.length).toBe(1);
    expect(navigate).toHaveBeenCalledWith(route, { navParams: { applianceId }, ...more });
  });

  // The three types send their reset to different paths, yet a refusal has to end in the same
  // flag.
  test.each<[string, CounterName, string]>([
    ['MW', 'cleaningCounter', 'maintenance-counter'],
    ['WD', 'drawerCleaning', 'reset-counter'],
    ['NC', 'filterCleaning', 'filter-cleaning'],
  ])('%s: a refused reset of %s is told and leads nowhere', async (type, name, path) => {
    const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
    const { appliance, record } = await open(type);
    await refuseNext(path);
    for (const action of resetActions(appliance, name)) world.store.dispatch(action);
    // Waiting for the failure first gives the next check its meaning: by then the answer has been
    // handled, and a navigation would have happened.
    await soon(() => record()?.hasChangeFailed).toBe(true);
    expect(navigate).not.toHaveBeenCalled();
  });

  // Two different actions finish a cleaning, one from the notifications slice and one from the
  // maintenance slice. Both requests match the path "schedule", so one fault fits both.
  test.each<[string, CounterName, (macAddress: string) => Action]>([
    [
      'WM',
      'filterCleaning',
      (applianceId) => notificationsSlice.actions.startFilterCleanCompletedClaim({ applianceId }),
    ],
    ['AS', 'coilCleaning', actions.putAsCleanCoilDustReminder],
  ])('%s: %s is reset after its cleaning in the help, and a failure shows an error', async (type, name, complete) => {
    const { macAddress, record } = await open(type);
    // The first try is refused and must leave the count above zero; the second, the same action,
    // brings it to zero.
    await refuseNext('schedule');
    world.store.dispatch(complete(macAddress));
    await soon(() => record()?.hasChangeFailed).toBe(true);
    expect(record()?.[name]?.count).toBeGreaterThan(0);

    world.store.dispatch(complete(macAddress));
    await soon(() => record()?.[name]?.count).toBe(0);
  });

  test('a notice says which appliance was cleaned, whichever is open', async () => {
    const { macAddress: applianceId, record } = await open('TD');
    expect(record()?.baseFilter?.count).toBeGreaterThan(0);
    // Makes DW the active appliance, so the reset can reach TD through the applianceId of the
    // payload alone.
    await open('DW');
    // The name in the notice isn't dispatched as it stands; openTypeOf gives the action type that
    // belongs to it.
    const type = openTypeOf({ type: 'REDUX_ACTION', actionName: 'maintenance/RESET_CLEANING_COUNTER_MAINTENANCE' })!;
    world.store.dispatch({ type, payload: { applianceId, counterName: 'baseFilter' } });
    await soon(() => record()?.baseFilter?.count).toBe(0);
  });

  test('the counters are read for their own type of appliance, whichever is open', async () => {
    const { macAddress } = await open('WC');
    await open('DW');
    // The spy is set after both loads and lets the call through, so it counts just the request
    // that follows.
    const read = vi.spyOn(AppliancesMicroservice, 'retrieveApplianceMaintenance');
    world.store.dispatch(actions.retrieveMaintenance(macAddress));
    await soon(() => read.mock.calls.length).toBe(1);
    // Type and address both belong to WC, although DW is the active appliance.
    expect(read).toHaveBeenCalledWith({ macAddress, applianceType: 'WC' });
  });

  test('a failed load keeps what is known', async () => {
    const { macAddress, record } = await open('WC');
    await refuseNext('maintenance-cycle');
    world.store.dispatch(actions.retrieveMaintenance(macAddress));
    await soon(() => record()?.hasLoadFailed).toBe(true);
    // The failure is stored while the loader is still held on, so both show at once. The total of
    // 365 comes from the first load and has to survive the failed one.
    expect(record()).toMatchObject({ loader: true, carbonFilter: { tot: 365 } });
    await soon(() => record()?.loader).toBe(false);
  });
});

test('tabs count as saved only when the cloud has them', async () => {
  const { macAddress, record } = await open('DW');
  // An answer that arrives but isn't the expected data has to count as a failure too: the stock
  // stays at 23 and nothing is reported as saved.
  await control('faults', { path: 'maintenance-tabs', answer: 'html' });
  world.store.dispatch(actions.sendTabs(60));
  await soon(record).toMatchObject({ tabs: 23, hasChangeFailed: true, isSavingTabs: false });
  // Cleared by hand, or the next poll would pass on this old failure before the second request is
  // answered.
  world.store.dispatch(actions.setHasChangeFailed({ macAddress, value: false }));

  await refuseNext('maintenance-tabs');
  world.store.dispatch(actions.sendTabs(60));
  await soon(record).toMatchObject({ hasChangeFailed: true, isSavingTabs: false });
  expect(record()).toMatchObject({ tabs: 23, isShowToastSuccessfullyTabs: false });

  // Sends 50 and 60 in a row and opens another appliance at once. The results still have to reach
  // the dishwasher: 60 stays, and the saving flag goes off again.
  world.store.dispatch(actions.sendTabs(50));
  world.store.dispatch(actions.sendTabs(60));
  await open('WD');
  await soon(record).toMatchObject({ tabs: 60, isShowToastSuccessfullyTabs: true, isSavingTabs: false });
});

test('a check-up that a notice asks for stays due until a later one has run', async () => {
  const { macAddress, record } = await open('WM');
  const type = 'maintenance/SET_CHECKUP_REQUIRED';
  // This action name is already the type to dispatch, so it maps to itself.
  expect(openTypeOf({ type: 'REDUX_ACTION', actionName: type })).toBe(type);
  world.store.dispatch({ type, payload: { macAddress, value: true } });
  await soon(() => record()?.checkupRequired).toBe(true);

  // Stores a check-up that ran the given number of milliseconds from now: -60_000 is a minute
  // before the request, 60_000 a minute after it.
  const ranAt = (offset: number) =>
    actions.storeMaintenance({ macAddress, payload: { lastCheckup: new Date(Date.now() + offset).toISOString() } });
  // An earlier check-up doesn't settle the request, so the flag has to survive it.
  world.store.dispatch(ranAt(-60_000));
  // As after a restart.
  world.store.dispatch(actions.storeCheckupRequired({ macAddress, value: false }));
  // The flag in the store is false at this point, so true can come back only from what was kept in
  // storage.
  world.store.dispatch(actions.retrieveCheckupRequired(macAddress));
  await soon(() => record()?.checkupRequired).toBe(true);
  // Storage keeps the flag as text under a key for each appliance, so "false" is a stored value
  // and not a missing one.
  expect(await storage.getItem(`@checkup_required_${macAddress}`)).toBe('true');

  // A check-up after the request settles it, in the store and in storage alike.
  world.store.dispatch(ranAt(60_000));
  await soon(() => record()?.checkupRequired).toBe(false);
  expect(await storage.getItem(`@checkup_required_${macAddress}`)).toBe('false');
});

test('only a smart check-up that the cloud has noted gets a time', async () => {
  const { macAddress } = await open('REF');
  const lastCheckUp = () => appliancesSlice.selectors.getAppliance(state(), macAddress)?.lastCheckUp;
  // Wrapped in sendChange, the dispatch gives a promise that tells whether the change went
  // through.
  const run = () => world.store.dispatch(sendChange(refrigeratorSlice.actions.startSmartCheckUp()));
  const before = lastCheckUp();

  await refuseNext('parameters');
  expect(await run()).toBe(false);
  // The refused check-up must not leave a time behind, so the old value stands.
  expect(lastCheckUp()).toBe(before);
  expect(await run()).toBe(true);
  // A missing time fails here as well: parsing the empty text gives NaN, which isn't less than
  // 10_000.
  expect(Date.now() - Date.parse(lastCheckUp() ?? '')).toBeLessThan(10_000);

  // A list that was read before doesn't know it yet.
  const { answered, release } = holdBack('GET commands/appliance');
  world.store.dispatch(appliancesSlice.actions.retrieveAppliances());
  // The answer has to exist before the next check-up starts; otherwise the list could already
  // contain the new time and the test would show nothing.
  await vi.waitFor(() => expect(answered).toHaveBeenCalledOnce());
  const previous = lastCheckUp();
  world.store.dispatch(refrigeratorSlice.actions.startSmartCheckUp());
  // Waits for the new time while the older list is still held back.
  await soon(lastCheckUp).not.toBe(previous);
  const latest = lastCheckUp();
  release();
  // The loader goes off after the late list has been handled, so the comparison below sees its
  // effect: the newer time must not be overwritten by the older list.
  await soon(() => loadersSlice.selectors.getLoader(state(), 'retrieveAppliances')).toBe(false);
  expect(lastCheckUp()).toBe(latest);
});
