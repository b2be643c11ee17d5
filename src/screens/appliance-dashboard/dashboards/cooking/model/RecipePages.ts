import { rootConfig } from '@/app/core/rootConfig';
import type { Recipe } from '@/services/model/records/Recipe';

/** The pages of a recipe list that have been loaded so far. */
export interface RecipePages {
  total: number;
  data: readonly Recipe[];
  /** Whether there may be another page. */
  next: boolean;
  /** Whether these are the favourites. */
  areFavourites?: boolean;
}

export const NO_RECIPES: RecipePages = { total: 0, data: [], next: false };

/** Appends a page to the list. The first page resets it. Not every service tells the total. */
export function withPage(
  known: RecipePages,
  { total, recipes }: { total?: number; recipes: readonly Recipe[] },
  offset = 0,
): RecipePages {
  const before = known.data.slice(0, offset);
  const fresh = recipes.filter(({ idRef }) => !before.some((recipe) => recipe.idRef === idRef));
  const data = [...before, ...fresh];
  const isFollowed = total ? offset + recipes.length < total : recipes.length === rootConfig.paginationElements;
  return { total: total || data.length, data, next: fresh.length > 0 && isFollowed };
}
