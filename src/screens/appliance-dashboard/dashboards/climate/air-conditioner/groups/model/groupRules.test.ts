/*
 * Checks the pure rules for groups: their status and summary, membership, schedules and the card.
 * The functions get plain records and, where time matters, a fixed `now`, so the results don't
 * depend on the day of the run. Expected texts are the English ones, with times formatted by
 * `timeText` as in the code under test.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { timeText } from '@/app/core/dates';
import { addTexts } from '@/app/core/translate';
import appTexts from '@/generated/texts/app.en.json';
import type { GroupSchedule } from '@/services/model/records/schedules';
import { getAcGroupCard, getParamCard } from './groupCard';
import { comingRuns, getSubtitleForRunningCycleWithEnd, isScheduleActive, runsSinceMorning } from './groupSchedules';
import { formatRemappedAcs, groupStatusOf, stateInfoOf, type MemberState } from './groupState';
import { getWorkingAppliances, isOwnedBy, proposedGroupName } from './membership';

// The expectations compare translated texts, so the texts have to be loaded before the first test.
beforeAll(() => addTexts(appTexts));

const COOL = 'PROGRAMS.AC.IOT_COOL';
const HEAT = 'PROGRAMS.AC.IOT_HEAT';

// The rows pin the order of the checks: offline members are ignored, one member in the group
// outweighs a fault, and a fault outweighs a unit that runs alone. All rows have a schedule, yet
// it decides only the last one, where nothing runs or fails.
test.each<[MemberState[], string]>([
  [['OFFLINE', 'OFFLINE'], 'NOT_CONNECTED'],
  [['ERROR', 'OFFLINE'], 'ERROR'],
  [['IN_GROUP', 'ERROR', 'OFFLINE'], 'WORKING'],
  [['ALONE', 'ERROR'], 'IRREGULARITY'],
  [['ALONE', 'OFF'], 'ACTIVE'],
  [['OFF', 'OFFLINE'], 'SCHEDULED'],
])('a group of %j that has a schedule is %s', (members, status) => {
  expect(groupStatusOf(members, { isScheduled: true })).toBe(status);
});

test('the summary begins with what matters most and ends with what is offline', () => {
  // `IN_GROUP` is ranked first as the given key, `OFFLINE` last, and the zero for `ALONE` is
  // dropped.
  expect(formatRemappedAcs({ OFFLINE: 2, OFF: 1, ALONE: 0, IN_GROUP: 1 }, 'IN_GROUP')).toBe(
    '1 unit working in the group, 1 unit off, 2 units offline',
  );
  // The fault comes first in the summary although the running unit is first in the list, and it
  // also displaces the plan "Ends today".
  expect(stateInfoOf('WORKING', ['IN_GROUP', 'ERROR'], { activity: '', plan: 'Ends today' })).toMatchObject({
    subtitle: '1 unit with a fault, 1 unit working in the group',
    onPress: 'troubleshooting',
  });
});

test('members are found by their address in an entry, and a blank status is none', () => {
  const units = { 'aa-01': { nickName: 'Hall' }, 'aa-02': { nickName: 'Attic' }, 'aa-03': {} };
  const entries = [{ status: 'ACTIVE' }, { PK: 'x#aa-02', status: '' }, { PK: 'x#aa-01', status: 'ACTIVE' }];
  // The result follows the order of `units`, not that of the entries. The entry without a `PK` and
  // the unit without an entry are both left out.
  expect(getWorkingAppliances(entries, units).map(({ name, status }) => [name, status])).toEqual([
    ['Hall', 'ACTIVE'],
    ['Attic', 'INACTIVE'],
  ]);
  expect(getWorkingAppliances(undefined, units)).toEqual([]);
});

test('only a known owner can select a unit, and a suggested name is not in use', () => {
  expect(['me', 'you', '', null].map((id) => isOwnedBy({ PK: 'user#me' }, id))).toEqual([true, false, false, false]);
  // The suggestion isn't the lowest free number, which would be "Group 1".
  expect(proposedGroupName([{ id: 'g', name: 'Group 2', appliances: [] }])).toBe('Group 3');
});

describe('schedules', () => {
  // Months count from zero, so this is 13 March 2026 at 17:00. The daily schedule below is in the
  // middle of its run from 00:30 to 18:00.
  const now = new Date(2026, 2, 13, 17);
  const daily: GroupSchedule = {
    isActive: true,
    frequency: 'daily',
    days: [0, 1, 2, 3, 4, 5, 6],
    start: '00:30',
    end: '18:00',
    dateISOstart: new Date(2026, 2, 1, 0, 30).toISOString(),
    command: { programName: COOL, tempSel: '24' },
  };

  test('a repeating one counts by its next run, and one that is over not at all', () => {
    const tonight = { ...daily, start: '22:00' };
    const over = [
      { ...daily, frequency: 'once' },
      { ...daily, isActive: false },
    ];
    // Taken directly, the schedule has its first day, 1 March, as its start and so counts as over.
    // `comingRuns` replaces that day by the next run before it asks.
    expect(isScheduleActive(daily, now)).toBe(false);
    // A run is dropped only if each entry of `holidays` rules it out: with one undefined entry
    // tonight's run remains, with two absences it doesn't.
    const away = { isActive: true, dateISOstart: now.toISOString(), dateISOend: '2099-01-01' };
    expect(
      [
        [away, undefined],
        [away, away],
      ].map(
        (holidays) =>
          comingRuns(
            [{ ...tonight, frequency: 'once', dateISOstart: new Date(2026, 2, 13, 22).toISOString() }],
            now,
            holidays,
          ).length,
      ),
    ).toEqual([1, 0]);
    // Today's 00:30 has passed, so the daily schedule moves to 14 March and comes after tonight's
    // run, although it was passed first.
    expect(comingRuns([daily, ...over, tonight], now).map(({ dateISOstart }) => new Date(dateISOstart))).toEqual([
      new Date(2026, 2, 13, 22),
      new Date(2026, 2, 14, 0, 30),
    ]);
  });

  test.each([
    ['WORKING', COOL, '17:00', `Ends today at ${timeText('18:00')}`],
    ['WORKING', HEAT, '17:00', undefined],
    ['WORKING', COOL, '18:00', undefined],
    ['READY', COOL, '17:00', undefined],
    ['SCHEDULED', HEAT, '17:00', `From ${timeText('00:30')} to ${timeText('18:00')}`],
  ] as const)('a %s group with %s at %s says %s', (status, program, time, subtitle) => {
    // `runsSinceMorning` counts from midnight, so the run that began at 00:30 is still found at
    // 17:00. At 18:00 it no longer is, as the end has to be later than the time. A running group
    // also needs the schedule's program to match, while a waiting one shows the times whatever its
    // program.
    expect(getSubtitleForRunningCycleWithEnd(runsSinceMorning([daily], now), time, program, status, now)).toBe(
      subtitle,
    );
  });

  test('the card of a waiting group shows the next schedule', () => {
    const command = { programName: 'PROGRAMS.AC.IOT_SIMPLE_START' };
    // A simple start has no details to edit, so editing is disabled. Once the scheduled program
    // takes its place on the card, editing is possible again.
    expect(getAcGroupCard({ command, status: 'WORKING', nextSchedule: daily })).toMatchObject({
      editDisabled: true,
      bluCard: true,
    });
    expect(getAcGroupCard({ command, status: 'SCHEDULED', nextSchedule: daily })).toMatchObject({
      title: 'Cool',
      data: [{ name: 'TEMPERATURE', val: '24' }],
      editDisabled: false,
      bluCard: false,
    });
    // Values of "0" and empty ones get no row.
    expect(getParamCard({ windSpeed: '0', muteStatus: '1', tempSel: '' })).toEqual([{ name: 'SILENT', val: '1' }]);
  });
});
