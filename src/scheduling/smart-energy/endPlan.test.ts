import { expect, test, vi } from 'vitest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { withCloud } from '../../../cloud/test/withCloud';
import { endPlan } from './endPlan';
import { smartGridOptionsOf } from './model/setSmartGridOptionsFunction';

const world = withCloud();
const { actions, selectors } = configSlice;
const state = () => world.store.getState();

test('a plan that couldn’t be ended is shown, but not one that was ended without an answer', async () => {
  const { macAddress } = world.applianceOf('AC');
  const form = { programName: 'PROGRAMS.AC.IOT_HEAT' };
  const plan = smartGridOptionsOf({ macAddress, applianceTypeName: 'AC' }, undefined, form, 'EDISON', true);
  const isOn = () => selectors.getAllSmartGridOptions(state())?.[macAddress]?.toggleFeature === ToggleFeature.ENABLE;
  world.store.dispatch(actions.storeLinkedEnergyProvider({ providerName: 'EDISON' }));
  world.store.dispatch(actions.sendSmartGridOptions(plan));
  await vi.waitFor(() => expect(isOn()).toBe(true));
  await vi.waitFor(() => expect(selectors.getSmartSolarLoader(state())).toBe(false));

  await world.control('faults', { path: 'smartgrid/options', isChange: true, status: 500 });
  world.store.dispatch(endPlan(plan));
  await vi.waitFor(() => expect(selectors.isSmartGridRefused(state(), macAddress)).toBe(true));
  expect(isOn()).toBe(true);

  await world.control('faults', { path: 'smartgrid/options', isChange: true, answer: 'cut' });
  world.store.dispatch(endPlan(plan));
  await vi.waitFor(() => expect(isOn()).toBe(false));
  expect(selectors.isSmartGridRefused(state(), macAddress)).toBe(false);
  expect(appliancesSlice.selectors.getStatusOf(state(), macAddress)).not.toBe('SCHEDULED');
});
