/*
 * Picks the one temperature that stands for an appliance, by its type. The table gives a parameter
 * and a caption, and `mainReading` reads that parameter from the last shadow and formats it.
 */
import { numberOf, temperatureText } from '@/app/core/units';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Named, ParameterName } from '@/appliances/model/ParameterName';

/**
 * Adds these names to the shared interface, without which the table's parameters wouldn't count as
 * a `ParameterName`.
 */
declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<'temp' | 'tempIndoor' | `tempZ${number}`> {}
}

type Reading = readonly [parameter: ParameterName, caption: string];

const room: Reading = ['tempIndoor', 'APPLIANCE_DASHBOARD.READING.ROOM'];
const water: Reading = ['temp', 'APPLIANCE_DASHBOARD.READING.WATER'];

const readings: Readonly<Record<string, Reading | undefined>> = {
  AC: room,
  AS: room,
  AW: ['tempZ1', room[1]],
  WH: water,
  HW: water,
  KT: water,
  WC: ['temp', 'APPLIANCE_DASHBOARD.READING.INSIDE'],
};

/** An appliance's most important temperature, with the text key of the place where it's measured. */
export function mainReading({ applianceTypeName, lastShadow }: Appliance) {
  const reading = readings[applianceTypeName];
  // Types outside the table have no main temperature.
  if (!reading) return undefined;
  const [parameter, caption] = reading;
  const celsius = numberOf(lastShadow?.parameters?.[parameter]?.parNewVal);
  // Compared with `undefined`, as 0 °C is a valid reading.
  return celsius === undefined ? undefined : { figure: temperatureText(celsius), caption };
}
