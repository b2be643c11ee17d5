/*
 * Turns the positions of a picker's wheels into what it shows and reports. The type in the props
 * selects one of four functions, and each builds the wheels' items, replaces positions that aren't
 * offered, and derives value and text from the result. Wheels can depend on each other, the days
 * on month and year and the minutes on the hour, so the deciding wheel is settled before the
 * dependent one is built. Nothing is kept between calls.
 */
import { translate } from '@/app/core/translate';
import {
  calendarDay,
  dateColumns,
  dateTextOf,
  dayLimits,
  localDay,
  possibleDay,
  type CalendarDay,
} from './dateColumns';
import { twoDigits } from '@/app/core/dates';
import { fixedText, numberText } from '@/app/core/units';
import { formatNumbersSlotMachineData, placeInData } from './slotMachineData';
import { getAvailableMinutes } from './timeColumns';
import type { WheelItem } from './WheelItem';
import type { WheelPickerProps } from './WheelPickerProps';

/** The selected values of the wheels, from the first to the last. */
export type Columns = readonly number[];

/**
 * Data and columns have the same length and order, one entry for each wheel.
 */
interface Picked {
  /** What each wheel offers. */
  data: readonly (readonly WheelItem[])[];
  /** The selected values, each replaced by the closest one that is offered. */
  columns: Columns;
  /** The value to report; undefined while a wheel is empty. */
  value?: string | number;
  /** The text of the field below the wheels. */
  text: string;
}

/**
 * Includes both ends, and is empty if the end lies before the start.
 */
const range = (from: number, to: number) =>
  formatNumbersSlotMachineData(Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index));

/**
 * Moves each position to an item that exists: 33 on a wheel with 05, 20, 35 and 50 becomes 35. A
 * wheel without items gives NaN.
 */
const offered = (data: Picked['data'], columns: Columns): Columns =>
  data.map((items, column) => items[placeInData(items, columns[column])]?.value ?? NaN);

/**
 * Months start with 0 in a CalendarDay but with 1 in the text.
 */
const fieldDate = ({ day, month, year }: CalendarDay) => [twoDigits(day), twoDigits(month + 1), year].join('-');

function pickedDate(props: WheelPickerProps, [day = 1, month = 0, year = 0]: Columns, now: Date): Picked {
  const { minValue, maxValue, options, textField } = props;
  const latestDay = calendarDay(maxValue?.latestDate);
  const limits = dayLimits(localDay(now), { ...minValue, ...maxValue, ...options, latestDay });
  // Settled before the wheels are built, since their items depend on it: 31 February 2028 becomes
  // the 29th, and the day wheel ends there too.
  const chosen = possibleDay({ day, month, year }, limits);
  const { days, months, years } = dateColumns(chosen, limits);
  // A readable defaultText replaces the chosen day in the text alone; value and columns still
  // follow the wheels.
  return {
    data: [days, months, years],
    columns: [chosen.day, chosen.month, chosen.year],
    value: dateTextOf(chosen),
    text: fieldDate(calendarDay(textField?.defaultText) ?? chosen),
  };
}

/** Of a clock with 12 hours; 1 in the last column is the afternoon. */
const hourOfDay = (hour: number, half = 0) => (hour % 12) + 12 * half;

function pickedTime(
  { initialData = {}, minValue, maxValue, options = {} }: WheelPickerProps,
  columns: Columns,
): Picked {
  const { use12Format = false, step = 1 } = options;
  // A minHour of 0 counts as not given. The wheel then starts with 0 on a 24-hour clock and with 1
  // on a 12-hour clock.
  const hours = range(minValue?.minHour || Number(use12Format), maxValue?.maxHour || (use12Format ? 12 : 23));
  const halves = ['AM', 'PM'].map((half, value) => ({ value, label: translate(`KUV_UI.PICKER.${half}`) }));
  // The hour comes first, as it decides which minutes exist. The empty list holds the place of the
  // minutes, so that AM and PM are still matched with the third column.
  const [hour = NaN, , half] = offered(use12Format ? [hours, [], halves] : [hours], columns);
  // 12 AM becomes 0, 12 PM stays 12 and 7 PM becomes 19.
  const hour24 = use12Format ? hourOfDay(hour, half) : hour;
  // The grid starts at the initial time, not at midnight: from 10:05 in steps of 15, each hour
  // offers 05, 20, 35 and 50.
  const minutes = getAvailableMinutes(initialData.initialHour ?? 0, initialData.initialMinute ?? 0, hour24, step);
  const data = use12Format ? [hours, minutes, halves] : [hours, minutes];
  // A second pass, now with the real minutes, so a minute that the new hour doesn't offer moves to
  // the closest one.
  const chosen = offered(data, columns);
  const minute = chosen[1] || 0;
  return {
    data,
    columns: chosen,
    value: hours.length > 0 ? `${twoDigits(hour24)}:${twoDigits(minute)}` : undefined,
    text: `${twoDigits(hour || 0)}:${twoDigits(minute)}`,
  };
}

/** "1h:30m", "30m", "2m:0s": hours only when there are any, minutes and seconds after what stands before them. */
export function durationText(hours: number, minutes: number, seconds?: number): string {
  const parts: string[] = [];
  if (hours) parts.push(`${hours}h`);
  // Without seconds the minutes stay even at 0, so the text is never empty.
  if (minutes || seconds === undefined) parts.push(`${minutes}m`);
  if (seconds !== undefined) parts.push(`${seconds}s`);
  return parts.join(':');
}

function pickedDuration({ numColumn, minValue, maxValue }: WheelPickerProps, columns: Columns): Picked {
  const hours = range(minValue?.minHour || 0, maxValue?.maxHour || 23);
  const data = [hours, range(0, 59), ...(numColumn === 3 ? [range(0, 59)] : [])];
  const chosen = offered(data, columns);
  // With two wheels the third value is undefined, which tells durationText to leave out the
  // seconds. A third wheel at 0 still gives "0s".
  const [hour = 0, minute = 0, second] = chosen;
  return {
    data,
    columns: chosen,
    value: hours.length > 0 ? durationText(hour, minute, second) : undefined,
    text: `${twoDigits(hour || 0)}:${twoDigits(minute)}`,
  };
}

function pickedSingle({ minValue, maxValue, options = {} }: WheelPickerProps, columns: Columns): Picked {
  const { step: given = 1, enumValues } = options;
  const step = given > 0 ? given : 1;
  // The step's own decimals set those of the labels: 0.25 gives 2, and 1 gives 0.
  const decimals = String(step).split('.')[1]?.length ?? 0;
  // The limits are counted in steps: 0 to 0.3 by 0.1 is about 0 to 3, which makes four items.
  const [low, high] = [(minValue?.minSingle || 0) / step, (maxValue?.maxSingle || 100) / step];
  // Corrects floating-point errors: 0.3 / 0.1 is slightly less than 3.
  const count = Math.max(0, Math.floor(Number((high - low + 1).toFixed(6))));
  // A given list of values takes precedence; the limits and the step then have no effect on the
  // items.
  const items =
    enumValues?.map((value) => ({ value, label: numberText(value, 3) })) ??
    Array.from({ length: count }, (_, index) => {
      // Rounding removes floating-point noise: 3 * 0.1 would be 0.30000000000000004. columnsOfText
      // compares typed numbers exactly, so a typed 0.3 wouldn't match without it.
      const value = Number((index * step + low * step).toFixed(decimals));
      return { value, label: fixedText(value, decimals) };
    });
  const chosen = offered([items], columns);
  const [value] = chosen;
  // For an empty wheel the chosen value is NaN and not undefined, so the number of items decides
  // whether there's something to report.
  return {
    data: [items],
    columns: chosen,
    value: items.length > 0 ? value : undefined,
    text: value === undefined ? '' : numberText(value, 3),
  };
}

/**
 * The keys are the picker types, and columnsOfText has a pattern for each of them as well.
 */
const modes = { date: pickedDate, time: pickedTime, duration: pickedDuration, single: pickedSingle };

/** Everything that a wheel picker shows and reports for the given positions of its wheels. */
export const pickedBy = (props: WheelPickerProps, columns: Columns, now = new Date()): Picked =>
  modes[props.type](props, columns, now);
