import { AtwMachMode, AtwWorkingMode } from '@/appliances/model/machineModes';
import { getRoomModeFromAtwModes } from '../thermostats/model/getRoomModeFromAtwModes';
import { dhwTypeMachMode } from './heatPumpModes';

export type ModeQuestionName = 'DHW_PRIORITY' | 'COOL_IN_WINTER' | 'HEAT_IN_SUMMER' | 'SCHEDULES';

const { AUTO, COOL, HEAT } = AtwMachMode;

/** Outdoor temperatures in °C: below the first one cooling is unusual, above the second one heating is. */
const [COOL_OUTSIDE, WARM_OUTSIDE] = [15, 24];

interface Situation {
  machMode?: string;
  dhwPriorityStatus?: string;
  sterilizationMode?: string;
  /** In °C. */
  outdoor?: number;
}

/** The question to confirm before the heat pump changes to this mode; undefined if there is none. */
export function questionBefore(wanted: string, pump: Situation): ModeQuestionName | undefined {
  const { machMode, outdoor } = pump;
  const favoursWater = pump.dhwPriorityStatus === '1' && pump.sterilizationMode === '1';
  if (favoursWater && dhwTypeMachMode.includes(machMode) && [HEAT, COOL, AUTO].some((mode) => mode === wanted))
    return 'DHW_PRIORITY';
  if (outdoor === undefined) return undefined;
  // An automatic heat pump goes by the weather, also if it rests right now.
  const weather = outdoor < COOL_OUTSIDE ? AtwWorkingMode.HEAT : AtwWorkingMode.COOL;
  const rooms = getRoomModeFromAtwModes(weather, machMode);
  const next = getRoomModeFromAtwModes(undefined, wanted);
  if (rooms !== 'COOL' && next === 'COOL' && outdoor < COOL_OUTSIDE) return 'COOL_IN_WINTER';
  return rooms === 'COOL' && next === 'HEAT' && outdoor > WARM_OUTSIDE ? 'HEAT_IN_SUMMER' : undefined;
}
