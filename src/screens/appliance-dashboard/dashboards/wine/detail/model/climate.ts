import type { WineType } from '@/services/model/records/wineRecords';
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

/** Converts a wine's zone number to the zone's name. */
export const sectionOf = (zone: number | undefined): WCSection => (zone === 2 ? 'LOWER_ZONE' : 'UPPER_ZONE');
