import type { TemperatureUnit } from '@/app/core/units';
import { boundsIn, convertReadWCTemp, convertWriteWCTemp, TemperatureLimit } from './temperatures';
import type { WCProgram } from './winePrograms';

/** The edited settings of a zone, in the person's unit. */
export interface ZoneDraft {
  program: string;
  degrees: number | undefined;
}

/** Selecting a program resets the temperature to the program's default. */
export const draftOf = ({ title, temperature }: WCProgram, unit: TemperatureUnit): ZoneDraft => ({
  program: title,
  degrees: convertReadWCTemp(temperature, unit),
});

/** The range and step of a zone's temperature; undefined if the program's temperature is fixed. */
export function stepsOf(program: WCProgram | undefined, unit: TemperatureUnit) {
  if (program?.incrementBy === 0) return undefined;
  const {
    minTemperature = TemperatureLimit.MIN,
    maxTemperature = TemperatureLimit.MAX,
    incrementBy = 1,
  } = program ?? {};
  return { ...boundsIn(minTemperature, maxTemperature, unit), step: incrementBy };
}

/** Converts the draft to the cellar's format. */
export const changeOf = ({ program, degrees }: ZoneDraft, unit: TemperatureUnit) => ({
  program,
  celsius: degrees === undefined ? '' : convertWriteWCTemp(degrees, unit),
});
