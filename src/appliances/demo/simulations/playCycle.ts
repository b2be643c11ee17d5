/*
 * Builds the streams of simulated messages that play a demo program from its start, delayed or
 * not, to its end. One helper spaces out single messages, the other counts minutes down and adds
 * closing messages to the last tick. A start joins waiting, opening and run-down with concat, so a
 * phase begins only when the one before it has completed.
 */
import { concat, concatMap, EMPTY, map, NEVER, takeWhile, timer, type Observable } from 'rxjs';
import type { DemoMessage } from '@/appliances/live/model/MqttEvent';
import { MachineMode } from '@/appliances/model/machineModes';
import { DEMO_MINUTE_MS, type Cycle } from './cycles';
import type { DemoRun, Values } from './DemoRun';
import { cycleActivityEnd, statusChange } from './messages';

/**
 * The wait precedes every message, also the first: three messages come 400, 800 and 1200 ms after
 * subscribing.
 */
const STEP_MS = 400;

/** Emits the messages one after the other. Each is created when it's due. */
export const inSteps = (messages: readonly (() => DemoMessage)[]): Observable<DemoMessage> =>
  concat(...messages.map((make) => timer(STEP_MS).pipe(map(make))));

/** Emits a message each minute, and the final ones when the time is over or `isDone` returns true. */
export function countDown(
  minutes: number,
  tick: (minutesLeft: number) => DemoMessage,
  closing: () => DemoMessage[],
  isDone: (minutesLeft: number) => boolean = () => false,
): Observable<DemoMessage> {
  const isOver = (left: number) => left <= 0 || isDone(left);
  // The first tick comes after a full demo minute, with `passed` at 0, so 3 minutes give 2, 1, 0.
  // The inclusive `takeWhile` lets the final value through, which is needed because the closing
  // messages are attached to it.
  return timer(DEMO_MINUTE_MS, DEMO_MINUTE_MS).pipe(
    map((passed) => minutes - 1 - passed),
    takeWhile((left) => !isOver(left), true),
    concatMap((left) => (isOver(left) ? [tick(left), ...closing()] : [tick(left)])),
  );
}

const runDown = (cycle: Cycle, run: DemoRun, minutes: number) =>
  countDown(
    minutes,
    (left) => statusChange(run, '8672', { remainingTimeMM: String(left), ...cycle.tick?.(run, left) }, cycle.typeCode),
    () => [cycleActivityEnd(run, cycle.typeCode)],
    (left) => cycle.isDone?.(run, left) ?? false,
  );

const changeMode = (machMode: string, { typeCode }: Cycle, run: DemoRun, others: Values = {}) =>
  inSteps([() => statusChange(run, '8654', { machMode, ...others }, typeCode)]);

/** A delayed program says that it waits, and for how long yet. */
function waitForStart(cycle: Cycle, run: DemoRun) {
  const { delayTime, prCode, prPosition } = run.parameters;
  // A missing delay becomes NaN, which also fails this comparison, so the program goes straight to
  // its opening messages.
  if (!(Number(delayTime) > 0)) return EMPTY;
  const waiting = { prPhase: '0', prCode, prPosition, delayTime, remainingTimeMM: String(run.minutes) };
  const tick = (left: number) => statusChange(run, '8672', { delayTime: String(left) }, cycle.typeCode);
  return concat(
    changeMode(MachineMode.DELAY_START_EXECUTION_MODE, cycle, run, waiting),
    countDown(Number(delayTime), tick, () => []),
  );
}

export const startCycle = (cycle: Cycle) => (run: DemoRun) =>
  concat(waitForStart(cycle, run), inSteps(cycle.opening(run)), runDown(cycle, run, run.minutes));

/** A paused program waits until it's resumed or stopped. */
export const pauseCycle = (cycle: Cycle, run: DemoRun) => concat(changeMode(MachineMode.PAUSE_MODE, cycle, run), NEVER);

/**
 * Counts on from the minutes that were left, without repeating the wait or the opening messages.
 */
export const resumeCycle = (cycle: Cycle, run: DemoRun, minutesLeft: number) =>
  concat(changeMode(MachineMode.EXECUTION_MODE, cycle, run), runDown(cycle, run, minutesLeft));

export const reportReady = (cycle: Cycle, run: DemoRun) =>
  changeMode(MachineMode.SELECTION_MODE, cycle, run, { prPhase: '0', remainingTimeMM: '0', delayTime: '0' });

export const stopCycle = (cycle: Cycle, run: DemoRun) =>
  concat(reportReady(cycle, run), inSteps([() => cycleActivityEnd(run, cycle.typeCode)]));
