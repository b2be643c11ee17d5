import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { RunningDishes } from './RunningDishes';

const { setActiveApplianceId, storeAppliances, storeApplianceStatus } = appliancesSlice.actions;

test('dishes have their time left in an oven that reports hours and minutes apart', () => {
  const lastUpdate = new Date().toISOString();
  const values = { machMode: '2', prPhase: '2', remainingTimeHH: '1', remainingTimeMM: '20' };
  const parameters = Object.fromEntries(
    Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]),
  );
  const store = createKuvStore();
  store.register(subsystems);
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'OV', lastShadow: { parameters } }]));
  store.dispatch(storeApplianceStatus({ macAddress: 'a', status: 'COOKING' }));
  store.dispatch(setActiveApplianceId('a'));
  const dishes = [80, 30].map((duration, index) => ({
    idRef: `${index + 1}#OV`,
    selectedPortions: 4,
    level: index + 1,
    duration,
  }));
  const page = drawOnce(store, <RunningDishes dishes={dishes} />);
  expect(page.match(/(\d+h )?\d+m(?=\u00A0)/g)).toEqual(['30m', '1h 20m']);
});
