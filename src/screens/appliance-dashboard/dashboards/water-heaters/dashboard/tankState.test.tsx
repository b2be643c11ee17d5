/*
 * Draws the widgets for water level and energy source together from one reported heater state, and
 * checks which of two texts appear. Each row gets a fresh store, so no heater or report is carried
 * from one row to the next.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { AvailableWater } from './AvailableWater';
import { EnergySources } from './EnergySources';

const CONNECTED = { category: 'CONNECTED' };

test.each([
  ['HW', CONNECTED, '00', ['83%', 'Heat pump']],
  ['HW', CONNECTED, '04', ['83%', 'Heat pump']],
  ['WH', CONNECTED, '04', ['Heat pump']],
  ['HW', { category: 'DISCONNECTED' }, '00', []],
])('what is known of the tank of a %s that is %j with the errors %s: %j', (applianceTypeName, state, errors, told) => {
  addTexts({ 'HPWH.CMD&CTRL.SOURCE_HEAT_PUMP': 'Heat pump' });
  const store = createKuvStore();
  store.register(subsystems);
  // The level '10' is what the first two rows expect to see as 83%; the same report from a 'WH' is
  // expected to show no percentage.
  const reported = { waterLevel: '10', errors, compressorHeatingCurrentStatus: '1' };
  const parameters = Object.fromEntries(
    Object.entries(reported).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
  );
  const heater = { macAddress: 'a', applianceTypeName, connectionStatus: state, lastShadow: { parameters } };
  store.dispatch(appliancesSlice.actions.storeAppliances([heater as never]));
  const page = drawOnce(
    store,
    <>
      <AvailableWater macAddress="a" />
      <EnergySources macAddress="a" />
    </>,
  );
  // Filtering keeps the order of this list, so `told` has to use it too. A text that appears
  // unexpectedly fails the row just like a missing one.
  expect(['83%', 'Heat pump'].filter((text) => page.includes(text))).toEqual(told);
});
