import { useAppDispatch } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { OpenProgram } from '../../engine/useProgramDraft';

/** Also stores each change to the star cycle for the star cycle's page, which offers to send it to the appliance. */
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
