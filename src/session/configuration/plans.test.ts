/*
 * Checks that the status of laundry appliances in the store follows their smart-energy plans,
 * against a test cloud. `world` holds the store, the appliances and a `control` function that
 * moves the cloud's clock, drops the live connection or changes an appliance. Plans are made
 * through the store, or by calling the service directly where another phone is meant. Answers
 * arrive asynchronously, so the tests wait for a state and don't expect it at once. The last two
 * tests replace the service's read with a mock, to decide when and how it answers.
 */
import { firstValueFrom, Subject, throwError } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { timeOfDay } from '@/app/core/dates';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withWindow } from '@/scheduling/smart-energy/model/planForm';
import { smartGridOptionsOf } from '@/scheduling/smart-energy/model/setSmartGridOptionsFunction';
import { SmartgridMicroservice } from '@/services/clients/SmartgridMicroservice';
import { HttpFailure } from '@/services/HttpFailure';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { withCloud } from '../../../cloud/test/withCloud';

const world = withCloud();
const state = () => world.store.getState();
const { actions } = configSlice;

/** Lets the washer-dryer wait for cheap energy, from in 5 to in 15 minutes. */
async function plan() {
  const { macAddress } = world.applianceOf('WD');
  // The window is reckoned from the cloud's clock, because that is the clock the test later moves.
  // If it says 12:00, the plan may run from 12:05 to 12:15.
  const now = Date.parse((await world.control<{ now: string }>('clock')).now);
  world.store.dispatch(actions.storeLinkedEnergyProvider({ providerName: 'EDISON' }));
  const window = { start: timeOfDay(now + 5 * 60_000), end: timeOfDay(now + 15 * 60_000) };
  const form = { programName: 'PROGRAMS.WM_WD.MIXED', ...withWindow(window) };
  const options = smartGridOptionsOf({ macAddress, applianceTypeName: 'WD' }, undefined, form, 'EDISON', true);
  // The options are sent only after the linked provider has arrived in the state.
  await vi.waitFor(() => expect(configSlice.selectors.getSmartSolar(state())?.count).toBe(1));
  world.store.dispatch(actions.sendSmartGridOptions(options));
  const status = () => appliancesSlice.selectors.getStatusOf(state(), macAddress);
  await vi.waitFor(() => expect(status()).toBe('SCHEDULED'));
  // Without this wait, a test could drop the connection or move the clock before the app is
  // listening at all.
  await vi.waitUntil(() => liveSlice.selectors.isLive(state()));
  // `status` is a function, so that callers read the store anew each time and don't keep the value
  // 'SCHEDULED'.
  return { macAddress, status };
}

test.each([
  ['nobody was listening', true],
  ['the app was open', false],
])('after a plan has run while %s, its appliance is ready', async (_, isAway) => {
  const { macAddress, status } = await plan();
  // While the connection is down, the clock passes the whole window, so the app gets no live
  // message about the start and must find out after it's back.
  if (isAway) await world.control('mqtt/drop', { awayMs: 1500 });
  // 20 minutes go past the end of the window, which closes after 15.
  await world.control('clock', { minutes: 20 });
  // Asks the cloud for the appliance's own mode, not the store, to be sure that the plan has
  // really started there before it's ended.
  const phase = () => world.control<{ status: { machMode: string } }>(`appliances/${macAddress}`);
  await vi.waitFor(async () => expect((await phase()).status.machMode).toBe('2'));
  // An open app must first show that the plan has begun. One that was away may miss this, so for
  // it the condition holds at once.
  await vi.waitUntil(() => isAway || status() !== 'SCHEDULED');
  await world.control(`appliances/${macAddress}/status`, { machMode: '1', prPhase: '0', remainingTimeMM: '0' });
  // The default limit of one second would be shorter than the absence of 1.5 seconds, after which
  // the app must still reconnect and read.
  await vi.waitFor(() => expect(status()).toBe('READY'), 8000);
});

test('a plan that another phone makes for a dryer is known at home, from the start and after an absence', async () => {
  const { macAddress } = world.applianceOf('TD');
  const status = () => appliancesSlice.selectors.getStatusOf(state(), macAddress);
  const form = { programName: 'PROGRAMS.TD.COTTON' };
  world.store.dispatch(actions.storeLinkedEnergyProvider({ providerName: 'EDISON' }));
  // Each step expects the opposite of the step before, so a status left over from the previous one
  // can't satisfy it. The first read is the one at the start, the others are those after an
  // absence.
  for (const [read, isOn] of [
    [actions.retrieveSmartSolar, true],
    [liveSlice.actions.readPlansAgain, false],
    [liveSlice.actions.readPlansAgain, true],
  ] as const) {
    const options = smartGridOptionsOf({ macAddress, applianceTypeName: 'TD' }, undefined, form, 'EDISON', isOn);
    // Calling the service directly leaves the store unaware of the change, just as when another
    // phone makes it. Only the read dispatched next can bring it in.
    await firstValueFrom(SmartgridMicroservice.setScheduleCommandOptions(options));
    world.store.dispatch(read());
    await vi.waitFor(() => expect(status()).toBe(isOn ? 'SCHEDULED' : 'READY'));
  }
});

test('a laundry centre’s dryer, while it’s in sight, waits as long as the plan of any phone is its own', async () => {
  const { macAddress } = world.applianceOf('LC');
  world.store.dispatch(appliancesSlice.actions.setApplianceUnitName({ macAddress, unitName: 'TD' }));
  world.store.dispatch(actions.storeLinkedEnergyProvider({ providerName: 'EDISON' }));
  await vi.waitFor(() => expect(configSlice.selectors.getSmartSolar(state())?.count).toBe(1));
  // Both units share one address, so the plan's program tells whose plan it is. The dryer is in
  // sight: a cotton plan for TD makes it 'SCHEDULED', while in the last row a plan is on, but for
  // a washing program, and the dryer stays 'READY'. The second row switches the plan off.
  for (const [programName, isOn, status] of [
    ['PROGRAMS.TD.COTTON', true, 'SCHEDULED'],
    ['PROGRAMS.WM_WD.MIXED', false, 'READY'],
    ['PROGRAMS.TD.COTTON', true, 'SCHEDULED'],
    ['PROGRAMS.WM_WD.MIXED', true, 'READY'],
  ] as const) {
    const form = { programName };
    const options = smartGridOptionsOf({ macAddress, applianceTypeName: 'LC' }, undefined, form, 'EDISON', isOn);
    await firstValueFrom(SmartgridMicroservice.setScheduleCommandOptions(options));
    world.store.dispatch(liveSlice.actions.readPlansAgain());
    await vi.waitFor(() => expect(appliancesSlice.selectors.getStatusOf(state(), macAddress)).toBe(status));
  }
});

test('the plan of an open page is asked for at once, while those of all other laundry appliances are still on their way', async () => {
  const { macAddress } = world.applianceOf('TD');
  // Emits nothing until it's completed at the end, so every read started before then stays
  // unanswered.
  const late = new Subject<never>();
  const asked = vi.spyOn(SmartgridMicroservice, 'retrieveSmartGridOptions').mockReturnValue(late);
  onTestFinished(() => asked.mockRestore());
  world.store.dispatch(actions.storeSmartSolar({ count: 1, providers: [{ name: 'EDISON' }] }));
  // The page's request must come after the background reads have begun, or the test wouldn't show
  // that it overtakes them.
  await vi.waitFor(() => expect(asked).toHaveBeenCalled());
  world.store.dispatch(actions.retrieveSmartGridOptions({ macAddress, provider: 'EDISON' }));
  // There is deliberately no waiting here: the call must have been made during the dispatch
  // itself.
  expect(asked).toHaveBeenCalledWith({ macAddress, provider: 'EDISON' });
  late.complete();
});

test('where the service refuses to tell of a plan, there is none only if no provider is linked', async () => {
  const { macAddress } = world.applianceOf('TD');
  const refusal = new HttpFailure('Refused', { response: { status: 403, data: null } });
  const asked = vi.spyOn(SmartgridMicroservice, 'retrieveSmartGridOptions').mockReturnValue(throwError(() => refusal));
  onTestFinished(() => asked.mockRestore());
  const { getSmartGridPlan, isSmartGridRead } = configSlice.selectors;
  const options = { macAddress, provider: 'EDISON', toggleFeature: ToggleFeature.ENABLE };
  for (const providers of [[{ name: 'EDISON' }], []]) {
    // A plan is stored and marked as unread before each round. The wait below then proves that a
    // new read has ended, and the plan's presence shows what the refusal did to it.
    world.store.dispatch(actions.storeSmartGridOptions(options));
    world.store.dispatch(actions.setSmartGridRead({ macAddress, isRead: false }));
    world.store.dispatch(actions.storeSmartSolar({ count: providers.length, providers }));
    await vi.waitFor(() => expect(isSmartGridRead(state(), macAddress)).toBe(true));
    // With one provider the refusal says nothing about the plan, so it's kept (1 > 0). With none
    // linked there can't be one, and it's removed.
    expect(!!getSmartGridPlan(state(), macAddress)).toBe(providers.length > 0);
  }
});
