/*
 * Gathers what the scheduling code needs to delay one program: the definition that the machine
 * runs, a complete command, and the delays that can be sent. The program is looked up and checked
 * first, then missing values are filled in, and only then is the duration resolved, because it
 * depends on the chosen options and in turn shapes the timing.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { toProgramCommand } from '@/programs/engine/model/commands/toProgramCommand';
import { cycleOf, type Machine } from '@/programs/engine/model/draft/ProgramDraft';
import type { ProgramCommand } from '@/programs/engine/model/ProgramCommand';
import type { ProgramListEntry } from '@/programs/model/ProgramListEntry';
import { checkSchedulableProgram, programDontAllowSchedule } from '@/programs/model/schedulable';
import { getRemainingTime } from '../tariff/model/cycleSummary';
import { resolveCycleDuration } from './resolveCycleDuration';
import type { ScheduleParams } from './routes';
import { timingOf, type Timing } from './timing';

export interface ProgramToDelay {
  machine: Machine;
  /** Of a laundry centre, the unit that runs the program. */
  type: string;
  program: CommandDefinition;
  restsOnlyAtOnce: boolean;
  selected: ProgramCommand;
  /**
   * Belongs to the options in `selected`; after a change to them it has to be worked out again.
   */
  timing: Timing;
}

/** Undefined if the appliance doesn't have the program, or can't delay it. */
export function programToDelay(
  machine: Machine,
  { selectedCommand, activeCommandId, cycleDurationFromDetails }: ScheduleParams,
  list: readonly Pick<ProgramListEntry, 'key' | 'duration'>[] = [],
): ProgramToDelay | undefined {
  // The command's own name wins over activeCommandId.
  const programName = selectedCommand?.command?.programName ?? activeCommandId ?? '';
  const { type, program, restsOnlyAtOnce } = cycleOf(machine, programName);
  const canWait = checkSchedulableProgram(program.parameters.delayTime?.typology);
  if (!canWait || programDontAllowSchedule(programName)) return undefined;

  const given = selectedCommand?.command;
  // Defaults replace a whole group only if it's missing. Given parameters are taken as they are,
  // even if incomplete.
  const selected = toProgramCommand({
    ...selectedCommand,
    command: {
      ...given,
      programName,
      parameters: given?.parameters ?? mapCommandParameters(program.parameters),
      ancillaryParameters: given?.ancillaryParameters ?? mapCommandParameters(program.ancillaryParameters),
    },
  });
  const { parameters } = selected.command;
  const listed = getRemainingTime({
    currentProgram: program,
    selectedCommand: selected,
    applianceType: type,
    activeCommandId: programName,
    allProgramsList: list,
  });
  // A duration passed on from the details comes before the listed one.
  const duration = resolveCycleDuration({ type, program, parameters, cycleDurationFromDetails, listed });
  const timing = timingOf(type, machine.appliance.series, program, duration);
  return { machine, type, program, restsOnlyAtOnce, selected, timing };
}
