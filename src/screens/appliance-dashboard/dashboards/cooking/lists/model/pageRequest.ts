import type { PermanentFilters } from '@/services/model/records/recipeFilters';
import { filtersCounter, savedFilterOf, type Range, type RecipeFilterState } from './RecipeFilterState';

const INGREDIENT_PREFIX = 'RECIPE.INGREDIENTS.';

/** The part of a search that names photographed ingredients. */
export const byIngredients = (snapped: readonly { label: string }[] = []): PermanentFilters =>
  snapped.length > 0 ? { ingredients: snapped.map(({ label }) => label.replace(INGREDIENT_PREFIX, '')) } : {};

/** The search for a page of the list. Each page is narrowed by the whole filter, intolerances above all. */
export function pageRequest(filters: RecipeFilterState, durations: Range, offset: number): PermanentFilters {
  if (filtersCounter(filters, durations) === 0) return { offset };
  const { multilevel: _, ...filter } = savedFilterOf(filters, durations);
  return { ...filter, offset };
}
