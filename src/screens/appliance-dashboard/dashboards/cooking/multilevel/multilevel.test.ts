/*
 * Follows multilevel cooking from the chosen recipes to the command and back to the times left.
 * dishesOf turns the session into dishes, multilevelRequest packs them into a command, and
 * dishesIn reads them out of its ancillary parameters. Further cases cover the temperatures for a
 * kind of oven, the delayed start, the dishes kept in the store and the page that a dish opens.
 */
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { rehydrate } from '@/app/core/persistedState';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { recipesSlice } from '../state/recipesSlice';
import { dishesIn, dishesOf, minutesLeftOf, temperaturesOf, timeLeftText } from './model/dishes';
import { delayOf, type Schedule } from './model/schedule';
import { multilevelRequest } from './multilevelRequest';
import { useOpenDish } from './useOpenDish';

/**
 * The portions pick the cooking time: 4 portions give 25 minutes and 8 give 70. The other times,
 * 30 and 55, would show up in the results if the wrong field were read.
 */
const session = [
  { idRef: '1#OV', title: '', selectedPortions: 4, cookingTimex4: 25, cookingTimex8: 30 },
  { idRef: '2#OV', title: '', selectedPortions: 8, cookingTimex4: 55, cookingTimex8: 70 },
];
const oven = { macAddress: '02-00', applianceTypeName: 'OV' } as const;
const settings = { programName: 'PROGRAMS.OV.MULTILEVEL', tempSel: '185', preheatStatus: '0', delayTime: '0' };

const sent = (durations: Record<number, number>, model = ovens.qem) =>
  multilevelRequest({ ...settings, dishes: dishesOf(session, durations) }, oven, commandsOf(model))?.sendCommandPayload;

// Edited durations are keyed by index and replace the recipe's own. With { 1: 20 } the dishes take
// 25 and 20 minutes, so the program takes 25; with { 0: 10 } the second still needs 70.
test.each([
  [{}, '70'],
  [{ 0: 10 }, '70'],
  [{ 1: 20 }, '25'],
])('with %j edited the oven runs for its slowest dish', (durations, prTime) => {
  expect(sent(durations)?.parameters).toMatchObject({ prTime, tempSel: '185', recipeId: 'NULL' });
});

test('each dish counts with the temperature that its recipe has for this kind of oven', () => {
  // The step "Chop." has no temperature and is skipped in favour of the next one. The second
  // recipe gives 100 for a pyro oven and 110 otherwise, and comes first in the result because of
  // the sorting.
  const recipes = [{ temperature: 200 }, { temperaturePyro: 100, temperatureCata: 110 }, { temperature: 240 }].map(
    (step) => ({ idRef: '1#OV', title: '', steps: [{ description: 'Chop.' }, step] }),
  );
  expect(temperaturesOf(recipes, { cleaningType: 'pyro' })).toEqual([100, 200, 240]);
  expect(temperaturesOf(recipes, {})).toEqual([110, 200, 240]);
});

test('dishes that were kept without a word on their start aren’t proposed for the next meal', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [recipesSlice] }]);
  const { macAddress } = oven;
  // The restored state holds dishes but doesn't say whether their meal was started. After turnTo
  // they count as started, until storing a recipe begins a new choice.
  store.dispatch(rehydrate({ recipes: { multilevel: { [macAddress]: session } } }));
  store.dispatch(recipesSlice.actions.turnTo(macAddress));
  const isStarted = () => recipesSlice.selectors.isMealStarted(store.getState());
  expect(isStarted()).toBe(true);
  store.dispatch(recipesSlice.actions.storeRecipeMultilevelCookingRecipesSession({ macAddress, recipe: session[0]! }));
  expect(isStarted()).toBe(false);
});

test('an oven without the program is sent nothing', () => {
  expect(sent({}, ovens.vision)).toBeUndefined();
});

// The dishes come back longest first, 70 and then 25 minutes. With 50 to go, 20 have passed, which
// leaves 50 and 5; with 30 to go, 25 - 40 is held at 0. At 78 the oven has more to go than the
// program takes, so nothing has passed yet.
test.each([
  [78, '1h 10m', '25m'],
  [70, '1h 10m', '25m'],
  [50, '50m', '5m'],
  [30, '30m', '0m'],
  [undefined, '1h 10m', '25m'],
])('with %s minutes to go each dish has its own time left', (minutes, ...texts) => {
  const dishes = dishesIn(sent({})?.ancillaryParameters.multiLevelRecipes);
  expect(dishes.map((dish) => timeLeftText(minutesLeftOf(dish, dishes, minutes)))).toEqual(texts);
});

// From 11:00 to 13:00 are 120 minutes. Ending at 13:00 leaves 120 - 70 = 50 to wait, while ending
// at 12:00 would have needed a start at 10:50, so the delay is "0".
test.each<[Schedule | undefined, string]>([
  [undefined, '0'],
  [{ startEnd: 'start_at', time: '13:00' }, '120'],
  [{ startEnd: 'end_at', time: '13:00' }, '50'],
  [{ startEnd: 'end_at', time: '12:00' }, '0'],
])('at eleven, 70 minutes with %j wait %s', (schedule, delay) => {
  expect(delayOf(schedule, 70, new Date(2026, 5, 10, 11).getTime())).toBe(delay);
});

test('a dish that is read again opens for the people for whom it was added', () => {
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  valueOnce(createKuvStore(), useOpenDish)(session[1]!);
  expect(navigate.mock.calls[0]?.[1]).toMatchObject({ id: '2#OV', nPeople: '8' });
});
