/*
 * Writes filter changes to the store without filtering the list again; callers do that themselves,
 * or pass `remaps` to have it rebuilt.
 */
import { useAppDispatch } from '@/app/core/hooks';
import type { ProgramFilters } from '../../model/ProgramFilters';
import { programsSlice } from '../../state/programsSlice';

const { actions } = programsSlice;

export function useProgramsFilters() {
  const dispatch = useAppDispatch();
  return {
    set(filters: ProgramFilters, remaps = false) {
      dispatch(actions.updateAllProgramsFilters(filters));
      if (remaps) dispatch(actions.mapProgramsList(null));
    },
  };
}
