import { useAppDispatch } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { OpenProgram } from '../../engine/useProgramDraft';

/** Each change to the star cycle is also kept for its own page, which offers to put it on the star. */
export function useStarCycleChanges(open: OpenProgram, isStarCycle: boolean): OpenProgram {
  const dispatch = useAppDispatch();
  if (!isStarCycle) return open;
  return {
    ...open,
    change(values, info) {
      open.change(values, info);
      dispatch(appliancesSlice.actions.updateStarCycle(open.command()));
    },
  };
}
