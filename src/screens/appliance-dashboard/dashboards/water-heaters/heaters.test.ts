/*
 * Runs mode changes and energy plans against a simulated cloud, from the dispatched action to the
 * values the heater reports. The tests share one world, and its answers come later, so they wait
 * for results with vi.waitFor and check only the pending wishes at once.
 */
import { of } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { SmartgridMicroservice } from '@/services/clients/SmartgridMicroservice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { endEnergyPlan } from './endEnergyPlan';
import { ecoPlanOf } from './heat-pump/model/ecoPlan';
import { solarPlanOf } from './heat-pump/model/solarPlan';
import { useModeSaving } from './heat-pump/useModeSaving';
import { valuesOf } from './model/heaterPhaseOf';
import { sendMode } from './sendMode';

// Saving closes the page after the confirmation, but there is no page to close here.
vi.mock('@/app/core/useClosePage', () => ({ useClosePage: () => () => {} }));

const world = withCloud();
/**
 * A function, because each change gives the store a new state and a kept one would be out of date.
 */
const state = () => world.store.getState();

/**
 * Looks the heater up again at each call, so that the waiting checks see newly reported values.
 */
const heater = () => world.applianceOf('WH');

test('a mode is pending until the heater reports it with the chosen temperature', async () => {
  const { macAddress } = heater();
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  const hasPrograms = () => !!appliancesSlice.selectors.getCommandsOf(state(), macAddress);
  // The commands arrive some time after the heater becomes active, and a mode can't be sent
  // without them.
  await vi.waitFor(() => expect(hasPrograms()).toBe(true));
  const wish = () => appliancesSlice.selectors.getWishOf(state(), macAddress, 'machMode');

  world.store.dispatch(sendMode(macAddress, { programName: 'PROGRAMS.WH.ECO', tempSel: 45 }));
  // Checked without waiting, as the wish has to be there before the heater answers.
  expect(wish()).toMatchObject({ value: '1' });
  // The temperature is sent as the number 45 and reported as the text "45".
  await vi.waitFor(() => expect(valuesOf(heater())).toMatchObject({ machMode: '1', tempSel: '45' }));

  // In the same mode only the temperature shows whether the heater has obeyed.
  world.store.dispatch(sendMode(macAddress, { programName: 'PROGRAMS.WH.ECO', tempSel: 50 }));
  // The mode is already '1' at this point, so the wish to follow is that for tempSel.
  expect(appliancesSlice.selectors.getWishOf(state(), macAddress, 'tempSel')).toMatchObject({ value: '50' });
  await vi.waitFor(() => expect(valuesOf(heater()).tempSel).toBe('50'));
});

test('a plan that names no provider is ended with the usual one', async () => {
  const { macAddress } = heater();
  const options = () => configSlice.selectors.getAllSmartGridOptions(state())?.[macAddress];
  // Names a program but no provider, so the provider expected below can't come from the plan.
  const scheduledCommand = { scheduledProgram: 'PROGRAMS.WH.MAX' };
  world.store.dispatch(
    configSlice.actions.storeSmartGridOptions({ macAddress, toggleFeature: ToggleFeature.ENABLE, scheduledCommand }),
  );
  world.store.dispatch(endEnergyPlan(macAddress));
  await vi.waitFor(() => expect(options()?.toggleFeature).toBe(ToggleFeature.DISABLE));
  // The program's name is carried over from scheduledProgram, and the provider is filled in.
  expect(options()).toMatchObject({ provider: 'Edison', programName: 'PROGRAMS.WH.MAX' });
});

test('a heater gets the mode of its saved solar plan, though the page was left meanwhile', async () => {
  const { macAddress } = heater();
  // The store has an enabled plan with a provider but without a scheduled command.
  const plan = { macAddress, provider: 'EDISON', toggleFeature: ToggleFeature.ENABLE };
  world.store.dispatch(configSlice.actions.storeSmartGridOptions(plan));
  const accepted = of({ status: 200, data: { payload: undefined } });
  // Answers the next call at once with a success, so the test depends on what follows an accepted
  // plan.
  vi.spyOn(SmartgridMicroservice, 'setScheduleCommandOptions').mockReturnValueOnce(accepted);
  // SMART_SOLAR together with isEco set to true sends the save to the provider first, and the form
  // is that of a new plan.
  const plans = { ecoPlan: ecoPlanOf({}), solarPlan: solarPlanOf(undefined), ecoKind: 'SMART_SOLAR' } as const;
  // Nothing is drawn, as if the page had been left.
  const { save } = valueOnce(world.store, () => useModeSaving(heater(), true));
  save({ programName: 'PROGRAMS.WH.ECO', temperature: 55, ...plans });
  // The new temperature shows that the mode reached the heater after the provider's answer.
  await vi.waitFor(() => expect(valuesOf(heater()).tempSel).toBe('55'));
});
