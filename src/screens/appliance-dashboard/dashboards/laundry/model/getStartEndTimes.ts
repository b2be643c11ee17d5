import { MINUTE_MS } from '@/app/core/durations';

interface Waiting {
  /** Minutes until the start, as reported by the appliance. */
  delayLeft: number;
  /** The program's duration in minutes. */
  duration?: number;
  /**
   * When the delay was set, and its length in minutes. These are preferred, as they are constant while `delayLeft`
   * changes in steps.
   */
  activityStarted?: string;
  delayTime?: string;
}

/** The start and end of a scheduled program, as timestamps in milliseconds. */
export function getStartEndTimes({ delayLeft, duration, activityStarted = '', delayTime }: Waiting, now: number) {
  if (!(delayLeft > 0)) return {};
  const planned = Number(delayTime) > 0 ? Date.parse(activityStarted) + Number(delayTime) * MINUTE_MS : NaN;
  const start = planned > now ? planned : now + delayLeft * MINUTE_MS;
  return { start, end: duration ? start + duration * MINUTE_MS : undefined };
}
