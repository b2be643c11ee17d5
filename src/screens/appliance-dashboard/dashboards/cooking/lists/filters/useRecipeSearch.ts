/*
 * Derives the editable recipe filter from the store and searches with it: `begin` when a list
 * opens, `apply` when the filter changes, `loadPage` for further pages. The first two reset the
 * list, store the saved filter and then send the request, while `loadPage` just sends. What was
 * stored becomes `filters` on a later render, so further pages ask for the same recipes as the
 * first.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { PermanentFilters } from '@/services/model/records/recipeFilters';
import { getLacksSteam } from '../../../ovens/state/ovenFacts';
import { hobsSlice } from '../../state/hobsSlice';
import { recipesSlice } from '../../state/recipesSlice';
import { snapAndCookSlice } from '../../state/snapAndCookSlice';
import { byIngredients, pageRequest } from '../model/pageRequest';
import {
  ANY_DURATION,
  filtersCounter,
  reopened,
  savedFilterOf,
  type RecipeFilterState,
} from '../model/RecipeFilterState';

const { actions, selectors } = hobsSlice;

/** The current recipe filter of the active appliance, and functions that search with it. */
export function useRecipeSearch(isSnapAndCook = false) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const catalogue = useAppSelector(selectors.getFilters);
  const storedFilter = useAppSelector(selectors.getStoredFilter);
  const permanentFilters = useAppSelector(
    (state) => recipesSlice.selectors.getPermanentFiltersCooking(state)[macAddress],
  );
  const lacksSteam = useAppSelector(getLacksSteam);
  const snapped = useAppSelector(snapAndCookSlice.selectors.getIngredients);

  // Without a catalogue the range is 1 to 1000. If the catalogue gives just a maximum of 240, it
  // becomes 1 to 240.
  const durations = { ...ANY_DURATION, ...catalogue?.duration };
  // A remembered filter can still ask for steam, whose switch such an oven doesn't show.
  const open = (saved: PermanentFilters | undefined) => ({
    ...reopened(saved, durations),
    ...(lacksSteam && { steam: false }),
  });
  // The filter of the current visit comes before the permanent one. If both are undefined, `open`
  // gives an unfiltered state.
  const filters = open(storedFilter ?? permanentFilters);
  // The ingredients are added to every request, later pages included, because they aren't part of
  // the stored filter.
  const send = (request: PermanentFilters) =>
    void dispatch(actions.sendFilters({ ...request, ...(isSnapAndCook && byIngredients(snapped)) }));

  /** Resets the list. */
  function searchWith(saved: PermanentFilters | undefined, request: PermanentFilters) {
    dispatch(actions.resetFilteredRecipes());
    dispatch(actions.storeSavedFilter(saved));
    send(request);
  }

  return {
    catalogue,
    durations,
    filters,
    counter: filtersCounter(filters, durations),
    isRemembered: permanentFilters !== undefined,
    loadPage: (offset: number, isMultilevel?: boolean) => send(pageRequest(filters, durations, offset, isMultilevel)),
    /** Starts with the permanent filter only: other filters from an earlier visit are dropped. */
    begin(isMultilevel = false) {
      // `filters` wouldn't do here, since it may still come from the stored filter of an earlier
      // visit.
      const kept = open(permanentFilters);
      // Multilevel cooking switches probe and video off, so the permanent filter is converted
      // before it's stored. Otherwise it's stored as it is.
      const isChanged = isMultilevel && permanentFilters;
      searchWith(
        isChanged ? savedFilterOf(kept, durations, true) : permanentFilters,
        pageRequest(kept, durations, 0, isMultilevel),
      );
    },
    apply(changed: RecipeFilterState, multilevel = false) {
      const saved = savedFilterOf(changed, durations, multilevel);
      searchWith(saved, saved);
      return saved;
    },
  };
}

export type RecipeSearch = ReturnType<typeof useRecipeSearch>;
