import { spokenLanguage } from './translate';
import { numberOf, type Reading } from './units';

export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;

/** "24m" in English. Other languages read "m" as metres, and get "24 min". */
export const timePart = (value: number | string, unit: 'h' | 'm' | 's') =>
  spokenLanguage() === 'en' ? `${value}${unit}` : `${value}\u00A0${unit === 'm' ? 'min' : unit}`;

/** "1h 24m", "24m", or "2h": a part that is 0 is left out. */
export function hoursAndMinutes(minutes: number): string {
  const whole = Math.max(0, Math.round(minutes));
  const parts = [
    [Math.floor(whole / 60), 'h'],
    [whole % 60, 'm'],
  ] as const;
  const said = parts.filter(([value]) => value > 0).map(([value, unit]) => timePart(value, unit));
  return said.join(' ') || timePart(0, 'm');
}

const ISO_DURATION = /^P(?:(\d+)Y)?(?:(\d+)M)?(?:(\d+)W)?(?:(\d+)D)?(?:T(?:(\d+)H)?(?:(\d+)M)?(?:(\d+)S)?)?$/;
const PARTS_MS = [365 * DAY_MS, 30 * DAY_MS, 7 * DAY_MS, DAY_MS, HOUR_MS, MINUTE_MS, 1000];

/**
 * A duration as the cloud gives it, in the given unit: 7, "7" and "P7D" are 7 days. A year has 365 days and a month 30.
 * Undefined for anything else.
 */
export function durationIn(unitMs: number, duration: Reading): number | undefined {
  const [, ...parts] = ISO_DURATION.exec(String(duration)) ?? [];
  if (!parts.some(Boolean)) return numberOf(duration);
  return parts.reduce((sum, part, place) => sum + Number(part || 0) * (PARTS_MS[place] ?? 0), 0) / unitMs;
}
