/*
 * Tests the timers of recipe steps from the start to the reading back, with the refrigerator that
 * `withRefrigerator` provides, and the functions for steps, requests and ingredients directly.
 * Most tests dispatch an action and then wait with `soon` until the store shows its result. `sent`
 * gives the commands that went out, and `control` brings about a disconnection or a lost answer.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { withRefrigerator } from '../../../../../../cloud/test/withRefrigerator';
import { foodListsSlice } from '../../food/state/foodListsSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { getRefrigeratorStatus } from '../zones/state/refrigeratorStatus';
import { getSelectedCategoriesTarNix } from '../zones/state/tarNixCategories';
import { getRecipeTimerRequest } from './getRecipeTimerRequest';
import { ingredientColumns, quantityText } from './model/ingredientColumns';
import { canSet, isTooWarm, placeOfStep } from './model/recipeSteps';
import { startRecipeStep } from './startRecipeStep';

const { actions, selectors } = refrigeratorSlice;
/**
 * `state` is a function so that `soon` looks at the current state each time, not at one from
 * before the dispatch.
 */
const { state, dispatch, soon, sent, control, macAddress } = withRefrigerator();

/**
 * Loads the recipe and picks its third step, which sets the freezer to -20. The wait has to come
 * first, as the assertions with `!` rely on a loaded recipe.
 */
async function openGranita() {
  dispatch(actions.retrieveAssistedRecipeDetail({ id: '2#REF' }));
  await soon(() => selectors.getAssistedRecipeDetail(state())?.macAddress).toBe(macAddress());
  const recipe = selectors.getAssistedRecipeDetail(state())!;
  return { recipe, step: recipe.steps![2]! };
}

test('a timed step sets its zone, and its timer is read back', async () => {
  const { recipe, step } = await openGranita();
  dispatch(startRecipeStep(recipe, step));
  await soon(() => selectors.getAssistedRecipeTimer(state())).toMatchObject({
    recipeId: '2#REF',
    recipeStepId: step.id,
    steps: recipe.steps,
    endsAt: expect.any(String),
  });
  // `recipeStep` counts from 1, so the step at index 2 is sent as 3. The temperature goes out as a
  // text.
  expect(await sent()).toMatchObject([
    { parameters: { tempSelZ2: '-20' }, ancillaryParameters: { programFamily: '[refRecipe]' }, recipeStep: 3 },
  ]);
});

test('the end of a step that this phone has started says nothing of a later start, or of another refrigerator', async () => {
  const { recipe, step } = await openGranita();
  // Stores a remembered start that ends the given number of minutes from now, and then reads the
  // timer anew. It returns the pending expectation, so each call can state what it awaits.
  const endOf = (minutes: number, of = macAddress()) => {
    const endsAt = new Date(Date.now() + minutes * 60_000).toISOString();
    dispatch(actions.storeStartedRecipeStep({ macAddress: of, recipeId: '2#REF', recipeStepId: step.id, endsAt }));
    // Without this, an expectation could be met by the timer left from the call before.
    dispatch(actions.storeAssistedRecipeTimer(null));
    dispatch(actions.retrieveAssistedRecipeTimer());
    return soon(() => selectors.getAssistedRecipeTimer(state()));
  };
  dispatch(startRecipeStep(recipe, step));
  // The readings below need a timer that the service really has, so the start must be confirmed
  // first.
  await soon(() => selectors.getRecipeTimerOutcome(state())).toBe('started');
  // Refrigerator, recipe and step agree and the end lies ahead, so the remembered end is used.
  await endOf(10).toMatchObject({ endsAt: expect.any(String) });
  // A remembered end that has passed can't be that of a timer still reported, so the timer is
  // shown without an end.
  await endOf(-10).toMatchObject({ recipeId: '2#REF', endsAt: undefined });
  // The end lies ahead again, but it was remembered for another refrigerator, so it must not be
  // used.
  await endOf(10, 'another').toMatchObject({ recipeId: '2#REF', endsAt: undefined });
});

test.each([
  ['the end of a timer without a time zone is in UTC', '2026-03-02 10:00:00', '2026-03-02T10:00:00.000Z'],
  ['a step whose id comes as a text is the one that this phone has started', undefined, '2100-01-01T00:00:00.000Z'],
])('%s', async (_, told, endsAt) => {
  onTestFinished(() => void vi.restoreAllMocks());
  // Kept before spying, as the mock passes other requests on to it. Calling the global `fetch`
  // there would call the mock again without end.
  const { fetch: request } = globalThis;
  // The step's id is the text '2' while the ids in `steps` are numbers. The expected place 1 shows
  // that both are matched.
  const timers = { recipeId: '3#REF', endsAt: told, body: { recipeStepId: '2', steps: [{ id: 1 }, { id: 2 }] } };
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) =>
    typeof address === 'string' && address.includes('recipe-timer')
      ? Response.json({ payload: { timers } })
      : request(address, options),
  );
  // In the first case the service tells an end, which wins over this one. In the second `told` is
  // undefined and drops out of the JSON, so this remembered end is expected.
  const started = { macAddress: macAddress(), recipeId: '3#REF', recipeStepId: 2, endsAt: '2100-01-01T00:00:00.000Z' };
  dispatch(actions.storeStartedRecipeStep(started));
  dispatch(actions.retrieveAssistedRecipeTimer());
  await soon(() => selectors.getAssistedRecipeTimer(state())?.recipeId).toBe('3#REF');
  const { steps, recipeStepId, endsAt: end } = selectors.getAssistedRecipeTimer(state())!;
  expect([end, placeOfStep(steps, recipeStepId)]).toEqual([endsAt, 1]);
});

test('a step that sets the TarNix room ends its setting for other food', async () => {
  // The step's effect on the food setting depends on this room, so the test waits until it's
  // known.
  await soon(() => getRefrigeratorStatus(state()).vtRoomTarNix).toBe('vtRoom1');
  const { recipe, step } = await openGranita();
  dispatch(foodListsSlice.actions.retrieveFoodCategoryRefrigerator());
  await soon(() => foodListsSlice.selectors.getFoodCategoryRefrigerator(state())).not.toEqual([]);
  const [fish] = foodListsSlice.selectors.getFoodCategoryRefrigerator(state());
  dispatch(actions.storeTarNixCategory([fish!.id]));
  dispatch(startRecipeStep(recipe, step));
  // The step as it stands sets only the freezer, so the chosen food stays.
  expect(getSelectedCategoriesTarNix(state())).toEqual([fish]);
  // The same step, turned into one that sets the TarNix room to 2. Now the chosen food has to go.
  dispatch(startRecipeStep(recipe, { ...step, temp_freezer: null, temp_tar_nix: 2 }));
  await soon(() => getSelectedCategoriesTarNix(state())).toEqual([]);
});

test('a step that the refrigerator cannot take is told as failed, and no timer runs', async () => {
  const { recipe, step } = await openGranita();
  // Disconnected only after the recipe has loaded, so it's the start that fails and not the
  // preparation.
  await control(`appliances/${macAddress()}/disconnect`, {});
  dispatch(startRecipeStep(recipe, step));
  await soon(() => selectors.getRecipeTimerOutcome(state())).toBe('failed');
  expect(selectors.getAssistedRecipeTimer(state())).toBeNull();
});

test('a timer whose answer is lost isn’t told as failed, and shows if it runs', async () => {
  const { recipe, step } = await openGranita();
  // The change is carried out but its answer is cut off, so the app can't tell success from
  // failure. Reading the timer back is what shows that it runs.
  await control('faults', { path: 'recipe-timer', isChange: true, answer: 'cut' });
  dispatch(startRecipeStep(recipe, step));
  await soon(() => selectors.getAssistedRecipeTimer(state())?.recipeId).toBe('2#REF');
  expect(selectors.getRecipeTimerOutcome(state())).toBe('unconfirmed');
});

test('the TarNix room comes first, also at 0, and is never taken for another third zone', () => {
  const parametersOf = (step: object) =>
    getRecipeTimerRequest({ macAddress: 'a', applianceTypeName: 'REF' }, { idRef: '1', title: '' }, step).parameters;
  // The first step has both temperatures and must set Z3 alone, to '0', which a check for
  // truthiness would miss. The second sets nothing, and the third shows that a text is accepted.
  const steps = [{ temp_tar_nix: 0, temp_freezer: -20 }, { temp_tar_nix: null }, { temp_freezer: '-18' }];
  expect(steps.map(parametersOf)).toEqual([{ tempSelZ3: '0' }, {}, { tempSelZ2: '-18' }]);

  const status = getRefrigeratorStatus(state());
  expect(canSet({ ...status, vtRoomTarNix: 'vtRoom1' }, { temp_tar_nix: 2 })).toBe(true);
  // Being upright isn't enough: without a TarNix room the temperature can't be set.
  expect(canSet({ ...status, vtRoomTarNix: undefined, isUpright: true }, { temp_tar_nix: 2 })).toBe(false);
});

test('during a holiday nothing raw is put into the drawer, which is off', () => {
  const status = { ...getRefrigeratorStatus(state()), values: { holidayMode: '1' } };
  // Only the step for the TarNix drawer is too warm. The freezer step and the one without a
  // temperature are unaffected.
  expect([{ temp_tar_nix: 2 }, { temp_freezer: -18 }, {}].map((step) => isTooWarm(status, step))).toEqual([
    true,
    false,
    false,
  ]);
});

test('ingredients are dealt into two columns, in the amounts that the recipe means', () => {
  const columns = ingredientColumns([3, 1, 2].map((id) => ({ id, title: '' })));
  // Sorted by id and then dealt in turn: 1 to the left, 2 to the right, 3 to the left again.
  expect(columns.map(({ ingredients }) => ingredients.map(({ id }) => id))).toEqual([[1, 3], [2]]);
  const textsFor = (people: number) =>
    [250, 0.5, '1/2', 'a little', 0].map((quantity) =>
      quantityText({ id: 1, title: '', quantity, unit: 'g' }, people, 4),
    );
  // With as many people as portions the numbers stay, and '1/2' is written as ½. A text that isn't
  // a number is kept, and 0 leaves just the unit.
  expect(textsFor(4)).toEqual([' 250 g', ' 0.5 g', ' ½ g', ' a little g', ' g']);
  // Half the people halve the numbers and the fraction, so 250 becomes 125 and ½ becomes ¼, while
  // 'a little' can't be scaled.
  expect(textsFor(2)).toEqual([' 125 g', ' 0.25 g', ' ¼ g', ' a little g', ' g']);
});
