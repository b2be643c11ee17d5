/*
 * Simulates hobs by keeping the parameters of each cooking zone side by side in one flat status. A
 * command goes through `reports`, which picks the zone, works out the cooking steps and stores
 * them as JSON. `drifts` then takes the status through `passMinute` zone by zone, which reads
 * those steps back to find the settings for the time that is left.
 */
import {
  cookingAt,
  minutesOf,
  ofZone,
  setsLimit,
  stepsOf,
  switchedOff,
  zoneOf,
  type HobStep,
} from '@/appliances/demo/simulations/hobZones';
import type { Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, steady } from '../appliances/usualBehaviours';

const HOT_DEGREES = 120;
const SAFE_DEGREES = 45;
const DEGREES_A_MINUTE = 15;

const zonesOf = (status: Status) => [1, 2, 3, 4, 5, 6].filter((zone) => `powerZ${zone}` in status);
const highestPower = ({ powerManagement = '5' }: Status) => 4 + Number(powerManagement);

/** The zone for a command without one: the first that is free and has a pan on it. */
const freeZone = (status: Status) =>
  zonesOf(status).find((zone) => !isOn(status[`powerZ${zone}`]) && status[`panStatusZ${zone}`] !== '0');

/**
 * A zone that is off cools from 120 through 105, 90, 75 and 60. The fifth pass reaches 45, which
 * isn't above the limit, so it clears the heat flag.
 */
function passMinute(status: Status, zone: number): Status {
  const read = (name: string) => status[`${name}Z${zone}`];
  if (!isOn(read('power'))) {
    if (!isOn(read('hotStatus'))) return {};
    const degrees = (Number(read('temp')) || HOT_DEGREES) - DEGREES_A_MINUTE;
    return degrees > SAFE_DEGREES ? { temp: String(degrees) } : { temp: '0', hotStatus: '0' };
  }
  const left = (Number(read('remainingTimeHH')) || 0) * 60 + (Number(read('remainingTimeMM')) || 0);
  // Without a timer or a pan nothing changes, so the countdown later goes on from the same minute.
  if (left === 0 || read('panStatus') === '0') return {};
  if (left === 1) return { ...switchedOff, steps: '', hotStatus: '1', temp: String(HOT_DEGREES) };
  // Without stored steps, the present power for the time left counts as the only step.
  const steps: HobStep[] = JSON.parse(read('steps') || `[[${read('power')},${left}]]`);
  return cookingAt(steps, left - 1, highestPower(status));
}

/** Each zone runs on its own, pauses without its pan, and stays hot for five minutes. The hob stores its `steps`. */
export const behaviours: Behaviours = {
  IH: {
    ...steady,
    reports(values, _, status): Status {
      const { prCode = '0', sensorAlgoId = '0', powerManagement = '0' } = values;
      if (setsLimit(values)) return isOn(powerManagement) ? { powerManagement } : {};
      const zone = zoneOf(values) ?? freeZone(status);
      const steps = stepsOf(values);
      const cooking = cookingAt(steps, minutesOf(steps), highestPower(status));
      return zone
        ? ofZone(zone, { ...cooking, onOffStatus: '1', prCode, sensorAlgoId, steps: JSON.stringify(steps) })
        : {};
    },
    drifts: (status) => Object.assign({}, ...zonesOf(status).map((zone) => ofZone(zone, passMinute(status, zone)))),
  },
};
