import { beforeEach, expect, test, vi } from 'vitest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { hobsSlice } from '../state/hobsSlice';
import { snapAndCookSlice } from '../state/snapAndCookSlice';
import { ingredientName } from './model/ingredientName';

const world = withCloud();
const { actions, selectors } = snapAndCookSlice;
const state = () => world.store.getState();
const until = vi.waitFor;
const names = () => selectors.getIngredients(state()).map(ingredientName);

async function snap(ingredients: string[], flag = selectors.getSuccess) {
  await world.control('snap-and-cook', { ingredients });
  world.store.dispatch(actions.showSuccess(false));
  world.store.dispatch(hobsSlice.actions.fetchRecognizedIngredient({ uri: 'photo.jpg', base64: 'AAAA' }));
  await until(() => expect(flag(state())).toBe(true));
}

beforeEach(async () => {
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(world.applianceOf('OV').macAddress));
  world.store.dispatch(actions.cleanAll());
  world.store.dispatch(actions.showError(false));
});

test('photos add each food once, in words, and one without food is told', async () => {
  await snap(['TOMATOES']);
  await snap(['TOMATOES', 'DRAGON_FRUIT']);
  await snap([], selectors.getError);
  expect(names()).toEqual(['Tomatoes', 'dragon fruit']);
});

test('a renamed ingredient keeps its photo, and a deleted one returns to its place', async () => {
  await snap(['TOMATOES', 'EGGS']);
  world.store.dispatch(actions.updateIngredientName({ id: 'TOMATOES', newName: 'Peppers' }));
  const first = selectors.getIngredients(state())[0]!;
  world.store.dispatch(actions.removeIngredient(first));
  expect(names()).toEqual(['Eggs']);
  world.store.dispatch(actions.storeIngredient({ ...first, index: 0 }));
  expect(selectors.getIngredients(state())[0]).toEqual({ id: 'TOMATOES', label: 'Peppers', uri: 'photo.jpg' });
});
