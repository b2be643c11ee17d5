/*
 * Tests the model behind the schedule editors: how the slots of a week are grouped and sent, which
 * schedule a room follows, when global schedules collide or are over, and which slot comes next.
 * The fixtures `morning`, `evening`, `zones` and `holiday` are shared by the tests, which vary
 * them by spreading them into new objects. The moment to judge is passed as a `Date`, so no test
 * depends on the real clock. Tests about foreign time zones also fix the zone of the process, as a
 * date text without an offset is read in it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { GlobalSchedule, HeatPumpSchedule, WeeklySchedule, Zones } from '@/services/model/records/heatPump';
import { AtwMachMode } from '@/appliances/model/machineModes';
import { comingSlotOf } from './comingSlot';
import {
  checkGlobalScheduleOverlap,
  getGlobalModeComparableState,
  globalProblem,
  recordOfDraft,
  withMode,
} from './globalSchedule';
import { draftOfValues, globalSections, valuesOfDraft } from './globalRows';
import { addRoomToZoneInSchedule, getThermostats, givingWay, removeRoomInSchedule, rivalsOf } from './scheduledRooms';
import { emptyForm, formOfSchedule, getPayload } from './weeklyForm';
import { getDays, getWeekType, givesWay, weekOfDays, type HeatingSlot, type Week } from './weekPlan';

// The stubbed `TZ` would otherwise stay in force for the tests that follow.
afterEach(() => vi.unstubAllEnvs());

/**
 * Takes the times as "start-end", zero-padded, because slots are compared as texts.
 */
const slot = (times: string, temperature = 21): HeatingSlot => {
  const [start = '', end = ''] = times.split('-');
  return { start, end, temperature };
};
const morning = slot('06:00-08:00');
const evening = slot('18:00-21:00', 20);
/**
 * Fills up to seven days from Monday, so `weekOf([morning])` is one slot on Monday and six empty
 * days.
 */
const weekOf = (...slotsOfDays: HeatingSlot[][]): Week => Array.from({ length: 7 }, (_, day) => slotsOfDays[day] ?? []);

const room = (id: string) => ({ id, roomName: `Room ${id}`, category: 'kitchen' });
const zones: Zones = {
  zone1: { id: '1', zoneName: 'Ground floor', rooms: [room('1'), room('2')] },
  zone2: { id: '2', zoneName: 'Upstairs', rooms: [room('3')] },
};

// Both bounds count: a slot from 08:00 replaces one that ends at 08:00, while 08:01 is later than
// that end and leaves both in place.
test.each([
  ['08:00-10:00', true],
  ['04:00-06:00', true],
  ['07:00-07:30', true],
  ['05:00-12:00', true],
  ['08:01-10:00', false],
])('06:00-08:00 gives way to %s: %s', (added, expected) => {
  expect(givesWay(morning, slot(added))).toBe(expected);
});

const workdays = Array.from({ length: 5 }, () => [morning, evening]);
// The simplest type that loses nothing wins. With Monday alone, type 0 would copy its slot to all
// days and type 1 to Tuesday through Friday, so only 2 is left. A different temperature on
// Wednesday is enough to rule out the groups, even if the times agree.
test.each([
  ['every day alike, with two slots', weekOf(...workdays, [morning, evening], [morning, evening]), 0],
  ['another weekend', weekOf(...workdays, [evening]), 1],
  ['only Monday', weekOf([morning]), 2],
  ['one other temperature', weekOf(...workdays.with(2, [morning, slot('18:00-21:00', 23)])), 2],
])('the type of a week: %s', (_, week, expected) => {
  expect(getWeekType(week)).toBe(expected);
});

// Type 1 shows Monday for the whole group, so a change there also replaces Tuesday's different
// slot and leaves the weekend empty. Under type 0 Monday's morning is sent for all seven days, and
// Tuesday's evening, which the editor didn't show, is dropped.
test('a slot is planned for all days of its group, and what is sent is what was shown', () => {
  const week = weekOf([morning], [evening]);
  const [workday] = getDays(week, 1);
  expect(workday?.change([evening])).toEqual(weekOf(...Array.from({ length: 5 }, () => [evening])));

  // Without zones the payload is for hot water, and a new one of that kind starts switched off.
  const sent = getPayload({ ...emptyForm, name: ' Warm ', week, weekType: 0 }, {});
  expect(sent).toMatchObject({ name: 'Warm', isWaterTank: true, active: false });
  expect(weekOfDays(sent.days)).toEqual(weekOf(...Array.from({ length: 7 }, () => [morning])));
});

// Without `stored`, the missing zones would make the payload inactive. The week with only Monday
// comes back as type 2, so the round trip adds no slots to other days.
test('a running hot-water schedule that is changed goes on running, under its own key', () => {
  const stored = { ...getPayload({ ...emptyForm, name: 'Tank', week: weekOf([morning]) }, {}), SK: 'a', active: true };
  expect(getPayload(formOfSchedule(stored), { stored })).toEqual(stored);
});

test('the rooms of a schedule', () => {
  const form = { ...emptyForm, name: 'Bath', rooms: ['1', '3'], week: weekOf([morning]) };
  const schedule: WeeklySchedule = { ...getPayload(form, { zones }), SK: 'a' };
  expect(schedule).toMatchObject({ active: true, zones: [{ zone1: { rooms: [room('1')] }, zone2: zones.zone2 }] });

  // Room 3 is the only one upstairs, so its zone goes with it. Adding the room again has to take
  // the zone's name from `zones`.
  const alone = removeRoomInSchedule(schedule, { id: '3' });
  expect(alone.zones?.[0]?.zone2).toBeUndefined();
  expect(addRoomToZoneInSchedule(alone, { id: '3' }, zones)).toEqual(schedule);

  // The schedule being edited doesn't count as taking its own rooms; otherwise they couldn't be
  // chosen in its editor.
  const takenBy = (edited?: string) => getThermostats(zones, [schedule], edited).map(({ scheduledBy }) => scheduledBy);
  expect([takenBy(), takenBy('a')]).toEqual([
    ['Bath', undefined, 'Bath'],
    [undefined, undefined, undefined],
  ]);

  // A room may be in several schedules, but it follows one.
  const paused = { ...schedule, SK: 'b', active: false };
  expect(getThermostats(zones, [paused])[0]?.scheduledBy).toBeUndefined();
  // A rival is another schedule that is active and has the room. The paused one is therefore no
  // rival of the running one, but the running one is a rival of the paused one.
  const rivals = (one: HeatPumpSchedule) => rivalsOf(one, ['3'], [schedule, paused]).map(({ SK }) => SK);
  expect([rivals(paused), rivals(schedule)]).toEqual([['a'], []]);
  // Giving up one of two rooms removes just that room. Giving up both keeps the rooms in the
  // record and switches the schedule off instead, so it never becomes a schedule without rooms.
  expect(givingWay(schedule, ['3'])).toEqual(alone);
  expect(givingWay(schedule, ['1', '3'])).toEqual({ ...schedule, active: false });
});

/**
 * Applies from 08:00 to 10:00 on each day from 10 to 20 March; the tables below count on these
 * bounds.
 */
const holiday: GlobalSchedule = {
  SK: 'h',
  name: 'Holiday',
  active: true,
  period: { startDate: '2026-03-10', endDate: '2026-03-20' },
  timeSlots: { startTime: '08:00', endTime: '10:00' },
  command: { machMode: AtwMachMode.HEAT, tempSelZ1: '16' },
};

// Here touching times don't collide, unlike the slots of a week: 10:00 to 12:00 may follow 08:00
// to 10:00. The last day still belongs to the period. In the rows with `once` the period of
// `holiday` is still present, and 21 March is free only because `once` takes precedence over it.
test.each<[string, Partial<GlobalSchedule>, boolean]>([
  ['only touching', { timeSlots: { startTime: '10:00', endTime: '12:00' } }, false],
  ['by a minute', { timeSlots: { startTime: '09:59', endTime: '12:00' } }, true],
  ['on the last day', { period: { startDate: '2026-03-20', endDate: '2026-04-01' } }, true],
  ['after the last day', { period: { startDate: '2026-03-21', endDate: '2026-04-01' } }, false],
  ['once, within', { once: '2026-03-12' }, true],
  ['once, outside', { once: '2026-03-21' }, false],
])('global schedules that overlap %s', (_, changed, expected) => {
  // A weekly schedule in the same list must not count as a collision.
  const other: HeatPumpSchedule = { ...getPayload(emptyForm, { zones }), SK: 'z' };
  expect(checkGlobalScheduleOverlap({ ...holiday, ...changed }, [other, holiday])).toBe(expected);
  // With its own key given, the stored version of the edited schedule is skipped, so it can't
  // collide with itself.
  expect(checkGlobalScheduleOverlap({ ...holiday, ...changed }, [other, holiday], 'h')).toBe(false);
});

test('a period outlives “on one day only”, which is sent as that day alone', () => {
  // Passes the switch through the form's values and back, merging the result into the draft, so
  // fields that the form doesn't return survive.
  const switched = (draft: typeof holiday, isOnce: string) => ({
    ...draft,
    ...draftOfValues({ ...valuesOfDraft(draft), isOnce }, draft),
  });
  const once = switched(holiday, '1');
  const { startDate } = holiday.period;
  const sent = recordOfDraft(once);
  expect(sent).toMatchObject({ once: startDate, period: { startDate, endDate: startDate } });
  const { timezone } = sent!;
  // The record has a time zone that the draft lacks; once it is added, both must compare as equal.
  expect(getGlobalModeComparableState({ ...once, timezone })).toEqual(getGlobalModeComparableState(sent!));
  // Switching back restores the end on 20 March, although the record for one day ended on the
  // 10th. The draft has to keep the full period for this.
  expect(recordOfDraft(switched(once as typeof holiday, '0'))).toEqual(recordOfDraft(holiday));
});

test('a mode keeps only the temperatures that it knows', () => {
  const command = { machMode: AtwMachMode.HEAT_DHW, tempSelZ1: '21', tempSelZ2: '20', tempSelDhw: '48' };
  // The draft starts with temperatures for both zones and for water, so each mode shows what it
  // drops: hot water alone loses the zones, heating alone loses the water, and a combined mode
  // keeps all three.
  const commandIn = (mode: string) => withMode({ name: 'Draft', command }, mode).command;
  expect(commandIn(AtwMachMode.DHW)).toEqual({ machMode: AtwMachMode.DHW, tempSelDhw: '48' });
  expect(commandIn(AtwMachMode.HEAT)).toEqual({ machMode: AtwMachMode.HEAT, tempSelZ1: '21', tempSelZ2: '20' });
  expect(commandIn(AtwMachMode.COOL_DHW)).toEqual({ ...command, machMode: AtwMachMode.COOL_DHW });
});

/**
 * Lies before the first day of `holiday`, so that a missing value is the only possible problem.
 */
const earlier = new Date('2026-03-01T12:00');
// A second zone needs its own temperature only if the mode heats rooms: hot water alone passes
// with `hasZone2`, while heating with just `tempSelZ1` doesn't.
test.each([
  ['hot water alone', { machMode: AtwMachMode.DHW, tempSelDhw: '48' }, true, undefined],
  ['two zones, one temperature', { machMode: AtwMachMode.HEAT, tempSelZ1: '21' }, true, 'TEMPERATURE_MISSING'],
  ['one zone', { machMode: AtwMachMode.HEAT, tempSelZ1: '21' }, false, undefined],
  ['rooms and water', { machMode: AtwMachMode.HEAT_DHW, tempSelZ1: '21' }, false, 'TEMPERATURE_MISSING'],
  ['no mode', {}, false, 'MODE_MISSING'],
])('what a global schedule lacks: %s', (_, command, hasZone2, problem) => {
  const needs = { hasZone2, hasManualCurve: false };
  expect(globalProblem({ ...holiday, command }, needs, undefined, earlier)).toBe(
    problem && `ATW.GLOBAL_SCHEDULE.${problem}`,
  );
});

test('a schedule that is off stays off when it is edited', () => {
  // A draft without `active` is sent as switched on; only an explicit false keeps it off.
  const activeOf = (active?: boolean) => recordOfDraft({ ...holiday, active })?.active;
  expect([activeOf(false), activeOf(true), activeOf()]).toEqual([false, true, true]);
});

test('a manually shifted curve needs the number of degrees', () => {
  const needs = { hasZone2: false, hasManualCurve: true };
  expect(globalProblem(holiday, needs, undefined, earlier)).toBe('ATW.GLOBAL_SCHEDULE.CURVE_MISSING');
  // The text "0" is a valid shift and must not be taken for a missing one. Empty texts, in
  // contrast, are left out of the record altogether.
  expect(globalProblem({ ...holiday, intensity: { zone1: '0' } }, needs, undefined, earlier)).toBeUndefined();
  expect(recordOfDraft({ ...holiday, intensity: { zone1: '', zone2: '' } })).not.toHaveProperty('intensity');
});

// On the last day, a new schedule must be saved before its start at 08:00, but one that is already
// running can be changed until its end at 10:00. The stored one in the last row is for 21 March,
// so it isn't running yet and the stricter limit applies.
test.each([
  ['new', undefined, '07:59', undefined],
  ['new', undefined, '08:00', 'ATW.GLOBAL_SCHEDULE.OVER'],
  ['running', holiday, '09:59', undefined],
  ['running', holiday, '10:00', 'ATW.GLOBAL_SCHEDULE.OVER'],
  ['later', { ...holiday, once: '2026-03-21' }, '09:59', 'ATW.GLOBAL_SCHEDULE.OVER'],
])('a %s global schedule can be saved until it has nothing more to do', (_, stored, time, problem) => {
  const needs = { hasZone2: false, hasManualCurve: false };
  expect(globalProblem(holiday, needs, stored, new Date(`2026-03-20T${time}`))).toBe(problem);
});

// On this date New York is five hours behind Rome, so 08:00 and 10:00 there are 13:00 and 15:00 in
// Rome. Tokyo is eight hours ahead: at 01:00 in Rome it is 09:00 there, after the start.
test.each([
  ['new', 'America/New_York', '12:59', undefined],
  ['new', 'Asia/Tokyo', '01:00', 'ATW.GLOBAL_SCHEDULE.OVER'],
  ['running', 'America/New_York', '14:59', undefined],
  ['running', 'America/New_York', '15:00', 'ATW.GLOBAL_SCHEDULE.OVER'],
])('in Rome, a %s global schedule of %s is judged by its own clock at %s', (kind, timezone, time, problem) => {
  // Must come before the dates are created, as they are parsed in this zone.
  vi.stubEnv('TZ', 'Europe/Rome');
  const abroad = { ...holiday, timezone };
  const needs = { hasZone2: false, hasManualCurve: false };
  const stored = kind === 'running' ? abroad : undefined;
  expect(globalProblem(abroad, needs, stored, new Date(`2026-03-20T${time}`))).toBe(problem);
});

/**
 * 13 March 2026 is a Friday.
 */
const at = (time: string) => new Date(`2026-03-13T${time}`);
// A slot that starts right now is no longer a coming one: at 06:00 the answer is 18:00. After
// Friday's last start the search passes the empty weekend and reaches Monday. An empty `day`
// stands for today.
test.each([
  ['05:59', '06:00', ''],
  ['06:00', '18:00', ''],
  ['18:00', '07:00', 'Monday'],
])('on a Friday at %s the next slot starts at %s %s', (time, startTime, day) => {
  const friday = [morning, evening].map(({ start, end, temperature }) => ({
    startTime: start,
    endTime: end,
    temperature,
  }));
  const monday = [{ startTime: '07:00', endTime: '08:00', temperature: 20 }];
  const days = [
    { day: 'Monday', timeSlots: monday },
    { day: 'Friday', timeSlots: friday },
  ] as const;
  expect(comingSlotOf({ days }, at(time))).toMatchObject({ startTime, day });
});

// At noon the only slot of the week is over, so the next one is a week away and is named "Friday"
// rather than left empty like a slot of today.
test('a week with a single slot repeats', () => {
  const days = [{ day: 'Friday', timeSlots: [{ startTime: '06:00', endTime: '08:00', temperature: 21 }] }] as const;
  expect(comingSlotOf({ days }, at('12:00'))).toMatchObject({ startTime: '06:00', day: 'Friday' });
  expect(comingSlotOf({ days: [] }, at('12:00'))).toBeUndefined();
});

// 10:59 in Rome is 05:59 in New York, just before Friday's slot. Saturday 03:00 in Rome is still
// Friday 22:00 there, so the next slot is a week off. In Tokyo, Thursday 23:00 in Rome is already
// Friday 07:00, and 16:00 is Friday 00:00, with the slot still to come.
test.each([
  ['America/New_York', '2026-03-13T10:59', ''],
  ['America/New_York', '2026-03-14T03:00', 'Friday'],
  ['Asia/Tokyo', '2026-03-12T23:00', 'Friday'],
  ['Asia/Tokyo', '2026-03-12T16:00', ''],
])('in Rome, the week of %s comes by its own clock at %s', (timezone, time, day) => {
  vi.stubEnv('TZ', 'Europe/Rome');
  const days = [{ day: 'Friday', timeSlots: [{ startTime: '06:00', endTime: '08:00', temperature: 21 }] }] as const;
  expect(comingSlotOf({ days, timezone }, new Date(time))?.day).toBe(day);
});

test('the temperatures of a schedule for the whole pump name its zones as all other pages do', () => {
  const range = { min: 10, max: 30 };
  const ranges = { tempSelZ1: range, tempSelZ2: range, tempSelDhw: range };
  const needs = { hasZone2: true, hasManualCurve: false };
  // The mode is heating alone, so the range for water must not add a third row.
  const [temperatures] = globalSections({ command: { machMode: AtwMachMode.HEAT } }, needs, ranges, zones);
  expect(temperatures?.rows.map(({ titleValues }) => titleValues?.zone)).toEqual(['Ground floor', 'Upstairs']);
});
