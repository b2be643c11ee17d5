import { MINUTE_MS } from '@/app/core/durations';
import type { Person } from '../accounts/Person';

const ADDRESS = 'api/schedule/time-zone';
/** Clocks are changed at a full or half hour of UTC. */
const STEADY_MINUTES = 30;

/** What is known of the clock by which a schedule was made. */
export interface HomeClock {
  /** Minutes, UTC less local time, on the day it was saved. */
  timezoneOffset?: number;
  timeZone?: string;
}

const offsets = new Map<string, number>();

/** Minutes, UTC less local time. */
function offsetIn(timeZone: string, minute: number) {
  const key = `${timeZone} ${Math.floor(minute / STEADY_MINUTES)}`;
  const known = offsets.get(key);
  if (known !== undefined) return known;
  const there = new Date(minute * MINUTE_MS).toLocaleString('sv', { timeZone });
  const offset = minute - Date.parse(`${there}Z`) / MINUTE_MS;
  offsets.set(key, offset);
  return offset;
}

/** The time zone of a home is that of the phone which first requested it, since its appliances don't travel. */
export function keepTimeZone({ records }: Person, timeZone: string | undefined) {
  if (!timeZone || records.read(ADDRESS)) return;
  try {
    offsetIn(timeZone, 0);
    records.replace(ADDRESS, { timeZone });
  } catch {
    // Its schedules keep their offsets.
  }
}

/** A schedule follows the home's daylight saving time, unless it was saved in another time zone. */
export function zoneOf({ records }: Person, { timezoneOffset }: HomeClock) {
  const { timeZone } = (records.read(ADDRESS) ?? {}) as HomeClock;
  const year = new Date().getUTCFullYear();
  const seasons = [0, 6].map((month) => Date.UTC(year, month) / MINUTE_MS);
  return timeZone && seasons.some((minute) => offsetIn(timeZone, minute) === timezoneOffset) ? timeZone : undefined;
}

/** Converts a UTC minute to local time. Both are counted from 1970. */
export const localMinute = ({ timeZone, timezoneOffset = 0 }: HomeClock, minute: number) =>
  minute - (timeZone && Number.isFinite(minute) ? offsetIn(timeZone, minute) : timezoneOffset);

/**
 * The local minutes that are due. At a change to daylight saving time the skipped hour is run in the next one; a
 * repeated hour is only run once.
 */
export function minutesDue(clock: HomeClock, minute: number): number[] {
  const now = localMinute(clock, minute);
  const unchanged = localMinute(clock, minute - 60) + 60;
  if (now === unchanged) return [now];
  return now > unchanged ? [unchanged, now] : [];
}
