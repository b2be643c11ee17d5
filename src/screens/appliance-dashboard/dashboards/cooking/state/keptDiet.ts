import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { PermanentFilters } from '@/services/model/records/recipeFilters';
import { recipesSlice } from './recipesSlice';

/** The filter that the person keeps for the active appliance. */
export const getKeptFilter = (state: AppState): PermanentFilters | undefined =>
  recipesSlice.selectors.getPermanentFiltersCooking(state)[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''];

/** What every list of suggestions has to respect of a kept filter. */
export const dietOf = ({ selectedIntolerances, selectedFoodDiets }: PermanentFilters = {}): PermanentFilters => ({
  ...(selectedIntolerances?.length && { selectedIntolerances }),
  ...(selectedFoodDiets?.length && { selectedFoodDiets }),
});

export const hasKeptDiet = (state: AppState) => Object.keys(dietOf(getKeptFilter(state))).length > 0;
