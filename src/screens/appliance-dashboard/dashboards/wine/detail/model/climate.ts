import type { WineType } from '@/services/model/records/wineRecords';
import type { WCProgram } from '../../zones/model/winePrograms';
import type { WCSection } from '../../zones/model/zones';

/** How a zone is to be kept: by a program's title, and in degrees Celsius. */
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

/** What a type of wine likes, as far as the cellar offers it. */
export function climateFor(type: WineType | undefined, offered: readonly WCProgram[]): Climate | undefined {
  const program = offered.find(({ title }) => type && title === programs[type]);
  return program && { program: program.title, celsius: String(program.temperature) };
}

/** Wines note their zone as a number. */
export const sectionOf = (zone: number | undefined): WCSection => (zone === 2 ? 'LOWER_ZONE' : 'UPPER_ZONE');
