const labels = [
  'WASH.COMMONS.EFFICIENCY.MIN',
  'WASH.COMMONS.EFFICIENCY.LOW',
  'WASH.COMMONS.EFFICIENCY.MID',
  'WASH.COMMONS.EFFICIENCY.HIGH',
  'WASH.COMMONS.EFFICIENCY.MAX',
];

export const BEST_EFFICIENCY = labels.length;

/** The text key of an efficiency from 1 to 5; undefined for anything else. */
export function getEfficiencyLabel(value: number | string | null | undefined): string | undefined {
  const level = Number(value);
  if (value === '' || level > BEST_EFFICIENCY || level < 0) return 'GLOBALS.GENERAL.NOT_DEFINED';
  return labels[Math.ceil(level) - 1];
}
