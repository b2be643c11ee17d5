import { MINUTE_MS } from '@/app/core/durations';
import { offsetIn } from '@/app/core/timeZone';

const HOUR = 60;

/** "UTC+5:30" */
function zoneName(offset: number) {
  const [hours, minutes] = [Math.floor(Math.abs(offset) / HOUR), Math.abs(offset) % HOUR];
  return `UTC${offset > 0 ? '−' : '+'}${hours}${minutes ? `:${minutes}` : ''}`;
}

/**
 * The clock that a stored schedule follows: that of its own time zone while its person is abroad, else the phone's.
 * Offsets are UTC minus local time, in minutes. Some plans have the name of their zone instead.
 */
export function homeClock(stored: unknown, now = new Date()) {
  const isName = typeof stored === 'string';
  const offset = isName ? offsetIn(stored, now.getTime()) : stored;
  // A stored offset may be from the other half of the year.
  const days = isName ? [now] : [0, 6].map((month) => new Date(now.getFullYear(), month));
  const isPhones = days.some((day) => day.getTimezoneOffset() === offset);
  const abroad = typeof offset === 'number' && !isPhones ? offset : undefined;
  const shift = (date: Date) => (abroad === undefined ? 0 : (abroad - date.getTimezoneOffset()) * MINUTE_MS);
  return {
    offset: abroad ?? now.getTimezoneOffset(),
    /** Only if it isn't the phone's. */
    zone: abroad === undefined ? undefined : zoneName(abroad),
    /** A date whose local time on the phone is the time at home, as the time rules reckon in the phone's time. */
    read: (moment: Date) => new Date(moment.getTime() - shift(moment)),
    /** The moment at which the clock at home shows this date's local time. */
    momentOf: (date: Date) => new Date(date.getTime() + shift(date)),
  };
}
export type HomeClock = ReturnType<typeof homeClock>;
