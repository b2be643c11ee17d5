import { dateOf, MINUTES_OF_DAY, type Moment } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isTD } from '@/appliances/model/ApplianceType';
import { hasTrait } from '@/appliances/model/laundryTraits';
import { nearestIn, offerOf, type Offer } from '@/appliances/model/offers';

const HALF_HOUR = 30;
export const USUAL_STEP = 30;

/** The delays that an appliance supports for one program. All in minutes. */
export interface Timing {
  /** The interval between supported delays. */
  step: number;
  shortestDelay?: number;
  longestDelay: number;
  /** The only delays, if the program lists them. */
  listed?: Offer;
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
  const delayTime = program?.parameters?.delayTime ?? {};
  const { incrementValue, minimumValue, maximumValue, typology } = delayTime;
  const countsToEnd = !isTD(type) && hasTrait(series, 'delaysItsEnd');
  return {
    step: Number(incrementValue) > 0 ? Number(incrementValue) : USUAL_STEP,
    shortestDelay: Number(minimumValue) || 0,
    longestDelay: Number(maximumValue) || MINUTES_OF_DAY,
    listed: typology === 'enum' ? offerOf(delayTime) : undefined,
    duration,
    reckoned: countsToEnd && duration ? roundedUp(duration) : 0,
  };
}

function runAfter({ duration, reckoned }: Timing, wait: number, now: number): Run {
  const delayTime = wait + reckoned;
  const start = now + (reckoned ? delayTime - (duration ?? 0) : delayTime) * MINUTE_MS;
  return { delayTime, start, end: duration ? start + duration * MINUTE_MS : undefined };
}

/** The minutes until a start that can be sent. Never 0, as that would start the appliance at once. */
function waitsOf({ step, shortestDelay = 0, longestDelay, listed, reckoned }: Timing): Offer {
  const steps = Array.from({ length: Math.floor((longestDelay - reckoned) / step) }, (_, index) => (index + 1) * step);
  const possible = steps.filter((wait) => wait + reckoned >= shortestDelay);
  const waits = listed ? listed.map((delay) => delay - reckoned).filter((wait) => wait > 0) : possible;
  return waits.length > 0 ? waits : [step];
}

/** All runs that can be sent now, the earliest first. */
export const runsOf = (timing: Timing, now: number): Run[] =>
  waitsOf(timing).map((wait) => runAfter(timing, wait, now));

/** The run for a start time, limited to the longest delay. With a delay until the end it starts slightly later. */
export function runFrom(timing: Timing, start: Moment, now = Date.now()): Run {
  const wait = (dateOf(start).getTime() - now) / MINUTE_MS;
  return runAfter(timing, nearestIn(waitsOf(timing), wait) ?? timing.step, now);
}

/** The run whose actual start or end is nearest to a time. */
export function runNearest(timing: Timing, edge: 'start' | 'end', time: Moment, now = Date.now()): Run {
  const { start, end = start } = runAfter(timing, 0, now);
  return runFrom(timing, dateOf(time).getTime() - ((edge === 'start' ? start : end) - now), now);
}
