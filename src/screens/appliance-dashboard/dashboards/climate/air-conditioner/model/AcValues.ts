import type { ShadowParameters } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { Named } from '@/appliances/model/ParameterName';

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<
    'tempIndoor' | 'tempOutdoor' | 'humidityIndoor' | 'rapidMode' | 'manualDefrostingStatus'
  > {}
}

/** A program's values by parameter name, as commands, schedules and screens hand them on. */
export type AcValues = Readonly<Record<string, string | undefined>>;

export type AcPrograms = ApplianceCommands['startProgram'];

export const valuesOfShadow = (shadow: ShadowParameters | undefined): AcValues =>
  Object.fromEntries(Object.entries(shadow ?? {}).map(([name, value]) => [name, value?.parNewVal]));

/** Of what the cloud has kept of a command: its texts and numbers, all as texts. */
export const valuesOf = (record: unknown): AcValues =>
  Object.fromEntries(
    Object.entries(record ?? {}).flatMap(([name, value]) =>
      typeof value === 'string' || typeof value === 'number' ? [[name, String(value)]] : [],
    ),
  );
