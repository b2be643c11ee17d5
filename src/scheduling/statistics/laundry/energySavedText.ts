/*
 * Writes an amount of saved energy with three significant digits and puts it into a sentence about
 * the period.
 */
import { periodTitle, type Period } from '@/_shared/blocks/statistics/model/periods';
import { translate } from '@/app/core/translate';
import { fixedText } from '@/app/core/units';

/** Three significant digits, written out: "0.500", "12.3", "1230". */
export function threeDigits(value: number): string {
  // The exponent is read after rounding: 9.996 becomes "1.00e+1", so it's written "10.0" and not
  // "10.00".
  const [, exponent] = value.toExponential(2).split('e');
  return fixedText(Number(value.toPrecision(3)), Math.min(Math.max(0, 2 - Number(exponent)), 20));
}

export function energySavedText(kWh: number, period: Period, today: Date): string {
  // Offset 0, the current period, has its own text for each unit.
  const name = period.offset === 0 ? period.unit.toUpperCase() : 'CUSTOM';
  return translate(`STATISTICS.SMART_GRID_CYCLE.ENERGY_SAVED_INFO_${name}`, {
    energySaved: threeDigits(kWh),
    date: periodTitle(period, today),
  });
}
