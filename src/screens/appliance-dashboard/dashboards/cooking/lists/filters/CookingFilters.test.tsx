/*
 * Checks that the switch for steam and the count of active filters agree for each appliance. Every
 * case builds a store of its own, makes one machine the active appliance and draws the filters. It
 * then stores a permanent filter for steam under that machine's address and reads the counter of
 * the recipe search.
 */
import { expect, test } from 'vitest';
import { translate } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce, valueOnce } from '@/app/shell/test/drawOnce';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { hobsSlice } from '../../state/hobsSlice';
import { recipesSlice } from '../../state/recipesSlice';
import { snapAndCookSlice } from '../../state/snapAndCookSlice';
import { reopened } from '../model/RecipeFilterState';
import { CookingFilters } from './CookingFilters';
import { useRecipeSearch } from './useRecipeSearch';

const { storePermanentFilters } = recipesSlice.actions;
const { storeAppliances, setActiveApplianceId, storeApplianceCommands } = appliancesSlice.actions;

// The first two values fill the placeholders in the test's name. The optional fourth leaves the
// commands out of the store: an oven that isn't fully known yet must still offer steam.
test.each([
  ['an oven with steam', true, ovens.qemSteam],
  ['an oven without steam', false, ovens.qem],
  ['an oven whose model isn’t loaded yet', true, ovens.qemSteam, true],
  ['a hob', true, hobs.kivra6],
])('the filter for recipes with steam is offered and kept for %s: %s', (_, isOffered, model, isLate = false) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, hobsSlice, recipesSlice, snapAndCookSlice] }]);
  const { appliance, commands } = machineOf(model);
  store.dispatch(storeAppliances([appliance]));
  store.dispatch(setActiveApplianceId(appliance.macAddress));
  if (!isLate) store.dispatch(storeApplianceCommands({ applianceId: appliance.macAddress, commands }));
  const page = drawOnce(
    store,
    <CookingFilters
      catalogue={{ steam: true }}
      filters={reopened(undefined, { minValue: 5, maxValue: 60 })}
      setFilters={() => {}}
      isSnapAndCook={false}
      isFromMultilevelCookingScreen={false}
    />,
  );
  // The catalogue has steam in every case, so only the appliance can make the difference.
  expect(page.includes(translate('FILTERS_IH_OV.FILTERS.STEAM'))).toBe(isOffered);

  store.dispatch(storePermanentFilters({ macAddress: appliance.macAddress, permanentFilters: { steam: true } }));
  // The stored filter is the same for all. Where the switch is hidden it must count as 0, or a
  // filter that the person can't see or turn off would be active.
  expect(valueOnce(store, useRecipeSearch).counter).toBe(isOffered ? 1 : 0);
});
