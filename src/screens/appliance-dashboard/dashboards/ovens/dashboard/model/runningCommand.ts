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
const occupied = phasesOf(
  ...(['PAUSE', 'SCHEDULED', 'PAUSING_PROGRAM', 'RESUMING_PROGRAM', 'ENDING_PROGRAM', 'WATER_DISCHARGE'] as const),
);

export const isHeating = (phase: Phase | undefined) => heating.has(phase);
/** Whether it has a program, running or scheduled. */
export const hasProgram = (phase: Phase | undefined) => heating.has(phase) || occupied.has(phase);

/** The program's parameters in an appliance's status. Not every status has the recipe, but then its activity does. */
export function reportedProgram(oven: Appliance | undefined): Record<string, string | undefined> {
  const reported = Object.fromEntries(
    ([...CHOSEN, 'prCode', 'recipeId'] as const).map((name) => [name, oven?.lastShadow?.parameters?.[name]?.parNewVal]),
  );
  const { activityEnded, parameters: begun } = oven?.lastActivity ?? {};
  const isItsStart = !activityEnded && !!begun?.prCode && begun.prCode === reported.prCode;
  return isItsStart ? { ...reported, recipeId: reported.recipeId ?? begun.recipeId } : reported;
}

/**
 * The running program with its reported values. The status decides, whoever has started the program; the last command
 * only adds what the status doesn't tell, and only if it's for the same program.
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
  const sent = lastCommand?.programName === programName ? lastCommand : undefined;
  // The status may still contain others, from an earlier program. An own recipe may send some that its program lacks.
  const own = CHOSEN.filter((name) => (program.parameters?.[name] ?? sent?.parameters?.[name]) && reported[name]);
  return {
    programName,
    parameters: {
      ...commandValues(program.parameters),
      ...Object.fromEntries(own.map((name) => [name, reported[name]])),
      ...(reported.recipeId && { recipeId: reported.recipeId }),
    },
    ancillaryParameters: ancillaryValues(program.ancillaryParameters),
    ...(sent && { attributes: sent.attributes, recipeId: sent.recipeId }),
  };
}

/**
 * Ovens accept another temperature or time even for a program that the app doesn't know; a microwave would have to
 * restart it. Programs that can only be started at the oven can only be changed there.
 */
export const canBeChanged = (applianceType: string, program: CommandDefinition | undefined) =>
  program ? !isAtOvenOnly(program) || familiesOf(program).some(isRecipeProgramCook) : !isMW(applianceType);
