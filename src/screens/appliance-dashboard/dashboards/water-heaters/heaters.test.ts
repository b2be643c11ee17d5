import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { endEnergyPlan } from './endEnergyPlan';
import { valuesOf } from './model/heaterPhaseOf';
import { sendMode } from './sendMode';

const world = withCloud();
const state = () => world.store.getState();

const heater = () =>
  Object.values(appliancesSlice.selectors.getAppliances(state())).find(
    ({ applianceTypeName }) => applianceTypeName === 'WH',
  )!;

test('a mode is pending until the heater reports it with the chosen temperature', async () => {
  const { macAddress } = heater();
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  const hasPrograms = () => !!appliancesSlice.selectors.getCommandsOf(state(), macAddress);
  await vi.waitFor(() => expect(hasPrograms()).toBe(true), 5000);
  const wish = () => appliancesSlice.selectors.getWishOf(state(), macAddress, 'machMode');

  world.store.dispatch(sendMode(macAddress, { programName: 'PROGRAMS.WH.ECO', tempSel: 45 }));
  expect(wish()).toMatchObject({ value: '1' });
  await vi.waitFor(() => expect(valuesOf(heater())).toMatchObject({ machMode: '1', tempSel: '45' }), 5000);

  // In the same mode only the temperature shows whether the heater has obeyed.
  world.store.dispatch(sendMode(macAddress, { programName: 'PROGRAMS.WH.ECO', tempSel: 50 }));
  expect(appliancesSlice.selectors.getWishOf(state(), macAddress, 'tempSel')).toMatchObject({ value: '50' });
  await vi.waitFor(() => expect(valuesOf(heater()).tempSel).toBe('50'), 5000);
});

test('a plan that names no provider is ended with the usual one', async () => {
  const { macAddress } = heater();
  const options = () => configSlice.selectors.getAllSmartGridOptions(state())?.[macAddress];
  const scheduledCommand = { scheduledProgram: 'PROGRAMS.WH.MAX' };
  world.store.dispatch(
    configSlice.actions.storeSmartGridOptions({ macAddress, toggleFeature: ToggleFeature.ENABLE, scheduledCommand }),
  );
  world.store.dispatch(endEnergyPlan(macAddress));
  await vi.waitFor(() => expect(options()?.toggleFeature).toBe(ToggleFeature.DISABLE), 5000);
  expect(options()).toMatchObject({ provider: 'EDISON', programName: 'PROGRAMS.WH.MAX' });
});
