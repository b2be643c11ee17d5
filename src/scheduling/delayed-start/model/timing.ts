import { dateOf, MINUTES_OF_DAY, type Moment } from '@/app/core/dates';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isTD } from '@/appliances/model/ApplianceType';
import { hasTrait } from '@/appliances/model/laundryTraits';

export const MINUTE_MS = 60_000;
const HALF_HOUR = 30;
export const USUAL_STEP = 30;

/** How an appliance waits with one program. All in minutes. */
export interface Timing {
  /** Between two delays that it takes. */
  step: number;
  longestDelay: number;
  duration?: number;
  /** Of an appliance whose delay counts to the end: what it's told to reckon for the cycle. Else 0. */
  reckoned: number;
}

/** A delay as it's sent, and when the appliance then starts and ends, in milliseconds. */
export interface Run {
  delayTime: number;
  start: number;
  end?: number;
}

/** The next half hour strictly after it. */
const roundedUp = (minutes: number) => minutes + HALF_HOUR - (minutes % HALF_HOUR);

/** `type` is that of the appliance, or the unit of a laundry centre. */
export function timingOf(
  type: string,
  series: string | undefined,
  program: CommandDefinition | undefined,
  duration: number | undefined,
): Timing {
  const { incrementValue, maximumValue } = program?.parameters?.delayTime ?? {};
  const countsToEnd = !isTD(type) && hasTrait(series, 'delaysItsEnd');
  return {
    step: Number(incrementValue) > 0 ? Number(incrementValue) : USUAL_STEP,
    longestDelay: Number(maximumValue) || MINUTES_OF_DAY,
    duration,
    reckoned: countsToEnd && duration ? roundedUp(duration) : 0,
  };
}

/** Whole steps from now to a start. At least one: without a delay the appliance would start at once. */
export function getRightDelayTime(start: Moment, step = USUAL_STEP, now = Date.now()): number {
  const steps = Math.round((dateOf(start).getTime() - now) / MINUTE_MS / step);
  return (steps > 1 ? steps : 1) * step;
}

function runAfter({ duration, reckoned }: Timing, wait: number, now: number): Run {
  const delayTime = wait + reckoned;
  const start = now + (reckoned ? delayTime - (duration ?? 0) : delayTime) * MINUTE_MS;
  return { delayTime, start, end: duration ? start + duration * MINUTE_MS : undefined };
}

const stepsOffered = ({ step, longestDelay, reckoned }: Timing) =>
  Math.max(1, Math.floor((longestDelay - reckoned) / step));

/** Every run that the appliance can be told now, the soonest first. */
export const runsOf = (timing: Timing, now: number): Run[] =>
  Array.from({ length: stepsOffered(timing) }, (_, index) => runAfter(timing, (index + 1) * timing.step, now));

/** The run that waits until a time, as far as the appliance can. One that counts to the end begins a little after it. */
export function runFrom(timing: Timing, start: Moment, now = Date.now()): Run {
  const { step } = timing;
  return runAfter(timing, Math.min(getRightDelayTime(start, step, now), stepsOffered(timing) * step), now);
}

/** The run that really starts, or ends, nearest to a time. */
export function runNearest(timing: Timing, edge: 'start' | 'end', time: Moment, now = Date.now()): Run {
  const { start, end = start } = runAfter(timing, 0, now);
  return runFrom(timing, dateOf(time).getTime() - ((edge === 'start' ? start : end) - now), now);
}
