/*
 * Checks the calculations behind the statistics with small inputs: periods and their labels,
 * percentages, legends, stacked layers and meter readings. The tests call the model functions
 * directly, without rendering anything. They share the time zone set below, in which the clocks
 * change in March, and two helpers that build uses and make layers readable.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { periodOf } from '@/_shared/blocks/statistics/model/periods';
import type { ProgramUses } from '@/services/model/records/statistics';
import { acPeriodOf } from './air-conditioner/model/acPeriods';
import { energyFlows } from './inverter/model/energyFlows';
import { threeDigits } from './laundry/energySavedText';
import { getEcoDelayPrograms } from './laundry/model/ecoDelayShare';
import { getGraphInfo, getLoadEfficiencyProps } from './laundry/model/loadEfficiency';
import {
  getWaterEfficiencyPercentage,
  getWaterEfficiencySavingValue,
  getWaterEfficiencyValue,
} from './laundry/model/waterEfficiency';
import { legendValue } from './model/LegendItem';
import { periodRequest } from './model/periodRequest';
import { getProgramLegendArray, getRecipeLegendArray, getStackDataArray } from './programs/model/programCharts';
import { energyIn } from './water-heater/model/energyMeters';
import { getStackWhArray } from './water-heater/model/modeCharts';

// In this zone a date without a time would be the previous day if it were parsed as UTC.
beforeAll(() => void vi.stubEnv('TZ', 'America/Los_Angeles'));

// The zone is 8 hours behind UTC on 1 March and 7 on 1 April, hence 480 and 420 minutes. An offset
// taken from today would give the same number twice.
test('the days of a period begin at the midnights of that time of the year', () => {
  const offsets = ['2026-03-01', '2026-04-01'].map((from) => periodRequest('aa', { from, to: from }).timezoneOffset);
  expect(offsets).toEqual([480, 420]);
});

/**
 * Writes each layer as a string with one digit per day or month, so '0000003' is a 3 at the
 * seventh place. This stays readable only with counts below 10.
 */
const counts = (layers: { count: number }[][]) => layers.map((layer) => layer.map(({ count }) => count).join(''));

// The columns are eco programs, all programs, their share, the rest and the status. 3 of 8 are
// 37.5 per cent, so 38, and the rest is 100 - 38 = 62. The rows with 14 and 15, and with 38 and
// 40, lie on either side of a change of status. A share of 0 is expected as the string '0', and 9
// of 4 stops at 100.
test.each([
  [3, 8, 38, 62, 'neutral-positive'],
  [2, 5, 40, 60, 'positive'],
  [1, 7, 14, 86, 'negative'],
  [3, 20, 15, 85, 'neutral-positive'],
  [0, 0, '0', 100, 'negative'],
  [1, 300, '0', 100, 'negative'],
  [9, 4, 100, '0', 'positive'],
])('%i of %i programs with eco delay are %s per cent', (eco, total, share, others, status) => {
  // Both records are keyed by the same 'm': the first counts all programs, the second those with
  // eco delay.
  expect(
    getEcoDelayPrograms('m', false, { m: { programsCounter: total } }, { m: { programsCounter: eco } }),
  ).toMatchObject({
    data: [{ value: share }, { value: others }],
    tips: { status },
  });
});

test('water is saved only by a program that washes dishes', () => {
  // '63.9' becomes 0.63 and not 0.64, so the decimals are cut off. Both 0 and an empty text mean
  // that there is no value.
  expect(['63.9', 0, ''].map((waterSaving) => getWaterEfficiencyValue({ waterSaving }))).toEqual([
    0.63,
    undefined,
    undefined,
  ]);
  const care = 'PROGRAMS.DW.DISHWASHER_CARE';
  // The fraction 0.57 comes back as 57 per cent, except for the two programs that wash no dishes.
  const savedBy = (name: string) => getWaterEfficiencySavingValue(false, 0.57, name);
  expect([care, 'PROGRAMS.DW.CHECKUP', 'PROGRAMS.DW.ECO'].map(savedBy)).toEqual([undefined, undefined, 57]);
  // The care program gets no bar at all, while a missing name still gets one, with '-' in its
  // place.
  const barsOf = (programName?: string) =>
    getWaterEfficiencyPercentage(false, true, 57, { programName, activityStarted: 'then' }, 0.4, 'DW');
  expect(barsOf(care)).toEqual([]);
  expect(barsOf()).toMatchObject([{ date: 'then', program: '-' }]);
});

test('a drying time takes the smallest scale that holds it', () => {
  // Each limit belongs to its own scale: 150 fits into 150, but 151 needs 225.
  expect([150, 151, 226].map((minutes) => getGraphInfo(minutes).maxActual)).toEqual([150, 225, 300]);
  // The scale of 225 minutes is labelled in steps of 45, with an empty line between two labels.
  expect(getGraphInfo(151).graphLines.join('|')).toBe('3h 45m||3h 00m||2h 15m||1h 30m||0h 45m||0h 00m');
  // 95 of 150 minutes are 63.33 per cent. Without an actual time its bar is 0.
  expect(getLoadEfficiencyProps(undefined, false, getGraphInfo(95), { currentDefault: 95 })).toMatchObject({
    currentDefault: expect.closeTo(63.33),
    currentActual: 0,
  });
});

// The longer the period, the coarser the labels: days, ISO weeks, months, then years. 13 December
// 2026 is the last day of week 50 and 28 December the first of week 53, so 15 days touch four
// weeks. Going back 5 days gives six labels, as both ends count.
test.each([
  ['2026-12-28', 15, '2026-12-13', ['50', '51', '52', '53']],
  ['2026-12-31', 30, '2026-12-01', ['49', '50', '51', '52', '53']],
  ['2027-01-01', 100, '2026-09-23', ['Sep', 'Oct', 'Nov', 'Dec', 'Jan']],
  ['2026-12-28', 940, '2024-06-01', ['2024', '2025', '2026']],
  ['2026-12-28', 5, '2026-12-23', ['23/12', '24/12', '25/12', '26/12', '27/12', '28/12']],
])('an air conditioner’s own period up to %s over %i days asks for just these', (to, days, from, labels) => {
  expect(acPeriodOf('CUSTOM', days, to)).toMatchObject({ from, to, labels });
});

// The period runs from 28 December 2025 to 28 December 2026 and touches December twice, yet it
// gets one label.
test('a year of an air conditioner has each month once', () => {
  expect(acPeriodOf('CUSTOM', 365, '2026-12-28').labels).toHaveLength(12);
});

test('numbers are written out, and 0 is a value', () => {
  // Three significant digits are kept, so 99.96 rounds up to 100 and 1234 to 1230.
  expect([0.5, 0.1234, 12.345, 99.96, 1234].map(threeDigits)).toEqual(['0.500', '0.123', '12.3', '100', '1230']);
  // NaN and undefined give an empty text, which makes the legend leave the value out, while '0%'
  // is shown.
  const values = [0, 0.4, 12.6, Number.NaN, undefined].map((value) =>
    legendValue({ label: '', value, percentage: true }),
  );
  expect(values).toEqual(['0%', '0%', '13%', '', '']);
});

const use = (date: string, programName: string, counter: number) => ({
  date,
  programName,
  course: programName,
  counter,
});

test('a legend names the most used, equals as they came', () => {
  // Four programs are named and the others summed up: 2 + 1 + 1 = 4. p1 stays before p3, as both
  // have 7.
  const statistics = { d: [1, 7, 9, 7, 3, 2, 1].map((counter, place) => use('d', `p${place}`, counter)) };
  expect(getProgramLegendArray(statistics).map(({ title, count }) => `${title} ${count}`)).toEqual([
    'p2 9',
    'p1 7',
    'p3 7',
    'p4 3',
    'GLOBALS.GENERAL.OTHERS 4',
  ]);
  expect(getRecipeLegendArray(statistics)).toHaveLength(6);
});

test('starts are shown on their day, the first of each day at the bottom', () => {
  // The first uses of both days come before the second use of 28 December, so b is in the last
  // layer although its day is the earlier one.
  const statistics: ProgramUses = {
    '2026-12-28': [use('2026-12-28', 'a', 1), use('2026-12-28', 'b', 2)],
    '2027-01-03': [use('2027-01-03', 'a', 3)],
  };
  const week = { start: '2026-12-28', end: '2027-01-03' };
  expect(counts(getStackDataArray(statistics, week, true, 'de', true))).toEqual(['1000000', '0000003', '2000000']);
  // The clocks change in this month.
  const march = { start: '2026-03-01', end: '2026-03-31' };
  // The key 'd' is no date, so the day comes from the use itself. It has to land on the 31st place
  // although the month is an hour short.
  expect(counts(getStackDataArray({ d: [use('2026-03-31', 'a', 4)] }, march, false, 'en', true))).toEqual([
    `${'0'.repeat(30)}4`,
  ]);
});

test('a hidden mode of a water heater has no layer', () => {
  const changes = [
    // Still March here: a time without a zone is UTC.
    { timestamp: '2026-04-01T03:00', value: 'ECO' },
    { timestamp: '2026-04-02T12:00', value: 'MAX' },
    { timestamp: '2026-05-01T12:00', value: 'ECO' },
  ];
  // The filter is written in small letters and still has to match 'MAX'.
  const filters = [{ value: 'max', selected: false }];
  // The four digits are March to June. ECO counts in March and May, and April has only the hidden
  // MAX.
  expect(counts(getStackWhArray(filters, changes, { start: '2026-03-01', end: '2026-06-30' }, false))).toEqual([
    '1010',
  ]);
});

test("a heater's meter ends on the day of its report, however old that is", () => {
  // The last reading belongs to the date given here.
  const meter = ['1;2;3', '2026-12-31'] as const;
  // The week starts on 28 December, so the three readings fall on the 29th, 30th and 31st.
  expect(energyIn(periodOf('week', 0, '2027-01-03', 0), ...meter)).toEqual([0, 1, 2, 3, 0, 0, 0]);
  // By month, the same readings stand for October, November and December 2026.
  expect(energyIn(periodOf('year', -1, '2027-01-03'), ...meter).slice(-4)).toEqual([0, 1, 2, 3]);
  expect(energyIn(periodOf('week', 0, '2027-01-03', 0), undefined, undefined)).toEqual([0, 0, 0, 0, 0, 0, 0]);
});

test("the inverter's totals have one decimal, and no share is below 0", () => {
  const record = {
    date: 'd',
    pvTotalEnergy: 1.15,
    gridTotalEnergyOut: 0.25,
    gridTotalEnergyIn: 7,
    solarProduction: 5,
    batteryTotalChargedEnergy: 2,
    batteryTotalDischargedEnergy: 1,
  };
  // 1.15 and 0.25 are rounded up to 1.2 and 0.3. Own use is 5 - 2 charged + 1 discharged = 4.
  expect(energyFlows('production', [record], String)).toMatchObject({
    series: [{ countLegend: 1.2 }, { countLegend: 0.3 }],
    shares: [{ value: 4 }, { value: 0.3 }],
  });
  expect(energyFlows('consumption', [record], String).series.map(({ data }) => data[0]?.y)).toEqual([7, 1, 3]);
  // Without sun, 0 - 2 charged would be -2, and -1 with the discharged energy; both have to become
  // 0.
  const atNight = energyFlows('consumption', [{ ...record, solarProduction: 0 }], String);
  expect(atNight.series[2]).toMatchObject({ data: [{ y: 0 }], countLegend: 0 });
  expect(atNight.shares[0]?.value).toBe(0);
  expect(energyFlows('production', [], String)).toEqual({ series: [], shares: [] });
});
