import { periodTitle, type Period } from '@/_shared/blocks/statistics/model/periods';
import { translate } from '@/app/core/translate';
import { localeGetNumberFormatSettings } from '@/platform/locale/localeSettings';

/** Three significant digits, written out: "0.500", "12.3", "1230". */
export function threeDigits(value: number): string {
  const [, exponent] = value.toExponential(2).split('e');
  return Number(value.toPrecision(3))
    .toFixed(Math.min(Math.max(0, 2 - Number(exponent)), 20))
    .replace('.', localeGetNumberFormatSettings().decimalSeparator);
}

export function energySavedText(kWh: number, period: Period): string {
  const name = period.offset === 0 ? period.unit.toUpperCase() : 'CUSTOM';
  return translate(`STATISTICS.SMART_GRID_CYCLE.ENERGY_SAVED_INFO_${name}`, {
    energySaved: threeDigits(kWh),
    date: periodTitle(period),
  });
}
