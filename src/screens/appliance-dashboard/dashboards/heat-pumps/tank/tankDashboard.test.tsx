import { NavigationContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce, valueOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';
import { waterTanks } from '@/appliances/catalogue/families/heatPumps';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { energySlice } from '../../energy/state/energySlice';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { useKnown } from '../useKnown';
import { sterilisationTimes } from './model/sterilisation';
import { TankDashboard } from './TankDashboard';

// The tour can only be drawn in a browser.
vi.mock('./WtTutorial', () => ({ WtTutorial: () => null }));

const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

/** An app with an open tank whose definitions aren't loaded yet. */
function openTank() {
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [airToWaterSlice, energySlice] }]);
  store.dispatch(appliancesSlice.actions.storeAppliances([{ ...waterTanks.tank.record, macAddress: 'a' }]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  return store;
}

test('a tank is disinfected at a chosen time, unless it’s known that it takes none', () => {
  const store = openTank();
  const times = () => valueOnce(store, () => useKnown(sterilisationTimes));
  expect(times()).toEqual(sterilisationTimes);
  store.dispatch(appliancesSlice.actions.storeApplianceCommands({ applianceId: 'a', commands: {} }));
  expect(times()).toEqual([]);
});

test('a tank leads to the solar scenario that a change by hand has ended, so that it can be switched on again', () => {
  const store = openTank();
  const hasLink = () =>
    drawOnce(
      store,
      <NavigationContext value={navigation}>
        <TankDashboard macAddress="a" />
      </NavigationContext>,
    ).includes('data-testid="smart-energy"');
  expect(hasLink()).toBe(false);
  store.dispatch(energySlice.actions.setCurrentScenario({ isActive: false } as never));
  expect(hasLink()).toBe(true);
});
