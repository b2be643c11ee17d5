/*
 * Checks whose wines the hook returns for the active appliance, and in which order. A cellar (WC)
 * and a refrigerator (REF) are stored with one wine each, then one of them is made active. The
 * refrigerator's own wine comes first and the cellar's follows, while a cellar gets only its own.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { sampleWines } from '@/services/clients/wines/sampleWines';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { useCellarWines } from './useCellarWines';

test.each([
  ['fridge', false, 'in the fridge, in the cellar'],
  ['cellar', false, 'in the cellar'],
  // In the demo each appliance has the same wines.
  ['fridge', true, 'in the fridge'],
])('a dish at the %s, in the demo: %s, is matched with the wines %s', (active, isDemo, expected) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, demoSlice, wineCellarSlice] }]);
  store.dispatch(
    appliancesSlice.actions.storeAppliances([
      { macAddress: 'cellar', applianceTypeName: 'WC' },
      { macAddress: 'fridge', applianceTypeName: 'REF' },
    ]),
  );
  // The id tells where the wine is, so the joined ids show both the choice and the order.
  for (const macAddress of ['cellar', 'fridge']) {
    const wine = { ...sampleWines[0]!, id: `in the ${macAddress}` };
    store.dispatch(wineCellarSlice.actions.storeAllWines({ macAddress, wines: [wine] }));
  }
  store.dispatch(appliancesSlice.actions.setActiveApplianceId(active));
  store.dispatch(demoSlice.actions.setDemo(isDemo));
  expect(
    valueOnce(store, useCellarWines)
      .map(({ wine }) => wine.id)
      .join(', '),
  ).toBe(expected);
});
