import { MINUTE_MS } from '@/app/core/durations';
import type { Countdown } from '@/appliances/model/phases/minutesLeft';

interface Waiting {
  /** The time until the start, as reported by the appliance. */
  delay: Countdown;
  /** The program's duration in minutes. */
  duration?: number;
  /**
   * When the delay was set, and its length in minutes. These are preferred, as they are constant while the reported
   * time changes in steps.
   */
  activityStarted?: string;
  delayTime?: string;
}

/** The start and end of a scheduled program, as timestamps in milliseconds. */
export function getStartEndTimes({ delay, duration, activityStarted = '', delayTime }: Waiting, now: number) {
  if (!delay.minutes) return {};
  const planned = Number(delayTime) > 0 ? Date.parse(activityStarted) + Number(delayTime) * MINUTE_MS : NaN;
  const start = planned > now ? planned : Math.max(now, (delay.since ?? now) + delay.minutes * MINUTE_MS);
  return { start, end: duration ? start + duration * MINUTE_MS : undefined };
}
