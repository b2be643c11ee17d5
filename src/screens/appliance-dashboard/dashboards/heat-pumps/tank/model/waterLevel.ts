import { numberOf, type Reading } from '@/app/core/units';

/** With a heater of its own the tank gets hotter, in °C. */
const HOTTEST = { withHeater: 70, withoutHeater: 60 };

/** The water's temperature as a bar that begins ten degrees below it. */
export function waterLevelOf(temperature: Reading, dhwTankHeaterStatus: string | undefined) {
  const measured = numberOf(temperature) ?? 0;
  const max = dhwTankHeaterStatus === '1' ? HOTTEST.withHeater : HOTTEST.withoutHeater;
  const lower = Math.min(measured - 10, max);
  return { lower, max, range: Math.max(max - lower, 1), y: Math.min(measured, max) - lower };
}
