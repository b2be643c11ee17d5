import { dateOf, MINUTES_OF_DAY, type Moment } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isTD } from '@/appliances/model/ApplianceType';
import { hasTrait } from '@/appliances/model/laundryTraits';

const HALF_HOUR = 30;
export const USUAL_STEP = 30;

/** The delays that an appliance supports for one program. All in minutes. */
export interface Timing {
  /** The interval between supported delays. */
  step: number;
  longestDelay: number;
  duration?: number;
  /** Some appliances expect the delay until the end: the rounded duration that is added for them. Otherwise 0. */
  reckoned: number;
}

/** A delay as it's sent, with the resulting start and end in milliseconds. */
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

/** The delay until a start, rounded to whole steps. At least one step, as 0 would start the appliance at once. */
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

/** All runs that can be sent now, the earliest first. */
export const runsOf = (timing: Timing, now: number): Run[] =>
  Array.from({ length: stepsOffered(timing) }, (_, index) => runAfter(timing, (index + 1) * timing.step, now));

/** The run for a start time, limited to the longest delay. With a delay until the end it starts slightly later. */
export function runFrom(timing: Timing, start: Moment, now = Date.now()): Run {
  const { step } = timing;
  return runAfter(timing, Math.min(getRightDelayTime(start, step, now), stepsOffered(timing) * step), now);
}

/** The run whose actual start or end is nearest to a time. */
export function runNearest(timing: Timing, edge: 'start' | 'end', time: Moment, now = Date.now()): Run {
  const { start, end = start } = runAfter(timing, 0, now);
  return runFrom(timing, dateOf(time).getTime() - ((edge === 'start' ? start : end) - now), now);
}
