import { concat, type Observable } from 'rxjs';
import type { DemoMessage } from '@/appliances/live/model/MqttEvent';
import { readValues } from '../../catalogue/readValues';
import { DEMO_MINUTES } from './cycles';
import type { DemoRun, Values } from './DemoRun';
import { cycleActivityEnd, cycleStatus, statusChange } from './messages';
import { countDown, inSteps } from './playCycle';

const report = (run: DemoRun, values: Values) => inSteps([() => statusChange(run, '8654', values)]);

/** The appliance does as it's told and reports the new values. */
export const obey = (run: DemoRun) => report(run, run.parameters);

/** The appliance returns to these values. */
export const restAt = (values: string) => (run: DemoRun) => report(run, readValues(values));

/** Air flow, speed and temperature that a unit takes when the command leaves them open. */
const usualClimate = readValues('windDirectionHorizontal=2 windDirectionVertical=5 windSpeed=1 tempSel=22');

export function startClimate(run: DemoRun) {
  const machMode = run.appliance.lastShadow?.parameters?.machMode?.parNewVal ?? '0';
  const values = { ...usualClimate, machMode, ...run.parameters, onOffStatus: '1' };
  return inSteps([
    () => cycleStatus(run, 'CYCLEACTIVITYSTART', values),
    () => cycleStatus(run, 'STATUS_CHANGE', values),
  ]);
}

/** The zone that a hob command names, by its number or by its bit. */
const zoneOf = ({ zone, zoneMap }: Values) =>
  zoneMap ? Math.log2(Number.parseInt(zoneMap, 16)) + 1 : Number(zone) || 1;

/** A zone of a hob cooks for the time of the program's first phase. */
export function cookOnZone(run: DemoRun): Observable<DemoMessage> {
  const { prCode, prPhase1_Power: power, prPhase1_Time: time } = run.parameters;
  const minutes = Number(time) || DEMO_MINUTES;
  const zone = `Z${zoneOf(run.parameters)}`;
  const say = (values: Values) => {
    const ofZone = Object.entries(values).map(([name, value]) => [name + zone, value] as const);
    return statusChange(run, '8654', Object.fromEntries(ofZone));
  };
  return concat(
    inSteps([() => say({ onOffStatus: '1', prCode, power, prPhase: '1', remainingTimeMM: String(minutes) })]),
    countDown(
      minutes,
      (left) => say({ remainingTimeMM: String(left) }),
      () => [say({ onOffStatus: '0', prCode: '0', power: '0', prPhase: '0' }), cycleActivityEnd(run)],
    ),
  );
}
