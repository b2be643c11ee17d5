import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import { endOf, type Countdown } from '@/appliances/model/phases/minutesLeft';

interface Waiting {
  /** The time until the start, as reported by the appliance. */
  delay?: Countdown;
  /** The program's duration in minutes. */
  duration?: number;
  /**
   * When the delay was set, and its length in minutes. These are preferred, as they are constant while the reported
   * time changes in steps.
   */
  activityStarted?: string;
  delayTime?: string;
}

/** The start and end of a program that is still to start, as timestamps in milliseconds. */
export function getStartEndTimes({ delay, duration, activityStarted = '', delayTime }: Waiting, now: number) {
  if (!delay?.minutes) return {};
  const planned = Number(delayTime) > 0 ? timeOf(activityStarted) + Number(delayTime) * MINUTE_MS : NaN;
  const start = planned > now ? planned : endOf(delay, now);
  return { start, end: start && duration ? start + duration * MINUTE_MS : undefined };
}
