import type { Recipe } from '@/services/model/records/Recipe';

/** The recipes of a list that have come so far. */
export interface RecipePages {
  total: number;
  data: readonly Recipe[];
  /** There may be another page. */
  next: boolean;
}

export const NO_RECIPES: RecipePages = { total: 0, data: [], next: false };

/** The list with one more page. The first page begins it anew. */
export function withPage(
  known: RecipePages,
  { total, recipes }: { total: number; recipes: readonly Recipe[] },
  offset = 0,
): RecipePages {
  const before = known.data.slice(0, offset);
  const fresh = recipes.filter(({ idRef }) => !before.some((recipe) => recipe.idRef === idRef));
  return { total, data: [...before, ...fresh], next: fresh.length > 0 && offset + recipes.length < total };
}
