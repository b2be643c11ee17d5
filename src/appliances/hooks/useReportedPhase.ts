import { isTransitional } from '../model/phases/laundryPhases';
import type { Phase } from '../model/phases/Phase';
import { reportedPhaseOf } from '../model/phases/reportedPhaseOf';
import { runsProgram } from '../model/phases/runsProgram';
import { useFromAppliance } from './useFromAppliance';

/**
 * While a command is under way, the phase of the running program as the appliance has reported it, else "Starting". Its
 * times and buttons stay until then: what hangs can be stopped, and no button comes under the finger that has pressed
 * another.
 */
export const useReportedPhase = (phase: Phase | undefined, macAddress?: string) =>
  useFromAppliance((live): Phase | undefined => {
    if (!live || !isTransitional(phase)) return phase;
    const reported = reportedPhaseOf(live);
    return runsProgram(live.applianceTypeName, reported) ? reported : 'STARTING_PROGRAM';
  }, macAddress);
