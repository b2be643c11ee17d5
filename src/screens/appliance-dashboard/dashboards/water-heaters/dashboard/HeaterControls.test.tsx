/*
 * Checks when the heater controls display 'Slot missing'. Each row fills a store with one heater
 * and its smart grid toggle, draws the controls once, and looks for that text in the output. One
 * row asks for the text and the other four each change one thing that suppresses it.
 */
import { expect, test } from 'vitest';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { heatPumpWaterHeaters } from '@/appliances/catalogue/families/waterHeaters';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { HeaterControls } from './HeaterControls';

const { ENABLE, DISABLE } = ToggleFeature;
const slot = { opp1EcoStartTime1: '12:00', opp1EcoEndTime1: '16:00' };

// The columns are the end of the test name, the model, the plan's toggle, extra reported values
// and the expected result. Extra values are spread last, so { machMode: '1' } replaces the default
// '2' and takes the heater out of eco mode.
test.each([
  ['once its plan is off', 'r4', DISABLE, {}, true],
  ['but not while the plan is on', 'r4', ENABLE, {}, false],
  ['but not with a slot', 'r4', DISABLE, slot, false],
  ['but not in another mode', 'r4', DISABLE, { machMode: '1' }, false],
  ['but not if it also heats without one', 'usual', DISABLE, {}, false],
] as const)('a heater in eco mode asks for a time slot %s', (_, model, toggleFeature, values, isAsking) => {
  const store = createKuvStore();
  store.register(subsystems);
  const reported = Object.entries({ onOffStatus: '1', machMode: '2', ...values });
  const parameters = Object.fromEntries(reported.map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]));
  const { record, modelName } = heatPumpWaterHeaters[model];
  const heater = { ...record, modelName, macAddress: 'a', lastShadow: { parameters } };
  store.dispatch(appliancesSlice.actions.storeAppliances([heater]));
  store.dispatch(configSlice.actions.storeSmartGridOptions({ macAddress: 'a', toggleFeature }));
  expect(drawOnce(store, <HeaterControls heater={heater} />).includes('Slot missing')).toBe(isAsking);
});
