import { AtwMachMode, AtwWorkingMode } from '@/appliances/model/machineModes';
import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, switched, towards } from '../appliances/usualBehaviours';

const { COOL, HEAT, STOP } = AtwWorkingMode;
/** The outdoor temperature in °C below which the automatic modes heat instead of cool. */
const HEATING_LIMIT = 16;

/** Whether a mode heats or cools the rooms. Modes that aren't listed only heat water. */
const workOf: Record<string, ((status: Status) => string) | undefined> = {
  [AtwMachMode.COOL]: () => COOL,
  [AtwMachMode.COOL_DHW]: () => COOL,
  [AtwMachMode.HEAT]: () => HEAT,
  [AtwMachMode.HEAT_DHW]: () => HEAT,
  [AtwMachMode.HEAT_POOL]: () => HEAT,
  [AtwMachMode.AUTO]: ({ tempOutdoor }) => (Number(tempOutdoor) < HEATING_LIMIT ? HEAT : COOL),
  [AtwMachMode.AUTO_DHW]: ({ tempOutdoor }) => (Number(tempOutdoor) < HEATING_LIMIT ? HEAT : COOL),
};

const heatsWater = new Set<string | undefined>([
  AtwMachMode.DHW,
  AtwMachMode.AUTO_DHW,
  AtwMachMode.COOL_DHW,
  AtwMachMode.HEAT_DHW,
]);

const heated = (places: readonly string[], status: Status) =>
  Object.fromEntries(places.map((place) => [`temp${place}`, status[`tempSel${place}`]]));

/** All possible rooms; a pump has only some of them. */
const ROOMS = ['Z1', 'Z2', 'TempCon1', 'TempCon2', 'TempCon3'];

/** The reported working mode. A pump that only heats water reports heating. */
function workingModeOf(status: Status) {
  if (!isOn(status.onOffStatus)) return STOP;
  return workOf[status.machMode ?? '']?.(status) ?? HEAT;
}

function nextMinute(status: Status): Status {
  if (!isOn(status.onOffStatus)) return {};
  const step = isOn(status.turboMode) ? 1 : 0.5;
  const left = Number(status.turboTimeLeft) - 1;
  return {
    ...(workOf[status.machMode ?? ''] && towards(status, step, heated(ROOMS, status))),
    ...(heatsWater.has(status.machMode) && towards(status, step, heated(['Dhw'], status))),
    ...(isOn(status.turboMode) && { turboTimeLeft: String(Math.max(0, left)), ...(left <= 0 && { turboMode: '0' }) }),
  };
}

function react(changes: Status, status: Status): Status {
  const workingMode = workingModeOf(status);
  return {
    ...(status.workingMode !== workingMode && { workingMode }),
    ...('turboMode' in changes && { turboTimeLeft: isOn(changes.turboMode) ? (status.turboDuration ?? '60') : '0' }),
  };
}

const heating: Behaviour = { ...switched, drifts: nextMinute, reacts: react };

export const behaviours: Behaviours = { AW: heating, WT: heating };
