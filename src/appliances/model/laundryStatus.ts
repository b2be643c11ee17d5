import type { Appliance } from './Appliance';
import { unitInSight } from './laundryUnits';
import type { Named, StatusParameters } from './ParameterName';
import { members } from './phases/members';

/** The slots of a washer that doses from the tanks of the tank pass. */
export const DosivantTank = members('A', 'B', 'C', 'D');
export type DosivantTank = keyof typeof DosivantTank;

/**
 * Flags that laundry appliances and dishwashers report as "1" while they are set. The app and the local cloud use these
 * names.
 */
export const LaundryFlag = {
  DOOR_OPEN: 'doorStatus',
  SALT_MISSING: 'saltStatus',
  /** Only dishwashers without a salt sensor report this: they count their cycles. */
  SALT_DUE: 'saltRefillDue',
  RINSE_AID_MISSING: 'rinseAidStatus',
  WATER_TANK_FULL: 'waterTankStatus',
  DETERGENT_LOW: 'detWarn',
  SOFTENER_LOW: 'softWarn',
  /** The drum goes on turning after the end, with fresh air. */
  FRESH_AIR: 'freshAirStatus',
} as const;
export type LaundryFlag = (typeof LaundryFlag)[keyof typeof LaundryFlag];

declare module './ParameterName' {
  interface StatusParameters extends Named<LaundryFlag | 'delayTime' | 'tanksStatus' | `rta${DosivantTank}`> {}
}

/** A value of the appliance; of a laundry centre, that of the unit in sight. */
export function unitValue(appliance: Appliance | undefined, name: keyof StatusParameters) {
  const parameters = appliance?.lastShadow?.parameters;
  return (parameters?.[`${unitInSight(appliance)}${name}`] ?? parameters?.[name])?.parNewVal;
}

export const hasFlag = (appliance: Appliance | undefined, flag: LaundryFlag) => unitValue(appliance, flag) === '1';

export const hasSaltSensor = (appliance: Appliance | undefined) =>
  unitValue(appliance, LaundryFlag.SALT_DUE) === undefined;

export const isSaltMissing = (appliance: Appliance | undefined) =>
  hasFlag(appliance, hasSaltSensor(appliance) ? LaundryFlag.SALT_MISSING : LaundryFlag.SALT_DUE);

export const emptyTanksOf = (appliance: Appliance | undefined) =>
  Object.values(DosivantTank).filter((tank) => unitValue(appliance, `rta${tank}`) === '1');
