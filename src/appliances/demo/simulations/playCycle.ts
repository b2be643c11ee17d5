import { concat, concatMap, ignoreElements, map, NEVER, takeWhile, timer, type Observable } from 'rxjs';
import type { DemoMessage } from '@/appliances/live/model/MqttEvent';
import { MachineMode } from '@/appliances/model/machineModes';
import { DEMO_MINUTES, MINUTE_MS, type Cycle } from './cycles';
import type { DemoRun, Values } from './DemoRun';
import { cycleActivityEnd, statusChange } from './messages';

const STEP_MS = 400;

/** One message after the other, each made when it's due. */
export const inSteps = (messages: readonly (() => DemoMessage)[]): Observable<DemoMessage> =>
  concat(...messages.map((make) => timer(STEP_MS).pipe(map(make))));

export const wait = (minutes: number): Observable<never> => timer(minutes * MINUTE_MS).pipe(ignoreElements());

/** A message each minute, and the closing ones when the time is over or `isDone` says so. */
export function countDown(
  minutes: number,
  tick: (minutesLeft: number) => DemoMessage,
  closing: () => DemoMessage[],
  isDone: (minutesLeft: number) => boolean = () => false,
): Observable<DemoMessage> {
  const isOver = (left: number) => left <= 0 || isDone(left);
  return timer(MINUTE_MS, MINUTE_MS).pipe(
    map((passed) => minutes - 1 - passed),
    takeWhile((left) => !isOver(left), true),
    concatMap((left) => (isOver(left) ? [tick(left), ...closing()] : [tick(left)])),
  );
}

const runDown = (cycle: Cycle, run: DemoRun, minutes: number) =>
  countDown(
    minutes,
    (left) =>
      statusChange(run, '8672', { remainingTimeMM: String(left), ...cycle.tick?.(run, left) }, cycle.typeCode, {
        remainingTimeMM: String(left + 1),
      }),
    () => [cycleActivityEnd(run, cycle.typeCode)],
    (left) => cycle.isDone?.(run, left) ?? false,
  );

export const startCycle = (cycle: Cycle) => (run: DemoRun) =>
  concat(wait(Number(run.parameters.delayTime) || 0), inSteps(cycle.opening(run)), runDown(cycle, run, DEMO_MINUTES));

const changeMode = (machMode: string, { typeCode }: Cycle, run: DemoRun, others: Values = {}) =>
  inSteps([() => statusChange(run, '8654', { machMode, ...others }, typeCode)]);

/** A paused program waits until it's resumed or stopped. */
export const pauseCycle = (cycle: Cycle, run: DemoRun) => concat(changeMode(MachineMode.PAUSE_MODE, cycle, run), NEVER);

export const resumeCycle = (cycle: Cycle, run: DemoRun, minutesLeft: number) =>
  concat(changeMode(MachineMode.EXECUTION_MODE, cycle, run), runDown(cycle, run, minutesLeft));

export const stopCycle = (cycle: Cycle, run: DemoRun) =>
  concat(
    changeMode(MachineMode.SELECTION_MODE, cycle, run, { prPhase: '0', remainingTimeMM: '0' }),
    inSteps([() => cycleActivityEnd(run, cycle.typeCode)]),
  );
