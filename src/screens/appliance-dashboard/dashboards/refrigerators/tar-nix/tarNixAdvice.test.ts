/*
 * Checks the advice on which chosen foods suit the TarNix drawer, for both of its sources. The
 * table cases are plain calls with a fixed room. The service test goes through the store against a
 * simulated cloud: it selects an appliance, stores the known food, asks, and then asks again with
 * a fault switched on.
 */
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { tarNixTable } from '@/services/clients/tarNixTable';
import { foodCategoryId, foodCategoryKey, type FoodCategoryName } from '@/services/model/records/foodCategories';
import { foodListsSlice } from '../../food/state/foodListsSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { adviceOfService, adviceOfTable } from './model/advice';

const world = withCloud();
const { actions, selectors } = refrigeratorSlice;
const eventually = vi.waitFor;
/**
 * Builds entries of the shape that both advice functions take, so that a case can list plain
 * category names.
 */
const food = (...names: FoodCategoryName[]) =>
  names.map((name) => ({ id: foodCategoryId(name), name: foodCategoryKey(name) }));

// The third column holds what differs from the usual result; undefined means that the table has no
// advice, as with a Pro drawer for FISH and FRUIT.
test.each([
  [false, food('CHEESES', 'PASTA'), { mode: 'QUICK_COOL', modeName: 'PROGRAMS.REF.QUICK_COOL' }],
  [false, food('FISH', 'FRUIT'), { mode: 'ZERO_FRESH', modeName: 'PROGRAMS.REF.ZERO_FRESH', isRecommended: false }],
  [true, food('MEAT', 'FISH'), { celsius: -1 }],
  [true, food('FISH', 'FRUIT'), undefined],
  [true, food('MEAT', 'FISH', 'FRUIT'), undefined],
])('the table advises, or leaves it to the service (%#)', (hasTarNixPro, chosen, advice) => {
  const room = { temperatureMatrix: tarNixTable, seriesVersion: undefined, hasCheeseProgram: true, hasTarNixPro };
  // The case's own fields are spread last and win: FISH and FRUIT without Pro expect isRecommended
  // false instead of the default true. An undefined case stays undefined.
  expect(adviceOfTable(chosen, room)).toEqual(advice && { inside: chosen, toMove: [], isRecommended: true, ...advice });
});

test('the service’s advice is kept by names, with a gap for an unknown one, and outlives a failure', async () => {
  const { store, control } = world;
  const chosen = food('FISH', 'MEAT', 'FRUIT');
  const ask = () => store.dispatch(actions.retrieveVisualTarNixProSuggestions(chosen.map(({ id }) => id)));
  const kept = () => selectors.getVisualTarNixProSuggestions(store.getState());
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('fridge'));
  // FISH is chosen but not stored here, so its place in the kept answer is undefined, and it's
  // missing from `inside` below.
  store.dispatch(foodListsSlice.actions.storeInventoryFoodCategoryRefrigerator(food('MEAT', 'FRUIT')));

  ask();
  const answer = {
    suggestedTemp: -1,
    categoriesInTarNix: [undefined, foodCategoryKey('MEAT')],
    categoriesToMove: [foodCategoryKey('FRUIT')],
  };
  await eventually(() => expect(kept()).toEqual(answer));
  expect(adviceOfService(chosen, answer)).toMatchObject({ celsius: -1, inside: food('MEAT'), toMove: food('FRUIT') });

  await control('faults', { path: 'tar-nix-suggestions', answer: 'html' });
  ask();
  // The kept answer shouldn't change on a failure, so the end of the second request is read from
  // the loader.
  await eventually(() =>
    expect(loadersSlice.selectors.getLoader(store.getState(), 'tarNixSuggestionsLoading')).toBe(false),
  );
  expect(kept()).toEqual(answer);
});
