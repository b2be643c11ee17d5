/*
 * Tests the snapped ingredients with a real store and a simulated cloud, plus the pure function
 * offersFor. The helper snap plays one photo from request to result, and names reads the list as
 * the user would see it. The store is shared by the tests, so each starts from a cleared list and
 * a cleared error flag.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { hobsSlice } from '../state/hobsSlice';
import { snapAndCookSlice } from '../state/snapAndCookSlice';
import { ingredientName } from './model/ingredientName';
import { offersFor } from './model/offersFor';

const world = withCloud();
const { actions, selectors } = snapAndCookSlice;
/**
 * A function, because each action replaces the state; a stored value would go stale.
 */
const state = () => world.store.getState();
const until = vi.waitFor;
const names = () => selectors.getIngredients(state()).map(ingredientName);

/**
 * Pass getError as the flag for a photo in which nothing is recognised, otherwise the wait would
 * never end.
 */
async function snap(ingredients: string[], flag = selectors.getSuccess) {
  await world.control('snap-and-cook', { ingredients });
  // Without this reset, the flag left by an earlier photo would end the wait before the new
  // response had come.
  world.store.dispatch(actions.showSuccess(false));
  world.store.dispatch(hobsSlice.actions.fetchRecognizedIngredient({ uri: 'photo.jpg', base64: 'AAAA' }));
  await until(() => expect(flag(state())).toBe(true));
}

beforeEach(async () => {
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(world.applianceOf('OV').macAddress));
  world.store.dispatch(actions.cleanAll());
  // snap resets only the success flag, so an error left by a previous test has to be cleared here.
  world.store.dispatch(actions.showError(false));
});

test('photos add each food once, in words, and one without food is told', async () => {
  await snap(['TOMATOES']);
  // Recognises TOMATOES a second time, which mustn't add a second row.
  await snap(['TOMATOES', 'DRAGON_FRUIT']);
  await snap([], selectors.getError);
  expect(names()).toEqual(['Tomatoes', 'dragon fruit']);
});

// Ail only begins Ailes de poulet, so the typed text is offered too and is what Return adds.
// Poulet equals a food apart from case, so that food comes first and the typed text is left out.
// Öl also finds Brokkoli, since accents don't count.
test.each([
  ['Ail', ['Ailes de poulet', 'Ail'], 'Ail'],
  ['poulet', ['Poulet', 'Ailes de poulet'], 'Poulet'],
  ['Öl', ['Brokkoli', 'Öl'], 'Öl'],
  [' ', [], undefined],
])('for "%s" it offers %j, and Return adds "%s"', (typed, labels, meant) => {
  const catalogue = ['Ailes de poulet', 'Brokkoli', 'Poulet'].map((label) => ({ name: label, label }));
  const { offers, meant: added } = offersFor(catalogue, typed);
  expect([offers.map(({ label }) => label), added?.label]).toEqual([labels, meant]);
});

test('a corrected food is listed once, and the next photo doesn’t bring the former one back', async () => {
  await snap(['TOMATOES', 'EGGS']);
  const eggs = { newName: 'RECIPE.INGREDIENTS.EGGS', newId: 'EGGS' };
  // Turns the tomatoes into eggs while eggs are listed already, so the two must merge.
  world.store.dispatch(actions.updateIngredientName({ id: 'TOMATOES', ...eggs }));
  // Renames the eggs to themselves, which mustn't remove them.
  world.store.dispatch(actions.updateIngredientName({ id: 'EGGS', ...eggs }));
  // The camera sees both again; the id TOMATOES has been corrected and must stay away.
  await snap(['TOMATOES', 'EGGS']);
  expect(names()).toEqual(['Eggs']);
});

test('a renamed ingredient keeps its photo, and a deleted one returns to its place', async () => {
  await snap(['TOMATOES', 'EGGS']);
  // Without a newId the ingredient keeps its id, so only the label changes.
  world.store.dispatch(actions.updateIngredientName({ id: 'TOMATOES', newName: 'Peppers' }));
  const first = selectors.getIngredients(state())[0]!;
  world.store.dispatch(actions.removeIngredient(first));
  expect(names()).toEqual(['Eggs']);
  // Stores the saved copy as undo does, with the index that puts it before Eggs.
  world.store.dispatch(actions.storeIngredient({ ...first, index: 0 }));
  expect(selectors.getIngredients(state())[0]).toEqual({ id: 'TOMATOES', label: 'Peppers', uri: 'photo.jpg' });
});
