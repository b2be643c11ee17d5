import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { sampleWines } from '@/services/clients/wines/sampleWines';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { useCellarWines } from './useCellarWines';

test.each([
  ['fridge', 'in the fridge, in the cellar'],
  ['cellar', 'in the cellar'],
])('a dish at the %s is matched with the wines %s', (active, expected) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, wineCellarSlice] }]);
  store.dispatch(
    appliancesSlice.actions.storeAppliances([
      { macAddress: 'cellar', applianceTypeName: 'WC' },
      { macAddress: 'fridge', applianceTypeName: 'REF' },
    ]),
  );
  for (const macAddress of ['cellar', 'fridge']) {
    const wine = { ...sampleWines[0]!, id: `in the ${macAddress}` };
    store.dispatch(wineCellarSlice.actions.storeAllWines({ macAddress, wines: [wine] }));
  }
  store.dispatch(appliancesSlice.actions.setActiveApplianceId(active));
  expect(
    valueOnce(store, useCellarWines)
      .map(({ wine }) => wine.id)
      .join(', '),
  ).toBe(expected);
});
