/*
 * Simulates a robot vacuum that cleans on its battery, turns back when that runs low, and charges.
 * A start's values are filtered before they are reported; after that, each minute's move follows
 * from the mode and the battery.
 */
import { robots } from '@/appliances/catalogue/families/cleaners';
import { RVCMachModes } from '@/appliances/model/phases/homePhases';
import type { Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, towards } from '../appliances/usualBehaviours';

const { STANDBY, AUTO_CLEAN, SPOT_CLEAN, FULL_GO, PAUSE, CHARGING } = RVCMachModes;
const cleaningModes = new Set<string | undefined>([AUTO_CLEAN, SPOT_CLEAN, FULL_GO]);
const LOW_BATTERY = 15;

const programs = Object.values(robots.robot.programs({}));

/** Options that a program prescribes aren't reported, so that the user's own choice of them stays for the next run. */
function reported({ edgeStatus, fullAndGo, ...values }: Status): Status {
  // For a `prCode` of no known program nothing counts as prescribed, so the options are kept as
  // sent.
  const { parameters } = programs.find((program) => program.parameters?.prCode?.fixedValue === values.prCode) ?? {};
  return {
    ...values,
    returnToBase: '0',
    directionControl: '0',
    ...(edgeStatus && !parameters?.edgeStatus?.fixedValue && { edgeStatus }),
    ...(fullAndGo && !parameters?.fullAndGo?.fixedValue && { fullAndGo }),
  };
}

/**
 * The return has to be checked first: the mode is still a cleaning one when it is set, and the low
 * battery would only ask for it again without ever reaching the charging mode.
 */
function moves(status: Status): Status {
  // It takes a minute to find its way home.
  if (isOn(status.returnToBase)) return { machMode: CHARGING, returnToBase: '0' };
  if (status.machMode === CHARGING) return towards(status, 1, { batteryLevel: '100' });
  if (!cleaningModes.has(status.machMode)) return {};
  // At 16 a minute still cleans and leaves 15; the next one sets `returnToBase` instead of
  // draining further.
  const isTired = Number(status.batteryLevel) <= LOW_BATTERY;
  return isTired ? { returnToBase: '1' } : towards(status, 1, { batteryLevel: '0' });
}

export const behaviours: Behaviours = {
  RVC: {
    states: { ready: { machMode: STANDBY }, running: { machMode: AUTO_CLEAN }, paused: { machMode: PAUSE } },
    atRest: { returnToBase: '0' },
    reports: reported,
    /** Manual steering interrupts the current program. */
    reacts: ({ directionControl }) => (isOn(directionControl) ? { machMode: STANDBY, returnToBase: '0' } : undefined),
    // The search sound ends with the next minute, whatever the move is.
    drifts: (status) => ({ ...moves(status), ...(isOn(status.findSound) && { findSound: '0' }) }),
  },
};
