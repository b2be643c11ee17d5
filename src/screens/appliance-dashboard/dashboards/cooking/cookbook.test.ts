/*
 * Checks the cookbook's data against the code that searches, scales and starts its recipes. The
 * recipes are read once through a RecipeDesk and then compared with the texts, the films, the
 * command definitions of several catalogue models and the expected results of searches.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { catalogue } from '../../../../../cloud/appliances/catalogue';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { cookbook, entriesFor } from '@/services/clients/recipes/cookbook';
import { RecipeBox } from '@/services/clients/recipes/model/RecipeBox';
import { filtersOf, searchRecipes } from '@/services/clients/recipes/model/searchRecipes';
import { coilConfiguration, RecipeDesk } from '@/services/clients/recipes/RecipeDesk';
import texts from '@/services/clients/recipes/texts/en.recipes.json';
import type { RecipeSearch } from '@/services/model/records/recipeFilters';
import { stepsFor } from './detail/model/stepPrograms';
import { programOfRecipe } from './model/recipePrograms';
import { getPortions } from './model/recipeTimes';

const desk = new RecipeDesk({ box: new RecipeBox(), cloudUrl: 'cloud', hasSteam: () => true });
/**
 * An entry without a detail drops out here, and the first test would then count fewer numbers than
 * the cookbook has entries.
 */
const recipes = cookbook.flatMap(({ summary }) => desk.detail(summary.idRef) ?? []);
const found = (wanted: RecipeSearch) => searchRecipes(entriesFor('OV'), wanted).map(({ row }) => row.name);

test('each recipe has a number of its own, its film, and a text for every key', () => {
  expect(new Set(recipes.map(({ idRef }) => idRef)).size).toBe(cookbook.length);
  expect(recipes.filter(({ video }) => video && !existsSync(video))).toEqual([]);
  // Serialising the data finds keys at any depth: whatever runs from RECIPE. or RECIPES. to the
  // closing quote is one key.
  const keys: readonly string[] = JSON.stringify([recipes, filtersOf(cookbook)]).match(/RECIPES?\.[^"]+/g) ?? [];
  // A text with plural forms is stored under names such as key.other, not under the key itself.
  expect(keys.filter((key) => !(key in texts || `${key}.other` in texts))).toEqual([]);
  // Texts of steps that no recipe has would never be shown.
  expect(Object.keys(texts).filter((key) => /\.STEP_\d/.test(key) && !keys.includes(key))).toEqual([]);
});

test.each([4, 8])('for %i portions a hob is given the times that the steps show', (portions) => {
  for (const [id, phases] of Object.entries(coilConfiguration(undefined, portions))) {
    const shown = stepsFor(desk.detail(id)!, portions).flatMap(({ time }) => time ?? []);
    // Keeps the fields ending in _Time whose value isn't zero: '150' gives 150, while '0' gives an
    // empty list and vanishes.
    const given = Object.entries(phases ?? {}).flatMap(
      ([name, value]) => (name.endsWith('_Time') && Number(value)) || [],
    );
    // Equal lists mean the same times in the same order, not just the same set.
    expect(shown).toEqual(given);
  }
});

/**
 * A missing value or definition passes. Without a minimum and maximum, the fixed value serves as
 * both bounds: a fixed 200 allows 200 alone.
 */
const allows = (parameter: ParameterDefinition | undefined, value: unknown) =>
  value == null ||
  !parameter ||
  (Number(value) >= Number(parameter.minimumValue ?? parameter.fixedValue) &&
    Number(value) <= Number(parameter.maximumValue ?? parameter.fixedValue));

test.each(['OV-qemSteam', 'MW-solo', 'TO-kivra7', 'KT-kivra7', 'BL-kivra7'])('%s can start all its recipes', (id) => {
  const model = catalogue.find((known) => known.id === id);
  const programs = model && commandsOf(model).startProgram;
  // The first two letters of the model's id are the type: 'OV-qemSteam' picks the recipes whose
  // idRef ends in OV.
  const own = recipes.filter(({ idRef }) => idRef.endsWith(id.slice(0, 2)));
  const refused = own.filter((recipe) => {
    const { parameters } = programOfRecipe(recipe, programs)?.program ?? {};
    // Steps without an appliance are skipped. A second one with an appliance makes the recipe
    // count as refused below.
    const [step, ...later] = recipe.steps?.filter(({ appliance }) => appliance) ?? [];
    const settings = [
      [parameters?.tempSel, step?.temperature],
      [parameters?.prTime, step?.time],
      [parameters?.powerSel, step?.power],
      [parameters?.tempSelEmployedProbe1, step?.temperatureProbe],
    ] as const;
    // Missing parameters count as refused too, so a recipe for which no program is found can't
    // pass unnoticed.
    return !parameters || later.length > 0 || !settings.every(([parameter, value]) => allows(parameter, value));
  });
  // Without any recipes of its own, a model would have an empty list of refused ones and pass.
  expect(own.length).toBeGreaterThan(2);
  expect(refused.map(({ idRef }) => idRef)).toEqual([]);
});

// Each row holds a search, names that must be among its results and names that must not; further
// results are allowed.
test.each<[RecipeSearch, string[], string[]]>([
  [{ selectedFoodDiets: ['RECIPES.COOKING_STYLE.VEGAN'] }, ['FALAFEL'], ['GRANOLA', 'QUICHE', 'MERINGUES']],
  [
    { selectedIntolerances: ['RECIPES.INTOLERANCE.GLUTEN', 'RECIPES.INTOLERANCE.NUTS'] },
    ['ROAST_BEEF'],
    ['LASAGNE', 'ROAST_PUMPKIN'],
  ],
  [
    { selectedCountries: ['RECIPES.COUNTRY.INDIA', 'RECIPES.COUNTRY.NORWAY'] },
    ['CHICKEN_TIKKA', 'BAKED_SALMON'],
    ['LASAGNE'],
  ],
  [
    { withProbe: true, withVideo: null, filtersInformation: { durationData: { maxValue: 30 } } },
    ['COD_CRUST'],
    ['ROAST_BEEF', 'COOKIES'],
  ],
  [{ selectedSeasons: ['RECIPES.SEASON.SPRING'] }, ['LEG_OF_LAMB'], ['APPLE_PIE']],
])('the search %j finds %j and not %j', (wanted, some, none) => {
  expect(found(wanted)).toEqual(expect.arrayContaining(some));
  expect(found(wanted).filter((name) => none.includes(name))).toEqual([]);
});

test('each season that can be chosen has a recipe for every type of appliance', () => {
  for (const type of new Set(cookbook.map((entry) => entry.type))) {
    const entries = entriesFor(type);
    // Keeps the seasons whose search finds nothing, so a failure shows which ones lack a recipe,
    // and the message shows for which type.
    const without = filtersOf(entries).seasons.filter(
      (season) => searchRecipes(entries, { selectedSeasons: [season] }).length === 0,
    );
    expect(without, type).toEqual([]);
  }
});

test('an oven without steam finds recipes for every filter, as those are chosen by the type of appliance', () => {
  const ovens = entriesFor('OV');
  const others = ovens.filter(({ summary }) => !summary.steam);
  // Leaving out the steam recipes may not cost any other filter its last recipe; steam alone may
  // differ.
  expect(filtersOf(others)).toEqual({ ...filtersOf(ovens), steam: false });
});

test.each<[string, string[]]>([
  ['GLUTEN', ['RISOTTO', 'PEA_SOUP', 'COTTAGE_PIE', 'CARROT_SOUP']],
  ['NUTS', ['COOKIES', 'MUG_CAKE', 'HOT_CHOCOLATE']],
])('without %s there are no %j, whose ingredients may hold some', (intolerance, dishes) => {
  const concerned = cookbook.filter(({ row }) => dishes.includes(row.name));
  // Guards the check below: a misspelt or removed dish would otherwise pass untested. Names are
  // counted as a set, because a dish can have several entries.
  expect(new Set(concerned.map(({ row }) => row.name)).size).toBe(dishes.length);
  // An intolerance among the facets marks a dish as fit for it, so none of these dishes may carry
  // this one.
  expect(concerned.filter(({ facets }) => facets.intolerances.some((each) => each.endsWith(intolerance)))).toEqual([]);
});

test.each([
  ['CARROT_SOUP', 2, 'a jug of hot soup would overflow'],
  ['WEDGES', 2, 'the basket takes no more'],
  ['CHICKEN_WINGS', 4, 'more of them stay raw in the same time'],
  ['POTATO_GRATIN', 4, 'more of it stays raw in the same time'],
])('%s is only for %i: %s', (name, portions) => {
  const own = cookbook.filter(({ row }) => row.name === name).map(({ summary }) => desk.detail(summary.idRef)!);
  // The recipe's own portions and the choices of getPortions must both be this single number.
  expect(own.map((recipe) => [recipe.portions, getPortions(recipe)])).toEqual(own.map(() => [portions, [portions]]));
});

test('the recipe comes first that uses most of the ingredients, however they were typed', () => {
  expect(found({ ingredients: ['chicken', 'Potato', 'LEMON'] })[0]).toBe('ROAST_CHICKEN');
  // The whole list is compared, so 'pea' may find nothing besides these two.
  expect(found({ ingredients: ['pea'] })).toEqual(['COTTAGE_PIE', 'STEAMED_GREENS']);
});
