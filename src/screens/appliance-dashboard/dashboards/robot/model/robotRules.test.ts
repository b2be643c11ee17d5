/*
 * Checks the robot's rules as pure functions, without rendering anything: which view a phase and
 * fault give, how days and rooms are chosen, when a season is over, and what a program or a report
 * passes on. Most cases are tables of inputs with their expected results.
 */
import { expect, test } from 'vitest';
import type { Phase } from '@/appliances/model/phases/Phase';
import { robots } from '@/appliances/catalogue/families/cleaners';
import { RobotFrequency } from '@/scheduling/model/frequency';
import { infoRows, repeatOf } from '../history/model/reportFacts';
import { pressed, withFrequency } from '../schedule/model/choose';
import { formOf } from '../schedule/model/RobotSchedule';
import { seasonProblem } from '../schedule/model/seasonProblem';
import { optionsOf } from './cleaningOptions';
import { robotViewOf } from './robotViews';

const title = (name: string) => `ROBOT_CMD&CTRL.PHASE_${name}.TITLE`;

// Each row has a phase, a fault code, the title and the buttons in their order. A button is
// written as its action, then the value of returnToBase, '?' if it asks first, '-' if it's always
// off and '~' if it's off while sending. So 'backToDock1?' sends '1' after a confirmation. RINSE
// is a phase without a robot view, and falls back like undefined.
test.each<[Phase | undefined, string, string, string]>([
  ['PAUSE', '00', title('PAUSE'), 'resumeProgram backToDock1? stopProgram?'],
  ['CLEANING', '00', title('CLEANING'), 'backToDock1? stopProgram?'],
  ['STARTING_PROGRAM', '00', 'WASHING_CMD&CTRL.PHASE_STARTING_PROGRAM.TITLE', 'backToDock1? stopProgram?'],
  ['CLEANING', '04', 'RVC.MODE.ERROR', 'scheduleProgram- startProgram-'],
  ['CHARGING', '00', title('CHARGING'), 'scheduleProgram startProgram'],
  ['STANDBY', '00', title('READY'), 'startProgram~ scheduleProgram backToDock1?'],
  ['BACK_TO_DOCK', '00', title('BACK_DOCK'), 'backToDock0'],
  ['ERROR', '00', title('ERROR'), 'scheduleProgram- startProgram-'],
  ['RINSE', '00', title('NOTCONNECTED'), 'scheduleProgram- startProgram-'],
  [undefined, '00', title('NOTCONNECTED'), 'scheduleProgram- startProgram-'],
])('%s with the fault %s: %s', (phase, errorCode, name, buttons) => {
  const view = robotViewOf(phase, errorCode);
  const told = view.buttons.map(
    ({ action, parameters, asks, isOff }) =>
      `${action}${parameters?.returnToBase ?? ''}${asks ? '?' : ''}${isOff ? { always: '-', whileSending: '~' }[isOff] : ''}`,
  );
  expect([view.title, told.join(' ')]).toEqual([name, buttons]);
});

test('a single cleaning has one day, and one room or the whole home, and a new rhythm begins without days', () => {
  const { ONE_TIME, ON_DAYS } = RobotFrequency;
  // Day 5 is pressed each time. For a single cleaning it replaces the earlier choice, and pressing
  // it again doesn't clear it.
  expect([[], [3], [5]].map((chosen) => pressed(chosen, 5, ONE_TIME))).toEqual([[5], [5], [5]]);
  // On days, a press toggles: 5 is added to [3], and removed from [5].
  expect([[], [3], [5]].map((chosen) => pressed(chosen, 5, ON_DAYS))).toEqual([[5], [3, 5], []]);
  const form = { frequency: ON_DAYS, days: [0, 2], rooms: [1, 4] };
  // Choosing the same rhythm again must not clear the form.
  expect(withFrequency(form, ON_DAYS)).toEqual(form);
  // Two rooms don't fit a single cleaning, so the choice is emptied. One room, as below, is kept.
  expect(withFrequency(form, ONE_TIME)).toEqual({ frequency: ONE_TIME, days: [], rooms: [] });
  expect(withFrequency({ ...form, rooms: [4] }, ONE_TIME).rooms).toEqual([4]);
});

test('a schedule without a named rhythm runs on days, unless it was stored for once', () => {
  const { ONE_TIME, ON_DAYS } = RobotFrequency;
  // Two schedules without any rhythm, then one with the stored value 'once', then one with a named
  // rhythm.
  const items = [undefined, { programName: 'PROGRAMS.RVC.AUTO' }, { frequency: 'once' }, { frequencyName: ONE_TIME }];
  expect(items.map((item) => formOf(item).frequency)).toEqual([ON_DAYS, ON_DAYS, ONE_TIME, ONE_TIME]);
});

/**
 * Days count from Monday as 0.
 */
const [WEDNESDAY, FRIDAY] = [2, 4];
// The current time is noon on a Wednesday. A start at 13:00 still fits into today, but one at
// 11:00 has to wait a week, and an end on the Tuesday before comes too early. The end date itself
// still counts, even if it's also the first day. An empty end date means no end.
test.each([
  ['today, later', [WEDNESDAY], '13:00', '', '2026-03-11', false],
  ['today, too late', [WEDNESDAY], '11:00', '', '2026-03-11', true],
  ['the day before the next one', [WEDNESDAY], '11:00', '', '2026-03-17', true],
  ['at midnight of its first day', [FRIDAY], '00:00', '2026-03-20', '2026-03-20', false],
  ['without an end', [WEDNESDAY], '11:00', '', '', false],
])('a seasonal schedule that ends %s', (_, days, startTime, startDate, endDate, neverRuns) => {
  const season = { frequency: RobotFrequency.ON_DAYS, days, startTime, startDate, endDate };
  expect(seasonProblem(season, new Date('2026-03-11T12:00'))).toBe(neverRuns ? 'RVC.SCHEDULE.OVER' : undefined);
});

test('a program fixes some options, and leaves the others as the robot keeps them', () => {
  const programs = robots.robot.programs({});
  const reported = (parNewVal: string) => ({ parNewVal, lastUpdate: '' });
  // The robot's own settings differ from each other, so a value that comes from the program
  // instead can be noticed.
  const kept = { powerMode: reported('3'), edgeStatus: reported('0'), fullAndGo: reported('1') };
  const of = (name: string) => optionsOf(programs[`PROGRAMS.RVC.${name}`], kept);
  // AUTO takes over all three settings. EDGES turns edgeStatus on although the robot has '0', and
  // SPOT ends with fullAndGo off although the robot has '1'.
  expect(of('AUTO')).toEqual({ powerMode: '3', edgeStatus: false, fullAndGo: true });
  expect(of('EDGES')).toEqual({ powerMode: '3', edgeStatus: true, fullAndGo: true });
  expect(of('SPOT')).toEqual({ powerMode: '3', edgeStatus: false, fullAndGo: false });
});

test('a cleaning is repeated, and said to be of the whole home, only if its report tells so', () => {
  const programName = 'PROGRAMS.RVC.AUTO';
  // Returns the text of the rooms row and the rooms to repeat, which have to be present or missing
  // together.
  const told = (parameters?: { rooms?: string }) => {
    const report = { programName, parameters };
    const rooms = infoRows(report, new Date()).find((row) => row.title === 'RVC.SCHEDULE.ROOMS');
    return [rooms?.text, repeatOf(report)?.rooms];
  };
  expect([{ rooms: 'all' }, { rooms: '1' }, {}, undefined].map(told)).toEqual([
    ['Rooms label', 'all'],
    ['Kitchen', '1'],
    [undefined, undefined],
    [undefined, undefined],
  ]);
});
