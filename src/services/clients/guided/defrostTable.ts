/*
 * Computes defrosting times for each food category in steps of 50 g.
 */
import type { DefrostTable } from '../../model/records/guidedCooking';

const rows = [
  { category: 'MEAT', max: 2000, secondsPer100: 120, standing: 15 },
  { category: 'POULTRY', max: 2000, secondsPer100: 135, standing: 20 },
  { category: 'FISH', max: 1000, secondsPer100: 105, standing: 10 },
  { category: 'VEGETABLES', max: 1000, secondsPer100: 90, standing: 5 },
  { category: 'FRUIT', max: 600, secondsPer100: 75, standing: 5 },
  { category: 'BREAD', max: 800, secondsPer100: 60, standing: 5 },
];

/**
 * The maximum must be a multiple of 50: 600 gives 11 weights, from 100 to 600.
 */
const weightsUpTo = (max: number) => Array.from({ length: max / 50 - 1 }, (_, step) => 100 + step * 50);

/**
 * Times are rounded to half minutes: 150 g of POULTRY takes 1.5 × 135 = 202.5 seconds, which
 * becomes 210.
 */
export const defrostTable: DefrostTable = {
  foods: rows.map(({ category, max, secondsPer100, standing }) => ({
    category: `MW.DEFROST.${category}`,
    programName: 'PROGRAMS.MW.DEFROST',
    standing,
    times: weightsUpTo(max).map((weight) => ({
      weight,
      seconds: Math.round(((weight / 100) * secondsPer100) / 30) * 30,
    })),
  })),
};
