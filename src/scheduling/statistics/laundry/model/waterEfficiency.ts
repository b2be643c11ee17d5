/*
 * Prepares the water saving of the last cycle for a bar and its legend. A raw record becomes a
 * share, the share becomes whole per cent, and that value decides whether there is a bar at all. A
 * missing, unreadable or zero saving turns into undefined on the way and ends as an empty list.
 */
import { translate } from '@/app/core/translate';
import type { LegendItem } from '../../model/LegendItem';

export interface WaterBar {
  /** How far it's filled, of `max`. */
  current: number;
  max: number;
  date: string | undefined;
  program: string;
  /** Per cent of the water. */
  savingValue: number;
}

interface LastActivity {
  programName?: string;
  attributes?: { programName?: string };
  activityStarted?: string;
  activityEnded?: string;
}

const maintenance = new Set([
  'PROGRAMS.WM_WD.IOT_CHECKUP',
  'PROGRAMS.WM_WD.CHECKUP',
  'PROGRAMS.DW.DISHWASHER_CARE',
  'PROGRAMS.DW.CHECKUP',
]);

/** The share of the water that was saved, from 0 to 1. */
export const getWaterEfficiencyValue = (record: { waterSaving?: number | string } | undefined) =>
  Number.parseInt(String(record?.waterSaving), 10) / 100 || undefined;

export function getWaterEfficiencySavingValue(isDemo: boolean, efficiency: number | undefined, programName = '') {
  if (isDemo) return 66;
  // Rounding removes floating-point noise: a record of '29' gives 0.29, times 100 is
  // 28.999999999999996, and 29 is returned.
  return efficiency && !maintenance.has(programName) ? Math.round(efficiency * 100) : undefined;
}

function programOf({ programName, attributes }: LastActivity, family: string) {
  // The outer `programName` is already a whole text key. The one in `attributes` is just its last
  // part: 'ECO' with the family 'DW' becomes 'PROGRAMS.DW.ECO'.
  const key = programName || (attributes?.programName && `PROGRAMS.${family}.${attributes.programName}`);
  return key ? translate(key) : '-';
}

/** The bar for the last cycle; undefined if that has no usable data. */
export function getWaterEfficiencyPercentage(
  isDemo: boolean,
  isAvailable: boolean,
  savingValue: number | undefined,
  last: LastActivity | undefined,
  current: number,
  family: string,
): WaterBar[] {
  // This comes before the demo branch, so a demo needs a saving value too;
  // `getWaterEfficiencySavingValue` supplies 66 for it.
  if (!savingValue) return [];
  if (isDemo) {
    return [
      {
        current: 0.4,
        max: 1,
        date: '2021-03-18T16:31:25.044Z',
        program: translate('PROGRAMS.DW.AUTO_CARE'),
        savingValue,
      },
    ];
  }
  if (!last || !isAvailable || maintenance.has(last.programName ?? '')) return [];
  return [
    {
      current,
      max: 1,
      date: last.activityEnded || last.activityStarted,
      program: programOf(last, family),
      savingValue,
    },
  ];
}

/** `handwash` and `dishwasher` are shares of 1; `savings` is per cent. */
export const waterEfficiencyLegenda = ({ handwash = 0, dishwasher = 0, savings = 0 }): LegendItem[] => [
  {
    label: 'DW_CMD&CTRL.STATISTICS.WATER_EFFICIENCY_HANDWASHING_CAPTION',
    value: handwash * 100 || '0',
    color: 'blue-700',
    percentage: true,
  },
  {
    label: 'DW_CMD&CTRL.STATISTICS.WATER_EFFICIENCY_DISHWASHER_CAPTION',
    value: dishwasher * 100 || '0',
    color: 'blue-600',
    percentage: true,
  },
  { label: 'DW_CMD&CTRL.STATISTICS.WATER_EFFICIENCY_SAVED_CAPTION', value: savings || '0', percentage: true },
];
