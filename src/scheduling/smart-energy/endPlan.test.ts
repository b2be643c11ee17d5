/*
 * Checks how energy plans are ended, replaced and read back when requests fail, lose their answer
 * or overlap with a change. The tests run the real store against the cloud from withCloud, either
 * setting faults there or replacing the read method of SmartgridMicroservice. Requests finish on
 * their own time, so each step waits for the state it needs before the next one begins.
 */
import { firstValueFrom, of, tap, throwError } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { noteChange } from '@/app/frame/unlessChanged';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { appState } from '@/platform/app-state/appState';
import { SmartgridMicroservice } from '@/services/clients/SmartgridMicroservice';
import { HttpFailure } from '@/services/HttpFailure';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { withCloud } from '../../../cloud/test/withCloud';
import { endPlan } from './endPlan';
import { smartGridOptionsOf } from './model/setSmartGridOptionsFunction';
import { usePlanChange } from './usePlanChange';

const world = withCloud();
const { actions, selectors } = configSlice;
/**
 * Read afresh on each call, since a kept state object wouldn't show later changes.
 */
const state = () => world.store.getState();

test('a plan that couldn’t be ended is shown, but not one that was ended without an answer', async () => {
  const { macAddress } = world.applianceOf('AC');
  const form = { programName: 'PROGRAMS.AC.IOT_HEAT' };
  const plan = smartGridOptionsOf({ macAddress, applianceTypeName: 'AC' }, undefined, form, 'Edison', true);
  // Looks at the stored toggle itself, so a refusal and a plan that is still on can be checked
  // separately.
  const isOn = () => selectors.getAllSmartGridOptions(state())?.[macAddress]?.toggleFeature === ToggleFeature.ENABLE;
  world.store.dispatch(actions.storeLinkedEnergyProvider({ providerName: 'Edison' }));
  world.store.dispatch(actions.sendSmartGridOptions(plan));
  await vi.waitFor(() => expect(isOn()).toBe(true));
  // The first request has to be over before a fault is set, or the fault could hit the sending of
  // the plan instead of its end.
  await vi.waitFor(() => expect(selectors.getSmartSolarLoader(state())).toBe(false));

  // A plain refusal: the plan stays on, and the appliance is marked as refused.
  await world.control('faults', { path: 'smartgrid/options', isChange: true, status: 500 });
  world.store.dispatch(endPlan(plan));
  await vi.waitFor(() => expect(selectors.isSmartGridRefused(state(), macAddress)).toBe(true));
  expect(isOn()).toBe(true);

  // Here the answer is lost although the change was made. Reading the plan again shows it as off,
  // so the mark from the first attempt has to be gone as well.
  await world.control('faults', { path: 'smartgrid/options', isChange: true, answer: 'cut' });
  world.store.dispatch(endPlan(plan));
  await vi.waitFor(() => expect(isOn()).toBe(false));
  expect(selectors.isSmartGridRefused(state(), macAddress)).toBe(false);
  expect(appliancesSlice.selectors.getStatusOf(state(), macAddress)).not.toBe('SCHEDULED');
});

test('a plan with the second provider is found, and ends before one with the first begins', async () => {
  const { macAddress } = world.applianceOf('HW');
  const form = { programName: 'PROGRAMS.HW.ELEC' };
  const planWith = (provider: string) =>
    smartGridOptionsOf({ macAddress, applianceTypeName: 'HW' }, undefined, form, provider, true);
  const known = () => selectors.getSmartGridPlan(state(), macAddress)?.provider;
  // Asks the service directly, past the store, to see what is kept for one provider.
  const kept = async (provider: string) =>
    (await firstValueFrom(SmartgridMicroservice.retrieveSmartGridOptions({ macAddress, provider }))).data.payload;
  // Waiting for each name to be last in the list fixes the order: Edison first, EDF second.
  for (const providerName of ['Edison', 'EDF']) {
    world.store.dispatch(actions.storeLinkedEnergyProvider({ providerName }));
    await vi.waitFor(() => expect(selectors.getSmartSolar(state())?.providers.at(-1)?.name).toBe(providerName));
  }
  // Sent past the store, so the store can learn of this plan only by reading it.
  await firstValueFrom(SmartgridMicroservice.setScheduleCommandOptions(planWith('EDF')));

  // The real method is kept before the spy replaces it, so that the provider that isn't down can
  // still answer.
  const ask = SmartgridMicroservice.retrieveSmartGridOptions;
  const asked = vi.spyOn(SmartgridMicroservice, 'retrieveSmartGridOptions');
  const readWithout = (provider: string) => {
    const failure = throwError(() => new Error('This provider is down'));
    asked.mockImplementation((wanted) => (wanted.provider === provider ? failure : ask(wanted)));
    world.store.dispatch(actions.retrieveSmartGridOptions({ macAddress, provider: 'Edison' }));
  };
  // With Edison down, the plan found at EDF is enough for the reading to count as complete.
  readWithout('Edison');
  await vi.waitFor(() => expect([known(), selectors.isSmartGridRead(state(), macAddress)]).toEqual(['EDF', true]));
  // With EDF down, the plan known from before stays, but the reading no longer counts as complete.
  readWithout('EDF');
  await vi.waitFor(() => expect([known(), selectors.isSmartGridRead(state(), macAddress)]).toEqual(['EDF', false]));
  asked.mockRestore();

  // The former plan is still going to start the appliance.
  await world.control('faults', { path: 'smartgrid/options', isChange: true, status: 500 });
  // EDF's plan can't be ended now, so the submit has to leave the appliance marked as refused.
  valueOnce(world.store, usePlanChange).submit(planWith('Edison'));
  await vi.waitFor(() => expect(selectors.isSmartGridRefused(state(), macAddress)).toBe(true));

  // The spy catches the callback that the submit registers with appState, so the test can call it
  // itself.
  const leave = vi.spyOn(appState, 'subscribe');
  valueOnce(world.store, usePlanChange).submit(planWith('Edison'));
  await vi.waitFor(() => expect(leave).toHaveBeenCalled());
  // Calls the latest registered callback with false, after which the plan with Edison has to
  // become the known one.
  leave.mock.lastCall![0](false);
  await vi.waitFor(() => expect(known()).toBe('Edison'));
  // The former plan must be off in both places: its toggle and its scheduled command.
  const ended = { toggleFeature: ToggleFeature.DISABLE, scheduledCommand: { isActive: false } };
  expect(await kept('EDF')).toMatchObject(ended);
});

test('where the provider doesn’t know an appliance, it has no plan; a failure leaves that open', async () => {
  const { macAddress } = world.applianceOf('WM');
  const asked = vi.spyOn(SmartgridMicroservice, 'retrieveSmartGridOptions');
  // The 500 comes last, so its false also shows that an earlier completed reading is withdrawn.
  for (const [status, isRead] of [
    [400, true],
    [403, true],
    [500, false],
  ] as const) {
    asked.mockReturnValue(throwError(() => new HttpFailure('Refused', { response: { status, data: null } })));
    world.store.dispatch(actions.retrieveSmartGridOptions({ macAddress, provider: 'Edison' }));
    await vi.waitFor(() => expect(selectors.isSmartGridRead(state(), macAddress)).toBe(isRead));
  }
  asked.mockRestore();
});

test('when a plan ends while it’s being read, a provider that was down at first is asked again too', async () => {
  const { macAddress } = world.applianceOf('HW');
  const plan = smartGridOptionsOf({ macAddress, applianceTypeName: 'HW' }, undefined, {}, 'Edison', true);
  const ended = { ...plan, toggleFeature: ToggleFeature.DISABLE };
  const answerWith = (payload: typeof plan) => of({ status: 200, data: { payload } });
  // The two single answers are used first: a failure, then the plan as still on, with noteChange
  // called while that answer passes through. Later calls get the ended plan.
  const asked = vi
    .spyOn(SmartgridMicroservice, 'retrieveSmartGridOptions')
    .mockImplementation(() => answerWith(ended))
    .mockReturnValueOnce(throwError(() => new Error('This provider is down')))
    .mockReturnValueOnce(answerWith(plan).pipe(tap(noteChange)));
  // The plan is stored beforehand, so finding none at the end proves that the reading removed it.
  world.store.dispatch(actions.storeSmartGridOptions(plan));
  world.store.dispatch(actions.retrieveSmartGridOptions({ macAddress, provider: 'Edison' }));
  await vi.waitFor(() => expect(selectors.getSmartGridPlan(state(), macAddress)).toBeUndefined());
  asked.mockRestore();
});
