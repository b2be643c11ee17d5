import { concat, map, timer, type Observable } from 'rxjs';
import type { DemoMessage } from '@/appliances/live/model/MqttEvent';
import { readValues } from '../../catalogue/readValues';
import { DEMO_MINUTES, DEMO_MINUTE_MS } from './cycles';
import { obeyAsTv } from '../../model/tvObedience';
import type { DemoRun, Values } from './DemoRun';
import { cookingAt, minutesOf, ofZone, setsLimit, stepsOf, switchedOff, zoneOf } from './hobZones';
import { cycleActivityEnd, cycleStatus, statusChange } from './messages';
import { countDown, inSteps } from './playCycle';

const report = (run: DemoRun, values: Values) => inSteps([() => statusChange(run, '8654', values)]);

/** The appliance accepts the command and reports the new values. */
export const obey = (run: DemoRun) => report(run, run.parameters);

/** The values that are known when a message is due, which earlier messages may have changed. */
function statusOf({ appliance, reported }: DemoRun): Record<string, string> {
  const atFirst = Object.entries(appliance.lastShadow?.parameters ?? {}).map(([name, value]) => [
    name,
    value?.parNewVal ?? '',
  ]);
  return { ...Object.fromEntries(atFirst), ...Object.fromEntries(reported) };
}

/** A TV reports the result of a key, not the key. */
export const pressTvKey = (run: DemoRun) =>
  inSteps([() => statusChange(run, '8654', obeyAsTv(run.parameters as Record<string, string>, statusOf(run)))]);

/** The appliance returns to these values. */
export const restAt = (values: string) => (run: DemoRun) => report(run, readValues(values));

/** The defaults of an air conditioner for values that the command doesn't contain. */
const usualClimate = readValues('windDirectionHorizontal=2 windDirectionVertical=5 windSpeed=1 tempSel=22');

export function startClimate(run: DemoRun) {
  const machMode = run.appliance.lastShadow?.parameters?.machMode?.parNewVal ?? '0';
  const values = { ...usualClimate, machMode, ...run.parameters, onOffStatus: '1' };
  return inSteps([
    () => cycleStatus(run, 'CYCLEACTIVITYSTART', values),
    () => cycleStatus(run, 'STATUS_CHANGE', values),
  ]);
}

/** A hood counts its delay down, and then stops its fan. */
export function runDelay(run: DemoRun): Observable<DemoMessage> {
  const say = (values: Values) => statusChange(run, '8654', values);
  const closing = () => [say({ delayTimeStatus: '0', windSpeed: '0' })];
  const counting = countDown(Number(run.parameters.delayTime), (left) => say({ delayTime: String(left) }), closing);
  return concat(obey(run), counting);
}

/** Minutes of a purifier's diffuser session, by its level. A custom one has its own length. */
const sessionMinutes: Values = { 1: '60', 2: '60', 3: '30' };

export function runAromaSession(run: DemoRun): Observable<DemoMessage> {
  const { aromaStatus = '', aromaDuration } = run.parameters;
  const minutes = Number(sessionMinutes[aromaStatus] ?? aromaDuration) || DEMO_MINUTES;
  const tick = (left: number) => statusChange(run, '8654', { aromaTimeLeft: String(left) });
  return concat(
    report(run, { ...run.parameters, aromaTimeLeft: String(minutes) }),
    countDown(minutes, tick, () => [statusChange(run, '8654', { aromaStatus: '0' })]),
  );
}

/** A robot finds its way back, and charges. */
export const returnToDock = (run: DemoRun): Observable<DemoMessage> =>
  concat(
    obey(run),
    timer(5 * DEMO_MINUTE_MS).pipe(map(() => statusChange(run, '8654', { machMode: '5', returnToBase: '0' }))),
  );

/** Minutes for which a zone is still hot. */
const HOT_MINUTES = 8;

/** A zone of a hob goes through the phases of its program, and then cools down. */
export function cookOnZone(run: DemoRun): Observable<DemoMessage> {
  const { prCode, sensorAlgoId = '0', powerManagement } = run.parameters;
  if (setsLimit(run.parameters)) return report(run, { powerManagement });
  const steps = stepsOf(run.parameters);
  const minutes = minutesOf(steps) || DEMO_MINUTES;
  const say = (values: Values) => statusChange(run, '8654', ofZone(zoneOf(run.parameters) ?? 1, values));
  const tick = (left: number) => {
    const { power, prPhase, ...time } = cookingAt(steps, left);
    return say(left > 0 && prPhase !== cookingAt(steps, left + 1).prPhase ? { ...time, power, prPhase } : time);
  };
  return concat(
    inSteps([() => say({ ...cookingAt(steps, minutes), onOffStatus: '1', prCode, sensorAlgoId })]),
    countDown(minutes, tick, () => [say({ ...switchedOff, hotStatus: '1' }), cycleActivityEnd(run)]),
    timer(HOT_MINUTES * DEMO_MINUTE_MS).pipe(map(() => say({ hotStatus: '0' }))),
  );
}
