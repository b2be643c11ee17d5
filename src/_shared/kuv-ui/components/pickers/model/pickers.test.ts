/*
 * Checks the rules behind the wheels without rendering anything: the lists of numbers and minutes,
 * the texts of durations, and what pickedBy and columnsOfText make of given props. Lists are
 * compared by their labels, joined with spaces, so an empty text means an empty wheel. The picker
 * tests go through a helper that fixes today's date.
 */
import { describe, expect, test } from 'vitest';
import { columnsOfText } from './columnsOfText';
import { firstColumns } from './firstColumns';
import { isValidDuration } from './isValidDuration';
import { calcIncrementedNumbersSlotMachineData, generate12HLabel } from './slotMachineData';
import { getAvailableMinutes } from './timeColumns';
import type { WheelPickerProps } from './WheelPickerProps';
import { durationText, pickedBy } from './wheelPickerRules';

const labels = (items: readonly { label: string }[]) => items.map(({ label }) => label).join(' ');

describe('numbers', () => {
  // A step of 0 counts as 1, and 3.4 is rounded to 3. An infinite or NaN maximum gives an empty
  // list, where a loop up to infinity would not end.
  test.each([
    [30, 95, 10, false, '30 40 50 60 70 80 90 95'],
    [0, 9, 3, false, '00 03 06 09'],
    [-5, 2, 1, false, '00 01 02'],
    [-5, -3, 1, true, '-5 -4 -3'],
    [1, 3.4, 0, false, '01 02 03'],
    [5, 1, 1, false, ''],
    [0, Infinity, 1, false, ''],
    [Number.NaN, Number.NaN, 1, false, ''],
  ])('from %d to %d by %d, negatives %s', (min, max, step, withNegatives, expected) => {
    expect(labels(calcIncrementedNumbersSlotMachineData(min, max, step, withNegatives))).toBe(expected);
  });

  test('hours of a clock with twelve', () => {
    expect([0, 12, 13, 23].map(generate12HLabel)).toEqual([12, 12, 1, 11]);
  });
});

describe('times', () => {
  // The grid wraps around midnight: quarter hours from 10:05 reach hour 3 at 05, 20, 35 and 50.
  // Every 90 minutes from 00:00 hits hour 1 only at 01:30, and every 180 minutes misses hour 2.
  test.each([
    [10, 5, 3, 15, '05 20 35 50'],
    [10, 5, 3, 60, '05'],
    [0, 0, 1, 90, '30'],
    [0, 0, 2, 180, ''],
    [0, 0, 1, 0, ''],
  ])('a grid from %d:%d, in hour %d, every %d minutes', (startHour, startMinute, hour, step, expected) => {
    expect(labels(getAvailableMinutes(startHour, startMinute, hour, step))).toBe(expected);
  });

  // The highest hour is valid only without further minutes, so 23:00 passes and 23:01 doesn't.
  // Minutes need two digits, which rules out 7:5.
  test.each([
    ['5', true],
    ['5:30', true],
    ['23:00', true],
    ['1:30:05', true],
    ['23:01', false],
    ['24:00', false],
    [':30', false],
    ['7:5', false],
    ['7:', false],
    ['7:60', false],
    ['ab', false],
    ['-5:00', false],
    ['1:00:00:00', false],
  ])('"%s" is a duration: %s', (text, expected) => {
    expect(isValidDuration(text, { hours: 23, minutes: 59 })).toBe(expected);
  });

  // Minutes of 0 are left out only if seconds follow; otherwise 0 h 0 min would give an empty
  // text.
  test.each([
    [1, 30, undefined, '1h:30m'],
    [0, 30, undefined, '30m'],
    [0, 0, undefined, '0m'],
    [0, 2, 0, '2m:0s'],
    [1, 0, 5, '1h:5s'],
  ])('%d h, %d min, %s s', (hours, minutes, seconds, expected) => {
    expect(durationText(hours, minutes, seconds)).toBe(expected);
  });
});

describe('wheel picker', () => {
  const setValue = {};
  // Stands for today, 15 March 2028, since months start with 0. Passed to pickedBy, it keeps the
  // limits the same on whatever day the tests run.
  const now = new Date(2028, 2, 15);
  // Starts where firstColumns puts the wheels, unless a test gives their positions.
  const pick = (props: Omit<WheelPickerProps, 'setValue'>, columns = firstColumns({ ...props, setValue })) =>
    pickedBy({ ...props, setValue }, columns, now);

  test('offers no day before today and none after the latest', () => {
    const props: Omit<WheelPickerProps, 'setValue'> = {
      type: 'date',
      options: { onlyAvailableDates: true },
      maxValue: { latestDate: '2028-05-20' },
    };
    // 3 March lies before today and is moved to the 15th. The day wheel then begins with 15, and
    // the months run from March to May, the month of the latest date.
    const first = pick(props, [3, 2, 2028]);
    expect(first.value).toBe('2028-03-15T00:00:00.000Z');
    expect([first.data[0]![0]!.value, first.data[1]!.map(({ value }) => value)]).toEqual([15, [2, 3, 4]]);
    expect(pick(props, [31, 4, 2028])).toMatchObject({ value: '2028-05-20T00:00:00.000Z', text: '20-05-2028' });
    expect(pick({ type: 'date', minValue: { minYear: 2028 } }, [31, 1, 2028]).columns).toEqual([29, 1, 2028]);
  });

  test.each([
    [{ initialHour: 0 }, '00:00', '12:00'],
    [{ initialHour: 12 }, '12:00', '12:00'],
    [{ initialHour: 13, initialMinute: 5 }, '13:05', '01:05'],
  ])('a clock of twelve hours at %o', (initialData, value, text) => {
    // The value stays on the 24-hour clock while the text follows the wheels: midnight is reported
    // as 00:00 and shown as 12:00.
    expect(pick({ type: 'time', initialData, options: { use12Format: true } })).toMatchObject({ value, text });
  });

  // Labels get as many decimals as the step. The range up to 0.3 must not lose its last number to
  // floating-point errors, and enumValues keep their own order.
  test.each([
    [{ step: 0.25 }, 0, 1, '0.00 0.25 0.50 0.75 1.00'],
    [{ step: 0.1 }, 0, 0.3, '0.0 0.1 0.2 0.3'],
    [{ enumValues: [7, 3] }, 0, 1, '7 3'],
    [{ step: 1 }, 5, 3, ''],
  ])('numbers with %o from %d to %d', (options, minSingle, maxSingle, expected) => {
    const { data } = pick({ type: 'single', options, minValue: { minSingle }, maxValue: { maxSingle } });
    expect(labels(data[0]!)).toBe(expected);
  });

  test('a wheel without values calls no callback', () => {
    expect(pick({ type: 'single', options: { enumValues: [] } }).value).toBeUndefined();
    expect(pick({ type: 'time', minValue: { minHour: 9 }, maxValue: { maxHour: 8 } }).value).toBeUndefined();
  });

  // A text can have the right form and still be refused: 24:00 and 30.02.2028 would be corrected
  // to another value, and 1,5 isn't on a wheel with whole numbers.
  test.each([
    [{ type: 'time' }, '7:05', [7, 5]],
    [{ type: 'time' }, '7:0', undefined],
    [{ type: 'time' }, '24:00', undefined],
    [{ type: 'time', options: { use12Format: true } }, '19:30', [7, 30, 1]],
    [{ type: 'date', minValue: { minYear: 2020 } }, '29.02.2028', [29, 1, 2028]],
    [{ type: 'date', minValue: { minYear: 2020 } }, '30.02.2028', undefined],
    [{ type: 'single', options: { step: 0.5 } }, '1,5', [1.5]],
    [{ type: 'single' }, '1,5', undefined],
  ] as const)('%o reads "%s"', (props, typed, expected) => {
    expect(columnsOfText({ ...props, setValue } as WheelPickerProps, typed, [0, 0, 0])).toEqual(expected);
  });
});
