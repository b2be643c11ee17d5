/*
 * Checks the time rules of schedules against fixed clocks: next runs, ends, holidays, delays,
 * foreign zones and conflicts. Tables hold their times as text because they are built before a
 * test sets its zone; `at` turns them into dates inside the test, and `local` turns results back
 * into clock times for comparison. The first group runs in two zones with the same expectations.
 * Tests that stub the zone do so before they make a date.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { isoDay, timeOfDay } from '@/app/core/dates';
import { speak } from '@/app/core/translate';
import type { AirConditionerSchedule } from '@/services/model/records/schedules';
import { delayUntil } from '../forms/model/delayedCooking';
import { formOfAcSchedule } from '../forms/model/loadForm';
import { acScheduleOfForm, switched, timesOfForm, withChanges } from './acPayloads';
import { comingStarts } from './comingStarts';
import { checkConflictSchedule, collisionsOf, matchSameTimeSchedule } from './conflicts';
import { convertUtcToLocalForWH, getNextPrActivation, nextRunOf } from './firings';
import { AcFrequency } from './frequency';
import { isScheduleInHolidayRange } from './holiday';
import { homeClock } from './homeClock';
import { repeatText } from './repeatText';
import { getDayString } from './scheduleRows';

// Zone, clock and language are global, so a test that changed them would otherwise alter the
// results of those after it.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
  speak('en', {});
});

/** Strings without a time zone are local times. */
const at = (local: string) => new Date(local);
/**
 * Drops the seconds and the zone, so that one expectation fits both zones. A null passes through,
 * which lets a row expect that there is no end.
 */
const local = (moment: Date | string | null) => moment && `${isoDay(moment)}T${timeOfDay(moment)}`;

// One zone lies east of UTC and one west, and they change their clocks on different dates, so a
// mix-up of UTC and local days shows in at least one of them.
describe.each(['Europe/Rome', 'America/Los_Angeles'])('in %s', (zone) => {
  const inZone = () => vi.stubEnv('TZ', zone);

  // The number is the weekday, with Monday as 0. From Friday 27 March to Tuesday is four calendar
  // days; in Rome, four times 24 hours would end at 08:00 instead of 07:00, as the clocks change
  // on the 29th.
  test.each([
    ['later today', '2026-03-02T06:00', 0, '07:00', '2026-03-02T07:00'],
    ['in this very minute', '2026-03-02T07:00:40', 0, '07:00', '2026-03-02T07:00'],
    ['over for this week', '2026-03-02T08:00', 0, '07:00', '2026-03-09T07:00'],
    ['just after Sunday’s midnight', '2026-03-01T23:59', 0, '00:00', '2026-03-02T00:00'],
    ['beyond the change to summer time', '2026-03-27T12:00', 1, '07:00', '2026-03-31T07:00'],
    ['in the next year', '2026-12-31T23:30', 2, '07:00', '2027-01-06T07:00'],
  ])('a weekly schedule fires: %s', (_, now, day, start, expected) => {
    inZone();
    // The first date is long past, since `nextRunOf` returns a first date that is still ahead
    // without looking at the weekdays.
    const weekly = { frequency: 'weekly', days: [day], start, dateISOstart: '2025-01-01T12:00Z' };
    expect(local(nextRunOf(weekly, at(now)) ?? null)).toBe(expected);
  });

  // Now is 1 April, 12:00. Fifteen-day steps from 1 March give the 16th, the 31st and then 15
  // April. Four months after 31 December is 30 April. The quarterly date moves by one interval
  // only, to 1 March, although that's past, and a daily one stays as it is.
  test.each([
    ['weekly', '2026-03-02T07:00', '2026-04-06T07:00'],
    [AcFrequency.WEEKLY, '2026-03-02T07:00', '2026-04-06T07:00'],
    ['15days', '2026-03-01T07:00', '2026-04-15T07:00'],
    ['monthly', '2025-12-28T07:00', '2026-04-28T07:00'],
    ['monthly', '2025-12-31T07:00', '2026-04-30T07:00'],
    ['every3months', '2025-12-01T07:00', '2026-03-01T07:00'],
    ['daily', '2026-03-02T07:00', '2026-03-02T07:00'],
  ])('the next activation of %s from %s keeps its time of day', (frequency, first, expected) => {
    inZone();
    expect(local(getNextPrActivation(at(first), frequency, at('2026-04-01T12:00')))).toBe(expected);
  });

  // Now is Monday 28 December, 09:00. An end that is earlier in the day than its start falls on
  // the next day. A start at 08:00 has passed, so the daily run moves to the 29th together with
  // its end. Of the days 6 and 2, Wednesday the 30th comes first. In Rome the night to 28 March is
  // an hour shorter, yet the end stays at 06:00.
  test.each([
    ['over midnight', AcFrequency.WEEKLY, [0], '', '22:00', '06:00', '2026-12-28T22:00', '2026-12-29T06:00'],
    ['begun already', AcFrequency.DAILY, [], '', '08:00', '10:00', '2026-12-29T08:00', '2026-12-29T10:00'],
    ['into the new year', AcFrequency.ONCE, [], '2026-12-31', '23:00', '01:00', '2026-12-31T23:00', '2027-01-01T01:00'],
    [
      'through the short night',
      AcFrequency.ONCE,
      [],
      '2027-03-27',
      '22:00',
      '06:00',
      '2027-03-27T22:00',
      '2027-03-28T06:00',
    ],
    ['without an end', AcFrequency.WEEKLY, [6, 2], '', '08:00', '', '2026-12-30T08:00', null],
  ])('an end belongs to its start: %s', (_, frequency, days, date, startTime, endTime, start, end) => {
    inZone();
    const times = timesOfForm({ frequency, days, date, time: { startTime, endTime } }, at('2026-12-28T09:00'));
    expect([local(times.dateISOstart), local(times.dateISOend)]).toEqual([start, end]);
  });

  test('a finished single run isn’t shown on a card, and gets a new date when it’s switched on', () => {
    inZone();
    const now = at('2026-12-31T20:00');
    const over = { frequency: 'once', start: '07:00', days: [3], dateISOstart: at('2026-12-24T07:00').toISOString() };
    // The second schedule has only an end, so it has no start to show, although its 21:00 is still
    // ahead.
    expect(comingStarts([over, { end: '21:00', dateISOend: at('2026-12-31T21:00').toISOString() }], +now)).toEqual([]);
    // At 20:00 on Thursday the 31st, 07:00 has passed, so the new run is on Friday, which is day 4
    // instead of 3.
    expect(comingStarts([switched(over, true, now)], +now)).toEqual([{ isActive: true, start: '07:00', days: [4] }]);
  });

  // After the name come the changes, the expected start and end, what the stored schedule has
  // differently, and the present if it isn't 11:00 on 28 December. At 11:00 the run from 10:00 to
  // 14:00 is under way, so the stored first date of 21 December is kept. At 15:00, when switched
  // off, or with another rhythm, the dates move on to the 29th.
  test.each<[string, Partial<AirConditionerSchedule>, string, string, Partial<AirConditionerSchedule>?, string?]>([
    ['its end', { end: '13:00' }, '2026-12-21T10:00', '2026-12-21T13:00'],
    ['its start, too', { start: '09:30', end: '13:00' }, '2026-12-21T09:30', '2026-12-21T13:00'],
    ['its missing end', { end: '13:00' }, '2026-12-21T10:00', '2026-12-21T13:00', { end: null }],
    [
      'its time zone',
      { timezoneOffset: undefined },
      '2026-12-21T10:00',
      '2026-12-21T14:00',
      { timezoneOffset: -540, end: null },
    ],
    ['its end, while it rests', { end: '13:00' }, '2026-12-29T10:00', '2026-12-29T13:00', {}, '2026-12-28T15:00'],
    ['its end, while it’s off', { end: '13:00' }, '2026-12-29T10:00', '2026-12-29T13:00', { isActive: false }],
    ['how it repeats', { frequency: 'once', days: [1] }, '2026-12-29T10:00', '2026-12-29T14:00'],
  ])('a run that’s under way still ends after a change of %s', (_, changes, first, last, known, now) => {
    inZone();
    const present = at(now ?? '2026-12-28T11:00');
    const when = { frequency: 'daily', days: [0, 1, 2, 3, 4, 5, 6], start: '10:00', end: '14:00' };
    // The form keeps its times under `time`, so they are taken out of the flat fields.
    const { start, end, ...edited } = { ...when, ...changes };
    const form = { ...edited, date: '', time: { startTime: start, endTime: end ?? '' } };
    const dateISOstart = at('2026-12-21T10:00').toISOString();
    const stored: AirConditionerSchedule = { ...when, isActive: true, dateISOstart, ...known };
    // The computed dates come after the raw changes, and both functions get the same present, so
    // they agree on whether a run is under way.
    const sent = withChanges(stored, { ...changes, ...timesOfForm(form, present) }, present);
    expect([local(sent.dateISOstart!), local(sent.dateISOend!)]).toEqual([first, last]);
  });

  test('a holiday includes its bounds', () => {
    inZone();
    // A date without a time has to mean the local day. Read as midnight UTC, it would be 31 July
    // in Los Angeles.
    const schedule = { startDate: '2026-08-01', start: '22:00', end: '23:00' };
    const lies = (from: string, until: string) => isScheduleInHolidayRange(schedule, from, until);
    expect(lies('2026-07-20T00:00', '2026-08-01T22:00')).toBe(true);
    expect(lies('2026-08-01T23:00', '2026-08-20T00:00')).toBe(true);
    expect(lies('2026-08-01T23:01', '2026-08-20T00:00')).toBe(false);
    // An invalid date compares as NaN, which makes either comparison false.
    expect(lies('soon', '2026-08-20T00:00')).toBe(false);
  });

  // Ten minutes after and before midnight, a count of elapsed hours would go wrong: at 23:50 the
  // next day is only ten minutes away, but it's still "Tomorrow".
  test.each(['2026-12-31T00:10', '2026-12-31T23:50'])('"today" is the local day at %s', (now) => {
    inZone();
    const days = ['2026-12-30T23:59', '2026-12-31T00:00', '2027-01-01T00:00', '2027-01-02T00:00'];
    expect(days.map((day) => getDayString(at(day), at(now)))).toEqual(['Yesterday', 'Today', 'Tomorrow', 'Saturday']);
    speak('fr', {});
    // French writes weekdays in lower case, so this also checks the capital letter.
    expect(getDayString(at('2027-01-02T00:00'), at(now))).toBe('Samedi');
  });
});

test('a schedule keeps the clock of its home while its person is in New York', () => {
  vi.stubEnv('TZ', 'America/New_York');
  // 19:00 in Rome.
  const now = at('2026-12-28T13:00');
  // 18:00 has passed in Rome but not in New York. Only by the clock at home does the run move to
  // Tuesday the 29th, at 17:00 UTC, with its end at midnight UTC.
  const once = { frequency: 'once', start: '18:00', end: '01:00', timezoneOffset: -60 };
  const over = { ...once, dateISOstart: '2026-12-24T17:00:00.000Z' };
  expect(switched(over, true, now)).toMatchObject({
    days: [1],
    dateISOstart: '2026-12-29T17:00:00.000Z',
    dateISOend: '2026-12-30T00:00:00.000Z',
  });
  // 00:30 in Rome on the 4th is 18:30 on the 3rd in New York, so reading it by the phone's clock
  // would show the wrong day.
  const night = { ...once, start: '00:30', dateISOstart: '2027-01-03T23:30:00.000Z' };
  const form = formOfAcSchedule(night);
  expect(form.date).toBe('2027-01-04');
  expect(repeatText(night, now)).toContain('4 January');
  // 300 is New York's own winter offset, so there is no zone to name.
  expect([-60, 0, -330, 300].map((stored) => homeClock(stored, now).zone)).toEqual([
    'UTC+1',
    'UTC+0',
    'UTC+5:30',
    undefined,
  ]);
  // Loading a schedule into the form and saving it unchanged must give the same moment and keep
  // the offset of its home.
  expect(acScheduleOfForm(form, now)).toMatchObject({ dateISOstart: night.dateISOstart, timezoneOffset: -60 });
  // The phone's own, of the summer and of a new schedule.
  expect([240, undefined].map((stored) => homeClock(stored, now).offset)).toEqual([300, 300]);
});

test('a delay counts real minutes, and is never below one or beyond a day', () => {
  vi.stubEnv('TZ', 'Europe/Rome');
  // 79 minutes and 15 seconds are rounded up to 80.
  expect(delayUntil('00:30', 0, +at('2026-12-31T23:10:45'))).toBe(80);
  // Nine hours on the clock are eight real ones in this night; the 45 minutes of the program are
  // then subtracted.
  expect(delayUntil('07:00', 45, +at('2026-03-28T22:00'))).toBe(8 * 60 - 45);
  expect(delayUntil('18:00', 45, +at('2026-05-01T17:30'))).toBe(0);
  // 0 means that no delay fits. The clock shows 23.5 hours, but with the hour gained that night
  // it's 24.5, which is more than a day.
  expect(delayUntil('11:30', 0, +at('2026-10-24T12:00'))).toBe(0);
});

test.each([
  ['Europe/Rome', '01:30'],
  ['America/Los_Angeles', '16:30'],
])('23:30 UTC in a summer in %s', (zone, startTime) => {
  vi.stubEnv('TZ', zone);
  // Without a stored offset the present one is used, so the clock must stand in summer. In Rome,
  // 23:30 plus two hours wraps to 01:30.
  vi.setSystemTime('2026-07-01T12:00Z');
  expect(convertUtcToLocalForWH({ id: 1 }, 23, 30, { id: 2 })).toMatchObject({ id: 2, minutes: 30, startTime });
});

test('a heater’s schedule that’s saved before the clocks change keeps its hour, also that of another country', () => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  // The clocks change within the hour, but the offset of this moment, -60, still counts: 11:00 UTC
  // becomes 12:00. The offset 300 isn't one of Berlin's, so it's applied as stored.
  vi.setSystemTime('2026-03-29T00:30+01:00');
  expect(convertUtcToLocalForWH({ timezoneOffset: -60 }, 11, 0)).toMatchObject({ hours: 12, startTime: '12:00' });
  expect(convertUtcToLocalForWH({ timezoneOffset: 300 }, 17, 0)).toMatchObject({ hours: 12, startTime: '12:00' });
});

test('a quarterly schedule from a 30th returns to that day after February', () => {
  const quarterly = { frequency: 'every3months', start: '07:00', dateISOstart: at('2025-11-30T07:00').toISOString() };
  // Three months give 28 February, which is over; six months from the first date give 30 May.
  // Counting on from February would give the 28th.
  expect(local(nextRunOf(quarterly, at('2026-03-02T12:00')) ?? null)).toBe('2026-05-30T07:00');
});

describe('conflicts', () => {
  const monday = { id: 'a', isActive: true, days: [0], start: '10:00', end: '12:00' };

  // The last two columns are the check on saving and the search for overlaps. They differ for
  // 09:00 to 13:00, which covers the stored run but starts before it. An end is exclusive, so a
  // start at 12:00 meets nothing.
  test.each([
    ['10:00', '12:00', true, true],
    ['09:00', '13:00', false, true],
    ['11:00', '13:00', true, true],
    ['12:00', '13:00', false, false],
    ['10:00', undefined, true, true],
    ['09:00', undefined, false, false],
  ])('%s to %s beside 10:00 to 12:00', (startTime, endTime, onSave, overlaps) => {
    const time = { startTime, endTime };
    const both = (days: number[], editedId?: string) => [
      checkConflictSchedule(time, days, [monday], editedId),
      matchSameTimeSchedule([monday], { days, time }, true, editedId).length > 0,
    ];
    expect(both([0])).toEqual([onSave, overlaps]);
    // On another weekday, or as the edited schedule itself, neither function may report a
    // conflict, whatever the times.
    expect([...both([1]), ...both([0], 'a')]).not.toContain(true);
  });

  // The night runs from Sunday 22:00 to Monday 06:00, across the end of the week. So 05:00
  // collides on day 0 but not on day 6, and an end at 00:00 means the midnight after the start.
  test.each([
    [{ days: [6], start: '23:00' }, true],
    [{ days: [0], start: '05:00', end: '08:00' }, true],
    [{ days: [6], start: '05:00', end: '08:00' }, false],
    [{ days: [0], start: '06:00', end: '08:00' }, false],
    [{ days: [6], start: '20:00', end: '00:00' }, true],
  ])('%o beside Sunday night', (schedule, collides) => {
    const night = { isActive: true, days: [6], start: '22:00', end: '06:00' };
    // The inactive copy has the same times, but it must not be reported.
    expect(collisionsOf(schedule, [night, { ...night, isActive: false }])).toEqual(collides ? [night] : []);
  });

  test('a range meets a start without an end that lies within it', () => {
    const starts = ['01:00', '06:00'].map((start) => ({ isActive: true, days: [0], start }));
    expect(collisionsOf({ days: [6], start: '22:00', end: '06:00' }, starts)).toEqual([starts[0]]);
  });

  test('an edited schedule doesn’t meet itself, even if its id is a number', () => {
    const stored = { ...monday, id: 7 };
    expect(collisionsOf({ ...stored, id: '7' }, [stored])).toEqual([]);
  });

  test('single runs in different weeks never meet', () => {
    // Both dates are Mondays with equal times, so only the date can keep them apart.
    const once = (day: string) => ({ ...monday, id: day, frequency: 'once', dateISOstart: `${day}T10:00` });
    expect(collisionsOf(once('2026-03-02'), [once('2026-03-09')])).toEqual([]);
  });

  test('neither do a summer and a winter, or what is over', () => {
    vi.setSystemTime('2026-07-01T12:00Z');
    const from = (startDate: string, endDate: string) => ({ ...monday, id: startDate + endDate, startDate, endDate });
    const summer = from('2026-06-01', '2026-08-31');
    // On 1 July the second range is over, although it shared June with the summer. The third
    // shares just 31 August, which is enough as last days are included, and the fourth has no
    // bounds.
    const others = [from('2026-12-01', '2027-02-28'), from('', '2026-06-30'), from('2026-08-31', ''), from('', '')];
    expect(collisionsOf(summer, others)).toEqual(others.slice(2));
  });
});
