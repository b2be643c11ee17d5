/*
 * Tests the slice without a store, by running actions through its reducer and reading the result
 * with its selectors. Some cases go through the store functions of dashboardRows first, to cover
 * responses whose shape differs from the declared types.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { HOUR_MS } from '@/app/core/durations';
import type { DashboardContext } from '@/appliances/modules/modulePoints';
import type { CookedRecipe, OwnRecipe } from '@/services/model/records/Recipe';
import { dashboardRows } from '../dashboardRows';
import { hobsSlice } from './hobsSlice';

const { actions, reducer, selectors } = hobsSlice;

/**
 * Reduces the actions in order, starting from the initial state that the reducer gives for
 * undefined. The result sits under hobs because the selectors expect the state of the whole app.
 */
const stateAfter = (...done: Parameters<typeof reducer>[1][]) => ({
  hobs: done.reduce(reducer, reducer(undefined, { type: '' })),
});

test('recipes whose ids come as numbers are found by text', () => {
  // Typed as object so that the cast lets a numeric id through, which OwnRecipe doesn't allow.
  const numbered: object[] = [{ id: 7, recipeName: 'Jam' }];
  const own = selectors.getUcreateRecipes(
    stateAfter(
      actions.storeUcreateRecipe(numbered as OwnRecipe[]),
      actions.storeEditedRecipe({ id: '7', recipeName: 'Plum jam', applianceType: 'OV', steps: [] }),
    ),
  );
  // One entry shows that 7 was stored as '7': otherwise the edited recipe would have been appended
  // as a second one.
  expect(own.map(({ id, recipeName }) => [id, recipeName])).toEqual([['7', 'Plum jam']]);

  // The reference may be on the entry itself or on the recipe inside it; both must become text.
  const cooked: object[] = [{ id_ref: 7 }, { recipe: { id_ref: 53 } }];
  const last = selectors.getLastRecipes(stateAfter(actions.storeLastRecipes(cooked as CookedRecipe[])));
  expect(last).toMatchObject([{ id_ref: '7' }, { recipe: { id_ref: '53' } }]);
});

test('recipes that come within entries, or not at all, are stored as a list', () => {
  const { recipesModule, recipeFilteredModule, userRecipesModule } = dashboardRows;
  const recipes = [{ recipe: { idRef: '83#IH', title: 'Risotto' } }];
  const found = recipeFilteredModule.store({ recipes, total: 1 }, { state: {} } as DashboardContext) ?? [];
  const state = stateAfter(recipesModule.store({ recipes }), ...found);
  expect([selectors.getRecipeStored(state)[0], selectors.getFilteredRecipes(state).data[0]]).toMatchObject([
    recipes[0]?.recipe,
    recipes[0]?.recipe,
  ]);

  // The null lists stand for a response without recipes, which must end as [] and not as null.
  const none: object = { recipes: null, recipesWithSeriesVersion: null };
  const empty = stateAfter(recipesModule.store(none), userRecipesModule.store(none));
  expect([selectors.getRecipeStored(empty), selectors.getUcreateRecipes(empty)]).toEqual([[], []]);
});

test('portions are kept for each recipe of a meal, also while another recipe or appliance is opened', () => {
  // Portions are set for one recipe, then another recipe is requested and the hob has a turn
  // before the oven returns. The 8 must survive all of it.
  const state = stateAfter(
    actions.holdRecipesOf('oven'),
    actions.storeNumberPeople({ id: '2#OV', people: 8 }),
    actions.retrieveRecipeDetail({ id: '3#OV' }),
    actions.holdRecipesOf('hob'),
    actions.holdRecipesOf('oven'),
  );
  const portions = () => ['2#OV', '3#OV'].map((id) => selectors.getNumberPeople(state, id));
  expect(portions()).toEqual([8, undefined]);
  // Moves the clock beyond the longest meal. The state is unchanged; the selector compares the
  // stored time with Date.now() at each reading.
  vi.useFakeTimers({ now: Date.now() + 13 * HOUR_MS });
  // Registered before the assertion, so the real clock returns even if that fails.
  onTestFinished(() => void vi.useRealTimers());
  expect(portions()).toEqual([undefined, undefined]);
});

test('a favourite that comes within an entry has its heart, and loses it', () => {
  // The first recipe is wrapped in an entry and the second is not; both must be found by idRef.
  const recipes = [{ recipe: { idRef: '2#OV', title: 'Lasagne' } }, { idRef: '3#OV', title: 'Pie' }];
  const state = stateAfter(dashboardRows.favoriteRecipesModule.store({ recipes }));
  expect(['2#OV', '3#OV', '4#OV'].map((id) => selectors.getIsFavouriteRecipe(state, id))).toEqual([true, true, false]);
});
