import { MINUTE_MS } from './durations';

/** The phone's: "Europe/Rome". */
export const timeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

const numeric = { year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric' } as const;

/** A cache: creating a format takes far longer than using it. */
const formats = new Map<string, Intl.DateTimeFormat>();

/** The local time in a time zone, as a timestamp as if it were UTC. Defaults to the device's time zone. */
export function clockAt(instant: number, zone?: string) {
  // The device's zone may change.
  if (zone === undefined) return instant - new Date(instant).getTimezoneOffset() * MINUTE_MS;
  const format =
    formats.get(zone) ?? new Intl.DateTimeFormat('en-US', { ...numeric, hourCycle: 'h23', timeZone: zone });
  formats.set(zone, format);
  const parts = format.formatToParts(instant);
  const part = (type: keyof typeof numeric) => Number(parts.find((each) => each.type === type)?.value);
  return Date.UTC(part('year'), part('month') - 1, part('day'), part('hour'), part('minute')) + (instant % MINUTE_MS);
}

/** UTC minus local time, in minutes; undefined if the device doesn't know the zone. */
export function offsetIn(zone: string, instant: number) {
  try {
    return (instant - clockAt(instant, zone)) / MINUTE_MS;
  } catch {
    return undefined;
  }
}
