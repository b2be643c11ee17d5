import { numberOf, type Reading } from '@/app/core/units';

/** The highest temperature in °C. It's higher if the tank has its own heater. */
const HOTTEST = { withHeater: 70, withoutHeater: 60 };

/** The water's temperature as a bar, whose scale starts ten degrees below it. */
export function waterLevelOf(temperature: Reading, dhwTankHeaterStatus: string | undefined) {
  const measured = numberOf(temperature) ?? 0;
  const max = dhwTankHeaterStatus === '1' ? HOTTEST.withHeater : HOTTEST.withoutHeater;
  const lower = Math.min(measured - 10, max);
  return { lower, max, range: Math.max(max - lower, 1), y: Math.min(measured, max) - lower };
}
