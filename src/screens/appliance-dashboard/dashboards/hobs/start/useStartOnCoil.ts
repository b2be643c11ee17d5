import { useAppDispatch } from '@/app/core/hooks';
import { useStart } from '@/appliances/hooks/useStart';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { showDashboardWith } from '@/app/frame/navigation/showDashboard';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { startRequest, type CoilStart } from '../hobPayload';
import { cooksWithProbe } from '../model/HobProgram';
import { useHob } from '../state/useHob';

const { selectedCoil, toggleShowStartGuidedCookingNotification } = hobsSlice.actions;

export interface StartOptions {
  /** Called with the request, which is then not dispatched. */
  onCommandSend?: (request: SendCommandRequest) => void;
  hasProbeSelected?: boolean;
  /** Opens the dashboard without parameters, except the flag for its message. */
  withoutParams?: boolean;
}

/** Starts a program on a coil of the active hob, and opens the dashboard, which shows the result. */
export function useStartOnCoil({ onCommandSend, hasProbeSelected, withoutParams }: StartOptions = {}) {
  const dispatch = useAppDispatch();
  const hob = useHob();
  return useStart<CoilStart>({
    send(start) {
      const request = startRequest(hob, start);
      dispatch(selectedCoil(start.coil));
      if (onCommandSend) onCommandSend(request);
      else dispatch(appliancesSlice.actions.sendApplianceCommand(request));
      dispatch(toggleShowStartGuidedCookingNotification(true));
      showDashboardWith({
        params: withoutParams
          ? undefined
          : { showModalStartGuidedCooking: true, probeStatus: hasProbeSelected ?? cooksWithProbe(start.program) },
      });
    },
  });
}
