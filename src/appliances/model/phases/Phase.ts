import type { BLPhases, KTPhases, OVPhases, TOPhases } from './cookingPhases';
import type { EnumWaterHeaterPhase, RacStates, RobotPhases } from './homePhases';
import type { TumbleDryerPhase, WashingPhase } from './laundryPhases';

/** The status of an appliance of any family. */
export type Phase =
  | WashingPhase
  | TumbleDryerPhase
  | OVPhases
  | keyof typeof TOPhases
  | keyof typeof KTPhases
  | keyof typeof BLPhases
  | EnumWaterHeaterPhase
  | RobotPhases
  | RacStates;
