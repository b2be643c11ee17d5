import { timeOf } from '@/app/core/timeOf';
import { numberOf } from '@/app/core/units';
import type { Read } from './phaseRows';

const stems = ['prCode', 'power', 'remainingTimeHH', 'remainingTimeMM', 'onOffStatus', 'sensorAlgoId'] as const;

/** What tells whether a hob works. */
export const zoneParameters = [1, 2, 3, 4, 5, 6].flatMap((zone) => stems.map((stem) => `${stem}Z${zone}`));

const isOn = (value: string | undefined) => /[^0]/.test(value ?? '');

/**
 * A hob's zone may keep its program's code after the end. Without a reported time it may be waiting for the probe, a
 * sensor may only pause its power, and a code that is newer than these values has only just been started. A program
 * without a time may be paused as long as its zone is on; not every hob tells that.
 */
export function isZoneOver(read: Read, zone: number | string) {
  const values = stems.map((stem) => read(`${stem}Z${zone}`));
  const [, power, hours, minutes, onOff, sensor] = values.map((value) => value?.parNewVal);
  if (isOn(sensor) || [power, hours, minutes].some((value) => numberOf(value) !== 0)) return false;
  const [begunAt = NaN, powerAt = NaN, ...timeAt] = values.slice(0, 4).map((value) => timeOf(value?.lastUpdate));
  const hasRunOut = timeAt.some((at) => at > begunAt);
  return hasRunOut || (!isOn(onOff) && ![powerAt, ...timeAt].every((at) => at < begunAt));
}

/** Leaves out the codes of programs that have ended. */
export const withoutOldCodes =
  (read: Read): Read =>
  (name) => {
    const [, zone] = /^prCodeZ(\d)$/.exec(name) ?? [];
    return zone && isZoneOver(read, zone) ? undefined : read(name);
  };
