/*
 * Turns a cooking into what a report shows: curve points, detail rows and titles. `ended` closes a
 * running cooking by adding the final sample, marking the peak and setting the end time.
 * `courseOf` derives start, end, peak and `unit` from the result, which are the values that
 * `buildCurve` takes; `detailRows` calls `courseOf` itself. Times are in seconds and temperatures
 * in °C until they're formatted. The samples passed in are never changed.
 */
import { twoDigits } from '@/app/core/dates';
import { hoursAndMinutes, timePart } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { hasCooled, sinceGoal } from './cookingStage';
import type { TempScale } from './Probe';
import { COOKING_TYPE, type GuidedDish, type ProbeProgram, type Sample } from './ProbeProgram';
import { degreesIn, probeTemperatureText } from './temperatures';

/** The default start temperature for reports without one. */
const USUAL_START = 10;
const POSITIONS = 60;

export interface ChartPoint {
  x: number;
  y: number;
  time: string;
  isTargetTemp: boolean;
  isPeakTemp: boolean;
  isEndTemp: boolean;
}

/** "1h 24m", and "40s" within the first minute. */
export function elapsedText(from: number, to: number) {
  const seconds = Math.max(0, to - from);
  return seconds < 60 ? timePart(seconds, 's') : hoursAndMinutes(seconds / 60);
}

/**
 * Of equally hot samples the earliest is the peak; without samples there is none.
 */
const peakOf = (samples: readonly Sample[]) =>
  samples.reduce<Sample | undefined>((peak, sample) => (peak && peak.temp >= sample.temp ? peak : sample), undefined);

/**
 * Converts a running cooking to a report. Without a signal it has no final temperature. Food that has cooled since was
 * done when it was hottest: what follows is the meal.
 */
export function ended(cooking: ProbeProgram, time: number, temp: number | undefined): ProbeProgram {
  // `ended` calls itself once at most: the shortened curve stops at its hottest sample and so no
  // longer counts as cooled.
  if (hasCooled(cooking)) {
    const { stepsCooking } = cooking;
    // A cooled cooking has at least one sample from the heat, so there is a hottest one.
    const hottest = peakOf(sinceGoal(cooking).hot)!;
    const heated = stepsCooking.slice(0, stepsCooking.indexOf(hottest) + 1);
    return ended({ ...cooking, stepsCooking: heated }, hottest.time ?? time, undefined);
  }
  // Compared with undefined because 0 °C is a valid final temperature.
  const last = temp === undefined ? [] : [{ time, temp, isEndTemp: true }];
  const samples = [...cooking.stepsCooking, ...last];
  const peak = peakOf(samples);
  // The peak is recognised by identity, so one sample at most gets the mark, and on a copy.
  const stepsCooking = samples.map((sample) => (sample === peak ? { ...sample, isPeakTemp: true } : sample));
  return { ...cooking, stepsCooking, endTimerValue: time };
}

export function courseOf(report: ProbeProgram) {
  const { stepsCooking: samples, startTimeStamp: start, endTimerValue } = report;
  const end = endTimerValue ?? samples.at(-1)?.time ?? start;
  const overTimeStart = samples.find(({ isTargetTemp }) => isTargetTemp)?.time;
  // A cooking of 4200 seconds gets a unit of 70. The minimum of 1 prevents a division by zero when
  // start and end are the same.
  const unit = Math.max(1, Math.ceil((end - start) / POSITIONS));
  return { samples, peak: peakOf(samples), start, end, overTimeStart, unit };
}

/**
 * Reduces the samples to one per `unit` seconds. Target, peak and final temperature have priority over ordinary
 * samples.
 */
export function buildCurve(
  samples: readonly Sample[],
  peak: Sample | undefined,
  start: number,
  { startTemp }: Pick<ProbeProgram, 'startTemp'>,
  unit: number,
): ChartPoint[] {
  const points = new Map<number, ChartPoint>();
  let hasPeakMoved = false;
  let hasEndMoved = false;

  for (const sample of [...samples].sort((one, other) => (one.time ?? 0) - (other.time ?? 0))) {
    const { time = 0, temp, isTargetTemp = false, isEndTemp = false } = sample;
    const isPeak = !!peak && sample.time === peak.time;
    let x = Math.floor(Math.max(0, time - start) / unit);
    // With a unit of 10, a peak at 5 seconds would share place 0 with a sample from the start, so
    // it moves to place 1.
    if (isPeak && points.has(x)) {
      x += 1;
      hasPeakMoved = true;
    }
    // The end then moves one place on as well, or it could overwrite the moved peak.
    if (hasPeakMoved && isEndTemp) {
      x += 1;
      hasEndMoved = true;
    }
    const taken = points.get(x);
    const isOrdinary = !isTargetTemp && !sample.isPeakTemp && !isEndTemp && !isPeak;
    // An ordinary sample never replaces a point; a marked one does and inherits its marks. Once
    // the end has moved, taken places stay as they are.
    if (taken && (isOrdinary || hasEndMoved)) continue;
    points.set(x, {
      x,
      y: temp,
      time: elapsedText(start, time),
      isTargetTemp: isTargetTemp || !!taken?.isTargetTemp,
      isPeakTemp: isPeak || !!taken?.isPeakTemp,
      isEndTemp: isEndTemp || !!taken?.isEndTemp,
    });
  }

  const plain = { isTargetTemp: false, isPeakTemp: false, isEndTemp: false };
  // The curve needs a point at its start even if the first sample came later.
  const first = points.has(0) ? [] : [{ ...plain, x: 0, y: startTemp || USUAL_START, time: elapsedText(start, start) }];
  return [...first, ...points.values()];
}

/** "63°C". */
export const tightTemperature = (celsius: number, scale: TempScale) =>
  probeTemperatureText(celsius, scale).replace(/\s/, '');

/** "26/12/26 - 18:42:07". */
function dayAndTime(seconds: number) {
  const at = new Date(seconds * 1000);
  const day = [at.getDate(), at.getMonth() + 1, at.getFullYear() % 100];
  const time = [at.getHours(), at.getMinutes(), at.getSeconds()];
  return `${day.map(twoDigits).join('/')} - ${time.map(twoDigits).join(':')}`;
}

export function detailRows(report: ProbeProgram, scale: TempScale) {
  const { start, end, overTimeStart } = courseOf(report);
  const { endTimerValue, firstTargetTemperature: first, targetTemperature } = report;
  const rows = [
    ['ACCESSORY.REPORT_COOKING.TOTAL_DURATION', 'clock', elapsedText(start, end)],
    ['ACCESSORY.REPORT_COOKING.OVER_TIME', 'alert', overTimeStart ? elapsedText(overTimeStart, end) : undefined],
    ['ACCESSORY.REPORT_COOKING.DAY_AND_TIME', 'calendarEmpty', endTimerValue ? dayAndTime(endTimerValue) : ''],
    ['ACCESSORY.GUIDED_COOK.STEP_1_CARD', 'vokra317-temp-on', first ? tightTemperature(first, scale) : undefined],
    ['ACCESSORY.REPORT_COOKING.TARGET_TEMP', 'vokra317-temp-on', tightTemperature(targetTemperature, scale)],
  ] as const;
  // Undefined leaves a row out, as for a target that wasn't reached. An empty text keeps it, as
  // for a cooking without an end time.
  return rows.flatMap(([title, iconName, subTitle]) => (subTitle === undefined ? [] : { title, subTitle, iconName }));
}

/** "55-63°C". */
export const targetsText = ([first = 0, second]: readonly number[], scale: TempScale) =>
  second === undefined
    ? tightTemperature(first, scale)
    : `${degreesIn(scale, first)}-${tightTemperature(second, scale)}`;

/** A choice is stored as its identifier, or as a text key that ends in it. */
export const identifierOf = (choice: string) => choice.slice(choice.lastIndexOf('.') + 1);

/**
 * A choice with a dot is already a text key, while 'MEAT' becomes 'IH.SPECIAL_PROGRAMS.MEAT'. An
 * empty one stays empty, so that `dishTitle` drops it.
 */
export const guidedName = (choice: string) =>
  choice && translate(choice.includes('.') ? choice : `IH.SPECIAL_PROGRAMS.${choice}`);

/** "Beef fillet · Medium". Of earlier cookings only the category is known. */
export const dishTitle = ({ category, food, cookingLevel }: Omit<GuidedDish, 'cookingMode'>) =>
  [guidedName(food ?? category), cookingLevel && translate(`OV.TOLVI_PROBE.${cookingLevel}`)]
    .filter(Boolean)
    .join(' · ');

/** A cooking's title in lists. */
export function cookingTitle({ type, guidedCookingSelected: guided }: ProbeProgram) {
  if (guided?.category) return dishTitle(guided);
  return translate(type === COOKING_TYPE.MANUAL_COOKING ? 'PROBE.MANUAL_COOKING' : 'PROBE.GUIDED_COOKING');
}
