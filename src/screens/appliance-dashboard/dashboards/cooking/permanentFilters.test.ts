/*
 * Checks, against a test cloud and a real store, how a kept recipe filter affects what is
 * suggested, searched and remembered. The tests that need an appliance open one first, which also
 * loads the cooking logic. They then store a filter under its MAC address and watch the lists of
 * the two slices. The last test follows a filter through a new store, a sign-out and another
 * person's session.
 */
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { storage } from '@/platform/storage/storage';
import { useRecipeSearch } from './lists/filters/useRecipeSearch';
import { cooking } from './register';
import { hobsSlice } from './state/hobsSlice';
import { recipesSlice } from './state/recipesSlice';

const world = withCloud();
const { actions, selectors } = recipesSlice;
const { actions: hob, selectors: lists } = hobsSlice;
/**
 * Reads the state anew at each call, as a state that was read earlier doesn't show later
 * dispatches.
 */
const state = () => world.store.getState();
const permanentFilters = { selectedIntolerances: ['RECIPES.INTOLERANCE.GLUTEN'] };

/**
 * The logic has to be loaded first, because it brings the slices that the tests dispatch to. The
 * returned address is the key under which filters are kept.
 */
async function open(type: string) {
  await world.store.loadLogic('cooking');
  const { macAddress } = world.applianceOf(type);
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  return macAddress;
}

test('suggestions keep to the diet of a kept filter', async () => {
  const macAddress = await open('OV');
  const totals = () => [lists.getVideoRecipes(state()).total, lists.getSeasonalRecipes(state()).total] as const;
  async function load() {
    world.store.dispatch(hob.retrieveVideoRecipes({ offset: 0 }));
    world.store.dispatch(hob.retrieveSeasonalRecipes({ bundleName: 'spring' }));
    // Waits for the smaller total, so both lists must have arrived. Waiting for one alone could
    // return the other's 0.
    await vi.waitFor(() => expect(Math.min(...totals())).toBeGreaterThan(0));
    return totals();
  }
  const [videos, seasonal] = await load();
  world.store.dispatch(actions.storePermanentFilters({ macAddress, permanentFilters }));
  // Storing the filter empties both lists at once, without waiting. The next load therefore can't
  // pass with the old totals.
  expect(totals()).toEqual([0, 0]);
  const [suitedVideos, suitedSeasonal] = await load();
  // Fewer recipes than before, yet not none, since `load` has waited for totals above zero.
  expect([suitedVideos < videos, suitedSeasonal < seasonal]).toEqual([true, true]);
});

test('a small appliance’s dashboard shows no pesto to whoever eats no nuts', async () => {
  const macAddress = await open('CH');
  // Both are suggested without a filter; only the second one is left for a person who avoids nuts.
  const [PESTO, SALSA] = ['73#CH', '74#CH'];
  const suggested = () => selectors.getRecipesKSDA(state())?.recipes.map(({ idRef }) => idRef);
  const load = () => world.store.dispatch(actions.retrieveRecipes({ applianceType: 'CH' }));
  load();
  await vi.waitFor(() => expect(suggested()).toEqual([PESTO, SALSA]));
  const withoutNuts = { selectedIntolerances: ['RECIPES.INTOLERANCE.NUTS'] };
  world.store.dispatch(actions.storePermanentFilters({ macAddress, permanentFilters: withoutNuts }));
  // The old suggestions must be gone before new ones arrive, or the pesto would stay visible in
  // the meantime.
  expect(suggested()).toBeUndefined();
  load();
  await vi.waitFor(() => expect(suggested()).toEqual([SALSA]));
});

test('the dashboard’s unfiltered recipes don’t replace those that were searched without gluten', async () => {
  const macAddress = await open('IH');
  // This search is the one whose result has to survive the dashboard's own loading below.
  world.store.dispatch(hob.sendFilters({ ...permanentFilters, offset: 0 }));
  await vi.waitFor(() => expect(lists.getFilteredRecipes(state()).total).toBeGreaterThan(0));
  const found = lists.getFilteredRecipes(state());
  // Emptied so that the wait below can end only when the dashboard's recipes have really arrived.
  world.store.dispatch(hob.storeAllRecipes([]));
  world.store.dispatch(appliancesSlice.actions.initApplianceDashboard({ macAddress }));
  await vi.waitFor(() => expect(lists.getRecipeStored(state())).not.toEqual([]));
  // Compares identity, so replacing the result with an equal copy would fail too.
  expect(lists.getFilteredRecipes(state())).toBe(found);
});

test('multilevel cooking begins with the kept filter, and none from elsewhere', async () => {
  const macAddress = await open('OV');
  world.store.dispatch(actions.storePermanentFilters({ macAddress, permanentFilters }));
  // Stands for a filter left over from another page. Its country and its probe aren't part of the
  // kept filter, so they must be reset, while the intolerance stays.
  world.store.dispatch(hob.storeSavedFilter({ ...permanentFilters, selectedCountries: ['IT'], withProbe: true }));
  valueOnce(world.store, useRecipeSearch).begin(true);
  expect(lists.getStoredFilter(state())).toMatchObject({
    ...permanentFilters,
    selectedCountries: [],
    withProbe: false,
  });
});

test('kept filters outlast a restart and a sign-out, and are nobody else’s', async () => {
  // Looks under the address 'aa', which needs no appliance behind it: the filter is only stored
  // and read back.
  const kept = () => selectors.getPermanentFiltersCooking(state()).aa;
  world.store.dispatch(actions.storePermanentFilters({ macAddress: 'aa', permanentFilters }));

  // No recipe page opens before the logic has been loaded.
  const restarted = createKuvStore();
  // Without `brings`, the new store gets the cooking logic but no menus, notices or dashboard
  // modules.
  restarted.register([{ ...cooking, brings: [] }]);
  await restarted.loadLogic('cooking');
  // Needs no waiting, because loading the logic includes restoring the filters.
  expect(selectors.getPermanentFiltersCooking(restarted.getState()).aa).toEqual(permanentFilters);
  // An intolerance is health data.
  const stored = await Promise.all((await storage.getAllKeys()).map((key) => storage.getItem(key)));
  // Looks through each stored value for the readable word. Keys without a value give null, hence
  // the optional call.
  expect(stored.filter((text) => text?.includes('GLUTEN'))).toEqual([]);

  await world.store.dispatch(leaveSession());
  expect(kept()).toBeUndefined();
  const email = 'guest@kuv.example';
  // Sets up a second account modelled on the first, so that somebody else can sign in on the same
  // device.
  await world.control('accounts', { like: world.cloud.email, email });
  await world.store.dispatch(signIn(email, world.cloud.password));
  await world.store.dispatch(leaveSession());
  expect(kept()).toBeUndefined();
  await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
  // The filter may return only after the sign-in has finished, so this waits for it.
  await vi.waitFor(() => expect(kept()).toEqual(permanentFilters));
});
