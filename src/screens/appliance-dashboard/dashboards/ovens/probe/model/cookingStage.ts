import { MARGIN_DEGREES } from './followReading';
import type { ProbeProgram, Sample } from './ProbeProgram';

/** Long enough to put food back that isn't done after all. */
const COOLED_SECONDS = 1800;
/** Food that is heated again warms up for minutes. A washed probe does so for a moment, or only up to the room. */
const HEATED = { degrees: 3, seconds: 120, above: 35 };
/** Food that was ready doesn't get that cold. For a moment that's a probe that is rinsed, for longer other food. */
const RAW = 15;
/** Food takes minutes for that. What warmed up faster was the probe alone: in a hot pan, in oil, in warm water. */
const LEAP = { degrees: 15, seconds: 60 };
const OLD_SECONDS = 3 * 3600;

type CookingStage =
  | 'heating'
  /** The food was ready and has left the heat since. Somebody may still put it back. */
  | 'cooling'
  | 'over'
  /** The probe is in raw food, whose goal is another. */
  | 'nextDish'
  /** The food was put back, or the goal was only reached by the probe, which was or came into something else. */
  | 'heatedAgain';

const secondsBetween = (one: Sample, other: Sample) => (other.time ?? 0) - (one.time ?? 0);

/** Whether it was the probe alone that has warmed up to this temperature. */
function isLeap(before: readonly Sample[], sample: Sample) {
  const from = before.findLast(({ temp }) => temp <= sample.temp - LEAP.degrees);
  return !!from && secondsBetween(from, sample) < LEAP.seconds;
}

/** How far a cooking has come, as its curve tells. */
export function stageOf({ stepsCooking: samples, targetTemperature }: ProbeProgram): CookingStage {
  const reached = samples.findIndex(({ isTargetTemp }) => isTargetTemp);
  const isHot = ({ temp }: Sample) => temp >= targetTemperature - MARGIN_DEGREES;
  const cold = samples.slice(samples.findLastIndex(isHot) + 1);
  const [first, last] = [cold[0], cold.at(-1)];
  const ready = samples[reached];
  if (!ready || !first || !last) return 'heating';
  const before = samples.slice(0, reached);
  // A probe that was hot from the beginning may come into its own dish only now.
  if (before.every(isHot) || isLeap(before, ready)) return 'heatedAgain';
  const coldest = cold.reduce((low, sample) => (sample.temp < low.temp ? sample : low));
  if (last.temp >= Math.max(coldest.temp + HEATED.degrees, HEATED.above)) {
    if (secondsBetween(coldest, last) < HEATED.seconds || isLeap(cold, last)) return 'cooling';
    return coldest.temp < RAW ? 'nextDish' : 'heatedAgain';
  }
  const raw = cold.slice(cold.findLastIndex(({ temp }) => temp >= RAW) + 1);
  if (secondsBetween(raw[0] ?? last, last) >= HEATED.seconds) return 'nextDish';
  return secondsBetween(first, last) >= COOLED_SECONDS ? 'over' : 'cooling';
}

/** Whether the food was ready and has left the heat. */
export const hasCooled = (cooking: ProbeProgram) => ['cooling', 'over', 'nextDish'].includes(stageOf(cooking));

/** Whether the last sample is so old that the food must have come off the heat meanwhile. */
export const isOld = ({ stepsCooking, startTimeStamp }: ProbeProgram, now: number) =>
  now - (stepsCooking.at(-1)?.time ?? startTimeStamp) > OLD_SECONDS;
