/*
 * Runs the robot's features from the store through to a test cloud and back. Actions are
 * dispatched to a real store, while `control` steers the cloud: it moves the clock, delays or
 * fails requests, and lists the commands received. The tests share the store, the account and the
 * robots collected in `beforeAll`, so state such as the active robot carries over from one test to
 * the next.
 */
import type { Action } from '@reduxjs/toolkit';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { isoDay, weekdayOf } from '@/app/core/dates';
import { sendChange } from '@/app/frame/sendChange';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { MqttService } from '@/appliances/live/MqttService';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { whenProgramsHaveCome } from '@/appliances/start/whenProgramsHaveCome';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { RobotFrequency } from '@/scheduling/model/frequency';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { sendMenuCommand } from '../../menus/power';
import { useRobotCommands } from './dashboard/useRobotCommands';
import { RobotDirection } from './drive/model/RobotDirection';
import { formOf, type RobotSchedule } from './schedule/model/RobotSchedule';
import { robotSlice } from './state/robotSlice';

const world = withCloud();
const state = () => world.store.getState();
const send = (action: Action) => void world.store.dispatch(action);
const { actions, selectors } = robotSlice;
const until = vi.waitFor;

const { control } = world;

/**
 * Still empty when the tests are declared, so they read it inside their bodies.
 */
const robots: string[] = [];
const open = (robot: string) => send(appliancesSlice.actions.setActiveApplianceId(robot));

beforeAll(async () => {
  // Added before the app retrieves its appliances, because several tests need a second robot.
  await control('appliances', { email: world.cloud.email, model: 'RVC' });
  send(appliancesSlice.actions.retrieveAppliances());
  const isRobot = ({ type }: { type: string }) => type === 'RVC';
  const all = await control<{ type: string; macAddress: string }[]>(`appliances?email=${world.cloud.email}`);
  robots.push(...all.filter(isRobot).map(({ macAddress }) => macAddress));
  // The dispatch doesn't wait for the answer, so the store is polled until it contains all robots
  // of the account.
  await until(() =>
    expect(Object.keys(appliancesSlice.selectors.getAppliances(state()))).toEqual(expect.arrayContaining(robots)),
  );
});

/**
 * Waits for the outcome and insists on success, so the lines after a change can read the store
 * without polling.
 */
async function change(action: Action) {
  expect(await world.store.dispatch(sendChange(action))).toBe(true);
}

/** The parameters of the robot's starts within so many days. */
async function startsIn(days: number, robot: string) {
  type Received = { macAddress: string; command: { commandName: string; parameters: object } };
  // Marks where the new commands begin, so that those from before the clock was moved aren't
  // counted.
  const before = (await control<Received[]>('commands')).length;
  // The clock is moved in minutes, so 9 days are 12,960.
  await control('clock', { minutes: days * 1440 });
  const sent = (await control<Received[]>('commands')).slice(before);
  return sent
    .filter(({ macAddress, command }) => macAddress === robot && command.commandName === 'startProgram')
    .map(({ command }) => command.parameters);
}

test('a plan starts in its weeks, with its rooms and power, and never shows under another robot', async () => {
  const [robot = '', other = ''] = robots;
  open(robot);
  // The cloud's clock decides when a plan starts, and `startsIn` moves it, so the dates are
  // counted from there and not from the system's time.
  const now = new Date((await control<{ now: string }>('clock')).now);
  const inDays = (days: number) => new Date(now.getTime() + days * 86_400_000);
  // Due at noon on tomorrow's weekday in every second week, from tomorrow until the twentieth day.
  // `formOf(undefined)` fills in the remaining fields.
  const plan: RobotSchedule = {
    ...formOf(undefined),
    programName: 'PROGRAMS.RVC.AUTO',
    options: { powerMode: '3', edgeStatus: true, fullAndGo: false },
    rooms: [1, 4],
    frequency: RobotFrequency.ON_DAYS,
    days: [weekdayOf(inDays(1))],
    hours: 12,
    minutes: 0,
    weeks: 'RVC.SCHEDULE_DRAWER_WEEKS.EVERY_SECOND',
    startDate: isoDay(inDays(1)),
    endDate: isoDay(inDays(20)),
    isActive: true,
  };
  await change(actions.sendProgramSchedule(plan));
  // The plan's id isn't known before it has been stored, so its end date identifies it.
  const mine = () =>
    scheduleSlice.selectors.scheduledPrograms(state()).filter(({ endDate }) => endDate === plan.endDate);
  const [stored] = mine();
  expect(formOf(stored)).toMatchObject({ rooms: [1, 4], weeks: plan.weeks, days: plan.days, startTime: '12:00' });
  // The selector depends on the active robot, so the plan has to vanish here and come back below.
  open(other);
  expect(mine()).toEqual([]);
  open(robot);
  expect(mine()).toHaveLength(1);

  // A week later it rests.
  const start = expect.objectContaining({ powerMode: '3', edgeStatus: '1', fullAndGo: '0', rooms: '1,4' });
  // Nine days include day 1, when the plan starts, and day 8, which has the same weekday but lies
  // in the week between. Day 15 would be the next start, so exactly one is expected. The options
  // arrive as '1' and '0', the rooms as "1,4".
  expect(await startsIn(9, robot)).toEqual([start]);

  // With the stored id the action changes the existing plan. What the form calls `isActive` is
  // `active` in the stored one.
  await change(actions.sendProgramSchedule({ ...plan, id: stored!.id, endDate: '', isActive: false }));
  expect(scheduleSlice.selectors.scheduledPrograms(state())).toContainEqual(
    expect.objectContaining({ id: stored!.id, endDate: '', active: false }),
  );
  await change(actions.deleteScheduledProgram(stored!.id));
  expect(scheduleSlice.selectors.scheduledPrograms(state()).map(({ id }) => id)).not.toContain(stored!.id);
});

test('the history comes page by page, and a late page is not taken for that of another robot', async () => {
  const [robot = '', other = ''] = robots;
  open(robot);
  const reports = () => selectors.getHistoryOf(state(), robot)?.reports ?? [];
  // A service may leave out what a cleaning's id is, and what their list is called.
  await control('dialect', {});
  // Registered before the first expectation, so the dialect is switched off again even if the test
  // fails.
  onTestFinished(() => control('dialect', { isOn: false }));
  send(actions.getHistoricalCleaningReports({ limit: 5 }));
  await until(() => expect(reports()).toHaveLength(5));
  // The key that came with the first page asks for the second. A request without it reads the
  // newest page again, as happens further down.
  const { lastEvaluatedKey } = selectors.getHistoryOf(state(), robot)!;
  send(actions.getHistoricalCleaningReports({ limit: 5, lastEvaluatedKey }));
  // Counts distinct start times, because ten reports could also be the same five twice.
  await until(() => expect(new Set(reports().map(({ startedAt }) => startedAt)).size).toBe(10));
  send(actions.getHistoricalCleaningReports({ limit: 5 }));
  await until(() => expect(selectors.getIsReadingHistory(state())).toBe(false));
  // Reading the first page again must neither add its five reports a second time nor drop the five
  // older ones.
  expect(reports()).toHaveLength(10);

  // The delay leaves time to open the other robot while the page is still on its way.
  await control('faults', { path: 'cleaning-history', delayMs: 300 });
  send(actions.getHistoricalCleaningReports({ limit: 5 }));
  open(other);
  await until(() => expect(selectors.getIsReadingHistory(state())).toBe(false));
  // The late page belongs to the robot that it was requested for, so that one still has ten
  // reports and the other has no history at all.
  expect([reports().length, selectors.getHistoryOf(state(), other)]).toEqual([10, undefined]);

  await control('faults', { path: 'cleaning-history', status: 500 });
  send(actions.getHistoricalCleaningReports({ limit: 5 }));
  await until(() => expect(selectors.getHasHistoryFailed(state())).toBe(true));
});

test('a cleaning is written down when the robot is back', async () => {
  const [, robot = ''] = robots;
  open(robot);
  const headers = (await control<{ headers: Record<string, string> }>('sessions', { email: world.cloud.email }))
    .headers;
  // Talks to the cloud directly and not through the store, so the app learns of this cleaning only
  // by reading the history.
  const tell = (command: object) =>
    fetch(`${world.cloud.url}/api/commands/send`, {
      method: 'POST',
      headers,
      body: JSON.stringify({ macAddress: robot, ...command }),
    });
  // Speeds up the simulated robot, so that it's back before the polling below gives up.
  await control('speed', { factor: 6000 });
  await tell({ commandName: 'startProgram', programName: 'PROGRAMS.RVC.SPOT', parameters: { powerMode: '1' } });
  await tell({ commandName: 'setParameters', parameters: { returnToBase: '1' } });
  const last = () => selectors.getHistoryOf(state(), robot)?.reports[0];
  // Each attempt requests the newest report again, since it's complete only after the robot's
  // return. The dispatch doesn't wait, so an expectation usually sees the answer to an earlier
  // attempt. The program and its power mode make sure that it's the cleaning started above.
  await until(() => {
    send(actions.getHistoricalCleaningReports({ limit: 1 }));
    expect(last()).toMatchObject({
      programName: 'PROGRAMS.RVC.SPOT',
      isComplete: true,
      parameters: { powerMode: '1' },
    });
  });
});

test('a steered robot also stops if the connection has broken unnoticed, but a later command isn’t cancelled', async () => {
  const [macAddress = ''] = robots;
  const steer = (direction: RobotDirection) => send(actions.steer({ macAddress, direction }));
  // Asks the cloud for the direction, so it proves that the command has arrived and not just that
  // the app has sent it.
  const goes = (direction: RobotDirection) =>
    until(async () => {
      const all = await control<{ macAddress: string; status: object }[]>(`appliances?email=${world.cloud.email}`);
      expect(all.find((one) => one.macAddress === macAddress)?.status).toMatchObject({ directionControl: direction });
    });
  // The first command needs a live connection, as the test is about losing one that has worked.
  await until(() => expect(liveSlice.selectors.isLive(state())).toBe(true));
  steer(RobotDirection.AHEAD);
  await goes(RobotDirection.AHEAD);

  // Publishing and pinging now do nothing, yet raise no error and close nothing, so the app still
  // takes the connection for a live one. The stop has to reach the robot all the same.
  const dead = MqttService.getInstance().device!;
  dead.publish = () => dead;
  dead.sendPing = () => {};
  steer(RobotDirection.STOP);
  await goes(RobotDirection.STOP);

  // The steering is still on record after the stop has arrived. Sending the robot back to its base
  // has to clear it at once, so that nothing left over from steering can cancel the new command.
  expect(selectors.getSteering(state())).toBeDefined();
  world.store.dispatch(sendMenuCommand(macAddress, { returnToBase: '1' }));
  expect(selectors.getSteering(state())).toBeUndefined();
});

test('a cleaning starts with the suction that was just chosen', async () => {
  const [, macAddress = ''] = robots;
  open(macAddress);
  await whenProgramsHaveCome(macAddress);
  // Without an answer from the robot the new suction stays unconfirmed, so the start has to take
  // '3' from the pending choice and not from a reported value.
  await control(`appliances/${macAddress}/answers`, { answers: 'silent' });
  send(appliancesSlice.actions.chooseSetting({ id: 'suction', macAddress, name: 'powerMode', value: '3' }));
  // `valueOnce` gets the hook's result without a page, so the start runs just as the dashboard
  // would trigger it.
  valueOnce(world.store, () => useRobotCommands('PROGRAMS.RVC.AUTO')).act('startProgram');
  await until(() =>
    expect(appliancesSlice.selectors.getLastRunCommandOf(state(), macAddress)).toMatchObject({
      commandName: 'startProgram',
      parameters: { powerMode: '3' },
    }),
  );
});
