/*
 * Checks how `getIsCookingRecipe` decides whether a hob is cooking a given recipe. Each case fills
 * a store with one active hob whose reported values are overridden, adds recipe starts if the case
 * has them, and asks the selector about recipe `14#IH`. The first table varies the program code
 * and the last start, the second what a zone reports besides its code.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { hobsSlice } from './hobsSlice';
import { getIsCookingRecipe } from './recipeInProgress';

/** A store with a hob that reports this. */
function hobWith(status: Record<string, string>) {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, hobsSlice] }]);
  const { storeAppliances, storeApplianceCommands, setActiveApplianceId } = appliancesSlice.actions;
  const { appliance, commands } = machineOf({ ...hobs.kivra6, status: { ...hobs.kivra6.status, ...status } });
  const { macAddress: applianceId } = appliance;
  store.dispatch(storeAppliances([appliance]));
  store.dispatch(storeApplianceCommands({ applianceId, commands }));
  store.dispatch(setActiveApplianceId(applianceId));
  return store;
}

// The first two cases share code 200, so the last start decides. In the fourth the recipe has its
// own code, and the start of `15#IH` no longer matters.
test.each([
  [{ prName: 'IOT_RECIPE' }, '200', '14#IH', true],
  [{ prName: 'IOT_RECIPE' }, '200', '15#IH', false],
  // Nothing is known of starts, as after a notice that has started the app.
  [{ prName: 'IOT_RECIPE' }, '200', undefined, true],
  [{ prName: 'IOT_RECIPE', prCode: '214' }, '214', '15#IH', true],
  [{ prName: 'IOT_RECIPE', prCode: '214' }, '200', '14#IH', false],
  [{ prName: 'UNKNOWN' }, '0', '14#IH', false],
])(
  '14#IH with %j cooks if a hob reports %s after starts of %s and another program: %s',
  (program, prCodeZ2, idRef, isCooking) => {
    const store = hobWith({ prCodeZ2 });
    // `16#IH` is newer but has code 215, so with 200 running it's skipped and the second entry
    // counts as the last start.
    if (idRef) store.dispatch(hobsSlice.actions.storeLastRecipes([{ idRef: '16#IH', prCode: '215' }, { idRef }]));
    expect(getIsCookingRecipe(store.getState(), { idRef: '14#IH', ...program })).toBe(isCooking);
  },
);

// A zone may keep code 214 after the end. Only zero power together with a remaining time of zero
// counts as finished here; empty times don't.
test.each([
  [{ powerZ2: '0', remainingTimeHHZ2: '0', remainingTimeMMZ2: '0' }, false],
  [{ powerZ2: '0', remainingTimeHHZ2: '0', remainingTimeMMZ2: '5' }, true],
  // The probe ends it.
  [{ powerZ2: '4', remainingTimeHHZ2: '0', remainingTimeMMZ2: '0' }, true],
  [{ powerZ2: '0', remainingTimeHHZ2: '', remainingTimeMMZ2: '' }, true],
])('a recipe on a zone that keeps its code and reports %j still cooks: %s', (status, isCooking) => {
  const state = hobWith({ prCodeZ2: '214', ...status }).getState();
  expect(getIsCookingRecipe(state, { idRef: '14#IH', prCode: '214' })).toBe(isCooking);
});
