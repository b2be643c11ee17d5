/*
 * Derives whether rooms are heated, cooled or off from the heat pump's reported modes.
 */
import { AtwMachMode, AtwWorkingMode } from '@/appliances/model/machineModes';
import { RoomMode } from '../../model/roomMode';

const { HEAT, COOL, OFF } = RoomMode;

const modes: Readonly<Record<string, RoomMode | undefined>> = {
  [AtwMachMode.COOL]: COOL,
  [AtwMachMode.COOL_DHW]: COOL,
  [AtwMachMode.HEAT]: HEAT,
  [AtwMachMode.HEAT_DHW]: HEAT,
  [AtwMachMode.HEAT_POOL]: HEAT,
};
const works: typeof modes = { [AtwWorkingMode.COOL]: COOL, [AtwWorkingMode.HEAT]: HEAT };
const choosesItself = new Set<string | undefined>([AtwMachMode.AUTO, AtwMachMode.AUTO_DHW]);

/** While the heat pump only heats water, its rooms keep the previous mode. */
export function getRoomModeFromAtwModes(workingMode?: string, machMode?: string, previousMachMode?: string): RoomMode {
  // In the automatic modes only the working mode tells heating from cooling. An unknown or missing
  // one gives OFF.
  if (choosesItself.has(machMode)) return works[workingMode ?? ''] ?? OFF;
  // For example, DHW after HEAT_DHW still gives HEAT.
  const mode = machMode === AtwMachMode.DHW ? previousMachMode : machMode;
  return modes[mode ?? ''] ?? OFF;
}
