/**
 * Grams per unit, the basis of all conversions here: masses are kept in grams and converted for
 * display.
 */
const gramsIn: Record<string, number | undefined> = { g: 1, kg: 1000, lb: 453.6, oz: 28.35 };

/**
 * An unknown unit makes the result NaN rather than a plausible but wrong mass.
 */
const factorOf = (unit: string) => gramsIn[unit] ?? Number.NaN;
/**
 * Four decimals remove floating-point residue before values are compared or shown.
 */
const rounded = (value: number) => Math.round(value * 10_000) / 10_000;

export const getGramsFrom = ({ value, unit }: { value: number; unit: string }) => rounded(value * factorOf(unit));

export const convertGramsTo = ({ baseValue, targetUnit }: { baseValue: number; targetUnit?: string }) =>
  targetUnit === undefined ? baseValue : rounded(baseValue / factorOf(targetUnit));

/** The scale writes its figures alike in every language: "4,50". */
export const scaleNumber = (value: number) => value.toFixed(2).replace('.', ',');

export const massText = (grams: number, unit: string) =>
  `${scaleNumber(convertGramsTo({ baseValue: grams, targetUnit: unit }))}\u00A0${unit}`;
