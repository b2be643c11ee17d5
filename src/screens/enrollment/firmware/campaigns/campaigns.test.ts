/*
 * Runs the campaign epics in a real store against a mocked cloud service and a fake clock. A test
 * sets what the service lists, dispatches an action, moves the clock and reads the result through
 * selectors. The mocked answers arrive synchronously, so the waiting comes from the epics' own
 * delays and polling. The store is created anew for each test, and once more within a test that
 * plays a restart of the app.
 */
import { of, throwError } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rehydrate } from '@/app/core/persistedState';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import type { Appliance } from '@/appliances/model/Appliance';
import { runsProgram } from '@/appliances/model/phases/runsProgram';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { isBusy } from '@/appliances/state/isBusy';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { appState } from '@/platform/app-state/appState';
import { httpClients } from '@/services/httpClients';
import { getActiveOtaCampaigns, isActiveUpdating } from '../../state/campaigns';
import { otaSlice } from '../../state/otaSlice';
import { getMayBeInstalling } from '../local/state/getMayBeInstalling';
import { campaignEpics } from './campaignEpics';

// Vitest hoists this above the imports. That matters because the epics take the client from
// `httpClients` when their module loads.
vi.mock('@/services/httpClients', () => ({
  httpClients: {
    otaMicroservice: { retrieveActiveOtaCampaigns: vi.fn<() => void>(), updateOtaFirmware: vi.fn<() => void>() },
  },
}));

/**
 * Collects the listeners so that a test can play a return to the app. Unsubscribing does nothing,
 * so they stay in the list.
 */
const returns: ((isActive: boolean) => void)[] = [];
vi.spyOn(appState, 'subscribe').mockImplementation((listener) => {
  returns.push(listener);
  return () => {};
});

const { actions } = otaSlice;
const client = vi.mocked(httpClients.otaMicroservice);
const job = (state: string) => ({ jobId: 'j1', macAddress: 'aa', state, targetfwversion: '2.4.0' });
/**
 * Sets the answer for all requests from now on, with one job per state. Without arguments the list
 * is empty.
 */
const cloudLists = (...states: string[]) =>
  client.retrieveActiveOtaCampaigns.mockReturnValue(of({ status: 200, data: { payload: states.map(job) } }));

/**
 * Replaced by `openApp`, which is why the helpers below read it at each call.
 */
let store: KuvStore;
const ota = () => otaSlice.select(store.getState());
const told = () => otaSlice.selectors.getOutcomeOf(store.getState(), 'aa');

function openApp() {
  store = createKuvStore();
  store.register([{ name: 'test', slices: [otaSlice, appliancesSlice, demoSlice], epics: campaignEpics }]);
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('aa'));
}

beforeEach(() => {
  // Comes before the store is created, so that nothing the epics start runs on the real clock.
  vi.useFakeTimers();
  openApp();
});

afterEach(() => {
  // Leaves the current store without a campaign for this appliance, so a poll that is still
  // subscribed would end at its next signal.
  store.dispatch(actions.removeActiveOtaCampaign('aa'));
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * Takes effect before it returns. Success turns the campaign into a running one that starts now. A
 * refusal leaves it available, sets the failure flag and requests the list at once, so
 * `cloudLists` must be called before if that answer matters.
 */
function start(success: boolean) {
  client.updateOtaFirmware.mockReturnValue(of({ status: 200, data: { success } }));
  store.dispatch(actions.setActiveOtaCampaign({ ...job('QUEUED'), otaUpdate: 'AVAILABLE' }));
  store.dispatch(actions.updateOtaFirmware({ jobId: 'j1', applianceId: 'aa' }));
}

test('a check takes its time, and finds the first update that is open', () => {
  cloudLists('SUCCEEDED', 'QUEUED');
  store.dispatch(actions.checkActiveOtaCampaigns('aa'));
  // The answer is held for 5000 ms: one millisecond earlier the loader is still on. The finished
  // job is passed over for the queued one.
  vi.advanceTimersByTime(4999);
  expect(ota().loaders.otaUpdateLoader).toBe(true);
  vi.advanceTimersByTime(1);
  expect(getActiveOtaCampaigns(store.getState())?.otaUpdate).toBe('AVAILABLE');
});

test('a failed check isn\'t taken for "up to date", and a refused start isn\'t taken for one that runs', () => {
  // RxJS delays values but not errors, so the failure is in the store without moving the clock.
  client.retrieveActiveOtaCampaigns.mockReturnValue(throwError(() => new Error('offline')));
  store.dispatch(actions.checkActiveOtaCampaigns('aa'));
  const failed = { hasRequestFailed: true, loaders: { otaUpdateLoader: false } };
  expect(ota()).toMatchObject({ ...failed, toasts: { noUpdateAvailableToast: false } });
  start(false);
  expect(ota()).toMatchObject({ ...failed, activeOtaCampaigns: { aa: { otaUpdate: 'AVAILABLE' } } });
});

test('an update that has started although the answer says otherwise is followed', () => {
  cloudLists('IN_PROGRESS');
  start(false);
  // The reload after the refusal has already found the update running. The first poll, five
  // seconds later, gets this list.
  cloudLists('SUCCEEDED');
  vi.advanceTimersByTime(5000);
  expect(told()).toBe('INSTALLED');
});

// The toast holds the address of the appliance whose update succeeded, and is false otherwise. A
// success listed together with a failure counts as neither.
test.each([
  ['SUCCEEDED', 'INSTALLED', 'aa'],
  ['FAILED', 'FAILED', false],
  ['TIMED_OUT', 'UNCONFIRMED', false],
  ['SUCCEEDED and FAILED', 'UNCONFIRMED', false],
  // Words that the app's table lacks.
  ['COMPLETED', 'INSTALLED', 'aa'],
  ['ABORTED', 'UNCONFIRMED', false],
])('an update is followed until it has %s', (end, outcome, updateCompletedToast) => {
  start(true);
  cloudLists('IN_PROGRESS');
  // Polling every 5 seconds, this leaves room for four requests before the list changes.
  vi.advanceTimersByTime(20_000);
  cloudLists(...end.split(' and '));
  vi.advanceTimersByTime(20_000);
  expect([told(), ota().toasts.updateCompletedToast]).toEqual([outcome, updateCompletedToast]);
  // No timer may be left: the poll ends itself at the first tick that finds nothing updating.
  expect([getActiveOtaCampaigns(store.getState()), vi.getTimerCount()]).toEqual([undefined, 0]);

  // The next one is withdrawn before it has begun.
  for (const states of [['QUEUED'], []]) {
    cloudLists(...states);
    store.dispatch(actions.retrieveActiveOtaCampaigns('aa'));
  }
  // The withdrawn update has no outcome, and that of the one before must not come back.
  expect(told()).toBeUndefined();
});

// The rows mark the limits: a running update is in doubt at 14 minutes but no longer at 15, and a
// timed-out one is out of doubt after a day.
test.each([
  ['IN_PROGRESS', 14, true],
  ['IN_PROGRESS', 15, false],
  // A state that the app doesn't know.
  ['REBOOTING', 14, true],
  ['TIMED_OUT', 14, true],
  ['TIMED_OUT', 24 * 60, false],
  ['FAILED', 14, false],
])('an update that is %s after %d minutes may still be installing: %s', (end, minutes, mayBeInstalling) => {
  start(true);
  // Moves the clock without firing timers, so no poll comes in between and the request below is
  // the first to see the new time.
  vi.setSystemTime(Date.now() + minutes * 60_000);
  cloudLists(end);
  store.dispatch(actions.retrieveActiveOtaCampaigns('aa'));
  // The second address makes sure that the doubt stays with the appliance that was updated.
  const inDoubt = ['aa', 'bb'].filter((macAddress) => getMayBeInstalling(store.getState(), { macAddress }));
  expect(inDoubt).toEqual(mayBeInstalling ? ['aa'] : []);
});

test('a started update that the service still calls queued is offered again after ten minutes, not before', () => {
  start(true);
  cloudLists('QUEUED');
  // The service's "queued" is overruled at minute 9 and believed at minute 11.
  vi.advanceTimersByTime(9 * 60_000);
  expect(getActiveOtaCampaigns(store.getState())?.otaUpdate).toBe('IN_PROCESSING');
  vi.advanceTimersByTime(2 * 60_000);
  expect(getActiveOtaCampaigns(store.getState())?.otaUpdate).toBe('AVAILABLE');

  // Only now the appliance has fetched it.
  cloudLists('IN_PROGRESS');
  store.dispatch(actions.retrieveActiveOtaCampaigns('aa'));
  // This is minute 20 after the start but only 9 after the update was first seen running. Both
  // results are true only if the time is counted anew from minute 11.
  vi.advanceTimersByTime(9 * 60_000);
  expect([isActiveUpdating(store.getState()), getMayBeInstalling(store.getState(), { macAddress: 'aa' })]).toEqual([
    true,
    true,
  ]);
});

test('an update that never ends is asked for once a minute and at a return, and not in the background', () => {
  start(true);
  cloudLists('IN_PROGRESS');
  // Gets past the time in which an update is polled at every tick.
  vi.advanceTimersByTime(10 * 60_000);
  const requestsIn = (ms: number) => {
    // Forgets the calls but keeps the answer set by `cloudLists`.
    client.retrieveActiveOtaCampaigns.mockClear();
    vi.advanceTimersByTime(ms);
    return client.retrieveActiveOtaCampaigns.mock.calls.length;
  };
  // From now on only every twelfth tick asks: 12 × 5 s is a minute, so ten minutes make 10
  // requests instead of 120.
  expect(requestsIn(10 * 60_000)).toBe(10);
  const isActive = vi.spyOn(appState, 'isActive').mockReturnValue(false);
  // Ticks in the background are skipped but don't end the poll, so the return below still finds it
  // alive.
  expect(requestsIn(10 * 60_000)).toBe(0);
  isActive.mockReturnValue(true);
  for (const tell of returns) tell(true);
  expect(client.retrieveActiveOtaCampaigns).toHaveBeenCalledOnce();
});

test('an update that never ends holds back a start for ten minutes, also if the app is opened anew meanwhile', () => {
  cloudLists('IN_PROGRESS');
  const isHeldBack = () => isActiveUpdating(store.getState());
  store.dispatch(actions.retrieveActiveOtaCampaigns('aa'));
  vi.advanceTimersByTime(9 * 60_000);
  expect(isHeldBack()).toBe(true);
  const { lastRunning } = ota();
  openApp();
  // Only the remembered start is brought back. The campaign itself has to come from the check that
  // follows.
  store.dispatch({ type: rehydrate.type, payload: { ota: { lastRunning } } });
  store.dispatch(actions.checkActiveOtaCampaigns('aa'));
  vi.advanceTimersByTime(5000);
  expect(isHeldBack()).toBe(true);
  // The check ended at 9 minutes and 5 seconds after the first sight of the update, so this
  // reaches 10:05. Had the restart begun a new count, the start would still be held back.
  vi.advanceTimersByTime(60_000);
  expect(isHeldBack()).toBe(false);
});

test.each([
  ['WAITING', 'AVAILABLE'],
  ['IN_PROCESS', 'IN_PROGRESS'],
])('an update in the unknown state %s counts as %s', (unknown, otaUpdate) => {
  cloudLists(unknown);
  store.dispatch(actions.retrieveActiveOtaCampaigns('aa'));
  expect(getActiveOtaCampaigns(store.getState())?.otaUpdate).toBe(otaUpdate);
});

test('an announced update is known without a restart', () => {
  cloudLists('QUEUED');
  const confirmAction = { type: 'IN_APP_SCREEN', screen: 'NewOtaCampaignCheck' };
  store.dispatch(notificationsSlice.actions.storeActiveNotification({ type: 'X', macAddress: 'aa', confirmAction }));
  // The same hold of ten seconds as for status messages. An announcement that leads to another
  // screen wouldn't cause a request.
  vi.advanceTimersByTime(10_000);
  expect(getActiveOtaCampaigns(store.getState())?.otaUpdate).toBe('AVAILABLE');
});

test('status messages count after ten seconds, also behind one without a list', () => {
  cloudLists();
  // Has no version to store, but still waits its ten seconds. The second message must neither
  // replace it nor queue up behind it.
  store.dispatch(actions.setOtaExecutionStatus({ macAddress: 'bb' }));
  store.dispatch(actions.setOtaExecutionStatus({ macAddress: 'aa', data: [{ targetfwversion: '3.0.0' }] }));
  vi.advanceTimersByTime(9999);
  expect(ota().lastFwVersion).toEqual({});
  vi.advanceTimersByTime(1);
  expect(ota().lastFwVersion).toEqual({ aa: '3.0.0' });
});

// Type and phase count together: HEATING makes an IH wait but not an HW.
test.each([
  ['WM', 'RINSE', true],
  ['DW', 'SCHEDULED', true],
  ['WM', 'KEEP_FRESH_MODE', false],
  ['TD', 'TUMBLING_TD', false],
  ['OV', 'PREHEATING', true],
  ['OV', 'READY', false],
  ['IH', 'HEATING', true],
  ['HW', 'HEATING', false],
  ['REF', 'READY', false],
] as const)('an update of a %s in the phase %s waits: %s', (type, phase, waits) => {
  expect(runsProgram(type, phase)).toBe(waits);
});

test('a laundry centre whose dryer is at work waits too, while its washer is looked at', () => {
  const parameters = { WMmachMode: { parNewVal: '1' }, TDmachMode: { parNewVal: '2' }, TDprPhase: { parNewVal: '2' } };
  const centre = { macAddress: 'aa', applianceTypeName: 'LC', unitName: 'WM', lastShadow: { parameters } } as Appliance;
  // Stores the appliance under the active address before asking, so each call judges the
  // parameters it was given.
  const waits = (appliance: Appliance) => {
    store.dispatch(appliancesSlice.actions.storeAppliances([appliance]));
    return isBusy(store.getState(), 'aa');
  };
  expect(waits(centre)).toBe(true);
  // With the dryer's parameters gone, the washer's unchanged mode alone doesn't make it wait.
  expect(waits({ ...centre, lastShadow: { parameters: { WMmachMode: { parNewVal: '1' } } } } as Appliance)).toBe(false);
});
