/*
 * Checks the way from the service's answer to the bars: which bars a period has, which entry lands
 * in which bar, and how the legend weighs them. Most results depend on the present moment and the
 * time zone, so those tests call `at` before anything else. The others pass in all that counts.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { modeShares } from '@/services/clients/usage/model/climate';
import type { ClimateRequest } from '@/services/model/records/statistics';
import { findDateSeason } from '@/services/model/statisticsSteps';
import { byPlace, modeLayers } from './acChartData';
import { acPeriodOf, getPeriodNumberString } from './acPeriods';
import { readingsByStep, sharesOfTime } from './byStep';
import { byWeek } from './byWeek';

/**
 * Without fake timers, `setSystemTime` replaces just the date, so real timers keep running.
 */
function at(zone: string, now: string) {
  vi.stubEnv('TZ', zone);
  vi.setSystemTime(new Date(now));
}

// Both the date and the zone would otherwise carry over into the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/**
 * `week` matters to `byWeek` alone, and the other tests omit it.
 */
const cooled = (percentage: number, week?: number) => ({ programName: 'IOT_COOL', percentage, week });
const valuesOf = (layers: ReturnType<typeof modeLayers>) =>
  Object.fromEntries(layers.map(({ programName, values }) => [programName, values]));

// 2026 has 53 ISO weeks, so week 53 precedes week 1. 30 December 2025 is in week 1 already, since
// that week's Thursday is 1 January. `from` is the Monday of the oldest week.
test.each([
  ['2026-12-26T12:00Z', '47 48 49 50 51 52', '2026-11-16'],
  ['2027-01-02T12:00Z', '48 49 50 51 52 53', '2026-11-23'],
  // It's Monday in Greenwich, and still Sunday here.
  ['2027-01-04T03:00Z', '48 49 50 51 52 53', '2026-11-23'],
  ['2027-01-12T12:00Z', '50 51 52 53 1 2', '2026-12-07'],
  ['2025-12-30T12:00Z', '48 49 50 51 52 1', '2025-11-24'],
])('at %s the last six weeks are %s', (now, weeks, from) => {
  at('America/Los_Angeles', now);
  expect(acPeriodOf('WEEK')).toMatchObject({ labels: weeks.split(' '), from });
});

test('weeks keep their order over the turn of the year, and one without figures is a full grey bar', () => {
  at('America/Los_Angeles', '2027-01-12T12:00Z');
  // Week 1 comes in two parts, 10 and 5, which add up to 15. Week 20 has no bar in this period, so
  // its 99 must vanish.
  const answer = byWeek({ a: [cooled(10, 1), cooled(30, 53)], b: [cooled(5, 1), cooled(99, 20)] });
  expect(valuesOf(modeLayers(answer, 'WEEK'))).toEqual({
    IOT_COOL: [0, 0, 0, 30, 15, 0],
    NO_DATA: [100, 100, 100, 0, 0, 100],
  });
});

test.each(['America/Los_Angeles', 'Asia/Kolkata'])(
  'the hours of the service, in UTC, find their bars in %s',
  (zone) => {
    at(zone, '2026-12-26T02:10Z');
    // At 02:10 UTC, 23:00 is still to come today, so it means yesterday's, three bars before the
    // last. In Kolkata 02:00 is 07:30, which belongs to the bar of 07:00. One value is an array
    // and the other a bare entry, as both forms are accepted.
    const { IOT_COOL } = valuesOf(modeLayers({ '02:00': [cooled(20)], '23:00': cooled(70) }, 'HOUR'));
    expect(IOT_COOL?.slice(-4)).toEqual([70, 0, 0, 20]);
  },
);

test('when the clocks go back, each of the two equal hours has its own bar', () => {
  at('Europe/Berlin', '2026-10-25T02:10Z');
  // 00:00 and 01:00 UTC are both 02:00 in Berlin that night, before and after the change.
  const { IOT_COOL } = valuesOf(modeLayers({ '00:00': [cooled(80)], '01:00': [cooled(30)] }, 'HOUR'));
  expect(IOT_COOL?.slice(-4)).toEqual([0, 80, 30, 0]);
});

test('on a day of 23 hours the first and the last bar have the same name, but not the same figure', () => {
  const entries = [['10:00', 1] as const, ['11:00', 2] as const, ['10:00', 3] as const];
  expect(byPlace(['10:00', '11:00', '12:00', '10:00'], entries)).toEqual([1, 2, undefined, 3]);
});

// Seven days make eight bars because the day at either end has one. 31 and 365 are the last values
// before the unit changes.
test.each([
  [1, 'hour', 24],
  [2, 'hour', 48],
  [7, 'day', 8],
  [31, 'week', 4],
  [365, 'month', 12],
  [730, 'season', 4],
  [731, 'year', 5],
])('a period of %i days is told by the %s, in %i bars', (days, step, bars) => {
  expect(getPeriodNumberString('CUSTOM', days)).toEqual([step, bars]);
});

// For `YEAR` the bars count 365, 365 and 1 days. Heating gets 30 × 365 + 100 = 11050 and cooling
// 30 × 365 = 10950, so both round to 50.
test.each([
  ['YEAR', [0, 30, 100], [30, 0, 0], [50, 50]],
  ['DAY', [0, 0, 30, 0, 0], [0, 0, 0, 0, 10], [75, 25]],
  ['HOUR', [10], [30], [25, 75]],
] as const)('in the legend a bar counts by its days up to today: %s', (filter, heat, cool, shares) => {
  at('America/Los_Angeles', '2027-01-01T20:00Z');
  const modes = [heat, cool].map((values) => ({ programName: '', values: [...values] }));
  expect(sharesOfTime(modes, acPeriodOf(filter)).map(Math.round)).toEqual(shares);
});

test('an air conditioner of the local cloud that is younger than a year has its share of the whole one', () => {
  at('America/Los_Angeles', '2027-01-01T20:00Z');
  // 876 hours are a tenth of the 8760 hours of 2025, although the run is dated two days before the
  // year's end.
  const run = { mode: 'IOT_HEAT', at: Date.parse('2025-12-30T20:00Z'), hours: 876 };
  const shares = modeShares([run], { ...acPeriodOf('YEAR'), macAddress: '', filter: 'year' });
  expect(shares).toEqual({ 2025: [{ programName: 'IOT_HEAT', percentage: 10 }] });
});

test('related modes are one layer, and an unknown one keeps its colour', () => {
  const modes = ['IOT_UV', 'IOT_PURIFY', 'IOT_NEW'].map((programName) => ({ programName, percentage: 10 }));
  // `IOT_UV` and `IOT_PURIFY` add up to 20 in the last bar, Winter. `IOT_NEW` is in no colour
  // table, so its colour is computed from the name and must come out the same on a second call.
  const layers = modeLayers({ Winter: modes }, 'SEASON');
  expect(valuesOf(layers)['AC.STATISTICS.PURIFY']).toEqual([0, 0, 0, 20]);
  expect(layers.at(-1)?.color).toMatch(/^#[0-9a-f]{6}$/);
  expect(modeLayers({ Winter: modes }, 'SEASON')).toEqual(layers);
});

test('seasons begin at local midnight, a day earlier in a leap year', () => {
  at('America/Los_Angeles', '2026-12-26T12:00Z');
  // In a zone west of Greenwich, a day read as midnight UTC would fall on the evening before, and
  // 20 March 2027 would still be winter.
  const days = ['2028-03-19', '2027-03-19', '2027-03-20', '2027-01-01', '2026-12-21'];
  expect(days.map((day) => findDateSeason(day).name)).toEqual(['Spring', 'Winter', 'Spring', 'Winter', 'Winter']);
});

test('a reading without a temperature leaves the mean as it is', () => {
  // The mean is (21 + 23) / 2 = 22; a null taken as 0 would pull it below 15. Missing energy does
  // count as 0.
  const readings = [
    { date: '01/03', kWh: 2, roomTemperature: 21 },
    { date: '01/03', kWh: null, roomTemperature: null },
    { date: '01/03', roomTemperature: 23 },
  ];
  const request = { step: 'day', from: '2026-03-01', to: '2026-03-01' } as ClimateRequest;
  expect(readingsByStep(readings, request)).toEqual([{ date: '01/03', kWh: 2, roomTemperature: 22 }]);
});
