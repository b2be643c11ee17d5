import { MARGIN_DEGREES } from './followReading';
import type { ProbeProgram, Sample } from './ProbeProgram';

/** Long enough to put food back that isn't done after all. */
const COOLED_SECONDS = 1800;
/** Food that is heated again warms up for minutes. A washed probe does so for a moment, or only up to the room. */
const HEATED = { degrees: 3, seconds: 120, above: 35 };
/** Food that was ready doesn't get that cold. For a moment that's a probe that is rinsed, for longer other food. */
const RAW = 15;
/** Food takes minutes for that. What warmed up faster was the probe alone, in a hot pan or in oil. */
const LEAP = { degrees: 15, seconds: 60 };
/** Degrees per second. Even thin food in oil is slower: the probe has come into warm water, or back into the roast. */
const JUMP = 0.5;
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

const isJump = (sample: Sample, before = sample) => sample.temp - before.temp > JUMP * secondsBetween(before, sample);

/** How far a cooking has come, as its curve tells. */
export function stageOf({ stepsCooking: samples, targetTemperature }: ProbeProgram): CookingStage {
  const reached = samples.findIndex(({ isTargetTemp }) => isTargetTemp);
  const isHot = ({ temp }: Sample) => temp >= targetTemperature - MARGIN_DEGREES;
  const [ready, last] = [samples[reached], samples.at(-1)];
  const firstCold = samples.findIndex((sample, place) => place > reached && !isHot(sample));
  if (!ready || !last || firstCold < 0) return 'heating';
  const before = samples.slice(0, reached);
  const leap = before.findLast(({ temp }) => temp <= ready.temp - LEAP.degrees);
  // A probe that was hot from the beginning may come into its own dish only now.
  if (before.every(isHot) || (leap && secondsBetween(leap, ready) < LEAP.seconds)) return 'heatedAgain';
  const since = samples.slice(firstCold);
  const coldest = since.reduce((low, sample) => (sample.temp < low.temp ? sample : low));
  const stage = isHot(last) ? 'heating' : 'cooling';
  if (last.temp >= Math.max(coldest.temp + HEATED.degrees, HEATED.above)) {
    const start = since.findLast((sample, place) => sample === coldest || isJump(sample, since[place - 1]));
    if (secondsBetween(start ?? coldest, last) < HEATED.seconds) return stage;
    return coldest.temp < RAW ? 'nextDish' : 'heatedAgain';
  }
  const raw = since.slice(since.findLastIndex(({ temp }) => temp >= RAW) + 1);
  if (secondsBetween(raw[0] ?? last, last) >= HEATED.seconds) return 'nextDish';
  const left = samples[samples.findLastIndex(isHot) + 1] ?? last;
  return secondsBetween(left, last) >= COOLED_SECONDS ? 'over' : stage;
}

/** Whether the food was ready and has left the heat. */
export const hasCooled = (cooking: ProbeProgram) => ['cooling', 'over', 'nextDish'].includes(stageOf(cooking));

/** Whether the last sample is so old that the food must have come off the heat meanwhile. */
export const isOld = ({ stepsCooking, startTimeStamp }: ProbeProgram, now: number) =>
  now - (stepsCooking.at(-1)?.time ?? startTimeStamp) > OLD_SECONDS;
