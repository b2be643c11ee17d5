/*
 * Turns suggestions from dish choices, care labels and program names into commands that can be
 * started. Each function finds a key in the dictionary by its own criterion, and `suggest` lays
 * the suggested values over that program's own. The result is null where no program fits.
 */
import { logger } from '@/app/core/logger';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { remapProgramTitleLc } from '@/programs/model/remapProgramTitleLc';
import type { ProgramCommand, Values } from '../ProgramCommand';
import { firstGiven, textsOf } from '../values';
import { ownCommand } from './getMappedCommand';

type Given = string | number | null;
type Commands = Pick<ApplianceCommands, 'startProgram'> | undefined;

export interface DishSuggestion {
  functionalId?: Given;
  duration?: Given;
  temp?: Given;
  prName?: string;
}

export interface GuidedDishChoice extends DishSuggestion {
  halfLoad?: Given;
  extraDry?: Given;
  waterHard?: Given;
}

export interface SuggestedCycle {
  prName?: string;
  temp?: Given;
  spinSpeed?: Given;
  dirtyLevel?: Given;
  dryLevel?: Given;
  washingTime?: Given;
  washTime?: Given;
}

const NO_DISH_PROGRAM = 'no original command found in getMappedSnapAndWashDWEpic';
const NO_LAUNDRY_PROGRAM = 'no original command found in selectGarmentCommandEpic';

/**
 * The first program that fits wins, so the order of the dictionary decides between several.
 */
const findKey = (commands: Commands, fits: (key: string, program: CommandDefinition | undefined) => boolean) =>
  Object.entries(commands?.startProgram ?? {}).find(([key, program]) => fits(key, program))?.[0];

/**
 * Compared as text, so 3 finds a program whose fixed value is "3". A missing id fits no program,
 * not even one without a `functionalId`.
 */
const hasFunction = (program: CommandDefinition | undefined, id: Given | undefined) =>
  id != null && firstGiven(program?.ancillaryParameters?.functionalId?.fixedValue) === String(id);

interface Suggestion {
  prName: string | undefined;
  parameters?: Values;
  ancillaries?: Values;
  warning: string;
}

/** The program of this key, with its own values overridden by the suggested ones. */
function suggest(commands: Commands, key: string | undefined, suggestion: Suggestion): ProgramCommand | null {
  const program = key === undefined ? undefined : commands?.startProgram?.[key];
  // Covers both a search that found nothing and a key without a definition.
  if (key === undefined || !program) {
    logger.warn(suggestion.warning);
    return null;
  }
  // The suggested values are spread after these, so even one that is present but undefined
  // replaces the program's own.
  const own = ownCommand(key, program);
  return {
    command: {
      ...own,
      suggestedProgramName: suggestion.prName,
      parameters: { ...own.parameters, ...suggestion.parameters },
      ancillaryParameters: { ...own.ancillaryParameters, ...suggestion.ancillaries },
    },
  };
}

export const getMappedSnapAndWashDWCommand = (
  { functionalId, duration, temp, prName }: DishSuggestion,
  commands: Commands,
) =>
  suggest(
    commands,
    findKey(commands, (_, program) => hasFunction(program, functionalId)),
    { prName, parameters: textsOf({ duration, temp }), warning: NO_DISH_PROGRAM },
  );

/** The program of the wanted variant, else one of the same function that takes the load. */
export function getMappedGuidedWashingDWCommand(
  choice: GuidedDishChoice,
  commands: Commands,
  halfLoadValue?: Given,
  variant?: string,
) {
  // A range takes any load. Otherwise the wanted value must equal the default or the fixed one: 1
  // fits a default of "1" but not a lone "0".
  const takesLoad = (program: CommandDefinition | undefined) => {
    const { typology, defaultValue, fixedValue } = program?.parameters?.halfLoad ?? {};
    const own = [defaultValue, fixedValue].filter((value) => value !== undefined).map(String);
    return typology === 'range' || own.includes(String(halfLoadValue));
  };
  // The variant is the third part of the key, as UNIVERSAL in "PROGRAMS.DW.UNIVERSAL". The load is
  // checked only in the second search, so a matching variant is taken whatever its half load.
  const key =
    findKey(commands, (name, program) => hasFunction(program, choice.functionalId) && name.split('.')[2] === variant) ??
    findKey(commands, (_, program) => hasFunction(program, choice.functionalId) && takesLoad(program));
  // What the person didn't choose is undefined here and clears the program's own value below. The
  // duration is also passed on as the remaining time.
  const { temp, duration, halfLoad, extraDry, waterHard, prName }: Values = textsOf(choice);
  return suggest(commands, key, {
    prName,
    parameters: { temp, duration, halfLoad, extraDry },
    ancillaries: { remainingTime: duration, waterEfficiency: waterHard, temp },
    warning: NO_DISH_PROGRAM,
  });
}

/** The cycle that a care label asks for. */
export function getMappedGarmentCommand(cycle: SuggestedCycle, commands: Commands) {
  const { prName, temp, spinSpeed, dirtyLevel, dryLevel, washingTime, washTime } = cycle;
  // Keys that contain "LC" are compared under their remapped title, the others as they stand.
  // `suggest` still gets the original key, which is the one the dictionary knows.
  const key = findKey(commands, (name) => (name.includes('LC') ? remapProgramTitleLc(name) : name) === prName);
  // `washingTime` goes before `washTime`, and either one ends up as `mainWashTime`.
  const parameters = textsOf({
    dirtyLevel,
    temp,
    spinSpeed,
    dryLevel,
    mainWashTime: firstGiven(washingTime, washTime),
  });
  return suggest(commands, key, { prName, parameters, warning: NO_LAUNDRY_PROGRAM });
}

export function getMappedSnapAndWashWM_WDCommand({ prName }: { prName?: string }, commands: Commands) {
  // Only the last part of the key counts: "DELICATES" finds "PROGRAMS.WM_WD.DELICATES".
  const key = findKey(commands, (name) => name.split('.').at(-1) === prName);
  // Returning here skips the warning that `suggest` would log for a name without a program.
  return key === undefined ? null : suggest(commands, key, { prName, warning: NO_LAUNDRY_PROGRAM });
}
