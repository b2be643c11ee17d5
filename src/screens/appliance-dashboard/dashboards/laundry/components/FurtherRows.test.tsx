/*
 * Checks on which unit's page of a laundry centre a due maintenance counter is announced. One
 * store holds one counter, and the rows are drawn once as the washer and once as the dryer.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getDashboardFacts } from '../state/dashboardFacts';
import { FurtherRows } from './FurtherRows';

const macAddress = 'a';

test.each<[counter: CounterName, due: string[]]>([
  ['lintFilter', ['TD']],
  ['filterCleaning', ['WM']],
  // Nobody knows which unit this is about.
  ['hoseCleaning', ['WM', 'TD']],
])('%s is due on the page of %j', (counter, due) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, demoSlice, configSlice, maintenanceSlice] }]);
  const value = { count: 5, percentage: 0, remaining: 0, tot: 5 };
  store.dispatch(maintenanceSlice.actions.storeMaintenance({ macAddress, payload: { [counter]: value } }));
  // The rows read the counters of the active appliance, so without this none would be found.
  store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  // Storing the appliance again changes its unit and leaves the counter alone, so one store serves
  // both drawings.
  const isDueOn = (unitName: 'WM' | 'TD') => {
    store.dispatch(appliancesSlice.actions.storeAppliances([{ macAddress, applianceTypeName: 'LC', unitName }]));
    const rows = drawOnce(store, <FurtherRows facts={getDashboardFacts(store.getState(), macAddress)} />);
    return rows.includes('Care due');
  };
  // The filter keeps the order WM, TD, so the expected lists need that order too.
  expect((['WM', 'TD'] as const).filter(isDueOn)).toEqual(due);
});
