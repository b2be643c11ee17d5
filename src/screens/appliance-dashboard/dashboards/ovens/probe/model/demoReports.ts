/*
 * Builds finished example cookings, dated back from `now` in seconds. Their simulated curves pass
 * through the same `ended` as real ones.
 */
import { ended } from './cookingReport';
import { manualPlan } from './plans';
import type { ProbeProgram } from './ProbeProgram';

const DAY = 86_400;
const FROM_THE_FRIDGE = 8;

/**
 * Simulates food that heats up slowly, then fast, then slowly again, and exceeds its target by a little while it rests.
 */
function roast(goal: number, minutes: number, startTimeStamp: number): ProbeProgram {
  const temps = Array.from({ length: minutes + 1 }, (_, minute) => {
    // The cosine runs to 1.1π, so the share peaks after about 91% of the time: a goal of 56
    // reaches 59 and ends at 57.8.
    const share = (1 - Math.cos((minute / minutes) * Math.PI * 1.1)) / 2;
    return Math.round((FROM_THE_FRIDGE + (goal + 3 - FROM_THE_FRIDGE) * share) * 10) / 10;
  });
  const reached = temps.findIndex((temp) => temp >= goal);
  // The last temperature is left out because `ended` appends it as the final sample.
  const stepsCooking = temps
    .slice(0, -1)
    .map((temp, minute) => ({ time: startTimeStamp + minute * 60, temp, isTargetTemp: minute === reached }));
  const cooking = { ...manualPlan(goal), startTemp: FROM_THE_FRIDGE, startTimeStamp, stepsCooking };
  return ended(cooking, startTimeStamp + minutes * 60, temps.at(-1));
}

export const demoReports = (now: number): ProbeProgram[] => [
  { ...roast(56, 48, now - DAY), isFavorite: true },
  roast(74, 82, now - 4 * DAY),
  roast(50, 19, now - 9 * DAY),
];
