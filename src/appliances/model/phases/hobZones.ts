import { timeOf } from '@/app/core/timeOf';
import { numberOf } from '@/app/core/units';
import type { Read } from './phaseRows';

const stems = ['prCode', 'power', 'remainingTimeHH', 'remainingTimeMM', 'onOffStatus', 'sensorAlgoId'] as const;

/** What tells whether a hob works. */
export const zoneParameters = [1, 2, 3, 4, 5, 6].flatMap((zone) => stems.map((stem) => `${stem}Z${zone}`));

const isOn = (value: string | undefined) => /[^0]/.test(value ?? '');

/**
 * A hob's zone may keep its program's code after the end. It's only over if its time has run out, or it was switched off,
 * since it got that code. Otherwise it may have just been started, be paused, or wait for its pan or the probe. A sensor
 * may only pause its power.
 */
export function isZoneOver(read: Read, zone: number | string) {
  const values = stems.map((stem) => read(`${stem}Z${zone}`));
  const [, power, hours, minutes, onOff, sensor] = values.map((value) => value?.parNewVal);
  if (isOn(sensor) || [power, hours, minutes].some((value) => numberOf(value) !== 0)) return false;
  const [begunAt = NaN, powerAt, hoursAt, minutesAt, offAt = NaN] = values.map((value) => timeOf(value?.lastUpdate));
  // The start of a program without a time may itself report zero.
  if ([hoursAt, minutesAt].some((at = NaN) => at > begunAt)) return true;
  const isToldAtOnce = [powerAt, hoursAt, minutesAt].every((at) => at === begunAt);
  return !isOn(onOff) && (offAt >= begunAt || isToldAtOnce);
}

/** Leaves out the codes of programs that have ended. */
export const withoutOldCodes =
  (read: Read): Read =>
  (name) => {
    const [, zone] = /^prCodeZ(\d)$/.exec(name) ?? [];
    return zone && isZoneOver(read, zone) ? undefined : read(name);
  };
