import { MARGIN_DEGREES } from './followReading';
import type { ProbeProgram, Sample } from './ProbeProgram';

/** Long enough to put food back that isn't done after all. */
const COOLED_SECONDS = 1800;
/** Nobody rinses or washes a probe for that long. */
const LASTING_SECONDS = 120;
const WARMER_DEGREES = 3;
/** What a probe measures outside of food. */
const ROOM = { from: 15, to: 35 };
/** Food takes minutes for that. What warmed up faster was the probe alone, in a hot pan or in oil. */
const LEAP = { degrees: 15, seconds: 60 };
/** Samples are only further apart if the probe was silent in between. */
const APART_SECONDS = 135;
const OLD_SECONDS = 3 * 3600;

type CookingStage =
  | 'heating'
  /** The food was ready and has left the heat since. Somebody may still put it back. */
  | 'cooling'
  | 'over'
  /** The probe is in food again, perhaps in another dish with another goal. */
  | 'nextDish'
  /** The food was put back, or the goal was only reached by the probe, which was or came into something else. */
  | 'heatedAgain';

const secondsBetween = (one: Sample, other: Sample) => (other.time ?? 0) - (one.time ?? 0);

/** The leap is timed from its first warmer sample: while the temperature holds, the one before may be minutes old. */
function hasLeapt(before: readonly Sample[], ready: Sample) {
  const start = before.findLastIndex(({ temp }) => temp <= ready.temp - LEAP.degrees);
  const [cold, risen = ready] = start < 0 ? [] : before.slice(start);
  return !!cold && secondsBetween(cold, risen) < APART_SECONDS && secondsBetween(risen, ready) < LEAP.seconds;
}

/** The samples since the goal was reached: first those in the heat, then those since the food has left it. */
export function sinceGoal({ stepsCooking, targetTemperature }: ProbeProgram) {
  const reached = stepsCooking.findIndex(({ isTargetTemp }) => isTargetTemp);
  const samples = reached < 0 ? [] : stepsCooking.slice(reached);
  const left = samples.findIndex(({ temp }) => temp < targetTemperature - MARGIN_DEGREES);
  return left < 0 ? { hot: samples, cooled: [] } : { hot: samples.slice(0, left), cooled: samples.slice(left) };
}

/**
 * How far a cooking has come. Food that was ready and is five degrees below its goal has left the heat. If it gets warmer
 * again, it was put back, and its goal is awaited once more; else the cooking is over after half an hour. But once the
 * probe was as cold as a room, nobody knows what food it's in: if that is raw or gets warm, it may have another goal.
 */
export function stageOf(cooking: ProbeProgram): CookingStage {
  const { stepsCooking, targetTemperature } = cooking;
  const { hot, cooled } = sinceGoal(cooking);
  const [ready, last] = [hot[0], cooled.at(-1)];
  if (!ready || !last) return 'heating';

  const isHot = ({ temp }: Sample) => temp >= targetTemperature - MARGIN_DEGREES;
  const before = stepsCooking.slice(0, stepsCooking.indexOf(ready));
  // A probe that was hot from the beginning may come into its own dish only now.
  if (before.every(isHot) || hasLeapt(before, ready)) return 'heatedAgain';

  /** For how long something has held by now. */
  const secondsOf = (holds: (sample: Sample) => boolean) =>
    secondsBetween(cooled[cooled.findLastIndex((sample) => !holds(sample)) + 1] ?? last, last);
  const isStill = (sample: Sample) => !isHot(sample) && sample.temp > last.temp - WARMER_DEGREES;
  // A rinsed probe may stay cold for as long, but it gets warmer.
  if (secondsOf((sample) => isStill(sample) && sample.temp < ROOM.from) >= LASTING_SECONDS) return 'nextDish';

  const coldest = Math.min(...cooled.map(({ temp }) => temp));
  const warm = Math.max(coldest + WARMER_DEGREES, ROOM.to);
  // A washed one may stay warm for as long, but it gets colder.
  if (secondsOf(({ temp }) => temp >= warm && temp <= last.temp) >= LASTING_SECONDS)
    return coldest < ROOM.to ? 'nextDish' : 'heatedAgain';
  return secondsOf(isStill) >= COOLED_SECONDS ? 'over' : 'cooling';
}

/** Whether the food was ready and has left the heat. */
export const hasCooled = (cooking: ProbeProgram) => ['cooling', 'over', 'nextDish'].includes(stageOf(cooking));

/** Whether the last sample is so old that the food must have come off the heat meanwhile. */
export const isOld = ({ stepsCooking, startTimeStamp }: ProbeProgram, now: number) =>
  now - (stepsCooking.at(-1)?.time ?? startTimeStamp) > OLD_SECONDS;
