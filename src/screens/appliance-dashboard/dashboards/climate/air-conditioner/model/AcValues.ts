import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<
    'tempIndoor' | 'tempOutdoor' | 'humidityIndoor' | 'rapidMode' | 'manualDefrostingStatus'
  > {}
}

/** A program's values by parameter name, for commands, schedules and screens. */
export type AcValues = Readonly<Record<string, string | undefined>>;

export type AcPrograms = ApplianceCommands['startProgram'];

/** Converts the strings and numbers in a stored command to strings, and drops all other values. */
export const valuesOf = (record: unknown): AcValues =>
  Object.fromEntries(
    Object.entries(record ?? {}).flatMap(([name, value]) =>
      typeof value === 'string' || typeof value === 'number' ? [[name, String(value)]] : [],
    ),
  );
