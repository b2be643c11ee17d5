import type { Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, steady, switched } from '../appliances/usualBehaviours';

const ZONES = [1, 2, 3, 4];

/** A command names its zone by number, or by its bit. */
const zoneOf = ({ zone, zoneMap }: Status) =>
  zoneMap ? Math.log2(Number.parseInt(zoneMap, 16)) + 1 : Number(zone) || 1;

const cold = (zone: number): Status => ({
  [`powerZ${zone}`]: '0',
  [`prCodeZ${zone}`]: '0',
  [`remainingTimeMMZ${zone}`]: '0',
});

function passMinute(status: Status, zone: number): Status {
  const left = Number(status[`remainingTimeMMZ${zone}`]);
  if (left === 1) return cold(zone);
  return left > 1 ? { [`remainingTimeMMZ${zone}`]: String(left - 1) } : {};
}

export const behaviours: Behaviours = {
  IH: {
    ...steady,
    atRest: Object.assign({}, ...ZONES.map(cold)),
    reports(values): Status {
      const { prCode = '0', prPhase1_Power = '0', prPhase1_Time = '0', powerManagement } = values;
      // A start without a program only sets the limit of power.
      if (powerManagement && !isOn(prCode)) return { powerManagement };
      const zone = zoneOf(values);
      return {
        [`powerZ${zone}`]: prPhase1_Power,
        [`prCodeZ${zone}`]: prCode,
        [`remainingTimeMMZ${zone}`]: prPhase1_Time,
      };
    },
    drifts: (status) => Object.assign({}, ...ZONES.map((zone) => passMinute(status, zone))),
  },
  HO: {
    ...switched,
    drifts({ delayTimeStatus, delayTime }): Status {
      if (!isOn(delayTimeStatus)) return {};
      const left = Number(delayTime) - 1;
      return left > 0 ? { delayTime: String(left) } : { delayTime: '0', delayTimeStatus: '0', windSpeed: '0' };
    },
  },
};
