const MINUTE_MS = 60_000;

interface Waiting {
  /** Minutes until the start, as the appliance counts them down. */
  delayLeft: number;
  /** The minutes of the program. */
  duration?: number;
  /** When the delay was set, and to how many minutes. These stand still, while the count moves in steps. */
  activityStarted?: string;
  delayTime?: string;
}

/** When a program that waits will begin and end, in milliseconds. */
export function getStartEndTimes({ delayLeft, duration, activityStarted = '', delayTime }: Waiting, now: number) {
  if (!(delayLeft > 0)) return {};
  const planned = Number(delayTime) > 0 ? Date.parse(activityStarted) + Number(delayTime) * MINUTE_MS : NaN;
  const start = planned > now ? planned : now + delayLeft * MINUTE_MS;
  return { start, end: duration ? start + duration * MINUTE_MS : undefined };
}
