/*
 * Checks what `useEnergyPlans` reports about a unit during a planned holiday, and what ending the
 * plans sends. A real store with a few slices is used, and just the answer of the smart grid
 * service is replaced. Each call of `plans` evaluates the hook anew against the present state of
 * the store. The first test goes through the provider's possible answers in turn on one store, and
 * the second covers a solar scenario.
 */
import { of, throwError, type Observable } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { SmartgridMicroservice } from '@/services/clients/SmartgridMicroservice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { HttpFailure } from '@/services/HttpFailure';
import { session } from '@/session/register';
import { energySlice } from '../../../../energy/state/energySlice';
import { useEnergyPlans } from './useEnergyPlans';

/**
 * The status is what matters here: the test expects a 404 to mean that there's no plan, and a 500
 * to leave that open.
 */
const refused = (status: number) => throwError(() => new HttpFailure('refused', { response: { status, data: {} } }));
const answered = (toggleFeature: ToggleFeature) =>
  of({ status: 200, data: { payload: { macAddress: 'a', provider: 'EDISON', toggleFeature } } });

/**
 * Gives each test its own store, so what one dispatches doesn't reach the other. The unit is 'a',
 * and its holiday lasts a week.
 */
function unit() {
  const store = createKuvStore();
  store.register([frame, session, { name: 'test', slices: [authSlice, demoSlice, appliancesSlice, energySlice] }]);
  const holiday = { dateISOstart: '2026-03-09T10:00Z', dateISOend: '2026-03-16T10:00Z' };
  return { store, plans: () => valueOnce(store, () => useEnergyPlans('a', holiday)) };
}

test('a holiday knows of no energy plan only once the provider has said so', async () => {
  const { store, plans } = unit();
  // The spy must be in place before reading again. Waiting for its call first makes sure that the
  // new request was made, so a result left from the step before can't pass for the new one. It's
  // restored at the end so that the next step starts with no recorded calls.
  const readAgain = async (answer: Observable<never> | ReturnType<typeof answered>, expected: object) => {
    const ask = vi.spyOn(SmartgridMicroservice, 'retrieveSmartGridOptions').mockReturnValue(answer);
    plans().readAgain();
    await vi.waitFor(() => expect(ask).toHaveBeenCalled());
    await vi.waitFor(() => expect(plans()).toMatchObject(expected));
    ask.mockRestore();
  };
  // Without a provider there's nothing to ask, so nothing counts as unread.
  expect(plans()).toMatchObject({ startUnit: false, areUnread: false });
  store.dispatch(configSlice.actions.storeSmartSolar({ count: 1, providers: [{ name: 'EDISON' }] }));
  // As soon as a provider is configured, the missing answer counts as unread.
  expect(plans()).toMatchObject({ startUnit: false, areUnread: true });

  // The order matters, because the steps share a store: each expected result differs from the one
  // before, so each answer has to change something.
  await readAgain(answered(ToggleFeature.DISABLE), { startUnit: false, areUnread: false });
  await readAgain(refused(500), { startUnit: false, areUnread: true });
  await readAgain(refused(404), { startUnit: false, areUnread: false });
  await readAgain(answered(ToggleFeature.ENABLE), { startUnit: true, areUnread: false });
});

test('a holiday ends a solar scenario that would start the unit', () => {
  const { store, plans } = unit();
  store.dispatch(appliancesSlice.actions.storeAppliances([{ macAddress: 'i', applianceTypeName: 'IN' }]));
  // The inverter alone is enough for the scenario to count as unread.
  expect(plans()).toMatchObject({ startUnit: false, areUnread: true });
  const command = { programName: 'PROGRAMS.AC.IOT_COOL', parameters: { tempSel: '24' } };
  store.dispatch(energySlice.actions.setCurrentScenario({ isActive: true, command }));
  // A scenario known to be active settles the question, so it's no longer unread.
  expect(plans()).toMatchObject({ startUnit: true, areUnread: false });

  // This epic takes the place of the one that would send the scenario, and records the payload. It
  // has to be registered before `end` is called.
  const sent = vi.fn<(change: object) => void>();
  const scenarios = defineEpic('scenarios', energySlice.actions.createScenario, 'inTurn', ({ payload }) =>
    sent(payload),
  );
  store.register([{ name: 'scenarios', epics: [scenarios] }]);
  plans().end();
  // `lastCall` is the list of arguments, hence the array. The command must still be there: ending
  // a scenario makes it inactive but keeps its settings.
  expect(sent.mock.lastCall).toMatchObject([
    { inverterMacAddress: 'i', applianceMacAddress: 'a', body: { isActive: false, command } },
  ]);
});
