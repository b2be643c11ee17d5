import type { CookedRecipe, Recipe } from '@/services/model/records/Recipe';
import type { RecipePages } from '../../model/RecipePages';

const MOST_IN_CAROUSEL = 5;

/** The catalogue's recipe in an entry of a list; nothing for one of the person's own. */
export function recipeIn(entry: CookedRecipe): Recipe | undefined {
  const idRef = entry.idRef ?? entry.recipe?.idRef ?? entry.recipe?.id_ref;
  const recipe = entry.recipe ?? entry;
  return idRef ? { ...recipe, idRef, title: recipe.title ?? '' } : undefined;
}

/** The recipes of such a list, each once. */
export function recipesIn(entries: readonly CookedRecipe[]) {
  const recipes = entries.flatMap((entry) => recipeIn(entry) ?? []);
  return recipes.filter(({ idRef }, place) => recipes.findIndex((first) => first.idRef === idRef) === place);
}

/** The first five, two to a page. */
export function getGroupedArrayCarousel<Entry>(entries: readonly Entry[] | null | undefined): Entry[][] {
  const shown = entries?.slice(0, MOST_IN_CAROUSEL) ?? [];
  return shown.flatMap((_, place) => (place % 2 === 0 ? [shown.slice(place, place + 2)] : []));
}

/** A toaster oven cooks only what is written for its series. */
export function recipesOfSeries(recipes: RecipePages, type: string | undefined, series: string | undefined) {
  if (!series) return recipes;
  const data = type === 'TO' ? recipes.data.filter(({ productType }) => productType === series) : recipes.data;
  return { ...recipes, data, total: data.length };
}
