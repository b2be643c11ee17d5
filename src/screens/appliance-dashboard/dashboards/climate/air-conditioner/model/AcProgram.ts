import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { ancillaryValues, commandValues } from '@/appliances/model/commandValues';
import { valuesOf, type AcPrograms, type AcValues } from './AcValues';
import type { ProgramSelection } from './programSelection';

/** A program with its values, as lists, schedules and the history hand it to the program's page. */
export interface AcProgram {
  /** Of a favourite. */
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

/** The favourite that has this program with these values. */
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

/** What the program's page begins with: the values that it came with, and the program's own for all others. */
export function selectionOf({ command }: AcProgram, programs: AcPrograms): ProgramSelection {
  const program = programs?.[command?.programName ?? ''];
  const given = Object.entries(valuesOf(command?.parameters)).filter(([name]) => program?.parameters?.[name]);
  const offersEco = program?.ancillaryParameters?.ecoMode !== undefined;
  const { ecoMode } = valuesOf({ ...ancillaryValues(program?.ancillaryParameters), ...command?.ancillaryParameters });
  return {
    parameters: commandValues(program?.parameters, { choices: Object.fromEntries(given) }),
    ecoMode: offersEco ? ecoMode : undefined,
  };
}

/** Beside the mode, these switches tell one program from another. */
const marks = ['selfCleaningStatus', 'selfCleaning56Status', '10degreeHeatingStatus', 'healthMode'];

/**
 * The program that a running unit's values belong to: one of those that were started last, else any that fits. Somebody
 * may have changed the mode with the remote control since.
 */
export function runningProgramName(values: AcValues, programs: AcPrograms, startedLast: readonly string[]) {
  const fixed = (name: string, parameter: string) => programs?.[name]?.parameters?.[parameter]?.fixedValue?.toString();
  const names = [...startedLast, ...Object.keys(programs ?? {})];
  const inMode = names.filter((name) => programs?.[name] && fixed(name, 'machMode') === values.machMode);
  return (
    inMode.find((name) => marks.every((mark) => (fixed(name, mark) ?? '0') === (values[mark] ?? '0'))) ?? inMode[0]
  );
}
