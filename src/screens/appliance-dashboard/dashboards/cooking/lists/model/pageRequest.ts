import type { PermanentFilters } from '@/services/model/records/recipeFilters';
import { filtersCounter, savedFilterOf, type Range, type RecipeFilterState } from './RecipeFilterState';

const INGREDIENT_PREFIX = 'RECIPE.INGREDIENTS.';

/** The search parameters for photographed ingredients. */
export const byIngredients = (snapped: readonly { label: string }[] = []): PermanentFilters =>
  snapped.length > 0 ? { ingredients: snapped.map(({ label }) => label.replace(INGREDIENT_PREFIX, '')) } : {};

/** The search request for one page of the list. Every page needs the full filter, above all for intolerances. */
export function pageRequest(
  filters: RecipeFilterState,
  durations: Range,
  offset: number,
  isMultilevel = false,
): PermanentFilters {
  const isFiltered = filtersCounter(filters, durations) > 0;
  if (isMultilevel)
    return {
      ...(isFiltered ? savedFilterOf(filters, durations, true) : { withProbe: false, multilevel: true }),
      offset,
    };
  if (!isFiltered) return { offset };
  const { multilevel: _, ...filter } = savedFilterOf(filters, durations);
  return { ...filter, offset };
}
