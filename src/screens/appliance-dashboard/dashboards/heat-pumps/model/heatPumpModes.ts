import { AtwMachMode } from '@/appliances/model/machineModes';

type ModeCode = (typeof AtwMachMode)[keyof typeof AtwMachMode];

export interface HeatPumpMode {
  machMode: ModeCode;
  /** The program that starts the mode. */
  programName: string;
  title: string;
  description: string;
}

const mode = (name: keyof typeof AtwMachMode, title: string): HeatPumpMode => ({
  machMode: AtwMachMode[name],
  programName: `PROGRAMS.AW.${name}`,
  title,
  description: `ATW.PROGRAM_DESCRIPTION.${name}`,
});

/** All modes, in order of display. */
export const heatPumpModes: readonly HeatPumpMode[] = [
  mode('AUTO', 'AC.PROGRAM_CARD.PROGRAM_NAME_AUTO'),
  mode('AUTO_DHW', 'ATW.AUTO_DHW'),
  mode('HEAT', 'ATW.HEATING'),
  mode('HEAT_DHW', 'ATW.HEATING_DHW'),
  mode('COOL', 'ATW.COOLING'),
  mode('COOL_DHW', 'ATW.COOLING_DHW'),
  mode('DHW', 'ATW.DHW'),
  mode('POOL', 'ATW.POOL'),
  mode('HEAT_POOL', 'ATW.HEATING_POOL'),
];

export const modeOf = (machMode: string | undefined) => heatPumpModes.find((known) => known.machMode === machMode);

/** The text key of a mode, by the value of `machMode`. */
export const getModeState = (machMode: string | undefined) =>
  modeOf(machMode)?.title ?? 'AC.PROGRAM_CARD.PROGRAM_NAME_AUTO';

/** The modes for rooms that also heat water. */
export const dhwTypeMachMode: readonly (string | undefined)[] = [
  AtwMachMode.AUTO_DHW,
  AtwMachMode.COOL_DHW,
  AtwMachMode.HEAT_DHW,
];

/** All modes that heat water. */
export const listATWModes: readonly (string | undefined)[] = [AtwMachMode.DHW, ...dhwTypeMachMode];

const leavesRooms: readonly (string | undefined)[] = [AtwMachMode.DHW, AtwMachMode.POOL];

/** Whether a mode heats or cools a place: the water, or else a room or a zone. */
export const caresFor = (place: string, machMode: string | undefined) =>
  place === 'Dhw' ? listATWModes.includes(machMode) : !leavesRooms.includes(machMode);
