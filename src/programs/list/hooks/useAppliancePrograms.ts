/*
 * Gives a screen the filtered programs from the store and a callback that rebuilds them. The
 * rebuild runs through three actions in a fixed order: update the filters, map the appliance's
 * commands to entries, filter those entries.
 */
import { useCallback, useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { getApplianceUnitName } from '@/appliances/state/activeAppliance';
import { programsSlice } from '../../state/programsSlice';
import { filterProgramsByUnit } from '../model/buildProgramList';

const { actions, selectors } = programsSlice;

/** The filtered programs of the active appliance; for a laundry centre, those of the selected unit. */
export function useAppliancePrograms() {
  const dispatch = useAppDispatch();
  // `shallowEqual` keeps the old array while it holds the same entries, so the memo below isn't
  // recomputed.
  const filtered = useAppSelector(selectors.getFilteredProgramList, shallowEqual);
  const unitName = useAppSelector(getApplianceUnitName);
  const programList = useMemo(() => filterProgramsByUnit(filtered, unitName), [filtered, unitName]);

  const setProgramFiltersAndList = useCallback(
    (washingType?: WashingTypes) => {
      // Has to come first, as the epics behind the next two actions read the filters from the
      // store.
      if (washingType) dispatch(actions.updateAllProgramsFilters({ washingType }));
      dispatch(actions.mapProgramsList(null));
      dispatch(actions.filterAllPrograms());
    },
    [dispatch],
  );
  return { programList, setProgramFiltersAndList };
}
