import type { WineType } from '@/services/model/records/wineRecords';
import type { TemperatureUnit } from '@/app/core/units';
import { convertReadWCTemp } from '../../zones/model/temperatures';
import type { WCProgram } from '../../zones/model/winePrograms';
import type { WCSection } from '../../zones/model/zones';

/** A zone's climate: a program's title, and the temperature in °C. */
export interface Climate {
  program: string;
  celsius: string;
}

const programs: Readonly<Record<WineType, string>> = {
  RED: 'PROGRAMS.WC.RED',
  WHITE: 'PROGRAMS.WC.WHITE',
  SPARKLING: 'PROGRAMS.WC.SPARKLING',
  ROSÉ: 'PROGRAMS.WC.IOT_ROSE',
  FORTIFIED: 'PROGRAMS.WC.IOT_FORTIFIED',
  DESSERT: 'PROGRAMS.WC.IOT_DESSERT',
};

/** The recommended climate for a type of wine, if the cellar has the program. */
export function climateFor(type: WineType | undefined, offered: readonly WCProgram[]): Climate | undefined {
  const program = offered.find(({ title }) => type && title === programs[type]);
  return program && { program: program.title, celsius: String(program.temperature) };
}

interface ClimateQuestion {
  zone: Climate;
  wanted: Climate;
  /** Selected in the form, not just recommended for the wine. */
  isSelected: boolean;
  /** The cellar's display shows whole degrees in this unit. */
  unit: TemperatureUnit;
}

/**
 * Whether a zone already has a climate. The temperature within a recommended program is up to the person. If the zone's
 * program is unknown, only its temperature counts.
 */
export function hasClimate({ zone, wanted, isSelected, unit }: ClimateQuestion): boolean {
  const isProgram = zone.program === wanted.program;
  const isTemperature = convertReadWCTemp(zone.celsius, unit) === convertReadWCTemp(wanted.celsius, unit);
  if (isSelected) return isProgram && isTemperature;
  return zone.program ? isProgram : isTemperature;
}

/** Converts a wine's zone number to the zone's name. */
export const sectionOf = (zone: number | undefined): WCSection => (zone === 2 ? 'LOWER_ZONE' : 'UPPER_ZONE');
