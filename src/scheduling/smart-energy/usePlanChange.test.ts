/*
 * Runs the `submit` of `usePlanChange` against a real store, while spies on
 * `SmartgridMicroservice` answer in place of the service. The cases press, wait for the
 * asynchronous save, and then compare the calls sent with the plan or the refusal that
 * `configSlice` holds. A press calls `valueOnce` anew, so what one press has learned reaches the
 * next through the store. The tests share their spies and don't restore them, so counts are
 * cleared where an earlier test could add to them.
 */
import { NEVER, of, throwError } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { authSlice } from '@/account/state/authSlice';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { appState } from '@/platform/app-state/appState';
import { SmartgridMicroservice } from '@/services/clients/SmartgridMicroservice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { session } from '@/session/register';
import { smartGridOptionsOf } from './model/setSmartGridOptionsFunction';
import { usePlanChange } from './usePlanChange';

const accepted = () => of({ status: 200, data: { payload: undefined } });
const refused = () => throwError(() => new Error('cut'));

test('a new plan’s options follow its accepted command, and the dashboard tells a failure after the page was left', async () => {
  const store = createKuvStore();
  store.register([frame, session, { name: 'test', slices: [authSlice, demoSlice, appliancesSlice] }]);
  const plan = { macAddress: 'a', provider: 'EDF', toggleFeature: ToggleFeature.ENABLE };
  const isRefused = () => configSlice.selectors.isSmartGridRefused(store.getState(), 'a');
  // Nothing is drawn, as if the page had been left.
  const submit = () => valueOnce(store, usePlanChange).submit(plan);
  // Only the first command fails. `create` then has to stop before the options.
  const command = vi.spyOn(SmartgridMicroservice, 'setScheduleCommand').mockImplementationOnce(refused);
  const options = vi.spyOn(SmartgridMicroservice, 'setScheduleCommandOptions').mockImplementation(accepted);
  vi.spyOn(SmartgridMicroservice, 'retrieveSmartGridOptions').mockImplementation(refused);
  submit();
  // A macrotask lets the pending promise callbacks run first, so that zero calls to `options`
  // means stopped, not merely late.
  await new Promise((resolve) => setTimeout(resolve));
  expect([command.mock.calls.length, options.mock.calls.length]).toEqual([1, 0]);

  command.mockImplementation(accepted);
  // Spied on only now, so that the wait below can't be met by a subscription from the first press.
  const leave = vi.spyOn(appState, 'subscribe');
  submit();
  await vi.waitFor(() => expect(leave).toHaveBeenCalled());
  expect(options).not.toHaveBeenCalled();
  // Hands `false` to the latest listener. The options, held back until here, go out after it.
  leave.mock.lastCall![0](false);
  await vi.waitFor(() =>
    expect(configSlice.selectors.getAllSmartGridOptions(store.getState())).toMatchObject({ a: plan }),
  );
  // The first press failed too, but no plan was known then, so it ended in the toast and not in
  // this flag.
  expect(isRefused()).toBe(false);

  options.mockImplementation(refused);
  submit();
  await vi.waitFor(() => expect(isRefused()).toBe(true));
  // The last press found a plan of the same provider, so it sent the options alone: one refused
  // command and one accepted make two.
  expect(command).toHaveBeenCalledTimes(2);
});

test('a plan that another phone has made since is replaced only at a second press', async () => {
  const store = createKuvStore();
  store.register([frame, session, { name: 'test', slices: [authSlice, demoSlice, appliancesSlice] }]);
  const plan = { macAddress: 'a', provider: 'EDF', toggleFeature: ToggleFeature.ENABLE, programName: 'COTTONS' };
  const other = { ...plan, programName: 'WOOL' };
  const read = vi.spyOn(SmartgridMicroservice, 'retrieveSmartGridOptions');
  read.mockReturnValue(of({ status: 200, data: { payload: other } }));
  const options = vi.spyOn(SmartgridMicroservice, 'setScheduleCommandOptions').mockImplementation(accepted);
  const command = vi.spyOn(SmartgridMicroservice, 'setScheduleCommand').mockImplementation(accepted);
  // Spying on a method again gives the same spy, with the calls of the test before.
  for (const sent of [options, command]) sent.mockClear();
  const known = () => configSlice.selectors.getSmartGridPlan(store.getState(), 'a')?.programName;
  const submit = () => valueOnce(store, () => usePlanChange({ tellsReplaced: true })).submit(plan);
  submit();
  await vi.waitFor(() => expect(known()).toBe('WOOL'));
  // WOOL is in the store before `save` has compared it, so the rest of `save` needs a turn to show
  // that it sends nothing.
  await new Promise((resolve) => setTimeout(resolve));
  expect([command.mock.calls, options.mock.calls]).toEqual([[], []]);
  // At the first press no plan was known, so WOOL was news. Now WOOL is known before the read and
  // after it, and the save goes on.
  submit();
  await vi.waitFor(() => expect(options).toHaveBeenCalledOnce());
});

test('a plan is switched as another phone has left it, and off although it can’t be read in time', async () => {
  const store = createKuvStore();
  store.register([frame, session, { name: 'test', slices: [authSlice, demoSlice, appliancesSlice] }]);
  const unit = { macAddress: 'a', applianceTypeName: 'AC' };
  const planOf = (tempSel: string) => smartGridOptionsOf(unit, undefined, { aCOptions: { tempSel } }, 'EDF', true);
  const read = vi.spyOn(SmartgridMicroservice, 'retrieveSmartGridOptions');
  const options = vi.spyOn(SmartgridMicroservice, 'setScheduleCommandOptions').mockImplementation(accepted);
  const leave = vi.spyOn(appState, 'subscribe');
  async function switchOff(answer: ReturnType<typeof SmartgridMicroservice.retrieveSmartGridOptions>) {
    // Both runs start from 24 degrees; the first one leaves 21 in the store.
    store.dispatch(configSlice.actions.storeSmartGridOptions(planOf('24')));
    read.mockReturnValue(answer);
    options.mockClear();
    const { submit } = valueOnce(store, () => usePlanChange({ onlySwitches: true }));
    submit(smartGridOptionsOf(unit, planOf('24'), {}, 'EDF', false));
    await vi.waitFor(() => {
      // Repeated at every poll, because the listener may not be there yet. With an answer that
      // never comes, this ends the wait long before `PATIENCE_MS`.
      leave.mock.lastCall?.[0](false);
      expect(options).toHaveBeenCalledOnce();
    });
    return options.mock.lastCall![0];
  }
  const offAt = (tempSel: string) => ({
    toggleFeature: ToggleFeature.DISABLE,
    scheduledCommand: { isActive: false, setupStart: { parameters: { tempSel } } },
  });
  // The wanted plan says 24, but the 21 just read from the service wins.
  expect(await switchOff(of({ status: 200, data: { payload: planOf('21') } }))).toMatchObject(offAt('21'));
  // Nothing is read, so the 24 from the store is switched off.
  expect(await switchOff(NEVER)).toMatchObject(offAt('24'));
});
