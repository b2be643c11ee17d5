/*
 * Joins the stored filters with the handlers that change them. The handlers go through `apply`,
 * which stores the changes, has the list filtered anew and marks the appliance as one whose
 * filters have been used. A handler passes only the fields that it alters, and the rest stay as
 * stored.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { mixpanelFilterAndSortingInteraction } from '@/appliances/analytics/events';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { ProgramFilters, QuickFilter } from '../../model/ProgramFilters';
import { programsSlice } from '../../state/programsSlice';
import { getFiltersCount, liftedFilters } from '../model/filterRules';
import { useProgramsFilters } from './useProgramsFilters';
import { markFiltersUpdated } from './useSetFirstUpdateProgramFilters';

const { actions, selectors } = programsSlice;

/** State and handlers for the chips above the list and for the filter page. */
export function useQuickFilters() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const filters = useAppSelector(selectors.getAllProgramsFilters);
  const { set } = useProgramsFilters();
  const selectedFilters = filters.clusters?.selectedClusters ?? [];

  // The changes must be stored before `filterAllPrograms`, since its epic reads the filters from
  // the store.
  function apply(changes: ProgramFilters) {
    set(changes);
    dispatch(actions.filterAllPrograms());
    dispatch(markFiltersUpdated(macAddress));
  }

  return {
    filters,
    filtersCount: getFiltersCount(filters),
    selectedFilters,
    apply,
    resetFilters: () => apply(liftedFilters(filters)),
    submitFiltersHandler(quickFilter: QuickFilter) {
      mixpanelFilterAndSortingInteraction({ filterName: 'quickFilter', filterValue: quickFilter });
      apply({ quickFilter });
    },
    // With `eco` and `quick` selected, deleting `quick` stores `['eco']`. Deleting the last one
    // stores an empty list, which lets programs of every cluster pass.
    deleteFilterHandler: (cluster: string) =>
      apply({ clusters: { selectedClusters: selectedFilters.filter((name) => name !== cluster) } }),
  };
}

export type QuickFilters = ReturnType<typeof useQuickFilters>;
