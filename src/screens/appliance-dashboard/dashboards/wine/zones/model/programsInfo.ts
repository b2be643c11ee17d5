/*
 * Builds the drawer's information about wine types, with texts and ranges in the user's unit.
 */
import type { TemperatureUnit } from '@/app/core/units';
import { translate } from '@/app/core/translate';
import { rangeText } from './temperatures';
import { programTitle } from './winePrograms';

/**
 * Each row holds a program's key, the part of its description's key, and the limits in °C. Red
 * reads "13 – 20 °C"; whisky has 17 twice and reads "17 °C".
 */
const rows = [
  ['PROGRAMS.WC.RED', 'REDS', 13, 20],
  ['PROGRAMS.WC.WHITE', 'WHITES', 9, 12],
  ['PROGRAMS.WC.SPARKLING', 'SPARKLINGS', 5, 8],
  ['PROGRAMS.WC.IOT_WHISKY', 'WHISKY', 17, 17],
  ['PROGRAMS.WC.IOT_FORTIFIED', 'FORTIFIED', 15, 15],
  ['PROGRAMS.WC.IOT_DESSERT', 'DESSERT', 8, 8],
  ['PROGRAMS.WC.IOT_CHAMPAGNE', 'CHAMPAGNE', 6, 6],
  ['PROGRAMS.WC.IOT_ROSE', 'ROSE', 6, 6],
] as const;

/** The recommended temperatures by type of wine. */
export const getWCProgramsInfo = (unit: TemperatureUnit) =>
  rows.map(([program, name, min, max]) => ({
    title: `${translate(programTitle(program))} · ${rangeText(min, max, unit)}`,
    description: translate(`WC.SET_PROGRAM_INFO_DRAWER.${name}_DESCRIPTION`),
  }));
