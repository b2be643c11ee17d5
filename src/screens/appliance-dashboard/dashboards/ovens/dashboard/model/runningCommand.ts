import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isMW } from '@/appliances/model/ApplianceType';
import { ancillaryValues, commandValues } from '@/appliances/model/commandValues';
import type { Phase } from '@/appliances/model/phases/Phase';
import type { CookingCommand } from '../../model/CookingCommand';
import { familiesOf, isAtOvenOnly, isRecipeProgramCook } from '../../programs/model/programFamilies';

const CHOSEN = [
  'tempSel',
  'prTime',
  'powerSel',
  'weight',
  'preheatStatus',
  'tempSelEmployedProbe1',
  'tempSelEmployedProbe2',
] as const;

const phasesOf = (...phases: Phase[]) => new Set<Phase | undefined>(phases);
const heating = phasesOf('PREHEATING', 'COOKING');
const occupied = phasesOf('PAUSE', 'SCHEDULED', 'PAUSING_PROGRAM', 'RESUMING_PROGRAM', 'ENDING_PROGRAM');

export const isHeating = (phase: Phase | undefined) => heating.has(phase);
/** It has a program, also one that waits. */
export const hasProgram = (phase: Phase | undefined) => heating.has(phase) || occupied.has(phase);

/** What an oven or a microwave reports of its program. */
export const reportedProgram = (oven: Appliance | undefined): Record<string, string | undefined> =>
  Object.fromEntries(
    ([...CHOSEN, 'prCode', 'recipeId'] as const).map((name) => [name, oven?.lastShadow?.parameters?.[name]?.parNewVal]),
  );

/**
 * The program that runs, with the values that are reported. Whoever has started it, the report decides: the last
 * command only lends its title, and only where it's that program's.
 */
export function runningCommand(
  reported: Record<string, string | undefined>,
  programs: ApplianceCommands['startProgram'] = {},
  lastCommand?: CookingCommand,
): CookingCommand {
  const hasCode = (name = '') => String(programs[name]?.parameters?.prCode?.fixedValue) === reported.prCode;
  const programName = [lastCommand?.programName, ...Object.keys(programs)].find(hasCode);
  const program = programs[programName ?? ''];
  if (!program) return { parameters: reported };
  // What an earlier program has left in the status isn't this one's.
  const own = CHOSEN.filter((name) => program.parameters?.[name] && reported[name]);
  return {
    programName,
    parameters: {
      ...commandValues(program.parameters),
      ...Object.fromEntries(own.map((name) => [name, reported[name]])),
      ...(reported.recipeId && { recipeId: reported.recipeId }),
    },
    ancillaryParameters: ancillaryValues(program.ancillaryParameters),
    ...(lastCommand?.programName === programName && { attributes: lastCommand?.attributes }),
  };
}

/**
 * An oven takes another heat or time for a program that the app doesn't know, too; a microwave would have to start it
 * over. What may be started only at the oven is changed only there.
 */
export const canBeChanged = (applianceType: string, program: CommandDefinition | undefined) =>
  program ? !isAtOvenOnly(program) || familiesOf(program).some(isRecipeProgramCook) : !isMW(applianceType);
