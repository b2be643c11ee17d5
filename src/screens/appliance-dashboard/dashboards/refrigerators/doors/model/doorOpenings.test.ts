/*
 * Checks the path from raw opening records to bars, and from bars to summary, comparison and
 * grade, along with the door selection and the chart's helpers. The cases share one fixed day and
 * one list of records, so no result depends on the clock.
 */
import { expect, test } from 'vitest';
import { periodOf } from '@/_shared/blocks/statistics/model/periods';
import { getBarParams, getDisabledArrows, getMockOpenDoorData, modifyDate } from './barChartUtils';
import { barsOf, comparableOf, comparisonOf, summaryOf } from './doorOpenings';
import { gradeOf } from './doorRating';
import { doorFilterOf, doorSectionsOf, orAllDoors } from './doorSections';

const TODAY = '2026-08-10';
/**
 * The week before TODAY, a Monday: 3 to 9 August.
 */
const week = periodOf('week', -1, TODAY, 0);
/**
 * July to December, so its first bar has x = 6.
 */
const halfYear = periodOf('halfYear', 0, TODAY);
const opened = (date: string, value: number, doorKey = 'doorZ1') => ({ date, doorKey, value });
/**
 * Covers two doors on one day, a date with a time, a door key with neither mark, a day before both
 * periods, and an empty record.
 */
const records = [
  opened('2026-08-03', 10),
  opened('2026-08-03', 4, 'doorZ2'),
  opened('2026-08-09T00:00:00Z', 7),
  opened('2026-07-01', 5, 'hatch'),
  opened('2026-06-30', 99),
  null,
];

// August under BOTH is 10 + 4 + 7 = 21, and July's 5 comes from 'hatch', which no single door's
// filter lets through. The 99 of 30 June appears nowhere.
test.each([
  [week, 'REF', 1, [10, 0, 0, 0, 0, 0, 7]],
  [week, 'CHI', 1, [4, 0, 0, 0, 0, 0, 0]],
  [halfYear, 'BOTH', 6, [5, 21, 0, 0, 0, 0]],
  [halfYear, 'FRE', 6, [0, 4, 0, 0, 0, 0]],
] as const)('openings lie on the bars of their days or months (%#)', (period, filter, first, heights) => {
  expect(barsOf(period, records, filter)).toEqual(heights.map((y, index) => ({ x: first + index, y })));
});

test('days without openings are no part of the figures', () => {
  // The average is 17 / 2 = 8.5, rounded up to 9. Counting the five empty days would give 3 and a
  // lowest value of 0.
  expect(summaryOf(barsOf(week, records, 'REF'))).toEqual({ total: 17, average: 9, lowest: 7, highest: 10 });
  expect(summaryOf(barsOf(week, [], 'BOTH'))).toEqual({ total: 0 });
});

// Percentages are rounded up: 199 of 300 is 66.3 and becomes 67, and a difference of 1 still shows
// as 1.
test.each([
  [101, 300, { isHigher: false, percentage: 67 }],
  [301, 300, { isHigher: true, percentage: 1 }],
  [300, 300, { isHigher: false, percentage: 0 }],
  [300, 0, undefined],
])('%i openings after %i', (total, previous, comparison) => {
  expect(comparisonOf(total, previous)).toEqual(comparison);
});

// On 12 August two days have passed since the 10th, so records up to 5 August count. On the 17th
// the week is over and nothing is cut.
test.each([
  ['2026-08-10', [20]],
  ['2026-08-12', [20, 21]],
  ['2026-08-16', [20, 21, 22]],
  ['2026-08-17', [20, 21, 22]],
])('on %s the week from 10 August is compared with as many days of the one before', (today, values) => {
  const period = periodOf('week', 0, TODAY, 0);
  const earlier = [opened('2026-08-03', 20), opened('2026-08-05T00:00:00Z', 21), opened('2026-08-09', 22)];
  expect(comparableOf(earlier, { previous: week, period, today }).map((record) => record?.value)).toEqual(values);
});

// July's 310 openings over 31 days are 10 a day. The same number in August is spread over 10 days,
// which makes 31 and falls between 26 and 36.
test.each([
  [week, '2026-08-03', 0, undefined],
  [week, '2026-08-03', 15, 'VERY_GOOD'],
  [week, '2026-08-03', 16, 'GOOD'],
  [week, '2026-08-03', 36, 'BAD'],
  [halfYear, '2026-07-15', 310, 'VERY_GOOD'],
  // Only ten of its days have passed.
  [halfYear, '2026-08-01', 310, 'NOT_GOOD'],
])('the grade is that of an average day (%#)', (period, date, value, key) => {
  expect(gradeOf(barsOf(period, [opened(date, value)], 'BOTH'), period, TODAY)?.key).toBe(key);
});

test('sections', () => {
  expect(doorSectionsOf(true, false, false)).toEqual(['SWITCH_ZONE']);
  expect(doorSectionsOf(false, false, true, true)).toEqual(['FRIDGE', 'CHILLER']);
  expect(doorFilterOf({ FRIDGE: { selected: false }, FREEZER: { selected: true } })).toBe('FRE');
  expect(doorFilterOf({ FRIDGE: { selected: true }, FREEZER: { selected: true } })).toBe('BOTH');
  const onlyFridge = { FRIDGE: { selected: true }, FREEZER: { selected: false } };
  // `toBe` demands the same object: a selection with at least one door is passed through, not
  // copied.
  expect(orAllDoors(onlyFridge)).toBe(onlyFridge);
  expect(orAllDoors({ FRIDGE: { selected: false }, FREEZER: { selected: false } })).toBeUndefined();
});

test('the chart’s helpers', () => {
  // 3 is below the floor of 15, so the height is 1.05 * 15.
  expect(getBarParams(3, true, Number)).toEqual({ barHeight: 15.75, barY: -15.75 });
  // A single entry is both first and last; the right arrow takes precedence.
  expect(getDisabledArrows([{ date: TODAY }], TODAY)).toEqual({ left: false, right: true });
  expect(modifyDate('left', '2026-04-01')).toBe('2026-03-25');
  // A count of 2 gives three points, as the current month is added. Going to the start of the
  // month before stepping back keeps the 31st from ending up on February's last day.
  expect(getMockOpenDoorData(2, 'month', '2026-03-31').map(({ date }) => date)).toEqual([
    '2026-01-01',
    '2026-02-01',
    '2026-03-01',
  ]);
});
