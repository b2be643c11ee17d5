/*
 * Checks the arithmetic of delayed starts on fixed dates: which delay a wished start or end leads
 * to, which hours are suggested or cheapest, and how typed times are rounded. The cases in the
 * zoned block run in two time zones, each with the night in which its clocks go forward, since
 * delays are real minutes while wishes are clock times. Each of those tests must set the zone
 * before it turns a text into a moment.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { isoDay, timeOfDay } from '@/app/core/dates';
import { forecastAt } from '@/programs/start/model/rainAt';
import { suggestedHours, toggled, usableHours } from '../../eco-delay/model/weekHours';
import { barSpan } from '../tariff/model/barSpan';
import { getSuggestedTime } from '../tariff/model/getSuggestedTime';
import { cheapestRun, ecoHours } from './cheapHours';
import { handleBlurValidation } from './handleBlurValidation';
import { runFrom, runNearest, runsOf, timingOf } from './timing';

// Otherwise the zone of one test would carry over into the next.
afterEach(() => vi.unstubAllEnvs());

/** Strings without a time zone are local times. */
const at = (local: string) => new Date(local).getTime();
/**
 * Passes undefined on, so a missing run fails the comparison instead of throwing.
 */
const local = (moment: Date | number | undefined) => moment && `${isoDay(moment)}T${timeOfDay(moment)}`;

/**
 * Takes the defaults: steps of 30 minutes, up to 1440.
 */
const plain = timingOf('WM', undefined, undefined, 70);
/**
 * This series counts to the end, so 70 minutes are reckoned as 90 and the longest wait shrinks to
 * 1350.
 */
const toTheEnd = timingOf('WM', '4k7', undefined, 70);
const fromThreeHours = { typology: 'range', minimumValue: '180', maximumValue: '1440', incrementValue: '30' };
const notSoon = timingOf('WM', undefined, { parameters: { delayTime: fromThreeHours } }, 70);

describe.each([
  ['Europe/Rome', '2026-03-28', '2026-03-29'],
  ['America/Los_Angeles', '2026-03-07', '2026-03-08'],
])('in %s', (zone, eve, summer) => {
  const inZone = () => vi.stubEnv('TZ', zone);

  // In the row counted to the end, 07:10 less the reckoned 90 minutes is 05:40, a wait of 390 from
  // 23:10. The delay sent is 390 + 90 = 480, and the start is 70 minutes before that end, at
  // 06:00. Into summer time, 23:00 to 06:00 is only 360 minutes.
  test.each([
    ['over midnight', plain, '2026-12-31T23:10', 'start', '2027-01-01T06:00', 420, '2027-01-01T06:10'],
    ['to be done in the morning', plain, '2026-12-31T23:10', 'end', '2027-01-01T07:00', 390, '2027-01-01T05:40'],
    ['counted to the end', toTheEnd, '2026-12-31T23:10', 'end', '2027-01-01T07:10', 480, '2027-01-01T06:00'],
    ['into summer time', plain, `${eve}T23:00`, 'start', `${summer}T06:00`, 360, `${summer}T06:00`],
    ['a time that has passed', plain, '2026-06-01T12:00', 'start', '2026-06-01T09:00', 30, '2026-06-01T12:30'],
    ['an end too soon', toTheEnd, '2026-06-01T12:00', 'end', '2026-06-01T12:10', 120, '2026-06-01T12:50'],
    ['beyond its longest delay', toTheEnd, '2026-06-01T12:00', 'start', '2026-06-02T12:00', 1440, '2026-06-02T10:50'],
    ['below its shortest delay', notSoon, '2026-06-01T12:00', 'start', '2026-06-01T13:00', 180, '2026-06-01T15:00'],
    ['what is no time', plain, '2026-06-01T12:00', 'start', 'soon', 30, '2026-06-01T12:30'],
  ] as const)('a delay: %s', (_, timing, now, edge, wish, delayTime, start) => {
    inZone();
    const run = runNearest(timing, edge, wish, at(now));
    expect([run.delayTime, local(run.start)]).toEqual([delayTime, start]);
    // Whatever the wish, the result must be one of the runs on offer, never a delay in between.
    expect(runsOf(timing, at(now))).toContainEqual(run);
  });

  // Hour 24 stands for the coming midnight. A suggested start keeps the minutes of the present
  // time, 10:37 becoming 14:37, while a suggested end falls on the full hour.
  test.each([
    ['in the window', '2026-06-01T15:10', [14, 15, 16], false, true, '2026-06-01T15:10'],
    ['before it', '2026-06-01T10:37', [14, 15, 16], false, true, '2026-06-01T14:37'],
    ['after it', '2026-06-30T17:10', [14, 15, 16], false, true, '2026-07-01T14:10'],
    ['after it, without tomorrow', '2026-06-01T17:10', [14, 15, 16], false, false, '2026-06-01T17:10'],
    ['from midnight', '2026-12-31T22:05', [24], false, true, '2027-01-01T00:05'],
    ['its end', '2026-06-01T06:00', [2, 3, 4, 5], true, true, '2026-06-02T05:00'],
    ['its end at midnight', '2026-06-01T06:00', [22, 23, 24], true, false, '2026-06-02T00:00'],
    ['in summer time', `${eve}T20:00`, [4, 5], false, true, `${summer}T04:00`],
    ['without a window', '2026-06-01T06:00', [], false, true, '2026-06-01T06:00'],
  ])('a suggestion %s', (name, now, window, isEnd, mayBeTomorrow, suggested) => {
    inZone();
    // One case leaves out the hour, so that the default is covered too.
    const hour = name === 'from midnight' ? undefined : new Date(now).getHours();
    expect(local(getSuggestedTime(window, hour, isEnd, mayBeTomorrow, new Date(now)))).toBe(suggested);
  });

  test.each([
    ['a working day waits for the evening', '2026-06-01T12:10', 'multi', '2026-06-01T19:10'],
    ['the last cheap minutes of a morning are passed over', '2026-06-01T07:05', 'multi', '2026-06-01T19:05'],
    ["Sunday's night runs into Monday", '2026-06-07T23:20', 'multi', '2026-06-07T23:50'],
    ['the short night', `${eve}T22:50`, 'single', `${eve}T23:20`],
  ] as const)('eco delay start: %s', (_, time, plan, start) => {
    inZone();
    const now = at(time);
    const { todaySchedule, tomorrowSchedule } = usableHours(suggestedHours[plan], now);
    // Starts lie half hours from now, not on full hours: 14 steps after 12:10 is 19:10.
    const run = cheapestRun(runsOf(plain, now), ecoHours(todaySchedule, tomorrowSchedule, now));
    expect(local(run?.start)).toBe(start);
  });

  // Positions count clock hours from the present full hour: from 22 to 04:30 is 6.5, although only
  // 5.5 hours pass that night.
  test('the time bar follows the clock into summer time', () => {
    inZone();
    expect(barSpan(`${summer}T04:30`, `${summer}T06:00`, new Date(`${eve}T22:15`))).toEqual({ from: 6.5, to: 8 });
  });
});

// 120 is already a multiple of 30 but still becomes 150, so the washer-dryer gets 60 + 150. The
// dryer is of the same series, yet nothing is added.
test('a duration of whole half hours is still raised, and a dryer counts to its start', () => {
  const delayOf = (type: string) => runFrom(timingOf(type, '4k7', undefined, 120), 3_600_000, 0).delayTime;
  expect([delayOf('WD'), delayOf('TD')]).toEqual([60 + 150, 60]);
});

// The listed 0 is dropped, as it would start at once. A wish of 290 is 70 from 360 and 110 from
// 180, so 360 wins.
test('only the delays that a program lists are offered', () => {
  const delayTime = { typology: 'enum', enumValues: ['0', '180', '360', '540'] } as const;
  const timing = timingOf('WM', undefined, { parameters: { delayTime } }, 70);
  expect(runsOf(timing, 0).map((run) => run.delayTime)).toEqual([180, 360, 540]);
  expect([30, 290, 9999].map((wish) => runFrom(timing, wish * 60_000, 0).delayTime)).toEqual([180, 360, 540]);
});

// Today's hour 3 is over and tomorrow's hour 20 lies beyond the 1440 minutes. With no candidates
// the maximum is -Infinity, which is found nowhere.
test('without a cheap hour within the limit nothing is suggested', () => {
  const now = at('2026-06-01T12:00');
  expect(cheapestRun(runsOf(plain, now), ecoHours([3], [20], now))).toBeUndefined();
});

test('a day that is partly on is switched on, and then off', () => {
  const on = toggled({ MONDAY: [2], SUNDAY: [5] }, ['MONDAY'], [1, 2]);
  expect(on).toMatchObject({ MONDAY: [1, 2], SUNDAY: [5] });
  expect(toggled(on, ['MONDAY'], [1, 2])).toMatchObject({ MONDAY: [], SUNDAY: [5] });
});

// Steps count from 10:00: 44 minutes round to one step and 45 to two. 09:40 is raised to the
// reference, while 08:20 has passed and counts as tomorrow.
test.each([
  ...['07:5', '7:05', '24:00', '12:60', 'ab:cd', ''].map((text) => [text, undefined]),
  ['10:44', '10:30'],
  ['10:45', '11:00'],
  ['09:40', '10:00'],
  ['08:20', '08:30'],
])('the typed time "%s" becomes %s', (text = '', value) => {
  const checked = handleBlurValidation('2026-06-01T10:00', 30)(text, new Date('2026-06-01T09:00'));
  expect(checked).toEqual(value ? { isValid: true, value, formattedText: value } : { isValid: false });
});

test('the weather is known until three hours after the last entry of the forecast', () => {
  // The forecast counts in seconds, hence the division.
  const entryAt = (time: string) => ({ dt: at(time) / 1000, main: { temp: 290 }, weather: [] });
  const list = [entryAt('2026-06-01T12:00'), entryAt('2026-06-01T15:00')];
  const forecast = { list, city: { name: 'Milan', sunrise: 0, sunset: 0 } };
  expect(forecastAt(forecast, at('2026-06-01T17:50'))).toBe(list[1]);
  expect(forecastAt(forecast, at('2026-06-01T18:10'))).toBeUndefined();
});
