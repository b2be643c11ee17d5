import type { CookedRecipe, Recipe } from '@/services/model/records/Recipe';
import type { RecipePages } from '../../model/RecipePages';
import { textId } from '../../model/textId';

const MOST_IN_CAROUSEL = 5;

/** The catalogue's recipe in a list entry; undefined for a recipe that the person has created. */
export function recipeIn(entry: CookedRecipe): Recipe | undefined {
  const idRef = textId(entry.idRef ?? entry.recipe?.idRef ?? entry.recipe?.id_ref);
  const recipe = entry.recipe ?? entry;
  return idRef ? { ...recipe, idRef, title: recipe.title ?? '' } : undefined;
}

/** The distinct catalogue recipes in a list. */
export function recipesIn(entries: readonly CookedRecipe[]) {
  const recipes = entries.flatMap((entry) => recipeIn(entry) ?? []);
  return recipes.filter(({ idRef }, place) => recipes.findIndex((first) => first.idRef === idRef) === place);
}

/** The first five entries, in groups of two for the carousel's pages. */
export function getGroupedArrayCarousel<Entry>(entries: readonly Entry[] | null | undefined): Entry[][] {
  const shown = entries?.slice(0, MOST_IN_CAROUSEL) ?? [];
  return shown.flatMap((_, place) => (place % 2 === 0 ? [shown.slice(place, place + 2)] : []));
}

/** Toaster ovens only support recipes written for their series. */
export function recipesOfSeries(recipes: RecipePages, type: string | undefined, series: string | undefined) {
  if (!series) return recipes;
  const data = type === 'TO' ? recipes.data.filter(({ productType }) => productType === series) : recipes.data;
  return { ...recipes, data, total: data.length };
}
