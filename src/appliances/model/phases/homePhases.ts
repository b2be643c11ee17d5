/*
 * Spells out the phases of water heaters, robots and room air conditioners. Each list of names
 * goes through `members`, which gives an object like `{ READY: 'READY' }`, and a type of the same
 * name takes that object's keys, so a phase may be written as a constant or as its plain string.
 */
import { members } from './members';

export const EnumWaterHeaterPhase = members(
  'READY',
  'SCHEDULED',
  'RUNNING',
  'HEATING',
  'KEEP_WARM',
  'STERILIZING',
  'NOTCONNECTED',
  'ERROR',
  'REMOTE_CONTROL_OFF',
  'OFF',
);
export type EnumWaterHeaterPhase = keyof typeof EnumWaterHeaterPhase;

export const RobotPhases = members(
  'STANDBY',
  'PAUSE',
  'NOT_CONNECTED',
  'ERROR',
  'CLEANING',
  'CHARGING',
  'BACK_TO_DOCK',
);
export type RobotPhases = keyof typeof RobotPhases;

/** The codes of `machMode` that robots report. */
export const RVCMachModes = {
  STANDBY: '0',
  AUTO_CLEAN: '1',
  SPOT_CLEAN: '2',
  FULL_GO: '3',
  PAUSE: '4',
  CHARGING: '5',
  CLEAN_FINISHED: '6',
} as const;

/** The states of a room air conditioner. */
export const RacStates = members(
  'COOLING',
  'DRYING',
  'ERROR',
  'HEATING',
  'MAINTENANCE',
  'NIGHT_MODE',
  'NOT_CONNECTED',
  'PURIFYING',
  'READY',
  'SCHEDULED',
  'WORKING',
  'TEN_DEGREE_HEATING',
);
export type RacStates = keyof typeof RacStates;
