/*
 * Selects and ranks the entries built by readEntry, and derives the filters that a set of entries
 * can offer. A search first drops what fails a filter, and only then looks at the ingredients the
 * user named. Filters and facets use the same text keys, so a value from filtersOf can come back
 * unchanged as a selection. Nothing is stored, and the given entries stay as they are.
 */
import type { Bounds, FilterCatalogue, RecipeSearch } from '../../../model/records/recipeFilters';
import { INTOLERANCES } from './diets';
import type { Entry } from './readRecipe';
import { SEASONS } from './RecipeRow';

type Chosen = readonly string[] | undefined;

/**
 * No selection lets every recipe through; otherwise one shared key is enough.
 */
const hasOne = (own: readonly string[], chosen: Chosen) => !chosen?.length || chosen.some((key) => own.includes(key));
/**
 * Stricter than hasOne: with GLUTEN and EGGS chosen, a recipe has to suit both. An empty selection
 * passes here too.
 */
const hasAll = (own: readonly string[], chosen: Chosen) => (chosen ?? []).every((key) => own.includes(key));
/**
 * Both limits are inclusive, a missing limit doesn't restrict, and a missing value counts as 0.
 */
const isWithin = (value = 0, { minValue = 0, maxValue = Infinity }: Bounds = {}) =>
  value >= minValue && value <= maxValue;

/** Makes names comparable: "tomato" matches TOMATOES, "olive oil" matches OLIVE_OIL. */
const stemOf = (name: string) =>
  name
    .trim()
    .toUpperCase()
    .replace(/\s+/g, '_')
    .replace(/E?S?(?=_|$)/g, '');

/** How many of the given ingredients a recipe uses. "CHICKEN" also matches "CHICKEN_WINGS". */
export const countUsed = ({ ingredients }: Entry, named: readonly string[]) =>
  named.filter((name) => ingredients.some((own) => `_${stemOf(own)}_`.includes(`_${stemOf(name)}_`))).length;

function matches({ row, summary, facets }: Entry, wanted: RecipeSearch, isFavourite: boolean) {
  // Pairs of what is wanted and what is so. A switch that is off excludes nothing: without
  // withProbe, recipes with a probe are still found.
  const switches = [
    [wanted.withProbe, summary.probe],
    [wanted.withVideo, row.tags.includes('video')],
    [wanted.steam, summary.steam],
    [wanted.multilevel, summary.multilevel],
    [wanted.favourite, isFavourite],
  ];
  return (
    switches.every(([isWanted, isSo]) => !isWanted || isSo) &&
    hasOne(facets.courses, wanted.selectedFoodCourses) &&
    hasOne(facets.mainIngredients, wanted.selectedMainIngredients) &&
    hasOne(facets.countries, wanted.selectedCountries) &&
    hasOne(facets.occasions, wanted.selectedOccasions) &&
    hasOne(facets.seasons, wanted.selectedSeasons) &&
    hasAll(facets.diets, wanted.selectedFoodDiets) &&
    hasAll(facets.intolerances, wanted.selectedIntolerances) &&
    isWithin(summary.duration, wanted.filtersInformation?.durationData) &&
    isWithin(row.effort.difficulty, wanted.filtersInformation?.difficultyData)
  );
}

/** In the order of the cookbook; with given ingredients, recipes that use most of them come first. */
export function searchRecipes(entries: readonly Entry[], wanted: RecipeSearch, favourites: Chosen = []) {
  // Favourites are compared by idRef, such as "16#IH", so a heart belongs to the recipe for one
  // appliance type.
  const found = entries.filter((entry) => matches(entry, wanted, favourites.includes(entry.summary.idRef)));
  const { ingredients = [] } = wanted;
  if (ingredients.length === 0) return found;
  // The filter returns a new array, so sorting it leaves the caller's entries in place. The sort
  // is stable, which keeps equal counts in cookbook order.
  return found
    .filter((entry) => countUsed(entry, ingredients) > 0)
    .sort((one, other) => countUsed(other, ingredients) - countUsed(one, ingredients));
}

/** The filters that match at least one recipe, and all intolerances: also where no recipe suits one. */
export function filtersOf(entries: readonly Entry[]): FilterCatalogue {
  const offered = (facet: keyof Entry['facets']) => [...new Set(entries.flatMap(({ facets }) => facets[facet]))].sort();
  const durations = entries.map(({ summary }) => summary.duration ?? 0);
  // The longest duration is rounded up to a full ten: 95 gives 100. The 1 inside Math.max covers
  // an empty list, which gives 10 instead of -Infinity.
  return {
    courses: offered('courses'),
    diets: offered('diets'),
    mainIngredients: offered('mainIngredients'),
    countries: offered('countries'),
    occasions: offered('occasions'),
    seasons: SEASONS.map((name) => `RECIPES.SEASON.${name}`),
    intolerances: INTOLERANCES.map((name) => `RECIPES.INTOLERANCE.${name}`),
    duration: { minValue: 1, maxValue: Math.ceil(Math.max(1, ...durations) / 10) * 10 },
    difficulty: { minValue: 0, maxValue: 2 },
    withProbe: entries.some(({ summary }) => summary.probe),
    withVideo: entries.some(({ row }) => row.tags.includes('video')),
    steam: entries.some(({ summary }) => summary.steam),
  };
}
