import type { Asking } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isFixed } from '@/programs/engine/model/definitions';
import { cycleOf } from '@/programs/engine/model/draft/ProgramDraft';
import {
  isRunningProgramCheckup,
  runsEmpty,
} from '@/screens/appliance-dashboard/dashboards/laundry/model/checkUpPrograms';
import { restsAtNight } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/model/night';
import { cycleFigures } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/cycleFigures';
import type { ProgramStart } from './model/ProgramStart';

const { getAppliance, getCommandsOf } = appliancesSlice.selectors;

/** The data for a question, read from the store when it's asked: earlier answers may have taken minutes. */
export function subjectOf(start: ProgramStart, { macAddress, getState }: Pick<Asking, 'macAddress' | 'getState'>) {
  const state = getState();
  const appliance = getAppliance(state, macAddress);
  if (!appliance) throw new Error('The appliance is gone');
  const machine = { appliance, commands: getCommandsOf(state, macAddress) ?? {} };
  const { programName, parameters: values } = start.selected.command;
  const cycle = cycleOf(machine, programName);
  const { parameters } = cycle.program;
  const offers = (name: string) => name in parameters && !isFixed(parameters[name]);
  return {
    ...cycle,
    state,
    machine,
    values,
    /** A check-up or a cleaning of the appliance, which runs empty. */
    isCare: runsEmpty(programName) || isRunningProgramCheckup(machine.commands, programName),
    minutes: start.minutes ?? cycleFigures(cycle.type, cycle.program, values).minutes,
    /** Whether the program has this parameter and it isn't fixed. */
    offers,
    /** Whether it could also start later, as it is set. */
    canWait: offers('delayTime') && !(cycle.restsOnlyAtOnce && restsAtNight(values)),
  };
}
export type Subject = ReturnType<typeof subjectOf>;
