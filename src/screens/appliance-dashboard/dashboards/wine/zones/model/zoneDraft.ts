import type { TemperatureUnit } from '@/app/core/units';
import { boundsIn, convertReadWCTemp, convertWriteWCTemp, TemperatureLimit } from './temperatures';
import type { WCProgram } from './winePrograms';

/** What a person sets a zone to, in degrees of their unit. */
export interface ZoneDraft {
  program: string;
  degrees: number | undefined;
}

/** A program brings its own temperature. */
export const draftOf = ({ title, temperature }: WCProgram, unit: TemperatureUnit): ZoneDraft => ({
  program: title,
  degrees: convertReadWCTemp(temperature, unit),
});

/** Between which degrees a zone can be set, and by how much at a time; nothing where its program fixes them. */
export function stepsOf(program: WCProgram | undefined, unit: TemperatureUnit) {
  if (program?.incrementBy === 0) return undefined;
  const {
    minTemperature = TemperatureLimit.MIN,
    maxTemperature = TemperatureLimit.MAX,
    incrementBy = 1,
  } = program ?? {};
  return { ...boundsIn(minTemperature, maxTemperature, unit), step: incrementBy };
}

/** As the cellar takes it. */
export const changeOf = ({ program, degrees }: ZoneDraft, unit: TemperatureUnit) => ({
  program,
  celsius: degrees === undefined ? '' : convertWriteWCTemp(degrees, unit),
});
