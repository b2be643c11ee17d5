/*
 * Tests the pure functions behind the recipe lists: counting, saving and reopening filters,
 * building page requests, extracting and grouping recipes, the end of a hob's program and the
 * report of a wine search. No store or component is involved. The filter tests share a catalogue
 * range of 5 to 240 minutes and change single fields of an unfiltered state.
 */
import { describe, expect, test } from 'vitest';
import { chosenText } from './filterSections';
import { isActivityEndedCheck } from './isActivityEndedCheck';
import { byIngredients, pageRequest } from './pageRequest';
import { getGroupedArrayCarousel, recipesIn, recipesOfSeries } from './recipeEntries';
import {
  filtersCounter,
  getFiltersInitialValue,
  reopened,
  savedFilterOf,
  type RecipeFilterState,
} from './RecipeFilterState';
import { wineQueryReport } from './wineQueryReport';

describe('filters', () => {
  const durations = { minValue: 5, maxValue: 240 };
  // Reopening undefined gives the unfiltered state, with new sets for each call.
  const chosen = (changes: Partial<RecipeFilterState> = {}) => ({ ...reopened(undefined, durations), ...changes });

  // Groups are counted, not options: three courses, two diets and steam make 3. A duration of 0 to
  // 0 means not set and counts as 0.
  test.each<[Partial<RecipeFilterState>, number]>([
    [{}, 0],
    [{ selectedFoodCourses: new Set(['a', 'b', 'c']), selectedFoodDiets: new Set(['d', 'e']), steam: true }, 3],
    [{ duration: { minValue: 0, maxValue: 0 } }, 0],
    [{ duration: { minValue: 10, maxValue: 60 } }, 1],
    [{ difficulty: { minValue: 1, maxValue: 2 } }, 1],
  ])('%o count as %i', (changes, count) => expect(filtersCounter(chosen(changes), durations)).toBe(count));

  test('every section names what is chosen', () => {
    const filters = chosen({
      selectedIntolerancesSet: new Set(['nuts']),
      selectedMainIngredientsSet: new Set(['leek']),
    });
    // Names without a dot aren't text keys, so they are capitalised instead of translated.
    expect([chosenText('INTOLERANCES', filters), chosenText('INGREDIENTS', filters)]).toEqual(['Nuts', 'Leek']);
  });

  test('empty filters are saved in the short form; several dishes exclude probe and video', () => {
    expect(savedFilterOf(chosen(), durations)).toEqual({ offset: 0, multilevel: false });
    const forShelves = { offset: 0, multilevel: true, withProbe: false, withVideo: false };
    expect(savedFilterOf(chosen(), durations, true)).toEqual(forShelves);
    // Here two filters are active, so the full form is built, and its switches still have to end
    // up as false.
    expect(savedFilterOf(chosen({ withProbe: true, withVideo: true }), durations, true)).toMatchObject(forShelves);
  });

  test('a saved filter reopens as it was chosen', () => {
    const filters = chosen({
      selectedCountriesSet: new Set(['Spain', 'Italy']),
      selectedSeasonsSet: new Set(['winter']),
      duration: { minValue: 5, maxValue: 60 },
      favourite: true,
    });
    const saved = savedFilterOf(filters, durations);
    expect(saved).toMatchObject({ selectedCountries: ['Spain', 'Italy'], withProbe: null, steam: false });
    // The switches that were off return as null, because the defaults on reopening replace just
    // undefined.
    expect(reopened(saved, durations)).toEqual({ ...filters, withProbe: null, withVideo: null });
    // The saved favourites flag is true, but this function takes it from its fourth argument,
    // which is left out here.
    expect(getFiltersInitialValue(saved, 5, 240).favourite).toBe(false);
  });

  test('a later page is as free of gluten as the first', () => {
    // An unfiltered later page needs no more than its offset.
    expect(pageRequest(chosen(), durations, 20)).toEqual({ offset: 20 });
    const unfiltered = { offset: 20, withProbe: false, multilevel: true };
    expect(pageRequest(chosen(), durations, 20, true)).toEqual(unfiltered);
    // The filter has to travel with offset 20 too, or the second page could list recipes that the
    // first one excluded.
    const request = pageRequest(chosen({ selectedIntolerancesSet: new Set(['gluten']), steam: true }), durations, 20);
    expect(request).toMatchObject({ offset: 20, selectedIntolerances: ['gluten'], steam: true });
  });

  test('photographed and typed ingredients are searched by their names', () => {
    const snapped = [{ label: 'RECIPE.INGREDIENTS.EGGS' }, { label: 'leek' }];
    // A text key is reduced to its last part, while a typed name stays as it is.
    expect(byIngredients(snapped)).toEqual({ ingredients: ['EGGS', 'leek'] });
    // Without ingredients the key is absent, so spreading the result into a request changes
    // nothing.
    expect(byIngredients([])).toEqual({});
  });
});

test('a carousel has the first five recipes, two to a page', () => {
  // The sixth and seventh are dropped, which leaves the fifth alone on the last page.
  expect(getGroupedArrayCarousel([1, 2, 3, 4, 5, 6, 7])).toEqual([[1, 2], [3, 4], [5]]);
  expect(getGroupedArrayCarousel(undefined)).toEqual([]);
});

test('the last recipes are extracted from their entries, each once, without own recipes', () => {
  const soup = { idRef: '1#IH', title: 'Soup' };
  // The soup appears both wrapped in an entry and bare, yet is returned once. The entry with just
  // an `id_ref` is left out.
  expect(recipesIn([{ recipe: soup }, { id_ref: 'own-1' }, soup])).toEqual([soup]);
});

test('a toaster oven is offered the recipes of its series only', () => {
  // Two of the three loaded recipes belong to series `a`.
  const data = ['a', 'b', 'a'].map((productType, place) => ({ idRef: `${place}#TO`, title: '', productType }));
  const pages = { data, total: 40, next: true };
  expect(recipesOfSeries(pages, 'TO', 'a')).toMatchObject({ total: 2, data: [data[0], data[2]] });
  // Another appliance type keeps all three, and the expected total is the number loaded, not 40.
  expect(recipesOfSeries(pages, 'OV', 'a').total).toBe(3);
});

// The first zone with a program decides: in the second case zone 2 is over, so the 9 minutes of
// zone 3 don't matter. Two hours and 0 minutes are still running, and a program without reported
// minutes hasn't ended. Codes of '' and '0' mean no program, so the last case counts as ended.
test.each([
  [{ prCodeZ1: '0', prCodeZ2: '5', remainingTimeMMZ2: '12' }, false],
  [{ prCodeZ2: '5', remainingTimeMMZ2: '0', prCodeZ3: '5', remainingTimeMMZ3: '9' }, true],
  [{ prCodeZ2: '5', remainingTimeHHZ2: '2', remainingTimeMMZ2: '0' }, false],
  [{ prCodeZ2: '5' }, false],
  [{ prCodeZ1: '', prCodeZ2: '0' }, true],
])('a hob that reports %o has ended: %s', (status, hasEnded) => {
  // Wraps the plain values in the shape in which the shadow holds its parameters.
  const parameters = Object.fromEntries(
    Object.entries(status).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
  );
  const hob = { zone: '4', lastShadow: { parameters } };
  expect(isActivityEndedCheck(hob, true)).toBe(hasEnded);
  // Without the second argument the zones aren't read at all.
  expect(isActivityEndedCheck(hob)).toBe(true);
});

test('a search for wine is reported without what was left open', () => {
  // The pair of nulls stands for a price range left open; it must not appear in the report.
  const price = [
    { from: 0, to: 30 },
    { from: null, to: null },
  ];
  const report = wineQueryReport({
    filter: { types: ['red', 'rosé'], rate: 0, price, vintage: { from: 2010, to: 2020 } },
  });
  // Names and values match by position. The rate of 0 is missing from both, and several types are
  // joined with a comma.
  expect(report).toMatchObject({
    filterName: ['types', 'price', 'vintage'],
    filterValue: ['red,rosé', '0-30', '2010-2020'],
  });
});
