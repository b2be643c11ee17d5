/*
 * Collects the facts that decide which program a unit's dashboard shows: the energy plan, whether
 * the unit runs, the next schedules of the unit and of its group, and the current program. The
 * choice between them is left to detailCommand. It's made again when the store changes and when a
 * new minute begins.
 */
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { keepSame } from '@/appliances/model/keepSame';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getGroupProgramCommand } from '@/scheduling/acCommands';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { AcProgram } from '../model/AcProgram';
import { detailCommand } from '../model/detailCommand';
import { getNextGroupSchedule, getNextSchedule } from '../state/acFacts';
import { getIsRunning } from '../state/unitFacts';
import { getCurrentProgram } from '../state/currentProgram';

const { getAppliance, getCommandsOf } = appliancesSlice.selectors;

function getShownProgram(state: AppState, macAddress: string, now: Date) {
  function programOf(programName: string): AcProgram | undefined {
    const start = getGroupProgramCommand(
      programName,
      getAppliance(state, macAddress),
      getCommandsOf(state, macAddress),
    );
    // Leaves out the command's timestamp, which would make every result different.
    const { parameters, ancillaryParameters } = start?.command ?? {};
    // Undefined if the unit has no command for this name. Otherwise it's a new object at each
    // call, which is why the hook compares results by content with keepSame.
    return start && { command: { programName, parameters, ancillaryParameters } };
  }
  return detailCommand({
    smartGrid: configSlice.selectors.getSmartGridPlan(state, macAddress),
    isRunning: getIsRunning(state, macAddress),
    nextSchedule: getNextSchedule(state, macAddress, now),
    nextGroupSchedule: getNextGroupSchedule(state, macAddress, now),
    programOf,
    current: getCurrentProgram(state),
  });
}

/** The program shown on the active unit's dashboard. It only causes a re-render when one of its values changes. */
export function useShownProgram(macAddress: string) {
  // A schedule comes closer without any change in the store, so the time has to be an input of its
  // own.
  const now = new Date(usePresentMinute());
  return useAppSelector(
    (state) => getShownProgram(state, macAddress, now),
    (known, next) => keepSame(known, next) === known,
  );
}
