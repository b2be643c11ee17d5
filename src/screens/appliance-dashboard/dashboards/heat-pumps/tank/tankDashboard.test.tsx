import { NavigationContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { subsystems } from '@/app/shell/subsystems';
import { waterTanks } from '@/appliances/catalogue/families/heatPumps';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { energySlice } from '../../energy/state/energySlice';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { TankDashboard } from './TankDashboard';

// The tour can only be drawn in a browser.
vi.mock('./WtTutorial', () => ({ WtTutorial: () => null }));

const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

test('a tank leads to the solar scenario that a change by hand has ended, so that it can be switched on again', () => {
  const store = createKuvStore();
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [airToWaterSlice, energySlice] }]);
  store.dispatch(appliancesSlice.actions.storeAppliances([{ ...waterTanks.tank.record, macAddress: 'a' }]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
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
