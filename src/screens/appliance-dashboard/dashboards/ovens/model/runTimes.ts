type Time = string | number | undefined;

const timeOf = (time: Time) => new Date(time ?? Number.NaN).getTime();

/** The remaining whole seconds; 0 if the end has passed or is unknown. */
export const secondsUntil = (end: Time, now: number) => Math.max(0, Math.floor((timeOf(end) - now) / 1000)) || 0;

/** The progress from 1 to 100. Undefined if a time is missing. */
export function percentDone(start: Time, end: Time, now: number) {
  const percent = Math.round((100 * (now - timeOf(start))) / (timeOf(end) - timeOf(start)));
  return Number.isFinite(percent) ? Math.max(1, Math.min(100, percent)) : undefined;
}
