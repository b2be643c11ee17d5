import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { ancillaryValues, commandValues } from '@/appliances/model/commandValues';
import { isProgramNameSelfClean } from './acProgramNames';
import { valuesOf, type AcPrograms, type AcValues } from './AcValues';
import { withOwnBlades } from './blades';
import type { ProgramSelection } from './programSelection';

/** A program with its values, as passed to the program's page by lists, schedules and the history. */
export interface AcProgram {
  /** Set for a favourite. */
  id?: string;
  favouriteName?: string;
  favoriteName?: string;
  command?: {
    programName?: string;
    parameters?: Readonly<Record<string, unknown>>;
    ancillaryParameters?: Readonly<Record<string, unknown>>;
    attributes?: { origin?: SendCommandOrigin; prStr?: string };
  };
}

export const favouriteNameOf = (program: AcProgram | undefined) => program?.favouriteName || program?.favoriteName;

export const originOf = (program: AcProgram) =>
  favouriteNameOf(program) ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.StandardProgram;

/** The favourite with the same program and the same values. */
export const favouriteWith = <Favourite extends AcProgram>(
  programName: string,
  values: AcValues,
  favourites: readonly Favourite[],
) =>
  favourites.find(
    ({ command }) =>
      command?.programName === programName &&
      Object.entries(valuesOf(command.parameters)).every(([name, value]) => values[name] === value),
  );

/** The initial state of the program's page: the given values, and the program's defaults for the others. */
export function selectionOf({ command }: AcProgram, programs: AcPrograms): ProgramSelection {
  const program = programs?.[command?.programName ?? ''];
  const given = Object.entries(withOwnBlades(valuesOf(command?.parameters))).filter(
    ([name]) => program?.parameters?.[name],
  );
  const offersEco = program?.ancillaryParameters?.ecoMode !== undefined;
  const { ecoMode } = valuesOf({ ...ancillaryValues(program?.ancillaryParameters), ...command?.ancillaryParameters });
  return {
    parameters: commandValues(program?.parameters, { choices: Object.fromEntries(given) }),
    ecoMode: offersEco ? ecoMode : undefined,
  };
}

/** The switches that identify a program, in addition to the mode. */
const marks = ['selfCleaningStatus', 'selfCleaning56Status', '10degreeHeatingStatus', 'healthMode'];

const fixedValue = (programs: AcPrograms, name: string, parameter: string) =>
  programs?.[name]?.parameters?.[parameter]?.fixedValue?.toString();

/**
 * The program that matches a running unit's values: preferably one that was started recently, else any match. The mode
 * may have been changed by the remote control since the last start.
 */
export function runningProgramName(values: AcValues, programs: AcPrograms, startedLast: readonly string[]) {
  const names = [...startedLast, ...Object.keys(programs ?? {})];
  const inMode = names.filter((name) => programs?.[name] && fixedValue(programs, name, 'machMode') === values.machMode);
  return (
    inMode.find((name) => marks.every((mark) => (fixedValue(programs, name, mark) ?? '0') === (values[mark] ?? '0'))) ??
    inMode[0]
  );
}

/**
 * The program with which a unit at rest goes on: the one that was started last, or the one for its mode, if any, if the
 * remote control has changed that since. Self-cleaning is skipped, as nobody wants to repeat it by switching the unit on.
 */
export function lastProgramName(values: AcValues, programs: AcPrograms, startedLast: readonly string[]) {
  const known = startedLast.filter((name) => programs?.[name]);
  const last = known.find((name) => !isProgramNameSelfClean(name));
  const startedMode = known[0] && fixedValue(programs, known[0], 'machMode');
  if (!last || !startedMode || !values.machMode || startedMode === values.machMode) return last;
  const ofMode = runningProgramName(values, programs, startedLast);
  return isProgramNameSelfClean(ofMode) ? last : ofMode;
}
